import {type StatesReply, statesIn} from '@/trovik/onboarding/common/steps/steps';
import {currentRetailer} from '../currentRetailer';
import {rekycRequests} from '../requestTables';
import {readForRetailer} from '../runForRetailer';
import {STATE_FIELDS} from './rekycSteps';

export const getRetRekycAppState = (signal: AbortSignal) =>
  readForRetailer(
    rekycRequests.getRetRekycAppState,
    {id: currentRetailer().appId, signal},
    (reply: StatesReply) => statesIn(reply, Object.entries(STATE_FIELDS)),
  );
