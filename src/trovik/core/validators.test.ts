import {
  addressValidation,
  checkValidGST,
  maskMobileNo,
  nameValidation,
  panCardValidation,
  regexOnlyMobileNumbers,
  regexOnlyNumbers,
  validateEmail,
  validateNullString,
} from './validators';

const filters = {addressValidation, nameValidation, regexOnlyMobileNumbers, regexOnlyNumbers};

test.each<[keyof typeof filters, string, string]>([
  ['regexOnlyMobileNumbers', '98765-43210', '9876543210'],
  ['regexOnlyMobileNumbers', '5876543210', ''],
  ['regexOnlyMobileNumbers', ' 9876543210', ''],
  ['regexOnlyNumbers', '12 34.5ab', '12345ab'],
  ['nameValidation', "Asha  D'Souza-3 Rao", "Asha D'Souza Rao"],
  ['addressValidation', '12/3-A,  M.G. Road #4', '12/3-A, M.G. Road 4'],
])('%s of "%s"', (filter, typed, kept) => {
  expect(filters[filter](typed)).toBe(kept);
});

test.each([
  ['of a person', 'ABCPK1234F', true],
  ['in small letters', 'abcPk1234f', true],
  ['of somebody other than a person', 'ABCDK1234F', false],
  ['that lacks a digit', 'ABCPK123F', false],
])('a PAN %s', (_, pan, valid) => {
  expect(panCardValidation(pan)).toBe(valid);
});

test('a GSTIN must contain the same PAN', () => {
  expect(checkValidGST('ABCPK1234F', '07ABCPK1234F1Z5')).toBe(true);
  expect(checkValidGST('abcpk1234f', '07ABCPK1234F1Z5')).toBe(false);
});

test.each([
  ['a.b+c@bank.example', true],
  ['a@bank.e', false],
  ['a@@bank.example', false],
])('e-mail %s', (text, valid) => {
  expect(validateEmail(text)).toBe(valid);
});

test('what the services send for a missing figure reads "NA"', () => {
  expect([null, '', 0, false, '0', undefined].map(validateNullString)).toEqual([
    'NA',
    'NA',
    'NA',
    'NA',
    '0',
    undefined,
  ]);
});

test('only the first two digits of a mobile number are shown', () => {
  expect(maskMobileNo('9876543210')).toBe('98XXXXXXXX');
});
