/*
 * Reloads the agent's profile by their mobile number and saves it to the store before the role's
 * title is returned. A caller that gets a title can therefore count on the store being renewed.
 */
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {getLabelForUserRole} from '@/trovik/core/roles';
import {agentNumber} from '@/trovik/core/session';
import type {UserProfile} from '@/trovik/core/state/areas/session';
import {dispatch} from '@/trovik/core/state/store';

/** Renews the user's profile in the store. Returns the title of their role, or '' after a failure. */
export async function fetchUserProfile(): Promise<string> {
  const mobileNo = agentNumber();
  // Without a number no request is sent, and the stored profile stays as it was.
  if (!mobileNo) return '';
  const user = await callOrTell({
    url: getApiUrl('USER_PROFILE'),
    payload: {mobileNo},
    whenIdle: 'user profile',
    read: ({data}: ServiceResponse<UserProfile>) => data,
  });
  if (!user) return '';
  dispatch.saveUserDetails(user);
  return getLabelForUserRole(user.promoterType ?? '');
}
