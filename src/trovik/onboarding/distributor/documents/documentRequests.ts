import {listOf} from '@/trovik/core/requests/replies';
import type {SentDocument} from '@/trovik/onboarding/common/documents/sendPhotos';
import {
  fetchData,
  isAccepted,
  runRequest,
  type ServiceRequest,
} from '@/trovik/onboarding/common/service/runRequest';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication, customerHeader} from '../application';
import {toldOnlyIfRefused} from '../stepRequests';
import type {DocStoreRecord} from './DocStoreRecord';
import type {DocumentCard} from './documentCards';

export async function getDocumentData(signal: AbortSignal): Promise<OptionRow[] | undefined> {
  const data = await fetchData<{staticData: {upload_documents?: OptionRow[] | null} | null}>({
    endpoint: 'getDocumentData',
    headers: customerHeader(),
    onRefusal: 'silence',
    signal,
  });
  return data && listOf(data.staticData?.upload_documents);
}

export type ListRules = Pick<ServiceRequest, 'onRefusal' | 'signal'>;

export async function getDocuments(rules?: ListRules) {
  const {end, data} = await runRequest<{size?: number; documents?: DocStoreRecord[] | null}>({
    endpoint: 'getAllDocuments',
    id: currentApplication().appId,
    headers: customerHeader(),
    onRefusal: 'silence',
    onNoReply: OnboardingConst.SOMETHING_WENT_WRONG,
    ...rules,
  });
  return {end, documents: end === 'accepted' && data?.size ? listOf(data.documents) : []};
}

const blankRecord = {
  docId: '',
  createdAt: '',
  reason: '',
  docAuxiliaryInfo: {FILE_DETAILS: {fileRequestId: '', fileURL: ''}},
};

/**
 * Sends the whole card to the store, with its id if the document was rejected. The step itself tells the user of a
 * refusal.
 */
export const registerDocument = (
  {stored, docType, docNumber, imagesList}: DocumentCard,
  {fileRequestId, fileName}: SentDocument,
) =>
  runRequest({
    endpoint: 'saveDocStore',
    body: {
      ...(stored ?? blankRecord),
      docType,
      docNumber,
      imagesList,
      fileRequestId,
      tempDocId: fileRequestId,
      collapsed: false,
      appId: currentApplication().appId,
      fileName,
    },
    encrypted: true,
    locates: true,
    onRefusal: 'silence',
    onNoReply: OnboardingConst.SOMETHING_WENT_WRONG,
  });

export const deleteDocument = (id: string) =>
  isAccepted({
    endpoint: 'deleteDocument',
    id,
    headers: customerHeader(),
    encrypted: true,
    ...toldOnlyIfRefused,
  });

export const validateDocuments = () =>
  isAccepted({
    endpoint: 'validateDocuments',
    id: currentApplication().appId,
    headers: customerHeader(),
    encrypted: true,
    ...toldOnlyIfRefused,
  });
