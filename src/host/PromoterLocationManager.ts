import {NativeModules} from 'react-native';
import {onHostEvent} from './events';

/** Starts to measure positions in the background. `onBackgroundLocation` gets them. */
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
    // Otherwise an event without a position would send the latitude "undefined" to the bank.
    if (position.latitude != null && position.longitude != null) listener(position);
  });
