import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {dispatch} from '@/trovik/core/state/store';

/**
 * Runs a step's work under the loader. When the step is left, `stay` ends, which tells the work to stop. The loader
 * goes off at once and the result is dropped: the next screen may belong to another customer.
 */
export function useStepWork() {
  const inFront = useTimeInFront();
  return async <Value>(work: (stay: AbortSignal) => Promise<Value>): Promise<Value | undefined> => {
    const stay = inFront();
    if (stay.aborted) return undefined;
    const hideLoader = () => dispatch.toggleLoader(false);
    stay.addEventListener('abort', hideLoader);
    const value = await underLoader(() => work(stay), stay);
    stay.removeEventListener('abort', hideLoader);
    return stay.aborted ? undefined : value;
  };
}
