import type {RetailerRekycData} from '../../core/state/areas/rekyc';
import {otpBody} from '../../onboarding/common/otp/otpRequests';
import {OnboardingConst} from '../../texts/OnboardingConst';
import {askFor} from '../ask';
import type {Login} from './logins';

export const sendOTP = ({requests, requestType}: Login, customerId: string) =>
  askFor(
    requests.sendOTP,
    {body: otpBody(requestType, customerId)},
    ({verificationToken}: {verificationToken?: string}) => verificationToken || undefined,
  );

interface Proof {
  customerId: string;
  otpCode: string;
  verToken: string;
}

export function verifyOTP({requests, hasAppId}: Login, {customerId, ...code}: Proof, life: AbortSignal) {
  const body = {...otpBody(OnboardingConst.RET_REKYC, customerId), ...code, tempDataModel: ''};
  return askFor(
    requests.verifyOTP,
    {body, life},
    ({appId, authToken}: Partial<RetailerRekycData>): RetailerRekycData | undefined => {
      // Without a token of the retailer's the steps would go out in the agent's name.
      if (!authToken || (hasAppId && !appId)) return undefined;
      return hasAppId ? {customerId, appId, authToken} : {customerId, authToken};
    },
  );
}
