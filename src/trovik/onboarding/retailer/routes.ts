import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {AjentAuthentication} from './authentication/AjentAuthentication';
import {OnBoardingSuccess} from './authentication/OnBoardingSuccess';
import {RetailerAuthentication} from './authentication/RetailerAuthentication';
import {RetailerOnboardingDashboard} from './dashboard/RetailerOnboardingDashboard';
import {RetailerDetails} from './identity/RetailerDetails';
import {PanGstRetailerDetails} from './income/PanGstRetailerDetails';
import {DistributerShopLocation} from './location/DistributerShopLocation';
import {SendOtp} from './otp/SendOtp';
import {VerifyOtp} from './otp/VerifyOtp';
import {DistributerProfile} from './profile/DistributerProfile';
import {OldShopDetails} from './shop/OldShopDetails';
import {RetShopDetails} from './shop/RetShopDetails';
import {ShopPhotoGuideline} from './shop/ShopPhotoGuideline';
import {DistributerProfileSummary} from './summary/DistributerProfileSummary';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    sendotp: FromScreen;
    verify: undefined;
    distributerlocation: FromScreen;
    retailerdetails: {fromScreen: string; strcircle?: string} | undefined;
    /** `isPanMandatory`: the Aadhaar check demands a PAN, whatever the income. */
    PanGstRetailerDetails: {fromScreen: string; isPanMandatory?: boolean};
    DistributerProfile: FromScreen;
    DistributerProfileSummary: FromScreen;
    RetailerAuthentication: FromScreen;
    AjentAuthentication: FromScreen;
    OnBoardingSuccess: FromScreen;
    RetShopDetails: FromScreen;
    OldShopDetails: FromScreen;
    RetailerOnboardingDashboard: FromScreen;
    ShopPhotoGuideline: undefined;
  }
}

export const retailerRoutes = {
  sendotp: {header: 'feature', title: 'Enter Details', screen: () => SendOtp},
  verify: {header: 'feature', title: 'Enter Details', screen: () => VerifyOtp},
  distributerlocation: {header: 'feature', title: 'Enter Details', screen: () => DistributerShopLocation},
  retailerdetails: {header: 'feature', title: 'Enter Aadhaar Details', screen: () => RetailerDetails},
  PanGstRetailerDetails: {
    header: 'feature',
    title: 'Enter Retailer Details',
    screen: () => PanGstRetailerDetails,
  },
  DistributerProfile: {header: 'feature', title: 'Retailer Details', screen: () => DistributerProfile},
  DistributerProfileSummary: {
    header: 'feature',
    title: () => OnboardingConst.TITLE_SUMMARY,
    screen: () => DistributerProfileSummary,
  },
  RetailerAuthentication: {
    header: 'feature',
    title: 'Retailer authentication',
    screen: () => RetailerAuthentication,
  },
  AjentAuthentication: {header: 'feature', title: 'Trovik authentication', screen: () => AjentAuthentication},
  OnBoardingSuccess: {header: 'feature', title: 'Congratulations!', screen: () => OnBoardingSuccess},
  RetShopDetails: {
    header: 'feature',
    title: () => OnboardingConst.TITLE_SHOP_DETAILS,
    screen: () => RetShopDetails,
  },
  OldShopDetails: {
    header: 'feature',
    title: () => OnboardingConst.TITLE_SHOP_DETAILS,
    screen: () => OldShopDetails,
  },
  RetailerOnboardingDashboard: {
    header: 'feature',
    title: () => CommonConst.RETAILER_ONBOARDING_DASHBOARD,
    screen: () => RetailerOnboardingDashboard,
  },
  ShopPhotoGuideline: {
    header: 'feature',
    title: () => CommonConst.SHOP_PHOTO_GUIDELINE,
    screen: () => ShopPhotoGuideline,
  },
} satisfies Routes;
