// Sends a row of the request tables for the current retailer. The loader is the caller's.
import {onErrorHandler} from '../core/overlays/onErrorHandler';
import {renewToken} from '../core/session';
import {runRequest, type ServiceRequest} from '../onboarding/common/service/runRequest';
import {OnboardingConst} from '../texts/OnboardingConst';
import {currentRetailer} from './currentRetailer';
import type {RequestRow} from './requestTables';

export type Asking = Pick<ServiceRequest, 'id' | 'body' | 'life'>;

export function ask<Data>({numberIn, restoresToken, headers, ...row}: RequestRow, asking?: Asking) {
  const {customerId, authToken} = currentRetailer();
  if (restoresToken && authToken) renewToken(authToken, true);
  return runRequest<Data>({
    ...row,
    ...asking,
    headers: {...headers, ...(numberIn && {[numberIn]: customerId})},
  });
}

/** For a request that only has to be accepted. */
export const submit = async (row: RequestRow, asking?: Asking) => (await ask(row, asking)).end === 'accepted';

/** What `read` makes of an accepted reply. One of which it makes nothing is told like one that never came. */
export async function askFor<Data, Value>(
  row: RequestRow,
  asking: Asking,
  read: (data: Data) => Value | undefined,
): Promise<Value | undefined> {
  const {end, data} = await ask<Data>(row, asking);
  if (end !== 'accepted') return undefined;
  const value = data ? read(data) : undefined;
  const {onNoReply: message2 = OnboardingConst.SOMETHING_WENT_WRONG} = row;
  if (value === undefined && message2) onErrorHandler({message2});
  return value;
}
