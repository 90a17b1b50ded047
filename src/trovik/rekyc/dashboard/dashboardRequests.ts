import {askFor} from '../ask';
import {currentRetailer} from '../currentRetailer';
import {rekycRequests} from '../requestTables';
import {type RekycStepStateMap, STATE_FIELDS} from './rekycSteps';

type StatesReply = Record<string, {status?: string} | null | undefined>;

/** A reply counts only if it tells of every step. */
function toStates(reply: StatesReply): RekycStepStateMap | undefined {
  const fields = Object.entries(STATE_FIELDS);
  if (fields.some(([, field]) => !reply[field])) return undefined;
  return Object.fromEntries(fields.map(([key, field]) => [key, reply[field]?.status]));
}

export const getRetRekycAppState = (life: AbortSignal) =>
  askFor(rekycRequests.getRetRekycAppState, {id: currentRetailer().appId, life}, toStates);
