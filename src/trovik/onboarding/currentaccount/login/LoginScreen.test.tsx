import {act, screen} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, silence} from '~sandbox/host/answers';
import {afterEkyc, afterLogin} from '~sandbox/roots/caStages';
import {eventsLogged} from '~sandbox/testing/hostCalls';
import {codesShown, openStep, withStatus} from '~sandbox/testing/opening';
import {leaveScreen} from '~sandbox/testing/openScreen';
import {badGateway, inTurn, lost} from '~sandbox/testing/replies';
import {inFront, isLoaderOn} from '~sandbox/testing/shown';
import {pass, press, pressBack, pressTwice, rest, type} from '~sandbox/testing/user';
import {Cont} from '../common/tables/Cont';
import {markQrShown, markRefunded} from '../fee/shownQrCodes';
import {isNominationSaved} from '../nominee/savedNominations';

jest.useFakeTimers();

const NEW = APPLICANTS.new;
const RESUMED = APPLICANTS.resumed;
const NEXT = APPLICANTS.withSlowPanCheck;
const BUTTON = 'Get Verification Code';
const TOKEN = '/generateToken';
const CREATE = '/v2/application/state';
const UPDATE = '/application/update';
const MERCHANT = '/validate-merchant-profile';
const CONSENTS = '/secured/consents';
const GENERAL = 'We could not process your request. Please try again.';

const open = (replies?: Replies) => openStep('Login', {replies});

async function logIn(mobileNo = NEW) {
  await type('Enter Applicant Mobile Number', mobileNo);
  await press(/^I allow the Bank/);
  await pressTwice(BUTTON);
  await rest();
}

const posted = (requests: {method: string; path: string}[]) =>
  requests.filter(({method}) => method === 'POST').map(({path}) => path.split('/').at(-1));

test('a new application is made once, and contains nothing of the previous customer', async () => {
  const sent = await openStep('Login', afterEkyc(APPLICANTS.refundedAfterFourTries));
  await logIn();

  expect(inFront()).toEqual({route: 'VerifyOtp'});
  expect(posted(sent())).toEqual(['generateToken', 'state', 'validate-merchant-profile', 'consents']);
  expect(sent(TOKEN)[0].body).toEqual({
    mobileNo: NEW,
    useCase: 'CA_ONBOARDING',
    sessionTime: '1800',
    caOnbId: null,
  });
  expect(sent(TOKEN)[0].headers).not.toHaveProperty('ca-onb-token');
  expect(sent(CREATE)[0].headers).toMatchObject({'ca-onb-token': `customer-${NEW}`, onblocpincode: '110001'});
  expect(sent(CONSENTS)[0]).toMatchObject({
    headers: {customerhandlenumber: NEW},
    body: {meta: {appId: `CA${NEW}`}},
  });
  expect(store.getState()).toMatchObject({
    caLogin: null,
    caBiometricKUA: null,
    caOnbFlowFlags: {caChargingFlag: false},
  });
  expect(eventsLogged().slice(-4)).toEqual([
    'A_CA_LOGIN_SEND_OTP_I',
    'A_CA_LOGIN_SCRN_SAVE_CONSENT_I',
    'A_CA_LOGIN_SCRN_SAVE_CONSENT_E',
    'A_CA_LOGIN_SEND_OTP_E',
  ]);
});

test('another number begins with empty answers, and with the position where the agent is by then', async () => {
  const sent = await open();
  await logIn();
  await pressBack();
  answer('GeoLocation.getAddress', {address: '1, MG Road', pin: '560001'});
  await type('Enter Applicant Mobile Number', '9');
  expect(screen.queryByRole('checkbox', {checked: true})).toBeNull();
  await logIn(NEXT);

  expect(sent(CREATE).map(({headers}) => headers.onblocpincode)).toEqual(['110001', '560001']);
  expect(inFront()).toEqual({route: 'VerifyOtp'});
  expect(store.getState().caPinCodeDetails).toMatchObject({address: '1, MG Road'});
});

