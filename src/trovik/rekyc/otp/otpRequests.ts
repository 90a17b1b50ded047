/*
 * Sends an OTP to the retailer and verifies the one entered, with the rows from the request table
 * of the `Login`. An accepted verification becomes the data of the retailer, or `undefined` if the
 * reply lacks what the flow needs.
 */
import type {RetailerRekycData} from '@/trovik/core/state/areas/rekyc';
import {fetchVerificationToken, otpBody} from '@/trovik/onboarding/common/otp/otpRequests';
import {fetchNeeded} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {forRetailer} from '../requestTables';
import type {Login} from './logins';

export const sendOTP = ({requests, requestType}: Login, customerId: string) =>
  fetchVerificationToken(forRetailer(requests.sendOTP, {body: otpBody(requestType, customerId)}));

/**
 * `verToken` belongs to the OTP sent last. After one resend it is the second token, "otp-2" in the
 * tests.
 */
interface Proof {
  customerId: string;
  otpCode: string;
  verToken: string;
}

export function verifyOTP({requests, hasAppId}: Login, {customerId, ...code}: Proof, signal: AbortSignal) {
  const body = {...otpBody(OnboardingConst.RET_REKYC, customerId), ...code, tempDataModel: ''};
  return fetchNeeded(
    forRetailer(requests.verifyOTP, {body, signal}),
    ({appId, authToken}: Partial<RetailerRekycData>): RetailerRekycData | undefined => {
      // Without the retailer's token, the requests of the steps would be sent in the agent's name.
      if (!authToken || (hasAppId && !appId)) return undefined;
      // Leaves the `appId` key out in a shop edit, even if the reply contains one.
      return hasAppId ? {customerId, appId, authToken} : {customerId, authToken};
    },
  );
}
