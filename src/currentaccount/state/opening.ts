// The script outlives the host's screen, and the next opening may be another holder's. So what one opening has left
// running ends at its next answer, by a rejection that leaves the whole chain.
import {useLayoutEffect} from 'react';
import {finishActivity} from '@/host/RNUtils';
import {Openings, useNewestOpening} from '@/shared/hooks/useNewestOpening';
import {forgetHolder, store} from './store';

class Stopped extends Error {}

const openings = new Openings();

/** Counts up whenever an opening ends. */
let era = 0;

/** For the frame. Tells whether to draw this opening, which alone may use the store then. */
export function useDrawnOpening(): boolean {
  const isDrawn = useNewestOpening(openings);
  useLayoutEffect(() => {
    if (!isDrawn) return;
    return () => {
      era += 1;
      store.dispatch(forgetHolder());
    };
  }, [isDrawn]);
  return isDrawn;
}

export function closeHost(): void {
  era += 1;
  finishActivity();
}

/** Settles as `awaited` does, unless the opening has ended meanwhile: then the work that waits for it is stopped. */
export function inThisOpening<Value>(awaited: Promise<Value>): Promise<Value> {
  const began = era;
  return awaited.finally(() => {
    if (era !== began) throw new Stopped();
  });
}

/** Starts work that nobody waits for. Being stopped is no fault of it. */
export const detach = (work: () => Promise<unknown>): void =>
  void work().catch(reason => {
    if (!(reason instanceof Stopped)) throw reason;
  });
