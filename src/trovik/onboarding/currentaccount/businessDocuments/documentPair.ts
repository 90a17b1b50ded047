/*
 * Defines the two documents and the operations on them, but leaves keeping them to the caller.
 * pairOf wraps the entries of one render; its operations work out new fields and pass them with an
 * index to `change`, so the entries it was given stay as they were.
 */
import type {BusinessDocumentRecord} from '@/trovik/core/state/areas/currentAccountDetails';
import {Cont} from '../common/tables/Cont';
import {handleUdyamInputChange, validateData} from './documentNumbers';

export type DocumentIndex = 0 | 1;

export interface DocumentEntry extends BusinessDocumentRecord {
  isVerified: boolean;
  /** True after a refusal. The document isn't sent again until its number has been edited. */
  needsEdit: boolean;
  /**
   * Counts the "unverified" verdicts on this place in the pair. Another type or number doesn't set
   * it back.
   */
  failures: number;
  error?: string;
}

export const blank: DocumentEntry = {
  docType: '',
  docNumber: '',
  isVerified: false,
  needsEdit: false,
  failures: 0,
};

/**
 * Copies the array and the changed entry, so the state passed in isn't altered.
 */
export const withFields = (
  documents: DocumentEntry[],
  index: DocumentIndex,
  fields: Partial<DocumentEntry>,
) => documents.map((each, at) => (at === index ? {...each, ...fields} : each));

export type DocumentPair = ReturnType<typeof pairOf>;

/** A sole proprietor's two business documents, and how the agent fills them in. */
export const pairOf = (
  documents: DocumentEntry[],
  change: (index: DocumentIndex, fields: Partial<DocumentEntry>) => void,
) => ({
  documents,
  areVerified: documents.every(({isVerified}) => isVerified),

  takeGst: (docNumber: string) => change(0, {docType: Cont.GSTVal, docNumber, isVerified: true}),

  // `needsEdit` and `failures` are left alone, so another type by itself neither frees a refused
  // document nor wins back tries.
  chooseType: (index: DocumentIndex, docType: string) =>
    change(index, {
      docType,
      docNumber: docType === Cont.UDYAM ? Cont.UDYAM : '',
      isVerified: false,
      error: undefined,
    }),

  editNumber(index: DocumentIndex, typed: string) {
    const docNumber = documents[index].docType === Cont.UDYAM ? handleUdyamInputChange(typed) : typed;
    change(index, {docNumber, error: undefined, needsEdit: false});
  },

  // Outer spaces are ignored here but stay in the field, so the caller has to trim again before
  // sending.
  checkNumber(index: DocumentIndex): boolean {
    const isValid = validateData(documents[index].docType, documents[index].docNumber.trim());
    if (!isValid) change(index, {error: Cont.ENTER_VALID_DETAILS});
    return isValid;
  },
});
