import {isNotAccepted} from '@/trovik/onboarding/common/consents/consents';
import type {ConsentRules} from '@/trovik/onboarding/common/consents/useConsents';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {getConsentData, saveConsent} from './stepRequests';

/** The declarations of the PAN and Aadhaar steps: every one must be accepted. */
export const identityConsents: Omit<ConsentRules, 'groups'> = {
  read: getConsentData,
  numberedKinds: ['checkbox'],
  checks: [[isNotAccepted, OnboardingConst.CHECK_DECLARATION_FIRST]],
  write: saveConsent,
};
