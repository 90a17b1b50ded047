// What the buttons of the scanner's sheets open, except for those that book.
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {closeSheet} from '@/trovik/core/overlays/bottomSheet';
import type {DevicesTab} from '@/trovik/core/state/areas/devices';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import type {BookingKind, ScanPurpose, ScanSheetKind} from './scanPurpose';

/** The tab that lists a device after each kind of booking. */
const tabs: Partial<Record<ScanSheetKind, DevicesTab>> = {
  Accepted: CommonConst.NEW_DEVICE,
  Refurbished: CommonConst.RETURNED_DEVICES,
};

/** For "No" and "OK". An agent who came from a list of devices returns to it. */
export function handleLeftButtonPress({action, fromScreen}: ScanPurpose, kind: ScanSheetKind): void {
  closeSheet();
  if (fromScreen === CommonConst.DEVICE_MANAGEMENT_WRAPPER || fromScreen === CommonConst.MY_ORDERS) return;

  if (kind === CommonConst.VALIDATION) {
    track(EventConst.TVK_CLICK_DM_ACCEPT_DEVICE_NO_BTN);
    if (fromScreen) openRoute('MyDevices', {fromScreen});
    return;
  }
  if (kind === CommonConst.ACCEPTED && !action) track(EventConst.TVK_CLICK_DM_ACCEPT_DEVICE_SUCCESS_OK_BTN);
  const tabValue = tabs[kind];
  if (fromScreen === CommonConst.FROM_SCREEN)
    dispatch.setFromScreenLoader(tabValue ?? CommonConst.RETURNED_DEVICES);
  if (tabValue) openRoute('MyDevices', {tabValue, fromScreen});
}

const scanMoreEvents: [kind: BookingKind, action: ScanPurpose['action'], event: string][] = [
  ['Accepted', undefined, EventConst.TVK_CLICK_DM_ACCEPT_DEVICE_SCAN_MORE_BTN],
  ['Accepted', 'Accepted', EventConst.TVK_CLICK_DM_ACCEPT_ORDER_SUCCESS_SCAN_MORE_BTN],
  ['Rejected', 'Rejected', EventConst.TVK_CLICK_DM_REJECT_ORDER_SUCCESS_SCAN_MORE_BTN],
];

/** The next scan only adds to the stock: action, order and reason are dropped. */
export function handleScanMore({action, fromScreen}: ScanPurpose, kind: BookingKind): void {
  const [, , event] = scanMoreEvents.find(row => row[0] === kind && row[1] === action) ?? [];
  if (event) track(event);
  closeSheet();
  openRoute('barcodescanningwrapper', {fromScreen});
}
