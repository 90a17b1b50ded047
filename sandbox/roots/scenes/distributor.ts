import {refreshNativeHeaders, setAppType, setCustomerToken} from '@/trovik/core/session';
import {refreshServicePosition} from '@/trovik/onboarding/common/service/servicePosition';
import type {distributorRoutes} from '@/trovik/onboarding/distributor/routes';
import {openedApplication} from '../../bank/distributors';
import {DISTRIBUTORS} from '../../bank/numbers';
import type {Scenes} from '../scene';

/** The app after this distributor's OTP was accepted. */
export function afterOtp(mobileNo: string) {
  const application = openedApplication(mobileNo);
  return {
    state: {distonBoardData: application, distAppStates: null, latestCustomer: mobileNo},
    from: 'distributorSendOtp' as const,
    async prepare() {
      await refreshNativeHeaders({});
      setCustomerToken(application.authToken);
      setAppType(application.appType);
      await refreshServicePosition();
    },
  };
}

const NEW = DISTRIBUTORS.new;
const SAVED = DISTRIBUTORS.withRejectedOfficePhotos;
const AT_SETTLEMENT = DISTRIBUTORS.afterOffice;
const REJECTED = DISTRIBUTORS.withRejectedDocuments;
const REVIEWED = DISTRIBUTORS.atFatca;

export const distributor: Scenes<typeof distributorRoutes> = {
  distributorSendOtp: {},
  distributorVerifyOtp: {
    from: 'distributorSendOtp',
    params: {keymobile: NEW, keytoken: 'otp-1'},
    prepare: refreshServicePosition,
  },
  distributorOnb: afterOtp(SAVED),
  distributorRekyc: afterOtp(DISTRIBUTORS.inRekyc),
  POIDetails: afterOtp(NEW),
  AadharKUA: afterOtp(NEW),
  profileDetails: afterOtp(NEW),
  'profileDetails:saved': afterOtp(SAVED),
  distributorNomineeDetails: afterOtp(NEW),
  'distributorNomineeDetails:saved': afterOtp(SAVED),
  DistributorOfficeLocation: afterOtp(NEW),
  'DistributorOfficeLocation:rejected': afterOtp(SAVED),
  SettlementAccountDetails: afterOtp(AT_SETTLEMENT),
  'SettlementAccountDetails:saved': afterOtp(REJECTED),
  SecurityDeposit: afterOtp(AT_SETTLEMENT),
  'SecurityDeposit:rejected': afterOtp(REJECTED),
  DocumentUpload: afterOtp(AT_SETTLEMENT),
  'DocumentUpload:stored': afterOtp(REJECTED),
  DocumentVerification: afterOtp(REJECTED),
  Summary: afterOtp(REJECTED),
  FatcaDeclaration: afterOtp(REVIEWED),
  DistributorAuthentication: afterOtp(REVIEWED),
  DueDiligenceOfBC: afterOtp(REVIEWED),
  TrovikAuthentication: afterOtp(REVIEWED),
  Congratulations: afterOtp(REVIEWED),
};
