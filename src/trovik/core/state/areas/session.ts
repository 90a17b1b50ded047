// Session and user.
import {key} from '../key';

export type TestEnvironment = 'ev1' | 'ev2' | 'ev4' | 'ev5' | 'uat';

/** The signed-in user, from the profile service. */
export interface UserProfile {
  mobileNo: string;
  userName: string;
  category: string;
  promoterType: string;
  encProfileImage?: string;
  supervisorNo?: string;
  supervisorName?: string;
  circleName?: string;
}

export const session = {
  userDetails: key('saveUserDetails', 'SAVE_USER_DETAILS', null as UserProfile | null),
  /**
   * The mobile number of the customer whose application was opened last, in any flow. It stays when the flow ends,
   * unlike `currentCustomerLogin`: the same customer may log in again, and their photos still count.
   */
  latestCustomer: key('saveLatestCustomer', 'SAVE_LATEST_CUSTOMER', ''),
  lastLogin: key('setLastLogin', 'LAST_LOGIN', undefined as string | undefined),
  getCategory: key('getCategory', 'GET_CATEGORY', 'PRM' as string),
  getEnvType: key('getEnvType', 'GET_ENV_TYPE', 'ev1' as TestEnvironment),
  getRadioType: key('getRadioType', 'GET_ENV_TYPE_MER', 'mer-dev/' as string),
  appConfiguration: key('setAppConfiguration', 'SET_APP_CONFIGURATION', null as unknown),
  appInit: key('setAppInit', 'APP_INIT', false),
  userState: key('saveUserStateForTTS', 'SAVE_USER_STATE', 'Delhi'),
  isFirstTimeSpeak: key('isFirstTimeSpeak', 'IS_FIRST_TIME_SPEAK', true),
  navFrom: key('setNavFrom', 'NAV_FROM', undefined as string | undefined),
};
