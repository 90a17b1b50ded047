import {useState} from 'react';
import {NO_ANSWER} from '@/bbps/common/requests/clientOf';
import {outcomeOf} from '@/bbps/common/requests/outcome';
import {useStatus} from '@/bbps/common/shell/useStatus';
import {texts} from '@/bbps/common/texts';
import {showAlert} from '@/device/alert';
import {pickDate} from '@/device/datePicker';
import {showToast} from '@/device/toast';
import {trackFirebaseEvents} from '@/host/RNVTMUtilityBridge';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {firebaseEvents} from '../Constants';
import {lastFiveDays, type RangeEnd, withPicked} from './historyRange';
import {getTransactionHistoryDetails, resendReceipt} from './historyRequests';
import {createRefundLedger} from './refundLedger';
import type {HistoryTransaction} from './transactions';
import {usePaymentPages} from './usePaymentPages';
import {useRefund} from './useRefund';

export function useHistory() {
  useOnFirstShow(() => trackFirebaseEvents(firebaseEvents.bbpsBillsTransactionHistory));

  const status = useStatus();
  const [range, setRange] = useState(lastFiveDays);
  const [ledger] = useState(createRefundLedger);
  const {dateFilter, ...list} = usePaymentPages(range, status, ledger);
  const {refund, otpModal} = useRefund(status, ledger);

  const showDate = useSingleRun(async (end: RangeEnd) => {
    const limits =
      end === 'fromDate' ? {latest: range.toDate} : {earliest: range.fromDate, latest: new Date()};
    const picked = await pickDate(range[end], limits);
    if (picked) setRange(withPicked(range, end, picked));
  });

  /** Loads the details of a card. If it returns nothing, the card stays closed. */
  async function getCustomersData(payment: HistoryTransaction) {
    const result = await status.underLoader(getTransactionHistoryDetails(payment, status.life));
    const data = result.isSuccess ? result.response?.data : undefined;
    if (data || status.life.aborted) return data;
    const {message} = outcomeOf(result);
    if (result === NO_ANSWER) showToast(texts.defaultError);
    else if (message) void showAlert(message);
    return undefined;
  }

  const resendBillReceipt = useSingleRun(async (payment: HistoryTransaction) => {
    const result = await status.underLoader(resendReceipt(payment));
    const reply = result.isSuccess ? result.response : undefined;
    if (result === NO_ANSWER || (result.isSuccess && !reply)) showToast(texts.defaultError);
    const {error, message, meta} = reply ?? {};
    const refusal = Number(meta?.status) === 0 ? undefined : meta?.description;
    for (const text of error || message ? [error, message] : [refusal]) if (text) showToast(String(text));
  });

  return {
    ...list,
    isLoading: status.isLoading,
    header: {range, showDate, search: () => dateFilter(range)},
    cardActions: {getCustomersData, refund, resendBillReceipt},
    otpModal,
  };
}
