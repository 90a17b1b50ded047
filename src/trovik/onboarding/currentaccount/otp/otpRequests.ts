import {reportActivity} from '../common/application/reportActivity';
import {apiCall, type RequestEvents} from '../common/service/apiCall';
import {newFeSessionId} from '../common/service/identifiers';
import {Configs} from '../common/tables/Configs';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

/** Comes with each sent OTP, and must be sent back to verify it. */
export interface SentOtp {
  fesessionid?: string;
  verificationToken?: string;
}

type SendResult =
  | {end: 'sent'; otp?: SentOtp}
  /** Refused, with a reason that is shown to the user. */
  | {end: 'explained'; description: string}
  | {end: 'refused' | 'failed'};

export async function sendOtp(customerId: string, events?: RequestEvents): Promise<SendResult> {
  const {end, meta, data} = await apiCall<SentOtp>({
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
  if (end === 'accepted') return {end: 'sent', otp: data};
  if (end !== 'refused') return {end: 'failed'};
  if (meta?.status !== 1 || meta.code !== Err.CODE_2222) return {end: 'refused'};
  return meta.description ? {end: 'explained', description: meta.description} : {end: 'failed'};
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

/** Records on the application how a verification has ended. Nothing depends on the reply. */
export const verifyOtpState = (activity: string, mobileNumber: string) =>
  reportActivity(activity, mobileNumber, {
    start: FCont.CA_VERIFY_OTP_SCREEN_VERIFY_OTP_STATE_START,
    success: FCont.CA_VERIFY_OTP_SCREEN_VERIFY_OTP_STATE_END,
  });
