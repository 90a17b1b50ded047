import {useState} from 'react';
import type {BusinessDocumentRecord} from '@/trovik/core/state/areas/currentAccountDetails';
import {Cont} from '../common/tables/Cont';
import {handleUdyamInputChange, validateData} from './documentNumbers';

export type Place = 0 | 1;

interface DocumentEntry extends BusinessDocumentRecord {
  isVerified: boolean;
  /** Refused: it isn't sent again until its number has been edited. */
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

  const change = (place: Place, fields: Partial<DocumentEntry>) =>
    setDocuments(both => both.map((each, at) => (at === place ? {...each, ...fields} : each)));

  return {
    documents,
    areVerified: documents.every(({isVerified}) => isVerified),

    takeGst: (docNumber: string) => change(0, {docType: Cont.GSTVal, docNumber, isVerified: true}),

    chooseType: (place: Place, docType: string) =>
      change(place, {
        docType,
        docNumber: docType === Cont.UDYAM ? Cont.UDYAM : '',
        isVerified: false,
        error: undefined,
      }),

    editNumber(place: Place, typed: string) {
      const docNumber = documents[place].docType === Cont.UDYAM ? handleUdyamInputChange(typed) : typed;
      change(place, {docNumber, error: undefined, needsEdit: false});
    },

    checkNumber(place: Place): boolean {
      const isValid = validateData(documents[place].docType, documents[place].docNumber);
      if (!isValid) change(place, {error: Cont.ENTER_VALID_DETAILS});
      return isValid;
    },

    /** The mark is for the number that was sent: a key may have come in before the loader was there. */
    markVerified: (place: Place, docNumber: string) => change(place, {docNumber, isVerified: true}),

    /** Each document has its own tries. Gives whether one is left. */
    countFailure(place: Place): boolean {
      const {failures} = documents[place];
      change(place, {...refused, failures: failures + 1});
      return failures < Cont.maxRetryLimit;
    },

    /** Either document may be the wrong one, unless the first is the GST registration. Gives whether a try is left. */
    countMismatch(): boolean {
      setMismatches(mismatches + 1);
      if (documents[0].docType !== Cont.GSTVal) change(0, refused);
      change(1, refused);
      return mismatches < Cont.maxRetryLimit;
    },
  };
}