test('consents and error texts are each asked for until they come, at most three times', async () => {
  const sent = await open({'/prismic-content/consents': lost});

  screen.getByText(Cont.prismicErr);
  expect({consents: sent('/consents').length, errorTexts: sent('/error-messages').length}).toEqual({
    consents: 3,
    errorTexts: 1,
  });
});

test.each([
  ['without a mobile number', '', 'Please enter the mobile number'],
  ['for a number that no mobile phone has', '5000000401', 'Enter valid mobile number'],
  ['without the consent to be contacted', NEW, 'Please allow the Bank to contact you.'],
])('nothing is sent %s', async (_, mobileNo, message) => {
  const sent = await open();
  await type('Enter Applicant Mobile Number', mobileNo);
  await press(BUTTON);
  await rest();

  screen.getByText(message);
  expect(sent(TOKEN)).toEqual([]);
});

test.each([
  [3, 'VerifyOtp', []],
  [4, 'Login', ['170', '170']],
])('the token is asked for four times at most: %s failures', async (failures, route, codes) => {
  const failed = [lost, ok({}), refuse('No'), refuse('No')].slice(0, failures);
  const sent = await open({[TOKEN]: inTurn(...failed, ok({authToken: 'late'}))});
  await logIn();

  expect({...inFront(), asked: sent(TOKEN).length, codes: codesShown()}).toEqual({route, asked: 4, codes});
});

test("the login doesn't wait for the phone's key store, which takes seconds on some phones", async () => {
  await open();
  silence('device.secureStorage');
  await logIn();
  expect(inFront()).toEqual({route: 'VerifyOtp'});
});

const judged = (eligibilityResponse: object) => ({
  [MERCHANT]: ok({individualJourneyEnabled: true, eligibilityResponse}),
});
const holds = (existingAccountType: string, more = {}) =>
  judged({isEligible: false, existingAccountType, ...more});
const linked = {isRewardsAssociated: true, isFastagAssociated: true};

const resumed = (code: unknown) => ok({appId: 'A'}, {code});

test.each<[string, Replies, string | RegExp, string[]]>([
  ['an application without an id', {[CREATE]: ok({}, {code: '7010'})}, GENERAL, ['101']],
  ['no reply about the application', {[CREATE]: lost}, GENERAL, ['102']],
  ['an odd reply about the place', {[CREATE]: resumed(7011), [UPDATE]: withStatus('0')}, GENERAL, ['201']],
  ['no reply about the place', {[CREATE]: resumed('7011'), [UPDATE]: lost}, GENERAL, ['202']],
  ['no merchant profile', {[MERCHANT]: refuse('No', {code: 'VTM_CUS_005'})}, /has no merchant profile/, []],
  ['an inactive merchant', {[MERCHANT]: refuse('No', {code: 'VTM_CUS_004'})}, /is not active/, []],
  ['a merchant refused for another reason', {[MERCHANT]: refuse('No')}, GENERAL, ['104']],
  ['no reply about the merchant', {[MERCHANT]: lost}, BUTTON, []],
  ['no word on whether accounts are held', judged({}), 'Something went wrong. Please try again.', ['103']],
  ['a current account', holds('CUR', linked), /has a current account already/, []],
  ['several relations', holds('ZKY', linked), /several relations/, []],
  ['a savings account with rewards', holds('SBA', linked), /savings account has a rewards plan/, []],
  ['a wallet with a FASTag', holds('FKY', {isFastagAssociated: true}), /wallet has a FASTag/, []],
  [
    'a wallet with other products',
    holds('LKY', {isLinkedProductAssociated: true}),
    /Other products .* Please write to us to close them/,
    [],
  ],
  [
    'a wallet whose products are told as a text',
    holds('LKY', {isLinkedProductAssociated: 'true'}),
    /has a savings account or a wallet/,
    [],
  ],
  ['refused consents', {[CONSENTS]: refuse('No')}, /consents could not be saved/, ['192', '192']],
])('a login that can not go on says so and takes presses again: %s', async (_, replies, message, codes) => {
  await open(replies);
  await logIn();

  screen.getByText(message);
  expect({...inFront(), codes: codesShown()}).toEqual({route: 'Login', codes});
  expect(screen.getByRole('button', {name: BUTTON})).toBeEnabled();
});

