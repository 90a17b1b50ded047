import {startOfDay} from 'date-fns/startOfDay';
import {readTime} from '@/shared/readTime';
import type {UserActivity} from './activityRequests';

/** Groups the activities by day. The days are in the order of their first entries. */
export function toDays(entries: UserActivity[]): {title: string; data: UserActivity[]}[] {
  const days = new Map<number | string, UserActivity[]>();
  for (const entry of entries) {
    const day = dayOf(entry.activityDate);
    const known = days.get(day);
    if (known) known.push(entry);
    else days.set(day, [entry]);
  }
  return [...days].map(([day, data]) => ({title: nameDay(day), data}));
}

/** The day's local midnight, or the text itself if it can't be read. Of an ISO text, only the date counts. */
function dayOf(activityDate: string): number | string {
  const time = readTime(activityDate.replace(/^(\d{4}-\d\d-\d\d)T.*/, '$1'));
  return Number.isNaN(time) ? activityDate : startOfDay(time).getTime();
}

/** A day that can't be read is shown as it was sent. */
function nameDay(day: number | string): string {
  if (typeof day === 'string') return day;
  const date = new Date(day);
  return `${date.getDate()} ${date.toLocaleDateString(undefined, {month: 'short'})} ${date.getFullYear()}`;
}
