// Device management. The sign-in gets its payload key here.
import {ok, type Replies} from './reply';

/**
 * The key is sent in Base64, so its reader has to decode it before use. It is the same in every
 * session. Only the first menu has entries below it, so menuList can be absent. The reject reasons
 * are one string, separated by commas.
 */
export const devices: Replies = {
  '/device-lifecycle-service/v1/devices/config': ok({
    decryptionKey: btoa('sandbox-payload-key'),
    deviceTypeList: [
      {
        menuId: 'M01',
        menuName: 'Devices',
        menuList: [
          {menuId: 'SM01', menuName: 'My Devices'},
          {menuId: 'SM02', menuName: 'My Team Devices'},
          {menuId: 'SM03', menuName: 'Device History'},
        ],
      },
      {menuId: 'M02', menuName: 'My Orders'},
      {menuId: 'M03', menuName: 'Add New Device'},
    ],
    deviceSkuList: [
      {deviceType: 'Sound Box', skuCode: 'SB-1'},
      {deviceType: 'Sound Box 4G', skuCode: 'SB-4G'},
    ],
    deviceActionLists: ['Repair', 'Return'],
    metaDataList: [{rejectReasons: 'Damaged box, Wrong quantity, Wrong item'}],
  }),
};
