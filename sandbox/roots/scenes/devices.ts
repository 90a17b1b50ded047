import type {DeviceManagementConfig} from '@/trovik/core/state/areas/devices';
import {type FieldAppState, initialState} from '@/trovik/core/state/state';
import type {deviceRoutes} from '@/trovik/devices/routes';
import {AGENTS} from '../../bank/numbers';
import {replyTo, type Scenes} from '../scene';

/** The state after a press on the home's tile. */
export const configured = {
  fetchDeviceManagementConfigData: replyTo<{data: DeviceManagementConfig}>(
    '/device-lifecycle-service/v1/devices/config',
  ).data,
};

/** The state when the devices are opened from a team member's details. */
export const viewingMember: Partial<FieldAppState> = {
  ...configured,
  teamSection: {
    ...initialState.teamSection,
    searchDataTable: [
      {userName: 'Venkata Subramanian Iyer', userType: 'PR', userNo: AGENTS.ofRetailersAndMerchants},
    ],
  },
  totalDevice: 44,
};

export const devices: Scenes<typeof deviceRoutes> = {
  devicemanagementwrapper: {state: configured},
  barcodescanningwrapper: {state: configured, params: {fromScreen: 'DeviceManagementWrapper'}},
  MyOrders: {state: configured},
  MyDevices: {state: configured},
  'MyDevices:returned': {state: configured, params: {tabValue: 'Returned Devices'}},
  'MyDevices:member': {state: viewingMember, params: {fromScreen: 'teamDetails'}},
  MyTeamDevices: {},
  UsersDevicesListScreen: {
    params: {
      item: {role: 'Promoter'},
      selectedDevices: 'Inventory Devices',
      cardType: 'View by users',
      roleData: [
        {role: 'Team Leader', deviceCount: 130},
        {role: 'Promoter', deviceCount: 150},
        {role: 'Business Development Executive', deviceCount: 24},
      ],
      userData: {
        name: 'Asha Verma',
        designation: 'Team Leader',
        shortDesignation: 'TL',
        selfDeviceCount: 130,
      },
    },
  },
};
