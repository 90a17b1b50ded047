// The script outlives the host's screen, and the next opening may be another holder's. So what one opening has left
// running ends at its next answer, by a rejection that leaves the whole chain.
import {useLayoutEffect, useState} from 'react';
import {finishActivity} from '../../host/RNUtils';
import {forgetHolder, store} from './store';

class Stopped extends Error {}

/** Counts up whenever an opening begins or ends. */
let era = 0;

/** Android may keep a former opening while the next one runs. Each is told when it ceases to be the last, or is again. */
const openings: ((isNewest: boolean) => void)[] = [];

/** For the frame, while it is drawn. Tells whether this is the newest opening, which alone may use the store. */
export function useOpening(): boolean {
  const [isNewest, setNewest] = useState(true);
  useLayoutEffect(() => {
    openings.at(-1)?.(false);
    openings.push(setNewest);
    era += 1;
    return () => {
      const wasNewest = openings.at(-1) === setNewest;
      openings.splice(openings.indexOf(setNewest), 1);
      if (!wasNewest) return;
      era += 1;
      store.dispatch(forgetHolder());
      openings.at(-1)?.(true);
    };
  }, []);
  return isNewest;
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
