import {appVersion} from '@/trovik/core/environment';
import type {PinCodeDetails} from '@/trovik/core/state/areas/currentAccount';
import {store} from '@/trovik/core/state/store';
import {reportActivity} from '../common/application/reportActivity';
import {apiCall} from '../common/service/apiCall';
import {newFeSessionId} from '../common/service/identifiers';
import {Configs} from '../common/tables/Configs';
import {Cont} from '../common/tables/Cont';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';
import type {SentOtp} from '../otp/otpRequests';
import type {Eligibility} from './refusals';

/** The token of the applicant's session, if this attempt brings one. */
export async function generateToken(mobileNo: string): Promise<string | undefined> {
  const reply = await apiCall<{authToken?: string}>({
    method: 'POST',
    path: URL.GENERATE_TOKEN,
    body: {mobileNo, useCase: Configs.CA_ONBOARDING, sessionTime: Cont.session_timeout_time},
    start: FCont.CA_LOGIN_GENERATE_TOKEN_START,
    returned: FCont.CA_LOGIN_GENERATE_TOKEN_END,
  });
  return reply.end === 'accepted' ? reply.data?.authToken : undefined;
}

/** Makes an application for the number, or finds its open one. */
export function createAppState(mobileNumber: string, {latitude, longitude, pincode}: PinCodeDetails) {
  const promoter = store.getState().userDetails;
  return apiCall<{appId?: string}>({
    method: 'POST',
    path: URL.GET_APP_STATE,
    headers: {
      customerHandleNumber: mobileNumber,
      latitude: String(latitude),
      longitude: String(longitude),
      appversion: appVersion,
      promotername: promoter?.userName,
      promoternumber: promoter?.mobileNo,
      onblocpincode: pincode,
    },
    body: {currentState: Cont.APP_STATE_NEW},
    start: FCont.CA_LOGIN_SCREEN_CREATE_APPSTATE_START,
  });
}

/** Tells the bank in which place a resumed application goes on. */
export const updateAppState = (mobileNumber: string, pincode: string) =>
  reportActivity(
    Cont.PINCODE_CAPTURED_SUCCESSFULLY_IN_RETRY,
    mobileNumber,
    {
      start: FCont.CA_LOGIN_SCREEN_UPDATE_APP_STATE_START,
      success: FCont.CA_LOGIN_SCREEN_UPDATE_APP_STATE_END,
    },
    {OnbLocPincode: pincode},
  );

export interface MerchantValidation {
  solePropJourneyEnabled?: boolean;
  individualJourneyEnabled?: boolean;
  indiShopVeriEnabled?: boolean;
  onbFeeCollectionRequired?: boolean;
  chargeBeforeAccCreation?: boolean;
  isValidMerchant?: boolean;
  eligibilityResponse?: Eligibility;
  sendOtpResponse?: SentOtp;
}

/** If the applicant passes, the service sends the OTP. */
export const validateMerchant = (customerId: string, appId: string) =>
  apiCall<MerchantValidation>({
    method: 'POST',
    path: URL.VALIDATE_MERCHANT,
    body: {customerId, feSessionId: newFeSessionId(), appId},
    start: FCont.CA_LOGIN_SEND_OTP_START,
  });
