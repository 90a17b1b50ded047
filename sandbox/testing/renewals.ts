// For tests of a retailer's re-KYC and shop update.

import {store} from '../../src/trovik/core/state/store';
import type {StepRoute} from '../../src/trovik/onboarding/common/steps/steps';
import type {Replies, Reply} from '../bank/reply';
import {inRekyc, inShopUpdate} from '../roots/scenes/rekyc';
import {popup} from './network';
import {openScreen} from './openScreen';
import {rest} from './user';

/** Opens a step as after the accepted code, and lets it load. Gives what it has sent, by the end of the path. */
export async function openRenewalStep(name: StepRoute, replies?: Replies, retailer?: string) {
  const {state, prepare} = (name.startsWith('ShopEdit') ? inShopUpdate : inRekyc)(retailer);
  const {requests} = await openScreen(name, {state, replies, prepare});
  await rest();
  return (path: string) => requests.filter(request => request.path.endsWith(path));
}

/** The popup's text, or that the loader is still on. */
export const told = () => (store.getState().toggleLoader ? 'the loader is on' : popup()?.message2);

export const noEnvelope: Reply = {status: 502, body: 'Bad gateway'};
export const unauthorized: Reply = {status: 401, body: {}};
export const EXPIRED = 'Session expired. You will be navigated to Login page.';
