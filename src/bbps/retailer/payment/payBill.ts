// A retailer's payment, both from the bill details and from the amount entry.

import {paymentPageIn} from '@/bbps/common/payment/paymentPayload';
import {directSuccesses, hold, type PaymentLock} from '@/bbps/common/payment/usePaymentLock';
import {anyMessageOf, bodyOf, firstText, messageOf, outcomeOf} from '@/bbps/common/requests/outcome';
import {handOverPage, handOverPause} from '@/bbps/common/shell/handOver';
import type {Status} from '@/bbps/common/shell/useStatus';
import {texts} from '@/bbps/common/texts';
import {askHost} from '@/host/askHost';
import type {BridgeResult, Payload} from '@/host/bankRequest';
import {logEvent} from '@/host/RNFirebaseAnalyticsBridge';
import {
  getBankUtilitiesAdditionParameter,
  openNewWebView,
  openPaymentResultScreen,
  setToken,
} from '@/host/RNVTMUtilityBridgeRetailer';
import {readFigure} from '@/shared/readFigure';
import {Constants} from '../Constants';
import {
  checkLimitEnquiryValidation,
  checkPanValidation,
  type DirectPaymentReply,
  initiatePayment,
  type PanDetails,
  type Payment,
  payDirectly,
} from '../requests/paymentRequests';

export interface PayingScreen {
  status: Status;
  lock: PaymentLock;
  paymentChannel?: string;
  /** The fees, for the host's result screen. */
  ccfData?: Payload;
  /** The customer's PAN, once the agent has agreed to enter it. It is checked instead of the limit. */
  pan?: PanDetails;
  askForPan(question: string): void;
  onPanChecked(code?: string): void;
}

export const payBill = (payment: Payment, screen: PayingScreen) =>
  hold(screen.lock, async () => {
    const {status, pan, paymentChannel} = screen;
    logEvent(Constants.PROCEED_BILL_PAYMENT);
    if (Number.isNaN(readFigure(payment.payload.paymentAmt))) return status.showError(texts.defaultError);
    const isAllowed = await (pan ? hasValidPan(payment, pan, screen) : isWithinLimit(payment, screen));
    if (!isAllowed || status.life.aborted) return;
    // A payment from before the agent started over may have succeeded since.
    if (directSuccesses.includes(purposeOf(payment), screen.lock.get().successesBefore)) {
      return status.showError(texts.mayBePaid);
    }
    if (paymentChannel === Constants.paymentChannelTwoPointOne) {
      await initiatePaymentWithPaymentTwoPointOne(payment, status);
    } else await initiatePaymentWithMpin(payment, screen);
  });

/** Equal for two payments if the second would pay the same once more: payer, biller, customer, bill and amount. */
const purposeOf = ({mobile, payload}: Payment) =>
  [mobile, payload.biller, payload.customerId, payload.billNumber, readFigure(payload.paymentAmt)].join();

async function isWithinLimit(payment: Payment, {status, askForPan}: PayingScreen): Promise<boolean> {
  const result = await status.underLoader(checkLimitEnquiryValidation(payment));
  if (outcomeOf(result, {statusMayBeText: true}).data) return true;
  const meta = result.isSuccess ? result.response?.meta : undefined;
  if (String(meta?.status) === '1' && meta?.code === Constants.LIMIT_FAILURE_PAN_NOT_VALIDATED) {
    askForPan(firstText(meta.description, Constants.panValidationErrorMsg));
  } else status.showError(messageOf(result));
  return false;
}

async function hasValidPan(payment: Payment, pan: PanDetails, screen: PayingScreen): Promise<boolean> {
  const result = await screen.status.underLoader(checkPanValidation(payment, pan));
  screen.onPanChecked(bodyOf(result).meta?.code);
  if (outcomeOf(result).data) return true;
  screen.status.showError(anyMessageOf(result));
  return false;
}

async function initiatePaymentWithPaymentTwoPointOne(payment: Payment, status: Status) {
  const {address, message} = paymentPageIn(await status.underLoader(initiatePayment(payment)));
  if (address === undefined) return status.showError(message);
  await handOverPage(openNewWebView, address, status.life);
}

type DirectResult = BridgeResult<DirectPaymentReply>;

/** The reply, if the payment went through. */
function successIn(result: DirectResult) {
  const reply = result.isSuccess ? result.response : undefined;
  return (reply?.billAmount ?? '') === '' ? undefined : reply;
}

function handOverToken(result: DirectResult) {
  const {token} = bodyOf(result);
  if (token) setToken(token);
}

/**
 * Only the bank can say that nothing was paid. A status other than 1 may be a gateway's, such as 504 for its time-out. A
 * failure that the host reports is the bank's if it has a token.
 */
function isRefusal(result: DirectResult): boolean {
  if (!result.isSuccess) return !!result.error?.token;
  const {meta, messageText} = result.response ?? {};
  return meta ? String(meta.status ?? 1) === '1' : !!messageText;
}

/** Only the retailer who has paid may get the result. Once the screen has gone, the host may have another retailer. */
async function isSameRetailer({mobile}: Payment, {life}: Status): Promise<boolean> {
  if (!life.aborted) return true;
  const retailer = await askHost(getBankUtilitiesAdditionParameter).catch(() => undefined);
  return mobile !== undefined && String(retailer?.customerId) === mobile;
}

async function initiatePaymentWithMpin(payment: Payment, {status, lock, ccfData}: PayingScreen) {
  async function conclude(result: DirectResult) {
    const reply = successIn(result);
    if (reply) {
      logEvent(Constants.BBPS_PAYMENT_SUCCESS);
      // If the reply is late, the message about the time limit is still shown.
      status.showError('');
      await handOverPause();
      if (!(await isSameRetailer(payment, status))) return;
      return openPaymentResultScreen(reply, {...payment.payload, ...ccfData});
    }
    logEvent(Constants.BBPS_PAYMENT_FAILURE);
    const message = result.isSuccess ? anyMessageOf(result) : messageOf(result);
    const mayBePaid = !isRefusal(result);
    lock.update({mayBePaid});
    status.showError(mayBePaid ? `${message}\n${texts.mayBePaid}` : message);
  }

  /** Whether the result may be shown. */
  async function receive(result: DirectResult): Promise<boolean> {
    if (successIn(result)) directSuccesses.push(purposeOf(payment));
    if (!(await isSameRetailer(payment, status))) return false;
    handOverToken(result);
    return true;
  }

  async function onLate(result: DirectResult) {
    if (await receive(result)) void hold(lock, () => conclude(result));
  }

  lock.update({mayBePaid: true});
  const result = await status.underLoader(payDirectly(payment, onLate));
  if (await receive(result)) await conclude(result);
}
