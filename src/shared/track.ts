// The analytics of both roots. The app never waits for the analytics client, and ignores its failures.
import {useEffect} from 'react';
import {logEvent, logScreenView, setCollection} from '@/device/analytics';
import {settings} from '@/settings';

/** The client throws before it returns a promise if the host app has set up no analytics. */
async function attempt(log: () => Promise<void>): Promise<boolean> {
  try {
    await log();
    return true;
  } catch {
    return false;
  }
}

/** Logs an event without parameters. */
export const track = (event: string): void => void attempt(() => logEvent(event));

/** Returns whether the view was logged. */
export const trackScreen = (route: string): Promise<boolean> => attempt(() => logScreenView(route));

/** For a root: once it is rendered, switches the analytics on, or off in a test build. */
export function useCollection(): void {
  useEffect(() => void attempt(() => setCollection(settings.buildType !== 'debug')), []);
}
