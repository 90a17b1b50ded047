import {Cont} from '../common/tables/Cont';

const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

export const keepNameCharacters = (text: string) => text.replace(/[^a-z.' ]/gi, '');

/**
 * False for a name that looks made up: with "aaa" or "test", or with "abc" as a whole word. Within a word such letters
 * are common: Abhijeet, Stuti.
 */
export function isPlausibleName(name: string): boolean {
  const plain = name.trim().toLowerCase();
  const hasWordInOrder = plain.split(/[^a-z]/).some(word => word.length >= 3 && ALPHABET.includes(word));
  return (
    plain.length >= 3 && !/(.)\1\1/.test(plain) && !hasWordInOrder && !plain.includes(Cont.testSubstring)
  );
}
