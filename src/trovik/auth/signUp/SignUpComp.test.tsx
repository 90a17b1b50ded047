import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {read, write} from '@/device/secureStorage';
import {sleep} from '@/shared/sleep';
import {AppTrovik} from '@/trovik/AppTrovik';
import {setLocation} from '@/trovik/core/phone/positionHolder';
import {endSession, getJwtToken} from '@/trovik/core/session';
import type {FieldAppState} from '@/trovik/core/state/state';
import {dispatch, store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {accountsOf} from '~sandbox/bank/people';
import {signUp} from '~sandbox/bank/replies/signUp';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {expectUnreadable} from '~sandbox/testing/network';
import {openScreen} from '~sandbox/testing/openScreen';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, pressBack, pressTwice, type} from '~sandbox/testing/user';

type Step = FieldAppState['signupScreen']['screen'];
type FlowName = 'SignUp' | 'ForgotPassword';

/** Each of them signs up in one test only, since the app keeps the ids of its customers while it runs. */
const SECOND_APPLICANT = '9000000027';
const THIRD_APPLICANT = '9000000028';
const FOURTH_APPLICANT = '9000000029';
const FIFTH_APPLICANT = '9000000030';
const LEAVING_APPLICANT = '9000000042';

const sent = {mobileNo: AGENTS.teamLead, otpVerficatonCode: 'otp-1', feSessionId: 'session-1', langId: '001'};

function open(step: Step, fromScreen: FlowName, replies: Replies = {}, state: Partial<FieldAppState> = {}) {
  setLocation({latitude: 28.6139, longitude: 77.209});
  return openScreen('signup', {
    params: {fromScreen},
    replies,
    state: {
      signupScreen: {screen: step, data: null},
      onBoardData: {onboardingMobileNo: AGENTS.notSignedUp, appId: 'application-1', enteredOTP: '123456'},
      sendOTPDataFp: {...sent, enteredOTP: '123456'},
      customerID: 'customer-1',
      ...state,
    },
  });
}

const pathsOf = ({requests}: {requests: {path: string}[]}) =>
  requests.map(({path}) => path.split('/').slice(-2).join('/'));

test.each([
  ['', 'Please enter the mobile number'],
  ['90000 0001', 'Please enter the mobile number'],
  ['900000001', 'Please enter a valid mobile number'],
])('refuses the mobile number "%s" for a second', async (number, message) => {
  const {requests} = await open('SCREEN-1', 'SignUp');
  await type('Enter mobile number', number);
  await pressTwice('Proceed');
  await screen.findByText(message);
  await pass(1200);
  expect(screen.queryByText(message)).toBeNull();
  expect(requests).toEqual([]);
});

test('takes six digits for an OTP', async () => {
  await open('SCREEN-2', 'SignUp');
  await type(' Enter 6 digit OTP', '12345');
  await pressTwice('Proceed');
  await screen.findByText('Please enter correct OTP');
  await type(' Enter 6 digit OTP', '654321');
  await pressTwice('Proceed');
  await screen.findByLabelText('Create password');
  expect(store.getState().onBoardData?.enteredOTP).toBe('654321');
});

const rules = /^Please enter valid password/;

test.each([
  ['only one password', '', 'Agent@123', /^Password field should not be empty$/],
  ['one without a sign', 'Agent@123', 'Agent1234', rules],
  ['one with a sign that is not allowed', 'Agent@123', 'Agent"123', rules],
  ['one without a capital letter', 'Agent@123', 'agent@123', rules],
  ['one that is too short', 'Agent@123', 'Agent@1', rules],
  ['two that differ', 'Agent@124', 'Agent@123', /^Passwords do not match$/],
])('takes two equal passwords that follow the rules, not %s', async (_, password, repeated, message) => {
  const {requests} = await open('SCREEN-3', 'ForgotPassword');
  await type('Create password', password);
  await type('Re-enter password', repeated);
  await pressTwice('Proceed');
  await screen.findByText(message);
  expect(requests).toEqual([]);
});

async function choosePassword() {
  await type('Create password', 'Agent@456');
  await type('Re-enter password', 'Agent@456');
  await pressTwice('Proceed');
}

test('resets a password, then leads to the sign-in', async () => {
  const {passwords} = accountsOf(await open('SCREEN-3', 'ForgotPassword'));
  await choosePassword();
  await screen.findByText('Your password has been updated');
  expect(passwords[sent.mobileNo]).toBe('Agent@456');
  await pressTwice('Ok');
  await screen.findByText('Not registered yet?');
});

