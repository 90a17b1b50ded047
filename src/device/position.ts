import Geolocation from '@react-native-community/geolocation';
import {promptForEnableLocationIfNeeded} from 'react-native-android-location-enabler';

export interface PositionOptions {
  /** How old a fix may be, and how long to wait for a new one, in milliseconds. */
  maximumAge: number;
  timeout: number;
}

/** One coarse position. Rejects with a code: 1 not permitted, 2 no provider, 3 too late. */
export const currentPosition = (options: PositionOptions): Promise<{latitude: number; longitude: number}> =>
  new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(
      ({coords: {latitude, longitude}}) => resolve({latitude, longitude}),
      reject,
      {...options, enableHighAccuracy: false},
    );
  });

/** Asks the user to switch location services on: "already-enabled", "enabled" or "refused". */
export async function switchOnLocation(interval: number): Promise<string> {
  try {
    return await promptForEnableLocationIfNeeded({interval});
  } catch (reason) {
    if ((reason as Error).message === 'ERR00') return 'refused';
    throw reason;
  }
}
