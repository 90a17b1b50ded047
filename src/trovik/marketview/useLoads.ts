// A load is a series of steps (position, configuration, outlets) that fetches what the agent has chosen.
import {useNewest} from '@/shared/hooks/useNewest';
import {showUnreadable} from '@/trovik/core/requests/showUnreadable';
import {currentSession} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';

export interface Load {
  /** Aborted once nobody waits for the load: it then sends nothing more, and its replies and failures are ignored. */
  signal: AbortSignal;
  /** Switches the loader on until the load ends. */
  showLoader(): void;
}

type Steps = (load: Load) => Promise<unknown>;

/** The load, of any screen, that switched the loader on last. Only this one may switch it off. */
let loaderOwner: AbortSignal | undefined;

async function run(steps: Steps, signal: AbortSignal): Promise<void> {
  const session = currentSession();
  const showLoader = () => {
    if (signal.aborted) return;
    loaderOwner = signal;
    dispatch.toggleLoader(true);
  };
  await steps({signal, showLoader}).catch(showUnreadable);
  if (loaderOwner === signal && !session.isOver) dispatch.toggleLoader(false);
}

/** One load runs at a time: a newer one stops it, and so does closing the screen. */
export function useLoads() {
  const begin = useNewest();
  return {start: (steps: Steps) => run(steps, begin()), stop: () => void begin()};
}
