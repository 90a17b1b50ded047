/*
 * Ties the names of the distributor's onboarding routes to the parameters they take and to the
 * header, title and screen they show. The names stand twice: in an interface for the compiler, and
 * in the object that exists at run time. The step routing names its targets by the same strings,
 * upper and lower case included. Titles that come from the shared texts, and all the screens, are
 * wrapped in functions, so that they are looked up on call and not while the object is being
 * built.
 */
import type {Routes} from '@/trovik/core/navigation/routeTypes';
import type {SentOtp} from '@/trovik/onboarding/common/otp/useOtpLogin';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {OnbOrRekyc} from './dashboard/OnbOrRekyc';
import {
  Congratulation,
  DistributorAuthentications,
  DueDiligenceOfBC,
  FatcaDeclaration,
  TrovikAuthentication,
} from './declarations/declarationScreens';
import {SecurityDeposit} from './deposit/SecurityDeposit';
import {DocumentUpload} from './documents/DocumentUpload';
import {DocumentVerification} from './documents/DocumentVerification';
import {AadharKUA} from './kua/AadharKUA';
import {DistributorNomineeDetails} from './nominee/DistributorNomineeDetails';
import {OfficeLocation} from './office/OfficeLocation';
import {DistributorSendOtp} from './otp/DistributorSendOtp';
import {DistributorVerifyOtp} from './otp/DistributorVerifyOtp';
import {POIDetails} from './poi/POIDetails';
import {ProfileDetails} from './profile/ProfileDetails';
import {SettlementAccountDetails} from './settlement/SettlementAccountDetails';
import {Summary} from './summary/Summary';

/**
 * Merges these names into the interface of the core module. The path must lead to the very module
 * that declares `RouteParameters`. `FromScreen` needs no import here, since an augmentation sees
 * the names of the module it extends.
 */
declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    distributorSendOtp: FromScreen;
    /**
     * Takes `SentOtp` instead of `FromScreen`, so whoever opens this screen must hand over that
     * value.
     */
    distributorVerifyOtp: SentOtp;
    distributorOnb: FromScreen;
    distributorRekyc: FromScreen;
    POIDetails: FromScreen;
    AadharKUA: FromScreen;
    profileDetails: FromScreen;
    distributorNomineeDetails: FromScreen;
    DistributorOfficeLocation: FromScreen;
    SettlementAccountDetails: FromScreen;
    SecurityDeposit: FromScreen;
    DocumentUpload: FromScreen;
    /**
     * Typed to take no parameters, so this screen isn't told which one opened it.
     */
    DocumentVerification: undefined;
    Summary: FromScreen;
    DistributorAuthentication: FromScreen;
    DueDiligenceOfBC: FromScreen;
    TrovikAuthentication: FromScreen;
    FatcaDeclaration: FromScreen;
    Congratulations: FromScreen;
  }
}

/**
 * `satisfies` checks each entry against `Routes` but keeps the exact keys and types of this object
 * for those who import it. An annotation would replace them by the general type.
 */
export const distributorRoutes = {
  distributorSendOtp: {header: 'feature', title: 'Enter Details', screen: () => DistributorSendOtp},
  distributorVerifyOtp: {header: 'feature', title: 'Enter Details', screen: () => DistributorVerifyOtp},
  distributorOnb: {header: 'feature', title: () => text.DISTRIBUTOR_ONB, screen: () => OnbOrRekyc},
  distributorRekyc: {header: 'feature', title: () => text.DISTRIBUTOR_REKYC, screen: () => OnbOrRekyc},
  POIDetails: {header: 'feature', title: () => text.TITLE_POI_POA, screen: () => POIDetails},
  AadharKUA: {header: 'feature', title: 'Aadhar KUA', screen: () => AadharKUA},
  profileDetails: {header: 'feature', title: () => text.PROFILE_DETAILS, screen: () => ProfileDetails},
  distributorNomineeDetails: {
    header: 'feature',
    title: () => text.NOMINEE_DETAILS,
    screen: () => DistributorNomineeDetails,
  },
  DistributorOfficeLocation: {
    header: 'feature',
    title: 'Distributor Office Location',
    screen: () => OfficeLocation,
  },
  SettlementAccountDetails: {
    header: 'feature',
    title: () => text.TITLE_SETTLEMENT,
    screen: () => SettlementAccountDetails,
  },
  SecurityDeposit: {header: 'feature', title: 'Security Deposit', screen: () => SecurityDeposit},
  DocumentUpload: {header: 'feature', title: 'Document Upload', screen: () => DocumentUpload},
  DocumentVerification: {
    header: 'feature',
    title: 'Document Verification',
    screen: () => DocumentVerification,
  },
  Summary: {header: 'feature', title: () => text.TITLE_SUMMARY, screen: () => Summary},
  DistributorAuthentication: {
    header: 'feature',
    title: 'Distributor Authentication',
    screen: () => DistributorAuthentications,
  },
  DueDiligenceOfBC: {header: 'feature', title: 'Due diligence of BC', screen: () => DueDiligenceOfBC},
  TrovikAuthentication: {
    header: 'feature',
    title: 'Employee Authentication',
    screen: () => TrovikAuthentication,
  },
  FatcaDeclaration: {header: 'feature', title: 'FATCA Declaration', screen: () => FatcaDeclaration},
  Congratulations: {header: 'feature', title: 'Congratulations!', screen: () => Congratulation},
} satisfies Routes;
