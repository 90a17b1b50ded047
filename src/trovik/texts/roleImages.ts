// Pictures of the home tiles and the drawer, by the icon id that the server sends.

export const dashboardImages = {
  CHECK_IN: {iconLink: 'checkin', iconHoverLink: 'checkinhover'},
  CURR_AC: {iconLink: 'OnboardingCA', iconHoverLink: 'Onboarding_hover_CA'},
  START_MY_DAY: {iconLink: 'markattendance', iconHoverLink: 'markattendancehover'},
  MY_TASK: {iconLink: 'mytask', iconHoverLink: 'myTaskhover'},
  VIEW_MY_TEAM: {iconLink: 'viewmyteam_hover', iconHoverLink: 'viewmyteam'},
  START_DAY_REPORT: {iconLink: 'myattendance', iconHoverLink: 'myattendancehover'},
  RET_OBA: {iconLink: 'newretailer', iconHoverLink: 'newretailerhover'},
  MER_OBA: {iconLink: 'OnboardMerchant', iconHoverLink: 'OnboardMerchant-hover'},
  ENGAGE_MERCHANT: {iconLink: 'OnboardMerchant', iconHoverLink: 'OnboardMerchant-hover'},
  VERIFY_MER_SHOP_DETAILS: {iconLink: 'verifyDetails', iconHoverLink: 'verifyDetails-hover'},
  EDIT_MER_PROF: {iconLink: 'EditMerchantProfile', iconHoverLink: 'EditMerchantProfile-hover'},
  MER_PROF_UPGRD: {iconLink: 'UpgradeMerchant', iconHoverLink: 'UpgradeMerchant-hover'},
  RE_KYC: {iconLink: 'ReKYC', iconHoverLink: 'ReKYC-hover'},
  SOUNDBOX: {iconLink: 'soundbox', iconHoverLink: 'soundbox'},
  LINK_QR: {iconLink: 'LinkQR-hover', iconHoverLink: 'LinkQR'},
  MER_SUM: {iconLink: 'MarkMerchantVisit', iconHoverLink: 'MarkMerchantVisit-hover'},
  FASTAG: {iconLink: 'Fastag', iconHoverLink: 'Fastag-hover'},
  QR_STATUS: {iconLink: 'QrStatus-hover', iconHoverLink: 'QrStatus'},
  M_B_S: {iconLink: 'BusinessSummary-hover', iconHoverLink: 'BusinessSummary'},
  OUTLET_BS: {iconLink: 'OBSIcon', iconHoverLink: 'OBSHover'},
  DISTRIBUTOR_ONB: {iconLink: 'DistributorOnb', iconHoverLink: 'DistributorOnb'},
  FSE_REGISTRATION: {iconLink: 'FseIcon', iconHoverLink: 'FseHoverIcon'},
  DIST_UPGRADATION: {iconLink: 'UpgradeDis', iconHoverLink: 'UpgradeDis_Hover'},
  SHOP_ADDRESS_VALIDATION: {iconLink: 'ShopAddressValidation', iconHoverLink: 'ShopAddressValidation'},
  SHOP_ADDRESS_UPDATE: {iconLink: 'ShopAddressValidation', iconHoverLink: 'ShopAddressValidation'},
  DEVICE_MANAGEMENT: {iconLink: 'DeviceManagementIcon', iconHoverLink: 'DeviceManagementIcon'},
  KPI_DASHBOARD: {iconLink: 'KpiDashboard', iconHoverLink: 'KpiDashboard'},
  RETAILER_TRELLON_TOP_UP: {iconLink: 'trellonTopUp', iconHoverLink: 'trellonTopUp'},
  LEDGER_HISTORY: {iconLink: 'LedgerHistory', iconHoverLink: 'LedgerHistory'},
  FSE_TRELLON_TOP_UP: {iconLink: 'trellonTopUp', iconHoverLink: 'trellonTopUp'},
  MANAGE_MPIN: {iconLink: 'manageMpin', iconHoverLink: 'manageMpin'},
  TRELLON_TOP_UP: {iconLink: 'trellonTopUp', iconHoverLink: 'trellonTopUp'},
} as const;

export const hamburgerImages = {
  HOME: {iconLink: 'Home'},
  CHECK_IN: {iconLink: 'CheckInDM'},
  START_MY_DAY: {iconLink: 'StartMyDayDM'},
  START_DAY_REPORT: {iconLink: 'StartMyDayReportDM'},
  RET_ONB_STAT: {iconLink: 'ROIcon'},
  QR_STATUS: {iconLink: 'QrStatus'},
  HELP_AND_SUPPORT: {iconLink: 'HelpTab_activeIcon'},
  MY_PROFILE: {iconLink: 'ProfileTab_activeIcon'},
} as const;

export type RoleImageName =
  | (typeof dashboardImages)[keyof typeof dashboardImages]['iconLink' | 'iconHoverLink']
  | (typeof hamburgerImages)[keyof typeof hamburgerImages]['iconLink'];
