import {useRef} from 'react';

/** A handler that ignores a press while it is still busy with the one before. */
export function useSingleRun<Args extends unknown[]>(run: (...args: Args) => Promise<void>) {
  const busy = useRef(false);
  return async (...args: Args) => {
    if (busy.current) return;
    busy.current = true;
    await run(...args).finally(() => {
      busy.current = false;
    });
  };
}