const statePath = '/prm/api/v2/application/state/phone';
const createPath = '/prm/api/v4/promoter/create';
const passed = {status: 'SUCCESS', message: ''};
const notAdmitted = {status: 'FAILED', message: 'You are not on the list.'};
const allPassed = {
  verifyOtpResponse: passed,
  prmWhiteListResponse: passed,
  dedupeConsumerResponses: {PRM_MOB_DEDUPE: passed, RET_PRM_MOB_DEDUPE: passed},
};
const outOfReach = {status: 502, body: 'Bad gateway'};
const technical = 'Technical error, please try again later.';
const noServer = 'We are not able to connect to servers right now. Please try again later.';

test.each<[string, Replies, string]>([
  ['the number is known', {[statePath]: ok({appState: '7003'})}, 'User already registered'],
  ['nothing is left to wait for', {[statePath]: ok({appState: '7000', ...allPassed})}, noServer],
  [
    'the bank does not name its customer',
    {[statePath]: ok({appState: '7001'}), [createPath]: ok({})},
    technical,
  ],
  [
    'the bank does not name a customer whom it has identified',
    {[statePath]: ok({appState: '7001.5'})},
    technical,
  ],
  [
    'the agent is not admitted, and the session cannot be ended',
    {
      [statePath]: ok({appState: '7000', prmWhiteListResponse: notAdmitted}),
      '/app-services/v1/logout/session': outOfReach,
    },
    notAdmitted.message,
  ],
  [
    'the agent is not admitted, without a word',
    {[statePath]: ok({prmWhiteListResponse: {status: 'FAILED'}})},
    noServer,
  ],
  ['the new customer has no id', {[statePath]: ok({appState: '7000.5'}), [createPath]: ok({})}, technical],
  [
    'the customer is not created',
    {[statePath]: ok({appState: '7000.5'}), [createPath]: ok({customerId: 'customer-2'})},
    noServer,
  ],
])('stays at the password when %s', async (_, replies, message) => {
  await open('SCREEN-3', 'SignUp', replies);
  await choosePassword();
  await screen.findByText(message);
  expect(store.getState().toggleLoader).toBe(false);
  screen.getByLabelText('Create password');
});

test('sends no OTP for an application that has no id', async () => {
  const session = await open('SCREEN-1', 'SignUp', {'/prm/api/v1/application/state': ok()});
  await type('Enter mobile number', AGENTS.notSignedUp);
  await pressTwice('Proceed');
  await screen.findByText(technical);
  expect(pathsOf(session)).toEqual(['application/state']);
  screen.getByLabelText('Enter mobile number');
});

test('leads back to the sign-in after a failed request', async () => {
  await open('SCREEN-3', 'SignUp', {
    '/prm/api/v1/application/identity/mobile/{appId}': refuse('Wrong OTP'),
  });
  await choosePassword();
  await screen.findByText('Wrong OTP');
  await pressTwice('Ok');
  await screen.findByText('Not registered yet?');
});

const identity = 'Choose any one authentication method';

/** The bank does what it is asked each time, but its first answer is lost. */
function losingFirstAnswer(path: string): Replies[string] {
  const reply = signUp[path];
  let isHeard = false;
  return (request, session) => {
    const heard = typeof reply === 'function' ? reply(request, session) : reply;
    const answered = isHeard ? heard : lost;
    isHeard = true;
    return answered;
  };
}

async function startSignUp(mobileNo = AGENTS.notSignedUp) {
  await type('Enter mobile number', mobileNo);
  await press('Proceed');
  await type(' Enter 6 digit OTP', '123456');
  await press('Proceed');
  await screen.findByLabelText('Create password');
  await choosePassword();
}

