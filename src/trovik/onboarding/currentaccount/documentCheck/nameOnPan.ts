import {Cont} from '../tables/Cont';

const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

export const keepNameCharacters = (text: string) => text.replace(/[^a-z.' ]/gi, '');

/** Refuses what looks made up: "aaa", "abc", "test". */
export function isPlausibleName(name: string): boolean {
  const plain = name.trim().toLowerCase();
  const hasLettersInOrder = [...plain.slice(2)].some((_, start) =>
    ALPHABET.includes(plain.slice(start, start + 3)),
  );
  return (
    plain.length >= 3 && !/(.)\1\1/.test(plain) && !hasLettersInOrder && !plain.includes(Cont.testSubstring)
  );
}
