// Once a customer's 30 minutes are over, nothing is sent until the agent has gone back to the start.
import {onErrorHandler, shownPopup} from '@/trovik/core/overlays/onErrorHandler';
import {toFirstScreen} from '../steps/exits';
import {Cont} from '../tables/Cont';

let isOpen = true;

export function openGate(): void {
  isOpen = true;
}

export function shutGate(): void {
  isOpen = false;
  onErrorHandler({
    message2: Cont.session_timeout_30min,
    type: Cont.timeout,
    callbackfn: () => {
      toFirstScreen();
      openGate();
    },
  });
}

/**
 * Returns whether requests may be sent. The gate is opened by a popup's button: if another popup has replaced that one,
 * it is shown again.
 */
export function passesGate(): boolean {
  if (!isOpen && !shownPopup()) shutGate();
  return isOpen;
}
