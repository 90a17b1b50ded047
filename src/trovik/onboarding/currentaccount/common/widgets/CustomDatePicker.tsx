import {useState} from 'react';
import {DateField} from '@/shared/ui/DateField';
import type {FieldBasics} from '@/shared/ui/FieldFrame';
import {EARLIEST, formatDateTime} from '@/trovik/onboarding/common/dates';
import {textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {Cont} from '../tables/Cont';

interface Props extends Pick<FieldBasics, 'required' | 'error'> {
  placeHolder: string;
  /** The date as the caller writes it. */
  value: string;
  /** Gets the date as DD-MM-YYYY. */
  onChange: (date: string) => void;
}

/** A day from 1950 to today. */
export function CustomDatePicker({placeHolder, value, onChange, ...field}: Props) {
  const [today] = useState(() => new Date());
  return (
    <DateField
      {...field}
      label={placeHolder}
      text={value}
      look={textInputLook}
      earliest={EARLIEST}
      latest={today}
      onPick={date => onChange(formatDateTime(date, Cont.DATE_FORMAT))}
    />
  );
}
