import {useState} from 'react';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {useTimeInFront} from '../../../../shared/hooks/useTimeInFront';
import {underLoader} from '../../../core/overlays/underLoader';
import {dispatch} from '../../../core/state/store';

/** After each wait it must look at `stay`: once that has ended, nothing may be stored or sent. */
type Work<Result> = (stay: AbortSignal) => Promise<Result>;

const loaderOff = () => dispatch.toggleLoader(false);

/**
 * Runs a step's requests under the loader, one piece of work at a time. `run` gives nothing if it was busy, or if the
 * screen has left the front meanwhile. Open the next screen with its result: from within, the loader of that screen
 * could go off with this one's.
 */
export function useStep() {
  const timeInFront = useTimeInFront();
  const [isBusy, setBusy] = useState(false);

  const run = useSingleRun(async <Result>(work: Work<Result>): Promise<Result | undefined> => {
    const stay = timeInFront();
    if (stay.aborted) return undefined;
    setBusy(true);
    stay.addEventListener('abort', loaderOff);
    const result = await underLoader(() => work(stay), stay);
    stay.removeEventListener('abort', loaderOff);
    setBusy(false);
    return stay.aborted ? undefined : result;
  });

  return {run, isBusy};
}
