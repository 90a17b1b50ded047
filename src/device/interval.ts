// An interval that goes on while the app is in the background.
import BackgroundTimer from '@boterop/react-native-background-timer';

export const startInterval = (run: () => void, ms: number): number => BackgroundTimer.setInterval(run, ms);

export const stopInterval = (id: number): void => BackgroundTimer.clearInterval(id);
