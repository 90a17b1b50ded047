import {generateNumber, generateRandomFeSessionId} from '@/shared/requests/random';
import {getCurrentDateTime} from '@/trovik/core/utilities';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {fetchVerificationToken} from '@/trovik/onboarding/common/otp/otpRequests';
import {fetchNeeded, isAccepted} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication, customerHeader} from '../application';
import type {Profile} from './profileForm';

export const getProfileDetails = (signal: AbortSignal) =>
  fetchNeeded(
    {endpoint: 'getProfileDetails', id: currentApplication().appId, encrypted: true, signal},
    ({profileData}: {profileData?: Saved<Profile>}) => profileData,
  );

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

/**
 * The proof from the OTP that was verified last on this screen. If there is none, it has at most the token of an OTP
 * that was sent.
 */
export interface ContactProof {
  verToken: string;
  authToken: string;
  customerId: string;
}

/** `wasVerified`: the bank already has the alternate number as verified, and needs no proof of it. */
export const saveProfileDetails = (wasVerified: boolean, proof: ContactProof, profileData: object) =>
  isAccepted({
    endpoint: wasVerified ? 'saveProfile' : 'verifyProfile',
    headers: {feSessionId: generateNumber(5, true), ...customerHeader()},
    body: {appId: currentApplication().appId, ...proof, profileData},
    encrypted: true,
  });
