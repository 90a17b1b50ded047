// The field-force app's shared state. One row a key: how its action is made, the action's type, the initial
// value. Record, actions and reducer all follow from this table; nothing resets it, not even a logout.
import type {ReactElement} from 'react';
import type {
  AppFlow,
  AttendanceLog,
  CheckInConfig,
  CheckInReply,
  DistErrorDialog,
  ErrorInfo,
  ForgotPasswordOtp,
  FormIcon,
  KpiFilterResponse,
  KpiRetainFilter,
  MarketViewFilters,
  OnboardData,
  OutletSection,
  RoleIcon,
  SignupScreen,
  SimBindingConfig,
  SimRecord,
  TeamSection,
  TestEnvironment,
  UserProfile,
} from './records';

/** `field` names the member of the action that carries the new value. */
const key = <const Creator extends string, Value>(
  creator: Creator,
  type: string,
  initial: Value,
  field = 'payload',
) => ({creator, type, initial, field});

const table = {
  // Session and user
  userDetails: key('saveUserDetails', 'SAVE_USER_DETAILS', null as UserProfile | null),
  lastLogin: key('setLastLogin', 'LAST_LOGIN', undefined as string | undefined),
  getCategory: key('getCategory', 'GET_CATEGORY', 'PRM' as string),
  getEnvType: key('getEnvType', 'GET_ENV_TYPE', 'ev1' as TestEnvironment),
  getRadioType: key('getRadioType', 'GET_ENV_TYPE_MER', 'mer-dev/' as string),
  appConfiguration: key('setAppConfiguration', 'SET_APP_CONFIGURATION', null as unknown),
  appInit: key('setAppInit', 'APP_INIT', false),
  userState: key('saveUserStateForTTS', 'SAVE_USER_STATE', 'Delhi'),
  isFirstTimeSpeak: key('isFirstTimeSpeak', 'IS_FIRST_TIME_SPEAK', true),
  navFrom: key('setNavFrom', 'NAV_FROM', undefined as string | undefined),

  // Flow and global overlays
  appFlow: key('setAppFlow', 'APP_FLOW', 'SPLASH' as AppFlow),
  toggleLoader: key('toggleLoader', 'TOGGLE_LOADER', false),
  showError: key(
    'showError',
    'SHOW_ERROR',
    {flag: false, message1: '', message2: '', type: '', showOkButton: true, retry: false} as
      | ErrorInfo
      | false,
    'errorInfo',
  ),
  showRetryErrorPopup: key('showRetryErrorPopup', 'SHOW_RETRY_ERROR_POPUP', false),
  gotoDashboardScreen: key('gotoDashboardScreen', 'GOTO_DASHBOARD', false),
  showVIDPopup: key('showVIDPopup', 'SHOW_VID', false),
  dispSuccMsg: key('displaySuccessMessage', 'DISPLAY_SUCCESS_MSG', false),
  fetchCustomBottomSheet: key('showCustomBottomSheet', 'SHOW_CUSTOM_BOTTOM_SHEET', false),
  fetchCustomBottomSheetContent: key(
    'showCustomBottomSheetContent',
    'SHOW_CUSTOM_BOTTOM_SHEET_CONTENT',
    null as ReactElement | null,
  ),
  fetchMarketViewBottomSheet: key(
    'showMarketViewBottomSheet',
    'SHOW_MARKETVIEW_BOTTOM_SHEET',
    undefined as boolean | undefined,
  ),
  fetchMarketViewBottomContent: key(
    'showMarketViewBottomSheetContent',
    'SHOW_MARKET_VIEW_BOTTOM_SHEET_CONTENT',
    undefined as ReactElement | null | undefined,
  ),
  fetchMpinBottomSheet: key('showMpinBottomSheet', 'SHOW_MPIN_BOTTOM_SHEET', false),
  imagePreview: key('showImagePreview', 'IMAGE_PREVIEW', ''),
  warningPopup: key('showWarningPopup', 'WARNING_POPUP', false),
  distWarningPopup: key('showDistWarningPopup', 'DIST_WARNING_POPUP', false),
  showDistError: key('showDistError', 'DIST_ERROR_DIALOG', undefined as DistErrorDialog | undefined),
  fseLocationWarningPopup: key('showFseLocationWarningPopup', 'FSE_LOCATION_WARNING_POPUP', false),
  fseLocationFailurePopup: key('showFseLocationFailurePopup', 'FSE_LOCATION_FAILURE_POPUP', false),

  // Home, role features and feature control
  dashboardRoleIconsDetails: key('getDashboardRolesIcons', 'GET_DASHBOARD_ROLES_ICONS', [] as RoleIcon[]),
  hamburgerRolesIcons: key('getHamburgerRolesIcons', 'GET_HAMBURGER_ROLES_ICONS', [] as RoleIcon[]),
  homeScrenFormData: key('saveHomeScreenFormData', 'GET_HOMESCREEN_FORM_DATA', [] as FormIcon[]),
  checkinFormData: key('saveCheckInFormData', 'GET_CHECKIN_FORM_DATA', [] as FormIcon[]),
  checkinConfigData: key('saveCheckInConfigData', 'GET_CHECKIN_CONFIG_DATA', null as CheckInConfig | null),
  isPanMandatoryRetOnb: key('isPanMandatoryRetOnb', 'IS_PAN_MANDATORY_RET_ONB', true),
  isShopPhotoAutomationEnable: key('isShopPhotoAutomationEnable', 'IS_SHOP_PHOTO_AUTOMATION_ENABLE', false),

  // Visits and attendance
  checkInDetails: key('fetchCheckInDetails', 'FETCH_CHECKIN_DETAILS', null as CheckInReply | null),
  locationConfig: key('setLocationConfig', 'SET_LOCATION_CONFIGURATION', null as number | string | null),
  nIntervalID: key('storeIntervalId', 'STORE_INTERVAL_ID', 0),
  isTimerOn: key('isTimerON', 'SET_IS_TIMER_ON', false),
  travelledDistance: key('setTravelledDistance', 'SET_TRAVELLED_DISTANCE', 0),
  viewAttendance: key('fetchAttendanceLog', 'FETCH_ATTENDANCE_LOG', null as AttendanceLog | null),

  // Outlets
  outletSection: key('setOutletSection', 'OUTLET_SECTION', {
    selected: 0,
    search: false,
    outletDataTable: true,
    searchDataTable: false,
    showSearchButton: true,
    mobileNo: '',
    outletData: [],
    searchOutletData: [],
    outletDetails: [],
    totalPageCount: 0,
  } as OutletSection),

  // KPI, team and tasks
  kpiFilterResponse: key('saveKpiFilterResponse', 'KPI_FILTER_RESPONSE', {
    kpiUserInfo: null,
    kpiConfigData: [],
    kpiStaticConfigData: [],
    screenName: '',
    screenType: '',
  } as KpiFilterResponse),
  kpiRetainFilter: key('saveKpiRetainFilter', 'KPI_RETAIN_FILTER', {
    category: null,
    metric: null,
    market: null,
    calendar: null,
    kpi: null,
  } as KpiRetainFilter | null),
  oldSelectedCircle: key('saveOldSelectedCircle', 'OLD_SELECTED_CIRCLE', null as string | null),
  fetchKpiCalendar: key('showKpiCalender', 'SHOW_KPI_CALENDER', false),
  fetchKpiDashboardResponse: key(
    'saveKpiDashBoardResponse',
    'SAVE_KPI_DASHBOARD_VIEW_API_RESPONSE',
    null as unknown,
  ),
  fetchObsResponse: key('saveObsResponse', 'SAVE_OBS_RESPONSE', null as unknown),
  fetchRetHeirarchyList: key(
    'saveRetHeirarchyList',
    'SAVE_RETAILER_HEIRARCHY_LIST',
    null as unknown[] | null,
  ),
  teamSection: key('setTeamSection', 'TEAM_SECTION', {
    selected: 0,
    search: false,
    teamDataTable: true,
    searchDataTable: false,
    showSearchButton: true,
    mobileNo: '',
    teamData: [],
    searchTeamData: [],
    teamDetails: [],
    kpi: [],
    totalPageCount: 0,
    totalReporteeCount: 0,
    lastLogin: null,
    navFrom: '',
    root: true,
  } as TeamSection),
  allTasks: key('setTaskData', 'SET_TASK_DATA', [] as unknown),
  selectedTaskTab: key('setSelectedTab', 'SET_SELECTED_TASK_TAB', 'all'),

  // Market view
  fetchMVListScreenFilters: key('saveMVListScreenFilters', 'SAVE_MV_LISTS_SCREEN_FILTERS', {
    selectedRadiusFromListScreen: null,
    selectedOutletTypeFiltersFromListScreen: [],
    selectedKpiNameFromListScreen: null,
    selectedKpiFiltersFromListScreen: [],
  } as MarketViewFilters),
  fetchActorDropDownValue: key(
    'saveActorDropdownValue',
    'SAVE_ACTOR_DROPDOWN_VALUE',
    undefined as string | undefined,
  ),
  fetchActorDropDownKey: key(
    'saveActorDropdownKey',
    'SAVE_ACTOR_DROPDOWN_KEY',
    undefined as string | undefined,
  ),
  fetchVillageDropDownValue: key(
    'saveVillageDropdownValue',
    'SAVE_VILLAGE_DROPDOWN_VALUE',
    undefined as string | undefined,
  ),
  fetchVillageDropDownKey: key(
    'saveVillageDropdownKey',
    'SAVE_VILLAGE_DROPDOWN_KEY',
    undefined as string | undefined,
  ),
  showMarketViewConfigPopup: key('saveMarketViewConfigPopup', 'SHOW_MARKETVIEW_CONFIG_POPUP', true),

  // Device management
  fetchDeviceManagementConfigData: key(
    'saveDeviceManagementConfigData',
    'SAVE_DEVICE_MANAGEMENT_CONFIG_DATA',
    null as unknown,
  ),
  searchValue: key('setSearchValue', 'SET_SEARCH_VALUE', ''),
  fromScreenLoader: key('setFromScreenLoader', 'SET_FROM_SCREEN_LOADER', '' as string | undefined),
  totalDevice: key('setDeviceCount', 'SET_TOTAL_DEVICE_COUNT', 0),

  // Sign-up, device binding and identity check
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

  // Retailer onboarding and onboarding status
  retChargeAmount: key('saveRetChargeAmount', 'RET_CHARGE_AMOUNT', null as number | null),
  RetincomeData: key('saveRetIncomeData', 'SAVE_INCOME_DATA', null as unknown),
  circleState: key('saveCircleState', 'SAVE_CIRCLE_STATE', ''),
  retailerName: key('getRetailerName', 'RETAILER_NAME', ''),
  promotorName: key('getPromoterName', 'PROMOTER_NAME', ''),
  verificationMode: key('saveVerificationMode', 'VERIFICATION_MODE', ''),
  prevStepDataRetOnboarding: key(
    'getPrevStepRetOnboardingData',
    'PREV_STEP_DATA_RET_ONBOARDING',
    undefined as unknown,
  ),
  retOnbStatus: key('getRetOnbStatus', 'RET_ONB_STATUS', [] as unknown[]),

  // Distributor onboarding
  distonBoardData: key('saveDistOnboardData', 'SAVE_DIST_ONBOARDING_DATA', null as {appType?: string} | null),
  distAppStates: key('saveDistributorAppStates', 'SAVE_DIST_APP_STATES', null as unknown),

  // Retailer re-KYC and shop-address update
  retailerRekycData: key('saveRetailerRekycData', 'SAVE_RETAILER_REKYC_DATA', undefined as unknown),
  shopDetailsData: key('saveShopDetailsData', 'SAVE_SHOP_DETAILS_DATA', {} as object),

  // FSE registration
  fseProfileDetails: key('saveFseProfileDetails', 'SAVE_FSE_PROFILE_DETAILS', '' as unknown),
  fatherName: key('saveFatherName', 'FATHER_NAME', ''),
  selectedLanguage: key('saveSelectedLanguage', 'SELECTED_LANGUAGE', ''),
  selectedLanguageId: key('saveSelectedLanguageId', 'SELECTED_LANGUAGE_ID', ''),
  distributorOfficeAddress: key('saveDistributorOfficeAddress', 'DISTRIBUTOR_OFFICE_ADDRESS', ''),
  distributorOfficeLandmark: key('saveDistributorOfficeLandmark', 'DISTRIBUTOR_OFFICE_LANDMARK', ''),
  distributorOfficeDistrict: key('saveDistributorOfficeDistrict', 'DISTRIBUTOR_OFFICE_DISTRICT', ''),
  fseAppId: key('saveFseAppId', 'FSE_APP_ID', ''),
  saveFseAadhar: key('saveFseAadhar', 'SAVE_FSE_AADHAR', ''),
  saveFseOnbDetails: key('saveFseOnbDetails', 'SAVE_FSE_ONB_DETAILS', '' as unknown),
  saveFseCircleDetails: key(
    'saveFseCircleDetails',
    'SAVE_FSE_CIRCLE_DETAILS',
    null as {city: string; state: string} | null,
  ),

  // Current-account onboarding
  caLogin: key('saveCALogin', 'CA_LOGIN', '' as unknown),
  caUserDetail: key('caUserDetail', 'CA_USER_DETAIL', '' as unknown),
  caOkPopup: key('showOkPopup', 'CA_OK_POPUP', false),
  caAppId: key('saveCaAppID', 'CA_APP_ID', ''),
  caCustomerId: key('caCustomerId', 'CA_CUSTOMER_ID', ''),
  caOnbFlowFlags: key('caOnbFlowFlags', 'CA_ONB_FLOW_FLAGS', {
    caSolePropFlag: false,
    caChargingFlag: false,
    caChargingBeforeAuaFlag: false,
    caIndividualValidateFlag: false,
    caIndividualFlag: false,
  }),
  caVerificationExhaust: key('caVerificationExhaust', 'CA_VERIFICATION_EXHAUST', false),
  caIsValidMerchant: key('caIsValidMerchant', 'CA_IS_VALID_MERCHANT', false),
  caIsValidPpimts: key('caIsValidPpimts', 'CA_IS_PPI_MTS_CUSTOMER', false),
  caConsentPrismicRecord: key('caConsentPrismicRecord', 'CA_CONSENT_PRISMIC_VAL', '' as unknown),
  caErrorPrismicRecord: key('caErrorPrismicRecord', 'CA_ERROR_PRISMIC_VAL', '' as unknown),
  caPinCodeDetails: key('caPinCodeDetails', 'CA_PINCODE_DETAIL', {} as object),
  caPanRecords: key('savePanRecords', 'CA_PAN_RECORDS', '' as unknown),
  caAadhaarRecords: key('saveAadhaarRecords', 'CA_AADHAAR_RECORDS', '' as unknown),
  caAadhaardocNumber: key('saveAadharDoc', 'CA_SAVE_AADHAAR_DOC_NUMBER', ''),
  caBiometricKUA: key('saveCABiometricKUA', 'CA_BIOMETRIC_KUA', '' as unknown),
  caBiometricPAN: key('saveCABiometricPAN', 'CA_BIOMETRIC_PAN', '' as unknown),
  basicsDetails: key('basicsDetailsSaved', 'BASICS_DETAILS_SAVED', '' as unknown),
  basicDetailsConsentData: key(
    'basicDetailsConsentData',
    'BASICDETAILS_CONSENT_PRISMIC_VAL',
    [] as unknown[],
  ),
  caBasicCheckConsent: key('caBasicCheckConsent', 'CA_BASIC_CHECKBOX_CONSENT', {} as object),
  caBasicRadioConsent: key('caBasicRadioConsent', 'CA_BASIC_RADIO_CONSENT', {} as object),
  businessDetails: key('businessDetailsSaved', 'BUSINESS_DETAILS_SAVED', '' as unknown),
  caBusinessCheckConsent: key('caBusinessCheckConsent', 'CA_BUSINESS_CHECKBOX_CONSENT', {} as object),
  caBusinessRadioConsent: key('caBusinessRadioConsent', 'CA_BUSINESS_RADIO_CONSENT', {} as object),
  caBusinessDocument: key('caBusinessDocument', 'CA_BUSINESS_DOCUMENT', [] as unknown[]),
  corrAddressSaved: key('corrAddressSaved', 'CORR_ADDRESS_DETAIL', {} as object),
  caCorrAddCheckConsent: key('caCorrAddCheckConsent', 'CA_CORR_ADDRESS_CHECKBOX_CONSENT', {} as object),
  caCorrAddressRadioConsent: key('caCorrAddressRadioConsent', 'CA_CORR_ADDRESS_RADIO_CONSENT', {} as object),
  caOnbType: key('caOnbType', 'CA_ONB_TYPE', ''),
  existingAccountDetails: key('existingAccountDetails', 'EXISTING_ACC_DETAILS_SAVED', ''),
  isFastagLinked: key('isFastagLinked', 'CA_FAST_TAG_LINKED', false),
  caSubScriptionDetails: key('caSubScriptionDetails', 'CA_SUBCRIPTION_DETAILS', '' as unknown),
  editReviewFlag: key('editReviewFlag', 'EDIT_REVIEW_FLAG', false),
};

type Table = typeof table;
type Changing = {[Key in keyof Table]: Table[Key]['initial']};

export interface FieldAppState extends Changing {
  /** The biometric types that the fingerprint modules are asked for. */
  readonly frmBiometric: {readonly bType: string};
  /** The account-closure consent is left out until this is set. */
  readonly caDORICheck?: boolean;
}

export interface StoreAction {
  type: string;
  [field: string]: unknown;
}

type Actions = {
  [Key in keyof Table as Table[Key]['creator']]: (value: Table[Key]['initial']) => StoreAction;
};

const rows = Object.entries(table);

export const initialState = {
  ...Object.fromEntries(rows.map(([name, row]) => [name, row.initial])),
  frmBiometric: {bType: 'FMR,FIR'},
} as FieldAppState;

export const actions = Object.fromEntries(
  rows.map(([, {creator, type, field}]) => [creator, (value: unknown) => ({type, [field]: value})]),
) as Actions;

const keyOfType = new Map(rows.map(([name, {type, field}]) => [type, {name, field}]));

export function AppReducer(state: FieldAppState = initialState, action: StoreAction): FieldAppState {
  const changed = keyOfType.get(action.type);
  return changed ? {...state, [changed.name]: action[changed.field]} : state;
}
