import {type StatesReply, statesIn} from '../../onboarding/common/steps/steps';
import {askFor} from '../ask';
import {currentRetailer} from '../currentRetailer';
import {rekycRequests} from '../requestTables';
import {STATE_FIELDS} from './rekycSteps';

export const getRetRekycAppState = (life: AbortSignal) =>
  askFor(rekycRequests.getRetRekycAppState, {id: currentRetailer().appId, life}, (reply: StatesReply) =>
    statesIn(reply, Object.entries(STATE_FIELDS)),
  );
