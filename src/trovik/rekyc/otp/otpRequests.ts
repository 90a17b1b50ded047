import type {RetailerRekycData} from '@/trovik/core/state/areas/rekyc';
import {otpBody} from '@/trovik/onboarding/common/otp/otpRequests';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {readForRetailer} from '../retailerRequest';
import type {Login} from './logins';

export const sendOTP = ({requests, requestType}: Login, customerId: string) =>
  readForRetailer(
    requests.sendOTP,
    {body: otpBody(requestType, customerId)},
    ({verificationToken}: {verificationToken?: string}) => verificationToken || undefined,
  );

interface Proof {
  customerId: string;
  otpCode: string;
  verToken: string;
}

export function verifyOTP({requests, hasAppId}: Login, {customerId, ...code}: Proof, signal: AbortSignal) {
  const body = {...otpBody(OnboardingConst.RET_REKYC, customerId), ...code, tempDataModel: ''};
  return readForRetailer(
    requests.verifyOTP,
    {body, signal},
    ({appId, authToken}: Partial<RetailerRekycData>): RetailerRekycData | undefined => {
      // Without the retailer's token, the requests of the steps would be sent in the agent's name.
      if (!authToken || (hasAppId && !appId)) return undefined;
      return hasAppId ? {customerId, appId, authToken} : {customerId, authToken};
    },
  );
}
