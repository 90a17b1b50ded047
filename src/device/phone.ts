import {Platform} from 'react-native';
import DeviceInfo from 'react-native-device-info';

export const versionName = DeviceInfo.getVersion();
export const versionCode = DeviceInfo.getBuildNumber();
export const applicationId = DeviceInfo.getBundleId();
export const model = DeviceInfo.getModel();
export const brand = DeviceInfo.getBrand();
export const deviceId = DeviceInfo.getDeviceId();
/** "Handset", "Tablet" ... */
export const deviceType: string = DeviceInfo.getDeviceType();
export const apiLevel = Number(Platform.Version);
