import {useStepData} from '../steps/useStepData';

/**
 * Read whenever the screen comes to the front. A section that a reply lacks stays as it was shown. Before a summary is
 * confirmed, `loadMissing` must find the latest read to have come.
 */
export function useSummary<Summary extends object>(
  read: (stay: AbortSignal) => Promise<Summary | undefined>,
) {
  const {data: sections, loadMissing} = useStepData<Summary>(need => need([], read), {renews: true});
  return {sections, loadMissing};
}
