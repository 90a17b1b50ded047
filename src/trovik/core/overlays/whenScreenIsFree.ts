// Shows failures of work that the user hasn't asked for. Such a failure must not switch off the loader of a running
// step, nor replace a popup whose button the user still needs.
import {onSessionEnd} from '../session';
import {store} from '../state/store';
import {shownPopup} from './onErrorHandler';

export const isScreenBusy = () => store.getState().toggleLoader || !!shownPopup();

let stopWaiting: (() => void) | undefined;

function forget(): void {
  stopWaiting?.();
  stopWaiting = undefined;
}

/** Calls `show` as soon as neither loader nor popup is shown. Of several that wait, only the last is called. */
export function whenScreenIsFree(show: () => void): void {
  forget();
  if (!isScreenBusy()) {
    show();
    return;
  }
  const stop = store.subscribe(async () => {
    // A step that fails switches its loader off just before its popup comes.
    await Promise.resolve();
    if (stopWaiting !== stop || isScreenBusy()) return;
    forget();
    show();
  });
  stopWaiting = stop;
}

onSessionEnd(forget);
