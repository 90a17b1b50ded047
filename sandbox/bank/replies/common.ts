// Replies that several features need.
import {bankDirectory} from '../bankDirectory';
import {outletSummary} from '../outletSummary';
import {ok, type Replies, refuse} from '../reply';
import {picture} from '../samplePictures';
import {reporteesOf} from '../staff';

/** Any other PIN code is in New Delhi, but one that begins with 9 is unknown. */
const places: Record<string, object> = {
  400001: {circle: 'Mumbai', state: 'Maharashtra', city: 'Mumbai'},
  560001: {circle: 'Karnataka', state: 'Karnataka', city: 'Bengaluru'},
};

/**
 * A PIN code is tested for its first digit before the table is read, so 400001 gives Mumbai,
 * 110001 falls back to New Delhi, and anything from 9 on is refused. The verification tokens and
 * file ids are numbered by the count of the session's requests, which sets them apart as long as
 * that count grows. Of the reply on reportees only the total is looked up; the devices are fixed.
 * In the device settings, menuList and imageUrl are present on some entries only, the menu ids
 * aren't in numeric order, and rejectReasons is one string that separates its reasons by commas.
 */
export const common: Replies = {
  '/api/v1/pincodes/{pin}': ({at: {pin}}) =>
    pin.startsWith('9')
      ? refuse('This PIN code is not known.')
      : ok(places[pin] ?? {circle: 'Delhi', state: 'Delhi', city: 'New Delhi'}),

  ...bankDirectory,

  // The onboarding flows' OTP, and their uploads.
  '/v2/otp/send': (_, {requests}) => ok({verificationToken: `otp-${requests.length}`}),
  '/api/v1/files': (_, {requests}) => ok({fileRequestId: `file-${requests.length}`}),

  '/app-services/v1/fetch-outlet-summary': outletSummary,

  '/app-services/v1/fetch/directReoprteeCount': ({body: {searchedMobileNo}}) =>
    ok({totalReporteeCount: reporteesOf(searchedMobileNo).length, devices: 45}),

  // The settings of device management; the sign-in gets its payload key here.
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
      {menuId: 'M04', menuName: 'Service Requests', imageUrl: picture('Service')},
      {menuId: 'M03', menuName: 'Add New Device'},
    ],
    deviceSkuList: [
      {deviceType: 'Sound Box', skuCode: 'SB-1'},
      {deviceType: 'Sound Box 4G', skuCode: 'SB-4G'},
    ],
    deviceActionLists: ['Redeploy', 'Repair'],
    metaDataList: [
      {
        rejectReasons:
          'Soundbox is faulty, Few Sound box are missing in Super box, Super box is not received, Packaging is damaged, Other',
      },
    ],
  }),
};
