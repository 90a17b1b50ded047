import {track} from '@/shared/track';
import {frameLife} from '@/trovik/core/frameLife';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {oneAtATime} from '@/trovik/core/oneAtATime';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {getLatLong} from '@/trovik/core/phone/positions';
import {tellFailure} from '@/trovik/core/requests/parallelRequests';
import {EventConst} from '@/trovik/texts/EventConst';
import {enterRegistration} from '../application';
import type {Place} from '../place';
import {awaitFseState, FseState, readFseState, type WaitEnd} from '../service/awaitFseState';
import {type CustomerCreation, createCustomer} from './customerRequests';

/**
 * Looks for the customer of an earlier attempt. Returns nothing if there was none, or if the server has no customer.
 */
async function findCustomer(
  {mayHaveWorked}: CustomerCreation,
  signal: AbortSignal,
): Promise<WaitEnd | undefined> {
  if (!mayHaveWorked) return undefined;
  const reading = await readFseState(signal);
  if (reading.end !== 'accepted') return reading;
  const state = reading.value;
  return state.appState === FseState.CUSTOMER_CREATED ? {end: 'reached', state} : undefined;
}

/** Sends what has been reviewed. When the server has created the customer, the authentication opens. */
export const onCreateCustomer = oneAtATime(async (place: Place, creation: CustomerCreation) => {
  const life = frameLife();
  enterRegistration();
  track(EventConst.CLICK_FSE_I_HAVE_REVIEWED_BTN);
  const ending = await underLoader(async () => {
    const found = await findCustomer(creation, life);
    if (found) return found;
    const position = await getLatLong(life);
    if (!position || life.aborted || !(await createCustomer(place, position, creation))) return undefined;
    return awaitFseState({target: FseState.CUSTOMER_CREATED, signal: life});
  }, life);

  if (!ending) return;
  if (ending.end === 'reached') {
    openRoute('FseAuthentication');
    track(EventConst.VIEW_FSE_AUTHENTICATION_SCREEN);
  } else if ('state' in ending) {
    onErrorHandler({message2: ending.message});
  } else {
    tellFailure(ending);
  }
});
