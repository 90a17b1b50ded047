// Every route of the field-force app. To add a screen, import it and name it in its row: the bundler loads an
// import when it is first used, so a screen costs nothing until it is opened. A row without one opens a placeholder.
import type {ComponentType} from 'react';
import {CheckIn} from '../attendance/checkin/CheckIn';
import {MarkAttendance} from '../attendance/MarkAttendance';
import {ViewAttendance} from '../attendance/ViewAttendance';
import {MerhcantDetails} from '../attendance/visit/MerhcantDetails';
import {PhotoGuidelines} from '../attendance/visit/PhotoGuidelines';
import {LoginComp} from '../auth/LoginComp';
import {SignUpComp} from '../auth/SignUpComp';
import {SimAuthenticationWrapper} from '../auth/SimAuthenticationWrapper';
import type {UserProfile} from '../core/records';
import {getLabelForUserRole} from '../core/roles';
import {CustomWebView} from '../home/CustomWebView';
import {Dashboard} from '../home/Dashboard';
import {FastTag} from '../home/FastTag';
import {HelpScreen} from '../home/HelpScreen';
import {TutorialModule} from '../home/TutorialModule';
import {FaceAuthenticationConsent} from '../onboarding/common/FaceAuthenticationConsent';
import {MyActivity} from '../outlets/activity/MyActivity';
import {FetchOutletSummary} from '../outlets/FetchOutletSummary';
import {MyOutlets} from '../outlets/MyOutlets';
import {MyOutletsDetails} from '../outlets/MyOutletsDetails';
import {MyProfile} from '../outlets/MyProfile';
import {OutletBusinessSummary} from '../outlets/OutletBusinessSummary';
import {RetailerProfileDetails} from '../outlets/profile/RetailerProfileDetails';
import {AttendanceSelfie} from '../team/AttendanceSelfie';

export interface Route {
  header: 'feature' | 'large' | 'scanner' | 'titleOnly' | 'kpi' | 'menu' | 'none';
  /** What the header says; some users know a thing by another name. */
  title?: string | ((user: UserProfile | null) => string);
  /** The screen needs the room of the tab bar: while it is shown, or also while others stand over it. */
  hidesTabs?: 'whileShown' | 'whileOpen';
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters.
  screen?: () => ComponentType<any>;
}

/** Before the sign-in. */
export const signedOutRoutes = {
  login: {header: 'none', screen: () => LoginComp},
  signup: {header: 'none', screen: () => SignUpComp},
  simauthentication: {header: 'none', screen: () => SimAuthenticationWrapper},
  FaceAuthenticationConsent: {
    header: 'feature',
    title: 'Face Authentication',
    screen: () => FaceAuthenticationConsent,
  },
} satisfies Record<string, Route>;

const visits = {
  CheckIn: {header: 'feature', title: 'Check-In', hidesTabs: 'whileOpen', screen: () => CheckIn},
  MerchantDetails: {
    header: 'feature',
    title: 'Check-In',
    hidesTabs: 'whileOpen',
    screen: () => MerhcantDetails,
  },
  PhotoGuidelines: {
    header: 'feature',
    title: 'Photo guidelines',
    hidesTabs: 'whileShown',
    screen: () => PhotoGuidelines,
  },
  ViewAttendance: {header: 'feature', title: 'Day Report Log', screen: () => ViewAttendance},
  MarkAttendance: {header: 'feature', title: 'Start My Day', screen: () => MarkAttendance},
  fetchoutletsummary: {header: 'feature', title: 'Outlet Business Summary', screen: () => FetchOutletSummary},
  outletbusinesssummary: {
    header: 'feature',
    title: 'Outlet Business Summary',
    screen: () => OutletBusinessSummary,
  },
} satisfies Record<string, Route>;

/** Agents of the metro serve stations. */
const forMetro = (station: string, outlet: string) => (user: UserProfile | null) =>
  user?.category === 'TVK' ? station : outlet;

const outlets = {
  RetailerProfileDetails: {header: 'none', hidesTabs: 'whileShown', screen: () => RetailerProfileDetails},
  MyOutletsDetails: {
    header: 'feature',
    title: forMetro('Metro Station', 'View My Outlet'),
    screen: () => MyOutletsDetails,
  },
} satisfies Record<string, Route>;

