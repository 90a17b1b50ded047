// What the host's screen data says about the biller form. Any app may have written it.
import type {Category} from './requests/billRequests';

/** They lead out of a path, also encoded: some clients drop what stands between them. */
const isDots = (text: string) => /^(\.|%2e|\s)+$/i.test(text);

export function launchValue(screenProps: unknown, name: keyof Category): string | undefined {
  const value = (screenProps as Record<string, unknown> | undefined)?.[name];
  const isUsable = (typeof value === 'string' || typeof value === 'number') && !isDots(String(value));
  return isUsable && value ? String(value) : undefined;
}

/** It must not lead a request, with the merchant's session, to another service. A backslash counts as a slash. */
const asPathPart = (text: string) => text.replace(/[/\\?#]/g, encodeURIComponent);

export const categoryIn = (screenProps: unknown): Category => ({
  subCategory: asPathPart(launchValue(screenProps, 'subCategory') ?? 'ELECTRICITY'),
  version: asPathPart(launchValue(screenProps, 'version') ?? '1'),
});
