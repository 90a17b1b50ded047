import type {Routes} from '../core/navigation/routeTypes';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    RetailerRekycSendOtp: FromScreen;
    RetailerRekycVerifyOtp: undefined;
    RetailerRekycDashboard: FromScreen;
    RetailerRekycAuthentications: undefined;
    RetTrovikAuthentication: undefined;
    RetCongratulation: undefined;
    RetRekycFatcaDeclaration: undefined;
    RetDueDiligenceOfBC: undefined;
    RetailerRekycShopDetail: undefined;
    RetailerRekycSummary: undefined;
    ShopEditSendOtp: FromScreen;
    ShopEditVerifyOtp: undefined;
    ShopEditAddressDetails: undefined;
    ShopEditSummary: undefined;
    ShopEditFatcaDeclaration: undefined;
    ShopEditRetailerAuthentication: undefined;
    ShopEditDueDiligence: undefined;
    ShopEditTrovikAuthentication: undefined;
    ShopEditCongratulation: undefined;
    retonbrddetail: undefined;
    retonbrdstatus: undefined;
    postOnboardingActors: undefined;
    postOnboardingLogin: undefined;
    postOnboardingDetail: undefined;
    postShopUpdateLogin: undefined;
    postShopUpdate: undefined;
    postRekycLogin: undefined;
    postRekycSummary: undefined;
  }
}

export const rekycRoutes = {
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
  retonbrddetail: {header: 'feature', title: 'Retailer Onboarding Status'},
  retonbrdstatus: {header: 'feature', title: 'Retailer Onboarding Status'},
  postOnboardingActors: {header: 'feature', title: 'Select Actor'},
  postOnboardingLogin: {header: 'feature', title: 'Enter Details'},
  postOnboardingDetail: {header: 'feature', title: 'Application Status'},
  postShopUpdateLogin: {header: 'feature', title: 'Enter Details'},
  postShopUpdate: {header: 'feature', title: 'Application Status'},
  postRekycLogin: {header: 'feature', title: 'Enter Details'},
  postRekycSummary: {header: 'feature', title: 'Application Status'},
} satisfies Routes;
