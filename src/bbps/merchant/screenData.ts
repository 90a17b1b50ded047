// Reads the biller form's category from the host's screen data. Any app may have written it, so it isn't trusted.
import type {Category} from './requests/billRequests';

/** Dots lead out of a path, even if they are encoded. Some clients drop white space between them. */
const isDots = (text: string) => /^(\.|%2e|\s)+$/i.test(text);

export function screenDataValue(screenProps: unknown, name: keyof Category): string | undefined {
  const value = (screenProps as Record<string, unknown> | undefined)?.[name];
  const isUsable = (typeof value === 'string' || typeof value === 'number') && !isDots(String(value));
  return isUsable && value ? String(value) : undefined;
}

/** Encodes what could lead a request, with the merchant's session, to another service. "\" counts as "/". */
const asPathPart = (text: string) => text.replace(/[/\\?#]/g, encodeURIComponent);

export const categoryIn = (screenProps: unknown): Category => ({
  subCategory: asPathPart(screenDataValue(screenProps, 'subCategory') ?? 'ELECTRICITY'),
  version: asPathPart(screenDataValue(screenProps, 'version') ?? '1'),
});
