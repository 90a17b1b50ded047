// For work that the user hasn't asked for. Its failure must not take the loader from a step that is under way, nor the
// place of a popup whose button leads somewhere.
import {onSessionEnd} from '../session';
import {store} from '../state/store';

export function isScreenBusy(): boolean {
  const {toggleLoader, showError} = store.getState();
  return toggleLoader || (showError !== false && showError.flag);
}

let stopWaiting: (() => void) | undefined;

function forget(): void {
  stopWaiting?.();
  stopWaiting = undefined;
}

/** Tells now, or once neither loader nor popup is shown. Of several that wait only the last is told. */
export function whenScreenIsFree(tell: () => void): void {
  forget();
  if (!isScreenBusy()) return void tell();
  const stop = store.subscribe(async () => {
    // A step that fails takes its loader away just before its popup comes.
    await Promise.resolve();
    if (stopWaiting !== stop || isScreenBusy()) return;
    forget();
    tell();
  });
  stopWaiting = stop;
}

onSessionEnd(forget);
