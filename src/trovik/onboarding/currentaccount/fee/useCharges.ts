import {useRef} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useScreenState} from '@/shared/hooks/useScreenState';
import {poll} from '@/shared/requests/poll';
import {sleep} from '@/shared/sleep';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {Cont} from '../common/tables/Cont';
import {useWait} from '../common/waiting/useWait';
import {
  type CaFeeQrRecord,
  enquiryEvents,
  getQRString,
  getTransactionEnquiry,
  isConclusive,
} from './feeRequests';
import {markQrShown, mayHavePaid, wasQrShown} from './shownQrCodes';
import {useReceivedFee} from './useReceivedFee';

const fromScreen = 'ChargesScreen';

export function useCharges() {
  const appId = useAppState('caAppId');
  const onbType = useAppState('caOnbType');
  const {caChargingBeforeAuaFlag} = useAppState('caOnbFlowFlags');
  const {life, loader, end, isOver} = useWait();
  const {isSuccessShown, onReceived} = useReceivedFee(fromScreen);
  const [{qr, prompt}, change, latest] = useScreenState<{qr?: CaFeeQrRecord; prompt?: string}>({});
  const hasRunOut = useRef({countdown: false, enquiries: false});

  function navigateToFailureScreen(status: string) {
    if (end()) openRoute('ChargesFailureScreen', {fromScreen, status});
  }

  function openPaymentScreen() {
    const thresholdFlag = !!latest().qr?.isTurnoverAboveThreshold;
    if (end()) openRoute('PaymentScreen', {fromScreen, thresholdFlag});
  }

  /** Opens the payment screen once both countdown and enquiries have run out, in either order. */
  function runOut(what: 'countdown' | 'enquiries') {
    hasRunOut.current[what] = true;
    if (hasRunOut.current.countdown && hasRunOut.current.enquiries) openPaymentScreen();
  }

  /**
   * A payment that wasn't seen in time may still have arrived. So the bank is asked before the customer pays again. If
   * it doesn't answer, the fee counts as due only if this run of the app has shown no QR code: the customer of a
   * resumed application may never have seen one. But an earlier run may have shown one, so the bank is first asked a
   * second time. Returns whether the fee is still due.
   */
  async function isStillDue(): Promise<boolean> {
    let answer = await getTransactionEnquiry(enquiryEvents.besideQrCode);
    if (answer === 'unanswered' && !wasQrShown(appId)) {
      await sleep(Cont.secondEnquiryPause);
      if (life.aborted) return false;
      answer = await getTransactionEnquiry(enquiryEvents.besideQrCode, Cont.secondEnquiryLimit);
    }
    if (answer === 'received') {
      // Whoever has paid has seen a QR code, and gets no other if the bank doesn't answer next time.
      markQrShown(appId);
      if (end()) onReceived();
    } else if (answer === 'unanswered' && wasQrShown(appId)) {
      navigateToFailureScreen(Cont.QR_Failure_Error_169);
    }
    return !life.aborted;
  }

  /** Returns the QR code, or the status of the failure screen. */
  const getStringStatus = () =>
    poll({
      signal: life,
      read: () => getQRString(caChargingBeforeAuaFlag),
      decide: answer => {
        if (answer === 'lost') return Cont.QR_Failure_Error_169;
        if (answer === 'exhausted') return Cont.QR_Attempt_Exhausted;
        return answer === 'refused' ? undefined : answer;
      },
      limit: Cont.QR_Max_retry + 1,
      pause: () => Cont.Time_Interval_5000,
      giveUp: (): CaFeeQrRecord | string => Cont.QR_Failure_Error_168,
    });

  function show(code: CaFeeQrRecord) {
    markQrShown(appId);
    loader.hide();
    const hasPrompt = onbType === Cont.CA_SOLEPROP || code.isVpaNameMatchRequiredForIndividual;
    const id = code.isTurnoverAboveThreshold ? Cont.greater_than_threshold : Cont.less_than_threshold;
    change({qr: code, prompt: hasPrompt ? errorPrismicValue(Cont.paymentScreen, id) : undefined});
  }

  function tansactionEnquiryStatus() {
    const count = {replies: 0};
    return poll({
      signal: life,
      count,
      firstPause: Cont.time_interval_10000,
      read: () => getTransactionEnquiry(enquiryEvents.besideQrCode),
      // The last answer isn't used: the payment screen asks again at once.
      decide: answer => (count.replies < Cont.maxEnquiryRetry && isConclusive(answer) ? answer : undefined),
      limit: Cont.maxEnquiryRetry + 1,
      pause: () => Cont.interval_time_10000,
      giveUp: () => 'open',
    });
  }

  useOnFirstShow(async () => {
    loader.show();
    if (mayHavePaid(appId) && !(await isStillDue())) return;
    const code = await getStringStatus();
    if (!code) return;
    if (typeof code === 'string') return navigateToFailureScreen(code);
    show(code);

    const answer = await tansactionEnquiryStatus();
    if (answer === 'open') runOut('enquiries');
    else if (answer !== 'received') openPaymentScreen();
    else if (end()) onReceived();
  });

  function onTimeUp() {
    loader.show();
    runOut('countdown');
  }

  return {
    qr,
    prompt,
    isSuccessShown,
    countdown: {seconds: Cont.seconds_100, isRunning: !!qr && !isOver, onEnd: onTimeUp},
    onProceedClickHandler: openPaymentScreen,
  };
}
