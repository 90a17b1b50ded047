// The payments that may have been refunded, though the list still offers their refund.
import type {BridgeResult} from '@/host/bankRequest';
import {Constants} from '../Constants';
import type {HistoryTransaction} from './transactions';

export type RefundLedger = ReturnType<typeof createRefundLedger>;

export const refundStatusOf = (result: BridgeResult) =>
  result.isSuccess ? result.response?.meta?.status : undefined;

export function createRefundLedger() {
  /** Each end makes an entry of its own, so that a page can tell which ones it is younger than. */
  const entries = new Map<HistoryTransaction['paymentReqId'], {text: string}>();

  return {
    /** What the merchant is told in place of another refund. */
    objectionTo: ({paymentReqId}: HistoryTransaction) => entries.get(paymentReqId)?.text,

    /** Gives what notes how this refund request has ended: after the time limit it ends once more. */
    open({paymentReqId}: HistoryTransaction) {
      let own: {text: string} | undefined;
      return (result: BridgeResult) => {
        const status = refundStatusOf(result);
        if (status !== 1) {
          own = {text: status === 0 ? Constants.refundSuccessfullyText : Constants.mayBeRefundedText};
          entries.set(paymentReqId, own);
        } else if (entries.get(paymentReqId) === own) entries.delete(paymentReqId);
      };
    },

    /** Call it when a page is requested. What that page brings is the bank's word on the refunds that had ended. */
    beforePage() {
      const ended = new Map(entries);
      return (brought: HistoryTransaction[]) => {
        for (const {paymentReqId: id} of brought) if (entries.get(id) === ended.get(id)) entries.delete(id);
      };
    },
  };
}
