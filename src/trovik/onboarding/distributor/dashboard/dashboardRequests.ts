import type {StepKey, StepStateMap} from '../../../core/state/areas/distributor';
import {fetchData, showSomethingWentWrong} from '../../common/service/runRequest';
import {type StatesReply, statesIn} from '../../common/steps/steps';
import {currentApplication, isRekyc} from '../application';
import {STEPS, stepKeys} from '../stepRouting';

/** Gives nothing unless the reply tells of every step. */
export async function getAppState(life: AbortSignal): Promise<StepStateMap | undefined> {
  const application = currentApplication();
  const data = await fetchData<StatesReply>({
    endpoint: 'getAppState',
    id: application.appId,
    life,
  });
  if (!data) return undefined;
  const fields = stepKeys(isRekyc(application)).map((key): [StepKey, string] => [key, STEPS[key].field]);
  return statesIn(data, fields) ?? showSomethingWentWrong();
}
