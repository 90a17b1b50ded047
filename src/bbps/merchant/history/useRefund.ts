import {useState} from 'react';
import {NO_ANSWER} from '@/bbps/common/requests/clientOf';
import {messageOf} from '@/bbps/common/requests/outcome';
import {useHostRecord} from '@/bbps/common/shell/useHostRecord';
import type {Status} from '@/bbps/common/shell/useStatus';
import {texts} from '@/bbps/common/texts';
import {showToast} from '@/device/toast';
import {getBankUtilitiesAdditionParameter, trackFirebaseEvents} from '@/host/RNVTMUtilityBridge';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {Constants, firebaseEvents} from '../Constants';
import {type Approval, customerOf, initiateRefund, sendOtp} from './historyRequests';
import {type RefundLedger, refundStatusOf} from './refundLedger';
import type {HistoryTransaction} from './transactions';

/** One refund at a time. It keeps its payment and its token until it ends, also while the OTP is being asked for. */
export function useRefund({underLoader, life}: Status, ledger: RefundLedger) {
  const {feSessionId = ''} = useHostRecord(getBankUtilitiesAdditionParameter);
  const [otpModal, setOtpModal] = useState<{onClose: (otpCode?: string) => void}>();

  async function askCustomer(payment: HistoryTransaction): Promise<Approval | undefined> {
    if (!customerOf(payment)) {
      showToast(texts.defaultError);
      return undefined;
    }
    trackFirebaseEvents(firebaseEvents.bbpsRefund);
    const result = await underLoader(sendOtp(payment, feSessionId));
    if (life.aborted) return undefined;
    if (result === NO_ANSWER) showToast(texts.defaultError);
    if (!result.isSuccess) return undefined;

    const verToken = result.response?.data?.verificationToken;
    if (!verToken || String(result.response?.meta?.status) === '1') {
      showToast(messageOf(result));
      return undefined;
    }

    trackFirebaseEvents(firebaseEvents.bbpsEnterOTP);
    const otpCode = await new Promise<string | undefined>(onClose => setOtpModal({onClose}));
    setOtpModal(undefined);
    return otpCode === undefined ? undefined : {otpCode, verToken};
  }

  async function verifyCustomersOTP(payment: HistoryTransaction, approval: Approval) {
    // A late reply to an earlier request may have come while the customer was being asked.
    const reason = ledger.reasonAgainst(payment);
    if (reason) return showToast(reason);
    trackFirebaseEvents(firebaseEvents.bbpsRefundInitiate);
    const recordEnd = ledger.beginRefund(payment);
    const result = await underLoader(initiateRefund(payment, {...approval, feSessionId}, recordEnd));
    recordEnd(result);
    const status = refundStatusOf(result);
    if (status === 0) showToast(Constants.refundSuccessfullyText);
    else showToast(status === 1 || !result.isSuccess ? messageOf(result) : texts.defaultError);
  }

  const refund = useSingleRun(async (payment: HistoryTransaction, needsNoOtp: boolean) => {
    const reason = payment.paymentReqId ? ledger.reasonAgainst(payment) : texts.defaultError;
    if (reason) return showToast(reason);
    const {dummyOTP} = Constants;
    const approval = needsNoOtp ? {otpCode: dummyOTP, verToken: dummyOTP} : await askCustomer(payment);
    if (approval) await verifyCustomersOTP(payment, approval);
  });

  return {refund, otpModal};
}
