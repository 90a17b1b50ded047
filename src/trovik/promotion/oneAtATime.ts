import {frameLife} from '@/trovik/core/frameLife';
import {dispatch} from '@/trovik/core/state/store';

/**
 * For a step that outlives the popup or tile which began it. The loader alone is no guard: other work may switch it
 * off. Asked for again meanwhile, the step sends nothing and brings the loader back, which its own end takes away.
 */
export function oneAtATime<Args extends unknown[]>(step: (...args: Args) => Promise<void>) {
  // By frame, so that the next agent doesn't wait for a step of the last one.
  const busy = new WeakSet<AbortSignal>();
  return async (...args: Args): Promise<void> => {
    const life = frameLife();
    if (busy.has(life)) return void dispatch.toggleLoader(true);
    busy.add(life);
    await step(...args).finally(() => busy.delete(life));
  };
}
