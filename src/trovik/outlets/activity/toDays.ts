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
  const [year, month, date] = day.split('-').map(Number);
  const midnight = new Date(year, month - 1, date);
  if (Number.isNaN(midnight.getTime())) return day;
  return `${date} ${midnight.toLocaleDateString(undefined, {month: 'short'})} ${year}`;
}
