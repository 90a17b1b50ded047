import {asText} from '@/shared/asSent';
import {readTime} from '@/shared/readTime';

/** "1990-03-05" reads "5/3/1990"; what can't be read as a date stays as it came. */
export function formatDate(sent: unknown): string {
  const date = new Date(readTime(sent));
  if (Number.isNaN(date.getTime())) return asText(sent);
  return `${date.getDate()}/${date.getMonth() + 1}/${date.getFullYear()}`;
}
