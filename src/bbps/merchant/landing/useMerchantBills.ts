import {ButtonAction} from '@/bbps/common/landing/billCardTexts';
import type {BillCategory} from '@/bbps/common/landing/categories';
import type {MyBillsEdition} from '@/bbps/common/landing/MyBills';
import {useSavedBill} from '@/bbps/common/landing/useSavedBill';
import {toHost} from '@/bbps/common/shell/handOver';
import {useHostRecord} from '@/bbps/common/shell/useHostRecord';
import {useStatus} from '@/bbps/common/shell/useStatus';
import {merchantTextStyle} from '@/bbps/common/text/tfTextStyle';
import * as host from '@/host/RNVTMUtilityBridge';
import {asText} from '@/shared/asSent';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {BillPayHelper} from '../BillPayHelper';
import {showBill} from '../billActions';
import {firebaseEvents} from '../Constants';
import {fetchSavedBill} from '../requests/billRequests';
import type {MerchantNavigation} from '../routeTypes';

/** Passes the category's link to the host, which starts this root again with the biller form. */
async function openInHost({title, androidDeepLink}: BillCategory) {
  const uri = asText(androidDeepLink);
  if (!uri) return;
  host.trackFirebaseEvents(firebaseEvents.bbpsCategory, {categoryName: title});
  await toHost(BillPayHelper.openDeeplink)({uri});
}

export function useMerchantBills(navigation: MerchantNavigation): MyBillsEdition {
  const status = useStatus();
  const openCategory = useSingleRun(openInHost);
  const bridgeParams = useHostRecord(host.getBankUtilitiesAdditionParameter);
  const openBill = useSavedBill(status, {
    host,
    bridgeParams,
    fetchSavedBill,
    showBill: fields => showBill(fields, navigation),
  });

  return {
    status,
    tiles: {tfTextStyle: merchantTextStyle, openCategory},
    heading: ' My Bills ',
    takesBookings: false,
    buttonPressed: bill => bill.buttonAction !== ButtonAction.booking && openBill(bill),
  };
}
