import {isTenDigits, validateEmail} from '@/trovik/core/validators';
import {chosen} from '@/trovik/onboarding/common/form/checks';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

export const blankProfile = {
  // From the Aadhaar check; they go back as they came.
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
  /** Several, joined by `INCOME_SEPARATOR`. */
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

/** The e-mail address need not be verified. */
export const profileChecks: Check<Profile>[] = [
  emailCheck,
  mobileCheck,
  ['alternateMobNumber', ({verifyAlterMobNumber}) => !verifyAlterMobNumber, text.PLEASE_VERIFY_MOBILE],
  chosen('language', text.SELECT_LANGUAGE),
  chosen('natureOfBusiness', text.SELECT_NATURE_OF_BUSSINESS),
  chosen('sourceOfIncome', text.SELECT_SOURCE_OF_INCOME),
  chosen('educationQualification', text.SELECT_EDUCATION),
];
