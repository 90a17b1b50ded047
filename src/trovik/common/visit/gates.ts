// What stands before a visit and before the start of the day, for every control that leads there.

import {sleep} from '@/shared/sleep';
import {track} from '@/shared/track';
import {openAtHome, openRoute} from '@/trovik/core/navigation/openRoute';
import type {Destination, RouteName} from '@/trovik/core/navigation/routeTypes';
import {isFinalPopupShown, onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch, store} from '@/trovik/core/state/store';
import {TIMEOUT} from '@/trovik/core/utilities';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {type Attendance, fetchAttendanceOfToday, isDayStarted} from './attendance';
import {fetchVisitState, isVisitOpen, type VisitState} from './openVisit';
import {passAlone} from './passage';
import {pauseVisitTimer, resumeVisitTimer} from './visitTimer';

/** The control that the user pressed. */
interface Entrance {
  /** Logged with the press. */
  tapEvent?: string;
  /** Also logs which screen or popup the gate leads to. */
  logsOutcome?: boolean;
  /** For an entry of the drawer: closes it. Such an entry leads to the home's tab and leaves the visit timer alone. */
  toggleDrawer?: () => void;
  /** The phone's address for "MarkAttendance"; without any ('' is one) the gate ends. */
  newAddress: () => string | Promise<string | undefined>;
}

interface CheckInEntrance extends Entrance {
  /** The outlet that the user wants to check in at, if already known. */
  outletNo?: string;
}

interface Way {
  newAddress: string;
  goesOn: () => boolean;
  open: typeof openRoute;
  log: (event: string) => void;
}

const loaderOff = () => dispatch.toggleLoader(false);

/** What both gates begin with. Nothing happens while another gate or the logout is running. */
const enter = (entrance: Entrance, go: (way: Way, attendance: Attendance) => Promise<void>) =>
  passAlone('gate', async goesOn => {
    const {tapEvent, logsOutcome, toggleDrawer} = entrance;
    const open = toggleDrawer ? openAtHome : openRoute;
    if (tapEvent) track(tapEvent);
    dispatch.toggleLoader(true);
    toggleDrawer?.();
    const newAddress = await entrance.newAddress();
    if (newAddress === undefined) return loaderOff();
    if (!toggleDrawer) pauseVisitTimer();
    try {
      const attendance = await fetchAttendanceOfToday();
      if (!attendance || !goesOn()) return;
      await go({newAddress, goesOn, open, log: event => logsOutcome && track(event)}, attendance);
    } finally {
      // The gate may have led nowhere, or to the start of the day. Led back into the visit, its screen measures anew.
      resumeVisitTimer();
    }
  });

/** Shows a popup without a button for a moment, then opens the screen that it speaks of. */
async function announce<Name extends RouteName>(
  {goesOn, open}: Pick<Way, 'goesOn' | 'open'>,
  popup: {message1?: string; message2: string},
  ...destination: Destination<Name>
): Promise<void> {
  if (isFinalPopupShown()) return loaderOff();
  onErrorHandler({...popup, showOkButton: false});
  const {showError} = store.getState();
  await sleep(TIMEOUT);
  // The user can't close it; one that came up meanwhile has a button of its own.
  if (store.getState().showError === showError) dispatch.showError(false);
  if (!goesOn()) return;
  loaderOff();
  open<Name>(...destination);
}

const leadBack = (way: Pick<Way, 'goesOn' | 'open'>, visit: VisitState) =>
  announce(way, {message2: CommonConst.CHECKOUT_LOCATION_ERROR}, 'MerchantDetails', {merchantDetails: visit});

/** For a check-in that has found a visit to another outlet open. */
export const leadBackToVisit = (visit: VisitState): Promise<void> =>
  passAlone('gate', goesOn => leadBack({goesOn, open: openRoute}, visit));

/** Leads to the check-in; first to the start of the day, or back into a visit that is still open. */
export const CheckInGate = ({outletNo, ...entrance}: CheckInEntrance): Promise<void> =>
  enter(entrance, async (way, attendance) => {
    if (!isDayStarted(attendance)) {
      way.log(EventConst.Trovik_PLEASE_START_YOUR_DAY_ERROR);
      const popup = {
        message1: MessageConst.MARK_ATTENDANCE_VALIDATION_HEADER,
        message2: MessageConst.MARK_ATTENDANCE_VALIDATION_BODY,
      };
      const parameters = {attendanceDetails: attendance, newAddress: way.newAddress};
      return announce(way, popup, 'MarkAttendance', parameters);
    }

    const visit = await fetchVisitState();
    if (!visit || !way.goesOn()) return;
    if (isVisitOpen(visit)) {
      way.log(EventConst.Trovik_Checkout_not_done_ERROR);
      way.log(EventConst.Trovik_OutletDetails_Screen);
      return leadBack(way, visit);
    }
    loaderOff();
    way.open('CheckIn', outletNo === undefined ? undefined : {outletNo});
    way.log(EventConst.Trovik_CheckIn_Enter_Mobile_Screen);
  });

/** Leads to the start of the day, once a day. */
export const AttendanceGate = (entrance: Entrance): Promise<void> =>
  enter(entrance, async ({newAddress, open, log}, attendance) => {
    loaderOff();
    if (isDayStarted(attendance)) {
      onErrorHandler({message2: MessageConst.ALREADY_MARKED_ATTENDANCE});
      log(EventConst.Trovik_ALREADY_MARKED_ATTENDANCE_ERROR);
    } else {
      open('MarkAttendance', {attendanceDetails: attendance, newAddress});
      log(EventConst.Trovik_StartMyDay_Screen);
    }
  });
