/*
 * Lets a day be picked through the host's answers, with a dialog around a browser date field as
 * the default. Days travel as yyyy-MM-dd text and become a Date only at the end.
 */
import {format} from 'date-fns/format';
import {parseISO} from 'date-fns/parseISO';
import type {DateLimits} from '@/device/datePicker';
import {respond} from '../host/answers';
import {systemDialog} from './systemDialog';

const toDay = (date?: Date) => (date ? format(date, 'yyyy-MM-dd') : '');

async function show(value: string, min: string, max: string) {
  if (!globalThis.document) return undefined;
  const field = Object.assign(document.createElement('input'), {
    type: 'date',
    required: true,
    value,
    min,
    max,
  });
  field.ariaLabel = 'Date';
  field.style.cssText = 'width:100%;font:20px sans-serif';
  const label = await systemDialog({name: 'Date picker', parts: [field], labels: ['Cancel', 'OK']});
  // Cancelling, or any label but OK, leaves the day unpicked.
  return label === 'OK' ? field.value : undefined;
}

/** A test picks a day with `answer('device.datePicker', '1990-03-05')`. */
export async function pickDate(
  opensOn: Date,
  {earliest, latest}: DateLimits = {},
): Promise<Date | undefined> {
  const day = await respond('device.datePicker', [opensOn, earliest, latest].map(toDay), show);
  // parseISO reads a bare day as local midnight, where the Date constructor would take UTC.
  return day ? parseISO(day as string) : undefined;
}
