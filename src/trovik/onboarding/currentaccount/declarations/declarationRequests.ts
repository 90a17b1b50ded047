import {track} from '@/shared/track';
import {isAnswered} from '@/trovik/core/requests/outcome';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {store} from '@/trovik/core/state/store';
import {type Answers, consentPayload} from '../common/consents/answers';
import {postConsents} from '../common/consents/saveConsents';
import {apiCall, type CaReply} from '../common/service/apiCall';
import {applicant} from '../common/service/applicant';
import {Configs} from '../common/tables/Configs';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

export function saveConsent(list: ConsentRecord[], answers: Answers): Promise<CaReply['end']> {
  const entries = consentPayload(list, answers, applicant().mobileNumber).map(entry =>
    entry.consentType === Cont.WHATSAPP_MSG_CONSENT
      ? {...entry, consentMode: Cont.RAPP, consentPurpose: Cont.WHATSAPP_BANKING}
      : entry,
  );
  return postConsents(
    entries,
    {start: FCont.CA_TNC_PAGE_SAVE_CONSENT_START, success: FCont.CA_TNC_PAGE_SAVE_CONSENT_END},
    {customerhandletype: Configs.CUST_HANDLER_MOBILE},
  );
}

export async function customerDeclaration(isChallenged: boolean): Promise<CaReply['end']> {
  const {appId, mobileNumber} = applicant();
  const {end} = await apiCall({
    method: 'POST',
    path: URL.T_N_C_RISK_CATEGORY,
    at: {customerId: store.getState().caCustomerId},
    headers: {mobileNumber},
    body: {
      data: {politicallyExposedPerson: Cont.no, physicallyChallenged: isChallenged ? Cont.yes : Cont.no},
      meta: {appId},
    },
    start: FCont.CA_TNC_PAGE_CUSTOM_DECLARATION_START,
    success: FCont.CA_TNC_PAGE_CUSTOM_DECLARATION_END,
  });
  return end;
}

/** The two final refusals are named like their failure keys. After any other failure the customer may try again. */
type CreditVerdict = 'passed' | 'CIBIL' | 'CIBIL_FAILURE' | 'refused' | 'unclear' | 'unanswered';

const finalRefusals: Partial<Record<string, CreditVerdict>> = {
  [Err.E_111]: Cont.CIBIL,
  [Err.E_103]: Cont.CIBIL_FAILURE,
};

export async function onCibilCreditAssmnt(): Promise<CreditVerdict> {
  const {appId, mobileNumber} = applicant();
  const reply = await apiCall({
    method: 'GET',
    path: URL.CIBIL_CREDIT_ASSMNT,
    at: {appId},
    headers: {
      customerHandleNumber: mobileNumber,
      'Content-Type': 'application/json',
      customerId: store.getState().caCustomerId,
    },
    start: FCont.CA_TNC_PAGE_CIBIL_CRD_ASSMNT_START,
  });
  if (!isAnswered(reply)) return 'unanswered';
  if (reply.meta?.status === 1) return finalRefusals[String(reply.meta.code)] ?? 'refused';
  if (reply.end !== 'accepted' || reply.meta?.code !== Err.E_000) return 'unclear';
  track(FCont.CA_TNC_PAGE_CIBIL_CRD_ASSMNT_END);
  return 'passed';
}
