import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {runRequest, type ToldRequest} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentRetailer} from './currentRetailer';
import type {RequestRow} from './requestTables';

type OwnPart = Pick<ToldRequest, 'id' | 'body' | 'signal'>;

/** Makes a request about the current retailer from a row of the request tables. */
export const forRetailer = ({numberIn, headers, ...row}: RequestRow, own?: OwnPart): ToldRequest => ({
  ...row,
  ...own,
  headers: {...headers, ...(numberIn && {[numberIn]: currentRetailer().customerId})},
});

/** Returns what `read` makes of an accepted reply. If that is nothing, the user is told the same as without a reply. */
export async function readForRetailer<Data, Value>(
  row: RequestRow,
  own: OwnPart,
  read: (data: Data) => Value | undefined,
): Promise<Value | undefined> {
  const outcome = await runRequest<Data>(forRetailer(row, own));
  if (outcome.end !== 'accepted') return undefined;
  const value = outcome.value ? read(outcome.value) : undefined;
  if (value === undefined)
    onErrorHandler({message2: row.noReplyText ?? OnboardingConst.SOMETHING_WENT_WRONG});
  return value;
}
