// What can set one applicant for a current account apart from the usual one, for whom all goes well.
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

/** What the bank keeps of an application. */
export interface Application extends Pick<CaAppStateRecord, 'appState' | 'customer'> {
  mobileNo: string;
  appId: string;
  /** Those besides the PAN and the Aadhaar. */
  documents: CaAppDocument[];
  /** It was made by a login: the next one resumes it. */
  isOpen: boolean;
  aadhaarType: 'AADHAAR' | 'VID';
  documentReads: number;
  /** Name or birth date were entered again, and right. */
  isPanCorrected: boolean;
  stateReads: number;
  isAuthenticated: boolean;
  isRefunded: boolean;
}

export interface Applicant {
  /** For the list of cases. */
  about: string;
  journey?: Partial<typeof usualJourney>;
  eligibility?: object;
  /** The kind of account that the applicant holds already. */
  heldAccount?: 'SBA' | 'LKY' | 'FKY';
  kua?: KuaDetails;
  pan?: PanDetails;
  /** What a read of the application's state answers, if not the usual. */
  state?: (application: Application, session: Session) => Reply | undefined;
}
