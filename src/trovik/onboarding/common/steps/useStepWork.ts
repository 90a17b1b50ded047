import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import type {LoaderSwitch} from '@/trovik/core/overlays/loaderFor';
import {underLoader} from '@/trovik/core/overlays/underLoader';

/**
 * Runs a step's work under the loader. When the step is left, `stay` ends, which tells the work to stop. The loader
 * goes off at once and the result is dropped: the next screen may belong to another customer.
 */
export function useStepWork() {
  const inFront = useTimeInFront();
  return async <Value>(
    work: (stay: AbortSignal, loader: LoaderSwitch) => Promise<Value>,
  ): Promise<Value | undefined> => {
    const stay = inFront();
    if (stay.aborted) return undefined;
    const value = await underLoader(loader => work(stay, loader), stay);
    return stay.aborted ? undefined : value;
  };
}
