import {generateRandomFeSessionId} from '@/shared/requests/random';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {fetchNeeded, type ToldRequest} from '../service/runRequest';

/** Runs a request that sends an OTP, and returns the token with which its code is verified. */
export const fetchVerificationToken = (request: ToldRequest) =>
  fetchNeeded(request, ({verificationToken}: {verificationToken?: string}) => verificationToken);

export const otpBody = (requestType: string, customerId: string) => ({
  ver: OnboardingConst.VERSION,
  requestType,
  feSessionId: generateRandomFeSessionId(12),
  languageId: OnboardingConst.LANGUAGE_ID,
  channel: OnboardingConst.CHANNEL,
  customerId,
});

/** Asks the bank to send an OTP to a mobile number. */
export const requestOtp = (requestType: string, customerId: string) =>
  fetchVerificationToken({
    endpoint: 'sendOTP',
    body: otpBody(requestType, customerId),
    encrypted: true,
    locates: true,
  });
