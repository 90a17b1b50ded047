// For tests of a retailer's re-KYC and shop update.

import type {StepRoute} from '@/trovik/onboarding/common/steps/steps';
import type {Replies} from '../bank/reply';
import {inRekyc, inShopUpdate} from '../roots/scenes/rekyc';
import {openScreen} from './openScreen';
import {sentIn} from './requests';
import {rest} from './user';

/**
 * Opens a step as after the accepted OTP, and lets it load. Returns a function that finds its requests by their path.
 */
export async function openRenewalStep(name: StepRoute, replies?: Replies, retailer?: string) {
  const {state, prepare} = (name.startsWith('ShopEdit') ? inShopUpdate : inRekyc)(retailer);
  const session = await openScreen(name, {state, replies, prepare});
  await rest();
  return sentIn(session);
}
