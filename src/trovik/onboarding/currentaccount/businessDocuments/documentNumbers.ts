import {keepLettersAndDigits} from '@/trovik/core/validators';
import {Cont} from '../common/tables/Cont';

const shapes: Partial<Record<string, RegExp>> = {
  [Cont.UDYAM]: /^UDYAM-[A-Z]{2}-\d{2}-\d{7}$/,
  [Cont.IEC]: /^[a-z\d]{10}$/i,
  // Printable ASCII without the space, the backtick and the tilde.
  [Cont.SNEC]: /^[!-_a-}]{3,20}$/,
};

/** Only the bank checks the numbers of other kinds of documents. */
export const validateData = (docType: string, docNumber: string): boolean =>
  shapes[docType]?.test(docNumber) ?? true;

/** Formats what is typed so far: "udyam dl 01 1234567" becomes "UDYAM-DL-01-1234567". */
export function handleUdyamInputChange(typed: string): string {
  const plain = keepLettersAndDigits(typed).toUpperCase();
  return [plain.slice(0, 5), plain.slice(5, 7), plain.slice(7, 9), plain.slice(9, 16)]
    .filter(Boolean)
    .join('-');
}
