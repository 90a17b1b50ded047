/** The whole years since an ISO date, whose day begins at 00:00 UTC; not a number if it can't be read. */
export function calculateAge(dateOfBirth: string): number {
  const elapsed = Date.now() - new Date(dateOfBirth).getTime();
  return Math.abs(new Date(elapsed).getUTCFullYear() - 1970);
}
