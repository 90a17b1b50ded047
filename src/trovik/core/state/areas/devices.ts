// Device management.
import {key} from '../key';

export const devices = {
  fetchDeviceManagementConfigData: key(
    'saveDeviceManagementConfigData',
    'SAVE_DEVICE_MANAGEMENT_CONFIG_DATA',
    null as unknown,
  ),
  searchValue: key('setSearchValue', 'SET_SEARCH_VALUE', ''),
  fromScreenLoader: key('setFromScreenLoader', 'SET_FROM_SCREEN_LOADER', '' as string | undefined),
  totalDevice: key('setDeviceCount', 'SET_TOTAL_DEVICE_COUNT', 0),
};