test.each<[string, Replies, string[], applicant?: string]>([
  ['the creation', {[createPath]: losingFirstAnswer(createPath)}, ['state/phone']],
  [
    'the creation of a customer whom the bank names nowhere else',
    {
      [createPath]: inTurn(lost, ok({customerId: 'customer-1'})),
      [statePath]: ok({appState: '7001'}),
    },
    ['state/phone', 'promoter/create', 'state/phone'],
    FIFTH_APPLICANT,
  ],
  [
    'a creation that the bank never saw',
    {
      [createPath]: inTurn(lost, ok({customerId: 'customer-1'})),
      [statePath]: inTurn(ok({appState: '7000.5'}), ok({appState: '7000.5'}), ok({appState: '7001'})),
    },
    ['state/phone', 'promoter/create', 'state/phone'],
  ],
  [
    'the state after it',
    {
      [statePath]: inTurn(ok({appState: '7000.5'}), lost, ok({appState: '7001'})),
    },
    ['state/phone'],
  ],
])(
  'after a lost answer to %s the password step continues there',
  async (...[, replies, paths, applicant]) => {
    const session = await open('SCREEN-1', 'SignUp', replies);
    await startSignUp(applicant);
    await press('Ok');
    session.requests.length = 0;
    await pressTwice('Proceed');
    await screen.findByText(identity);
    expect(pathsOf(session)).toEqual(paths);
    expect(store.getState().customerID).toBe('customer-1');
  },
);

test('a password other than the accepted one is sent, although the bank may refuse the used OTP', async () => {
  const session = await open('SCREEN-1', 'SignUp', {[createPath]: losingFirstAnswer(createPath)});
  await startSignUp();
  await press('Ok');
  await type('Create password', 'Other@456');
  await type('Re-enter password', 'Other@456');
  await press('Proceed');
  await screen.findByText(identity);
  expect(accountsOf(session).passwords[AGENTS.notSignedUp]).toBe('Other@456');
});

test("an accepted password does not count as the next applicant's, even if it is the same", async () => {
  const session = await open('SCREEN-1', 'SignUp', {
    [createPath]: inTurn(lost, ok({customerId: 'customer-2'})),
  });
  await startSignUp();
  await press('Ok');
  // A service that doesn't know the user does the same.
  act(() => void dispatch.updateSignupScreen({screen: 'SCREEN-1', data: null}));
  session.requests.length = 0;
  await startSignUp(SECOND_APPLICANT);
  await screen.findByText(noServer);
  expect(pathsOf(session)).toContain(`mobile/application-${SECOND_APPLICANT}`);
});

test.each([
  ['created', '7001', identity],
  ['identified', '7001.5', identity],
  ['complete', '7002', 'Your aadhaar number'],
])('a new sign-up continues from where the bank has stored it: the customer is %s', async (...row) => {
  const [, appState, next] = row;
  await open(
    'SCREEN-1',
    'SignUp',
    {[statePath]: ok({appState, ...allPassed, customer: {customerId: 'customer-9'}})},
    {aadharNum: '999941057058'},
  );
  await startSignUp();
  await screen.findByText(next);
  expect(store.getState().customerID).toBe('customer-9');
  // The former applicant's Aadhaar number
  expect(screen.queryByText('XXXXXXXX7058')).toBeNull();
});

test('a customer id that the bank does not send again is found by the number, also after an expired session', async () => {
  await open('SCREEN-1', 'SignUp', {
    [statePath]: inTurn(ok({appState: '7000.5'}), lost, ok({appState: '7001'})),
    [createPath]: inTurn(ok({customerId: 'customer-1'}), ok({})),
  });
  await startSignUp();
  for (const [mobileNo, leave, next] of [
    [THIRD_APPLICANT, pressBack, technical],
    [AGENTS.notSignedUp, () => act(endSession), identity],
  ] as const) {
    await press('Ok');
    await leave();
    await press('Sign up');
    await startSignUp(mobileNo);
    await screen.findByText(next);
  }
  expect(store.getState().customerID).toBe('customer-1');
});

test('the id is also found after the app has ended, until the agent is registered', async () => {
  const ENTRY = 'signUpCustomerIds';
  const replies = {[statePath]: inTurn(ok({appState: '7000.5'}), lost, ok({appState: '7002'}))};
  // An earlier agent signed up without an identity check.
  const {admitted} = accountsOf(await open('SCREEN-1', 'SignUp', replies, {merSignUp: true}));
  await startSignUp();
  await press('Ok');
  // A test can't end the app, but this run knows no id for this number.
  const kept = await read(ENTRY);
  await write(ENTRY, String(kept).replace(AGENTS.notSignedUp, FOURTH_APPLICANT));
  await pressBack();
  await press('Sign up');
  await startSignUp(FOURTH_APPLICANT);
  await press('Verify');
  expect(store.getState().customerID).toBe('customer-1');
  await press('Skip');
  await screen.findByText('Registration Successful');
  expect(admitted).toContain(FOURTH_APPLICANT);
  expect(await read(ENTRY)).not.toContain(FOURTH_APPLICANT);
});

