// The position that the request service sends. The core's requests send the one in core/phone/positionHolder.
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {createPositionHolder, type GeoPosition} from '@/trovik/core/phone/positionHolder';
import {checkLoactionEnable, getLatLong} from '@/trovik/core/phone/positions';
import {currentSession, watchCustomer} from '@/trovik/core/session';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export const servicePosition = createPositionHolder();

/**
 * Takes a new position, which the service's requests send from now on. Returns nothing after a failure, of which the
 * user has been told, and if the customer has changed meanwhile: the request that needs the position would be sent with
 * another token.
 */
export async function refreshServicePosition(signal?: AbortSignal): Promise<GeoPosition | undefined> {
  const hasCustomerChanged = watchCustomer();
  const position = await getLatLong(signal);
  if (position) servicePosition.setLocation(position);
  return hasCustomerChanged() ? undefined : position;
}

/**
 * Asks for the location services to be switched on, and returns whether they are. If they stay off, the user is told,
 * unless the session has ended during the prompt.
 */
export async function requireLocationServices(): Promise<boolean> {
  const session = currentSession();
  const isOn = (await checkLoactionEnable()) !== 'error';
  if (session.isOver) return false;
  if (!isOn) onErrorHandler({message2: OnboardingConst.LOCATION_NOT_GETING_MSG});
  return isOn;
}
