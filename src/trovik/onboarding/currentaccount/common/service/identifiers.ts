import {generateNumber} from '@/shared/requests/random';

/** Letters and digits, without the prefix that the field-force services expect. */
export const generateRandomFeSessionId = (length: number) => generateNumber(length, false);

/** A `feSessionId` for the body of a request. */
export const newFeSessionId = () => Math.random().toString(36).slice(2);

/** The request id of every lookup in the Aadhaar vault. It stays the same while the app runs. */
export const randomNum = generateNumber(16, true);
