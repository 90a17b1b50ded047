import {CommonConst as text} from '@/trovik/texts/CommonConst';

export interface Month {
  year: number;
  /** January is 1. */
  month: number;
}

export const months = [
  text.JANUARY_LABEL,
  text.FEBRUARY_LABEL,
  text.MARCH_LABEL,
  text.APRIL_LABEL,
  text.MAY_LABEL,
  text.JUNE_LABEL,
  text.JULY_LABEL,
  text.AUGUST_LABEL,
  text.SEPTEMBER_LABEL,
  text.OCTOBER_LABEL,
  text.NOVEMBER_LABEL,
  text.DECEMBER_LABEL,
];

/** The short name, such as "Mar". */
export const getMonthName = (month: number) => months[month - 1].slice(0, 3);

export function thisMonth(): Month {
  const today = new Date();
  return {year: today.getFullYear(), month: today.getMonth() + 1};
}

/** How many months `later` lies after `earlier`. */
export const monthsBetween = (earlier: Month, later: Month) =>
  (later.year - earlier.year) * 12 + later.month - earlier.month;

export function addMonths({year, month}: Month, count: number): Month {
  const first = new Date(year, month - 1 + count);
  return {year: first.getFullYear(), month: first.getMonth() + 1};
}

/** The cells of a month's calendar, whose weeks begin on Sunday. Those before the first day are null. */
export function generateMonthDays({year, month}: Month): (number | null)[] {
  const blanks = new Date(year, month - 1, 1).getDay();
  const days = new Date(year, month, 0).getDate();
  return Array.from({length: blanks + days}, (_, cell) => (cell < blanks ? null : cell - blanks + 1));
}
