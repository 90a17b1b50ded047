import {useState} from 'react';
import type {BusinessDocumentRecord} from '@/trovik/core/state/areas/currentAccountDetails';
import {Cont} from '../common/tables/Cont';
import {handleUdyamInputChange, validateData} from './documentNumbers';

export type DocumentIndex = 0 | 1;

interface DocumentEntry extends BusinessDocumentRecord {
  isVerified: boolean;
  /** True after a refusal. The document isn't sent again until its number has been edited. */
  needsEdit: boolean;
  failures: number;
  error?: string;
}

const blank: DocumentEntry = {docType: '', docNumber: '', isVerified: false, needsEdit: false, failures: 0};
const refused = {isVerified: false, needsEdit: true};

export type DocumentPair = ReturnType<typeof useDocumentPair>;

/** A sole proprietor's two business documents, and how often they were refused. */
export function useDocumentPair() {
  const [documents, setDocuments] = useState([blank, blank]);
  const [mismatches, setMismatches] = useState(0);

  const change = (index: DocumentIndex, fields: Partial<DocumentEntry>) =>
    setDocuments(both => both.map((each, at) => (at === index ? {...each, ...fields} : each)));

  return {
    documents,
    areVerified: documents.every(({isVerified}) => isVerified),

    takeGst: (docNumber: string) => change(0, {docType: Cont.GSTVal, docNumber, isVerified: true}),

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

    checkNumber(index: DocumentIndex): boolean {
      const isValid = validateData(documents[index].docType, documents[index].docNumber);
      if (!isValid) change(index, {error: Cont.ENTER_VALID_DETAILS});
      return isValid;
    },

    /** Stores the number that was sent as well: another may have been typed before the loader covered the field. */
    markVerified: (index: DocumentIndex, docNumber: string) => change(index, {docNumber, isVerified: true}),

    /** Counts the failures of each document separately. Gives whether an attempt is left. */
    countFailure(index: DocumentIndex): boolean {
      const {failures} = documents[index];
      change(index, {...refused, failures: failures + 1});
      return failures < Cont.maxRetryLimit;
    },

    /**
     * Either document may be the wrong one, but not a GST registration that the bank has found. Gives whether an
     * attempt is left.
     */
    countMismatch(): boolean {
      setMismatches(mismatches + 1);
      if (documents[0].docType !== Cont.GSTVal) change(0, refused);
      change(1, refused);
      return mismatches < Cont.maxRetryLimit;
    },
  };
}