test('leaves any step for the sign-in when the session ends', async () => {
  await open('SCREEN-BIOMETRIC', 'SignUp');
  act(endSession);
  await screen.findByText('Not registered yet?');
});

test('signs up without an identity check', async () => {
  const session = await open('SCREEN-3', 'SignUp', {
    [statePath]: ok({appState: '7000.5', prmWhiteListResponse: {...passed, journeyType: 'NONEKYC'}}),
  });
  await choosePassword();
  await pressTwice('Take a photo');
  await screen.findByLabelText('Your photo');
  await pressTwice('Finish');
  await screen.findByText('Registration Successful');
  expect(pathsOf(session)).toEqual([
    'mobile/application-1',
    'state/phone',
    'users/password-set',
    'users/selfie-upload',
    'logout/session',
  ]);
});

test.each([
  ['in digits', '1990-08-15', '15/08/1990'],
  ["with the month's name", '15-AUG-1990', '15/08/1990'],
  ['without its year', '15-08-', '15-08-'],
  ['not at all', null, 'Female'],
])('shows what is known of an agent whose date of birth comes %s', async (_, custDob, text) => {
  await open('SCREEN-AADHAR_DETAILS', 'SignUp', {
    '/prm/api/v4/customers/appId/{appId}': ok({
      customerDetail: {custDob, custFullName: 'Ravi Kumar', photo: null, gender: null, permAddr1: null},
    }),
  });
  await screen.findByText('Ravi Kumar');
  screen.getByText(text);
});

test('goes on from the details even if they could not be loaded', async () => {
  await open('SCREEN-AADHAR_DETAILS', 'SignUp', {
    '/prm/api/v4/customers/appId/{appId}': refuse('Not now'),
  });
  await screen.findByText('Not now');
  await pressTwice('Ok');
  await pressTwice('Verify');
  await screen.findByText(/^Upload profile photo/);
});

describe('The photo step', () => {
  test('registers the agent with the photo', async () => {
    const session = await open('SCREEN-4', 'SignUp');
    await pressTwice('Take a photo');
    await screen.findByLabelText('Your photo');
    await pressTwice('Finish');
    await screen.findByText('Registration Successful');
    expect(pathsOf(session)).toEqual([
      'v1/files',
      'v1/docs',
      'pincodes/110001',
      'customer-1/prm-signup',
      'state/phone',
      'logout/session',
    ]);
  });

  test('registers the agent without a photo, at an incomplete address', async () => {
    answer('GeoLocation.getAddress', {address: '12, Janpath', city: 'New Delhi', pin: '110001'});
    const {requests} = await open('SCREEN-4', 'SignUp');
    await pressTwice('Skip');
    await screen.findByText('Registration Successful');
    expect(requests[1].body).toMatchObject({
      isProfilePhoto: false,
      reverseGeoAddress: {district: 'NA', state: 'Delhi', pinCode: '110001'},
    });
  });

  test.each<[string, unknown, unknown, string]>([
    ['no photo was taken', 'Finish', undefined, 'Please upload your profile picture'],
    ['the host knows no address', 'Skip', {address: ''}, technical],
  ])('sends nothing when %s', async (_, button, address, message) => {
    answer('device.camera', null);
    answer('GeoLocation.getAddress', address);
    const {requests} = await open('SCREEN-4', 'SignUp');
    await pressTwice('Take a photo');
    await pressTwice(String(button));
    await screen.findByText(message);
    expect(requests).toEqual([]);
  });

  test('sends no registration if the customer id is missing', async () => {
    const session = await open('SCREEN-4', 'SignUp', {}, {customerID: ''});
    expectUnreadable();
    await pressTwice('Skip');
    await screen.findByText(technical);
    expect(pathsOf(session)).toEqual(['pincodes/110001']);
  });

  const once = (reply: Reply) => inTurn(reply, ok({fileRequestId: 'file-1'}));
  const registration = '/customers/{customerId}/prm-signup';
  const anew = ['pincodes/110001', 'customer-1/prm-signup', 'state/phone', 'logout/session'];
  const end = ['state/phone', 'logout/session'];

  test.each<[string, string, Replies, string[]]>([
    ['a lost address', 'Skip', {'/pincodes/110001': once(lost)}, anew],
    ['a lost photo', 'Finish', {'/prm/api/v1/files': once(lost)}, ['v1/files', 'v1/docs', ...anew]],
    ['a refused registration', 'Finish', {[registration]: once(refuse('Not now'))}, anew],
    [
      'a registration without an answer',
      'Finish',
      {[registration]: once(lost), [statePath]: ok({appState: '7003'})},
      end,
    ],
    [
      'a registration that the bank never received',
      'Finish',
      {[registration]: once(lost)},
      ['state/phone', ...anew],
    ],
    ['an accepted registration whose state was lost', 'Skip', {[statePath]: once(lost)}, end],
  ])('after %s "%s" continues there', async (_, button, replies, paths) => {
    const session = await open('SCREEN-4', 'SignUp', replies);
    await press('Take a photo');
    await screen.findByLabelText('Your photo');
    await press(button);
    await press('Ok');
    session.requests.length = 0;
    await pressTwice(button);
    await screen.findByText('Registration Successful');
    expect(pathsOf(session)).toEqual(paths);
  });

  test('repeats only the end of the session once the agent is signed up', async () => {
    let isReachable = false;
    const session = await open('SCREEN-4', 'SignUp', {
      '/app-services/v1/logout/session': () => (isReachable ? refuse('No session') : outOfReach),
    });
    await pressTwice('Skip');
    await screen.findByText(noServer);
    await pressTwice('Ok');
    isReachable = true;
    session.requests.length = 0;
    await pressTwice('Skip');
    await screen.findByText('Registration Successful');
    expect(pathsOf(session)).toEqual(['logout/session']);
  });
});

