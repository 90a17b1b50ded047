// Applicants whose case is played at the login, at the documents or at a capture.

import {APPLICANTS} from '../numbers';
import {ok, type Reply, refuse} from '../reply';
import type {Applicant} from './applicant';

/**
 * These are the keys under which an applicant's replies are given. A misspelt step in a row below
 * is therefore a type error and not a reply that silently goes unused.
 */
export type Step = 'token' | 'merchant' | 'consents' | 'promoter' | 'vault' | 'kua' | 'aua';

/**
 * A row names only what differs from the usual course, so an applicant with nothing but an about
 * text, like the new one, meets no special case here.
 */
interface StartApplicant extends Applicant {
  isResumed?: boolean;
  /** The bank's replies at these steps, in place of the usual ones. */
  replies?: Partial<Record<Step, Reply>>;
  /** The PAN's status at each read. The last one is repeated. */
  panChecks?: string[];
  /**
   * A single code, unlike panChecks, which can change from one read to the next.
   */
  aadhaarCheck?: string;
}

/**
 * Describes an account the customer has already, which makes them ineligible. holds('LKY',
 * {isFastagAssociated: true}) gives isEligible false, existingAccountType 'LKY' and the FASTag
 * flag. The extra fields are spread last, so they could also replace the first two.
 */
const holds = (existingAccountType: string, more = {}) => ({isEligible: false, existingAccountType, ...more});

/**
 * One reply object for both the e-KYC and the final authentication. It has a message but no code
 * of its own, unlike the suspicious e-KYC.
 */
const noMatch = refuse('The biometrics did not match. Please try again.');

/**
 * Keyed by mobile number; a number without a row gives undefined. With panChecks of 4062, 4062 and
 * 4041, the first two reads get 4062 and the third and all later ones 4041, while a list of one
 * code gives the same answer at each read. The applicant refunded after four tries needs both
 * journey flags as well as the refused aua reply: without a fee taken before the final
 * authentication there would be nothing to refund.
 */
export const startApplicants: Record<string, StartApplicant | undefined> = {
  [APPLICANTS.new]: {about: 'A new application'},
  [APPLICANTS.resumed]: {about: 'An application that is resumed', isResumed: true},
  [APPLICANTS.withoutMerchantProfile]: {
    about: 'No merchant profile',
    replies: {merchant: refuse('Not found', {code: 'VTM_CUS_005'})},
  },
  [APPLICANTS.inactive]: {
    about: 'A merchant who is not active',
    replies: {merchant: refuse('Inactive', {code: 'VTM_CUS_004'})},
  },
  [APPLICANTS.withCurrentAccount]: {about: 'Holds a current account', eligibility: holds('CUR')},
  [APPLICANTS.withSavingsAccountInTheWay]: {
    about: 'Holds a savings account that stands in the way',
    eligibility: holds('SBA'),
  },
  [APPLICANTS.withFastag]: {
    about: 'Holds a wallet with a FASTag',
    eligibility: holds('LKY', {isFastagAssociated: true}),
  },
  [APPLICANTS.withoutKindOfAccount]: {
    about: 'No kind of account is offered',
    journey: {solePropJourneyEnabled: false, individualJourneyEnabled: false},
  },
  [APPLICANTS.withoutSession]: {
    about: 'The bank opens no onboarding session',
    replies: {token: refuse('No session')},
  },
  [APPLICANTS.withRefusedConsents]: {
    about: 'The consents are refused',
    replies: {consents: refuse('Not saved')},
  },
  [APPLICANTS.withRefusedPromoter]: {
    about: 'The promoter is refused',
    replies: {promoter: refuse('Unknown promoter', {code: '104'})},
  },
  [APPLICANTS.withSlowPanCheck]: {
    about: 'The PAN is in check for two reads',
    panChecks: ['4062', '4062', '4041'],
  },
  [APPLICANTS.askedForName]: {
    about: 'The name is asked again ("Anita Sharma" is right)',
    panChecks: ['4064'],
  },
  [APPLICANTS.askedForBirthDate]: {about: 'The birth date is asked again', panChecks: ['4065']},
  [APPLICANTS.askedForNameAndBirthDate]: {about: 'Name and birth date are asked again', panChecks: ['4066']},
  [APPLICANTS.withFailedPan]: {about: 'The PAN fails its check', panChecks: ['4042']},
  [APPLICANTS.underAge]: {about: 'Under age, told after 105 seconds', panChecks: ['4068']},
  [APPLICANTS.over75]: {about: 'Over 75, told after 105 seconds', panChecks: ['4069']},
  [APPLICANTS.withUnlinkedPan]: {
    about: 'PAN and Aadhaar are not linked, told after 105 seconds',
    panChecks: ['4070'],
  },
  [APPLICANTS.blockedByPan]: {about: 'Blocked by the PAN, told after 105 seconds', panChecks: ['4071']},
  [APPLICANTS.blockedByAadhaar]: {about: 'Blocked by the Aadhaar number', aadhaarCheck: '4013'},
  [APPLICANTS.withoutVaultNumber]: {
    about: 'The Aadhaar vault has no number',
    replies: {vault: refuse('Unknown reference')},
  },
  [APPLICANTS.withOtherFinger]: {about: 'The e-KYC does not match', replies: {kua: noMatch}},
  [APPLICANTS.suspicious]: {
    about: 'The e-KYC is suspicious',
    replies: {kua: refuse('Suspicious', {code: '4108'})},
  },
  [APPLICANTS.turnedDownAfterEkyc]: {
    about: 'Turned down after the e-KYC',
    // The outcome is in the code and description, and the data stays empty. The reply doesn't look
    // at how far the application is, in contrast to endsIn among the last step's applicants. The
    // failure screen has a text under this description with _MSG added.
    state: () => ok({}, {code: '7056', description: 'NAME_MATCH_DOB_NOT_MATCHED'}),
  },
  [APPLICANTS.refundedAfterFourTries]: {
    about: 'Pays first and fails the final authentication: refunded at the fourth try',
    journey: {onbFeeCollectionRequired: true, chargeBeforeAccCreation: true},
    replies: {aua: noMatch},
  },
  [APPLICANTS.outOfTimeAtEkyc]: {
    about: 'The 30 minutes are over at the e-KYC',
    replies: {kua: {body: {meta: {status: '001'}}}},
  },
  [APPLICANTS.whoseAgentExpires]: {
    about: "The agent's session expires after the OTP",
    replies: {promoter: refuse('Session expired', {code: '999998'})},
  },
};
