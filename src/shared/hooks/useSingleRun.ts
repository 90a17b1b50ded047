import {useRef} from 'react';

/** A handler that ignores a press while it is still busy with an earlier one. */
export function useSingleRun<Args extends unknown[], Result>(run: (...args: Args) => Promise<Result>) {
  const busy = useRef(false);
  return async (...args: Args): Promise<Result | undefined> => {
    if (busy.current) return undefined;
    busy.current = true;
    // React Compiler skips a hook with a `finally` clause, so the promise's method takes its place. Thanks to `async`,
    // that method runs its callback after a throw too.
    const running = async () => run(...args);
    return running().finally(() => {
      busy.current = false;
    });
  };
}
