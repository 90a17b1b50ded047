/*
 * Fetches the choices for the business profile and saves the filled one. Both results can be used
 * after a failed reply too: the lists are then empty, and a save comes with a flag that says
 * whether it counts as done.
 */
import type {BusinessProfile} from '@/trovik/core/state/areas/currentAccountDetails';
import {choicesOf, saveCustomerRecord} from '../common/details/detailRequests';
import {apiCall} from '../common/service/apiCall';
import {applicant} from '../common/service/applicant';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';
import {LISTS, type Lists} from './businessRules';

export const toLists = (sent?: Partial<Lists>) =>
  Object.fromEntries(LISTS.map(name => [name, choicesOf(sent?.[name])])) as Lists;

/** A list that the bank doesn't send stays empty, without an error message. */
export async function getBusinessProfileValues(): Promise<Lists> {
  const {mobileNumber, appId} = applicant();
  const reply = await apiCall<Partial<Lists>>({
    method: 'GET',
    path: URL.BUSINESS_PROFILE_VALUE,
    headers: {appId, mobile: mobileNumber},
    start: FCont.CA_BUSINESS_DETAILS_GET_PROFILE_START,
    answered: FCont.CA_BUSINESS_DETAILS_GET_PROFILE_END,
  });
  return toLists(reply.data);
}

export async function saveBusinessProfile(data: BusinessProfile, start?: string) {
  const reply = await saveCustomerRecord({path: URL.BUSINESS_DETAILS_REL_PATH, data, start});
  // A refusal can still mean that the profile is saved: this code is enough, and so is any data,
  // even an empty object.
  return {reply, isSaved: reply.meta?.code === Err.E_8070 || !!reply.data};
}
