import {startOfDay} from 'date-fns/startOfDay';
import {readTime} from '@/shared/readTime';
import type {UserActivity} from './activityRequests';

/** The activities by day; a day stands where its first entry does. */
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

/** Its midnight here. An ISO text counts for the day that it names, whatever its time and zone. */
function dayOf(activityDate: string): number | string {
  const time = readTime(activityDate.replace(/^(\d{4}-\d\d-\d\d)T.*/, '$1'));
  return Number.isNaN(time) ? activityDate : startOfDay(time).getTime();
}

/** A day that can't be read stands as it came. */
function nameDay(day: number | string): string {
  if (typeof day === 'string') return day;
  const date = new Date(day);
  return `${date.getDate()} ${date.toLocaleDateString(undefined, {month: 'short'})} ${date.getFullYear()}`;
}
