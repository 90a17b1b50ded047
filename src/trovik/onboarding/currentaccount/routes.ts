import type {Routes} from '../../core/navigation/routeTypes';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    Login: undefined;
    VerifyOtp: undefined;
    DocumentScreen: undefined;
    BiometricCapture: undefined;
    BasicDetails: undefined;
    BusinessDetails: undefined;
    FailureScreen: undefined;
    NomineeDetails: undefined;
    ReviewScreen: FromScreen;
    TncPage: undefined;
    FinalBiometric: undefined;
    SuccessScreen: undefined;
    EditBusinessDeatils: undefined;
    EditBasicDetails: undefined;
    LoginConsent: undefined;
    ChargesScreen: undefined;
    ChargesFailureScreen: undefined;
    PaymentScreen: undefined;
    SuccessStatus: undefined;
    AccountStatusScreen: undefined;
    SubscriptionCharges: undefined;
    PanAadharCheck: undefined;
    CorrAddressDetails: undefined;
    BusinessDocument: undefined;
    EditCorrAddressDetails: undefined;
    FeaturePage: FromScreen;
  }
}

export const currentAccountRoutes = {
  Login: {header: 'feature', title: 'Enter Details'},
  VerifyOtp: {header: 'feature', title: 'Enter Details'},
  DocumentScreen: {header: 'feature', title: 'Enter KYC Details'},
  BiometricCapture: {header: 'titleOnly', title: 'KYC Authentication'},
  BasicDetails: {header: 'feature', title: 'Profile Details'},
  BusinessDetails: {header: 'feature', title: 'Business Details'},
  FailureScreen: {header: 'titleOnly', title: 'Background Check'},
  NomineeDetails: {header: 'feature', title: 'Nomination Details'},
  ReviewScreen: {header: 'feature', title: 'Review Application'},
  TncPage: {header: 'feature', title: 'Customer Declarations'},
  FinalBiometric: {header: 'titleOnly', title: 'Open Account'},
  SuccessScreen: {header: 'titleOnly', title: 'Account Status'},
  EditBusinessDeatils: {header: 'feature', title: 'Edit Business Deatils'},
  EditBasicDetails: {header: 'feature', title: 'Edit Profile Details'},
  LoginConsent: {header: 'feature', title: 'Enter Details'},
  ChargesScreen: {header: 'titleOnly', title: 'Onboarding Charges'},
  ChargesFailureScreen: {header: 'titleOnly', title: 'Payment Status'},
  PaymentScreen: {header: 'titleOnly', title: 'Payment Status'},
  SuccessStatus: {header: 'titleOnly', title: 'Payment Status'},
  AccountStatusScreen: {header: 'titleOnly', title: 'Account Status'},
  SubscriptionCharges: {header: 'titleOnly', title: 'Subscription Charges'},
  PanAadharCheck: {header: 'titleOnly', title: 'Document Verification'},
  CorrAddressDetails: {header: 'titleOnly', title: 'Correspondence Address'},
  BusinessDocument: {header: 'feature', title: 'Document Details'},
  EditCorrAddressDetails: {header: 'feature', title: 'Edit Correspondance Address'},
  FeaturePage: {header: 'feature', title: 'Current Account'},
} satisfies Routes;
