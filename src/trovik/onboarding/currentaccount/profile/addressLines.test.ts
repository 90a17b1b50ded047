import {addressLines} from './addressLines';

const all = {careOf: 'C', house: 'H', street: 'S', locality: 'L', landMark: 'K', addressLine1: 'R'};

test.each([
  [all, ['C', 'H,S,L', 'K,R']],
  [{...all, addressLine1: 'C'}, ['C', 'H,S,L', 'K,']],
  [{careOf: 'C', landMark: 'K'}, ['C', 'K,', '']],
  [{...all, careOf: ''}, ['H', 'S,L', 'K,R']],
  [{...all, careOf: null, street: 'H', landMark: 'H'}, ['H', 'L', 'R']],
  [{...all, careOf: '', house: ''}, ['S', 'L', 'K,R']],
  [{locality: 'L', landMark: 'K', addressLine1: ''}, ['L', '', '']],
  [{landMark: 'K', addressLine1: 'R'}, ['K', 'R', '']],
  [{addressLine1: 'R'}, ['R', '', '']],
])('%j gives the lines %j', (kyc, lines) => {
  expect(Object.values(addressLines(kyc))).toEqual(lines);
});
