import {secureBytes} from '@/device/secureRandom';

const DRAWS = 0x10000;

/** `count` whole numbers from 0 to below `bound`, each as likely as any other. */
export function secureNumbers(count: number, bound: number): number[] {
  if (!(bound >= 1 && bound <= DRAWS)) throw new Error('There is nothing to draw from');
  // The draws beyond the last whole multiple of the bound would favour the low numbers.
  const fair = DRAWS - (DRAWS % bound);
  const numbers: number[] = [];
  while (numbers.length < count) {
    const draws = new Uint16Array(secureBytes(2 * (count - numbers.length)).buffer);
    for (const draw of draws) if (draw < fair) numbers.push(draw % bound);
  }
  return numbers;
}

/** A text that nobody can guess, of the alphabet's characters. Throws if the alphabet is empty. */
export const secureText = (length: number, alphabet: string) =>
  secureNumbers(length, alphabet.length)
    .map(place => alphabet[place])
    .join('');
