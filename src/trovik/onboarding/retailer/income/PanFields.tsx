import {regexAvoidSpecialChar} from '@/trovik/core/validators';
import {calculateYears} from '@/trovik/onboarding/common/dates';
import {FormField} from '@/trovik/onboarding/common/form/FormField';
import type {Form} from '@/trovik/onboarding/common/form/form';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {RetailerNote} from '../RetailerNote';
import {CheckedDate, type DateRefusal} from './CheckedDate';
import type {Income} from './incomeForm';

const YOUNGEST = 17;

const refusalOfBirth = (day: Date): DateRefusal =>
  calculateYears(day) < YOUNGEST
    ? {message1: text.INVALID_DATE, message2: text.NOT_ALLOWED_DOB_UNDER_17}
    : undefined;

const toPan = (typed: string) => regexAvoidSpecialChar(typed).toUpperCase();

export const PanFields = ({form}: {form: Form<Income>}) => (
  <>
    <FormField form={form} name="panName" label={text.ENTER_PAN_NAME_LABLE} autoCapitalize="characters" />
    <FormField
      form={form}
      name="pan"
      label={text.ENTER_PAN_CARD_LABLE}
      autoCapitalize="characters"
      maxLength={10}
      filter={toPan}
    />
    <CheckedDate form={form} name="dateOfBirth" label={text.ENTER_PAN_DOB_LABLE} refusalOf={refusalOfBirth} />
    <FormField
      form={form}
      name="fatherName"
      label={text.ENTER_PAN_FATHER_LABLE}
      autoCapitalize="characters"
      keepsError
    />
    <RetailerNote text={`${text.DISTRIBUTER_PAN_NUMBER_MSG} ${text.DISTRIBUTER_PAN_NUMBER_MSG_2}`} />
    <FormField
      form={form}
      name="gstin"
      label={text.ENTER_GST_LABLE}
      autoCapitalize="characters"
      filter={regexAvoidSpecialChar}
    />
    <RetailerNote text={text.DISTRIBUTER_GST_NUMBER_MSG} />
  </>
);
