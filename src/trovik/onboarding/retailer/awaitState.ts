// After each save the server moves the application to its next state. The step waits for that.
import type {Headers} from '@/shared/requests/http';
import {poll} from '@/shared/requests/poll';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {ToldOutcome} from '@/trovik/core/requests/outcome';
import {
  type Check,
  hasPassed,
  type OnboardingAppState,
} from '@/trovik/onboarding/common/application/applicationState';
import {readAppState} from './retailerRequests';

export interface StateCheck {
  /** Returns the check from the reply. Nothing: the server has not made it yet. */
  of: (state: OnboardingAppState) => Check | null | undefined;
  /** Another status that passes, besides "SUCCESS". */
  alsoPasses?: string;
  /** If this check fails, the application has ended: the popup's button opens the home. */
  leadsHome?: boolean;
}

export interface Wait {
  isReached: (appState: number, state: OnboardingAppState) => boolean;
  /** In this order: the first check that has failed ends the wait, and its message is shown. */
  checks?: readonly StateCheck[];
  /** Returns the popup's text if the last reply decides nothing either. Missing: the user isn't told. */
  giveUp?: (last: OnboardingAppState) => string;
  /** How many replies to wait for. Missing: 20. */
  limit?: number;
  headers?: Headers;
  onReply?: (state: OnboardingAppState) => void;
}

/** If `reached` is missing, the user has been told why, or has left. */
interface WaitEnd {
  /** "lost": a read has got no answer. "undecided": the server has answered every read, but has decided nothing. */
  end: ToldOutcome['end'] | 'undecided';
  reached?: OnboardingAppState;
  hasFailedCheck?: boolean;
}

function tellFailedCheck(checks: readonly StateCheck[], state: OnboardingAppState): WaitEnd | undefined {
  for (const {of, alsoPasses, leadsHome} of checks) {
    const check = of(state);
    if (!check || hasPassed(check) || (alsoPasses && check.status === alsoPasses)) continue;
    onErrorHandler({
      message2: check.message,
      callbackfn: leadsHome ? () => openRoute('Dashboard') : undefined,
    });
    return {end: 'refused', hasFailedCheck: true};
  }
  return undefined;
}

export async function awaitState(wait: Wait, signal: AbortSignal): Promise<WaitEnd> {
  const {isReached, checks = [], giveUp, limit = 20, headers, onReply} = wait;
  let failure: ToldOutcome | undefined;
  const decided = await poll<OnboardingAppState, WaitEnd>({
    async read() {
      const reading = await readAppState(headers, signal);
      if (reading.end !== 'accepted') failure = reading;
      return reading.value;
    },
    decide(state) {
      onReply?.(state);
      return isReached(Number(state.appState), state)
        ? {end: 'accepted', reached: state}
        : tellFailedCheck(checks, state);
    },
    limit,
    giveUp(last) {
      if (giveUp) onErrorHandler({message2: giveUp(last)});
      return {end: 'undecided'};
    },
    pause: replies => (replies > 11 ? 3000 : 1000),
    signal,
  });
  return decided ?? {end: failure?.end ?? 'stopped'};
}

/** Reads the state only once: after a wait that was undecided, or for a save that may have worked. */
export const checkState = (wait: Wait, signal: AbortSignal) =>
  awaitState({...wait, limit: 1, giveUp: undefined}, signal);
