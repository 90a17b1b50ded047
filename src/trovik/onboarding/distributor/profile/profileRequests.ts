import {generateNumber, generateRandomFeSessionId} from '@/shared/requests/random';
import {getCurrentDateTime} from '@/trovik/core/utilities';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {fetchVerificationToken} from '@/trovik/onboarding/common/otp/otpRequests';
import {fetchData, isAccepted, showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication, customerHeader} from '../application';
import type {Profile} from './profileForm';

/** Gives nothing once the user has been told why. */
export async function getProfileDetails(signal: AbortSignal): Promise<Saved<Profile> | undefined> {
  const data = await fetchData<{profileData: Saved<Profile>}>({
    endpoint: 'getProfileDetails',
    id: currentApplication().appId,
    encrypted: true,
    signal,
  });
  return data && (data.profileData ?? showSomethingWentWrong());
}

export const SendEmailOTP = (emailId: string) =>
  fetchVerificationToken({
    endpoint: 'sendEmailOTP',
    body: {
      timeStamp: getCurrentDateTime(),
      ver: OnboardingConst.VERSION,
      requestType: OnboardingConst.REQUEST_TYPE_FOR_EMAIL,
      feSessionId: generateRandomFeSessionId(12),
      languageId: OnboardingConst.LANGUAGE_ID,
      tempDataModel: '',
      channel: OnboardingConst.CHANNEL,
      customerId: currentApplication().customerId,
      sendOnEmail: true,
      emailId,
    },
    encrypted: true,
  });

/** What the last OTP of this visit has proved; without one, at most the token of a code that was sent. */
export interface ContactProof {
  verToken: string;
  authToken: string;
  customerId: string;
}

/** `wasVerified`: the bank knows the alternate number as verified already, and needs no proof of it. */
export const saveProfileDetails = (wasVerified: boolean, proof: ContactProof, profileData: object) =>
  isAccepted({
    endpoint: wasVerified ? 'saveProfile' : 'verifyProfile',
    headers: {feSessionId: generateNumber(5, true), ...customerHeader()},
    body: {appId: currentApplication().appId, ...proof, profileData},
    encrypted: true,
  });
