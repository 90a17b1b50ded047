import {useState} from 'react';
import {DateField} from '@/shared/ui/DateField';
import type {FieldBasics} from '@/shared/ui/FieldFrame';
import {type DayPattern, EARLIEST, formatDateTime, parseDate} from '../dates';
import {fieldLook} from './theme';

interface Props extends Pick<FieldBasics, 'required' | 'error'> {
  label: string;
  /** How the date is written; also the hint while there is none. */
  pattern: DayPattern;
  text: string;
  onChange: (text: string) => void;
}

/** A day from 1950 to today. */
export function AppDatePicker({pattern, onChange, ...field}: Props) {
  const [today] = useState(() => new Date());
  return (
    <DateField
      {...field}
      placeholder={pattern}
      look={fieldLook}
      opensOn={parseDate(field.text, pattern)}
      earliest={EARLIEST}
      latest={today}
      onPick={date => onChange(formatDateTime(date, pattern))}
    />
  );
}
