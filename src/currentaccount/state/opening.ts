// The script outlives the host's screen, and the next opening may be another holder's. So what one opening has left
// running ends at its next answer, by a rejection that leaves the whole chain.
import {useLayoutEffect} from 'react';
import {finishActivity} from '../../host/RNUtils';
import {forgetHolder, store} from './store';

class Stopped extends Error {}

/** Counts up whenever an opening begins or ends. */
let era = 0;
let newest: object | undefined;

/** For the frame, while it is drawn. Android may end a former opening after the next one has begun. */
export function useOpening(): void {
  useLayoutEffect(() => {
    const own = {};
    newest = own;
    era += 1;
    return () => {
      if (newest !== own) return;
      era += 1;
      store.dispatch(forgetHolder());
    };
  }, []);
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
