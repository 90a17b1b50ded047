import {eachDayOfInterval} from 'date-fns/eachDayOfInterval';
import {format} from 'date-fns/format';
import {readTime} from '@/shared/readTime';
import type {AttendanceEntry} from '@/trovik/core/state/areas/visits';
import type {DateRange} from '../dates/dateRange';

/** Writes a day like "09-Mar-26", as attendance entries do. */
export const nameDay = (day: Date) => format(day, 'dd-MMM-yy');

/**
 * Returns one entry for each day of the range, the newest first. A day that the bank hasn't sent gets an empty entry.
 */
export function toEveryDay(entries: AttendanceEntry[], {from, to}: DateRange, mobileNo: string) {
  const known = new Map<string, AttendanceEntry>();
  for (const entry of entries) {
    // Some services write dates like "05-Sept-26".
    const time = readTime(entry.displayDate);
    const displayDate = Number.isNaN(time) ? '' : nameDay(new Date(time));
    if (!known.has(displayDate)) known.set(displayDate, {...entry, displayDate});
  }
  return eachDayOfInterval({start: from, end: to})
    .reverse()
    .map(nameDay)
    .map(
      displayDate =>
        known.get(displayDate) ?? {
          address: '',
          dateTime: '',
          displayDate,
          latitude: '',
          longitude: '',
          mobileNo,
          selfiePath: '',
        },
    );
}
