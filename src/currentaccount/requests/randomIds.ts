import {secureText} from '@/shared/ciphers/secureText';
import {Cont} from '../constants/Cont';

const DIGITS = '0123456789';
const URL_SAFE = `ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz${DIGITS}-_`;

export const newContentId = () => Cont.H_CONT_ID + secureText(21, URL_SAFE);

/** Identifies one attempt to move money: the prefix, and a number below 100,000,000 without leading zeros. */
export const newReference = (prefix: string) => prefix + Number(secureText(8, DIGITS));
