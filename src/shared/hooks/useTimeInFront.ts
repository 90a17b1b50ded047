import {useIsFocused} from '@react-navigation/native';
import {useLayoutEffect, useRef} from 'react';

/**
 * Like `useLifetime`, for a screen that stays open beneath the next one. Call the result when work begins: it returns a
 * signal that aborts as soon as the screen is no longer in front. Each return to the screen has a new signal.
 */
export function useTimeInFront(): () => AbortSignal {
  const isInFront = useIsFocused();
  const stay = useRef(new AbortController());
  // A layout effect runs before the screen's own effects, which may begin work as soon as it is in front.
  useLayoutEffect(() => {
    if (!isInFront) return;
    const current = new AbortController();
    stay.current = current;
    return () => current.abort();
  }, [isInFront]);
  return () => stay.current.signal;
}
