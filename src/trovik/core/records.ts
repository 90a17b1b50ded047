// The records that screens hand to each other through the store.
import type {SimCardRecord} from '../../host/SimBinding';
import type {ServiceResponse} from './replies';

export type AppFlow = 'SPLASH' | 'AUTHENTICATION' | 'DASHBOARDFLOW';
export type TestEnvironment = 'ev1' | 'ev2' | 'ev4' | 'ev5' | 'uat';

/** What the global popup shows. `callbackfn` runs before the popup hides. */
export interface ErrorInfo {
  flag: boolean;
  message1: string;
  message2: string;
  type?: string;
  showOkButton?: boolean;
  retry?: boolean;
  isTTS?: boolean;
  registerButtonText?: string;
  callbackfn?: () => void;
}

/** The signed-in user as the profile service describes them. */
export interface UserProfile {
  mobileNo: string;
  userName: string;
  category: string;
  promoterType: string;
  encProfileImage?: string;
  supervisorNo?: string;
  supervisorName?: string;
  circleName?: string;
}

/** A feature that the bank allows the user: a tile of the home or an entry of the drawer. */
export interface RoleIcon {
  iconId: string;
  title: string;
  widgetType: string;
  displayOrder: number | string;
}

/** A web form that the bank offers on the home or during a visit. */
export interface FormIcon {
  screenType: string;
  displayOrder: number | string;
  iconURL: string;
  name: string;
  link: string;
}

/** What the bank demands of a visit. */
export interface CheckInConfig {
  /** The photos that must be there before the check-out. */
  imageConfig?: {compliance?: boolean; marketingActivity?: boolean; shopBranding?: boolean};
}

export interface DistErrorDialog {
  show: boolean;
  msg: string;
  msg2?: string;
  btn1?: string;
  btn2?: string;
  screen?: string;
}

/** The outlet of an open visit. The reply that resumes a visit leaves out what only matters at its check-in. */
export interface VisitedOutlet {
  Mobile_No?: string;
  retailerName?: string;
  retailerAddress?: string;
  latitude?: number | string | null;
  longitude?: number | string | null;
  /** These hold where the record has no entry of the shorter name. */
  retailerLatitude?: number | string | null;
  retailerLongitude?: number | string | null;
  /** How far the agent may go before the visit ends by itself, in metres. */
  GEO_CHECKOUT_LIMIT?: number | string | null;
  /** Setting of the host's background tracker. */
  inactivityLimit?: number | string;
  isOutletSummeryEnabled?: boolean;
  /** False: the check-in was refused. */
  CheckIn?: boolean;
}

export type CheckInReply = ServiceResponse<VisitedOutlet | null>;

/** One day of an agent. */
export interface AttendanceEntry {
  attendanceId?: number | string;
  /** As in "07-Mar-26". */
  displayDate: string;
  /** When the day was started; empty if it wasn't. */
  dateTime: string;
  address: string;
  latitude: string;
  longitude: string;
  mobileNo: string;
  selfiePath: string;
}

export type AttendanceLog = ServiceResponse<{
  attendance?: AttendanceEntry[] | null;
  totalPageCount?: number;
  /** What a tap on a day without attendance says: on today, on an earlier day. */
  attendViewAbsentPresentDayMsg?: string;
  attendViewAbsentOldDayMsg?: string;
} | null>;

/** The photo that a day was started with. */
export type SelfieReply = ServiceResponse<{
  /** A PNG picture in Base64. */
  encryptedSelfie?: string;
  address?: string;
  displayDate?: string;
} | null>;

/** An outlet as lists show it. */
export interface OutletRow {
  /** Its mobile number. */
  id: string;
  name: string;
  /** "RET" a retailer, "MER" a merchant, or another kind. */
  outletType: string;
}

export interface MerchantProfile {
  individualDetails?: {
    shopName?: string;
    name?: string;
    mobileNo?: string;
    onboardingType?: string;
    circle?: string;
    availableBalance?: string;
    eligibleForRekyc?: boolean;
    eligibleForUpgrade?: boolean;
  } | null;
  accountDetails?: {category?: string; status?: string; activationDate?: string} | null;
  settlementDetails?: {accountNo?: string; ifsc?: string} | null;
}

/** What is known of one outlet: a merchant has a profile in `data`, any other the rest. */
export interface OutletRecord {
  outletNumber?: string;
  outletName?: string;
  address?: {addressLine1?: string; addressLine2?: string} | null;
  distance?: string;
  data?: MerchantProfile | null;
}

export interface OutletSection {
  /** The tab: 0 all outlets, 1 the search. */
  selected: number;
  search: boolean;
  outletDataTable: boolean;
  searchDataTable: boolean;
  showSearchButton: boolean;
  mobileNo: string;
  outletData: OutletRow[];
  searchOutletData: OutletRow[];
  /** The outlet that was opened last. */
  outletDetails: OutletRecord;
  totalPageCount: number;
  /** The text of the search. */
  name?: string;
  merchantNatlId?: string;
}

/** Somebody whose figures are shown in place of the user's own. */
export interface KpiUser {
  userName?: string;
  /** The code of the role. */
  userType?: string;
  /** The mobile number. */
  userNo?: string;
}

export interface KpiFilterResponse {
  /** Null counts as present, only a missing entry as none. */
  kpiUserInfo?: KpiUser | null;
  kpiConfigData: unknown;
  kpiStaticConfigData: unknown;
  screenName: string;
  screenType?: string;
  obsStaticData?: unknown;
}

export interface KpiRetainFilter {
  category: unknown;
  metric: unknown;
  market: unknown;
  calendar: unknown;
  kpi: unknown;
}

export interface TeamSection {
  selected: number;
  search: boolean;
  teamDataTable: boolean;
  searchDataTable: boolean;
  showSearchButton: boolean;
  mobileNo: string;
  teamData: unknown[];
  searchTeamData: unknown[];
  teamDetails: unknown[];
  kpi: unknown[];
  totalPageCount: number;
  totalReporteeCount: number;
  lastLogin: string | null;
  navFrom: string;
  root: boolean;
}

export interface MarketViewFilters {
  selectedRadiusFromListScreen: unknown;
  selectedOutletTypeFiltersFromListScreen: unknown[];
  selectedKpiNameFromListScreen: unknown;
  selectedKpiFiltersFromListScreen: unknown[];
}

export interface SignupScreen {
  screen: 'SCREEN-1' | 'SCREEN-2' | 'SCREEN-3' | 'SCREEN-4' | 'SCREEN-BIOMETRIC' | 'SCREEN-AADHAR_DETAILS';
  data: unknown;
}

/** What the OTP of a password reset was sent with. */
export interface ForgotPasswordOtp {
  mobileNo: string;
  otpVerficatonCode: string;
  feSessionId: string;
  langId: string;
  enteredOTP?: string;
}

/** How the services know a SIM card in this phone. */
export interface SimInfoEntry {
  slotId: number;
  simId: string;
  imei: string;
  subscriptionId: number;
}

export type SimRecord = SimCardRecord & Partial<SimInfoEntry>;

/** What the bank sets for device registration. `logo` and `stepwiseTextOptions` are JSON texts of lists. */
export interface SimBindingConfig {
  ui?: {logo?: string; title?: string; stepwiseTextOptions?: string; timer?: number | string} | null;
  configuration?: {sms_text_prefix?: string; sms_prefix?: string};
}

/** The onboarding application that is being worked on. */
export interface OnboardData {
  onboardingMobileNo: string;
  appId: string;
  enteredOTP?: string;
}
