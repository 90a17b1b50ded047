// The promoters who aren't field sales executives (FSE) yet, and the states that the server takes them through.

import type {FseAppState} from '@/trovik/core/state/areas/promotion';
import {PROMOTERS} from './numbers';
import {failedCheck, ok, type Reply, refuse} from './reply';

/** The POST requests after which the server moves an application to its next state. */
export type Post = 'apply' | 'create' | 'authenticate' | 'finish';

export interface Promoter {
  about: string;
  /** The application's first state. Missing: there is no application yet. */
  appState?: string;
  /** Refusals of the first request of a kind. The second one succeeds. */
  refusals?: Partial<Record<Post, Reply>>;
  /** What the first request of a kind leads to, in place of the usual next state. */
  outcomes?: Partial<Record<Post, FseAppState>>;
  upgrade?: Reply;
}

const passed = {status: 'SUCCESS'};

export const checkedApplication = {
  appState: '7006',
  dedupeConsumerResponses: {FSE_DEDUPE_MOB_AADHAAR: passed},
  pincodeParentValidationResponse: {...passed, distributorShopName: 'Agarwal Telecom'},
  oldAppIdResponse: {
    firstName: 'Asha',
    lastName: 'Verma',
    permAddr1: '48, Shanti Niwas',
    permAddr2: 'Ring Road',
    permAddr3: 'Lajpat Nagar',
    permDistrict: 'South Delhi',
    permState: 'Delhi',
    permPosCode: '110024',
  },
} satisfies FseAppState;

export const nextStates: Record<Post, FseAppState> = {
  apply: checkedApplication,
  create: {appState: '7006.5'},
  authenticate: {appState: '7007.5'},
  finish: {appState: '7009', cbscspSaveResponse: passed, finalSubmitStatusResponse: passed},
};

const unchecked = {...checkedApplication, appState: '7005'};

export const promoters: Record<string, Promoter> = {
  [PROMOTERS.becomingFse]: {about: 'becomes an FSE, or a distributor'},
  [PROMOTERS.awayFromOffice]: {
    about: "is not at the distributor's office",
    outcomes: {
      apply: {
        ...unchecked,
        pincodeParentValidationResponse: {
          ...failedCheck('The pin code differs.'),
          statusCode: 'PRM_PINCODE_VALIDATION_FAILED',
        },
      },
    },
  },
  [PROMOTERS.duplicate]: {
    about: 'is refused as a duplicate',
    outcomes: {
      apply: {
        ...unchecked,
        dedupeConsumerResponses: {
          FSE_DEDUPE_MOB_AADHAAR: failedCheck('An FSE is already registered with this Aadhaar number.'),
        },
      },
    },
  },
  [PROMOTERS.withoutApplication]: {
    about: 'application not found',
    refusals: {apply: ok(undefined, {code: '7007', description: 'Application not found'})},
  },
  [PROMOTERS.undecided]: {
    about: 'no decision on the start; given up after 38 seconds',
    outcomes: {apply: {appState: '7005'}},
  },
  [PROMOTERS.withNamelessOffice]: {
    about: 'has a distributor without an office name',
    outcomes: {apply: {...checkedApplication, pincodeParentValidationResponse: passed}},
  },
  [PROMOTERS.refusedOnceAtEachStep]: {
    about: 'the summary and the authentication are each refused once',
    refusals: {
      create: refuse('The customer could not be created. Please try again.'),
      authenticate: refuse('The biometric data did not match.'),
    },
  },
  [PROMOTERS.failingOnceAtTheEnd]: {
    about: 'the completion fails once',
    outcomes: {
      finish: {
        appState: '7008',
        cbscspSaveResponse: failedCheck('Your FSE account could not be opened.'),
        finalSubmitStatusResponse: passed,
      },
    },
  },
  [PROMOTERS.beforeLastStep]: {about: 'only the last step is missing (7008)', appState: '7008'},
  [PROMOTERS.alreadyFse]: {about: 'is an FSE already (7009)', appState: '7009'},
  [PROMOTERS.refusedAsDistributor]: {
    about: 'may not become a distributor',
    upgrade: refuse('You are not eligible for retailer onboarding rights.'),
  },
};
