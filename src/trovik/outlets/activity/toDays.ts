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

function nameDay(day: string): string {
  const [year, month, date] = day.split('-').map(Number);
  const name = new Date(year, month - 1, date).toLocaleDateString(undefined, {month: 'short'});
  return `${date} ${name} ${year}`;
}
