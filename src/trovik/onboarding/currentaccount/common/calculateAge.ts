import {readTime} from '@/shared/readTime';

/** The whole years since a day, which begins at 00:00 UTC. NaN if the date can't be read. */
export function calculateAge(dateOfBirth: unknown): number {
  const day = new Date(readTime(dateOfBirth));
  const elapsed = Date.now() - Date.UTC(day.getFullYear(), day.getMonth(), day.getDate());
  return Math.abs(new Date(elapsed).getUTCFullYear() - 1970);
}
