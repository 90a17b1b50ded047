import {NativeModules} from 'react-native';
import {onHostEvent} from './events';

/** Starts positions in the background; they come to `onBackgroundLocation`. */
export const startBackgroundLocation = (setting: string): void =>
  NativeModules.PromoterLocationManager.startBackgroundLocation(setting);

export const stopBackgroundLocation = (): void =>
  NativeModules.PromoterLocationManager.stopBackgroundLocation();

export const onBackgroundLocation = (listener: (position: {latitude: number; longitude: number}) => void) =>
  onHostEvent(NativeModules.PromoterLocationManager.JS_LOCATION_EVENT_NAME, listener);
