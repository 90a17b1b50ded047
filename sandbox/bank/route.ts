/**
 * Turns an address of the bank, whose hosts don't exist, into one where the preview's own server has the simulated bank
 * answer. In the browser every address must go through here: of requests, links, embedded pages and, by `pictures.ts`,
 * the app's pictures.
 */
export const toSandbox = (url: string): string =>
  url.replace(/^https?:\/\/([^/?#]+\.example)\/?/i, '/bank/$1/');
