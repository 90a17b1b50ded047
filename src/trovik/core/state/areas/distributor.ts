// Distributor onboarding.
import {key} from '../key';

export const distributor = {
  distonBoardData: key('saveDistOnboardData', 'SAVE_DIST_ONBOARDING_DATA', null as {appType?: string} | null),
  distAppStates: key('saveDistributorAppStates', 'SAVE_DIST_APP_STATES', null as unknown),
};
