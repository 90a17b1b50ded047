import {mergeHeaders} from '../../../shared/requests/http';
import {generateNumber} from '../../../shared/requests/random';
import {fillIn} from '../../core/requests/endpoints';
import {getOnbApiUrl} from '../../core/requests/onboardingEndpoints';
import {accessToken, exactPosition, request, standardHeaders} from '../../core/requests/onboardingRequests';
import {fetchNativeHeaders} from '../../core/session';
import {store} from '../../core/state/store';

/** What the bank doesn't know is missing or null. */
export interface CustomerDetail {
  /** A PNG picture in Base64. */
  photo?: string | null;
  custFullName?: string | null;
  careOf?: string | null;
  custDob?: string | null;
  gender?: string | null;
  permAddr1?: string | null;
  permAddr2?: string | null;
}

export const fetchCustomerDetails = () =>
  request<{customerDetail?: CustomerDetail}>(
    'GET',
    fillIn(getOnbApiUrl('FETCH_CUST_DETAILS', 'PRM'), {appId: store.getState().onBoardData?.appId}),
    async () => [
      mergeHeaders(
        standardHeaders,
        {apptype: 'PRM'},
        fetchNativeHeaders(),
        {contentid: generateNumber(5, true)},
        exactPosition(),
        accessToken(),
      ),
    ],
  );
