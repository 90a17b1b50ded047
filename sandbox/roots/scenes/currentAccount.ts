import type {startRoutes} from '../../../src/trovik/onboarding/currentaccount/routes';
import type {Scenes} from '../scene';
import {afterLogin} from './caStages';

const NEW = '9000000401';

export const currentAccount: Scenes<typeof startRoutes> = {
  FailureScreen: {...afterLogin(NEW), params: {parseError: '134'}},
  'FailureScreen:link': {...afterLogin(NEW), params: {parseError: 'LINKED_PROD', mobileNo: '******0401'}},
};
