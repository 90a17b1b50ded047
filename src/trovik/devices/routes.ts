import type {Routes} from '@/trovik/core/navigation/routeTypes';
import type {DeviceManagementConfig, DevicesTab} from '@/trovik/core/state/areas/devices';
import {DeviceManagementWrapper} from './DeviceManagementWrapper';
import {MyTeamDevices} from './inventory/MyTeamDevices';
import type {RoleListParams} from './inventory/roleList';
import {UsersDevicesListScreen} from './inventory/UsersDevicesListScreen';
import {MyDevices} from './myDevices/MyDevices';
import {MyOrders} from './orders/MyOrders';
import {BarcodeScanningWrapper} from './scanner/BarcodeScanningWrapper';
import type {ScanPurpose} from './scanner/scanPurpose';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    devicemanagementwrapper: {configApiData: DeviceManagementConfig} | undefined;
    barcodescanningwrapper: ScanPurpose;
    MyOrders: undefined;
    /** With `fromScreen` "teamDetails" it lists the devices of the team member who is being viewed. */
    MyDevices: {tabValue?: DevicesTab; fromScreen?: string} | undefined;
    MyTeamDevices: undefined;
    UsersDevicesListScreen: RoleListParams;
  }
}

export const deviceRoutes = {
  devicemanagementwrapper: {
    header: 'feature',
    title: 'Device Management',
    screen: () => DeviceManagementWrapper,
  },
  barcodescanningwrapper: {
    header: 'scanner',
    title: 'Add new device/Scan to add',
    screen: () => BarcodeScanningWrapper,
  },
  MyOrders: {header: 'feature', title: 'Device Management', screen: () => MyOrders},
  MyDevices: {header: 'feature', title: 'Device Management', screen: () => MyDevices},
  MyTeamDevices: {header: 'none', screen: () => MyTeamDevices},
  UsersDevicesListScreen: {header: 'none', screen: () => UsersDevicesListScreen},
} satisfies Routes;
