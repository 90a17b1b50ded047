// Sign-up, password reset, device registration and identity check.
import type {SimCardRecord} from '@/host/SimBinding';
import {key} from '../key';

export interface SignupScreen {
  screen: 'SCREEN-1' | 'SCREEN-2' | 'SCREEN-3' | 'SCREEN-4' | 'SCREEN-BIOMETRIC' | 'SCREEN-AADHAR_DETAILS';
  data: unknown;
}

/** The reply to the request for an OTP. The password reset sends it back. */
export interface ForgotPasswordOtp {
  mobileNo: string;
  otpVerficatonCode: string;
  feSessionId: string;
  langId: string;
  enteredOTP?: string;
}

/** A SIM card of this phone, as the services know it. */
export interface SimInfoEntry {
  slotId: number;
  simId: string;
  imei: string;
  subscriptionId: number;
}

export type SimRecord = SimCardRecord & Partial<SimInfoEntry>;

/** The bank's settings for device registration. `logo` and `stepwiseTextOptions` are lists in JSON. */
export interface SimBindingConfig {
  ui?: {logo?: string; title?: string; stepwiseTextOptions?: string; timer?: number | string} | null;
  configuration?: {sms_text_prefix?: string; sms_prefix?: string};
}

/** The application that is being worked on. */
interface OnboardData {
  onboardingMobileNo: string;
  appId: string;
  enteredOTP?: string;
}

export const signUp = {
  signupScreen: key('updateSignupScreen', 'UPDATE_SIGNUP_SCREEN', {
    screen: 'SCREEN-1',
    data: null,
  } as SignupScreen),
  signupNum: key('saveSignUpNo', 'SAVE_SIGNUP_NO', ''),
  merSignUp: key('merSignUp', 'MER_SIGNUP', false),
  gotoLogin: key('gotoLoginScreen', 'GOTO_LOGIN', false),
  sendOTPDataFp: key('saveSendOtpFp', 'SAVE_SENDOTP_FP', null as ForgotPasswordOtp | null),
  simInfo: key('saveSimInfo', 'SIM_INFO', undefined as SimRecord[] | undefined),
  fetchUcConfigData: key('saveUcConfigData', 'SAVE_UC_CONFIG_DATA', null as SimBindingConfig | null),
  onBoardData: key('saveOnboardData', 'SAVE_ONBOARDING_DATA', null as OnboardData | null),
  verificationToken: key('saveVerificationToken', 'SAVE_VERIFICATION_TOKEN', ''),
  customerID: key('saveCustomerId', 'SAVE_CUSTOMER_ID', ''),
  authToken: key('saveAuthToken', 'SAVE_AUTH_TOKEN', null as string | null),
  aadharNum: key('saveAadhaar', 'SAVE_AADHAR', ''),
  KAUDetails: key('saveKUADetails', 'SAVE_KUA_DETAILS', null as unknown),
  consentGiven: key('consentInitiated', 'CONSENT_INITIATED', false),
  biometricSuccess: key('biometricSuccessful', 'BIOMETRIC_SUCCESS', false),
  faceAuthSuccess: key('faceAuthSuccessful', 'FACE_AUTH_SUCCESS', false),
  fetchPromoterAuthenticationType: key('savePromoterAuthenticationType', 'PROMOTER_AUTHENTICATION_TYPE', ''),
};
