import {runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {type StatesReply, statesIn} from '@/trovik/onboarding/common/steps/steps';
import {currentRetailer} from '../currentRetailer';
import {forRetailer, rekycRequests} from '../requestTables';
import {STATE_FIELDS} from './rekycSteps';

export async function getRetRekycAppState(signal: AbortSignal) {
  const about = {id: currentRetailer().appId, signal};
  const outcome = await runRequest<StatesReply>(forRetailer(rekycRequests.getRetRekycAppState, about));
  return statesIn(outcome, Object.entries(STATE_FIELDS));
}
