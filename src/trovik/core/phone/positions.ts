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

/** What the user is shown if the phone gives no position, by the location provider's code. */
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

const TOO_LATE = 3;
const codeOf = (failure: unknown) => (failure as {code?: number} | undefined)?.code ?? 0;

/** Waits no longer than `limit`, even if the phone never answers. */
const askPhone = (limit: number, maximumAge = 10_000): Promise<GeoPosition> =>
  withLimit(currentPosition({maximumAge, timeout: limit}), limit, {code: TOO_LATE});

const findNew = () => askPhone(settings.limits.position);

async function findNewOrLast(): Promise<GeoPosition> {
  const limit = settings.limits.position;
  // 20 of the usual 30 s: outdoors GPS may need that long.
  const patience = (limit * 2) / 3;
  try {
    return await askPhone(patience);
  } catch (failure) {
    if (codeOf(failure) !== TOO_LATE) throw failure;
    return askPhone(limit - patience, Number.POSITIVE_INFINITY);
  }
}

export interface MuteSignal {
  /** Meanwhile no failure is shown: the user has left, or is busy. */
  aborted?: boolean;
  /** The user hasn't asked for the position. A time-out isn't shown then: indoors there may be none for hours. */
  inBackground?: boolean;
}

/**
 * Where the phone is now. Returns nothing after a failure, which was shown to the user if its reason is known; the
 * caller just stops then.
 */
export async function getLatLong(signal?: MuteSignal, find = findNew): Promise<GeoPosition | undefined> {
  const session = currentSession();
  const giveUp = (reason?: PositionError): undefined => {
    // Nobody waits for this position any more, or another user is signed in.
    if (session.isOver || signal?.aborted) return;
    if (reason) onErrorHandler(reason);
  };

  try {
    const [granted] = await askPermission('fineLocation');
    if (!granted) return giveUp(positionErrors[1]);
    const fix = await find();
    // The request that needs the position would now be sent in the next user's session, or in none.
    if (session.isOver) return undefined;
    // A latitude of 0 means that the provider has no position yet. That isn't worth a popup.
    if (!fix.latitude) return undefined;
    const rounded = [fix.latitude.toFixed(6), fix.longitude.toFixed(6)] as const;
    if (isLatLongNotNegative(...rounded) && isLatLongNotOutOfRangeIndia(...rounded)) return fix;
    return giveUp({message2: MessageConst.INVALID_LOCATION});
  } catch (failure) {
    const code = codeOf(failure);
    return code === TOO_LATE && signal?.inBackground ? undefined : giveUp(positionErrors[code]);
  }
}

/**
 * Finds the phone's position and stores it for all later requests. Returns nothing after a failure, like `getLatLong`.
 */
export async function refreshLocation(signal?: MuteSignal, find = findNew): Promise<GeoPosition | undefined> {
  const position = await getLatLong(signal, find);
  if (position) setLocation(position);
  return position;
}

/** The same for what doesn't depend on the place: if no new position comes, the phone's last one will do. */
export const refreshLocationOrUseLast = (signal?: MuteSignal) => refreshLocation(signal, findNewOrLast);

/** Asks the user to switch location on. Returns the last known position, or "error" if location stays off. */
export async function checkLoactionEnable(): Promise<GeoPosition | null | 'error'> {
  const answer = await switchOnLocation(10000).catch(() => 'failed');
  return ['already-enabled', 'enabled'].includes(answer) ? getLocation() : 'error';
}

/** The address at a position. If the host doesn't find one, the record is empty. */
export async function getAddress(latitude: number, longitude: number): Promise<NativeAddress> {
  return (await askHostForAddress(latitude, longitude).catch(() => undefined)) ?? {};
}

/** The address where the phone is now, or nothing if it isn't found. */
export async function getAdressFromLatLong(): Promise<{address?: string; pincode?: string} | undefined> {
  const fix = await getLatLong();
  if (!fix) return undefined;
  const found = await askHostForAddress(fix.latitude, fix.longitude).catch(() => undefined);
  if (found) return {address: found.address, pincode: found.pin};
  dispatch.toggleLoader(false);
  return undefined;
}

export function openMapApp(latitude: number, longitude: number): void {
  const point = `${latitude},${longitude}`;
  void openLink(`geo:0,0?q=${point}(${point})`);
}

let stopListening: (() => void) | undefined;

/** Starts the host's background positions and returns the first. An earlier `onPosition` isn't called any more. */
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
