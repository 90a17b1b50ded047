// The wizard's two flows: an agent's sign-up, and the reset of a forgotten password.

import {track} from '@/shared/track';
import {setCustomerToken, setJwtToken} from '@/trovik/core/session';
import type {SignupScreen} from '@/trovik/core/state/areas/signUp';
import {dispatch, store} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {fetchAppState, sendOTP} from './otpRequests';
import {resendOTPHandlerFP, resetPassword, sendOTPHandlerFP, setPassword} from './passwordRequests';
import {type AcceptedPassword, fetchIdentityPerAppId} from './signUpRequests';

/** Each `signal` ends with its step. Late replies then change nothing: the wizard may be another applicant's by now. */
export interface WizardFlow {
  /** The text above the first three steps. */
  label: string;
  steps: SignupScreen['screen'][];
  /** Sends the first OTP to a number. Returns true if it was sent, as does `resendOtp`. */
  sendOtp: (mobileNo: string, signal: AbortSignal) => Promise<boolean>;
  resendOtp: (mobileNo: string, signal: AbortSignal) => Promise<boolean>;
  maxResends: number;
  /** The number that the OTP was sent to. */
  mobileNo: () => string | undefined;
  /** Stores the typed OTP for the request of the next step. */
  keepOtp: (enteredOTP: string) => void;
  /** Sends the password, and goes on if it is accepted. Returns an error text for the fields, if there is one. */
  savePassword: (
    password: string,
    signal: AbortSignal,
    acceptedPassword: AcceptedPassword,
  ) => Promise<string | undefined>;
  events: Record<
    | 'numberProceed'
    | 'numberMissing'
    | 'numberInvalid'
    | 'otpScreen'
    | 'otpResend'
    | 'otpProceed'
    | 'otpInvalid'
    | 'passwordScreen'
    | 'passwordEye'
    | 'repeatedEye'
    | 'passwordProceed'
    | 'passwordMissing'
    | 'passwordInvalid'
    | 'passwordMismatch',
    string
  >;
}

export interface StepProps {
  flow: WizardFlow;
  acceptedPassword: AcceptedPassword;
}

const application = {appType: 'PRM', requestType: 'PRM_ONB'};

export const signUpFlow: WizardFlow = {
  label: MessageConst.SIGNUP_LABEL,
  steps: ['SCREEN-1', 'SCREEN-2', 'SCREEN-3', 'SCREEN-BIOMETRIC', 'SCREEN-AADHAR_DETAILS', 'SCREEN-4'],
  sendOtp(mobileNo, signal) {
    // Removes the data of a former user of this phone.
    setJwtToken();
    setCustomerToken();
    dispatch.saveAadhaar('');
    return fetchAppState({...application, mobileNo, signal});
  },
  resendOtp: (mobileNo, signal) => sendOTP({...application, mobileNo, signal}),
  maxResends: 2,
  mobileNo: () => store.getState().onBoardData?.onboardingMobileNo,
  keepOtp(enteredOTP) {
    const {onBoardData} = store.getState();
    if (onBoardData) dispatch.saveOnboardData({...onBoardData, enteredOTP});
  },
  async savePassword(password, signal, acceptedPassword) {
    const outcome = await fetchIdentityPerAppId(password, signal, acceptedPassword);
    if (outcome?.end === 'error') return outcome.message;
    if (outcome?.end === 'REDIRECT') {
      if (await setPassword(password, signal)) showStep('SCREEN-4');
    } else if (outcome?.next === 'details') {
      showDetails();
    } else if (outcome) {
      track(EventConst.TrovikOnboarding_Pg4KUA_Screen);
      showStep('SCREEN-BIOMETRIC');
    }
    return undefined;
  },
  events: {
    numberProceed: EventConst.TrovikOnboarding_Pg2MobileVerification_Proceed,
    numberMissing: EventConst.Trovik_SignUp_EnterMobile_Error,
    numberInvalid: EventConst.Trovik_SignUp_Invalid_MobileNum_Error,
    otpScreen: EventConst.RKYC_SEND_OTP_ENTER_CODE_SCREEN,
    otpResend: EventConst.TrovikOnboarding_Pg2MobileVerification_ResendOTP,
    otpProceed: EventConst.TrovikOnboarding_Pg2MobileVerification_EnterOTP,
    otpInvalid: EventConst.Trovik_SignUp_Empty_OTP_Error,
    passwordScreen: EventConst.TrovikOnboarding_Pg3PasswordCreation_CreatePassword,
    passwordEye: EventConst.TrovikOnboarding_Pg3PasswordCreation_ViewPassword,
    repeatedEye: EventConst.TrovikOnboarding_Pg3PasswordCreation_ReEnterPassword,
    passwordProceed: EventConst.TrovikOnboarding_Pg3PasswordCreation_Proceed,
    passwordMissing: EventConst.Trovik_SignUp_CreatePwdEmpty_Error,
    passwordInvalid: EventConst.Trovik_SignUp_CreatePwd_InvalidPwd_Error,
    passwordMismatch: EventConst.Trovik_SignUp_CreatePwd_Mismatch_Error,
  },
};

