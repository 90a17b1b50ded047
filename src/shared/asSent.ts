// For values that are taken as the bank or the host sent them: nothing that they send may fail the reading.

/** Empty for what is missing, and for a record or list. */
export const asText = (value: unknown) => (value == null || typeof value === 'object' ? '' : String(value));

/** The records in a list; what is no list has none. */
export const recordsIn = <Entry extends object>(
  list: readonly (Entry | null)[] | null | undefined,
): Entry[] => (Array.isArray(list) ? list.filter(entry => typeof entry === 'object' && entry !== null) : []);

/** Nothing for a text that is no JSON. */
export function fromJson<Value>(text = ''): Value | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}
