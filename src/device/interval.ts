// Timers that go on while the app is in the background.
import BackgroundTimer from '@boterop/react-native-background-timer';

export const startInterval = (run: () => void, ms: number): number => BackgroundTimer.setInterval(run, ms);

export const stopInterval = (id: number): void => BackgroundTimer.clearInterval(id);

/** Runs after everything that the script is doing now, including code that awaits a settled promise. */
export const afterThisTurn = (run: () => void): void => void BackgroundTimer.setTimeout(run, 0);
