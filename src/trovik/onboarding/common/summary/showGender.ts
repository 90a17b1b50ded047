export function showGender(gender: string | null | undefined): string {
  if (!gender) return '-';
  return /^m/i.test(gender) ? 'Male' : 'Female';
}
