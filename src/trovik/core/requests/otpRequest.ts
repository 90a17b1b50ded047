import {getUpdatedDeviceModel, getUpdatedDeviceType} from '../session';

/** The body of a request for an OTP, for the app services. */
export const otpRequest = (mobileNo: string, deviceId: string | undefined) => ({
  mobileNo,
  deviceId,
  fcmToken: 'test',
  appVersion: '1.0',
  deviceModel: getUpdatedDeviceModel(),
  deviceType: getUpdatedDeviceType(),
  imei: deviceId,
});
