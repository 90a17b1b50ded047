// Sign-in, device registration, password reset, logout.
import {accountsOf, casesOf, obstacleOf, password, personOf} from '../people';
import {type Cases, isRightOtp, ok, type Replies, refuse, wrongOtp} from '../reply';
import {picture, portrait} from '../samplePictures';

/**
 * Answers sign-in, SIM binding, device activation, password reset and logout. Login puts the
 * mobile number in the session, and the profile, binding and activation read it from there, so
 * login has to come first. Passwords and admitted numbers live in accountsOf, which sign-up also
 * writes to, so a password set there counts at login here. Replies that depend on nothing are
 * constants.
 */
const yesterday = () => new Date(Date.now() - 24 * 60 * 60 * 1000).toISOString();

export const cases: Cases = [
  [password, "everybody's password"],
  ['123456', 'the right OTP, everywhere; any other is refused'],
  ...casesOf(({isNew}) => !isNew),
];

export const signIn: Replies = {
  '/app-services/v1/users/user-login': ({body: {mobileNo, password: typed}}, session) => {
    // The obstacle is looked up first but returned only once the password matches, so a wrong
    // password gets the same refusal whether or not there is an obstacle.
    const obstacle = obstacleOf(mobileNo, session);
    session.mobileNo = mobileNo;
    // A password set by a reset or a sign-up replaces the common one for that number; without one,
    // `??` falls back to the common password.
    if (typed !== (accountsOf(session).passwords[mobileNo] ?? password))
      return refuse('Invalid mobile number or password.');
    return obstacle ?? ok({configs: {}, lastLoginDate: yesterday()}, {token: `agent-${mobileNo}`});
  },

  '/app-services/v1/users/user-profile': (_, {mobileNo}) => {
    const {userName, category, promoterType} = personOf(mobileNo);
    return ok({
      mobileNo,
      userName,
      category,
      promoterType,
      encProfileImage: portrait,
      circleName: 'Delhi',
      supervisorNo: '9000000099',
      supervisorName: 'Meera Nair',
    });
  },

  '/app-services/v1/logout/users': ok(),
  '/app-services/v1/logout/session': ok(),

  '/sim-binding/s2s/api/v2/ucconfig/{useCase}': ok({
    ui: {
      logo: JSON.stringify([{operatorName: 'Airwave', operatorLogo: picture('Airwave')}]),
      title: 'to secure your account, select the SIM Linked with',
      stepwiseTextOptions: JSON.stringify(['Sending SMS', 'Verifying your details', 'Securing your account']),
      timer: 45000,
    },
    configuration: {sms_text_prefix: 'TVK', sms_prefix: 'TVKBIND '},
  }),
  '/sim-binding/s2s/api/v1/vmn/fetch': ok({vmn: '9000000090'}),
  '/sim-binding/s2s/api/v2/token/register': ok({}),
  '/sim-binding/s2s/api/v2/simbind': (_, {mobileNo}) =>
    personOf(mobileNo).binding ?? ok({simbindId: 'binding-1'}),
  '/sim-binding/s2s/api/v2/activateDevice': (_, session) => {
    // Takes the number from the session, whereas the password reset below admits the number in its
    // request.
    accountsOf(session).admitted.push(session.mobileNo);
    return ok({});
  },

  '/app-services/v1/users/send-otp': ({body: {mobileNo}}) =>
    ok({mobileNo, otpVerficatonCode: 'otp-1', feSessionId: 'otp-session', langId: '001', ver: '1.0'}),
  '/app-services/v1/users/password-reset': ({body}, session) => {
    // Checked before anything is written, so a wrong OTP leaves both the password and the
    // admissions as they were.
    if (!isRightOtp(body.otpCode)) return wrongOtp;
    accountsOf(session).passwords[body.mobileNo] = body.password;
    accountsOf(session).admitted.push(body.mobileNo);
    return ok();
  },
};
