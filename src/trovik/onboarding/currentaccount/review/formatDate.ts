import {asText} from '@/shared/asSent';
import {readTime} from '@/shared/readTime';

/** "1990-03-05" becomes "5/3/1990". What isn't a date is shown unchanged. */
export function formatDate(sent: unknown): string {
  const date = new Date(readTime(sent));
  if (Number.isNaN(date.getTime())) return asText(sent);
  return `${date.getDate()}/${date.getMonth() + 1}/${date.getFullYear()}`;
}
