// After each step, the server works on the application by itself. The app reads its state until that is done.
import type {Headers} from '@/shared/requests/http';
import {poll} from '@/shared/requests/poll';
import {coverBetweenPopups} from '@/trovik/core/overlays/loaderFor';
import type {Outcome} from '@/trovik/core/requests/outcome';
import {requestQuietly} from '@/trovik/core/requests/parallelRequests';
import type {FseAppState, FseCheck} from '@/trovik/core/state/areas/promotion';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {stateHeaders} from './fseHeaders';
import {getFseOnbApiUrl} from './getFseOnbApiUrl';

/** The states that an application goes through on the server, in order. They are texts, and are compared as texts. */
export const FseState = {
  CHECKED: '7006',
  CUSTOMER_CREATED: '7006.5',
  AUTHENTICATED: '7007.5',
  UPGRADE_PENDING: '7008',
  REGISTERED: '7009',
} as const;

/** The number of replies that didn't end the wait, and the milliseconds between two reads. */
export const newPace = () => ({replies: 0, wait: 1000});

type MaybeCheck = FseCheck | null | undefined;

export interface Wait {
  target: (typeof FseState)[keyof typeof FseState];
  /** When all of these checks have a result, the first failed one ends the wait. */
  checks?: (state: FseAppState) => MaybeCheck[];
  /** Passed by waits that share their pace. */
  pace?: ReturnType<typeof newPace>;
  /** Headers that differ from the usual ones. */
  headers?: () => Headers;
  signal: AbortSignal;
}

export type WaitEnd =
  | {end: 'reached'; state: FseAppState}
  | {end: 'failedCheck' | 'gaveUp'; state: FseAppState; message: string}
  | Exclude<Outcome, {end: 'accepted'}>;

const isMade = (check: MaybeCheck) => check?.status != null;
const hasFailed = (check: MaybeCheck) => isMade(check) && check?.status !== CommonConst.SUCCESS;
const messageOf = (check: MaybeCheck) => check?.message || MessageConst.SERVER_CONNECTION_FAILURE;

export const readFseState = (signal: AbortSignal, headers?: () => Headers) =>
  requestQuietly<FseAppState>({
    url: getFseOnbApiUrl('GET_STATE_PHONE'),
    headers: () => stateHeaders(headers?.()),
    signal,
  });

/**
 * Reads the state 20 times at most. That takes 38 seconds, or a minute if an earlier wait has already slowed `pace`.
 * Shows the loader. The caller tells of a failure.
 */
export async function awaitFseState({
  target,
  checks = () => [],
  pace = newPace(),
  headers,
  signal,
}: Wait): Promise<WaitEnd> {
  function decide(reading: Outcome<FseAppState>): WaitEnd | undefined {
    if (reading.end !== 'accepted') return reading;
    const state = reading.value;
    if (state.appState === target) return {end: 'reached', state};
    const failed = checks(state).find(hasFailed);
    return failed && checks(state).every(isMade)
      ? {end: 'failedCheck', state, message: messageOf(failed)}
      : undefined;
  }

  function giveUp(last: Outcome<FseAppState>): WaitEnd {
    if (last.end !== 'accepted') return last;
    const failed = checks(last.value).find(check => check?.status && hasFailed(check));
    return {end: 'gaveUp', state: last.value, message: messageOf(failed)};
  }

  function pause(replies: number) {
    const {wait} = pace;
    if (replies > 10) pace.wait = 3000;
    return wait;
  }

  const stopCovering = coverBetweenPopups();
  const ending = await poll({
    read: () => readFseState(signal, headers),
    decide,
    giveUp,
    pause,
    limit: 20,
    pausesAtLimit: true,
    count: pace,
    signal,
  }).finally(stopCovering);
  if (ending?.end === 'reached' || ending?.end === 'gaveUp') pace.replies = 0;
  return ending ?? {end: 'stopped'};
}
