import {differenceInYears} from 'date-fns/differenceInYears';
import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {readTime} from '@/shared/readTime';

/** Each pattern as the app writes it, and as date-fns expects it. */
const patterns = {
  'DD-MM-YYYY': 'dd-MM-yyyy',
  'DD/MM/YYYY': 'dd/MM/yyyy',
  'DD-MM-YYYY hh:mm a': 'dd-MM-yyyy hh:mm aaa',
  'DD/MM/YY hh:mm a': 'dd/MM/yy hh:mm aaa',
};

type DatePattern = keyof typeof patterns;
export type DayPattern = Exclude<DatePattern, `${string} ${string}`>;

/** The first day that a date field offers. */
export const EARLIEST = new Date(1950, 0, 1);

/** A text that isn't a date is shown unchanged. A missing date is shown as "-". */
export function formatDateTime(
  value: Date | number | string | null | undefined,
  pattern: DatePattern,
): string {
  const date = typeof value === 'string' ? readTime(value) : value;
  if (date != null && isValid(date)) return format(date, patterns[pattern]);
  return (typeof value === 'string' && value) || '-';
}

/** Undefined if the text isn't a date of that pattern. `parse` of date-fns would add 40 KB to the bundle. */
export function parseDate(text: string, pattern: DayPattern): Date | undefined {
  const [, day, separator, month, year] = /^(\d\d?)([-/])(\d\d?)\2([1-9]\d{3})\s*$/.exec(text) ?? [];
  if (!separator || !pattern.includes(separator)) return undefined;
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  // A day that doesn't exist has run on into another month.
  return date.getMonth() === Number(month) - 1 ? date : undefined;
}

/** "05-03-1990" becomes "1990-03-05". */
export const toIsoDate = (date: string) => date.split('-').reverse().join('-');

/** The full years from `date` until today. */
export const calculateYears = (date: Date) => differenceInYears(new Date(), date);
