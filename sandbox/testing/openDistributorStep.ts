// For tests of the distributor's steps.
import {navigationRef} from '../../src/trovik/core/navigation/openRoute';
import {store} from '../../src/trovik/core/state/store';
import type {StepRoute} from '../../src/trovik/onboarding/common/steps/steps';
import type {Reply} from '../bank/reply';
import {calls} from '../host/answers';
import {afterOtp} from '../roots/scenes/distributor';
import {popup} from './network';
import {openScreen, type Scene} from './openScreen';
import {pass, press, pressTwice, settle} from './user';

interface Opening extends Pick<Scene, 'replies' | 'state'> {
  /** The distributor's number. */
  distributor?: string;
  fromScreen?: string;
}

/** Opens a step as after the accepted OTP, and lets it load. Gives what it has sent, by the end of the path. */
export async function openDistributorStep(name: StepRoute, opening: Opening = {}) {
  const {distributor = '9000000201', fromScreen = 'distributorOnb', replies} = opening;
  const {state, prepare} = afterOtp(distributor);
  const {requests} = await openScreen(name, {
    params: {fromScreen},
    state: {...state, ...opening.state},
    replies,
    prepare,
  });
  await settle();
  return (path: string) => requests.filter(request => request.path.endsWith(path));
}

export const shownRoute = () => navigationRef.getCurrentRoute()?.name;

export const toasts = () => calls.filter(({name}) => name === 'device.toast').map(({args}) => args[0]);

/** With an impatient thumb, and until the host's and the bank's time is up. */
export async function pressAndWait(control: string): Promise<void> {
  await pressTwice(control);
  await pass(11_000);
}

/** The popup says this, or there is none; the loader is off. Then it is closed. */
export async function expectPopup(text: string | undefined): Promise<void> {
  expect([popup()?.message2, store.getState().toggleLoader]).toEqual([text, false]);
  if (text) await press('Ok');
  await settle();
}

export const SESSION_EXPIRED = 'Session expired. You will be navigated to Login page.';

export const expired: Reply = {status: 401, body: ''};

/** A gateway's page in place of the service's reply. */
export const lost: Reply = {status: 502, body: 'Bad Gateway'};
