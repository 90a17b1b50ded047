// Identifiers of requests; ordinary random numbers do, as nothing secret depends on them.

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
export const generateRandomFeSessionId = (length: number) => `RET${generateNumber(length, false)}`;

/** The moment with five random digits behind it, as one number. Its last digits are rounded; the services want it so. */
export const timeStamp = () => Number(`${Date.now()}${randomKeyGenerator()}`);
