// The script keeps running after the host's screen is closed, and the next opening may be another holder's. So work
// that a closed opening has left running stops at its next answer: a rejection ends the whole chain.
import {useLayoutEffect} from 'react';
import {finishActivity} from '@/host/RNUtils';
import {Openings, useNewestOpening} from '@/shared/hooks/useNewestOpening';
import {forgetHolder, store} from './store';

class Stopped extends Error {}

const openings = new Openings();

/** Counts the openings that have ended. */
let endedCount = 0;

/** For the component around all screens. Tells whether to render this opening: only then may it use the store. */
export function useDrawnOpening(): boolean {
  const isDrawn = useNewestOpening(openings);
  useLayoutEffect(() => {
    if (!isDrawn) return;
    return () => {
      endedCount += 1;
      store.dispatch(forgetHolder());
    };
  }, [isDrawn]);
  return isDrawn;
}

export function closeHost(): void {
  endedCount += 1;
  finishActivity();
}

/** Settles as `awaited` does. If the opening has ended meanwhile, it rejects, and so stops the work that waits. */
export function inThisOpening<Value>(awaited: Promise<Value>): Promise<Value> {
  const countBefore = endedCount;
  return awaited.finally(() => {
    if (endedCount !== countBefore) throw new Stopped();
  });
}

/** Starts work that nobody waits for. If the work was stopped by the end of its opening, that is no error. */
export const detach = (work: () => Promise<unknown>): void =>
  void work().catch(reason => {
    if (!(reason instanceof Stopped)) throw reason;
  });
