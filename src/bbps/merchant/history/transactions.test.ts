import {payment} from '~sandbox/bank/replies/billHistory';
import {type RangeEnd, withPicked} from './historyRange';
import {statusOf, timeText} from './transactions';

test.each<[string, string, string?, string?]>([
  ['refund_success', 'SUCCESS', 'FAILED', 'SUCCESS'],
  ['in_progress', 'SUCCESS', 'FAILED', 'PENDING'],
  ['refund_failed', 'SUCCESS', 'FAILED', 'FAILED'],
  ['refund_failed', 'FAILED', 'FAILED', 'SUCCESS'],
  ['initiate_refund', 'SUCCESS', 'FAILED'],
  ['success', 'FAILED', 'PENDING'],
  ['pending', 'PENDING', 'FAILED'],
  ['failed', 'FAILED', 'FAILED'],
  ['in_progress', 'SUCCESS', undefined, 'FAILED'],
  ['', 'SUCCESS', undefined, 'SUCCESS'],
  ['initiated', 'SUCCESS'],
])('%j is the status of debit, fulfilment and refund %j %j %j', (status, ...statuses) => {
  expect(statusOf(payment(1, '', statuses))).toBe(status);
});

test('an empty list of records counts as none', () => {
  expect(statusOf({debitDetails: []})).toBe('');
  expect(statusOf({debitDetails: [{status: 'SUCCESS'}], fulfilmentDetails: [], refundDetails: []})).toBe(
    'initiated',
  );
});

const afternoon = new Date(2024, 2, 5, 15, 7, 9).getTime();

test.each([
  [afternoon, '05 March 2024 03:07:09'],
  [String(afternoon), '05 March 2024 03:07:09'],
  ['20240305', '05 March 2024 12:00:00'],
  ['2024-03-5 0:7:9.534', '05 March 2024 12:07:09'],
  ['2024-03-05 15:07:09.534+0530', timeText(Date.UTC(2024, 2, 5, 9, 37, 9))],
  ['soon', undefined],
  [null, undefined],
])('the time %j reads %j', (stamp, text) => expect(timeText(stamp)).toBe(text));

const day = (month: number, date: number) => new Date(2024, month - 1, date);

// No zone changes to or from summer time in these months.
test.each<[RangeEnd, Date, Date, Date]>([
  ['toDate', day(8, 9), day(7, 10), day(8, 9)],
  ['toDate', day(8, 10), day(8, 1), day(8, 10)],
  ['fromDate', day(6, 11), day(6, 11), day(7, 11)],
  ['fromDate', day(6, 10), day(6, 10), day(6, 30)],
])('from 10 to 11 July, picking %s %s gives %s to %s', (end, picked, fromDate, toDate) => {
  expect(withPicked({fromDate: day(7, 10), toDate: day(7, 11)}, end, picked)).toEqual({fromDate, toDate});
});
