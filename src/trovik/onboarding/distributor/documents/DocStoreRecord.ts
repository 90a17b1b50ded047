/** A document of the distributor's document store. */
export interface DocStoreRecord {
  docId: string;
  docStatus: string;
  /** The `option` of one of the server's document types, or the name that another step has given the document. */
  docType: string;
  docNumber?: string | number | null;
  customerHandleNumber?: string;
  appType?: string;
  appId?: string;
  docAuxiliaryInfo?: {FILE_DETAILS?: {fileRequestId?: string; fileURL?: string | null} | null} | null;
  createdAt?: string | null;
  /** Why the bank has rejected the document. */
  reason?: string | null;
}

// "5002" is a document that is marked as deleted. It has no rule of its own: it counts as uploaded, and its type can be
// chosen again.
export const DOC_CREATED_STATE = '5001';
export const DOC_PENDING_STATE = '5003';
export const DOC_APPROVED_STATE = '5004';
export const DOC_REJECTED_STATE = '5005';
