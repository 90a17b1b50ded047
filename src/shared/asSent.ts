// Reads values that the bank or the host has sent. Whatever they send, reading it never throws.

/** The value as text; empty if it is missing, a record or a list. */
export const asText = (value: unknown) => (value == null || typeof value === 'object' ? '' : String(value));

/** The records in a list. Anything but a list gives none. */
export const recordsIn = <Entry extends object>(
  list: readonly (Entry | null)[] | null | undefined,
): Entry[] => (Array.isArray(list) ? list.filter(entry => typeof entry === 'object' && entry !== null) : []);

/** Returns nothing for a text that isn't JSON. */
export function fromJson<Value>(text = ''): Value | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}
