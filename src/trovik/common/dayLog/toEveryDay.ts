import {eachDayOfInterval} from 'date-fns/eachDayOfInterval';
import {format} from 'date-fns/format';
import type {AttendanceEntry} from '../../core/state/areas/visits';
import type {DateRange} from '../dates/dateRange';

/** A day as attendance entries name it. */
export const nameDay = (day: Date) => format(day, 'dd-MMM-yy');

/** One entry for each day of the range, the newest first; a day that the bank knows nothing of has an empty one. */
export function toEveryDay(entries: AttendanceEntry[], {from, to}: DateRange, mobileNo: string) {
  const known = new Map<string, AttendanceEntry>();
  for (const entry of entries) if (!known.has(entry.displayDate)) known.set(entry.displayDate, entry);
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
