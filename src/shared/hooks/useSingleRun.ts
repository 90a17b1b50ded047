import {useRef} from 'react';

/** A handler that ignores a press while it is still busy with the one before. */
export function useSingleRun<Args extends unknown[], Result>(run: (...args: Args) => Promise<Result>) {
  const busy = useRef(false);
  return async (...args: Args): Promise<Result | undefined> => {
    if (busy.current) return undefined;
    busy.current = true;
    // React Compiler skips a hook that has a `finally` clause. Run from an async function, a throw frees it too.
    const running = async () => run(...args);
    return running().finally(() => {
      busy.current = false;
    });
  };
}
