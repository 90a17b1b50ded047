/*
 * Checks which address part lands on which line, with cases that take away the leading parts in
 * turn. Object.values follows the order in which addressLines writes its keys, so that order
 * matters here.
 */
import {addressLines} from './addressLines';

/**
 * Each part has its own letter, so 'K,R' shows the landmark before addressLine1.
 */
const all = {careOf: 'C', house: 'H', street: 'S', locality: 'L', landMark: 'K', addressLine1: 'R'};

test.each([
  ['all parts', all, ['C', 'H,S,L', 'K,R']],
  ['a record that repeats the relative', {...all, addressLine1: 'C'}, ['C', 'H,S,L', 'K,']],
  ['a relative and a landmark', {careOf: 'C', landMark: 'K'}, ['C', 'K,', '']],
  ['no relative', {...all, careOf: ''}, ['H', 'S,L', 'K,R']],
  ['parts that repeat the house', {...all, careOf: null, street: 'H', landMark: 'H'}, ['H', 'L', 'R']],
  ['no house', {...all, careOf: '', house: ''}, ['S', 'L', 'K,R']],
  ['no street', {locality: 'L', landMark: 'K', addressLine1: ''}, ['L', '', '']],
  ['no locality', {landMark: 'K', addressLine1: 'R'}, ['K', 'R', '']],
  ['only a record', {addressLine1: 'R'}, ['R', '', '']],
])('the lines of an address with %s', (_, kyc, lines) => {
  expect(Object.values(addressLines(kyc))).toEqual(lines);
});
