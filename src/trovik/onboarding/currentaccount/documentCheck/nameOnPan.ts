import {Cont} from '../common/tables/Cont';

const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

export const keepNameCharacters = (text: string) => text.replace(/[^a-z.' ]/gi, '');

/** Refuses what looks made up: "aaa", "test", or "abc" as a whole word. Within one it is common: Abhijeet, Stuti. */
export function isPlausibleName(name: string): boolean {
  const plain = name.trim().toLowerCase();
  const hasWordInOrder = plain.split(/[^a-z]/).some(word => word.length >= 3 && ALPHABET.includes(word));
  return (
    plain.length >= 3 && !/(.)\1\1/.test(plain) && !hasWordInOrder && !plain.includes(Cont.testSubstring)
  );
}
