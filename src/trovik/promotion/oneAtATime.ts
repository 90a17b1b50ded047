import {frameLife} from '@/trovik/core/frameLife';
import {dispatch} from '@/trovik/core/state/store';

/**
 * For a step that goes on when the popup that started it has closed. The loader alone doesn't prevent a second start,
 * because other work may switch it off. If the step is started again while it runs, it sends nothing more, but switches
 * the loader on again. The running step switches it off at its end.
 */
export function oneAtATime<Args extends unknown[]>(step: (...args: Args) => Promise<void>) {
  // Keyed by `frameLife`, so that the next agent doesn't wait for a step of the former one.
  const busy = new WeakSet<AbortSignal>();
  return async (...args: Args): Promise<void> => {
    const life = frameLife();
    if (busy.has(life)) {
      dispatch.toggleLoader(true);
      return;
    }
    busy.add(life);
    await step(...args).finally(() => busy.delete(life));
  };
}
