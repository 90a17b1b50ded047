import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import type {LoaderSwitch} from '@/trovik/core/overlays/loaderFor';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import type {Exit} from './exits';

/** After each `await` the work must check `stay`: once that has ended, nothing may be stored or sent. */
type Work<Result> = (stay: AbortSignal, loader: LoaderSwitch) => Promise<Result>;

/** Runs work that may end the step. If the screen is no longer in front by then, its exit isn't called. */
export type Perform = (work: Work<Exit | undefined>) => Promise<void>;

/**
 * Runs a step's requests under the loader, one piece of work at a time. `run` returns undefined if it was busy, or if
 * the screen has left the front meanwhile.
 */
export function useStep() {
  const whileInFront = useStepWork();
  const [isBusy, setBusy] = useState(false);

  const run = useSingleRun(async <Result>(work: Work<Result>): Promise<Result | undefined> => {
    setBusy(true);
    const result = await whileInFront(work);
    setBusy(false);
    return result;
  });

  const perform: Perform = async work => (await run(work))?.();

  return {run, perform, isBusy};
}
