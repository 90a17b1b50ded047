// Timers that go on while the app is in the background.
import BackgroundTimer from '@boterop/react-native-background-timer';
import {AppState} from 'react-native';

/**
 * A phone that sleeps fires no timer. So it stays awake during an interval, and so many milliseconds longer, since the
 * last run may have started a request.
 */
const REST = 60_000;

/** How many intervals still keep the phone awake. */
let wakeful = 0;

// The library lets the phone sleep when the user closes the app. An interval may still run when it is opened again.
AppState.addEventListener('change', state => {
  if (state === 'active' && wakeful > 0) BackgroundTimer.start();
});

export function startInterval(run: () => void, ms: number): number {
  if (wakeful === 0) BackgroundTimer.start();
  wakeful += 1;
  return BackgroundTimer.setInterval(run, ms);
}

export function stopInterval(id: number): void {
  BackgroundTimer.clearInterval(id);
  BackgroundTimer.setTimeout(() => {
    wakeful -= 1;
    if (wakeful === 0) BackgroundTimer.stop();
  }, REST);
}

/** Runs after everything that the script is doing now, including code that awaits a settled promise. */
export const afterThisTurn = (run: () => void): void => void BackgroundTimer.setTimeout(run, 0);
