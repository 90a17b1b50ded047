// The onboarding of distributors.
import {key} from '../key';

/** The application that is being worked on. */
export interface DistApplication {
  /** The distributor's mobile number. */
  customerId: string;
  appId: string;
  /** "DIST", or "DIST_REKYC" for an existing distributor. */
  appType: string;
  authToken: string;
}

export type StepKey =
  | 'poi'
  | 'kua'
  | 'profile'
  | 'nominee'
  | 'office'
  | 'settlement'
  | 'security'
  | 'document'
  | 'summary'
  | 'fatca'
  | 'disAua'
  | 'dueDiligence'
  | 'authentication';

/** The server's state of each step, in the order of the steps. A re-KYC has no `security`. */
export type StepStateMap = Partial<Record<StepKey, string>>;

export const distributor = {
  distonBoardData: key('saveDistOnboardData', 'SAVE_DIST_ONBOARDING_DATA', null as DistApplication | null),
  distAppStates: key('saveDistributorAppStates', 'SAVE_DIST_APP_STATES', null as StepStateMap | null),
};