/** Under the tabs, each tab with a stack of its own that opens on its first route. No tab is named like a route. */
export const tabRoutes = {
  Home: {
    Dashboard: {header: 'menu', screen: () => Dashboard},
    ...visits,
    CheckIn: {...visits.CheckIn, header: 'large'},
    MerchantDetails: {...visits.MerchantDetails, header: 'large'},
    MyProfile: {header: 'menu', screen: () => MyProfile},
    PhotoGuidelines: {...visits.PhotoGuidelines, header: 'large'},
  },
  Outlets: {
    MyOutlets: {
      header: 'feature',
      title: forMetro('Metro Stations', 'View My Outlets'),
      screen: () => MyOutlets,
    },
    ...outlets,
    ...visits,
  },
  MerchantOutlets: {
    MapWithOutlets: {header: 'feature', title: 'Market View'},
    ListWithOutlets: {header: 'feature', title: 'Outlet list'},
    VillageList: {header: 'feature', title: 'Village list'},
    ...outlets,
    ...visits,
  },
  Activities: {
    MyActivity: {
      header: 'feature',
      title: 'My Activities',
      hidesTabs: 'whileShown',
      screen: () => MyActivity,
    },
    MyActivityFilterModal: {
      header: 'feature',
      title: 'Dashboard',
      hidesTabs: 'whileShown',
      screen: () => MyActivity,
    },
  },
} satisfies Record<string, Record<string, Route>>;

