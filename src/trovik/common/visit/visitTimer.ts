// The timer that measures the open visit. There is only one, and it also runs while the app is in the background.

import {startInterval, stopInterval} from '@/device/interval';
import {dispatch, store} from '@/trovik/core/state/store';

/** Milliseconds between two measurements. */
const PERIOD = 20_000;

let onTick = () => {};

/** True during the checks before a check-in or the start of a day: the timer stands still, but the visit goes on. */
let isPaused = false;

/** Whether a visit is open that this run of the app measures. */
export const isVisitMeasured = () => isPaused || store.getState().nIntervalID !== 0;

export function stopVisitTimer(): void {
  isPaused = false;
  const running = store.getState().nIntervalID;
  if (!running) return;
  stopInterval(running);
  dispatch.storeIntervalId(0);
}

/** Starts the timer, in place of one for an earlier visit. */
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

/** Does nothing if the visit is over, or has a new timer. */
export function resumeVisitTimer(): void {
  if (isPaused) startVisitTimer(onTick);
}
