import {getApiUrl} from '../core/requests/endpoints';
import {load} from '../core/requests/load';
import type {ServiceResponse} from '../core/requests/replies';
import {getLabelForUserRole} from '../core/roles';
import {agentNumber} from '../core/session';
import type {UserProfile} from '../core/state/areas/session';
import {dispatch} from '../core/state/store';

/** Renews what the app knows of the user; gives the title of their role, '' after a failure. */
export async function fetchUserProfile(): Promise<string> {
  const mobileNo = agentNumber();
  if (!mobileNo) return '';
  const user = await load({
    url: getApiUrl('USER_PROFILE'),
    payload: {mobileNo},
    whenIdle: 'user profile',
    read: ({data}: ServiceResponse<UserProfile>) => data,
  });
  if (!user) return '';
  dispatch.saveUserDetails(user);
  return getLabelForUserRole(user.promoterType ?? '');
}
