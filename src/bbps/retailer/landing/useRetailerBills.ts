/*
 * Supplies what the shared bills page needs from this app: what a tapped category does, and how a
 * saved bill is fetched and shown. Both saved bills and the page work with the one status made
 * here.
 */
import type {BillCategory} from '@/bbps/common/landing/categories';
import type {MyBillsEdition} from '@/bbps/common/landing/MyBills';
import {useSavedBill} from '@/bbps/common/landing/useSavedBill';
import {useStatus} from '@/bbps/common/shell/useStatus';
import {retailerTextStyle} from '@/bbps/common/text/tfTextStyle';
import {logEvent} from '@/host/RNFirebaseAnalyticsBridge';
import * as host from '@/host/RNVTMUtilityBridgeRetailer';
import {asText} from '@/shared/asSent';
import {showBill} from '../billActions';
import {fetchSavedBill} from '../requests/billRequests';
import type {RetailerNavigation} from '../routeTypes';

export function useRetailerBills(navigation: RetailerNavigation): MyBillsEdition {
  const status = useStatus();

  function openCategory({title, subCategory, androidDeepLink}: BillCategory) {
    const [name, link] = [subCategory, androidDeepLink].map(asText);
    if (name) logEvent(name, {catName: title});
    // The part of the link between its first equals sign and a second one, if any, becomes the
    // subCategory: app?c=GAS opens GAS. A category without a link opens nothing.
    if (link) navigation.navigate('VTMPayBillHomeComponent', {subCategory: link.split('=')[1]});
  }

  const buttonPressed = useSavedBill(status, {
    host,
    fetchSavedBill,
    showBill: fields => showBill(fields, navigation),
  });

  return {status, tiles: {tfTextStyle: retailerTextStyle, openCategory}, takesBookings: true, buttonPressed};
}
