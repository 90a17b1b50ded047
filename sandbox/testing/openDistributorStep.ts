// For tests of the distributor's steps.
import {navigationRef} from '../../src/trovik/core/navigation/openRoute';
import type {StepRoute} from '../../src/trovik/onboarding/common/steps/steps';
import {calls} from '../host/answers';
import {afterOtp} from '../roots/scenes/distributor';
import {openScreen, type Scene} from './openScreen';
import {settle} from './user';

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
