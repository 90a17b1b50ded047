import type {Routes} from '../../core/navigation/routeTypes';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    sendotp: FromScreen;
    verify: undefined;
    distributerlocation: undefined;
    retailerdetails: undefined;
    PanGstRetailerDetails: {fromScreen: string; arrIncome?: unknown; isPanMandatory?: boolean};
    DistributerProfile: undefined;
    DistributerProfileSummary: undefined;
    RetailerAuthentication: undefined;
    AjentAuthentication: undefined;
    OnBoardingSuccess: undefined;
    RetShopDetails: undefined;
    OldShopDetails: undefined;
    RetailerOnboardingDashboard: FromScreen;
    ShopPhotoGuideline: undefined;
  }
}

export const retailerRoutes = {
  sendotp: {header: 'feature', title: 'Enter Details'},
  verify: {header: 'feature', title: 'Enter Details'},
  distributerlocation: {header: 'feature', title: 'Enter Details'},
  retailerdetails: {header: 'feature', title: 'Enter Aadhaar Details'},
  PanGstRetailerDetails: {header: 'feature', title: 'Enter Retailer Details'},
  DistributerProfile: {header: 'feature', title: 'Retailer Details'},
  DistributerProfileSummary: {header: 'feature', title: 'Summary'},
  RetailerAuthentication: {header: 'feature', title: 'Retailer authentication'},
  AjentAuthentication: {header: 'feature', title: 'Trovik authentication'},
  OnBoardingSuccess: {header: 'feature', title: 'Congratulations!'},
  RetShopDetails: {header: 'feature', title: 'Shop Details'},
  OldShopDetails: {header: 'feature', title: 'Shop Details'},
  RetailerOnboardingDashboard: {header: 'feature', title: 'Retailer Onboarding'},
  ShopPhotoGuideline: {header: 'feature', title: 'Shop Photo Guidelines'},
} satisfies Routes;
