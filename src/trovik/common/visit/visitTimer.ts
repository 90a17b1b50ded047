// The timer of the open visit. There is one, whichever screen started it; it goes on in the background.

import {startInterval, stopInterval} from '@/device/interval';
import {dispatch, store} from '@/trovik/core/state/store';

const PERIOD = 20000;

let onTick = () => {};

/** Stopped by a gate, while the visit goes on. */
let isPaused = false;

/** Whether a visit goes on in this run of the app. */
export const isVisitMeasured = () => isPaused || store.getState().nIntervalID !== 0;

export function stopVisitTimer(): void {
  isPaused = false;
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

export function pauseVisitTimer(): void {
  const wasMeasured = isVisitMeasured();
  stopVisitTimer();
  isPaused = wasMeasured;
}

/** Does nothing if the visit is over by now, or has a new timer. */
export function resumeVisitTimer(): void {
  if (isPaused) startVisitTimer(onTick);
}
