import {asText} from '@/shared/asSent';
import {track} from '@/shared/track';
import {store} from '@/trovik/core/state/store';
import {apiCall, type CaReply} from '../common/service/apiCall';
import {applicant, handleHeaders} from '../common/service/applicant';
import {Cont} from '../common/tables/Cont';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

/** Records on the application which agent opens the account. */
export function savePromotorDetails() {
  const {mobileNumber, appId} = applicant();
  const promoter = store.getState().userDetails;
  return apiCall({
    method: 'POST',
    path: URL.SAVE_PROMOTOR_2,
    at: {appId},
    headers: {customerHandleNumber: mobileNumber},
    body: {promoterName: promoter?.userName, promoterPhone: promoter?.mobileNo},
    start: FCont.CA_DOCUMENT_SCREEN_SAVE_PROMOTOR_DETAILS_START,
  });
}

const panEvents = [FCont.CA_DOCUMENT_SCREEN_SAVE_PAN_START, FCont.CA_DOCUMENT_SCREEN_SAVE_PAN_END];
const aadhaarEvents = [FCont.CA_DOCUMENT_SCREEN_SAVE_AADHAR_START, FCont.CA_DOCUMENT_SCREEN_SAVE_AADHAR_END];

interface SavedDocument extends Pick<CaReply, 'meta'> {
  /** Only after a success. */
  docId?: string;
  /** Why the document was refused, if the service gives a reason. */
  reason?: string;
}

export async function saveDocument(
  docType: 'PAN' | 'AADHAAR' | 'VID',
  docNumber: string,
  mobileNumber: string,
): Promise<SavedDocument> {
  const [start, saved] = docType === Cont.PAN ? panEvents : aadhaarEvents;
  const reply = await apiCall<string>({
    method: 'POST',
    path: URL.POST_DOC,
    headers: handleHeaders(mobileNumber),
    body: {
      docType,
      docNumber,
      metaRequestDTO: {appType: Cont.CA_BIOMETRIC, applicationId: applicant().appId},
    },
    start,
  });
  if (reply.end !== 'accepted' || !reply.data)
    return {meta: reply.meta, reason: asText(reply.errors?.[0]?.description)};
  track(saved);
  return {docId: reply.data};
}
