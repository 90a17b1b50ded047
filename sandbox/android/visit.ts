import {navigationRef as tilloraNavigation} from '@/currentaccount/navigationRef';
import {navigationRef as trovikNavigation} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {newSession} from '../bank/session';
import {answer, forget} from '../host/answers';
import {routeOf, type TrovikScene} from '../roots/scene';
import {allWays, openInTillora} from '../roots/tillora';
import {openInTrovik, resetTrovik} from '../roots/trovik';
import {bank} from './bank';
import type {Phone} from './phone';

/** Milliseconds, long enough for a screen's requests and animations. */
export const SETTLING = 3000;

const settle = () => new Promise<void>(resolve => setTimeout(resolve, SETTLING));

export interface Visit extends TrovikScene {
  /** A way into the other root, by its name in `sandbox/roots/scenes`. */
  way?: string;
}

/**
 * Starts a root anew and opens a route with its sample scene, as the preview does; `own` replaces parts of the scene.
 * Load this file with the phone's `load`.
 */
export async function visit(phone: Phone, name: string, {way, ...own}: Visit = {}): Promise<void> {
  if (way) {
    const {answers = {}, screenName, screenData} = allWays()[way];
    for (const [operation, value] of Object.entries(answers)) answer(operation, value);
    bank.whoIsSignedIn = () => undefined;
    phone.start('tillora', {screenName, screenData});
    await phone.finish(openInTillora({screenName}, name, own.params));
  } else {
    bank.whoIsSignedIn = () => store.getState().userDetails?.mobileNo;
    phone.start('trovik');
    await phone.finish(openInTrovik(name, own, settle));
  }
  const shown = () => (way ? tilloraNavigation : trovikNavigation).getCurrentRoute()?.name;
  // A screen may open the next one by itself, so it is enough that it was shown.
  await phone.until(() => shown() === routeOf(name));
  await phone.wait(SETTLING);
}

/** Closes the app and forgets all that it left, so that the phone can be used for another visit. */
export async function leave(phone: Phone): Promise<void> {
  phone.close();
  await phone.wait(0);
  resetTrovik();
  forget();
  bank.session = newSession();
}
