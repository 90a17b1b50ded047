import {enterVisit} from '../../common/openVisit';
import {getApiUrl} from '../../core/endpoints';
import {initiateAPICall} from '../../core/initiateAPICall';
import {openRoute} from '../../core/navigation';
import {onErrorHandler} from '../../core/onErrorHandler';
import {refreshLocation} from '../../core/positions';
import type {CheckInReply, VisitedOutlet} from '../../core/records';
import {getDeviceID, getUpdatedDeviceModel, getUpdatedDeviceType} from '../../core/session';
import {actions} from '../../core/state';
import {store} from '../../core/store';
import {track} from '../../core/track';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {MessageConst} from '../../texts/MessageConst';

const showLoader = (shown: boolean) => store.dispatch(actions.toggleLoader(shown));

/** What an OTP was sent with; the check-in gives it back. */
export interface SentOtp {
  otpVerficatonCode?: string;
  feSessionId?: string;
  ver?: string;
  langId?: string;
}

/** Sends the outlet an OTP. Gives nothing after a failure, which the user has been told of. */
export async function sendOtp(mobileNo: string): Promise<SentOtp | undefined> {
  showLoader(true);
  const deviceId = await getDeviceID();
  const {end, reply} = await initiateAPICall<SentOtp>({
    url: getApiUrl('SEND_OTP'),
    headers: {'Content-Type': 'application/json', requestType: CommonConst.REQUEST_TYPE_CHECKIN},
    payload: {
      mobileNo,
      deviceId,
      fcmToken: 'test',
      appVersion: '1.0',
      deviceModel: getUpdatedDeviceModel(),
      deviceType: getUpdatedDeviceType(),
      imei: deviceId,
      requestType: CommonConst.REQUEST_TYPE_CHECKIN,
    },
    whenIdle: 'check-in OTP',
    onSuccess: ({data, message}) => {
      showLoader(false);
      if (!data && message) onErrorHandler({message2: message});
    },
  });
  return end === 'success' ? reply?.data : undefined;
}

/** The mobile number behind a merchant's payment address, '' if the bank has none; nothing after a failure. */
export async function fetchMerchantNumber(vpa: string): Promise<string | undefined> {
  showLoader(true);
  const {end, reply} = await initiateAPICall<{MerchantDetail?: {contactNo?: string | null}}>({
    url: getApiUrl('MER_TVK_CHECKIN_VIA_QR'),
    headers: {'Content-Type': 'application/json'},
    payload: {vpa},
    whenIdle: 'scanned merchant',
    onSuccess: () => showLoader(false),
  });
  return end === 'success' ? (reply?.data?.MerchantDetail?.contactNo ?? '') : undefined;
}

const categoryName = () => store.getState().userDetails?.category ?? '';

/** "begun": the visit is shown. "locked": the bank wants the number anew. Else the user has been told why not. */
type CheckInResult = 'begun' | 'locked' | undefined;

/** Checks in with the OTP that the outlet was sent. Nothing is sent any more once the `screen` has gone. */
export const checkInWithOtp = (outletNo: string, otp: string, sent: SentOtp, screen: AbortSignal) =>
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
    screen,
  );

export const checkInWithoutOtp = (outletNo: string, qRScanEnabled: boolean, screen: AbortSignal) =>
  checkIn('CHECK_IN_NCMC', {outletNo, qRScanEnabled, categoryName: categoryName()}, screen);

async function checkIn(
  endpoint: 'CHECK_IN' | 'CHECK_IN_NCMC',
  payload: object,
  screen: AbortSignal,
): Promise<CheckInResult> {
  showLoader(true);
  if (!(await refreshLocation())) return undefined;
  let result: CheckInResult;
  await initiateAPICall<VisitedOutlet | null>({
    url: getApiUrl(endpoint),
    payload: () => (screen.aborted ? undefined : payload),
    whenIdle: 'check-in',
    onSuccess: reply => {
      showLoader(false);
      const {data, meta} = reply;
      const isRefused = data?.CheckIn === false;
      if (isRefused || String(meta?.code) === '500') {
        if (!isRefused) result = 'locked';
        onErrorHandler({message2: meta?.description || MessageConst.API_TECHNICAL_ERROR});
      } else if (data) {
        result = 'begun';
        beginVisit(reply);
      }
    },
  });
  return result;
}

/** At once with the reply: a check-out of an earlier visit may be waiting to go out next. */
function beginVisit(reply: CheckInReply): void {
  enterVisit(reply.data?.Mobile_No);
  store.dispatch(actions.displaySuccessMessage(false));
  store.dispatch(actions.fetchCheckInDetails(reply));
  store.dispatch(actions.setLocationConfig(reply.data?.GEO_CHECKOUT_LIMIT ?? null));
  openRoute('MerchantDetails', {merchantDetails: reply});
  track(EventConst.Trovik_OutletDetails_Screen);
}
