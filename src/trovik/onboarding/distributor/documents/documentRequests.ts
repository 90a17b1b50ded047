import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {listOf} from '@/trovik/core/requests/replies';
import type {SentDocument} from '@/trovik/onboarding/common/documents/sendPhotos';
import {isAccepted, runQuietly} from '@/trovik/onboarding/common/service/runRequest';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {currentApplication, customerHeader} from '../application';
import type {DocStoreRecord} from './DocStoreRecord';
import type {DocumentCard} from './documentCards';

export async function getDocumentData(signal: AbortSignal): Promise<OptionRow[] | null> {
  const {end, value} = await runQuietly<{staticData: {upload_documents?: OptionRow[] | null} | null}>({
    endpoint: 'getDocumentData',
    headers: customerHeader(),
    signal,
  });
  return end === 'accepted' ? listOf(value?.staticData?.upload_documents) : null;
}

export interface ListRules {
  /** Otherwise the user is told of a lost reply only. */
  tellsRefusal?: boolean;
  signal?: AbortSignal;
}

export async function getDocuments({tellsRefusal, signal}: ListRules = {}) {
  const {end, value, message} = await runQuietly<{size?: number; documents?: DocStoreRecord[] | null}>({
    endpoint: 'getAllDocuments',
    id: currentApplication().appId,
    headers: customerHeader(),
    signal,
  });
  if (message && (tellsRefusal || end === 'lost')) onErrorHandler({message2: message});
  return {end, documents: end === 'accepted' && value?.size ? listOf(value.documents) : []};
}

const blankRecord = {
  docId: '',
  createdAt: '',
  reason: '',
  docAuxiliaryInfo: {FILE_DETAILS: {fileRequestId: '', fileURL: ''}},
};

/** Sends the whole card to the store, with its id if the document was rejected. */
export const registerDocument = (
  {stored, docType, docNumber, imagesList}: DocumentCard,
  {fileRequestId, fileName}: SentDocument,
) =>
  runQuietly({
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
  });

export const deleteDocument = (id: string) =>
  isAccepted({
    endpoint: 'deleteDocument',
    id,
    headers: customerHeader(),
    encrypted: true,
    errorStatus: 'no reply',
    noReplyText: null,
  });

export const validateDocuments = () =>
  isAccepted({
    endpoint: 'validateDocuments',
    id: currentApplication().appId,
    headers: customerHeader(),
    encrypted: true,
    errorStatus: 'no reply',
    noReplyText: null,
  });
