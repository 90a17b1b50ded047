// The retailers who apply, and how the bank moves their applications from state to state.

import {AGENTS, RETAILERS} from './numbers';
import {failedCheck} from './reply';
import {remember, type Session} from './session';

type Checks = Record<string, unknown>;

/** The result of the check of the shop's photos. "silent" means that there never is one. */
export type Analysis = 'approved' | 'rejected' | 'manual' | 'cancelled' | 'silent';

interface Retailer {
  about: string;
  /** The state that an earlier visit has reached. */
  leftAt?: number;
  /** Failed checks, by the state that they keep the application from. They fail at the first attempt only. */
  refusals?: Record<number, Checks>;
  /** The result of each attempt. After the last of them the photos are approved. */
  analyses?: Analysis[];
  isPanMandatory?: true;
  /** In rupees, or `null` if the bank never calculates it. */
  charge?: number | null;
}

const atIncome = (about: string, checks: Checks): Retailer => ({
  about,
  leftAt: 5003,
  refusals: {5004: checks},
});
const atShop = (about: string, ...analyses: Analysis[]): Retailer => ({about, leftAt: 5005, analyses});
const ofDocument = (docType: string, docAuxiliaryInfo: Checks) => ({
  documents: [{docType, docAuxiliaryInfo}],
});
const noMatch = {auaConsumerResponses: {RET_AUA_STATE: failedCheck('The biometric data did not match.')}};

export const retailers: Record<string, Retailer> = {
  [RETAILERS.new]: {about: 'a new retailer who pays a charge, like every number that is not listed'},
  [RETAILERS.withoutCharge]: {
    about: 'a new retailer without a charge, whose Aadhaar check demands a PAN',
    charge: 0,
    isPanMandatory: true,
  },
  [RETAILERS.withUsedNumber]: {
    about: 'the number is in use',
    refusals: {
      5001: {
        dedupeConsumerResponses: {RET_MOB_DEDUPE: failedCheck('This mobile number is already registered.')},
      },
    },
  },
  [RETAILERS.withRefusedDistributor]: {
    about: 'the distributor is refused',
    refusals: {
      5001.5: {distributorMappingResponse: failedCheck('This distributor does not serve the area.')},
    },
  },
  [RETAILERS.onBlacklist]: {
    about: 'Aadhaar check: on the blacklist',
    leftAt: 5002,
    refusals: {
      5002.5: {
        blacklistConsumerResponses: {
          RET_EXT_BLACKLIST: failedCheck('We cannot continue with this application.'),
        },
      },
    },
  },
  [RETAILERS.createdAtSecondAttempt]: {
    about: 'the customer is created only at the second attempt',
    refusals: {5002: {}},
  },
  [RETAILERS.withUndecidedFinger]: {
    about: 'Aadhaar check: no decision about the first finger',
    leftAt: 5002,
    refusals: {5002.5: {}},
  },

  [RETAILERS.atAadhaar]: {about: 'due: Aadhaar check', leftAt: 5002},
  [RETAILERS.atIncome]: {about: 'due: income', leftAt: 5003},
  [RETAILERS.atProfile]: {about: 'due: business profile', leftAt: 5004},
  [RETAILERS.atShop]: {about: 'due: shop', leftAt: 5005},
  [RETAILERS.atSummary]: {about: 'due: summary', leftAt: 5006},
  [RETAILERS.atAgentsAuthentication]: {about: "due: the agent's authentication", leftAt: 5007},
  [RETAILERS.withoutWorkedOutCharge]: {
    about: 'due: summary; the charge is never worked out',
    leftAt: 5006,
    charge: null,
  },
  [RETAILERS.failingAuthenticationsOnce]: {
    about: 'due: summary; both authentications fail once',
    leftAt: 5006,
    refusals: {5007: noMatch, 5008: noMatch},
  },
  [RETAILERS.withUndecidedAuthentications]: {
    about: 'due: summary; no decision about the first finger of both',
    leftAt: 5006,
    refusals: {5007: {}, 5008: {}},
  },

  [RETAILERS.withBlacklistedPan]: atIncome('income: PAN on the blacklist', {
    blacklistConsumerResponses: {RET_INT_BLACKLIST_PAN: failedCheck('We cannot continue with this PAN.')},
  }),
  [RETAILERS.withInvalidPan]: atIncome(
    'income: PAN not valid',
    ofDocument('PAN', {PAN_NSDL_VERIFICATION: failedCheck('This PAN is not valid.')}),
  ),
  [RETAILERS.withUnlinkedPan]: atIncome('income: PAN not linked to Aadhaar', {
    panAadhaarLinkageResponse: {
      ...failedCheck('The PAN is not linked to the Aadhaar number. Link it at'),
      linkPanToAadhaar: 'https://pages.vantor.example/link-pan',
    },
  }),
  [RETAILERS.withInactiveGst]: atIncome(
    'income: GST number not active',
    ofDocument('GSTN', {GST_VERIFICATION: failedCheck('This GST number is not active.')}),
  ),
  [RETAILERS.withDifferingNames]: atIncome('income: the names differ', {
    nameMatchResponse: failedCheck('The names on PAN and Aadhaar do not match.'),
  }),
  [RETAILERS.withUsedPan]: atIncome('income: PAN in use', {
    dedupeConsumerResponses: {RET_PAN_DEDUPE: failedCheck('This PAN is already registered.')},
  }),
  [RETAILERS.withEndlessPanChecks]: atIncome('income: the checks do not end; given up after 35 seconds', {}),

  [RETAILERS.withPhotosRejectedOnce]: atShop('shop: photos rejected, then approved', 'rejected'),
  [RETAILERS.withPhotosCheckedByHand]: atShop('shop: photos handed to the manual check', 'manual'),
  [RETAILERS.cancelledForPhotos]: atShop(
    'shop: photos rejected, then the application is cancelled',
    'rejected',
    'cancelled',
  ),
  [RETAILERS.withPhotosNeverChecked]: atShop('shop: no decision within the minute', 'silent'),
};

