import {generateNumber} from '@/shared/requests/random';

/** Letters and digits, without the prefix that the field-force services expect. */
export const generateRandomFeSessionId = (length: number) => generateNumber(length, false);

/** The `feSessionId` of a body. */
export const newFeSessionId = () => Math.random().toString(36).slice(2);

/** The same for every lookup in the Aadhaar vault while the app runs. */
export const randomNum = generateNumber(16, true);
