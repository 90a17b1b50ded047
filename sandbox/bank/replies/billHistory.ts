// A merchant's past bill payments, with their refunds and receipts.
import type {HistoryTransaction} from '@/bbps/merchant/history/transactions';
import {settings} from '@/settings';
import {type Cases, isRightOtp, ok, type Replies, refuse, wrongOtp} from '../reply';
import {remember} from '../session';

export const cases: Cases = [
  ['123456', "the customer's OTP; the payment to City Power is refunded with it"],
  ['Northern Grid', 'refunded without an OTP'],
  ['Ridge Electric', 'the refund is refused'],
  ['Riverside Electric', 'the reply to the refund is lost'],
  ['Piped Gas', 'went through: its receipt can be sent again'],
];

/**
 * The order is debit, fulfilment, refund. A status left out means that the payment has no record
 * of that kind.
 */
type Statuses = [debit: string, fulfilment?: string, refund?: string];

const UNFULFILLED: Statuses = ['SUCCESS', 'FAILED'];

/**
 * Gives undefined, not an empty list, when there is no status.
 */
const recordsOf = (status?: string) => (status ? [{status}] : undefined);

/**
 * Everything is derived from the number: 4 gives PAY4, an amount of 150 + 1100 = 1250, consumer
 * number K1028 and a time four hours ago. The time is reckoned from now on each call, so the
 * payments never grow older. The default statuses apply only if the whole tuple is left out;
 * ['PENDING'] has neither a fulfilment nor a refund.
 */
export const payment = (
  number: number,
  billerName = `Biller ${number}.`,
  [status, fulfilment, refund]: Statuses = ['SUCCESS', 'SUCCESS'],
): HistoryTransaction => ({
  paymentReqId: `PAY${number}`,
  totalAmount: 150 + 275 * number,
  customerDetail: {custMsisdn: String(9876500000 + number)},
  additionalDetails: {billerName, caNumber: `K${1024 + number}`},
  debitDetails: [
    {status, transactionId: `T${8800417 + number}`, transactionTime: Date.now() - number * 3_600_000},
  ],
  fulfilmentDetails: recordsOf(fulfilment),
  refundDetails: recordsOf(refund),
});

/**
 * The place in this list is the payment's number: City Power is PAY0, Northern Grid PAY2, Ridge
 * Electric PAY3 and Riverside Electric PAY4. The replies below test for these ids, so a new biller
 * belongs at the end.
 */
const named: [string, Statuses?][] = [
  ['City Power', UNFULFILLED],
  ['Piped Gas'],
  ['Northern Grid', UNFULFILLED],
  ['Ridge Electric', UNFULFILLED],
  ['Riverside Electric', UNFULFILLED],
  ['पूर्वांचल विद्युत वितरण निगम लिमिटेड (ग्रामीण और शहरी क्षेत्र)', ['PENDING']],
  ['Prepaid Meters', ['SUCCESS', 'FAILED', 'FAILED']],
  ['Smart Top-up', ['SUCCESS', 'FAILED', 'SUCCESS']],
];

/**
 * The payments past the named ones get a made-up biller such as 'Biller 8.'.
 */
const COUNT = 20;

const refunds = remember('bill refunds', (): {ids: string[]} => ({ids: []}));

export const billHistory: Replies = {
  '/api/v1/payments/transactions/history': ({body: {pagination}}, session) => {
    const {pageNumber, pageSize} = pagination;
    const all = Array.from({length: COUNT}, (_, number) => payment(number, ...(named[number] ?? [])));
    // Pages count from 1: page 2 with size 15 takes the payments 15 to 19, and a page past the end
    // is empty. A refund asked for in this session is laid over the rebuilt list as PENDING.
    const transactions = all
      .slice((pageNumber - 1) * pageSize, pageNumber * pageSize)
      .map(listed =>
        refunds(session).ids.includes(listed.paymentReqId ?? '')
          ? {...listed, refundDetails: recordsOf('PENDING')}
          : listed,
      );
    return ok({transactions, totalNoOfPages: Math.ceil(COUNT / pageSize)});
  },

  '/utl/frontend/merchant/transaction/detail/{id}': ({at: {id}}) =>
    ok({
      bbpsTxnId: `VT01${id}0000482913`,
      refundExpiryDate: Date.now() + 7 * 86_400_000,
      paymentMode: 'Cash',
      refundFlag: id === 'PAY2',
    }),

  '/utl/frontend/merchant/payment/initiaterefund': ({body: {paymentReqId, otpCode}}, session) => {
    // PAY2, whose detail has the refundFlag, takes only the dummy code from the settings; the
    // others need the customer's OTP.
    if (paymentReqId === 'PAY2' ? otpCode !== settings.codes.dummyOTP : !isRightOtp(otpCode)) return wrongOtp;
    if (paymentReqId === 'PAY3') return refuse('The time for a refund of this payment has passed.');
    // Recorded before the reply is chosen, so PAY4 answers with a 504 and yet shows a pending
    // refund when the history is next read. The refusals above leave no trace.
    refunds(session).ids.push(paymentReqId);
    return paymentReqId === 'PAY4'
      ? {status: 504, body: {messageText: 'The bank did not answer in time.'}}
      : ok();
  },

  '/utl/frontend/resendReceiptData/{id}': {body: {message: 'The receipt was sent to the customer.'}},
};
