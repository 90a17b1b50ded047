import {frameLife} from './frameLife';
import {coverBetweenPopups} from './overlays/loaderFor';
import {underLoader} from './overlays/underLoader';

/**
 * For a step that goes on when the popup or sheet that started it has closed. The loader covers the screen until its end,
 * and returns after a popup of other work: otherwise the step could end in the middle of a customer's application. If it
 * is started again while it runs, it sends nothing more.
 */
export function oneAtATime<Args extends unknown[]>(step: (...args: Args) => Promise<void>) {
  // Keyed by `frameLife`, so that the next agent doesn't wait for a step of the former one.
  const running = new WeakMap<AbortSignal, Promise<void>>();
  return (...args: Args): Promise<void> => {
    const life = frameLife();
    return underLoader(() => {
      const run = running.get(life) ?? step(...args).finally(() => running.delete(life));
      running.set(life, run);
      return run;
    }, life).finally(coverBetweenPopups());
  };
}
