// Route names of the onboarding flows. Each is also logged as the name of its screen. Nothing reads this table: each
// flow has its routes in its `routes.ts`.

export const OnboardingRouteConst = {
  // Distributor onboarding and re-KYC
  DistributorVerifyOtp: 'distributorVerifyOtp',
  DistributorOnb: 'distributorOnb',
  DistributorRekyc: 'distributorRekyc',
  POIDetails: 'POIDetails',
  AadharKUA: 'AadharKUA',
  ProfileDetails: 'profileDetails',
  DistributorNomineeDetails: 'distributorNomineeDetails',
  DistributorOfficeLocation: 'DistributorOfficeLocation',
  SettlementAccountDetails: 'SettlementAccountDetails',
  SecurityDeposit: 'SecurityDeposit',
  DocumentUpload: 'DocumentUpload',
  Summary: 'Summary',
  FatcaDeclaration: 'FatcaDeclaration',
  DistributorAuthentication: 'DistributorAuthentication',
  DueDiligenceOfBC: 'DueDiligenceOfBC',
  TrovikAuthentication: 'TrovikAuthentication',
  Congratulations: 'Congratulations',
  Dashboard: 'Dashboard',

  // Retailer re-KYC
  RetailerRekycSendOtp: 'RetailerRekycSendOtp',
  RetailerRekycVerifyOtp: 'RetailerRekycVerifyOtp',
  RetailerRekycDashboard: 'RetailerRekycDashboard',
  RetailerRekycShopDetail: 'RetailerRekycShopDetail',
  RetailerRekycSummary: 'RetailerRekycSummary',
  RetRekycFatcaDeclaration: 'RetRekycFatcaDeclaration',
  RetailerRekycAuthentications: 'RetailerRekycAuthentications',
  RetDueDiligenceOfBC: 'RetDueDiligenceOfBC',
  RetTrovikAuthentication: 'RetTrovikAuthentication',
  RetCongratulation: 'RetCongratulation',

  // Shop-address update
  ShopEditSendOtpScreen: 'ShopEditSendOtp',
  ShopEditVerifyOtpScreen: 'ShopEditVerifyOtp',
  ShopEditVerificationScreen: 'ShopEditVerification',
  ShopEditDetailsScreen: 'ShopEditAddressDetails',
  ShopEditSummaryScreen: 'ShopEditSummary',
  ShopEditFatcaDeclarationScreen: 'ShopEditFatcaDeclaration',
  ShopEditRetailerAuthenticationScreen: 'ShopEditRetailerAuthentication',
  ShopEditDueDiligenceScreen: 'ShopEditDueDiligence',
  ShopEditTrovikAuthenticationScreen: 'ShopEditTrovikAuthentication',
  ShopEditCongratulationScreen: 'ShopEditCongratulation',

  // Status of applications
  RetailerOnboardingScreen: 'retonbrddetail',
  POstOnboardingScreen: 'postOnboardingLogin',
  PostShopUpdateLoginScreen: 'postShopUpdateLogin',
  PostShopUpdateScreen: 'postShopUpdate',
  PostRekycLoginScreen: 'postRekycLogin',
  PostRekycSummaryScreen: 'postRekycSummary',

  // Retailer onboarding
  RetailerOnboardingDashBoard: 'RetailerOnboardingDashboard',
  ShopPhotoGuideline: 'ShopPhotoGuideline',
} as const;
