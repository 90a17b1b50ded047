// For tests of the distributor's steps.

import type {StepRoute} from '@/trovik/onboarding/common/steps/steps';
import {DISTRIBUTORS} from '../bank/numbers';
import {afterOtp} from '../roots/scenes/distributor';
import {openScreen, type Scene} from './openScreen';
import {sentIn} from './requests';
import {pass, pressTwice, settle} from './user';

interface Opening extends Pick<Scene, 'replies' | 'state'> {
  /** The distributor's number. */
  distributor?: string;
  fromScreen?: string;
}

/**
 * Opens a step as after the accepted OTP, and lets it load. Returns a function that finds its requests by their path.
 */
export async function openDistributorStep(name: StepRoute, opening: Opening = {}) {
  const {distributor = DISTRIBUTORS.new, fromScreen = 'distributorOnb', replies} = opening;
  const {state, prepare} = afterOtp(distributor);
  const session = await openScreen(name, {
    params: {fromScreen},
    state: {...state, ...opening.state},
    replies,
    prepare,
  });
  await settle();
  return sentIn(session);
}

/** Presses twice, like an impatient user, and waits until the time limits of host and bank are over. */
export async function pressTwiceAndWait(control: string): Promise<void> {
  await pressTwice(control);
  await pass(11_000);
}
