import {useTimeInFront} from '../../../../shared/hooks/useTimeInFront';
import {underLoader} from '../../../core/overlays/underLoader';
import {dispatch} from '../../../core/state/store';

/**
 * Runs a step's work under the loader. When the step is left, the work is told to stop by `life`, the loader goes
 * at once and nothing is given: the next screen may belong to another customer.
 */
export function useStepWork() {
  const inFront = useTimeInFront();
  return async <Value>(work: (life: AbortSignal) => Promise<Value>): Promise<Value | undefined> => {
    const life = inFront();
    if (life.aborted) return undefined;
    const uncover = () => dispatch.toggleLoader(false);
    life.addEventListener('abort', uncover);
    const value = await underLoader(() => work(life), life);
    life.removeEventListener('abort', uncover);
    return life.aborted ? undefined : value;
  };
}
