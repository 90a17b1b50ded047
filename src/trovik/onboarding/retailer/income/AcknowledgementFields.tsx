import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {FormField} from '@/trovik/onboarding/common/form/FormField';
import type {Form} from '@/trovik/onboarding/common/form/form';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {RetailerNote} from '../RetailerNote';
import {CheckedDate, type DateRefusal} from './CheckedDate';
import type {Income} from './incomeForm';

const MOST_DAYS = 31;

function refusalOfAcknowledgement(day: Date): DateRefusal {
  const daysAgo = differenceInCalendarDays(new Date(), day);
  if (daysAgo > MOST_DAYS) return {message2: ' Date cannot be one month before'};
  return daysAgo < 1 ? {message2: 'Date should be less than current date'} : undefined;
}

/** The proof that a PAN has been applied for. */
export const AcknowledgementFields = ({form}: {form: Form<Income>}) => (
  <>
    <FormField
      form={form}
      name="ackNumber"
      label={text.ACKNOWLEDGEMENT_NUMBER}
      keyboardType="number-pad"
      maxLength={15}
      filter={regexOnlyNumbers}
    />
    <RetailerNote text={text.DISTRIBUTER_PAN_ACK_MSG} />
    <CheckedDate
      form={form}
      name="ackDate"
      label={text.ENTER_PAN_ACK_DATE_LABLE}
      refusalOf={refusalOfAcknowledgement}
    />
  </>
);