test('an applicant to whom no account is offered ends on the failure screen', async () => {
  await open();
  await logIn(APPLICANTS.withoutKindOfAccount);

  expect(inFront()).toEqual({route: 'FailureScreen', failure: 'noCaJourney'});
});

test('a press waits for the position under the loader; after a failure the next press asks for it again', async () => {
  const slowly = (latitude: number) => () => sleep(5000).then(() => ({latitude, longitude: 77.2}));
  const sent = await openStep('Login', {prepare: () => answer('device.position', slowly(1))});
  await logIn();
  expect(isLoaderOn()).toBe(true);
  await pass(5000);
  await press('Ok');
  expect(sent(TOKEN)).toEqual([]);

  answer('device.position', slowly(28.6));
  await press(BUTTON);
  await pass(5000);
  await rest();
  expect(inFront()).toEqual({route: 'VerifyOtp'});
});

test.each([
  ['a resumed application', RESUMED, () => {}],
  ['a new one whose place has none', NEW, () => answer('GeoLocation.getAddress', {pin: null})],
])(
  '%s waits for a pincode: the app tries again once, then the user is asked',
  async (_, mobileNo, prepare) => {
    const sent = await openStep('Login', {prepare});
    silence('GeoLocation.getAddress');
    await logIn(mobileNo);
    await pass(15_000);
    expect(isLoaderOn()).toBe(true);
    await pass(5000);
    screen.getByText('The PIN code of this place could not be found.');

    answer('GeoLocation.getAddress', {pin: '560001'});
    await pressTwice('RETRY');
    await rest();
    expect(sent(UPDATE)).toMatchObject([
      {headers: {onblocpincode: '560001'}, body: {appId: `CA${mobileNo}`, phone: mobileNo}},
    ]);
    expect(inFront()).toEqual({route: 'VerifyOtp'});
    expect(store.getState().caPinCodeDetails.pincode).toBe('560001');
    expect(isNominationSaved(`CA${mobileNo}`)).toBe(mobileNo === RESUMED);
  },
);

test('a reply that comes after the screen has closed stores and sends nothing', async () => {
  const sent = await open({[CREATE]: {...ok({appId: 'A'}, {code: '7010'}), delay: 5000}});
  await logIn();
  await leaveScreen();
  expect(inFront()).toEqual({route: 'Dashboard'});

  await pass(5000);
  expect(inFront()).toEqual({route: 'Dashboard'});
  expect(store.getState().caAppId).toBe('');
  expect(sent(MERCHANT)).toEqual([]);
});

test.each([
  ['the OTP is sent', {[CONSENTS]: {...ok(), delay: 5000}}, () => {}],
  ['no pincode is found', {}, () => silence('GeoLocation.getAddress')],
])(
  'a login leads nowhere once the popup of other work has uncovered the field and the next number is typed: %s',
  async (_, replies, prepare) => {
    await openStep('Login', {replies, prepare});
    await logIn();
    act(() => onErrorHandler({message2: 'Other work has failed.'}));
    await press('Ok');
    await type('Enter Applicant Mobile Number', NEXT);
    await rest(30_000);
    expect(inFront()).toEqual({route: 'Login'});
    expect(screen.queryByText('RETRY')).toBeNull();
  },
);

