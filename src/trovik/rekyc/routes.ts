/*
 * Registers the screens of the re-KYC, the shop edit and the status lookups for navigation. Each
 * route has two entries under the same name: its parameters in `RouteParameters`, which the
 * compiler checks, and its header, title and screen in `rekycRoutes`, which exist at run time.
 * Screens are given as functions that return the component. They are thus read when a route is
 * used and not while the modules load, when an import cycle could still leave them unset.
 */
import type {Routes} from '@/trovik/core/navigation/routeTypes';
import type {RetailerStatusRecord} from '@/trovik/core/state/areas/rekyc';
import type {SentOtp} from '@/trovik/onboarding/common/otp/useOtpLogin';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {RetailerRekycDashboard} from './dashboard/RetailerRekycDashboard';
import {
  RetailerRekycAuthentications,
  RetCongratulation,
  RetDueDiligenceOfBC,
  RetRekycFatcaDeclaration,
  RetTrovikAuthentication,
} from './declarations/rekycScreens';
import {
  ShopEditCongratulation,
  ShopEditDueDiligenceOfBC,
  ShopEditFatcaDeclaration,
  ShopEditRetailerAuthentication,
  ShopEditTrovikAuthentication,
} from './declarations/shopEditScreens';
import {PostOnboardingLogin, RetailerRekycLogin, RetailerShopUpdateLogin} from './lookups/NumberEntry';
import {PostOnboardingActors} from './lookups/PostOnboardingActors';
import {PostOnboardingDetail} from './lookups/PostOnboardingDetail';
import {PostRekycSummary, PostShopUpdateSummary} from './lookups/RetailerStatus';
import {RekycSendOtp, ShopEditSendOtp} from './otp/SendOtp';
import {RekycVerifyOtp, ShopEditVerifyOtp} from './otp/VerifyOtp';
import {RekycShopDetails} from './shop/RekycShopDetails';
import {ShopEditAddressDetails} from './shop/ShopEditAddressDetails';
import {RekycSummary} from './summary/RekycSummary';
import {ShopEditSummary} from './summary/ShopEditSummary';
import {RetailerOnbDetail} from './tracker/RetailerOnbDetail';
import {RetailerOnbStatus} from './tracker/RetailerOnbStatus';

/**
 * Merges these routes into the interface of the navigation module, so that `ScreenProps` knows the
 * parameters of each by its name. This exists for the compiler only: a route added here still
 * needs its entry in `rekycRoutes`.
 */
declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    RetailerRekycSendOtp: FromScreen;
    /**
     * What the sending screen got for the OTP. `useVerifyOtp` reads the number from it and starts
     * with its token, so both OTP flows have to pass it on whole.
     */
    RetailerRekycVerifyOtp: SentOtp;
    RetailerRekycDashboard: FromScreen;
    RetailerRekycAuthentications: FromScreen;
    RetTrovikAuthentication: FromScreen;
    RetCongratulation: FromScreen;
    RetRekycFatcaDeclaration: FromScreen;
    RetDueDiligenceOfBC: FromScreen;
    RetailerRekycShopDetail: FromScreen;
    RetailerRekycSummary: FromScreen;
    ShopEditSendOtp: FromScreen;
    ShopEditVerifyOtp: SentOtp;
    /**
     * `useVerifyOtp` opens this step with the `fromScreen` of the login, "ShopEditVerification",
     * which is not the name of a route in this table.
     */
    ShopEditAddressDetails: FromScreen;
    ShopEditSummary: FromScreen;
    ShopEditFatcaDeclaration: FromScreen;
    ShopEditRetailerAuthentication: FromScreen;
    /**
     * The route's name lacks the "OfBC" of its component, unlike its counterpart in the re-KYC.
     * Navigation goes by the route's name.
     */
    ShopEditDueDiligence: FromScreen;
    ShopEditTrovikAuthentication: FromScreen;
    ShopEditCongratulation: FromScreen;
    retonbrddetail: undefined;
    /**
     * Takes the whole record, so whoever opens this route must already have one. The `post…`
     * status routes take just a number.
     */
    retonbrdstatus: {retData: RetailerStatusRecord};
    postOnboardingActors: undefined;
    postOnboardingLogin: undefined;
    /**
     * The same shape as in `postShopUpdate` and `postRekycSummary`. `useNumberEntry` opens all
     * three with one call, so their parameters have to change together.
     */
    postOnboardingDetail: {mobileNo: string};
    postShopUpdateLogin: undefined;
    postShopUpdate: {mobileNo: string};
    postRekycLogin: undefined;
    postRekycSummary: {mobileNo: string};
  }
}

