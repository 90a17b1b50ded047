import {useRef} from 'react';

/**
 * Keeps a double tap from starting something twice: after a start, `mayStart` refuses the same kind for `ms`
 * milliseconds, or until `hasEnded` is called.
 */
export function useTapGuard<Kind extends string>(ms: number) {
  const blockedUntil = useRef<Partial<Record<Kind, number>>>({});
  return {
    mayStart(kind: Kind): boolean {
      const now = performance.now();
      if (now < (blockedUntil.current[kind] ?? 0)) return false;
      blockedUntil.current[kind] = now + ms;
      return true;
    },
    hasEnded(kind: Kind): void {
      blockedUntil.current[kind] = 0;
    },
  };
}
