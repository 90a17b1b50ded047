// The position that the request service sends. The core's requests have a holder of their own.
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {createPositionHolder, type GeoPosition} from '@/trovik/core/phone/positionHolder';
import {checkLoactionEnable, getLatLong} from '@/trovik/core/phone/positions';
import {currentSession} from '@/trovik/core/session';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export const servicePosition = createPositionHolder();

/** Takes a new position for the service's requests; gives nothing once the user has been told why not. */
export async function refreshServicePosition(signal?: AbortSignal): Promise<GeoPosition | undefined> {
  const position = await getLatLong(signal);
  if (position) servicePosition.setLocation(position);
  return position;
}

/** Has the location services switched on; if they stay off, the user is told. The prompt may outlast the session. */
export async function requireLocationServices(): Promise<boolean> {
  const session = currentSession();
  const isOn = (await checkLoactionEnable()) !== 'error';
  if (session.isOver) return false;
  if (!isOn) onErrorHandler({message2: OnboardingConst.LOCATION_NOT_GETING_MSG});
  return isOn;
}
