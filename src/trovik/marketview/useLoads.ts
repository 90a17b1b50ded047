// A load is a series of steps (position, configuration, outlets) that fetches what the agent has chosen.
import {useNewest} from '@/shared/hooks/useNewest';
import {loaderFor} from '@/trovik/core/overlays/loaderFor';
import {showUnreadable} from '@/trovik/core/requests/showUnreadable';

export interface Load {
  /** Aborted once nobody waits for the load: it then sends nothing more, and its replies and failures are ignored. */
  signal: AbortSignal;
  /** Switches the loader on until the load ends. */
  showLoader(): void;
}

type Steps = (load: Load) => Promise<unknown>;

async function run(steps: Steps, signal: AbortSignal): Promise<void> {
  const loader = loaderFor(signal);
  await steps({signal, showLoader: loader.show}).catch(showUnreadable);
  loader.hide();
}

/** One load runs at a time: a newer one stops it, and so does closing the screen. */
export function useLoads() {
  const begin = useNewest();
  return {start: (steps: Steps) => run(steps, begin()), stop: () => void begin()};
}
