import {useRef} from 'react';

/**
 * Keeps a double tap from starting something twice: for so many milliseconds after a start another one of its kind is
 * refused, unless the first has ended by then.
 */
export function useTapGuard<Kind extends string>(ms: number) {
  const barredUntil = useRef<Partial<Record<Kind, number>>>({});
  return {
    mayStart(kind: Kind): boolean {
      const now = performance.now();
      if (now < (barredUntil.current[kind] ?? 0)) return false;
      barredUntil.current[kind] = now + ms;
      return true;
    },
    hasEnded(kind: Kind): void {
      barredUntil.current[kind] = 0;
    },
  };
}
