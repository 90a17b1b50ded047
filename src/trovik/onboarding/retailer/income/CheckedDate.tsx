import {DateField} from '@/shared/ui/DateField';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {formatDateTime} from '@/trovik/onboarding/common/dates';
import {useBinding} from '@/trovik/onboarding/common/form/FormField';
import type {Form} from '@/trovik/onboarding/common/form/form';
import {fieldLook} from '@/trovik/onboarding/common/widgets/theme';
import type {Income} from './incomeForm';

export type DateRefusal = {message1?: string; message2: string} | undefined;

interface Props {
  form: Form<Income>;
  name: 'dateOfBirth' | 'ackDate';
  label: string;
  /** Returns the popup for a day that is refused. Nothing: the day is accepted. */
  refusalOf: (day: Date) => DateRefusal;
}

/** Any day can be picked. If it is refused, the field becomes empty. */
export function CheckedDate({refusalOf, ...bound}: Props) {
  const {onChange, ...field} = useBinding<Income>(bound);

  function pick(day: Date) {
    const refusal = refusalOf(day);
    if (refusal) onErrorHandler(refusal);
    onChange(refusal ? '' : formatDateTime(day, 'DD-MM-YYYY'));
  }

  return <DateField {...field} look={fieldLook} onPick={pick} />;
}
