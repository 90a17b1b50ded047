/** "1990-03-05" reads "5/3/1990"; what is no date, nothing. */
export function formatDate(text?: string | null): string | undefined {
  // A bare day would be read as midnight in UTC, which west of it is the day before.
  const date = new Date(/^\d{4}-\d\d-\d\d$/.test(String(text)) ? `${text}T00:00:00` : (text ?? ''));
  if (Number.isNaN(date.getTime())) return undefined;
  return `${date.getDate()}/${date.getMonth() + 1}/${date.getFullYear()}`;
}
