// The days that the history is searched for, each at its local midnight.
import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {startOfDay} from 'date-fns/startOfDay';
import {subDays} from 'date-fns/subDays';

export interface DateRange {
  fromDate: Date;
  toDate: Date;
}

export type RangeEnd = keyof DateRange;

/** The longest range, in days. */
const LONGEST = 30;

export function lastFiveDays(): DateRange {
  const toDate = startOfDay(new Date());
  return {fromDate: subDays(toDate, 5), toDate};
}

const isTooLong = (from: Date, to: Date) => differenceInCalendarDays(to, from) > LONGEST;

/** Sets one end of the range. If that makes it too long, the other end moves to the picked month's start or end. */
export function withPicked({fromDate, toDate}: DateRange, end: RangeEnd, picked: Date): DateRange {
  const [year, month] = [picked.getFullYear(), picked.getMonth()];
  if (end === 'toDate') {
    return {fromDate: isTooLong(fromDate, picked) ? new Date(year, month, 1) : fromDate, toDate: picked};
  }
  return {fromDate: picked, toDate: isTooLong(picked, toDate) ? new Date(year, month + 1, 0) : toDate};
}
