// Which devices the list shows, and how they are requested.
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import type {DeviceSku, DevicesTab} from '@/trovik/core/state/areas/devices';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DeviceListPage} from '../deviceRecords';
import {devicesSearchFilterApiCall, newDevicesApiCall, returnedDevicesApiCall} from '../deviceRequests';

export interface Filters {
  types: DeviceSku[];
  /** Only for returned devices. */
  actions: string[];
}

export interface DeviceQuery extends Filters {
  tab: DevicesTab;
  text: string;
  page: number;
}

const PAGE_SIZE = 20;

export const wholeTab = (tab: DevicesTab): DeviceQuery => ({tab, text: '', types: [], actions: [], page: 1});

export async function fetchDevices(
  {tab, text, types, actions, page}: DeviceQuery,
  teamMemberUserNumber: string | undefined,
): Promise<DeviceListPage | undefined> {
  const isNew = tab === CommonConst.NEW_DEVICE;
  if (text.length >= CommonConst.SHORTEST_DEVICE_SEARCH || types.length > 0 || actions.length > 0) {
    dismissKeyboard();
    return devicesSearchFilterApiCall({
      pageSize: PAGE_SIZE,
      pageNo: page,
      searchKey: text,
      status: isNew ? 'accepted' : 'returned',
      filterTypeList: {
        itemType: types.map(({skuCode}) => skuCode),
        action: actions.map(action =>
          action === CommonConst.REPAIR_CLICKED ? CommonConst.FILTER_REFURBISHED : action,
        ),
      },
      teamMemberUserNumber,
    });
  }
  const body = {pageSize: PAGE_SIZE, pageNumber: page, teamMemberUserNumber};
  if (!isNew) return returnedDevicesApiCall(body);
  // Only in this reply does a missing list mean that there are no devices.
  const reply = await newDevicesApiCall(body);
  return reply && {...reply, deviceImeiList: reply.deviceImeiList ?? []};
}
