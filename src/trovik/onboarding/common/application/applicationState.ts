// The state of an application, an agent's own or a retailer's, as the bank sends it.

export interface Check {
  /** "SUCCESS"; anything else means that the check has failed. */
  status: string;
  message: string;
}

/** A missing check has not been made yet. */
type Checks = Record<string, Check | undefined>;

interface ApplicationDocument {
  docType: string;
  docStatus?: string;
  docAuxiliaryInfo?: {PAN_MANDATORY?: boolean; GST_VERIFICATION?: Check; PAN_NSDL_VERIFICATION?: Check};
}

export interface OnboardingAppState {
  /** A decimal number as text. */
  appState?: string;
  customer?: {customerId?: string};
  verifyOtpResponse?: Check;
  prmWhiteListResponse?: Check & {journeyType?: string};
  nameMatchResponse?: Check;
  distributorMappingResponse?: Check;
  aboepStateResponse?: Check;
  panAadhaarLinkageResponse?: Check & {linkPanToAadhaar?: string};
  dedupeConsumerResponses?: Checks | null;
  blacklistConsumerResponses?: Checks | null;
  auaConsumerResponses?: Checks | null;
  documents?: ApplicationDocument[] | null;
  shopPhotoVerificationModeDetails?: Partial<Check> & {
    verificationModeResponse?: {shopPhotoVerificationMode?: string};
  };
  shopPhotoAnalysisAppStore?: {
    status?: string;
    appStoreShopPhotoAnalysisInfo?: {
      shopPhotoAnalysisStatus?: string;
      shopPhotoAnalysisRemarks?: string[] | null;
    } | null;
  };
}

/** Every check by its name, whichever group of the reply it is in. */
const allChecks = (state: OnboardingAppState): Checks => ({
  ...state.dedupeConsumerResponses,
  ...state.blacklistConsumerResponses,
  ...state.auaConsumerResponses,
  nameMatchResponse: state.nameMatchResponse,
  verifyOtpResponse: state.verifyOtpResponse,
  prmWhiteListResponse: state.prmWhiteListResponse,
  distributorMappingResponse: state.distributorMappingResponse,
  aboepStateResponse: state.aboepStateResponse,
});

export const hasPassed = (check?: Check) => check?.status === 'SUCCESS';

/** The first of the named checks, in their order, that was made and has failed. */
export function findFailed(state: OnboardingAppState, names: readonly string[]) {
  const checks = allChecks(state);
  const name = names.find(one => checks[one] && !hasPassed(checks[one]));
  return name === undefined ? undefined : {name, message: checks[name]?.message ?? ''};
}

/** Whether all of the named checks were made and have passed. */
export function havePassed(state: OnboardingAppState, names: readonly string[]) {
  const checks = allChecks(state);
  return names.every(name => hasPassed(checks[name]));
}
