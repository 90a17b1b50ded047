import {paymentPageIn} from '@/bbps/common/payment/paymentPayload';
import {hold, type PaymentLock} from '@/bbps/common/payment/usePaymentLock';
import {handOverPage} from '@/bbps/common/shell/handOver';
import type {Status} from '@/bbps/common/shell/useStatus';
import type {Payload} from '@/host/bankRequest';
import {openWebView} from '@/host/RNUtils';
import {trackFirebaseEvents} from '@/host/RNVTMUtilityBridge';
import {firebaseEvents} from '../Constants';
import {initiatePayment} from '../requests/billRequests';

/** A merchant pays on the bank's page, which the host opens. */
export const payBill = (payload: Payload, lock: PaymentLock, status: Status) =>
  hold(lock, async () => {
    trackFirebaseEvents(firebaseEvents.bbpsPaymentProceedAttempt);
    const {address, message} = paymentPageIn(await status.underLoader(initiatePayment(payload, status.life)));
    if (status.life.aborted) return;
    if (address === undefined) {
      status.showError(message);
      return trackFirebaseEvents(firebaseEvents.bbpsPaymentProceedFailure, {error: message});
    }
    trackFirebaseEvents(firebaseEvents.bbpsPaymentProceedSuccess);
    await handOverPage(openWebView, address, status.life);
  });
