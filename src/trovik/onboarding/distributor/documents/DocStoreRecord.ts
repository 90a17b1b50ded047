/** A document of the distributor's document store. */
export interface DocStoreRecord {
  docId: string;
  docStatus: string;
  /** The `option` of one of the server's document types, or the name that another step gave it. */
  docType: string;
  docNumber?: string | number | null;
  customerHandleNumber?: string;
  appType?: string;
  appId?: string;
  docAuxiliaryInfo?: {FILE_DETAILS?: {fileRequestId?: string; fileURL?: string | null} | null} | null;
  createdAt?: string | null;
  /** Why it was rejected. */
  reason?: string | null;
}

// "5002", deleted softly, has no rule of its own: it counts as uploaded, and leaves its type to be chosen.
export const DOC_CREATED_STATE = '5001';
export const DOC_PENDING_STATE = '5003';
export const DOC_APPROVED_STATE = '5004';
export const DOC_REJECTED_STATE = '5005';
