// Device data, addresses, the scanner and positions in the background.
import {DeviceEventEmitter} from 'react-native';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {currentPosition} from '../../phone/position';
import {soon} from '../soon';

export const LOCATION_EVENT = 'onBackgroundLocation';

const PAYMENT_CODE = 'upi://pay?pa=9000000101@vantor&pn=Sharma%20General%20Store';

export const location = {
  'GeoLocation.getDeviceInfo': {
    IP_ADDRESS: '192.0.2.10',
    IMEI: '350000000000017',
    OS: '14',
    API_Level: 34,
    DeviceModel: 'Sandbox One',
    Manufacturer: 'Sandbox',
    SDKVersion: 34,
  },
  'GeoLocation.getAddress': {
    address: '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India',
    pin: '110001',
    mystate: 'Delhi',
    district: 'New Delhi',
    city: 'New Delhi',
  },
  'GeoLocation.trovikStartBarcodeScan': () => {
    // The panel has many codes for sound boxes. On their screen the scanner stays open until one is chosen there.
    if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'barcodescanningwrapper') return;
    soon(() => DeviceEventEmitter.emit('onBarcodeScanResult', {status: true, data: PAYMENT_CODE}));
  },

  'PromoterLocationManager.startBackgroundLocation': () =>
    soon(() =>
      currentPosition({maximumAge: 0, timeout: 0}).then(
        fix => DeviceEventEmitter.emit(LOCATION_EVENT, fix),
        // Without a position the tracker reports nothing.
        () => undefined,
      ),
    ),
  'PromoterLocationManager.stopBackgroundLocation': undefined,

  'InternetConnectionModule.isConnected': true,
};
