import {Cont} from './tables/Cont';

/** Hides all but the last four digits of an Aadhaar number or a VID. */
export function maskedAadhaar(number: string | undefined = ''): string {
  return number.length === 12 ? `********${number.slice(8)}` : Cont.fullMaskedAadhaar + number.slice(12, 16);
}

export const maskedPan = (lastFour: string | undefined) => (lastFour ? `******${lastFour}` : '');

export const maskedMobileNo = (number: string | null | undefined) =>
  number ? `******${String(number).slice(6, 10)}` : '';
