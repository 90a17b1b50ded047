import {useRef} from 'react';

/** A handler that ignores a press while it is still busy with the one before. */
export function useSingleRun<Args extends unknown[], Result>(run: (...args: Args) => Promise<Result>) {
  const busy = useRef(false);
  return async (...args: Args): Promise<Result | undefined> => {
    if (busy.current) return undefined;
    busy.current = true;
    try {
      return await run(...args);
    } finally {
      busy.current = false;
    }
  };
}
