/*
 * Polls the bank for the fee's fate, then either leads on or sets the texts of the failure popup.
 * Polling, ring and loader belong to one wait, and the outcome counts only if `end` returns true.
 */
import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {poll} from '@/shared/requests/poll';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {Cont} from '../common/tables/Cont';
import {useWait} from '../common/waiting/useWait';
import {enquiryEvents, getTransactionEnquiry, isConclusive, retryTansEnquiryState} from './feeRequests';
import type {FailureTexts} from './PaymentFailPopup';
import {useReceivedFee} from './useReceivedFee';

/**
 * Four enquiries with three pauses of 10 seconds fill this time if the bank answers at once. With
 * slower replies the loader takes over.
 */
const RING_SECONDS = 30;

const text = (id: string) => errorPrismicValue(Cont.paymentScreen, id);

/**
 * A function, so that the texts are looked up at the failure and not at import.
 */
const usualTexts = (): FailureTexts => ({
  msg: text(Cont.PAYMENT_FAILED_TITLE),
  msg1: text(Cont.payment_Failed_Detail),
  msg2: text(Cont.retry_payment),
});

const thresholdTexts = (isAbove: boolean): FailureTexts => ({
  msg1: text(isAbove ? Cont.greater_than_threshold_error_msg : Cont.less_than_threshold_error_msg),
});

export function usePaymentStatus({route, navigation}: ScreenProps<'PaymentScreen'>) {
  const {life, loader, end, isOver} = useWait();
  const {isSuccessShown, onReceived} = useReceivedFee('PaymentScreen');
  const [isReporting, setIsReporting] = useState(false);
  const [failure, setFailure] = useState<FailureTexts>();

  useOnFirstShow(async () => {
    const answer = await poll({
      signal: life,
      // Without a first pause, the bank is asked as soon as the screen shows.
      read: () => getTransactionEnquiry(enquiryEvents.afterQrCode),
      decide: answer => (isConclusive(answer) ? answer : undefined),
      limit: Cont.maxTranEnquiryRetry + 1,
      pause: () => Cont.interval_time_10000,
      giveUp: () => 'open',
    });
    if (answer === 'open') {
      // Stops the ring while the report is out; the popup waits for the report to finish.
      setIsReporting(true);
      await retryTansEnquiryState();
    }
    // Whatever isn't "received" becomes a failure below, so a wait that is already over must stop
    // here.
    if (!end()) return;
    if (answer === 'received') onReceived();
    else
      setFailure(answer === 'refusedForTurnover' ? thresholdTexts(route.params.thresholdFlag) : usualTexts());
  });

  function handleModal() {
    // A quick second press finds the screen out of focus and does nothing.
    if (!navigation.isFocused()) return;
    setFailure(undefined);
    // `openRoute` would go back to the charges screen below, with its old QR code.
    navigation.replace('ChargesScreen');
  }

  return {
    ring: {seconds: RING_SECONDS, isRunning: !isOver && !isReporting, onEnd: loader.show},
    isSuccessShown,
    failure,
    handleModal,
  };
}