describe('The OTP step', () => {
  const pass = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  beforeEach(() => jest.useFakeTimers({advanceTimers: true}));

  test.each<[FlowName, string[], number]>([
    ['SignUp', ['application/state', 'otp/send', 'otp/send', 'otp/send'], 2],
    ['ForgotPassword', ['users/send-otp', 'users/send-otp', 'users/send-otp', 'users/send-otp'], 3],
  ])('%s: sends the OTP, and again after a minute', async (flow, paths, resends) => {
    const session = await open('SCREEN-1', flow);
    await type('Enter mobile number', AGENTS.notSignedUp);
    await pressTwice('Proceed');
    for (let resend = 0; resend < resends; resend++) {
      await screen.findByText('Resend OTP in 1:00 sec');
      await pass(59);
      expect(screen.getByRole('button', {name: 'Resend OTP in 0:01 sec'})).toBeDisabled();
      await pass(1);
      await pressTwice('Resend OTP');
    }
    await screen.findByText('Resend OTP in 1:00 sec');
    await pass(60);
    const resend = screen.getByRole('button', {name: 'Resend OTP'});
    if (flow === 'SignUp') expect(resend).toBeDisabled();
    else expect(resend).toBeEnabled();
    expect(pathsOf(session)).toEqual(paths);
  });
});

