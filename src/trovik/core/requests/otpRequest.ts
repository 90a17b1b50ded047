import {getUpdatedDeviceModel, getUpdatedDeviceType} from '../session';

/** What the app services ask for when they are to send an OTP. */
export const otpRequest = (mobileNo: string, deviceId: string | undefined) => ({
  mobileNo,
  deviceId,
  fcmToken: 'test',
  appVersion: '1.0',
  deviceModel: getUpdatedDeviceModel(),
  deviceType: getUpdatedDeviceType(),
  imei: deviceId,
});
