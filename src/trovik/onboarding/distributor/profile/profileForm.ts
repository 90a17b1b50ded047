import {isTenDigits, validateEmail} from '@/trovik/core/validators';
import {chosen} from '@/trovik/onboarding/common/form/checks';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

export const blankProfile = {
  // These fields come from the Aadhaar check, and are sent back unchanged.
  name: '',
  dateOfBirth: '',
  gender: '',
  careOf: '',
  legalEntity: '',
  permanentAddress: '',
  /** A PNG picture in Base64. */
  photo: '',

  emailId: '',
  emailVerify: false,
  alternateMobNumber: '',
  verifyAlterMobNumber: false,
  language: '',
  natureOfBusiness: '',
  educationQualification: '',
  /** One or more sources, joined by `INCOME_SEPARATOR`. */
  sourceOfIncome: '',
};

export type Profile = typeof blankProfile;

export const INCOME_SEPARATOR = ', ';

export const emailCheck: Check<Profile> = [
  'emailId',
  ({emailId}) => !validateEmail(emailId),
  text.EMPTY_EMAIL,
];

export const mobileCheck: Check<Profile> = [
  'alternateMobNumber',
  ({alternateMobNumber}) => !isTenDigits(alternateMobNumber),
  text.EMPTY_MOBILE,
];

/** The mobile number must be verified, the e-mail address need not. */
export const profileChecks: Check<Profile>[] = [
  emailCheck,
  mobileCheck,
  ['alternateMobNumber', ({verifyAlterMobNumber}) => !verifyAlterMobNumber, text.PLEASE_VERIFY_MOBILE],
  chosen('language', text.SELECT_LANGUAGE),
  chosen('natureOfBusiness', text.SELECT_NATURE_OF_BUSSINESS),
  chosen('sourceOfIncome', text.SELECT_SOURCE_OF_INCOME),
  chosen('educationQualification', text.SELECT_EDUCATION),
];