/** Over the tabs. */
export const appRoutes = {
  sendotp: {header: 'feature', title: 'Enter Details'},
  CustomWebView: {header: 'none', screen: () => CustomWebView},
  distributorSendOtp: {header: 'feature', title: 'Enter Details'},
  distributorVerifyOtp: {header: 'feature', title: 'Enter Details'},
  distributorOnb: {header: 'feature', title: 'Distributor Onboarding'},
  distributorRekyc: {header: 'feature', title: 'Distributor Re-KYC'},
  verify: {header: 'feature', title: 'Enter Details'},
  POIDetails: {header: 'feature', title: 'POI / POA details'},
  AadharKUA: {header: 'feature', title: 'Aadhar KUA'},
  profileDetails: {header: 'feature', title: 'Profile Details'},
  distributorNomineeDetails: {header: 'feature', title: 'Nominee Details'},
  DistributorOfficeLocation: {header: 'feature', title: 'Distributor Office Location'},
  SettlementAccountDetails: {header: 'feature', title: 'Settlement account details'},
  SecurityDeposit: {header: 'feature', title: 'Security Deposit'},
  DocumentUpload: {header: 'feature', title: 'Document Upload'},
  DocumentVerification: {header: 'feature', title: 'Document Verification'},
  distributerlocation: {header: 'feature', title: 'Enter Details'},
  Summary: {header: 'feature', title: 'Summary'},
  DistributorAuthentication: {header: 'feature', title: 'Distributor Authentication'},
  DueDiligenceOfBC: {header: 'feature', title: 'Due diligence of BC'},
  TrovikAuthentication: {header: 'feature', title: 'Employee Authentication'},
  FatcaDeclaration: {header: 'feature', title: 'FATCA Declaration'},
  Congratulations: {header: 'feature', title: 'Congratulations!'},
  RetailerRekycSendOtp: {header: 'feature', title: 'Enter Details'},
  RetailerRekycVerifyOtp: {header: 'feature', title: 'Verify Details'},
  RetailerRekycDashboard: {header: 'feature', title: 'Retailer Re-EKYC'},
  RetailerRekycAuthentications: {header: 'feature', title: 'Retailer Authentication'},
  RetTrovikAuthentication: {header: 'feature', title: 'Trovik Authentication'},
  RetCongratulation: {header: 'feature', title: 'Congratulations!'},
  RetRekycFatcaDeclaration: {header: 'feature', title: 'FATCA Declaration'},
  RetDueDiligenceOfBC: {header: 'feature', title: 'Due diligence of BC agent'},
  RetailerRekycShopDetail: {header: 'feature', title: 'Shop Details'},
  RetailerRekycSummary: {header: 'feature', title: 'Summary'},
  ShopEditSendOtp: {header: 'feature', title: 'Verify Details'},
  ShopEditVerifyOtp: {header: 'feature', title: 'Verify Details'},
  ShopEditAddressDetails: {header: 'feature', title: 'Shop Details'},
  ShopEditSummary: {header: 'feature', title: 'Summary'},
  ShopEditFatcaDeclaration: {header: 'feature', title: 'FATCA Declaration'},
  ShopEditRetailerAuthentication: {header: 'feature', title: 'Retailer Authentication'},
  ShopEditDueDiligence: {header: 'feature', title: 'Due diligence of BC agent'},
  ShopEditTrovikAuthentication: {header: 'feature', title: 'Trovik Authentication'},
  ShopEditCongratulation: {header: 'feature', title: 'Congratulations!'},
  retailerdetails: {header: 'feature', title: 'Enter Aadhaar Details'},
  PanGstRetailerDetails: {header: 'feature', title: 'Enter Retailer Details'},
  DistributerProfile: {header: 'feature', title: 'Retailer Details'},
  DistributerProfileSummary: {header: 'feature', title: 'Summary'},
  RetailerAuthentication: {header: 'feature', title: 'Retailer authentication'},
  AjentAuthentication: {header: 'feature', title: 'Trovik authentication'},
  OnBoardingSuccess: {header: 'feature', title: 'Congratulations!'},
  RetShopDetails: {header: 'feature', title: 'Shop Details'},
  OldShopDetails: {header: 'feature', title: 'Shop Details'},
  fastag: {header: 'none', screen: () => FastTag},
  retonbrddetail: {header: 'feature', title: 'Retailer Onboarding Status'},
  retonbrdstatus: {header: 'feature', title: 'Retailer Onboarding Status'},
  postOnboardingActors: {header: 'feature', title: 'Select Actor'},
  postOnboardingLogin: {header: 'feature', title: 'Enter Details'},
  postOnboardingDetail: {header: 'feature', title: 'Application Status'},
  postShopUpdateLogin: {header: 'feature', title: 'Enter Details'},
  postShopUpdate: {header: 'feature', title: 'Application Status'},
  postRekycLogin: {header: 'feature', title: 'Enter Details'},
  postRekycSummary: {header: 'feature', title: 'Application Status'},
  viewmyteam: {header: 'feature', title: 'View My Team'},
  viewmyteamdetails: {header: 'feature', title: 'View My Team'},
  AttendanceReport: {header: 'feature', title: 'Day Report Log'},
  AttendanceSelfie: {header: 'feature', title: 'Start My Day Details', screen: () => AttendanceSelfie},
  FseProfileDetails: {header: 'feature', title: 'Profile Details'},
  DistributorOfficeDetails: {header: 'feature', title: 'Distributor Office Details'},
  FseSummary: {header: 'feature', title: 'Summary'},
  FseAuthentication: {header: 'feature', title: 'FSE Authentication'},
  FseOnboardingSuccess: {header: 'feature', title: 'Congratulations!'},
  Help: {header: 'feature', title: 'Help And Support', screen: () => HelpScreen},
  TutorialModule: {header: 'feature', title: 'Tutorial Videos', screen: () => TutorialModule},
  devicemanagementwrapper: {header: 'feature', title: 'Device Management'},
  barcodescanningwrapper: {header: 'scanner', title: 'Add new device/Scan to add'},
  MyOrders: {header: 'feature', title: 'Device Management'},
  MyDevices: {header: 'feature', title: 'Device Management'},
  MyTeamDevices: {header: 'none'},
  UsersDevicesListScreen: {header: 'none'},
  FaceAuthenticationConsent: {
    header: 'feature',
    title: 'Face Authentication',
    screen: () => FaceAuthenticationConsent,
  },
  KpiDashboard: {header: 'kpi', title: user => getLabelForUserRole(user?.promoterType ?? '')},
  KpiSearchScreen: {header: 'none'},
  KpiCardDetails: {header: 'none'},
  TaskManagementList: {header: 'none'},
  TaskManagementDetails: {header: 'none'},
  RetailerProfileDetails: {header: 'none', screen: () => RetailerProfileDetails},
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
  RetailerOnboardingDashboard: {header: 'feature', title: 'Retailer Onboarding'},
  ShopPhotoGuideline: {header: 'feature', title: 'Shop Photo Guidelines'},
} satisfies Record<string, Route>;
