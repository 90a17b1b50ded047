import {store} from '@/trovik/core/state/store';
import {apiCall} from '../common/service/apiCall';
import {applicant, contentHeaders} from '../common/service/applicant';
import {Configs} from '../common/tables/Configs';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

interface CheckedDocument {
  docId?: string;
  docType?: string;
  docStatus?: string;
  /** Only in an Aadhaar document: the key by which the vault knows the number. */
  docNumber?: string;
}

export interface DocumentList {
  listOfDocumentResponseDTO?: (CheckedDocument | null)[];
}

export function fetchAadharPanStatus() {
  const {mobileNumber, appId} = applicant();
  return apiCall<DocumentList>({
    method: 'GET',
    path: URL.DOC_APP_ID,
    at: {appId},
    headers: {customerhandlenumber: mobileNumber, ...contentHeaders, callerEntity: Configs.CA_CALLER_ENTITY},
    start: FCont.CA_DOC_VERIFY_FETCH_DOC_STATUS_START,
  });
}

/** Makes the bank check the PAN again. What the form didn't ask for is empty. */
export const callNSDLapi = (nameOnPan: string, dobOnPan: string) =>
  apiCall({
    method: 'POST',
    path: URL.NSDL_API_URL,
    headers: {mobileNumber: applicant().mobileNumber},
    body: {panDocId: store.getState().caPanRecords?.panDocNo, nameOnPan, dobOnPan},
    start: FCont.CA_DOC_VERIFY_NSDL_START,
    success: FCont.CA_DOC_VERIFY_NSDL_END,
  });
