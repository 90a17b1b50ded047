import {useEffect, useState} from 'react';
import {loaderFor} from '@/trovik/core/overlays/loaderFor';

function newWait(onEnd: () => void) {
  const life = new AbortController();
  const loader = loaderFor(life.signal);

  /** Ends the wait. False if it had already ended: then the caller must not go on to its outcome. */
  function end(): boolean {
    if (life.signal.aborted) return false;
    life.abort();
    onEnd();
    return true;
  }

  return {life: life.signal, loader, end};
}

/**
 * A screen's wait for the bank. The screen stays open below the next one, so the wait ends as soon as it has an
 * outcome, not only when the screen closes. Then its loader goes off for good, and polls that were given `life` stop.
 */
export function useWait() {
  const [isOver, setIsOver] = useState(false);
  const [wait] = useState(() => newWait(() => setIsOver(true)));
  useEffect(() => () => void wait.end(), [wait]);
  return {...wait, isOver};
}
