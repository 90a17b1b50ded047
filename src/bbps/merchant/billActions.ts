import {amountEntryOf, billIn, skipFetch} from '@/bbps/common/biller/fetchedBill';
import type {FieldDescriptor} from '@/bbps/common/form/FieldDescriptor';
import type {Status} from '@/bbps/common/shell/useStatus';
import type {Payload} from '@/host/bankRequest';
import {trackFirebaseEvents} from '@/host/RNVTMUtilityBridge';
import {firebaseEvents} from './Constants';
import {type Category, fetchBill} from './requests/billRequests';
import type {MerchantNavigation} from './routeTypes';

/** Opens the details of a fetched bill, or the amount entry where there is no bill to show. */
export function showBill(fields: FieldDescriptor[], navigation: MerchantNavigation): void {
  if (skipFetch(fields)) navigation.navigate('EnterAmountComponent', amountEntryOf(fields));
  else navigation.navigate('FetchBillComponent', {fieldList: fields});
}

export async function fetchBills(
  category: Category,
  payload: Payload,
  {status, navigation}: {status: Status; navigation: MerchantNavigation},
): Promise<void> {
  const {biller} = payload;
  trackFirebaseEvents(firebaseEvents.bbpsBillFetchAttempt, {biller});
  const {fields, message} = billIn(await status.underLoader(fetchBill(category, payload, status.life)));
  if (status.life.aborted) return;
  if (!fields) return status.showError(message);
  trackFirebaseEvents(firebaseEvents.bbpsBillFetchSuccess, {biller});
  showBill(fields, navigation);
}
