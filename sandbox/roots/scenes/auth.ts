import type {authRoutes} from '@/trovik/auth/routes';
import type {SignupScreen} from '@/trovik/core/state/areas/signUp';
import type {FieldAppState} from '@/trovik/core/state/state';
import {AGENTS} from '../../bank/numbers';
import {replyTo, type Scenes} from '../scene';

const signUpAt = (screen: SignupScreen['screen']) => ({
  params: {fromScreen: 'SignUp'},
  state: {
    signupScreen: {screen, data: null},
    onBoardData: {onboardingMobileNo: AGENTS.notSignedUp, appId: 'application-9000000015'},
    aadharNum: '999941057058',
    customerID: 'customer-1',
  },
});

const binding = replyTo<{data: FieldAppState['fetchUcConfigData']}>(
  '/sim-binding/s2s/api/v2/ucconfig/sample',
);

export const auth: Scenes<typeof authRoutes> = {
  login: {},
  signup: signUpAt('SCREEN-1'),
  'signup:otp': signUpAt('SCREEN-2'),
  'signup:password': signUpAt('SCREEN-3'),
  'signup:identity': signUpAt('SCREEN-BIOMETRIC'),
  'signup:details': signUpAt('SCREEN-AADHAR_DETAILS'),
  'signup:photo': signUpAt('SCREEN-4'),
  simauthentication: {
    params: {vmnResp: {vmn: '9000000090'}, mobileNo: AGENTS.withNewDevice},
    state: {fetchUcConfigData: binding.data},
  },
};
