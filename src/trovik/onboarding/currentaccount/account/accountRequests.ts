import {track} from '@/shared/track';
import {isAnswered} from '@/trovik/core/requests/outcome';
import {getAppState} from '../common/application/getAppState';
import {apiCall} from '../common/service/apiCall';
import {applicant, contentHeaders} from '../common/service/applicant';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

/** The application's state code, if the bank tells it. */
export async function callGetAppState(): Promise<string | undefined> {
  const reply = await getAppState(FCont.CA_STATUS_SCRN_GET_APP_STATE_START);
  if (isAnswered(reply)) track(FCont.CA_STATUS_SCRN_GET_APP_STATE_END);
  return reply.data?.appState;
}

/** Whether the bank has a profile for the number, which it has once the account is open. */
export async function getCustProfile(): Promise<boolean> {
  const reply = await apiCall({
    method: 'POST',
    path: URL.FETCH_CUST_PROFILE,
    body: {customerId: applicant().mobileNumber},
    headers: contentHeaders,
    start: FCont.CA_STATUS_SCRN_GET_CUST_PROFILE_START,
    answered: FCont.CA_STATUS_SCRN_GET_CUST_PROFILE_END,
  });
  return reply.end === 'accepted';
}
