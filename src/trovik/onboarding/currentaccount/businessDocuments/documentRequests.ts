/*
 * Asks the bank about business documents: one request looks up what is found for the customer and
 * which choices to offer, the other has a single document verified. Both take the customer from
 * `applicant()` and boil the reply's codes down to a small result, so callers needn't know the
 * codes. Both also tell a barred customer apart from a failed request.
 */
import {track} from '@/shared/track';
import type {BusinessDocumentRecord} from '@/trovik/core/state/areas/currentAccountDetails';
import {choicesOf} from '../common/details/detailRequests';
import {apiCall, type CaReply} from '../common/service/apiCall';
import {applicant, handleHeaders} from '../common/service/applicant';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

const BARRED: string[] = [Err.E_4094, Err.E_4095, Err.E_4096];

/**
 * The code is compared as text, so it matches whether it arrives as a number or as a string.
 */
const isBarred = ({meta}: CaReply) => meta?.status === 1 && BARRED.includes(String(meta.code));

interface FetchedDocuments {
  panFetchedDocs?: (BusinessDocumentRecord & {responseCode?: string})[];
  allowedBusinessDocs?: string[];
  busDocAddressMismatchReasons?: string[];
}

interface Findings {
  /** The GST registration that the bank has found for the PAN, and verified. */
  gstNumber?: string;
  /**
   * True if at least one GST entry wasn't verified, even when another one was.
   */
  hasFaultyGst: boolean;
  types: string[];
  /**
   * Undefined if the reply has no such list, which the caller treats as a failure.
   */
  reasons?: string[];
}

export async function fetchGstUdyamDetails(): Promise<Findings | 'barred' | 'failed'> {
  const {mobileNumber, appId} = applicant();
  const reply = await apiCall<FetchedDocuments>({
    method: 'GET',
    path: URL.FETCH_GST_UDYAM_LIST,
    at: {appId},
    headers: {customerHandleNumber: mobileNumber},
    start: FCont.CA_BUSINESS_DOCUMENT_GET_FETCH_GST_UDYAM_START,
  });
  if (reply.end !== 'accepted' || !reply.data) return isBarred(reply) ? 'barred' : 'failed';
  track(FCont.CA_BUSINESS_DOCUMENT_GET_FETCH_GST_UDYAM_END);
  const {panFetchedDocs, allowedBusinessDocs, busDocAddressMismatchReasons: reasons} = reply.data;
  const found = panFetchedDocs ?? [];
  // A missing list has become an empty one and means that nothing was found. Anything else that
  // isn't an array is a failure, since `filter` couldn't run on it.
  if (!Array.isArray(found)) return 'failed';
  const gst = found.filter(entry => entry?.docType === Cont.GSTVal);
  const verified = gst.filter(({responseCode}) => responseCode === Err.E_4080);
  // With two GST entries of which one is verified, 1 < 2 makes `hasFaultyGst` true, yet
  // `gstNumber` is given too. If several are verified the last one counts, and if none is,
  // `gstNumber` is undefined.
  return {
    gstNumber: verified.at(-1)?.docNumber,
    hasFaultyGst: verified.length < gst.length,
    types: choicesOf(allowedBusinessDocs),
    reasons: reasons ? choicesOf(reasons) : undefined,
  };
}

export type Verdict =
  | {end: 'verified'; hasOtherAddress?: boolean}
  /** "unverified": the document couldn't be verified. "mismatch": it doesn't belong to this customer and shop. */
  | {end: 'unverified' | 'mismatch'; errorId: string}
  | {end: 'barred' | 'failed'};

const unverified = (errorId: string): Verdict => ({end: 'unverified', errorId});
const mismatch = (errorId: string): Verdict => ({end: 'mismatch', errorId});

/**
 * The kind of verdict decides which count goes up: "unverified" counts against the one document,
 * "mismatch" against the pair. A code that isn't listed here ends as "failed", which costs no try.
 */
const refusals: Partial<Record<string, Verdict>> = {
  [Err.E_4081]: unverified(Cont.docTechnicalFail_4081),
  [Err.E_4088]: unverified(Cont.docTechnicalFail_4081),
  [Err.E_4091]: unverified(Cont.docTechnicalFail_4081),
  [Err.E_4082]: unverified(Cont.docVerificationFail),
  [Err.E_4083]: unverified(Cont.docStateFail_4083),
  [Err.E_4084]: unverified(Cont.docCertificateFail_4084),
  [Err.E_4085]: mismatch(Cont.docPinMatchFail),
  [Err.E_4086]: mismatch(Cont.docNameMatchFail),
  [Err.E_4066]: mismatch(Cont.udyamNameMatchFail),
  [Err.E_4089]: mismatch(Cont.docLegalNameMatchFail),
  [Err.E_4090]: mismatch(Cont.docAddMatchFail),
  [Err.E_4092]: mismatch(Cont.docAddMatchFail),
};

/**
 * `busDocRef` is the document's place counted from 1, so index 0 is sent as "1" and index 1 as
 * "2".
 */
export async function verifyDoc(
  busDocRef: string,
  {docType, docNumber}: BusinessDocumentRecord,
): Promise<Verdict> {
  const {mobileNumber, appId} = applicant();
  const reply = await apiCall({
    method: 'POST',
    path: URL.POST_DOC,
    headers: {...handleHeaders(mobileNumber), busDocRef},
    body: {docType, docNumber, metaRequestDTO: {appType: Cont.CA_BIOMETRIC, applicationId: appId}},
    start: FCont.CA_BUSINESS_DOCUMENT_VERIFY_DOC_START,
  });
  const code = String(reply.meta?.code);
  if (!reply.data) return {end: 'failed'};
  // This has to come before the refusals: the barred codes aren't in that table and would end as
  // "failed".
  if (isBarred(reply)) return {end: 'barred'};
  // Settled before `reply.end` is looked at, so a refusal keeps its own message even if the reply
  // doesn't count as accepted.
  if (reply.meta?.status === 1) return refusals[code] ?? {end: 'failed'};
  if (reply.end !== 'accepted') return {end: 'failed'};
  if (code === Err.E_4093) return {end: 'verified', hasOtherAddress: true};
  // An unknown code must not pass for a success, so the codes that verify a document are named one
  // by one.
  if (code !== Err.E_4080 && code !== Err.E_4087) return {end: 'failed'};
  track(FCont.CA_BUSINESS_DOCUMENT_VERIFY_DOC_END);
  return {end: 'verified'};
}
