import {apiCall} from '../common/service/apiCall';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';
import {feeHeaders} from '../fee/feeRequests';
import type {PlansRecord} from './planPrices';

/** Null if no plans came, for any reason. */
export async function getPlans(): Promise<PlansRecord | null> {
  const reply = await apiCall<PlansRecord>({
    method: 'GET',
    path: URL.GET_SUBCRIPTION_PLAN,
    headers: feeHeaders(),
    start: FCont.CA_SUBSCRIPTION_SCRN_GET_SUB_DETAILS_START,
    answered: FCont.CA_SUBSCRIPTION_SCRN_GET_SUB_DETAILS_END,
  });
  return reply.end === 'accepted' && Array.isArray(reply.data?.subscriptionPlans) ? reply.data : null;
}
