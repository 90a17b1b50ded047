import type {StepKey, StepStateMap} from '@/trovik/core/state/areas/distributor';
import {fetchData, showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {type StatesReply, statesIn} from '@/trovik/onboarding/common/steps/steps';
import {currentApplication, isRekyc} from '../application';
import {STEPS, stepKeys} from '../stepRouting';

/** Gives nothing if the reply lacks the state of a step. */
export async function getAppState(signal: AbortSignal): Promise<StepStateMap | undefined> {
  const application = currentApplication();
  const data = await fetchData<StatesReply>({
    endpoint: 'getAppState',
    id: application.appId,
    signal,
  });
  if (!data) return undefined;
  const fields = stepKeys(isRekyc(application)).map((key): [StepKey, string] => [key, STEPS[key].field]);
  return statesIn(data, fields) ?? showSomethingWentWrong();
}
