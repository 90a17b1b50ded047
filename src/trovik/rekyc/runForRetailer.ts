// Sends a row of the request tables for the current retailer. The loader is the caller's.
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {renewToken} from '@/trovik/core/session';
import {runRequest, type ServiceRequest} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentRetailer} from './currentRetailer';
import type {RequestRow} from './requestTables';

type RetailerRequest = Pick<ServiceRequest, 'id' | 'body' | 'signal'>;

export function runForRetailer<Data>(
  {numberIn, restoresToken, headers, ...row}: RequestRow,
  asking?: RetailerRequest,
) {
  const {customerId, authToken} = currentRetailer();
  if (restoresToken && authToken) renewToken(authToken, true);
  return runRequest<Data>({
    ...row,
    ...asking,
    headers: {...headers, ...(numberIn && {[numberIn]: customerId})},
  });
}

/** For a request that only has to be accepted. */
export const isAcceptedForRetailer = async (row: RequestRow, asking?: RetailerRequest) =>
  (await runForRetailer(row, asking)).end === 'accepted';

/** What `read` makes of an accepted reply. One of which it makes nothing is told like one that never came. */
export async function readForRetailer<Data, Value>(
  row: RequestRow,
  asking: RetailerRequest,
  read: (data: Data) => Value | undefined,
): Promise<Value | undefined> {
  const {end, data} = await runForRetailer<Data>(row, asking);
  if (end !== 'accepted') return undefined;
  const value = data ? read(data) : undefined;
  const {onNoReply: message2 = OnboardingConst.SOMETHING_WENT_WRONG} = row;
  if (value === undefined && message2) onErrorHandler({message2});
  return value;
}
