// How an applicant for a current account can differ from the usual one, for whom every step succeeds.
import type {KuaDetails, PanDetails} from '@/trovik/core/state/areas/currentAccount';
import type {
  CaAppDocument,
  CaAppStateRecord,
} from '@/trovik/onboarding/currentaccount/common/application/appState';
import type {Reply} from '../reply';
import type {Session} from '../session';

export const usualJourney = {
  solePropJourneyEnabled: true,
  individualJourneyEnabled: true,
  indiShopVeriEnabled: true,
  onbFeeCollectionRequired: false,
  chargeBeforeAccCreation: false,
  isValidMerchant: true,
};

/** What the bank knows about an application. */
export interface Application extends Pick<CaAppStateRecord, 'appState' | 'customer'> {
  mobileNo: string;
  appId: string;
  /** All documents except PAN and Aadhaar. */
  documents: CaAppDocument[];
  /** A login has created the application, so the next login resumes it. */
  isOpen: boolean;
  aadhaarType: 'AADHAAR' | 'VID';
  documentReads: number;
  /** The name or the birth date was entered again, and is correct now. */
  isPanCorrected: boolean;
  stateReads: number;
  isAuthenticated: boolean;
  isRefunded: boolean;
}

export interface Applicant {
  /** The text in the list of cases. */
  about: string;
  journey?: Partial<typeof usualJourney>;
  eligibility?: object;
  /** The kind of account that the applicant holds already. */
  heldAccount?: 'SBA' | 'LKY' | 'FKY';
  kua?: KuaDetails;
  pan?: PanDetails;
  /** The reply to a request for the application's state, if it isn't the usual one. */
  state?: (application: Application, session: Session) => Reply | undefined;
}
