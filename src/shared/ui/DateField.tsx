import {type ReactElement, useState} from 'react';
import {type DateLimits, pickDate} from '@/device/datePicker';
import {useSingleRun} from '../hooks/useSingleRun';
import type {FieldBasics} from './FieldFrame';
import {PickerField} from './PickerField';

interface Props extends FieldBasics, DateLimits {
  label: string;
  /** The chosen date, formatted by the caller. */
  text?: string;
  /** The day on which the picker opens. Missing: the day picked last, or today. */
  opensOn?: Date;
  /** Instead of the kit's calendar icon. */
  icon?: ReactElement;
  onOpen?: () => void;
  onPick: (date: Date) => void;
}

/** A day, chosen in the system's date picker. */
export function DateField({opensOn, earliest, latest, icon, onOpen, onPick, ...field}: Props) {
  const [picked, setPicked] = useState<Date>();
  const open = useSingleRun(async () => {
    onOpen?.();
    const date = await pickDate(opensOn ?? picked ?? new Date(), {earliest, latest});
    if (!date) return;
    setPicked(date);
    onPick(date);
  });
  return <PickerField {...field} icon={icon ?? 'calendar'} onPress={open} />;
}
