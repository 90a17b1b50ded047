// Remembers the payments that may have been refunded, though the list still offers their refund.
import type {BridgeResult} from '@/host/bankRequest';
import {Constants} from '../Constants';
import type {HistoryTransaction} from './transactions';

export type RefundLedger = ReturnType<typeof createRefundLedger>;

export const refundStatusOf = (result: BridgeResult) =>
  result.isSuccess ? result.response?.meta?.status : undefined;

export function createRefundLedger() {
  /** Each end of a request makes a new record, so that `beforePage` can tell which ends came after a page's request. */
  const entries = new Map<HistoryTransaction['paymentReqId'], {text: string}>();

  return {
    /** What the merchant is told instead of starting another refund. Missing: the payment may be refunded. */
    reasonAgainst: ({paymentReqId}: HistoryTransaction) => entries.get(paymentReqId)?.text,

    /** Returns a function that records how this request has ended. A reply after the time limit calls it again. */
    beginRefund({paymentReqId}: HistoryTransaction) {
      let own: {text: string} | undefined;
      return (result: BridgeResult) => {
        const status = refundStatusOf(result);
        if (status !== 1) {
          own = {text: status === 0 ? Constants.refundSuccessfullyText : Constants.mayBeRefundedText};
          entries.set(paymentReqId, own);
        } else if (entries.get(paymentReqId) === own) entries.delete(paymentReqId);
      };
    },

    /**
     * Call it when a page is requested, and its result with the payments on that page. The page shows the true state of
     * refunds that had ended before the request, so their entries are removed.
     */
    beforePage() {
      const ended = new Map(entries);
      return (brought: HistoryTransaction[]) => {
        for (const {paymentReqId: id} of brought) if (entries.get(id) === ended.get(id)) entries.delete(id);
      };
    },
  };
}
