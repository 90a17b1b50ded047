// What both roots tell the analytics. Nobody waits for its client or minds its failure.
import {useEffect} from 'react';
import {logEvent, logScreenView, setCollection} from '@/device/analytics';
import {settings} from '@/settings';

/** The client throws at once in a host app that has set up no analytics. */
async function attempt(log: () => Promise<void>): Promise<boolean> {
  try {
    await log();
    return true;
  } catch {
    return false;
  }
}

/** Logs an event by its name alone. */
export const track = (event: string): void => void attempt(() => logEvent(event));

/** Tells whether the view was logged. */
export const trackScreen = (route: string): Promise<boolean> => attempt(() => logScreenView(route));

/** For a root: once it is drawn, switches the collection on, or off in a test build. */
export function useCollection(): void {
  useEffect(() => void attempt(() => setCollection(settings.buildType !== 'debug')), []);
}
