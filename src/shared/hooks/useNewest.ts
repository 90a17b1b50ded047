import {useEffect, useRef} from 'react';

/**
 * For work of which only the newest counts. Each call begins a piece of it and gives its signal, which the next call
 * aborts, as does the component's end.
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
