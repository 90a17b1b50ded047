import {useEffect, useState} from 'react';
import {dispatch} from '@/trovik/core/state/store';

function newWait(onEnd: () => void) {
  const life = new AbortController();
  let isLoaderOn = false;

  function showLoader(isOn: boolean) {
    if (life.signal.aborted || isOn === isLoaderOn) return;
    isLoaderOn = isOn;
    dispatch.toggleLoader(isOn);
  }

  /** Ends the wait. False if it had already ended: then the caller must not go on to its outcome. */
  function end(): boolean {
    if (life.signal.aborted) return false;
    showLoader(false);
    life.abort();
    onEnd();
    return true;
  }

  return {life: life.signal, showLoader, end};
}

/**
 * A screen's wait for the bank. The screen stays open below the next one, so the wait ends as soon as it has an
 * outcome, not only when the screen closes. Then the loader goes off, polls that were given `life` stop, and
 * `showLoader` does nothing any more.
 */
export function useWait() {
  const [isOver, setIsOver] = useState(false);
  const [wait] = useState(() => newWait(() => setIsOver(true)));
  useEffect(() => () => void wait.end(), [wait]);
  return {...wait, isOver};
}
