// What each step waits for after its save: the state to reach, the checks that can fail, and the popup if neither
// comes.
import {dispatch, store} from '@/trovik/core/state/store';
import type {OnboardingAppState} from '@/trovik/onboarding/common/application/applicationState';
import {MessageConst as text} from '@/trovik/texts/MessageConst';
import type {StateCheck, Wait} from './awaitState';
import {CHANNEL} from './retailerRequests';

/** Here a state above the target doesn't count. */
const exactly = (target: number) => (appState: number) => appState === target;
const atLeast = (target: number) => (appState: number) => appState >= target;

const connectionFailure = () => text.SERVER_CONNECTION_FAILURE;

const dedupe = (name: string): StateCheck => ({of: state => state.dedupeConsumerResponses?.[name]});
const blacklist = (name: string): StateCheck => ({
  of: state => state.blacklistConsumerResponses?.[name],
  leadsHome: true,
});

const wereMade = (checks: StateCheck[], state: OnboardingAppState) => checks.every(({of}) => of(state));

const mobileDedupes = [dedupe('RET_MOB_DEDUPE'), dedupe('RET_PRM_MOB_DEDUPE')];

const mappingChecks: StateCheck[] = [
  {of: state => state.distributorMappingResponse},
  {of: state => state.aboepStateResponse},
];

const blacklists = [
  {...blacklist('RET_EXT_BLACKLIST'), alsoPasses: text.STATUS_IN_REVIEW},
  blacklist('RET_INT_BLACKLIST_AADHAAR'),
  blacklist('RET_INT_BLACKLIST_FULLNAME'),
  blacklist('RET_INT_BLACKLIST_MOBILENO'),
  blacklist('RET_INT_BLACKLIST_PAN'),
];
const gstBlacklist = blacklist('RET_INT_BLACKLIST_GST');
const taxDedupes = [dedupe('RET_PAN_DEDUPE'), dedupe('RET_GST_DEDUPE')];

/** The status of a document that a later one has replaced. */
const REPLACED = '4002';

const gstCheck = ({documents}: OnboardingAppState) =>
  documents?.findLast(({docAuxiliaryInfo: info}) => info?.GST_VERIFICATION)?.docAuxiliaryInfo
    ?.GST_VERIFICATION;

const panCheck = ({documents}: OnboardingAppState) =>
  documents?.findLast(
    ({docStatus, docAuxiliaryInfo: info}) =>
      !info?.GST_VERIFICATION && info?.PAN_NSDL_VERIFICATION && String(docStatus) !== REPLACED,
  )?.docAuxiliaryInfo?.PAN_NSDL_VERIFICATION;

const linkageCheck = ({panAadhaarLinkageResponse: linkage}: OnboardingAppState) =>
  linkage && {...linkage, message: [linkage.message, linkage.linkPanToAadhaar].filter(Boolean).join('\n')};

export const incomeWait = (hasGst: boolean): Wait => ({
  isReached: exactly(text.SERVER_5004),
  checks: [
    ...blacklists,
    gstBlacklist,
    {of: panCheck},
    {of: linkageCheck, leadsHome: true},
    {of: gstCheck},
    {of: state => state.nameMatchResponse, alsoPasses: 'PARTIAL_SUCCESS'},
    ...taxDedupes,
  ],
  giveUp(last) {
    if (!wereMade(hasGst ? [...blacklists, gstBlacklist] : blacklists, last)) return text.BLACKLIST_FAILURE;
    if (!wereMade(taxDedupes, last)) return text.DEDUPE_FAILURE;
    if (!last.nameMatchResponse) return text.NAME_MISMATCH_FAILURE;
    return gstCheck(last) ? text.SERVER_CONNECTION_FAILURE : text.GST_VERIFICATION_FAILURE;
  },
  headers: CHANNEL,
});

const auaCheck: StateCheck = {of: state => state.auaConsumerResponses?.RET_AUA_STATE};

const authentication: Omit<Wait, 'isReached'> = {
  checks: [auaCheck],
  giveUp: last => (auaCheck.of(last) ? text.SERVER_CONNECTION_FAILURE : text.AUA_FAILURE),
  headers: {...CHANNEL, feSessionId: undefined},
};

/** Keeps the customer's id, with which the later steps save. A resumed application has it from nowhere else. */
function keepCustomerId({customer}: OnboardingAppState): void {
  if (customer?.customerId) dispatch.saveCustomerId(customer.customerId);
}

export const waits = {
  otp: {
    isReached: atLeast(5001),
    checks: [...mobileDedupes, {of: state => state.verifyOtpResponse}],
    giveUp(last) {
      if (!wereMade(mobileDedupes, last)) return text.DEDUPE_FAILURE;
      return last.verifyOtpResponse ? text.SERVER_CONNECTION_FAILURE : text.OTP_VERIFICATION_FAILURE;
    },
    onReply: keepCustomerId,
  },
  mapping: {
    isReached: exactly(5001.5),
    checks: mappingChecks,
    giveUp(last) {
      if (!last.distributorMappingResponse) return text.DISTRIBUTER_FAILURE;
      return last.aboepStateResponse ? text.SERVER_CONNECTION_FAILURE : text.DISTRIBUTER_ABOP_FAILURE;
    },
    headers: CHANNEL,
  },
  creation: {
    // The state may be reached before the server says how the photos will be checked.
    isReached: (appState, state) =>
      appState === 5002 &&
      (!store.getState().isShopPhotoAutomationEnable || !!state.shopPhotoVerificationModeDetails),
    checks: mappingChecks,
    giveUp: connectionFailure,
    headers: CHANNEL,
    onReply: keepCustomerId,
  },
  profile: {isReached: exactly(5005), giveUp: connectionFailure, limit: 10},
  shop: {isReached: exactly(5006), giveUp: connectionFailure},
  retailerAuthentication: {...authentication, isReached: exactly(5007)},
  agentAuthentication: {...authentication, isReached: atLeast(5008)},
} satisfies Record<string, Wait>;
