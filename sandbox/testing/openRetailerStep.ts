// For tests of a retailer's onboarding.

import type {StepRoute} from '@/trovik/onboarding/common/steps/steps';
import {ok} from '../bank/reply';
import {applying} from '../roots/scenes/retailer';
import {openScreen, type Scene} from './openScreen';
import {sentIn} from './requests';
import {pass, pressTwice, rest, settle} from './user';

export const STATE = '/state/phone';

/**
 * Opens a step as after the accepted OTP, and lets it load. Returns a function that finds its requests by their path.
 */
export async function openRetailerStep(
  name: StepRoute,
  mobileNo: string,
  own: Pick<Scene, 'replies' | 'state'> = {},
) {
  const {state, prepare} = applying(mobileNo, own.state);
  // The home asks for its switches when it opens.
  const body = {
    isPanMandatoryRetOnb: state.isPanMandatoryRetOnb,
    shop_photo_automation_enable: state.isShopPhotoAutomationEnable,
  };
  const session = await openScreen(name, {
    params: {fromScreen: 'RetailerOnboardingDashboard'},
    state,
    replies: {'/featurecontrol': {body}, ...own.replies},
    prepare: () => Promise.all([prepare(), settle()]),
  });
  await settle();
  return sentIn(session);
}

export const atState = (appState: number, more?: object) => ok({appState: String(appState), ...more});

/** Presses twice, like an impatient user, and gives the bank time to answer. */
export async function submit(button = 'Proceed', ms = 3000): Promise<void> {
  await pressTwice(button);
  await pass(ms);
  await rest(200);
}
