// Requests that several of the detail steps make.
import type {OnboardingType} from '@/trovik/core/state/areas/currentAccountDetails';
import {store} from '@/trovik/core/state/store';
import {apiCall, type CaReply, type RequestEvents} from '../service/apiCall';
import {applicant} from '../service/applicant';
import {URL} from '../tables/URL';

interface CustomerRecord extends RequestEvents {
  path: string;
  data: object;
  meta?: object;
  customerId?: string;
}

/** Saves one of the customer's records. Which reply counts as saved differs from record to record. */
export function saveCustomerRecord<Data>({data, meta, customerId, ...call}: CustomerRecord) {
  const {mobileNumber, appId} = applicant();
  return apiCall<Data>({
    ...call,
    method: 'POST',
    at: {customerId: customerId ?? store.getState().caCustomerId},
    headers: {mobileNumber},
    body: {data, meta: {appId, ...meta}},
  });
}

export function saveOnboardingType(
  choice: {onbType: OnboardingType; busDocAddressMismatchReason?: string},
  events: RequestEvents,
) {
  const {mobileNumber, appId} = applicant();
  return apiCall({
    ...events,
    method: 'POST',
    path: URL.POST_ONB_TYPE,
    headers: {appId},
    body: {phoneNumber: mobileNumber, ...choice},
  });
}

export interface Place {
  city: string;
  state: string;
}

/** The agent can't type city or state, so a success that names neither has found no place. */
export async function fetchStateAndCity(
  pincode: string,
  events: RequestEvents,
): Promise<{reply: CaReply; place?: Place}> {
  const reply = await apiCall<Partial<Place>>({
    ...events,
    method: 'GET',
    path: URL.PIN_DETAILS,
    at: {pincode},
  });
  const {city, state} = reply.data ?? {};
  const isFound = reply.end === 'accepted' && !!(city || state);
  return {reply, place: isFound ? {city: city ?? '', state: state ?? ''} : undefined};
}

/** The texts of a value list; none if the bank sent something else. */
export const choicesOf = (list: unknown): string[] =>
  Array.isArray(list) ? list.filter(entry => typeof entry === 'string') : [];
