import {useEffect, useState} from 'react';
import {dispatch} from '@/trovik/core/state/store';

function newWait(onEnd: () => void) {
  const life = new AbortController();
  let isCovering = false;

  function cover(isOn: boolean) {
    if (life.signal.aborted || isOn === isCovering) return;
    isCovering = isOn;
    dispatch.toggleLoader(isOn);
  }

  /** Tells whether the wait was still on: only then may the caller go on to its outcome. */
  function end(): boolean {
    if (life.signal.aborted) return false;
    cover(false);
    life.abort();
    onEnd();
    return true;
  }

  return {life: life.signal, cover, end};
}

/**
 * A screen's one wait for the bank. Such a screen stays open beneath the next one, so the wait ends with its outcome
 * as well as with the screen. Its polls (given `life`) and its loader end with it, and `cover` does nothing any more.
 */
export function useWait() {
  const [isOver, setIsOver] = useState(false);
  const [wait] = useState(() => newWait(() => setIsOver(true)));
  useEffect(() => () => void wait.end(), [wait]);
  return {...wait, isOver};
}
