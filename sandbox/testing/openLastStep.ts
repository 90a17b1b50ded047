// For tests of a current account's steps from the review on.

import {navigationRef} from '@/trovik/core/navigation/openRoute';
import type {lastStepRoutes} from '@/trovik/onboarding/currentaccount/lastStepRoutes';
import {APPLICANTS} from '../bank/numbers';
import {afterDetails} from '../roots/scenes/currentAccountLastSteps';
import {openScreen, type Scene} from './openScreen';
import {isLoaderOn} from './shown';
import {pass, settle} from './user';

interface Opening extends Scene {
  applicant?: string;
  params?: object;
}

/**
 * Opens a step as after the nominee step, and lets it load. Returns a function that finds its requests by their path.
 */
export async function openLastStep(name: keyof typeof lastStepRoutes, opening: Opening = {}) {
  const {applicant = APPLICANTS.withoutFee, params, replies} = opening;
  const {state, prepare} = afterDetails(applicant, opening.state);
  const {requests} = await openScreen(name, {
    params,
    state,
    replies,
    prepare: () => prepare().then(opening.prepare),
  });
  await settle();
  return (part = '') => requests.filter(({path}) => path.includes(part));
}

/** Lets time pass second by second, because a countdown goes on only after it was rendered. */
export async function passSeconds(seconds: number): Promise<void> {
  for (let passed = 0; passed < seconds; passed++) await pass(1000);
}

/** The routes above the tabs, followed by "loader" while it is on. */
export const stack = () => [
  ...(navigationRef.getRootState()?.routes ?? []).slice(1).map(({name}) => name),
  ...(isLoaderOn() ? ['loader'] : []),
];
