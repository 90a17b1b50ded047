import {OnboardingConst} from '../../texts/OnboardingConst';
import {isNotAccepted} from '../common/consents/consents';
import type {ConsentRules} from '../common/consents/useConsents';
import {getConsentData, saveConsent} from './stepRequests';

/** The declarations of the PAN and Aadhaar steps: every one must be accepted. */
export const identityConsents: Omit<ConsentRules, 'groups'> = {
  read: getConsentData,
  numbers: ['checkbox'],
  checks: [[isNotAccepted, OnboardingConst.CHECK_DECLARATION_FIRST]],
  write: saveConsent,
};
