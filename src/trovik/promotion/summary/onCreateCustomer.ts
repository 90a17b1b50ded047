import {track} from '../../../shared/track';
import {frameLife} from '../../core/frameLife';
import {openRoute} from '../../core/navigation/openRoute';
import {onErrorHandler} from '../../core/overlays/onErrorHandler';
import {underLoader} from '../../core/overlays/underLoader';
import {getLatLong} from '../../core/phone/positions';
import {tellFailure} from '../../core/requests/onboardingRequests';
import {EventConst} from '../../texts/EventConst';
import {enterRegistration} from '../application';
import {oneAtATime} from '../oneAtATime';
import {awaitFseState, FseState} from '../service/awaitFseState';
import type {Place} from '../useCurrentPlace';
import {createCustomer} from './customerRequests';

/** Sends what has been reviewed; once the server has made a customer of it, the authentication opens. */
export const onCreateCustomer = oneAtATime(async (place: Place) => {
  const life = frameLife();
  enterRegistration();
  track(EventConst.CLICK_FSE_I_HAVE_REVIEWED_BTN);
  const ending = await underLoader(async () => {
    const position = await getLatLong(life);
    if (!position || life.aborted || !(await createCustomer(place, position))) return undefined;
    return awaitFseState({target: FseState.CUSTOMER_CREATED, life});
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