/**
 * `satisfies` checks each entry against `Routes` while the table keeps its exact route names.
 */
export const rekycRoutes = {
  RetailerRekycSendOtp: {header: 'feature', title: 'Enter Details', screen: () => RekycSendOtp},
  RetailerRekycVerifyOtp: {header: 'feature', title: 'Verify Details', screen: () => RekycVerifyOtp},
  RetailerRekycDashboard: {
    header: 'feature',
    title: 'Retailer Re-EKYC',
    screen: () => RetailerRekycDashboard,
  },
  RetailerRekycAuthentications: {
    header: 'feature',
    // A function, so the text is read from the constants when the title is needed, not when this
    // table is built. Titles written out here need no such delay.
    title: () => text.TITLE_AUA_RETAILER,
    screen: () => RetailerRekycAuthentications,
  },
  RetTrovikAuthentication: {
    header: 'feature',
    title: () => text.TITLE_AUA_TROVIK,
    screen: () => RetTrovikAuthentication,
  },
  RetCongratulation: {header: 'feature', title: 'Congratulations!', screen: () => RetCongratulation},
  RetRekycFatcaDeclaration: {
    header: 'feature',
    title: 'FATCA Declaration',
    screen: () => RetRekycFatcaDeclaration,
  },
  RetDueDiligenceOfBC: {
    header: 'feature',
    title: 'Due diligence of BC agent',
    screen: () => RetDueDiligenceOfBC,
  },
  RetailerRekycShopDetail: {
    header: 'feature',
    title: () => text.TITLE_SHOP_DETAILS,
    screen: () => RekycShopDetails,
  },
  RetailerRekycSummary: {header: 'feature', title: () => text.TITLE_SUMMARY, screen: () => RekycSummary},
  ShopEditSendOtp: {header: 'feature', title: 'Verify Details', screen: () => ShopEditSendOtp},
  ShopEditVerifyOtp: {header: 'feature', title: 'Verify Details', screen: () => ShopEditVerifyOtp},
  ShopEditAddressDetails: {
    header: 'feature',
    title: () => text.TITLE_SHOP_DETAILS,
    screen: () => ShopEditAddressDetails,
  },
  ShopEditSummary: {header: 'feature', title: () => text.TITLE_SUMMARY, screen: () => ShopEditSummary},
  ShopEditFatcaDeclaration: {
    header: 'feature',
    title: 'FATCA Declaration',
    screen: () => ShopEditFatcaDeclaration,
  },
  ShopEditRetailerAuthentication: {
    header: 'feature',
    title: () => text.TITLE_AUA_RETAILER,
    screen: () => ShopEditRetailerAuthentication,
  },
  ShopEditDueDiligence: {
    header: 'feature',
    title: 'Due diligence of BC agent',
    screen: () => ShopEditDueDiligenceOfBC,
  },
  ShopEditTrovikAuthentication: {
    header: 'feature',
    title: () => text.TITLE_AUA_TROVIK,
    screen: () => ShopEditTrovikAuthentication,
  },
  ShopEditCongratulation: {
    header: 'feature',
    title: 'Congratulations!',
    screen: () => ShopEditCongratulation,
  },
  retonbrddetail: {header: 'feature', title: 'Retailer Onboarding Status', screen: () => RetailerOnbDetail},
  retonbrdstatus: {header: 'feature', title: 'Retailer Onboarding Status', screen: () => RetailerOnbStatus},
  postOnboardingActors: {header: 'feature', title: 'Select Actor', screen: () => PostOnboardingActors},
  postOnboardingLogin: {header: 'feature', title: 'Enter Details', screen: () => PostOnboardingLogin},
  postOnboardingDetail: {
    header: 'feature',
    // The three status screens share this title, so the header doesn't tell the agent which of the
    // lookups is open.
    title: () => text.APPLICATION_STATUS,
    screen: () => PostOnboardingDetail,
  },
  postShopUpdateLogin: {header: 'feature', title: 'Enter Details', screen: () => RetailerShopUpdateLogin},
  postShopUpdate: {
    header: 'feature',
    title: () => text.APPLICATION_STATUS,
    screen: () => PostShopUpdateSummary,
  },
  postRekycLogin: {header: 'feature', title: 'Enter Details', screen: () => RetailerRekycLogin},
  postRekycSummary: {header: 'feature', title: () => text.APPLICATION_STATUS, screen: () => PostRekycSummary},
} satisfies Routes;
