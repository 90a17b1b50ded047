import {differenceInYears} from 'date-fns/differenceInYears';
import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {parse} from 'date-fns/parse';
import {readTime} from '@/shared/readTime';

/** Each pattern as the app writes it, and as date-fns expects it. */
const patterns = {
  'DD-MM-YYYY': 'dd-MM-yyyy',
  'DD/MM/YYYY': 'dd/MM/yyyy',
  'DD-MM-YYYY hh:mm a': 'dd-MM-yyyy hh:mm aaa',
  'DD/MM/YY hh:mm a': 'dd/MM/yy hh:mm aaa',
};

export type DatePattern = keyof typeof patterns;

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

export function parseDate(text: string, pattern: DatePattern): Date | undefined {
  const date = parse(text, patterns[pattern], new Date());
  // A year of two digits would be read as one of the first century: "84" as the year 84.
  return date.getFullYear() >= 1000 ? date : undefined;
}

/** "05-03-1990" becomes "1990-03-05". */
export const toIsoDate = (date: string) => date.split('-').reverse().join('-');

/** The full years from `date` until today. */
export const calculateYears = (date: Date) => differenceInYears(new Date(), date);