/** The agent for whom the PAN is always compulsory, and the photos are not checked automatically. */
export const CAUTIOUS_AGENT = AGENTS.ofRetailersAndMerchants;

export const retailerSwitches = ({mobileNo}: Session) => ({
  isPanMandatoryRetOnb: mobileNo === CAUTIOUS_AGENT,
  shop_photo_automation_enable: mobileNo !== CAUTIOUS_AGENT,
});

export interface Application extends Retailer {
  mobileNo: string;
  appId: string;
  appState: number;
  /** The results of checks that the last request has led to. */
  checks: Checks;
  /** Work of the server that isn't finished. So many reads of the state are still answered without it. */
  pending?: {reads: number; finish: () => void};
  /** What the steps have saved, in the fields of the customer's record. */
  saved: Record<string, unknown>;
}

const retailersOf = remember('retailers', () => ({
  applications: {} as Record<string, Application>,
  cancelled: [] as string[],
  /** The retailer whose state is meant: the app asks for it without an id. */
  current: RETAILERS.new,
}));

/** After a cancellation a retailer starts again like a new one. */
function newApplication(mobileNo: string, cancellations: number): Application {
  const retailer = (cancellations === 0 && retailers[mobileNo]) || retailers[9200000001];
  return {
    charge: 499,
    ...retailer,
    refusals: {...retailer.refusals},
    analyses: [...(retailer.analyses ?? [])],
    mobileNo,
    appId: `RET${mobileNo}-${cancellations + 1}`,
    appState: retailer.leftAt ?? 5000,
    checks: {},
    saved: {},
  };
}

/** Returns the application of a retailer, who is the current one from then on. */
export function applicationOf(session: Session, mobileNo = retailersOf(session).current): Application {
  const memory = retailersOf(session);
  memory.current = mobileNo;
  memory.applications[mobileNo] ??= newApplication(
    mobileNo,
    memory.cancelled.filter(one => one === mobileNo).length,
  );
  return memory.applications[mobileNo];
}

export function cancelApplication(session: Session): void {
  const {applications, cancelled, current} = retailersOf(session);
  delete applications[current];
  cancelled.push(current);
}

export function finishLater(application: Application, finish: () => void): void {
  application.checks = {};
  application.pending = {reads: 1, finish};
}

/** Moves the application up to a state, unless one of the retailer's checks fails on the way. */
export function moveUpTo(application: Application, appState: number): void {
  const refusal = application.refusals?.[appState];
  delete application.refusals?.[appState];
  if (appState <= application.appState) return;
  finishLater(application, () => Object.assign(application, refusal ? {checks: refusal} : {appState}));
}

/** Call this at each read of the state: the server finishes its work after a number of reads, not after a time. */
export function countStateRead(application: Application): void {
  const {pending} = application;
  if (!pending || pending.reads-- > 0) return;
  application.pending = undefined;
  pending.finish();
}
