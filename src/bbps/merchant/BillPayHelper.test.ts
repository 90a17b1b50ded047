import {BillPayHelper} from './BillPayHelper';

test('writes dates as the history shows and sends them', () => {
  const date = new Date(2024, 8, 5, 14, 7, 9);
  expect(BillPayHelper.convertStampDate(date)).toBe('5 sept 2024');
  expect(BillPayHelper.convertFormatDate(date)).toBe('2024-09-5 14:7:9.534+0530');
  expect(BillPayHelper.convertFormatDate(date, 'toDate')).toBe('2024-09-5 23:59:00.534+0530');
});
