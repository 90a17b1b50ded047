// Identifiers of requests. Ordinary random numbers are good enough, as nothing secret depends on them.

const digits = '0123456789';
const alphabet = `ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz${digits}`;

export function generateNumber(length: number, digitsOnly: boolean): string {
  const characters = digitsOnly ? digits : alphabet;
  return Array.from(
    {length: Math.max(0, length)},
    () => characters[Math.floor(Math.random() * characters.length)],
  ).join('');
}

export const randomKeyGenerator = () => generateNumber(5, true);
export const generateRandomString = (length: number) => generateNumber(length, true);
export const generateRandomFeSessionId = (length: number) => `RET${generateNumber(length, false)}`;

/**
 * The current time in milliseconds followed by five random digits, as one number. That is too large to be exact, so its
 * last digits are rounded. The services expect it so.
 */
export const timeStamp = () => Number(`${Date.now()}${randomKeyGenerator()}`);
