// The timer of the open visit. There is one, whichever screen started it; it goes on in the background.

import {startInterval, stopInterval} from '../../../device/interval';
import {dispatch, store} from '../../core/state/store';

const PERIOD = 20000;

let onTick = () => {};

export function stopVisitTimer(): void {
  const running = store.getState().nIntervalID;
  if (!running) return;
  stopInterval(running);
  dispatch.storeIntervalId(0);
}

/** Takes the place of a timer that still runs for an earlier visit. */
export function startVisitTimer(tick: () => void): void {
  stopVisitTimer();
  onTick = tick;
  dispatch.storeIntervalId(startInterval(tick, PERIOD));
}

/** Stops a running timer; the result starts it again, unless another one runs by then. */
export function pauseVisitTimer(): () => void {
  const isRunning = () => store.getState().nIntervalID !== 0;
  const wasRunning = isRunning();
  stopVisitTimer();
  return () => {
    if (wasRunning && !isRunning()) startVisitTimer(onTick);
  };
}
