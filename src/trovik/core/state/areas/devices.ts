// Device management.
import {key} from '../key';

export interface DeviceMenuEntry {
  /** "M01" a section of tiles, "M02" the orders, "M03" the button that adds a device; any other is a plain card. */
  menuId: string;
  menuName?: string;
  /** The picture of a plain card. */
  imageUrl?: string | null;
  menuList?: {menuId: string; menuName?: string}[] | null;
}

export interface DeviceSku {
  /** What the user calls it. */
  deviceType: string;
  skuCode: string;
}

export interface DeviceManagementConfig {
  deviceTypeList?: DeviceMenuEntry[] | null;
  deviceSkuList?: DeviceSku[] | null;
  deviceActionLists?: string[] | null;
  /** The first entry holds the reasons for which an order can be rejected, joined by ", ". */
  metaDataList?: {rejectReasons?: string | null}[] | null;
}

export type DevicesTab = 'New Devices' | 'Returned Devices';

export const devices = {
  fetchDeviceManagementConfigData: key(
    'saveDeviceManagementConfigData',
    'SAVE_DEVICE_MANAGEMENT_CONFIG_DATA',
    null as DeviceManagementConfig | null,
  ),
  searchValue: key('setSearchValue', 'SET_SEARCH_VALUE', ''),
  /** The tab that the scanner leaves for a team member's list of devices. */
  fromScreenLoader: key('setFromScreenLoader', 'SET_FROM_SCREEN_LOADER', '' as DevicesTab | '' | undefined),
  /** Something was booked since the list of devices was last asked for. */
  stockChanged: key('setStockChanged', 'SET_STOCK_CHANGED', false),
  totalDevice: key('setDeviceCount', 'SET_TOTAL_DEVICE_COUNT', 0),
};
