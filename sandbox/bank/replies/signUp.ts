// An agent's own sign-up: application, identity check, customer details, profile photo.
import {accountsOf, casesOf, isSignedUp, personOf} from '../people';
import {type Cases, isRightOtp, ok, type Replies, refuse, wrongOtp} from '../reply';
import {portrait} from '../samplePictures';
import {remember, type Session} from '../session';

/**
 * Plays an agent's sign-up as an application that moves through numbered states, one application
 * per session. The state request begins or continues it at '7000.5', creating the promoter leads
 * to '7001', the identity check to '7001.5', the customer details to '7002' and finish to '7003'.
 * The phone entry reports the current state with the results of the checks, which a person's data
 * can replace with failures. Passwords and admitted numbers go to accountsOf, where sign-in reads
 * them.
 */
interface Application {
  mobileNo: string;
  /**
   * A number kept as text; the phone entry turns it into a number to compare it.
   */
  appState: string;
  /**
   * Spread last into the phone entry's reply, so its results replace the passed ones of the same
   * name.
   */
  checks?: object;
}

/**
 * The wrapper object stays the same for the session while the application in it can be absent or
 * replaced.
 */
const signUpOf = remember('signUp', (): {application?: Application} => ({}));

const passed = {status: 'SUCCESS', message: ''};

/** Moves the application to this state, unless checks are given: these keep it where it is. */
function advance(session: Session, appState: string, checks?: object) {
  const {application} = signUpOf(session);
  // Without checks, the undefined `checks` is assigned too and clears earlier results. A failed
  // identity check thus stays at '7001' with its results, and the next successful step removes
  // them. Without an application nothing happens.
  if (application) Object.assign(application, checks ? {checks} : {appState, checks});
}

export const cases: Cases = [
  ...casesOf(({isNew}) => isNew),
  ['123456', 'the right OTP'],
  ['Fresh@456', 'a password that keeps the rules'],
  ['999941057058', 'a valid Aadhaar number; so is any virtual ID of 16 digits'],
];

export const signUp: Replies = {
  'POST /prm/api/v1/application/state': ({headers}, session) => {
    const mobileNo = headers.customerhandlenumber;
    const held = signUpOf(session);
    // Someone who has signed up already starts at the final state, so the create entry refuses
    // them.
    const appState = isSignedUp(mobileNo, session) ? '7003' : '7000.5';
    // An application that was begun already is continued.
    if (held.application?.mobileNo !== mobileNo || appState === '7003')
      held.application = {mobileNo, appState, checks: personOf(mobileNo).signUp};
    return ok({appId: `application-${mobileNo}`});
  },
  '/prm/v2/otp/send': ok({verificationToken: 'otp-1'}),
  '/prm/api/v1/application/identity/mobile/{appId}': ({at, body}, session) => {
    if (!isRightOtp(body.otpCode)) return wrongOtp;
    accountsOf(session).passwords[body.customerId] = body.createdPassword;
    return ok({authToken: 'identity-1'}, {token: at.appId});
  },
  '/prm/api/v2/application/state/phone': (_, session) => {
    // Without an application the state becomes NaN, and a comparison with NaN is false, so no
    // customer is sent. '7000.5' gives none either; '7001' is the first state that does.
    const {application} = signUpOf(session);
    return ok({
      appState: application?.appState,
      customer: Number(application?.appState) > 7000.5 ? {customerId: 'customer-1'} : undefined,
      verifyOtpResponse: passed,
      prmWhiteListResponse: {...passed, journeyType: 'EKYC'},
      dedupeConsumerResponses: {PRM_MOB_DEDUPE: passed, RET_PRM_MOB_DEDUPE: passed},
      ...application?.checks,
    });
  },
  '/prm/api/v4/promoter/create': (_, session) => {
    const {application} = signUpOf(session);
    // Creation is allowed from the first state only, so repeating it after '7001' is refused.
    if (application && application.appState !== '7000.5') return refuse('You are our customer already.');
    advance(session, '7001');
    return ok({customerId: 'customer-1'});
  },

  '/prm/v3/consents': ok({}),
  '/prm/api/v1/docs': ok({}),
  '/prm/api/v3/docs/aadhaar/kua': (_, session) => {
    // If the person has identity results, they are stored and the state stays; otherwise it
    // becomes '7001.5'. The address is returned in both cases.
    advance(session, '7001.5', personOf(signUpOf(session).application?.mobileNo ?? '').identity);
    return ok({
      name: 'Ravi Kumar',
      house: '12',
      street: 'Lake Road',
      locality: 'Green Park',
      city: 'New Delhi',
      state: 'Delhi',
      pinCode: '110016',
    });
  },
  '/prm/api/v5/customers/{customerId}': ({at}, session) => {
    advance(session, '7002');
    return ok({customerId: at.customerId});
  },
  '/prm/api/v4/customers/appId/{appId}': ok({
    customerDetail: {
      photo: portrait,
      custFullName: 'Ravi Kumar',
      careOf: 'Suresh Kumar',
      custDob: '1990-08-15',
      gender: 'M',
      permAddr1: '12, Lake Road, Green Park',
      permAddr2: 'New Delhi, Delhi 110016',
    },
  }),

  '/prm/api/v1/files': ok({fileRequestId: 'file-1'}),
  '/prm/api/v4/customers/{customerId}/prm-signup': finish,
  '/prm/api/v4/signup/{customerId}/prm-signup': finish,

  // For a sign-up without an identity check
  '/app-services/v1/users/password-set': ({body}, session) => {
    if (!isRightOtp(body.otpCode)) return wrongOtp;
    accountsOf(session).passwords[body.mobileNo] = body.password;
    accountsOf(session).admitted.push(body.mobileNo);
    return ok();
  },
  '/app-services/v2/users/selfie-upload': ok(),
};

/**
 * A function declaration is hoisted, so the table above can name it before this line. The number
 * comes from the application, since the request isn't read.
 */
function finish(_: unknown, session: Session) {
  const {application} = signUpOf(session);
  if (application) accountsOf(session).admitted.push(application.mobileNo);
  advance(session, '7003');
  return ok({});
}
