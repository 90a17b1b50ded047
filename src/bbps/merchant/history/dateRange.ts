// The days that the history is searched for, each at its local midnight.
export interface DateRange {
  fromDate: Date;
  toDate: Date;
}

export type RangeEnd = keyof DateRange;

const DAY = 86_400_000;
const LONGEST = 30;

const midnightOf = (time: Date) => new Date(time.getFullYear(), time.getMonth(), time.getDate());

export const lastFiveDays = (): DateRange => ({
  fromDate: midnightOf(new Date(Date.now() - 5 * DAY)),
  toDate: midnightOf(new Date()),
});

/** A range that would be too long ends, or begins, with the picked month. */
export function withPicked({fromDate, toDate}: DateRange, end: RangeEnd, picked: Date): DateRange {
  const [year, month] = [picked.getFullYear(), picked.getMonth()];
  if (end === 'toDate') {
    const isTooLong = (picked.getTime() - fromDate.getTime()) / DAY > LONGEST;
    return {fromDate: isTooLong ? new Date(year, month, 1) : fromDate, toDate: midnightOf(picked)};
  }
  const isTooLong = Math.floor((toDate.getTime() - picked.getTime()) / DAY) > LONGEST;
  return {fromDate: midnightOf(picked), toDate: isTooLong ? new Date(year, month + 1, 0) : toDate};
}
