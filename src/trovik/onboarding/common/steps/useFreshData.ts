import {useStepData} from './useStepData';

/**
 * For a dashboard or a summary: reads it whenever the screen comes to the front. What is missing in a reply stays as it
 * was. The main button may go on only if `loadMissing` returns false: then the latest read has succeeded.
 */
export const useFreshData = <Data extends object>(
  read: (stay: AbortSignal) => Promise<Partial<Data> | null | undefined>,
) => useStepData<Data>(need => need([], read), {renews: true});
