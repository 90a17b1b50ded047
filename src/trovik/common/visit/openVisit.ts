// The visit that the bank holds open, of which an agent has one at a time: how it is found, and how it ends.

import {asText} from '@/shared/asSent';
import {disableBackgroundLocationTracking} from '@/trovik/core/phone/positions';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall, isInDoubt, type Outcome} from '@/trovik/core/requests/initiateAPICall';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {agentNumber, currentSession, onSessionEnd} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';
import {stopVisitTimer} from './visitTimer';

/** Whoever holds on to a visit asks whether it `isCurrent`: if not, it is over. */
interface Visit {
  outletNo: string;
  /** The check-out that waits or runs, and whether it works. */
  checkOut?: Promise<boolean>;
}

let current: Visit | undefined;

let isUncertain = false;

/** The last check-in or check-out may have worked without an answer: `fetchVisitState` tells before another is sent. */
export const isVisitUncertain = () => isUncertain;

/** Takes note of how a check-in or check-out has ended. */
export function noteOutcome(outcome: Outcome): void {
  isUncertain = isInDoubt(outcome);
}

/** The number of an outlet comes as a text or as a figure. */
export const isSameOutlet = (one: unknown, other: unknown) => asText(one) === asText(other);

export const isCurrent = (visit: Visit) => visit === current;

function leaveVisit(): void {
  current = undefined;
  stopVisitTimer();
  disableBackgroundLocationTracking();
}

/** The bank holds a visit to this outlet open: any other is over. */
export function enterVisit(outletNo = ''): Visit {
  if (current && isSameOutlet(current.outletNo, outletNo)) return current;
  if (current) leaveVisit();
  // That another one is over may still have to be told: here it would seem to be this one.
  dispatch.displaySuccessMessage(false);
  current = {outletNo};
  return current;
}

interface LatestVisit {
  inOrOut?: string;
  Mobile_No?: string;
}

/** Screens that resume the visit read this like the reply to a check-in. */
export type VisitState = ServiceResponse<LatestVisit | null>;

export const isVisitOpen = ({data}: VisitState) => data?.inOrOut === 'LATEST_STATUS_CHECKIN';

/** Asks the bank. Gives nothing after a failure, which the user has been told of. */
export async function fetchVisitState(inBackground = false): Promise<VisitState | undefined> {
  const {value} = await initiateAPICall({
    url: getApiUrl('CHECK_IN_OUT_DETAILS'),
    payload: {proMobileNo: agentNumber()},
    // Of a kind one waits at most: the user's own question must not be dropped for this one.
    whenIdle: inBackground ? 'uncertain visit' : 'visit state',
    inBackground,
    read: (state: VisitState) => {
      isUncertain = false;
      if (isVisitOpen(state)) enterVisit(state.data?.Mobile_No);
      else if (current) leaveVisit();
      return state;
    },
  });
  return value;
}

/**
 * Checks a visit out and tells whether that worked. One check-out of it waits or runs at most: who asks meanwhile gets
 * its answer. The remarks are read when it goes out, and it doesn't if the visit has ended otherwise by then.
 */
function sendCheckOut(visit: Visit, remarks: () => string, inBackground: boolean): Promise<boolean> {
  visit.checkOut ??= closeAtBank(visit, remarks, inBackground).finally(() => {
    visit.checkOut = undefined;
  });
  return visit.checkOut;
}

async function closeAtBank(visit: Visit, remarks: () => string, inBackground: boolean): Promise<boolean> {
  if (isUncertain) {
    // The bank would refuse to close it twice, and the user never come to its end.
    const state = await fetchVisitState(inBackground);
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

/** Under the loader, which stays on after a success: what follows is the caller's business. */
export async function checkOut(visit: Visit, remarks: () => string): Promise<boolean> {
  const session = currentSession();
  const joins = !!visit.checkOut;
  dispatch.toggleLoader(true);
  const hasWorked = await sendCheckOut(visit, remarks, false);
  // The one that it joined may have begun in the background.
  if (joins && !hasWorked && !session.isOver) dispatch.toggleLoader(false);
  return hasWorked;
}

/** While the user is busy with something else. */
export const checkOutInBackground = (visit: Visit, remarks: () => string) =>
  sendCheckOut(visit, remarks, true);

/** Checks a visit out that was left open; true once none is open. */
export async function closeOpenVisit(remarks: string): Promise<boolean> {
  if (!(await fetchVisitState())) return false;
  return !current || checkOut(current, () => remarks);
}

onSessionEnd(() => {
  leaveVisit();
  isUncertain = false;
});
