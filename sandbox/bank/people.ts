// The people who can sign in, and what happens to each. The password is `Agent@123`, every OTP is `123456`.

import {AGENTS} from './numbers';
import {promoters} from './promoters';
import {type Cases, failedCheck, type Reply, refuse} from './reply';
import {remember, type Session} from './session';

export const password = 'Agent@123';

interface Person {
  /** The case that this number plays. */
  about: string;
  userName: string;
  /** The user category. It decides how the user checks in to outlets. */
  category: 'RET' | 'RNM' | 'TVK' | 'MER' | 'DIST';
  promoterType: string;
  /** The reply to the sign-in, until the number is among the `admitted` ones. */
  refusal?: Reply;
  /** The reply to the binding of the phone to its SIM card, if that fails. */
  binding?: Reply;
  isNew?: true;
  /** The results of a sign-up's checks: first those before the Aadhaar identity check, then those after it. */
  signUp?: object;
  identity?: object;
}

const agent = {userName: 'Asha Verma', category: 'RET', promoterType: 'PR'} as const;

const newcomer: Person = {
  ...agent,
  about: 'has not signed up yet, like every number that is not listed',
  userName: 'Ravi Kumar',
  isNew: true,
  refusal: refuse('You are not registered with us. Please sign up.', {code: '404', redirectTo: 'signUp'}),
};

export const people: Record<string, Person> = {
  [AGENTS.teamLead]: {...agent, about: 'retail team leader', promoterType: 'TL'},
  [AGENTS.ofRetailersAndMerchants]: {...agent, about: 'retail and merchant promoter', category: 'RNM'},
  [AGENTS.atMetroStations]: {...agent, about: 'metro-station promoter', category: 'TVK'},
  [AGENTS.ofMerchants]: {...agent, about: 'merchant promoter', category: 'MER', promoterType: 'BDE'},
  [AGENTS.serviceExecutive]: {
    ...agent,
    about: 'service executive, not yet an FSE',
    promoterType: 'Service_BDE',
  },
  [AGENTS.hubHead]: {...agent, about: 'hub head', userName: 'Vikram Rathore', promoterType: 'HH'},
  [AGENTS.distributor]: {...agent, about: 'distributor', category: 'DIST', promoterType: 'DIST'},

  [AGENTS.withNewDevice]: {
    ...agent,
    about: 'device not registered (CS002); registering it helps',
    refusal: refuse('Device not registered', {code: 'CS002', token: 'device-registration'}),
  },
  [AGENTS.boundToOtherDevice]: {
    ...agent,
    about: 'registered on another device (CS003); registering this one helps',
    refusal: refuse('Your number is registered on another device.', {
      code: 'CS003',
      token: 'device-registration',
    }),
  },
  [AGENTS.withNewSimCard]: {
    ...agent,
    about: 'SIM card was changed (CS004); registering the device again helps',
    refusal: refuse('Your SIM card has changed.', {code: 'CS004', token: 'device-registration'}),
  },
  [AGENTS.withExpiredPassword]: {
    ...agent,
    about: 'password expired; a new one helps',
    refusal: refuse('Your password has expired! Kindly reset your password using Forgot Password', {
      code: '500',
    }),
  },
  [AGENTS.notSignedUp]: newcomer,
  [AGENTS.withOldApp]: {
    ...agent,
    about: 'app too old',
    refusal: refuse('A new version of the app is available. Please update to continue.', {code: '303'}),
  },
  [AGENTS.blocked]: {
    ...agent,
    about: 'account blocked',
    refusal: refuse('Your account is blocked. Please contact your supervisor.', {code: '403'}),
  },
  [AGENTS.withExpiredSession]: {
    ...agent,
    about: 'session expired',
    refusal: refuse('Session expired', {code: '999998'}),
  },
  [AGENTS.withoutService]: {
    ...agent,
    about: 'sign-in service out of reach',
    refusal: {body: {message: 'The service is not available'}},
  },
  [AGENTS.withOtherSimCard]: {
    ...agent,
    about: 'device not registered, and the SIM card is not that of the number (SB003)',
    refusal: refuse('Device not registered', {code: 'CS002', token: 'device-registration'}),
    binding: refuse('SIM mismatch', {code: 'SB003'}),
  },

  [AGENTS.signingUpWithoutAadhaar]: {
    ...newcomer,
    about: 'signs up without an Aadhaar identity check',
    signUp: {prmWhiteListResponse: {status: 'SUCCESS', message: '', journeyType: 'NONEKYC'}},
  },
  [AGENTS.notAdmitted]: {
    ...newcomer,
    about: 'sign-up not admitted',
    signUp: {appState: '7000', prmWhiteListResponse: failedCheck('You are not on the list of agents.')},
  },
  [AGENTS.withUsedAadhaar]: {
    ...newcomer,
    about: 'sign-up: the Aadhaar identity is in use',
    identity: {
      dedupeConsumerResponses: {
        PRM_AADHAAR_DEDUPE: failedCheck('This Aadhaar number is already registered.'),
      },
    },
  },
  [AGENTS.onBlacklist]: {
    ...newcomer,
    about: 'sign-up: on the blacklist',
    identity: {
      blacklistConsumerResponses: {
        PRM_EXT_BLACKLIST: failedCheck('We cannot continue with your application.'),
      },
    },
  },
  [AGENTS.withEndlessChecks]: {
    ...newcomer,
    about: 'sign-up: the checks of the number do not end; given up after 100 seconds',
    signUp: {
      appState: '7000',
      verifyOtpResponse: {status: 'PENDING', message: 'The OTP is still being checked.'},
    },
  },
};

export const casesOf = (isMeant: (person: Person) => boolean | undefined): Cases =>
  Object.entries(people)
    .filter(([, person]) => isMeant(person))
    .map(([mobileNo, {about}]) => [mobileNo, about]);

export const accountsOf = remember('accounts', () => ({
  /** Numbers that can sign in now, because they have registered the device, renewed the password or signed up. */
  admitted: [] as string[],
  passwords: {} as Record<string, string>,
}));

export const personOf = (mobileNo: string): Person =>
  people[mobileNo] ?? (promoters[mobileNo] ? {...agent, about: promoters[mobileNo].about} : newcomer);

/** The reply that keeps this number from signing in, if there is one. */
export const obstacleOf = (mobileNo: string, session: Session) =>
  accountsOf(session).admitted.includes(mobileNo) ? undefined : personOf(mobileNo).refusal;

export const isSignedUp = (mobileNo: string, session: Session) =>
  accountsOf(session).admitted.includes(mobileNo) || !personOf(mobileNo).isNew;
