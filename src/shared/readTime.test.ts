import {readTime} from './readTime';

test.each([
  ['2024-03-07', new Date(2024, 2, 7)],
  ['2024-03-07 23:20:30.5', new Date(2024, 2, 7, 23, 20, 30, 500)],
  ['2024-03-07 23:20:30', new Date(2024, 2, 7, 23, 20, 30)],
  ['2024-03-7 3:2:1.5', new Date(2024, 2, 7, 3, 2, 1, 500)],
  ['2024-03-07T23:20:30Z', new Date('2024-03-07T23:20:30Z')],
  ['2024-03-07T01:20:30.000+0530', new Date('2024-03-06T19:50:30Z')],
  ['07/03/2024', new Date(2024, 2, 7)],
  ['7-MAR-2024 12:05 am', new Date(2024, 2, 7, 0, 5)],
  ['March 7, 2024 1:05:09 PM', new Date(2024, 2, 7, 13, 5, 9)],
  [1709800000000, new Date(1709800000000)],
  ['1709800000000', new Date(1709800000000)],
  ['20240307T2320', new Date(2024, 2, 7, 23, 20)],
  ['2024-03', new Date(2024, 2)],
  ['31/02/2024', undefined],
  ['07/13/2024', undefined],
  ['7 Mrz 2024', undefined],
  ['07-03-24', undefined],
  [null, undefined],
])('%j is read as %j', (sent, time) => {
  expect(readTime(sent)).toBe(time?.getTime() ?? Number.NaN);
});

test('a year of two digits is at most 20 years ahead', () => {
  jest.useFakeTimers({now: new Date(2026, 11, 27)});
  expect(['20-DEC-26 10:15', '1 Jan 46', '05-Sept-47'].map(readTime)).toEqual([
    new Date(2026, 11, 20, 10, 15).getTime(),
    new Date(2046, 0, 1).getTime(),
    new Date(1947, 8, 5).getTime(),
  ]);
});
