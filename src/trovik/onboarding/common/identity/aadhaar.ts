// An Aadhaar number has 12 digits, the last of them a check digit; the virtual ID that may stand for it has 16.

/** The check digit's arithmetic: the ten symmetries of a pentagon, five turns and five flips. */
const combine = (one: number, other: number) => {
  const turn = one < 5 ? one + other : one - other + 10;
  return (turn % 5) + (one < 5 === other < 5 ? 0 : 5);
};

/** How a digit is exchanged, by its place from the right; the eight rows repeat. */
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
