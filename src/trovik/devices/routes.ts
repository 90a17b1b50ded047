import type {Routes} from '../core/navigation/routeTypes';
import type {DevicesTab} from '../core/state/areas/devices';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    devicemanagementwrapper: {configApiData: unknown};
    barcodescanningwrapper: undefined;
    MyOrders: undefined;
    MyDevices: {tabValue?: DevicesTab; fromScreen?: string} | undefined;
    MyTeamDevices: undefined;
    UsersDevicesListScreen: undefined;
  }
}

export const deviceRoutes = {
  devicemanagementwrapper: {header: 'feature', title: 'Device Management'},
  barcodescanningwrapper: {header: 'scanner', title: 'Add new device/Scan to add'},
  MyOrders: {header: 'feature', title: 'Device Management'},
  MyDevices: {header: 'feature', title: 'Device Management'},
  MyTeamDevices: {header: 'none'},
  UsersDevicesListScreen: {header: 'none'},
} satisfies Routes;
