import {refreshNativeHeaders, setAppType, setCustomerToken} from '../../../src/trovik/core/session';
import {refreshServicePosition} from '../../../src/trovik/onboarding/common/service/servicePosition';
import type {distributorRoutes} from '../../../src/trovik/onboarding/distributor/routes';
import {openedApplication} from '../../bank/distributors';
import type {Scenes} from '../scene';

/** As after the accepted OTP of this distributor. */
export function afterOtp(mobileNo: string) {
  const application = openedApplication(mobileNo);
  return {
    state: {distonBoardData: application, distAppStates: null},
    from: 'distributorSendOtp' as const,
    async prepare() {
      await refreshNativeHeaders({});
      setCustomerToken(application.authToken);
      setAppType(application.appType);
      await refreshServicePosition();
    },
  };
}

const NEW = '9000000201';
const SAVED = '9000000204';

export const distributor: Scenes<typeof distributorRoutes> = {
  distributorSendOtp: {},
  distributorVerifyOtp: {
    from: 'distributorSendOtp',
    params: {keymobile: NEW, keytoken: 'otp-1'},
    prepare: refreshServicePosition,
  },
  distributorOnb: afterOtp(SAVED),
  distributorRekyc: afterOtp('9000000202'),
  POIDetails: afterOtp(NEW),
  AadharKUA: afterOtp(NEW),
  profileDetails: afterOtp(NEW),
  'profileDetails:saved': afterOtp(SAVED),
  distributorNomineeDetails: afterOtp(NEW),
  'distributorNomineeDetails:saved': afterOtp(SAVED),
  DistributorOfficeLocation: afterOtp(NEW),
  'DistributorOfficeLocation:rejected': afterOtp(SAVED),
};
