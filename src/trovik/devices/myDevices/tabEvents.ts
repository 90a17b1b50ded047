import type {DevicesTab} from '@/trovik/core/state/areas/devices';
import {EventConst} from '@/trovik/texts/EventConst';

/** Each tab of the list of devices logs events of its own. */
export const tabEvents: Record<
  DevicesTab,
  Record<'tab' | 'search' | 'tick' | 'cancel' | 'filter', string>
> = {
  'New Devices': {
    tab: EventConst.TVK_C_DM_MY_DEVICES_NEW_DEVICES_TAB,
    search: EventConst.TVK_C_DM_MY_DEVICES_NEW_DEVICES_SEARCH_BTN,
    tick: EventConst.TVK_C_DM_MY_DEVICES_FILTER_SELECT,
    cancel: EventConst.TVK_C_DM_MY_DEVICES_FILTER_CANCEL_BTN,
    filter: EventConst.TVK_C_DM_MY_DEVICES_FILTER_NOW_BTN,
  },
  'Returned Devices': {
    tab: EventConst.TVK_C_DM_MY_DEVICES_RETURNED_DEVICES_TAB,
    search: EventConst.TVK_C_DM_MY_DEVICES_RETURNED_DEVICES_SEARCH_BTN,
    tick: EventConst.TVK_C_DM_RETURNED_FILTER_SELECT,
    cancel: EventConst.TVK_C_DM_RETURNED_FILTER_CANCEL_BTN,
    filter: EventConst.TVK_C_DM_RETURNED_FILTER_NOW_BTN,
  },
};
