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

/** One load runs at a time: a newer one stops it, and so does closing the screen. */
export function useLoads() {
  const begin = useNewest();

  async function start(steps: Steps): Promise<void> {
    const signal = begin();
    const {show, hide} = loaderFor(signal);
    await steps({signal, showLoader: show}).catch(showUnreadable);
    hide();
  }

  return {start, stop: () => void begin()};
}
