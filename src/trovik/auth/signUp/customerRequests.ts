import {mergeHeaders} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {fillIn} from '@/trovik/core/requests/endpoints';
import {getOnbApiUrl} from '@/trovik/core/requests/onboardingEndpoints';
import {
  accessToken,
  exactPosition,
  requestOrTell,
  standardHeaders,
} from '@/trovik/core/requests/parallelRequests';
import {fetchNativeHeaders} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';

/** Members that the bank doesn't know are missing or null. */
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

export const fetchCustomerDetails = (signal: AbortSignal) =>
  requestOrTell<{customerDetail?: CustomerDetail}>({
    url: fillIn(getOnbApiUrl('FETCH_CUST_DETAILS', 'PRM'), {appId: store.getState().onBoardData?.appId}),
    headers: () =>
      mergeHeaders(
        standardHeaders,
        {apptype: 'PRM'},
        fetchNativeHeaders(),
        {contentid: generateNumber(5, true)},
        exactPosition(),
        accessToken(),
      ),
    signal,
  });
