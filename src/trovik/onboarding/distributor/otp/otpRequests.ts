/*
 * Builds the requests of the distributor's OTP login: sending a code, verifying it, and creating
 * the application with it. Creating takes the code and its verification token itself, so it needs
 * no separate verification before it. Its reply is reduced to the few values the app keeps.
 */
import {generateRandomFeSessionId} from '@/shared/requests/random';
import type {DistApplication} from '@/trovik/core/state/areas/distributor';
import {requestOtp} from '@/trovik/onboarding/common/otp/otpRequests';
import {fetchData, fetchNeeded} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

const {VERSION: ver, LANGUAGE_ID, CHANNEL: channel} = OnboardingConst;

export const sendOTP = (customerId: string) => requestOtp(OnboardingConst.REQUEST_TYPE_2, customerId);

/**
 * Both are optional because `verifyOTP` hands the data on without looking into it; a caller has to
 * test for them.
 */
interface OtpProof {
  verificationToken?: string;
  authToken?: string;
}

export const verifyOTP = (otpCode: string, customerId: string, verificationToken: string) =>
  fetchData<OtpProof>({
    endpoint: 'verifyOTP',
    body: {
      ver,
      feSessionId: generateRandomFeSessionId(12),
      verificationToken,
      languageId: LANGUAGE_ID,
      customerId,
      otpCode,
    },
    encrypted: true,
    locates: true,
  });

/** Creates the application or resumes it. */
export const createAppId = (otpCode: string, customerId: string, verToken: string, signal: AbortSignal) =>
  fetchNeeded(
    {
      endpoint: 'createAppId',
      headers: {customerHandleNumber: customerId},
      body: {
        customerId,
        feSessionId: generateRandomFeSessionId(15),
        ver,
        langId: LANGUAGE_ID,
        verToken,
        otpCode,
        channel,
        appType: OnboardingConst.APP_TYPE_DST,
      },
      encrypted: true,
      signal,
    },
    (data: Partial<DistApplication>): DistApplication | undefined => {
      const {appId, authToken} = data;
      // Empty counts as missing here. Without both values the reply is unusable, and the user is
      // told that something went wrong. An empty customer id or type is no obstacle: the number
      // that was passed in and the distributor type take their place.
      if (!appId || !authToken) return undefined;
      return {
        customerId: data.customerId || customerId,
        appId,
        appType: data.appType || OnboardingConst.APP_TYPE_DST,
        authToken,
      };
    },
  );
