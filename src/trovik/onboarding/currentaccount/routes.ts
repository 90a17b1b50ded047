import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {BiometricCapture} from './capture/BiometricCapture';
import {FinalBiometric} from './capture/FinalBiometric';
import {detailRoutes} from './detailRoutes';
import {PanAadharCheck} from './documentCheck/PanAadharCheck';
import {DocumetScreen} from './documents/DocumetScreen';
import {FailureScreen} from './failure/FailureScreen';
import {FeaturePage} from './features/FeaturePage';
import {lastStepRoutes} from './lastStepRoutes';
import {LoginConsent} from './login/LoginConsent';
import {LoginScreen} from './login/LoginScreen';
import type {SentOtp} from './otp/otpRequests';
import {VerifyOtp} from './otp/VerifyOtp';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    FeaturePage: FromScreen;
    Login: undefined;
    LoginConsent: {mobileNumber: string; existingAccountType: string};
    VerifyOtp: {mobileNumber: string; sendOtpResponse?: SentOtp};
    DocumentScreen: {mobileNumber: string};
    PanAadharCheck: undefined;
    BiometricCapture: undefined;
    FinalBiometric: FromScreen;
    /** `mobileNo` is masked. */
    FailureScreen: {parseError: string | undefined; mobileNo?: string};
  }
}

/** The steps up to the e-KYC, the final authentication, and the failure screen. */
export const startRoutes = {
  FeaturePage: {header: 'feature', title: 'Current Account', screen: () => FeaturePage},
  Login: {header: 'feature', title: 'Enter Details', screen: () => LoginScreen},
  LoginConsent: {header: 'feature', title: 'Enter Details', screen: () => LoginConsent},
  VerifyOtp: {header: 'feature', title: 'Enter Details', screen: () => VerifyOtp},
  DocumentScreen: {header: 'feature', title: 'Enter KYC Details', screen: () => DocumetScreen},
  PanAadharCheck: {header: 'titleOnly', title: 'Document Verification', screen: () => PanAadharCheck},
  BiometricCapture: {header: 'titleOnly', title: 'KYC Authentication', screen: () => BiometricCapture},
  FinalBiometric: {header: 'titleOnly', title: 'Open Account', screen: () => FinalBiometric},
  FailureScreen: {header: 'titleOnly', title: 'Background Check', screen: () => FailureScreen},
} satisfies Routes;

export const currentAccountRoutes = {...startRoutes, ...detailRoutes, ...lastStepRoutes} satisfies Routes;
