// The timer of the open visit. There is one, whichever screen started it; it goes on in the background.

import {startInterval, stopInterval} from '../../../device/interval';
import {dispatch, store} from '../../core/state/store';

const PERIOD = 20000;

export function stopVisitTimer(): void {
  const running = store.getState().nIntervalID;
  if (!running) return;
  stopInterval(running);
  dispatch.storeIntervalId(0);
}

/** Takes the place of a timer that still runs for an earlier visit. */
export function startVisitTimer(tick: () => void): void {
  stopVisitTimer();
  dispatch.storeIntervalId(startInterval(tick, PERIOD));
}
