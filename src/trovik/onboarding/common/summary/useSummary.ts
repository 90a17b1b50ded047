import {useStepData} from '../steps/useStepData';

/**
 * Reads a summary whenever the screen comes to the front. A section that is missing in a reply stays as it was. The
 * summary may be confirmed only if `loadMissing` returns false: then the latest read has succeeded.
 */
export function useSummary<Summary extends object>(
  read: (stay: AbortSignal) => Promise<Summary | null | undefined>,
) {
  const {data: sections, loadMissing} = useStepData<Summary>(need => need([], read), {renews: true});
  return {sections, loadMissing};
}
