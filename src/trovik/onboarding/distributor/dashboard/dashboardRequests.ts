import type {StepKey} from '@/trovik/core/state/areas/distributor';
import {runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {type StatesReply, statesIn} from '@/trovik/onboarding/common/steps/steps';
import {currentApplication, isRekyc} from '../application';
import {STEPS, stepKeys} from '../stepRouting';

export async function getAppState(signal: AbortSignal) {
  const application = currentApplication();
  const outcome = await runRequest<StatesReply>({endpoint: 'getAppState', id: application.appId, signal});
  const fields = stepKeys(isRekyc(application)).map((key): [StepKey, string] => [key, STEPS[key].field]);
  return statesIn(outcome, fields);
}
