// The two ways in which the user is told that the session has expired, and led to the sign-in.

import {CommonConst} from '@/trovik/texts/CommonConst';
import {closeSheet} from '../overlays/bottomSheet';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {currentSession, endSession} from '../session';
import {dispatch} from '../state/store';

/** For the popup without a button, in milliseconds. */
const READING_TIME = 3000;

/** After a call to the app services: the popup has no button, and leads to the sign-in by itself. */
export function expireByItself(): void {
  const session = currentSession();
  dispatch.showRetryErrorPopup(false);
  closeSheet();
  onErrorHandler({
    message2: CommonConst.APP_SERVICE_SESSION_EXPIRED,
    showOkButton: false,
    isFinal: true,
  });
  setTimeout(() => {
    if (!session.isOver) endSession();
  }, READING_TIME);
}

/** After any other request: the popup's button leads to the sign-in. */
export function sessionExpire(reason: string): void {
  dispatch.showRetryErrorPopup(false);
  onErrorHandler({
    message2: reason || CommonConst.SESSION_EXPIRED,
    isFinal: true,
    callbackfn: endSession,
  });
}
