// Sends a request of the request tables for the current retailer. The caller shows the loader.
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {currentCustomerLogin, renewToken} from '@/trovik/core/session';
import {runRequest, type ServiceRequest} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentRetailer} from './currentRetailer';
import type {RequestRow} from './requestTables';

type RetailerRequest = Pick<ServiceRequest, 'id' | 'body' | 'signal'>;

export function runForRetailer<Data>(
  {numberIn, restoresToken, headers, ...row}: RequestRow,
  request?: RetailerRequest,
) {
  const {customerId, authToken} = currentRetailer();
  const login = currentCustomerLogin();
  if (restoresToken && authToken && login) renewToken(authToken, login);
  return runRequest<Data>({
    ...row,
    ...request,
    headers: {...headers, ...(numberIn && {[numberIn]: customerId})},
  });
}

/** For a request whose reply has nothing to read: tells whether it was accepted. */
export const isAcceptedForRetailer = async (row: RequestRow, request?: RetailerRequest) =>
  (await runForRetailer(row, request)).end === 'accepted';

/** Gives what `read` makes of an accepted reply. If that is nothing, the user is told the same as without a reply. */
export async function readForRetailer<Data, Value>(
  row: RequestRow,
  request: RetailerRequest,
  read: (data: Data) => Value | undefined,
): Promise<Value | undefined> {
  const {end, data} = await runForRetailer<Data>(row, request);
  if (end !== 'accepted') return undefined;
  const value = data ? read(data) : undefined;
  const {onNoReply: message2 = OnboardingConst.SOMETHING_WENT_WRONG} = row;
  if (value === undefined && message2) onErrorHandler({message2});
  return value;
}