export const resetFlow: WizardFlow = {
  label: MessageConst.LOGIN_HEADER_FORGOT_FLOW,
  steps: ['SCREEN-1', 'SCREEN-2', 'SCREEN-3'],
  sendOtp: sendOTPHandlerFP,
  resendOtp: resendOTPHandlerFP,
  maxResends: Number.POSITIVE_INFINITY,
  mobileNo: () => store.getState().sendOTPDataFp?.mobileNo,
  keepOtp(enteredOTP) {
    const {sendOTPDataFp} = store.getState();
    if (sendOTPDataFp) dispatch.saveSendOtpFp({...sendOTPDataFp, enteredOTP});
  },
  async savePassword(password, signal) {
    if (await resetPassword(password, signal)) dispatch.displaySuccessMessage(true);
    return undefined;
  },
  events: {
    numberProceed: EventConst.TrovikForgotPwd_Pg2MobileVerification_Proceed,
    numberMissing: EventConst.Trovik_ForgotPwd_EnterMobile_Error,
    numberInvalid: EventConst.Trovik_ForgotPwd_Invalid_MobileNum_Error,
    otpScreen: EventConst.RKYC_ForgotPwd_OTP_ENTER_CODE_SCREEN,
    otpResend: EventConst.TVK_ForgotPwd_Pg2MobileVerification_ResendOTP,
    otpProceed: EventConst.TVK_Forgotpwd_Pg2MobileVerification_EnterOTP,
    otpInvalid: EventConst.Trovik_ForgotPwd_Empty_OTP_Error,
    passwordScreen: EventConst.TVK_ForgotPwd_Pg3PasswordCreation_CreatePassword,
    passwordEye: EventConst.TVK_ForgotPwd_Pg3PasswordCreation_ViewPassword,
    repeatedEye: EventConst.TVK_ForgotPwd_Pg3PasswordCreation_ReEnterPassword,
    passwordProceed: EventConst.TVK_ForgotPwd_Pg3PasswordCreation_Proceed,
    passwordMissing: EventConst.Trovik_ForgotPwd_CreatePwdEmpty_Error,
    passwordInvalid: EventConst.Trovik_ForgotPwd_Create_InvalidPwd_Error,
    passwordMismatch: EventConst.Trovik_ForgotPwd_Create_Mismatch_Error,
  },
};

export const showStep = (screen: SignupScreen['screen']) => dispatch.updateSignupScreen({screen, data: null});

export function showDetails() {
  track(EventConst.TrovikOnboarding_Pg4AadhaarDetails_Verify_Screen);
  showStep('SCREEN-AADHAR_DETAILS');
}
