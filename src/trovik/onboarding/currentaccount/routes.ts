import type {Routes} from '../../core/navigation/routeTypes';
import {closingRoutes} from './closingRoutes';
import {detailRoutes} from './detailRoutes';
import {FailureScreen} from './failure/FailureScreen';

/** What an OTP's verification must send back. */
export interface SentOtp {
  fesessionid?: string;
  verificationToken?: string;
}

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

/** Up to the e-KYC; its twin, the final authentication; and the end of any step that can't go on. */
export const startRoutes = {
  FeaturePage: {header: 'feature', title: 'Current Account'},
  Login: {header: 'feature', title: 'Enter Details'},
  LoginConsent: {header: 'feature', title: 'Enter Details'},
  VerifyOtp: {header: 'feature', title: 'Enter Details'},
  DocumentScreen: {header: 'feature', title: 'Enter KYC Details'},
  PanAadharCheck: {header: 'titleOnly', title: 'Document Verification'},
  BiometricCapture: {header: 'titleOnly', title: 'KYC Authentication'},
  FinalBiometric: {header: 'titleOnly', title: 'Open Account'},
  FailureScreen: {header: 'titleOnly', title: 'Background Check', screen: () => FailureScreen},
} satisfies Routes;

export const currentAccountRoutes = {...startRoutes, ...detailRoutes, ...closingRoutes} satisfies Routes;
