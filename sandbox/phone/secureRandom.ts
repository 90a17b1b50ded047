// Browsers and Node bring a generator of their own.
export const secureBytes = (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count));
