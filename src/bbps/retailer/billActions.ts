/*
 * Requests a bill under the caller's loader and moves on to the screen that fits the reply.
 * fetchBills passes the fields it receives to showBill, which picks the bill details or the amount
 * entry; the saved bills of the landing enter at showBill directly.
 */
import {amountEntryOf, billIn, skipFetch} from '@/bbps/common/biller/fetchedBill';
import type {FieldDescriptor} from '@/bbps/common/form/FieldDescriptor';
import type {Status} from '@/bbps/common/shell/useStatus';
import type {Payload} from '@/host/bankRequest';
import {logEvent} from '@/host/RNFirebaseAnalyticsBridge';
import {Constants} from './Constants';
import {fetchBill} from './requests/billRequests';
import type {RetailerNavigation, RetailerRoutes} from './routeTypes';

/** An amount that is entered because there is no bill has fees. */
function showEnterAmountView(
  fields: FieldDescriptor[],
  navigation: RetailerNavigation,
  paymentChannel?: string,
): void {
  // The skipFetch field has done its work in showBill and is left out of the entry.
  navigation.navigate('EnterAmountComponent', {
    ...amountEntryOf(fields.filter(field => field.apiKey !== 'skipFetch')),
    ccfValue: '1',
    paymentChannel,
  });
}

/** Opens the details of a fetched bill, or the amount entry where there is no bill to show. */
export function showBill(
  fields: FieldDescriptor[],
  navigation: RetailerNavigation,
  from: Pick<RetailerRoutes['FetchBillComponent'], 'biller' | 'paymentChannel'> = {},
): void {
  // The amount entry receives the payment channel but not the biller.
  if (skipFetch(fields)) showEnterAmountView(fields, navigation, from.paymentChannel);
  else navigation.navigate('FetchBillComponent', {...from, fieldList: fields});
}

interface Caller {
  status: Status;
  navigation: RetailerNavigation;
  paymentChannel?: string;
}

export async function fetchBills(
  subCategory: string,
  payload: Payload,
  {status, navigation, paymentChannel}: Caller,
): Promise<void> {
  const {fields, message} = billIn(await status.underLoader(fetchBill(subCategory, payload)));
  // A screen that was left during the request gets neither an error nor a navigation.
  if (status.life.aborted) return;
  if (!fields) return status.showError(message);
  logEvent(Constants.BBPS_BILL_FETCH_SUCCESS);
  showBill(fields, navigation, {biller: payload.biller, paymentChannel});
}
