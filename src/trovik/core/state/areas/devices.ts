// Device management.
import {key} from '../key';

export interface DeviceMenuEntry {
  /** "M01": a section of tiles. "M02": the orders. "M03": the button that adds a device. Any other id: a plain card. */
  menuId: string;
  menuName?: string;
  /** The picture of a plain card. */
  imageUrl?: string | null;
  menuList?: {menuId: string; menuName?: string}[] | null;
}

export interface DeviceSku {
  /** The name that the user sees. */
  deviceType: string;
  skuCode: string;
}

export interface DeviceManagementConfig {
  deviceTypeList?: DeviceMenuEntry[] | null;
  deviceSkuList?: DeviceSku[] | null;
  deviceActionLists?: string[] | null;
  /** The first entry holds the reasons for which an order can be rejected, joined by ", ". */
  metaDataList?: {rejectReasons?: string | null}[] | null;
  /** The key with which the host encrypts requests, in Base64. */
  decryptionKey?: string;
}

export type DevicesTab = 'New Devices' | 'Returned Devices';

export const devices = {
  fetchDeviceManagementConfigData: key(
    'saveDeviceManagementConfigData',
    'SAVE_DEVICE_MANAGEMENT_CONFIG_DATA',
    null as DeviceManagementConfig | null,
  ),
  searchValue: key('setSearchValue', 'SET_SEARCH_VALUE', ''),
  /** The tab on which a team member's list of devices opens after the scanner. */
  fromScreenLoader: key('setFromScreenLoader', 'SET_FROM_SCREEN_LOADER', '' as DevicesTab | '' | undefined),
  /** Whether a device was booked since the list of devices was last fetched. */
  stockChanged: key('setStockChanged', 'SET_STOCK_CHANGED', false),
  totalDevice: key('setDeviceCount', 'SET_TOTAL_DEVICE_COUNT', 0),
};
