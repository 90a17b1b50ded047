// An Aadhaar number has 12 digits, and the last one is a check digit. The virtual ID that can replace it has 16.

/**
 * Combines two digits as the Verhoeff algorithm does. They stand for the ten symmetries of a pentagon: 0 to 4 for
 * turns, 5 to 9 for flips.
 */
const combine = (one: number, other: number) => {
  const turn = one < 5 ? one + other : one - other + 10;
  return (turn % 5) + (one < 5 === other < 5 ? 0 : 5);
};

/**
 * By which digit the Verhoeff algorithm replaces each one. There is a row for each place from the right; after eight
 * places they repeat.
 */
const permutations = [
  '0123456789',
  '1576283094',
  '5803796142',
  '8916043527',
  '9453126870',
  '4286573901',
  '2793806415',
  '7046913258',
];

const hasCheckDigit = (digits: string) =>
  [...digits]
    .reverse()
    .reduce((sum, digit, place) => combine(sum, Number(permutations[place % 8][Number(digit)])), 0) === 0;

export const isAadhaarOrVid = (text: string) =>
  /^\d{16}$/.test(text) || (/^\d{12}$/.test(text) && hasCheckDigit(text));

export const documentType = (number: string) => (number.length === 16 ? 'VID' : 'AADHAAR');
