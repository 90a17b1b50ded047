import Geolocation from '@react-native-community/geolocation';
import {isLocationEnabled, promptForEnableLocationIfNeeded} from 'react-native-android-location-enabler';

export interface PositionOptions {
  /** How old a known position may be, and how long to wait for a new one, in milliseconds. */
  maximumAge: number;
  timeout: number;
}

const NO_PROVIDER = 2;
const SWITCHED_OFF = 5;

/** Returns a coarse position. Rejects with a code: 1 not permitted, 2 no provider, 3 too late, 5 switched off. */
export const currentPosition = (options: PositionOptions): Promise<{latitude: number; longitude: number}> =>
  new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(
      ({coords: {latitude, longitude}}) => resolve({latitude, longitude}),
      async failure => {
        // The library has one code for "no provider" and "switched off", but the user can change only the second.
        const isOff = failure.code === NO_PROVIDER && !(await isLocationEnabled().catch(() => true));
        reject(isOff ? {...failure, code: SWITCHED_OFF} : failure);
      },
      {...options, enableHighAccuracy: false},
    );
  });

/** By then the library has answered, or shows its dialog. The app's timers pause while that is open. */
const PROMPT_DUE = 10_000;

const isSwitchedOn = () => isLocationEnabled().catch(() => false);

/** The library gave no answer: the phone lacks Google's services, and only the settings can switch location on. */
let isPromptSilent = false;

/** Asks the user to switch location services on: "already-enabled", "enabled" or "refused". */
export async function switchOnLocation(interval: number): Promise<string> {
  // On other phones the prompt always comes first, as it also offers a more exact location.
  if (isPromptSilent && (await isSwitchedOn())) return 'already-enabled';
  return new Promise((resolve, reject) => {
    const silence = setTimeout(async () => {
      isPromptSilent = true;
      resolve((await isSwitchedOn()) ? 'already-enabled' : 'refused');
    }, PROMPT_DUE);
    promptForEnableLocationIfNeeded({interval})
      .then(resolve, reason => (reason.message === 'ERR00' ? resolve('refused') : reject(reason)))
      .finally(() => clearTimeout(silence));
  });
}
