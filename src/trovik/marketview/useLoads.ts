// A load is a series of steps (position, configuration, outlets) that fetches what the agent has chosen.
import {useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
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

/**
 * One load runs at a time: a newer one stops it, and so does closing the screen. The newer one also takes over its
 * loader, so that the screen isn't uncovered in between.
 */
export function useLoads() {
  const begin = useNewest();
  const life = useLifetime();
  const [loader] = useState(() => loaderFor(life));

  async function start(steps: Steps): Promise<void> {
    const signal = begin();
    const showLoader = () => {
      if (!signal.aborted) loader.show();
    };
    await steps({signal, showLoader}).catch(showUnreadable);
    if (!signal.aborted) loader.hide();
  }

  function stop(): void {
    begin();
    loader.hide();
  }

  return {start, stop};
}
