// Converts bytes to and from the texts in which keys and ciphers are sent.

export const utf8Of = (text: string) => new TextEncoder().encode(text);

export const toBase64 = (bytes: ArrayLike<number>) =>
  btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));

export const fromBase64 = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0));

export const toHex = (bytes: ArrayLike<number>) =>
  Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');

export const fromHex = (text: string) =>
  Uint8Array.from(text.match(/../g) ?? [], pair => Number.parseInt(pair, 16));
