// Applicants whose case is played at the login, at the documents or at a capture.
import {ok, type Reply, refuse} from '../reply';
import type {Applicant} from './applicant';

export type Step = 'token' | 'merchant' | 'consents' | 'promoter' | 'vault' | 'kua' | 'aua';

interface StartApplicant extends Applicant {
  isResumed?: boolean;
  /** The bank's replies at these steps, in place of the usual ones. */
  replies?: Partial<Record<Step, Reply>>;
  /** The PAN's status at each read. The last one is repeated. */
  panChecks?: string[];
  aadhaarCheck?: string;
}

const holds = (existingAccountType: string, more = {}) => ({isEligible: false, existingAccountType, ...more});

const noMatch = refuse('The biometrics did not match. Please try again.');

export const startApplicants: Record<string, StartApplicant | undefined> = {
  9000000401: {about: 'A new application'},
  9000000402: {about: 'An application that is resumed', isResumed: true},
  9000000403: {about: 'No merchant profile', replies: {merchant: refuse('Not found', {code: 'VTM_CUS_005'})}},
  9000000404: {
    about: 'A merchant who is not active',
    replies: {merchant: refuse('Inactive', {code: 'VTM_CUS_004'})},
  },
  9000000405: {about: 'Holds a current account', eligibility: holds('CUR')},
  9000000406: {about: 'Holds a savings account that stands in the way', eligibility: holds('SBA')},
  9000000407: {about: 'Holds a wallet with a FASTag', eligibility: holds('LKY', {isFastagAssociated: true})},
  9000000408: {
    about: 'No kind of account is offered',
    journey: {solePropJourneyEnabled: false, individualJourneyEnabled: false},
  },
  9000000409: {about: 'The bank opens no onboarding session', replies: {token: refuse('No session')}},
  9000000410: {about: 'The consents are refused', replies: {consents: refuse('Not saved')}},
  9000000411: {
    about: 'The promoter is refused',
    replies: {promoter: refuse('Unknown promoter', {code: '104'})},
  },
  9000000412: {about: 'The PAN is in check for two reads', panChecks: ['4062', '4062', '4041']},
  9000000413: {about: 'The name is asked again ("Anita Sharma" is right)', panChecks: ['4064']},
  9000000414: {about: 'The birth date is asked again', panChecks: ['4065']},
  9000000415: {about: 'Name and birth date are asked again', panChecks: ['4066']},
  9000000416: {about: 'The PAN fails its check', panChecks: ['4042']},
  9000000417: {about: 'Under age, told after 105 seconds', panChecks: ['4068']},
  9000000418: {about: 'Over 75, told after 105 seconds', panChecks: ['4069']},
  9000000419: {about: 'PAN and Aadhaar are not linked, told after 105 seconds', panChecks: ['4070']},
  9000000420: {about: 'Blocked by the PAN, told after 105 seconds', panChecks: ['4071']},
  9000000421: {about: 'Blocked by the Aadhaar number', aadhaarCheck: '4013'},
  9000000422: {about: 'The Aadhaar vault has no number', replies: {vault: refuse('Unknown reference')}},
  9000000423: {about: 'The e-KYC does not match', replies: {kua: noMatch}},
  9000000424: {about: 'The e-KYC is suspicious', replies: {kua: refuse('Suspicious', {code: '4108'})}},
  9000000425: {
    about: 'Turned down after the e-KYC',
    state: () => ok({}, {code: '7056', description: 'NAME_MATCH_DOB_NOT_MATCHED'}),
  },
  9000000426: {
    about: 'Pays first and fails the final authentication: refunded at the fourth try',
    journey: {onbFeeCollectionRequired: true, chargeBeforeAccCreation: true},
    replies: {aua: noMatch},
  },
  9000000427: {
    about: 'The 30 minutes are over at the e-KYC',
    replies: {kua: {body: {meta: {status: '001'}}}},
  },
  9000000428: {
    about: "The agent's session expires after the OTP",
    replies: {promoter: refuse('Session expired', {code: '999998'})},
  },
};
