// The agent's open visit, of which the bank allows one at a time: how the app finds it, and how it ends.

import {asText} from '@/shared/asSent';
import {disableBackgroundLocationTracking} from '@/trovik/core/phone/positions';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {type ApiCall, initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import type {ToldOutcome} from '@/trovik/core/requests/outcome';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {agentNumber, onSessionEnd} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';
import {stopVisitTimer} from './visitTimer';

/** Code that keeps a visit must ask `isCurrent` after each wait: if it is false, the visit is over. */
interface Visit {
  outletNo: string;
  /** The check-out that waits or runs. Returns whether it has worked. */
  checkOut?: Promise<boolean>;
}

let current: Visit | undefined;

let isUncertain = false;

/**
 * The last check-in or check-out may have worked without an answer. Call `fetchVisitState` before another one is sent.
 */
export const isVisitUncertain = () => isUncertain;

/**
 * To be called with the outcome of every check-in and check-out. An earlier doubt is settled by then, as
 * `fetchVisitState` was asked first.
 */
export function noteOutcome({end}: ToldOutcome): void {
  isUncertain = end === 'lost';
}

/** The bank sends outlet numbers as text or as a number. */
export const isSameOutlet = (one: unknown, other: unknown) => asText(one) === asText(other);

export const isCurrent = (visit: Visit) => visit === current;

function leaveVisit(): void {
  current = undefined;
  stopVisitTimer();
  disableBackgroundLocationTracking();
}

/** Notes that a visit to this outlet is open. Any other visit is over then. */
export function enterVisit(outletNo = ''): Visit {
  if (current && isSameOutlet(current.outletNo, outletNo)) return current;
  if (current) leaveVisit();
  // The message that an earlier visit is over may still be waiting. It would seem to mean this one.
  dispatch.displaySuccessMessage(false);
  current = {outletNo};
  return current;
}

interface LatestVisit {
  inOrOut?: string;
  Mobile_No?: string;
}

/** The latest visit. A screen that resumes it reads this like the reply to a check-in. */
export type VisitState = ServiceResponse<LatestVisit | null>;

export const isVisitOpen = ({data}: VisitState) => data?.inOrOut === 'LATEST_STATUS_CHECKIN';

type Manner = Pick<ApiCall<unknown, unknown>, 'inBackground' | 'withoutLoader'>;

/** Asks the bank for the latest visit. Returns nothing after a failure, which was shown. */
export const fetchVisitState = (manner: Manner = {}): Promise<VisitState | undefined> =>
  callOrTell({
    url: getApiUrl('CHECK_IN_OUT_DETAILS'),
    payload: {proMobileNo: agentNumber()},
    // Only one call of a kind can wait. With a kind of its own, this one never displaces the user's.
    whenIdle: manner.inBackground ? 'uncertain visit' : 'visit state',
    ...manner,
    read: (state: VisitState) => {
      isUncertain = false;
      if (isVisitOpen(state)) enterVisit(state.data?.Mobile_No);
      else if (current) leaveVisit();
      return state;
    },
  });

/**
 * Checks a visit out and returns whether that has worked. While one check-out is waiting or running, further callers
 * get its result. The remarks are read at the moment of sending. If the visit is over by then, nothing is sent.
 */
export function checkOut(visit: Visit, remarks: () => string, {inBackground = false} = {}): Promise<boolean> {
  visit.checkOut ??= closeAtBank(visit, remarks, inBackground).finally(() => {
    visit.checkOut = undefined;
  });
  return visit.checkOut;
}

async function closeAtBank(visit: Visit, remarks: () => string, inBackground: boolean): Promise<boolean> {
  if (isUncertain) {
    // The bank would refuse to close a visit twice, and the user could never finish it.
    const state = await fetchVisitState({inBackground});
    if (!state || !isVisitOpen(state)) return !!state;
  }
  const outcome = await initiateAPICall({
    url: getApiUrl('CHECK_OUT'),
    payload: () => (isCurrent(visit) ? {outletNo: visit.outletNo, remarks: remarks()} : undefined),
    whenIdle: 'check-out',
    inBackground,
    read: leaveVisit,
  });
  noteOutcome(outcome);
  return outcome.end === 'accepted';
}

/** Checks out a visit that was left open. Returns true once none is open. */
export async function closeOpenVisit(remarks: string, manner?: Manner): Promise<boolean> {
  if (!(await fetchVisitState(manner))) return false;
  return !current || checkOut(current, () => remarks);
}

onSessionEnd(() => {
  leaveVisit();
  isUncertain = false;
});
