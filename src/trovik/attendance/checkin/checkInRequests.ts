import {
  fetchVisitState,
  isVisitOpen,
  isVisitUncertain,
  noteOutcome,
  type VisitState,
} from '@/trovik/common/visit/openVisit';
import {coverBetweenPopups} from '@/trovik/core/overlays/loaderFor';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {otpRequest} from '@/trovik/core/requests/otpRequest';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {withDeviceID} from '@/trovik/core/session';
import type {CheckInReply} from '@/trovik/core/state/areas/visits';
import {store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';

/** The reply to the request for an OTP. The check-in sends it back. */
export interface SentOtp {
  otpVerficatonCode?: string;
  feSessionId?: string;
  ver?: string;
  langId?: string;
}

/** Sends the outlet an OTP. Returns nothing after a failure, which was shown to the user. */
export function sendOtp(mobileNo: string): Promise<SentOtp | undefined> {
  const requestType = CommonConst.REQUEST_TYPE_CHECKIN;
  const send = (deviceId?: string) =>
    callOrTell({
      url: getApiUrl('SEND_OTP'),
      headers: {'Content-Type': 'application/json', requestType},
      payload: {...otpRequest(mobileNo, deviceId), requestType},
      whenIdle: 'check-in OTP',
      read: ({data, message}: ServiceResponse<SentOtp>) => {
        if (!data) onErrorHandler({message2: message});
        return data;
      },
    });
  return underLoader(() => withDeviceID(send));
}

/** The mobile number of a merchant, by the payment address. '' if the bank has none, nothing after a failure. */
export const fetchMerchantNumber = (vpa: string) =>
  callOrTell({
    url: getApiUrl('MER_TVK_CHECKIN_VIA_QR'),
    headers: {'Content-Type': 'application/json'},
    payload: {vpa},
    whenIdle: 'scanned merchant',
    read: ({data}: ServiceResponse<{MerchantDetail?: {contactNo?: string | null}}>) =>
      data?.MerchantDetail?.contactNo ?? '',
  });

/** The code of the refusal after too many wrong OTPs. */
const LOCKED = '500';

const categoryName = () => store.getState().userDetails?.category ?? '';

export type CheckInResult =
  /** A visit has begun with this reply. */
  | {end: 'begun'; reply: CheckInReply}
  /** This visit was open already: the last check-in had worked, though its reply was lost. */
  | {end: 'open'; visit: VisitState}
  /** Too many wrong OTPs: the user must ask for a new one. */
  | {end: 'locked'}
  /** Another failure. The user has been told of it, as of the one before. */
  | undefined;

/** Checks in with the OTP that the outlet was sent. Once `signal` is aborted, no check-in is sent. */
export const checkInWithOtp = (outletNo: string, otp: string, sent: SentOtp, signal: AbortSignal) =>
  checkIn(
    'CHECK_IN',
    {
      outletNo,
      qRScanEnabled: false,
      feSessionId: sent.feSessionId,
      langId: sent.langId,
      ver: sent.ver,
      otpCode: otp,
      verToken: sent.otpVerficatonCode,
      categoryName: categoryName(),
      otpState: otp,
      statusCode: '000',
    },
    signal,
  );

export const checkInWithoutOtp = (outletNo: string, qRScanEnabled: boolean, signal: AbortSignal) =>
  checkIn('CHECK_IN_NCMC', {outletNo, qRScanEnabled, categoryName: categoryName()}, signal);

/**
 * The loader returns after a popup of other work. Otherwise the user could enter another outlet, and the visit would
 * begin at this one.
 */
const checkIn = (
  endpoint: 'CHECK_IN' | 'CHECK_IN_NCMC',
  payload: {outletNo: string; [field: string]: unknown},
  signal: AbortSignal,
): Promise<CheckInResult> =>
  underLoader<CheckInResult>(async () => {
    if (!(await refreshLocation())) return undefined;
    // An OTP is valid once. If the last check-in has worked without an answer, another one would be refused.
    if (isVisitUncertain()) {
      const visit = await fetchVisitState();
      if (!visit) return undefined;
      if (isVisitOpen(visit)) return {end: 'open', visit};
    }
    const outcome = await initiateAPICall({
      url: getApiUrl(endpoint),
      payload: () => (signal.aborted ? undefined : payload),
      whenIdle: 'check-in',
      ownRefusals: endpoint === 'CHECK_IN' ? [LOCKED] : [],
      read: readCheckInReply,
    });
    noteOutcome(outcome);
    return outcome.value;
  }).finally(coverBetweenPopups());

function readCheckInReply(reply: CheckInReply): CheckInResult {
  const {data, meta} = reply;
  const isRefused = data?.CheckIn === false;
  if (isRefused || String(meta?.code) === LOCKED) {
    onErrorHandler({message2: meta?.description});
    return isRefused ? undefined : {end: 'locked'};
  }
  if (!data) {
    getAPITechnicalError();
    return undefined;
  }
  return {end: 'begun', reply};
}
