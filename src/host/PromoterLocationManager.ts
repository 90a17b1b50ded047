import {NativeModules} from 'react-native';
import {onHostEvent} from './events';

/** Starts positions in the background; they come to `onBackgroundLocation`. */
export const startBackgroundLocation = (setting: string): void =>
  NativeModules.PromoterLocationManager.startBackgroundLocation(setting);

export const stopBackgroundLocation = (): void =>
  NativeModules.PromoterLocationManager.stopBackgroundLocation();

interface Position {
  latitude: number;
  longitude: number;
}

export const onBackgroundLocation = (listener: (position: Position) => void) =>
  onHostEvent<Position>(NativeModules.PromoterLocationManager.JS_LOCATION_EVENT_NAME, position => {
    // An event without a position would tell the bank the latitude "undefined".
    if (position.latitude != null && position.longitude != null) listener(position);
  });
