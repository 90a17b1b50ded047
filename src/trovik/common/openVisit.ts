// The visit that the bank holds open: the gates, the home and the logout ask for it; it ends with a check-out.
import {getApiUrl} from '../core/endpoints';
import {initiateAPICall} from '../core/initiateAPICall';
import {setLocation} from '../core/positionHolder';
import {disableBackgroundLocationTracking, getLatLong} from '../core/positions';
import type {ServiceResponse} from '../core/replies';
import {onSessionEnd} from '../core/session';
import {actions, initialState} from '../core/state';
import {store} from '../core/store';
import {enterVisit, leaveVisit} from './currentVisit';
import {stopVisitTimer} from './visitTimer';

interface LatestVisit {
  inOrOut?: string;
  Mobile_No?: string;
}

/** Screens that resume the visit read this like the reply to a check-in. */
type VisitState = ServiceResponse<LatestVisit | null>;

export const isVisitOpen = ({data}: VisitState) => data?.inOrOut === 'LATEST_STATUS_CHECKIN';

/** Gives nothing after a failure, which the user has been told of. A request from `onReply` lets none in between. */
export async function fetchVisitState(
  onReply?: (reply: VisitState) => void,
): Promise<VisitState | undefined> {
  const {end, reply} = await initiateAPICall<LatestVisit | null>({
    url: getApiUrl('CHECK_IN_OUT_DETAILS'),
    payload: {proMobileNo: store.getState().userDetails?.mobileNo},
    whenIdle: 'visit state',
    onSuccess: visit => {
      if (isVisitOpen(visit)) enterVisit(visit.data?.Mobile_No);
      else leaveVisit();
      onReply?.(visit);
    },
  });
  return end === 'success' ? reply : undefined;
}

interface CheckOut {
  outletNo: string;
  remarks: string;
}

let underWay: Promise<boolean> | undefined;

export const isCheckOutUnderWay = () => underWay !== undefined;

/**
 * Checks the open visit out and tells whether that worked. Only one check-out waits or runs: who asks meanwhile gets
 * its answer. `visit` is read when the request goes out, and nothing does if it gives none. After a success the
 * loader stays on: what follows is the caller's business.
 */
export async function checkOut(
  visit: () => CheckOut | undefined,
  {positionFirst = false} = {},
): Promise<boolean> {
  store.dispatch(actions.toggleLoader(true));
  if (positionFirst) {
    const position = await getLatLong();
    if (!position) return false;
    setLocation(position);
  }
  underWay ??= send(visit);
  return underWay;
}

function send(visit: () => CheckOut | undefined): Promise<boolean> {
  const own: Promise<boolean> = initiateAPICall({
    url: getApiUrl('CHECK_OUT'),
    payload: visit,
    whenIdle: 'check-out',
  }).then(({end}) => {
    // An answer from an ended session says nothing of the visits of this one.
    if (underWay !== own) return false;
    underWay = undefined;
    if (end !== 'success') return false;
    leaveVisit();
    stopVisitTimer();
    disableBackgroundLocationTracking();
    return true;
  });
  return own;
}

/** Checks a visit out that was left open; true once none is open. No other request gets in between. */
export async function closeOpenVisit(remarks: string): Promise<boolean> {
  let closing: Promise<boolean> | undefined;
  const reply = await fetchVisitState(visit => {
    if (isVisitOpen(visit)) closing = checkOut(() => ({outletNo: visit.data?.Mobile_No ?? '', remarks}));
  });
  return reply !== undefined && (closing ?? true);
}

onSessionEnd(() => {
  underWay = undefined;
  disableBackgroundLocationTracking();
  store.dispatch(actions.fetchCheckInDetails(initialState.checkInDetails));
  store.dispatch(actions.setLocationConfig(initialState.locationConfig));
  store.dispatch(actions.displaySuccessMessage(initialState.dispSuccMsg));
});
