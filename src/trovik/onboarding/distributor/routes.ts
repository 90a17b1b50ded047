import type {Routes} from '../../core/navigation/routeTypes';
import {OnbOrRekyc} from './dashboard/OnbOrRekyc';
import {AadharKUA} from './kua/AadharKUA';
import {DistributorNomineeDetails} from './nominee/DistributorNomineeDetails';
import {OfficeLocation} from './office/OfficeLocation';
import {DistributorSendOtp} from './otp/DistributorSendOtp';
import {DistributorVerifyOtp} from './otp/DistributorVerifyOtp';
import {POIDetails} from './poi/POIDetails';
import {ProfileDetails} from './profile/ProfileDetails';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    distributorSendOtp: FromScreen;
    /** The number, and the token of the OTP that it was sent. */
    distributorVerifyOtp: {keymobile: string; keytoken: string};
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
    DocumentVerification: undefined;
    Summary: FromScreen;
    DistributorAuthentication: FromScreen;
    DueDiligenceOfBC: FromScreen;
    TrovikAuthentication: FromScreen;
    FatcaDeclaration: FromScreen;
    Congratulations: undefined;
  }
}

export const distributorRoutes = {
  distributorSendOtp: {header: 'feature', title: 'Enter Details', screen: () => DistributorSendOtp},
  distributorVerifyOtp: {header: 'feature', title: 'Enter Details', screen: () => DistributorVerifyOtp},
  distributorOnb: {header: 'feature', title: 'Distributor Onboarding', screen: () => OnbOrRekyc},
  distributorRekyc: {header: 'feature', title: 'Distributor Re-KYC', screen: () => OnbOrRekyc},
  POIDetails: {header: 'feature', title: 'POI / POA details', screen: () => POIDetails},
  AadharKUA: {header: 'feature', title: 'Aadhar KUA', screen: () => AadharKUA},
  profileDetails: {header: 'feature', title: 'Profile Details', screen: () => ProfileDetails},
  distributorNomineeDetails: {
    header: 'feature',
    title: 'Nominee Details',
    screen: () => DistributorNomineeDetails,
  },
  DistributorOfficeLocation: {
    header: 'feature',
    title: 'Distributor Office Location',
    screen: () => OfficeLocation,
  },
  SettlementAccountDetails: {header: 'feature', title: 'Settlement account details'},
  SecurityDeposit: {header: 'feature', title: 'Security Deposit'},
  DocumentUpload: {header: 'feature', title: 'Document Upload'},
  DocumentVerification: {header: 'feature', title: 'Document Verification'},
  Summary: {header: 'feature', title: 'Summary'},
  DistributorAuthentication: {header: 'feature', title: 'Distributor Authentication'},
  DueDiligenceOfBC: {header: 'feature', title: 'Due diligence of BC'},
  TrovikAuthentication: {header: 'feature', title: 'Employee Authentication'},
  FatcaDeclaration: {header: 'feature', title: 'FATCA Declaration'},
  Congratulations: {header: 'feature', title: 'Congratulations!'},
} satisfies Routes;
