import {frameLife} from './frameLife';
import {underLoader} from './overlays/underLoader';

/**
 * For a step that goes on when the popup or sheet that started it has closed. If it is started again while it runs, it
 * sends nothing more, and the loader covers the screen until its end.
 */
export function oneAtATime<Args extends unknown[]>(step: (...args: Args) => Promise<void>) {
  // Keyed by `frameLife`, so that the next agent doesn't wait for a step of the former one.
  const running = new WeakMap<AbortSignal, Promise<void>>();
  return async (...args: Args): Promise<void> => {
    const life = frameLife();
    const former = running.get(life);
    if (former) return underLoader(() => former, life);
    const own = step(...args).finally(() => running.delete(life));
    running.set(life, own);
    await own;
  };
}
