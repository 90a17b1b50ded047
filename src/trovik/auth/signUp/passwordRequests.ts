// Requests for a new password, after a forgotten one or in a sign-up without an identity check. Each returns whether it
// has worked; a failure was shown to the user. `signal` ends with the step: the next applicant may begin then.

import {generateNumber} from '@/shared/requests/random';
import {refreshLocationOrUseLast} from '@/trovik/core/phone/positions';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {otpRequest} from '@/trovik/core/requests/otpRequest';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {getDeviceID, refreshNativeHeaders, setJwtToken} from '@/trovik/core/session';
import type {ForgotPasswordOtp} from '@/trovik/core/state/areas/signUp';
import {dispatch, store} from '@/trovik/core/state/store';

/** The services know a phone by its IMEI. If it is missing, the technical error is shown. */
async function requireDeviceId(signal: AbortSignal): Promise<string | undefined> {
  const deviceId = await getDeviceID();
  if (!deviceId && !signal.aborted) getAPITechnicalError();
  return deviceId;
}

export async function sendOTPHandlerFP(mobileNo: string, signal: AbortSignal): Promise<boolean> {
  await refreshNativeHeaders({apptype: 'PRM', customerhandlenumber: mobileNo});
  return (await refreshLocationOrUseLast(signal)) ? resendOTPHandlerFP(mobileNo, signal) : false;
}

export async function resendOTPHandlerFP(mobileNo: string, signal: AbortSignal): Promise<boolean> {
  const deviceId = await requireDeviceId(signal);
  if (!deviceId) return false;
  const {value: isSent} = await initiateAPICall({
    url: getApiUrl('SEND_OTP'),
    payload: () => {
      // The request must not carry an earlier session's token.
      setJwtToken();
      return otpRequest(mobileNo, deviceId);
    },
    opensSignUp: true,
    whenIdle: 'sendOtp',
    signal,
    read: ({data}: ServiceResponse<ForgotPasswordOtp>) => {
      if (data) dispatch.saveSendOtpFp(data);
      else getAPITechnicalError();
      return !!data;
    },
  });
  return !!isSent;
}

/** Replaces a forgotten or expired password. */
export async function resetPassword(password: string, signal: AbortSignal): Promise<boolean> {
  const sent = store.getState().sendOTPDataFp;
  const deviceId = await requireDeviceId(signal);
  if (!deviceId || !(await refreshLocationOrUseLast(signal))) return false;
  const {end} = await initiateAPICall({
    url: getApiUrl('PASSWORD_RESET'),
    payload: {
      mobileNo: sent?.mobileNo,
      deviceId,
      password,
      verToken: sent?.otpVerficatonCode,
      ver: '1.0',
      customerId: sent?.mobileNo,
      feSessionId: sent?.feSessionId,
      langId: sent?.langId,
      otpCode: sent?.enteredOTP,
    },
    opensSignUp: true,
    whenIdle: 'password',
    signal,
  });
  return end === 'accepted';
}

/** Sets the password of an agent who signs up without an identity check. */
export async function setPassword(password: string, signal: AbortSignal): Promise<boolean> {
  const {onBoardData, verificationToken, authToken} = store.getState();
  const deviceId = await requireDeviceId(signal);
  if (!deviceId) return false;
  const {end} = await initiateAPICall({
    url: getApiUrl('PASSWORD_SET'),
    payload: {
      mobileNo: onBoardData?.onboardingMobileNo,
      deviceId,
      password,
      verToken: verificationToken,
      ver: '1.0',
      customerId: onBoardData?.onboardingMobileNo,
      feSessionId: generateNumber(12, false),
      langId: '001',
      otpCode: onBoardData?.enteredOTP,
      authToken,
    },
    opensSignUp: true,
    whenIdle: 'password',
    signal,
  });
  return end === 'accepted';
}
