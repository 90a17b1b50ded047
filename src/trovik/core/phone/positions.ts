import {openAppSettings, openLink} from '@/device/links';
import {askPermission} from '@/device/permissions';
import {currentPosition, switchOnLocation} from '@/device/position';
import {withLimit} from '@/host/askHost';
import {getAddress as askHostForAddress, type NativeAddress} from '@/host/GeoLocation';
import {
  onBackgroundLocation,
  startBackgroundLocation,
  stopBackgroundLocation,
} from '@/host/PromoterLocationManager';
import {settings} from '@/settings';
import {track} from '@/shared/track';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {currentSession} from '../session';
import {dispatch} from '../state/store';
import {type GeoPosition, getLocation, setLocation} from './positionHolder';

type Coordinate = number | string;

const isLatLongNotNegative = (latitude: Coordinate, longitude: Coordinate) =>
  Number(latitude) > 0 && Number(longitude) > 0;

const isLatLongNotOutOfRangeIndia = (latitude: Coordinate, longitude: Coordinate) =>
  Number(latitude) >= 8.0983 &&
  Number(latitude) <= 37.0997 &&
  Number(longitude) >= 68.1868 &&
  Number(longitude) <= 97.4025;

interface PositionError {
  message2: string;
  callbackfn?: () => void;
}

/** What the user is told when the phone gives no position, by the provider's code. */
const positionErrors: Record<number, PositionError | undefined> = {
  1: {message2: 'Please provide location permission', callbackfn: openAppSettings},
  2: {message2: 'Location provider not available'},
  3: {message2: 'Location request timed out'},
  4: {message2: 'Google play service is not installed or has an older version'},
  5: {
    message2: 'Location service is not enabled or location mode is not appropriate for the current request',
    callbackfn: checkLoactionEnable,
  },
  [-1]: {message2: 'Library crashed for some reason '},
};

const loaderOff = () => dispatch.toggleLoader(false);

/** Whoever asked no longer waits, or can't be told of a failure now. */
export type Unheard = Pick<AbortSignal, 'aborted'>;

/** Where the phone is now, or nothing once the user has been told why not: then the caller simply stops. */
export async function getLatLong(signal?: Unheard): Promise<GeoPosition | undefined> {
  const session = currentSession();
  const giveUp = (reason?: PositionError): undefined => {
    // The next user has no part in it, nor has one who no longer waits for it.
    if (session.isOver || signal?.aborted) return;
    if (reason) onErrorHandler(reason);
    else loaderOff();
  };

  try {
    const [granted] = await askPermission('fineLocation');
    if (!granted) return giveUp(positionErrors[1]);
    const {position: limit} = settings.limits;
    const fix = await withLimit(currentPosition({maximumAge: 10000, timeout: limit}), limit, {code: 3});
    // What has waited for it would be sent without a session, or in the next user's.
    if (session.isOver) return undefined;
    // The provider's way of saying that it knows nothing yet: no reason to alarm the user.
    if (!fix.latitude) return giveUp();
    const rounded = [fix.latitude.toFixed(6), fix.longitude.toFixed(6)] as const;
    if (isLatLongNotNegative(...rounded) && isLatLongNotOutOfRangeIndia(...rounded)) return fix;
    return giveUp({message2: MessageConst.INVALID_LOCATION});
  } catch (failure) {
    return giveUp(positionErrors[(failure as {code?: number})?.code ?? 0]);
  }
}

/** Takes a new position, which requests tell from now on; gives nothing once the user has been told why not. */
export async function refreshLocation(signal?: Unheard): Promise<GeoPosition | undefined> {
  const position = await getLatLong(signal);
  if (position) setLocation(position);
  return position;
}

/** Asks for location services: "error" when they stay off or the prompt can't be shown, else the held position. */
export async function checkLoactionEnable(): Promise<GeoPosition | null | 'error'> {
  const answer = await switchOnLocation(10000).catch(() => 'failed');
  return ['already-enabled', 'enabled'].includes(answer) ? getLocation() : 'error';
}

/** Where a position is; an empty record when the host can't tell, so that nobody waits for it. */
export async function getAddress(latitude: number, longitude: number): Promise<NativeAddress> {
  return (await askHostForAddress(latitude, longitude).catch(() => undefined)) ?? {};
}

/** Where the phone is now, or nothing when the host can't tell. */
export async function getAdressFromLatLong(): Promise<{address?: string; pincode?: string} | undefined> {
  const fix = await getLatLong();
  if (!fix) return undefined;
  const found = await askHostForAddress(fix.latitude, fix.longitude).catch(() => undefined);
  if (found) return {address: found.address, pincode: found.pin};
  loaderOff();
  return undefined;
}

export function openMapApp(latitude: number, longitude: number): void {
  const point = `${latitude},${longitude}`;
  void openLink(`geo:0,0?q=${point}(${point})`);
}

let stopListening: (() => void) | undefined;

/** Starts the host's background positions; gives the first one. Earlier listeners hear no more. */
export function enableBackgroundLocationTracking(
  setting: string,
  onPosition?: (position: GeoPosition) => void,
): Promise<GeoPosition> {
  return new Promise((resolve, reject) => {
    try {
      stopListening?.();
      stopListening = onBackgroundLocation(position => {
        onPosition?.(position);
        resolve(position);
      });
      startBackgroundLocation(setting);
    } catch (failure) {
      track(EventConst.TVK_BG_LOC_TRACKING_ENABLING_FAILED);
      reject(failure);
    }
  });
}

export function disableBackgroundLocationTracking(): void {
  track(EventConst.TVK_BG_LOC_TRACKING_DISABLED);
  stopListening?.();
  stopListening = undefined;
  try {
    stopBackgroundLocation();
  } catch {
    track(EventConst.TVK_BG_LOC_TRACKING_DISABLING_FAILED);
  }
}
