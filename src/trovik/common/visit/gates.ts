// The gates: what is checked before a check-in and before the start of the day, wherever the user comes from.

import {sleep} from '@/shared/sleep';
import {track} from '@/shared/track';
import {frameLife} from '@/trovik/core/frameLife';
import {openAtHome, openRoute} from '@/trovik/core/navigation/openRoute';
import type {Destination, RouteName} from '@/trovik/core/navigation/routeTypes';
import {onErrorHandler, shownPopup} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {dispatch, store} from '@/trovik/core/state/store';
import {TIMEOUT} from '@/trovik/core/utilities';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {type Attendance, fetchAttendanceOfToday, isDayStarted} from './attendance';
import {fetchVisitState, isVisitOpen, type VisitState} from './openVisit';
import {runExclusively} from './runExclusively';
import {pauseVisitTimer, resumeVisitTimer} from './visitTimer';

interface GateOptions {
  /** Logged for the press. */
  tapEvent?: string;
  /** Whether the screen or popup that follows is logged too. */
  logsOutcome?: boolean;
  /**
   * Closes the drawer; only its entries have this. Screens then open in the home's tab, and the visit timer runs on.
   */
  toggleDrawer?: () => void;
  /** Returns the address for "MarkAttendance". '' is fine, but undefined ends the gate. */
  newAddress: () => string | Promise<string | undefined>;
}

interface CheckInOptions extends GateOptions {
  /** The outlet that the user wants to check in at, if already known. */
  outletNo?: string;
}

interface GateContext {
  newAddress: string;
  mayGoOn: () => boolean;
  open: typeof openRoute;
  log: (event: string) => void;
}

/** The beginning of both gates. Does nothing while another gate or the logout is running. */
const runGate = (
  options: GateOptions,
  proceed: (context: GateContext, attendance: Attendance) => Promise<void>,
) =>
  runExclusively('gate', isLatest => {
    const life = frameLife();
    // In the app's next opening, the screen that follows would close a customer's application.
    const mayGoOn = () => isLatest() && !life.aborted;
    return underLoader(async () => {
      const {tapEvent, logsOutcome, toggleDrawer} = options;
      const open = toggleDrawer ? openAtHome : openRoute;
      if (tapEvent) track(tapEvent);
      toggleDrawer?.();
      const newAddress = await options.newAddress();
      if (newAddress === undefined || !mayGoOn()) return;
      if (!toggleDrawer) pauseVisitTimer();
      try {
        const attendance = await fetchAttendanceOfToday();
        if (!attendance || !mayGoOn()) return;
        await proceed({newAddress, mayGoOn, open, log: event => logsOutcome && track(event)}, attendance);
      } finally {
        // An open visit must be measured again, unless its screen has already started a new timer.
        resumeVisitTimer();
      }
    });
  });

/** Shows a popup without a button for a moment, then opens the screen that it announces. */
async function announce<Name extends RouteName>(
  {mayGoOn, open}: Pick<GateContext, 'mayGoOn' | 'open'>,
  popup: {message1?: string; message2: string},
  ...destination: Destination<Name>
): Promise<void> {
  if (shownPopup()?.isFinal) return;
  onErrorHandler({...popup, showOkButton: false});
  const {showError} = store.getState();
  await sleep(TIMEOUT);
  // Closes only this popup. One that has replaced it has a button of its own.
  if (store.getState().showError === showError) dispatch.showError(false);
  if (mayGoOn()) open<Name>(...destination);
}

const leadBack = (context: Pick<GateContext, 'mayGoOn' | 'open'>, visit: VisitState) =>
  announce(context, {message2: CommonConst.CHECKOUT_LOCATION_ERROR}, 'MerchantDetails', {
    merchantDetails: visit,
  });

/** Leads back into an open visit, if a check-in finds one to another outlet. */
export const leadBackToVisit = (visit: VisitState): Promise<void> =>
  runExclusively('gate', mayGoOn => leadBack({mayGoOn, open: openRoute}, visit));

/** Leads to the check-in, but first to the start of the day, or back into a visit that is still open. */
export const CheckInGate = ({outletNo, ...options}: CheckInOptions): Promise<void> =>
  runGate(options, async (context, attendance) => {
    if (!isDayStarted(attendance)) {
      context.log(EventConst.Trovik_PLEASE_START_YOUR_DAY_ERROR);
      const popup = {
        message1: MessageConst.MARK_ATTENDANCE_VALIDATION_HEADER,
        message2: MessageConst.MARK_ATTENDANCE_VALIDATION_BODY,
      };
      const parameters = {attendanceDetails: attendance, newAddress: context.newAddress};
      return announce(context, popup, 'MarkAttendance', parameters);
    }

    const visit = await fetchVisitState();
    if (!visit || !context.mayGoOn()) return;
    if (isVisitOpen(visit)) {
      context.log(EventConst.Trovik_Checkout_not_done_ERROR);
      context.log(EventConst.Trovik_OutletDetails_Screen);
      return leadBack(context, visit);
    }
    context.open('CheckIn', outletNo === undefined ? undefined : {outletNo});
    context.log(EventConst.Trovik_CheckIn_Enter_Mobile_Screen);
  });

/** Leads to the start of the day, if it isn't started yet. */
export const AttendanceGate = (options: GateOptions): Promise<void> =>
  runGate(options, async ({newAddress, open, log}, attendance) => {
    if (isDayStarted(attendance)) {
      onErrorHandler({message2: MessageConst.ALREADY_MARKED_ATTENDANCE});
      log(EventConst.Trovik_ALREADY_MARKED_ATTENDANCE_ERROR);
    } else {
      open('MarkAttendance', {attendanceDetails: attendance, newAddress});
      log(EventConst.Trovik_StartMyDay_Screen);
    }
  });
