import {readTime} from './readTime';
import {toStatement} from './statement';

test.each([
  ['2024-03-07', new Date(2024, 2, 7)],
  ['2024-03-07 23:20:30.5', new Date(2024, 2, 7, 23, 20, 30, 500)],
  ['2024-03-07 23:20:30', new Date(2024, 2, 7, 23, 20, 30)],
  ['2024-03-07T23:20:30Z', new Date('2024-03-07T23:20:30Z')],
  ['2024-03-07T01:20:30.000+0530', new Date('2024-03-06T19:50:30Z')],
  ['07/03/2024', new Date(2024, 2, 7)],
  ['7-MAR-2024 12:05 am', new Date(2024, 2, 7, 0, 5)],
  ['March 7, 2024 1:05:09 PM', new Date(2024, 2, 7, 13, 5, 9)],
  [1709800000000, new Date(1709800000000)],
  ['31/02/2024', undefined],
  ['07/13/2024', undefined],
  ['7 Mrz 2024', undefined],
  [null, undefined],
])('%j is read as %j', (sent, time) => {
  expect(readTime(sent)).toBe(time?.getTime() ?? Number.NaN);
});

test.each([
  [
    'current',
    'TRAN_DATE',
    ['2023-12-31 10:00', 'soon', '2024-01-01 09:00', '2024-01-01 18:00', '2024-01-01 09:00', 0],
    ['1-JANUARY-2024', 3, 2, 4, '31-DECEMBER-2023', 0, 1, 5],
  ],
  [
    'sweep',
    'postedTxnDate',
    ['04/03/2024', '', '05/03/2024', '04/03/2024'],
    ['4-MARCH-2024', 0, 3, '5-MARCH-2024', 2, 1],
  ],
] as const)('the entries of the %s account are gathered by day', (account, field, dates, rows) => {
  const entries = dates.map((date, place) => ({[field]: date, place}));
  expect(toStatement(account, entries).rows.map(row => (typeof row === 'string' ? row : row.place))).toEqual(
    rows,
  );
});
