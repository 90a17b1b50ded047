import {useEffect, useEffectEvent} from 'react';

/** Calls `run` once `isWaiting` has been true for `ms` milliseconds, unless the component has gone by then. */
export function useTimeout(run: () => void, ms: number, isWaiting = true): void {
  const onTime = useEffectEvent(run);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => onTime(), ms);
    return () => clearTimeout(timer);
  }, [ms, isWaiting]);
}
