// Decides what follows from one read of the documents' statuses.
import type {CaReply} from '../common/service/apiCall';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import type {DocumentList} from './checkRequests';

/** What must be entered again as it stands on the PAN. */
export interface RequestedDetails {
  name?: boolean;
  dob?: boolean;
}

export type Verdict =
  | {end: 'verified'; docNumber: string}
  | {end: 'reEnter'; requested: RequestedDetails; errorId: string}
  /** Leads back to the documents. */
  | {end: 'failed'; code?: string; errorId: string}
  | {end: 'deadEnd'; failureKey: string}
  /** "reRead": read again soon. "repeat": read again after a long wait. */
  | {end: 'reRead' | 'repeat'};

interface ReadContext {
  panDocNo?: string;
  aadharDocNo?: string;
  /** True if details were entered again before this read. */
  isFollowUp: boolean;
  mayReRead: boolean;
  mayRepeat: boolean;
}

type ByStatus<Row> = Partial<Record<string, Row>>;

const panPasses: string[] = [Err.E_4041, Err.E_4048, Err.E_4072];
const aadhaarPasses: string[] = [Err.E_4001, Err.E_4012, Err.E_4014];

const mismatches: ByStatus<[requested: RequestedDetails, first: string, followUp: string]> = {
  [Err.E_4064]: [{name: true}, Cont.Nsdl_Name_Failure_start, Cont.Nsdl_Name_Failure],
  [Err.E_4065]: [{dob: true}, Cont.Nsdl_Dob_Failure_start, Cont.Nsdl_Dob_Failure],
  [Err.E_4066]: [{name: true, dob: true}, Cont.Nsdl_Failure_start, Cont.Nsdl_Failure],
};

const panDeadEnds: ByStatus<string> = {
  [Err.E_4068]: Cont.PAN_DOB_AGE_LIMIT_FAILURE,
  [Err.E_4069]: Cont.PAN_DOB_AGE_MORE_THAN_75,
  [Err.E_4070]: Cont.ADHAAR_PAN_NOT_LINKED,
  [Err.E_4071]: Cont.merchant_blocked,
};

const failed = (errorId: string, code?: string): Verdict => ({end: 'failed', errorId, code});

/** Undefined for a PAN that has passed. */
function judgePan(status: string, {isFollowUp, mayReRead, mayRepeat}: ReadContext): Verdict | undefined {
  if (panPasses.includes(status)) return undefined;
  if (status === Err.E_4042) return failed(Cont.PAN_VARIFICATION_FAILED);
  const mismatch = mismatches[status];
  if (mismatch) return {end: 'reEnter', requested: mismatch[0], errorId: mismatch[isFollowUp ? 2 : 1]};
  if (status === Err.E_4062 && mayReRead) return {end: 'reRead'};
  // Until the long waits are used up, even a status that ends the opening may still change.
  if (!isFollowUp && mayRepeat) return {end: 'repeat'};
  const failureKey = panDeadEnds[status];
  return failureKey ? {end: 'deadEnd', failureKey} : failed(Cont.PAN_FAILURE_ERR);
}

/**
 * Goes through the list in order. A dead end or a wait decides at once, otherwise each document's last entry counts.
 */
export function judgeDocuments(reply: CaReply<DocumentList>, context: ReadContext): Verdict {
  if (reply.end !== 'accepted')
    return failed(Cont.SOMETHINGWENTWRONG, reply.end === 'refused' ? Err.FE_123 : Err.FE_124);

  let pan: Verdict | undefined = failed(Cont.PAN_FAILURE_ERR);
  let aadhaar = failed(Cont.AADHAAR_VARIFICATION_FAILED);
  const list = reply.data?.listOfDocumentResponseDTO;
  for (const entry of Array.isArray(list) ? list : []) {
    const {docId, docType, docStatus = '', docNumber} = entry ?? {};
    if (docId === context.panDocNo && docType === Cont.PAN) {
      pan = judgePan(docStatus, context);
      if (pan && pan.end !== 'failed' && pan.end !== 'reEnter') return pan;
    } else if (docId === context.aadharDocNo && (docType === Cont.AADHAAR || docType === Cont.VID)) {
      if (docStatus === Err.E_4013) return {end: 'deadEnd', failureKey: Cont.merchant_blocked};
      if (!aadhaarPasses.includes(docStatus)) aadhaar = failed(Cont.AADHAAR_VARIFICATION_FAILED);
      else aadhaar = docNumber ? {end: 'verified', docNumber} : failed(Cont.SOMETHINGWENTWRONG, Err.FE_167);
    }
  }
  return pan ?? aadhaar;
}