describe('What still runs for a former applicant, after the host has closed the app and opened it again,', () => {
  beforeEach(() => jest.useFakeTimers());

  async function reopen() {
    await pass(1000);
    screen.unmount();
    render(<AppTrovik />);
    await pass(1000);
  }

  async function beginNext() {
    await press('Sign up');
    await type('Enter mobile number', SECOND_APPLICANT);
    await press('Proceed');
  }

  async function logInAsAgent() {
    await type('Mobile number', AGENTS.teamLead);
    await type('Password', 'Agent@123');
    await press('Log in');
  }

  test('opens no step for the next one', async () => {
    await open('SCREEN-1', 'SignUp', {
      [createPath]: {...ok({customerId: 'customer-1'}), delay: 5000},
      [statePath]: inTurn(ok({appState: '7000.5'}), ok({appState: '7001'})),
    });
    await startSignUp();
    await reopen();
    await press('Sign up');
    await pass(10_000);
    screen.getByLabelText('Enter mobile number');
  });

  test('keeps the id of a new customer for that customer only', async () => {
    await open('SCREEN-1', 'SignUp', {
      [createPath]: {...ok({customerId: 'late customer'}, {token: 'late'}), delay: 10_000},
      [statePath]: ok({appState: '7000.5'}),
    });
    await startSignUp(LEAVING_APPLICANT);
    await reopen();
    await beginNext();
    await pass(10_000);
    expect(store.getState().customerID).toBe('customer-1');
    expect(getJwtToken()).not.toBe('late');
    expect(JSON.parse(String(await read('signUpCustomerIds')))).toMatchObject({
      [LEAVING_APPLICANT]: 'late customer',
    });
  });

  test('keeps an id that comes with the saved identity from the next one', async () => {
    await open('SCREEN-BIOMETRIC', 'SignUp', {
      [statePath]: ok({appState: '7001.5'}),
      '/prm/api/v5/customers/{customerId}': {...ok({customerId: 'late customer'}), delay: 10_000},
    });
    for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box);
    await type('Enter Aadhaar number/Virtual ID*', '999941057058');
    await press('Fingerprint');
    await reopen();
    await beginNext();
    await pass(10_000);
    expect(store.getState().customerID).toBe('customer-1');
  });

  test('neither tells the next one of a new password, nor changes their token', async () => {
    await open('SCREEN-3', 'ForgotPassword', {
      '/users/password-reset': {...ok({}, {token: 'late'}), delay: 10_000},
    });
    await choosePassword();
    await reopen();
    await beginNext();
    await pass(10_000);
    expect(store.getState().dispSuccMsg).toBe(false);
    expect(getJwtToken()).not.toBe('late');
  });

  test.each(['Finish', 'Skip'])('does not register the next one: "%s"', async button => {
    const {requests} = await open('SCREEN-4', 'SignUp', {
      '/prm/api/v1/files': {...ok({fileRequestId: 'file-1'}), delay: 10_000},
    });
    answer('GeoLocation.getAddress', () => sleep(10_000).then(() => ({pin: '110001'})));
    await press('Take a photo');
    await screen.findByLabelText('Your photo');
    await press(button);
    await reopen();
    await beginNext();
    await pass(20_000);
    expect(requests.filter(({path}) => /docs|prm-signup/.test(path))).toEqual([]);
  });

  test('sends no password with the headers of the next one', async () => {
    const {requests} = await open('SCREEN-3', 'ForgotPassword');
    answer('kestrova.getPromoterKeys', () => sleep(10_000).then(() => ({})));
    await choosePassword();
    await reopen();
    await pass(10_000);
    expect(requests).toEqual([]);
  });

  test('forgets the id of an agent who is registered by then', async () => {
    await open('SCREEN-4', 'SignUp', {
      '/customers/{customerId}/prm-signup': {...ok({}), delay: 10_000},
    });
    await write('signUpCustomerIds', JSON.stringify({[AGENTS.notSignedUp]: 'customer-1'}));
    await press('Skip');
    await reopen();
    await pass(10_000);
    expect(await read('signUpCustomerIds')).not.toContain(AGENTS.notSignedUp);
  });

  test('asks for no OTP, and leaves an agent who signs in their token', async () => {
    const {requests} = await open('SCREEN-1', 'ForgotPassword');
    const position = {latitude: 28.6139, longitude: 77.209};
    answer('device.position', () => sleep(10_000).then(() => position));
    await type('Enter mobile number', SECOND_APPLICANT);
    await press('Proceed');
    await reopen();
    answer('device.position', position);
    await logInAsAgent();
    await pass(10_000);
    expect(requests.filter(({path}) => /otp/i.test(path))).toEqual([]);
    expect(getJwtToken()).toBe(`agent-${AGENTS.teamLead}`);
  });

  test('says nothing of an expired session at the sign-in', async () => {
    await open('SCREEN-3', 'SignUp', {
      [statePath]: ok({appState: '7000.5'}),
      [createPath]: {body: {exp: 'token expired'}, delay: 10_000},
    });
    await choosePassword();
    await reopen();
    await pass(10_000);
    expect(inFront()).toEqual({route: 'login'});
  });

  test.each<[string, Step, string, Reply]>([
    ['a new token', 'SCREEN-3', '/prm/api/v1/application/identity/mobile/{appId}', ok({}, {token: 'late'})],
    ['an expired session', 'SCREEN-3', createPath, {body: {exp: 'token expired'}}],
    ['a failure', 'SCREEN-AADHAR_DETAILS', '/prm/api/v4/customers/appId/{appId}', refuse('Not now')],
  ])('changes nothing for an agent who signs in: %s', async (_, step, path, reply) => {
    await open(step, 'SignUp', {[statePath]: ok({appState: '7000.5'}), [path]: {...reply, delay: 10_000}});
    if (step === 'SCREEN-3') await choosePassword();
    await reopen();
    await logInAsAgent();
    await pass(20_000);
    expect(inFront()).toEqual({route: 'Dashboard'});
    expect(getJwtToken()).toBe(`agent-${AGENTS.teamLead}`);
  });
});
