import {readTime} from '../../../shared/readTime';
import type {UserActivity} from './activityRequests';

/** The activities by day; a day stands where its first entry does. */
export function toDays(entries: UserActivity[]): {title: string; data: UserActivity[]}[] {
  const days = new Map<string, UserActivity[]>();
  for (const entry of entries) {
    const [day] = entry.activityDate.split('T');
    const known = days.get(day);
    if (known) known.push(entry);
    else days.set(day, [entry]);
  }
  return [...days].map(([day, data]) => ({title: nameDay(day), data}));
}

/** A day that can't be read stands as it came. */
function nameDay(day: string): string {
  const midnight = new Date(readTime(day));
  if (Number.isNaN(midnight.getTime())) return day;
  const month = midnight.toLocaleDateString(undefined, {month: 'short'});
  return `${midnight.getDate()} ${month} ${midnight.getFullYear()}`;
}
