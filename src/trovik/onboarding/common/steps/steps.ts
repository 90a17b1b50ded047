// The rows of a step dashboard: their states, and what a press on one does.
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {RouteTaking} from '@/trovik/core/navigation/routeTypes';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {isAnswered, type ToldOutcome} from '@/trovik/core/requests/outcome';
import type {ErrorInfo} from '@/trovik/core/state/areas/overlays';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {showSomethingWentWrong} from '../service/runRequest';

export type StepRoute = RouteTaking<{fromScreen: string}>;

export const AppStates = {
  PENDING: text.PENDING,
  PENDING_CRM: 'PENDING_CRM',
  PENDING_LOCKED: text.PENDING_LOCKED,
  COMPLETED: text.COMPLETED,
  COMPLETED_LOCKED: text.COMPLETED_LOCKED,
} as const;

/** The server's state of each step of an application. */
export type StepStates<Key extends string> = Partial<Record<Key, string>>;

export type StatesReply = Record<string, {status?: string} | null | undefined>;

/** The bank's answer to a dashboard. The states are missing if it has refused, or left out a step. */
export interface StatesAnswer<States> {
  states?: States;
}

/** `fields` has the name of each step's field in the reply. Returns nothing if the bank hasn't answered. */
export function statesIn<Key extends string>(
  outcome: ToldOutcome<StatesReply | undefined>,
  fields: [step: Key, field: string][],
): StatesAnswer<StepStates<Key>> | undefined {
  if (!isAnswered(outcome)) return undefined;
  if (outcome.end !== 'accepted') return {};
  const reply = outcome.value ?? {};
  if (fields.some(([, field]) => !reply[field])) {
    showSomethingWentWrong();
    return {};
  }
  const states = fields.map(([step, field]) => [step, reply[field]?.status]);
  return {states: Object.fromEntries(states) as StepStates<Key>};
}

/** What a dashboard shows until its states have been read. */
export const allPending = <Key extends string>(steps: readonly Step<Key>[]) =>
  Object.fromEntries(steps.map(({key}) => [key, AppStates.PENDING])) as StepStates<Key>;

/** A row of a step dashboard. */
export interface Step<Key extends string> {
  key: Key;
  title: string;
  /** Missing for a step that only shows its state. */
  route?: StepRoute;
  opens: (own: string | undefined, all: StepStates<Key>) => boolean;
  /** The popup if the step doesn't open. Nothing: there is no popup. */
  refusal: (
    own: string | undefined,
    all: StepStates<Key>,
  ) => Pick<ErrorInfo, 'message2' | 'type'> | undefined;
}

export function pressStep<Key extends string>(
  step: Step<Key>,
  states: StepStates<Key>,
  fromScreen: string,
): void {
  const own = states[step.key];
  if (step.opens(own, states)) {
    if (step.route) openRoute(step.route, {fromScreen});
  } else {
    const refusal = step.refusal(own, states);
    if (refusal) onErrorHandler(refusal);
  }
}
