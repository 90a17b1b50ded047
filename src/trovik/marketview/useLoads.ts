// A load is a row of steps (position, configuration, outlets) that serves one choice of the agent's.
import {useNewest} from '@/shared/hooks/useNewest';
import {showUnreadable} from '@/trovik/core/requests/showUnreadable';
import {currentSession} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';

export interface Load {
  /** Aborted once nobody waits for the load: it then sends nothing more, and its replies and failures are ignored. */
  signal: AbortSignal;
  /** Switches the loader on until the load ends. */
  cover(): void;
}

type Steps = (load: Load) => Promise<unknown>;

/** The load that switched the loader on last, on whichever screen. Only that one switches it off. */
let covering: AbortSignal | undefined;

async function run(steps: Steps, signal: AbortSignal): Promise<void> {
  const session = currentSession();
  const cover = () => {
    if (signal.aborted) return;
    covering = signal;
    dispatch.toggleLoader(true);
  };
  await steps({signal, cover}).catch(showUnreadable);
  if (covering === signal && !session.isOver) dispatch.toggleLoader(false);
}

/** One load at a time: a newer one ends the older, and so does the end of the screen. */
export function useLoads() {
  const begin = useNewest();
  return {start: (steps: Steps) => run(steps, begin()), stop: () => void begin()};
}
