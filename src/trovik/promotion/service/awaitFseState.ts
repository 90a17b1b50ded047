// The server moves an application on by itself; after each step the app reads its state until that has happened.
import type {Headers} from '@/shared/requests/http';
import {poll} from '@/shared/requests/poll';
import {type Failure, type RequestResult, requestQuietly} from '@/trovik/core/requests/parallelRequests';
import type {FseAppState, FseCheck} from '@/trovik/core/state/areas/promotion';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {stateHeaders} from './fseHeaders';
import {getFseOnbApiUrl} from './getFseOnbApiUrl';

/** The rungs of the server's ladder, in their order. They are texts, and are compared as such. */
export const FseState = {
  CHECKED: '7006',
  CUSTOMER_CREATED: '7006.5',
  AUTHENTICATED: '7007.5',
  UPGRADE_PENDING: '7008',
  REGISTERED: '7009',
} as const;

/** How many reads were in vain, and how many milliseconds lie between two. */
export const newPace = () => ({replies: 0, wait: 1000});

type MaybeCheck = FseCheck | null | undefined;

export interface Wait {
  target: (typeof FseState)[keyof typeof FseState];
  /** Once all of these are made, the first that has failed ends the wait. */
  checks?: (state: FseAppState) => MaybeCheck[];
  /** Given by waits that share one. */
  pace?: ReturnType<typeof newPace>;
  /** Where the reads differ from the usual ones. */
  headers?: () => Headers;
  signal: AbortSignal;
}

export type WaitEnd =
  | {end: 'reached'; state: FseAppState}
  | {end: 'failedCheck' | 'gaveUp'; state: FseAppState; message: string}
  | Failure;

const isMade = (check: MaybeCheck) => (check?.status ?? null) !== null;
const hasFailed = (check: MaybeCheck) => isMade(check) && check?.status !== CommonConst.SUCCESS;
const messageOf = (check: MaybeCheck) => check?.message || MessageConst.SERVER_CONNECTION_FAILURE;

export const readFseState = (signal: AbortSignal, headers?: () => Headers) =>
  requestQuietly<FseAppState>(
    'GET',
    getFseOnbApiUrl('GET_STATE_PHONE'),
    async () => [stateHeaders(headers?.())],
    false,
    signal,
  );

/** Reads 20 times at most, for 38 seconds. It tells the user nothing, and leaves the loader on. */
export async function awaitFseState({
  target,
  checks = () => [],
  pace = newPace(),
  headers,
  signal,
}: Wait): Promise<WaitEnd> {
  function read() {
    // A request that ran beside this one may have switched it off.
    dispatch.toggleLoader(true);
    return readFseState(signal, headers);
  }

  function decide(reading: RequestResult<FseAppState>): WaitEnd | undefined {
    if (reading.end !== 'accepted') return reading;
    const state = reading.data;
    if (state.appState === target) return {end: 'reached', state};
    const failed = checks(state).find(hasFailed);
    return failed && checks(state).every(isMade)
      ? {end: 'failedCheck', state, message: messageOf(failed)}
      : undefined;
  }

  function giveUp(last: RequestResult<FseAppState>): WaitEnd {
    if (last.end !== 'accepted') return last;
    const failed = checks(last.data).find(check => check?.status && hasFailed(check));
    return {end: 'gaveUp', state: last.data, message: messageOf(failed)};
  }

  function pause(replies: number) {
    const {wait} = pace;
    if (replies > 10) pace.wait = 3000;
    return wait;
  }

  const ending = await poll({
    read,
    decide,
    giveUp,
    pause,
    limit: 20,
    pausesAtLimit: true,
    count: pace,
    signal,
  });
  if (ending?.end === 'reached' || ending?.end === 'gaveUp') pace.replies = 0;
  return ending ?? {end: 'stopped'};
}
