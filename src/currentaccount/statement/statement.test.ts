import {toStatement} from './statement';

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
