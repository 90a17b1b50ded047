import {secureBytes} from '@/device/secureRandom';

const DRAW_RANGE = 0x10000;

/** `count` random whole numbers from 0 up to, but not including, `bound`. All are equally likely. */
export function secureNumbers(count: number, bound: number): number[] {
  if (!(bound >= 1 && bound <= DRAW_RANGE)) throw new Error('There is nothing to draw from');
  // A multiple of the bound. Higher draws are skipped, since they would make the low numbers more likely.
  const usable = DRAW_RANGE - (DRAW_RANGE % bound);
  const numbers: number[] = [];
  while (numbers.length < count) {
    const draws = new Uint16Array(secureBytes(2 * (count - numbers.length)).buffer);
    for (const draw of draws) if (draw < usable) numbers.push(draw % bound);
  }
  return numbers;
}

/** A random text of the alphabet's characters, which nobody can guess. Throws if the alphabet is empty. */
export const secureText = (length: number, alphabet: string) =>
  secureNumbers(length, alphabet.length)
    .map(place => alphabet[place])
    .join('');
