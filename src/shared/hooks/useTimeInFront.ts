import {useIsFocused} from '@react-navigation/native';
import {useLayoutEffect, useRef} from 'react';

/**
 * Like `useLifetime`, for a screen that stays open beneath the next one. Ask it when work begins: the signal ends as
 * soon as the screen is no longer in front, and coming back doesn't revive it.
 */
export function useTimeInFront(): () => AbortSignal {
  const isInFront = useIsFocused();
  const stay = useRef(new AbortController());
  // Before the screen's own effects, which may begin work as soon as it is in front.
  useLayoutEffect(() => {
    if (!isInFront) return;
    const current = new AbortController();
    stay.current = current;
    return () => current.abort();
  }, [isInFront]);
  return () => stay.current.signal;
}
