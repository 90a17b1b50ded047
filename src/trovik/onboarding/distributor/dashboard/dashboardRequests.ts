import type {StepStateMap} from '../../../core/state/areas/distributor';
import {fetchData, showSomethingWentWrong} from '../../common/service/runRequest';
import {currentApplication, isRekyc} from '../application';
import {STEPS, stepKeys} from '../stepRouting';

/** Gives nothing unless the reply tells of every step. */
export async function getAppState(life: AbortSignal): Promise<StepStateMap | undefined> {
  const application = currentApplication();
  const data = await fetchData<Record<string, {status?: string} | null>>({
    endpoint: 'getAppState',
    id: application.appId,
    life,
  });
  if (!data) return undefined;
  const records = stepKeys(isRekyc(application)).map(key => [key, data[STEPS[key].field]] as const);
  if (records.some(([, record]) => !record)) return showSomethingWentWrong();
  return Object.fromEntries(records.map(([key, record]) => [key, record?.status]));
}
