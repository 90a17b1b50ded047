import type {Routes} from '@/trovik/core/navigation/routeTypes';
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
  DistributerProfileSummary: {header: 'feature', title: 'Summary', screen: () => DistributerProfileSummary},
  RetailerAuthentication: {
    header: 'feature',
    title: 'Retailer authentication',
    screen: () => RetailerAuthentication,
  },
  AjentAuthentication: {header: 'feature', title: 'Trovik authentication', screen: () => AjentAuthentication},
  OnBoardingSuccess: {header: 'feature', title: 'Congratulations!', screen: () => OnBoardingSuccess},
  RetShopDetails: {header: 'feature', title: 'Shop Details', screen: () => RetShopDetails},
  OldShopDetails: {header: 'feature', title: 'Shop Details', screen: () => OldShopDetails},
  RetailerOnboardingDashboard: {
    header: 'feature',
    title: 'Retailer Onboarding',
    screen: () => RetailerOnboardingDashboard,
  },
  ShopPhotoGuideline: {header: 'feature', title: 'Shop Photo Guidelines', screen: () => ShopPhotoGuideline},
} satisfies Routes;
