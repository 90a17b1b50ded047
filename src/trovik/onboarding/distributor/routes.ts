import type {Routes} from '../../core/navigation/routeTypes';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    distributorSendOtp: FromScreen;
    distributorVerifyOtp: undefined;
    distributorOnb: undefined;
    distributorRekyc: undefined;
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
  distributorSendOtp: {header: 'feature', title: 'Enter Details'},
  distributorVerifyOtp: {header: 'feature', title: 'Enter Details'},
  distributorOnb: {header: 'feature', title: 'Distributor Onboarding'},
  distributorRekyc: {header: 'feature', title: 'Distributor Re-KYC'},
  POIDetails: {header: 'feature', title: 'POI / POA details'},
  AadharKUA: {header: 'feature', title: 'Aadhar KUA'},
  profileDetails: {header: 'feature', title: 'Profile Details'},
  distributorNomineeDetails: {header: 'feature', title: 'Nominee Details'},
  DistributorOfficeLocation: {header: 'feature', title: 'Distributor Office Location'},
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
