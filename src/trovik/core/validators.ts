// Functions that clean what is typed into a field, and functions that check it.

/** Removes all other characters, and repeated blanks. */
const keepOnly = (characters: string) => {
  const unwanted = new RegExp(`[^${characters}\\s]|(?<=\\s)\\s`, 'gi');
  return (text: string) => text.replace(unwanted, '');
};

export const nameValidation = keepOnly("a-z.'");
export const addressValidation = keepOnly('a-z\\d.\\-/,');
const onlyDistrict = keepOnly('a-z.\\-');
export const districtValidation = (text: unknown) => onlyDistrict(String(text));

/** Removes blanks and punctuation. Letters stay: a number pad has none, and the checks refuse pasted ones. */
export const regexOnlyNumbers = (text: string | number) =>
  String(text).replace(/[.*+?^=!,:${}()|[\]\s/\\-]/g, '');

/** Like `regexOnlyNumbers`, but empties a text that doesn't begin with 6 to 9. */
export const regexOnlyMobileNumbers = (text: string) => (/^[6-9]/.test(text) ? regexOnlyNumbers(text) : '');

export const keepLettersAndDigits = (text: string) => text.replace(/[^a-z\d]/gi, '');

export const regexAvoidSpecialCharExceptDot = (text: string) =>
  text.replace(/[*@+?&%#;^=!,:${}()|[\]/\\-]/g, '');

export const regexAvoidSpecialChar = (text: string) =>
  regexAvoidSpecialCharExceptDot(text).replaceAll('.', '');

export const regexAvoidSpecialCharExceptCommaSlash = (text: string) =>
  text.replace(/[*+?&;^=!~_:${}()|[\]\\@%`´±×÷•°©¢®£€«»‹›≠₹¥₱πΩμ§♠♣♥♦↑↓←→‽¿†△▽★‡¶Π√✓-]/gu, '');

export const panCardValidation = (pan: string) =>
  /^[a-z]{5}\d{4}[a-z]$/i.test(pan) && pan.indexOf('P', 3) >= 3;

export const checkValidGST = (pan: string, gstin: string) =>
  /\d{2}[A-Z]{5}\d{4}[A-Z][A-Z\d]Z[A-Z\d]/.test(gstin) && gstin.slice(2, 12) === pan;

/** Only counts the digits. A new form checks a mobile number with `isMobileNumber`. */
export const isTenDigits = (text: string) => /^\d{10}$/.test(text);

export const validateEmail = (text: string) => /^[a-z\d._%+-]+@[a-z\d.-]+\.[a-z]{2,}$/i.test(text);

export const isString = (value: unknown): value is string => typeof value === 'string';

export const isEmpty = (text: string | null | undefined) => !text?.trim() || text === 'null';

const isValueEmpty = (value: unknown) => value === null || value === '';

// The services also send 0 or false for a figure that they don't have.
const isNothing = (value: unknown) => isValueEmpty(value) || value === 0 || value === false;

export const validateNullString = <Value>(value: Value) => (isNothing(value) ? 'NA' : value);

export const validateNullStringWithNoSpace = <Value>(value: Value) => (isNothing(value) ? '' : value);

export const maskMobileNo = (mobileNo: string) =>
  mobileNo.slice(0, 2) + mobileNo.slice(2).replace(/\d/g, 'X');
