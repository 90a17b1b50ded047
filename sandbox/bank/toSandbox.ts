/**
 * Turns an address of the bank into one at which the preview's server answers for it: the bank's hosts don't exist. So
 * the browser must get every address from here, be it of a request, a link, an embedded page or a picture.
 */
export const toSandbox = (url: string): string =>
  url.replace(/^https?:\/\/([^/?#]+\.example)\/?/i, '/bank/$1/');
