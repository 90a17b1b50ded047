// When each step of the dashboard opens, and what the popup says if it doesn't.
import type {StepKey} from '@/trovik/core/state/areas/distributor';
import {AppStates, type Step} from '@/trovik/onboarding/common/steps/steps';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {STEPS, stepKeys} from '../stepRouting';

const {PENDING, PENDING_LOCKED, COMPLETED, COMPLETED_LOCKED} = AppStates;

const isToDo = (state?: string) => state === PENDING || state === PENDING_LOCKED;
const isDone = (state?: string) => state === COMPLETED || state === COMPLETED_LOCKED;

function refusalFor(state?: string) {
  if (state === COMPLETED_LOCKED) return {message2: OnboardingConst.STEP_CANNOT_BE_EDITED};
  if (state === PENDING_LOCKED) return {message2: OnboardingConst.COMPLETE_PREVIOUS_STEPS};
  return undefined;
}

type Rule = Pick<Step<StepKey>, 'opens' | 'refusal'>;

const usualRule: Rule = {opens: own => own === PENDING || own === COMPLETED, refusal: refusalFor};

const ownRules: Partial<Record<StepKey, Partial<Rule>>> = {
  poi: {opens: isToDo},
  kua: {opens: (own, {poi}) => isDone(poi) && isToDo(own), refusal: (_, {poi}) => refusalFor(poi)},
  profile: {opens: (own, {kua}) => own !== COMPLETED_LOCKED && isDone(kua)},
};

export const dashboardSteps = (isRekyc: boolean): Step<StepKey>[] =>
  stepKeys(isRekyc).map(key => ({key, ...STEPS[key], ...usualRule, ...ownRules[key]}));
