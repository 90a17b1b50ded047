import type {BusinessDocumentRecord} from '@/trovik/core/state/areas/currentAccountDetails';
import {Cont} from '../common/tables/Cont';
import {type DocumentEntry, type DocumentIndex, withFields} from './documentPair';
import type {Verdict} from './documentRequests';

export interface DocumentState {
  documents: DocumentEntry[];
  /** Either document may be the wrong one, so they are counted together. */
  mismatches: number;
  /** Only an individual's account can still be opened. */
  isExhausted: boolean;
  /** The reason for another address. Asked once a document has been verified whose address isn't the shop's. */
  reason?: {chosen: string; error?: string};
}

/** A message of the bank. `docType` takes the place of the document's name in it. */
export interface Message {
  errorId: string;
  docType?: string;
  endsOpening?: boolean;
}

interface Verification {
  index: DocumentIndex;
  /** What was verified. Another number may have been typed before the loader covered the field. */
  sent: BusinessDocumentRecord;
  verdict: Verdict;
  caIndividualFlag: boolean;
}

const refused = {isVerified: false, needsEdit: true};

/** What the bank's verdict on a document changes. With a `failure`, the opening ends on that failure's screen. */
export function afterVerdict(
  {documents, mismatches, reason}: DocumentState,
  {index, sent, verdict, caIndividualFlag}: Verification,
): Partial<DocumentState> & {message?: Message; failure?: string} {
  switch (verdict.end) {
    case 'verified':
      return {
        documents: withFields(documents, index, {docNumber: sent.docNumber, isVerified: true}),
        reason: verdict.hasOtherAddress ? (reason ?? {chosen: ''}) : reason,
      };

    case 'unverified': {
      const {failures} = documents[index];
      const counted = withFields(documents, index, {...refused, failures: failures + 1});
      if (failures < Cont.maxRetryLimit)
        return {documents: counted, message: {errorId: verdict.errorId, docType: sent.docType}};
      if (!caIndividualFlag) return {documents: counted, failure: Cont.stopSolepropJourney};
      return {documents: counted, isExhausted: true, message: {errorId: Cont.docVerificationExhaust}};
    }

    case 'mismatch': {
      const isFound = documents[0].docType === Cont.GSTVal;
      return {
        // A GST registration that the bank has found itself can't be the wrong one.
        documents: documents.map((each, at) => (at === 0 && isFound ? each : {...each, ...refused})),
        mismatches: mismatches + 1,
        message:
          mismatches < Cont.maxRetryLimit
            ? {errorId: verdict.errorId}
            : {errorId: Cont.docMisMatchExhaust, endsOpening: true},
      };
    }

    case 'barred':
      return {failure: Cont.BLACKLIST};

    case 'failed':
      return {message: {errorId: Cont.docDefaultExhaust}};
  }
}
