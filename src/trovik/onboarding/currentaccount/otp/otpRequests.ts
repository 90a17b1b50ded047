import {reportActivity} from '../application/reportActivity';
import {apiCall, isSuccess, type RequestEvents} from '../service/apiCall';
import {newFeSessionId} from '../service/identifiers';
import {Configs} from '../tables/Configs';
import {Err} from '../tables/Err';
import {FCont} from '../tables/FCont';
import {URL} from '../tables/URL';

/** What an OTP's verification must send back. */
export interface SentOtp {
  fesessionid?: string;
  verificationToken?: string;
}

type Sending =
  | {is: 'sent'; otp?: SentOtp}
  /** Refused, for a reason that the user is to read. */
  | {is: 'explained'; description: string}
  | {is: 'refused' | 'failed'};

export async function sendOtp(customerId: string, events?: RequestEvents): Promise<Sending> {
  const reply = await apiCall<SentOtp>({
    method: 'POST',
    path: URL.SEND_OTP,
    body: {
      ver: Configs.ver,
      feSessionId: newFeSessionId(),
      languageId: Configs.languageId,
      customerId,
      requestType: Configs.SendOtp_ReqType,
    },
    ...events,
  });
  const {end, meta, data} = reply;
  if (end !== 'answered') return {is: 'failed'};
  if (isSuccess(reply)) return {is: 'sent', otp: data};
  if (meta?.status !== 1 || meta.code !== Err.CODE_2222) return {is: 'refused'};
  return meta.description ? {is: 'explained', description: meta.description} : {is: 'failed'};
}

export const verifyOtp = (customerId: string, otpCode: string, sent: SentOtp | undefined) =>
  apiCall<object>({
    method: 'POST',
    path: URL.VERIFY_OTP,
    body: {
      ver: Configs.ver,
      feSessionId: sent?.fesessionid,
      customerId,
      otpCode,
      verificationToken: sent?.verificationToken,
    },
    start: FCont.CA_VERIFY_OTP_SCREEN_VERIFY_OTP_START,
  });

/** Notes on the application how a verification has ended. Nothing depends on the reply. */
export const verifyOtpState = (activity: string, mobileNumber: string) =>
  reportActivity(activity, mobileNumber, {
    start: FCont.CA_VERIFY_OTP_SCREEN_VERIFY_OTP_STATE_START,
    success: FCont.CA_VERIFY_OTP_SCREEN_VERIFY_OTP_STATE_END,
  });
