// The payments of the history, and what a card says of one.

import {monthNames} from '@/shared/monthNames';
import {readTime} from '@/shared/readTime';
import {twoDigits} from '@/shared/twoDigits';

/** Only the first record of each list counts. */
type Records<More = object> = ({status?: string} & More)[] | null;

type TimeStamp = number | string | null;

export interface HistoryTransaction {
  paymentReqId?: string;
  totalAmount?: number | string;
  customerDetail?: {custMsisdn?: string} | null;
  additionalDetails?: {caNumber?: string; billerName?: string} | null;
  debitDetails?: Records<{transactionId?: string; transactionTime?: TimeStamp}>;
  fulfilmentDetails?: Records;
  refundDetails?: Records;
}

export interface HistoryTransactionDetails {
  bbpsTxnId?: string;
  refundExpiryDate?: TimeStamp;
  paymentMode?: string;
  /** A refund needs no OTP from the customer. */
  refundFlag?: boolean;
}

const statusByDebit: Record<string, 'initiated' | 'pending' | undefined> = {
  SUCCESS: 'initiated',
  PENDING: 'pending',
};

const statusByRefund: Record<string, 'refund_success' | 'in_progress' | undefined> = {
  SUCCESS: 'refund_success',
  PENDING: 'in_progress',
};

/** The status of a payment, as it is shown. */
export function statusOf({debitDetails, fulfilmentDetails, refundDetails}: HistoryTransaction) {
  const [debit, fulfilment, refund] = [debitDetails, fulfilmentDetails, refundDetails].map(list => list?.[0]);
  if (!debit) return '';
  const isDebited = debit.status === 'SUCCESS';
  const isUnfulfilled = fulfilment?.status === 'FAILED';

  if (refund && !fulfilment) return isDebited && refund.status === 'FAILED' ? 'in_progress' : '';
  if (refund) return (isDebited && isUnfulfilled && statusByRefund[refund.status ?? '']) || 'refund_failed';
  if (isDebited && isUnfulfilled) return 'initiate_refund';
  if (fulfilment && !isUnfulfilled) return 'success';
  return statusByDebit[debit.status ?? ''] ?? 'failed';
}

export type TransactionStatus = ReturnType<typeof statusOf>;

function toDate(stamp: TimeStamp | undefined): Date | undefined {
  const time = readTime(stamp);
  return time ? new Date(time) : undefined;
}

/** For example "05 March 2024". Returns nothing if the time can't be read. */
export function dayText(stamp: TimeStamp | undefined): string | undefined {
  const time = toDate(stamp);
  return time && `${twoDigits(time.getDate())} ${monthNames[time.getMonth()]} ${time.getFullYear()}`;
}

/** For example "05 March 2024 03:07:09", with a 12-hour clock. */
export function timeText(stamp: TimeStamp | undefined): string | undefined {
  const time = toDate(stamp);
  const clock = time && [time.getHours() % 12 || 12, time.getMinutes(), time.getSeconds()];
  return clock && `${dayText(stamp)} ${clock.map(twoDigits).join(':')}`;
}
