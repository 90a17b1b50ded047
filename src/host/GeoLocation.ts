import {NativeModules} from 'react-native';
import {askHost} from './askHost';
import {onHostEvent} from './events';

export interface NativeDeviceInfo {
  IP_ADDRESS: string;
  IMEI: string;
  OS: string;
  API_Level: string | number;
  DeviceModel: string;
  Manufacturer: string;
  SDKVersion: string | number;
}

export interface NativeAddress {
  address?: string;
  pin?: string;
  mystate?: string;
  district?: string;
  city?: string;
  country?: string;
}

/** `status` is true if a code was read; `data` is its text. */
export interface ScanResult {
  status: boolean;
  data?: string;
  /** The user left the scanner with the back key. */
  backPressed?: boolean;
}

export const getDeviceInfo = () =>
  askHost<NativeDeviceInfo | undefined>(answer => NativeModules.GeoLocation.getDeviceInfo(answer));

export const getAddress = (latitude: number, longitude: number) =>
  askHost<NativeAddress | undefined>(answer =>
    NativeModules.GeoLocation.getAddress(latitude, longitude, answer),
  );

/** Opens the host's scanner; the result comes to `onBarcodeScanResult`. */
export const trovikStartBarcodeScan = (): void => NativeModules.GeoLocation.trovikStartBarcodeScan();

/** Listen only while the screen is in front: otherwise screens beneath it get the result too. */
export const onBarcodeScanResult = (listener: (result: ScanResult) => void) =>
  onHostEvent('onBarcodeScanResult', listener);