describe('before the fee is asked for', () => {
  const paid = ok({txnStatus: 'SUCCESS'});
  const openCharges = async (ms?: number) => {
    act(() => openRoute('ChargesScreen'));
    await rest(ms);
  };
  const feeRequests = (requests: {path: string}[]) =>
    requests
      .filter(({path}) => path.includes('/onb-fee/'))
      .map(({path}) => (path.endsWith('enquiry') ? 'enquiry' : 'QR'));

  test.each<[string, string, Reply, ((appId: string) => void) | undefined, string[], string]>([
    ['a new application', '7010', paid, undefined, ['QR'], 'ChargesScreen'],
    ['one paid elsewhere', '7011', paid, undefined, ['enquiry'], 'SuccessStatus'],
    ['one not paid', '7011', ok({txnStatus: 'PENDING'}), undefined, ['enquiry', 'QR'], 'ChargesScreen'],
    ['one that saw its QR code here', '7011', lost, markQrShown, ['enquiry'], 'ChargesFailureScreen'],
    ['one refunded here', '7011', paid, markRefunded, ['QR'], 'ChargesScreen'],
  ])('%s', async (name, code, answer, prepare, asked, end) => {
    const sent = await open({[CREATE]: ok({appId: name}, {code}), '/transaction-enquiry': answer});
    prepare?.(name);
    await logIn();
    await openCharges();

    expect(feeRequests(sent())).toEqual(asked);
    expect(inFront()).toEqual({route: end});
  });

  test.each<[string, Reply[], seconds: number, next: string[], string]>([
    ['paid', [lost, paid], 5, [], 'SuccessStatus'],
    ['no answer again', [badGateway, badGateway], 5, ['QR'], 'ChargesScreen'],
    ['no answer in time', [lost, {...paid, delay: 11_000}], 15, ['QR'], 'ChargesScreen'],
  ])(
    'a resumed one without an answer is asked about again: %s',
    async (name, answers, seconds, next, end) => {
      const enquiry = inTurn(...answers);
      const sent = await open({[CREATE]: ok({appId: name}, {code: '7011'}), '/transaction-enquiry': enquiry});
      await logIn();
      await openCharges(seconds * 1000 - 500);
      expect(inFront()).toEqual({route: 'ChargesScreen', isLoading: true});

      await rest();
      expect(feeRequests(sent())).toEqual(['enquiry', 'enquiry', ...next]);
      expect(inFront()).toEqual({route: end});
    },
  );

  test('but not once the screen has closed', async () => {
    const sent = await open({[CREATE]: ok({appId: 'closed'}, {code: '7011'}), '/transaction-enquiry': lost});
    await logIn();
    await openCharges();
    await leaveScreen();
    expect(isLoaderOn()).toBe(false);

    await rest(10_000);
    expect(feeRequests(sent())).toEqual(['enquiry']);
  });

  test('a payment that the bank has once confirmed is never asked for again', async () => {
    const sent = await open({
      [CREATE]: ok({appId: 'confirmed'}, {code: '7011'}),
      '/transaction-enquiry': inTurn(paid, lost),
    });
    await logIn();
    await openCharges();
    await press('Ok');
    await openCharges();

    expect(inFront()).toEqual({route: 'ChargesFailureScreen'});
    expect(sent('/generate-qr-string')).toEqual([]);
  });
});

describe('the consent to close another account', () => {
  const openConsent = (existingAccountType: string, replies?: Replies) =>
    openStep('LoginConsent', {...afterLogin(NEW), params: {mobileNumber: NEW, existingAccountType}, replies});

  test.each([
    ['a savings account', 'SBA', 'Close my savings account.'],
    ['a wallet', 'LKY', 'Close my wallet.'],
  ])('(%s) is the only one asked, and must be given', async (_, type, consent) => {
    const sent = await openConsent(type);
    expect(screen.getAllByRole('checkbox')).toHaveLength(1);
    await press(BUTTON);
    await press(consent);
    await press(BUTTON);
    await rest();

    expect(sent('/otp/send')).toMatchObject([{body: {customerId: NEW, requestType: 'CMSOTP'}}]);
    expect(inFront()).toEqual({route: 'VerifyOtp'});
  });

  test.each<[string, Reply, string, string[]]>([
    ["the bank's reason", refuse('Too many OTPs', {code: '2222'}), 'Too many OTPs', []],
    [
      'that the bank gives none',
      refuse('', {code: '2222'}),
      'Something went wrong. Please try again.',
      ['106'],
    ],
    ['that it was refused otherwise', refuse('No'), 'Something went wrong. Please try again.', ['105']],
  ])('tells why no OTP was sent: %s', async (_, reply, message, codes) => {
    await openConsent('SBA', {'/otp/send': reply});
    await press('Close my savings account.');
    await press(BUTTON);
    await rest();

    screen.getByText(message);
    expect(codesShown()).toEqual(codes);
  });
});
