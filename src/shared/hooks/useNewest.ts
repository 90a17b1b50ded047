import {useEffect, useRef} from 'react';

/**
 * For work of which only the newest run counts. Call the result when a run begins: it returns that run's signal, and
 * aborts the one before. The last signal aborts when the component is gone.
 */
export function useNewest(): () => AbortSignal {
  const newest = useRef<AbortController>(undefined);
  useEffect(() => () => newest.current?.abort(), []);
  return () => {
    newest.current?.abort();
    newest.current = new AbortController();
    return newest.current.signal;
  };
}
