import {amountEntryOf, billIn, skipFetch} from '@/bbps/common/biller/billActions';
import type {FieldDescriptor} from '@/bbps/common/form/FieldDescriptor';
import type {Status} from '@/bbps/common/shell/useStatus';
import type {Payload} from '@/host/bankRequest';
import {logEvent} from '@/host/RNFirebaseAnalyticsBridge';
import {Constants} from './Constants';
import {fetchBill} from './requests/billRequests';
import type {RetailerNavigation} from './routeTypes';

interface Caller {
  status: Status;
  navigation: RetailerNavigation;
  paymentChannel?: string;
}

/** Opens the amount entry where there is no bill to show. Such an amount has fees. */
export function showEnterAmountView(fields: FieldDescriptor[], {navigation, paymentChannel}: Caller): void {
  navigation.navigate('EnterAmountComponent', {
    ...amountEntryOf(fields.filter(field => field.apiKey !== 'skipFetch')),
    ccfValue: '1',
    paymentChannel,
  });
}

/** Fetches a bill and opens its details, or the amount entry where there is no bill to show. */
export async function fetchBills(subCategory: string, payload: Payload, screen: Caller): Promise<void> {
  const {status, navigation, paymentChannel} = screen;
  const {fields, message} = billIn(await status.underLoader(fetchBill(subCategory, payload)));
  if (status.life.aborted) return;
  if (!fields) return status.showError(message);
  logEvent(Constants.BBPS_BILL_FETCH_SUCCESS);
  if (skipFetch(fields)) showEnterAmountView(fields, screen);
  else navigation.navigate('FetchBillComponent', {fieldList: fields, biller: payload.biller, paymentChannel});
}
