import type {Headers} from '@/shared/requests/http';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {apiCall, type CaReply, type RequestEvents} from '../service/apiCall';
import {applicant, handleHeaders} from '../service/applicant';
import {Cont} from '../tables/Cont';
import {URL} from '../tables/URL';
import {type Answers, type ConsentEntry, consentPayload, hasConsents} from './answers';

export async function postConsents(
  consents: ConsentEntry[],
  events: RequestEvents,
  headers: Headers = handleHeaders(applicant().mobileNumber),
): Promise<CaReply['end']> {
  const {end} = await apiCall({
    method: 'POST',
    path: URL.POST_CONSENT,
    headers,
    body: {data: {consents}, meta: {appType: Cont.CA_BIOMETRIC, appId: applicant().appId}},
    ...events,
  });
  return end;
}

/**
 * Saves a step's answers; without consents there is nothing to save. Before the OTP is accepted, the store has no
 * mobile number, so `mobileNumber` must be given.
 */
export async function saveConsents(
  list: readonly ConsentRecord[],
  answers: Answers,
  events: RequestEvents,
  mobileNumber = applicant().mobileNumber,
): Promise<CaReply['end']> {
  if (!hasConsents(list)) return 'accepted';
  return postConsents(consentPayload(list, answers, mobileNumber), events, handleHeaders(mobileNumber));
}
