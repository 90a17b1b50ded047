/**
 * The bank's hosts do not exist. In the browser the simulated bank answers for them, at an address of the page's
 * own origin. Whatever asks for an address in the browser's name goes through here: fetch, links, embedded pages;
 * `pictures.ts` does it for the app's pictures.
 */
export const toSandbox = (url: string): string =>
  url.replace(/^https?:\/\/([^/?#]+\.example)\/?/i, '/bank/$1/');
