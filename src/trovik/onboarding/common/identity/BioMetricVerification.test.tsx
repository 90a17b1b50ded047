import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {setLocation} from '@/trovik/core/phone/positionHolder';
import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls, forget, silence} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {callsOf} from '~sandbox/testing/hostCalls';
import {openScreen} from '~sandbox/testing/openScreen';
import {inTurn, lost} from '~sandbox/testing/replies';
import {popup} from '~sandbox/testing/shown';
import {pass, press} from '~sandbox/testing/user';

const statePath = '/prm/api/v2/application/state/phone';
const number = '999941057058';
const fingerprint = {regDeviceProviderCode: 'READER', regDeviceModelId: 'ONE', biometricData: 'finger'};
const face = {dpId: 'FACE', mi: 'TWO', dValue: 'face'};
const START_FACE = 'PromoterFaceAuthKUA.initiateKUAFaceRdServiceSession';

let applications = 0;

function open(replies: Replies = {}, appId = `application-${++applications}`) {
  setLocation({latitude: 28.61390001, longitude: 77.209});
  return openScreen('signup', {
    params: {fromScreen: 'SignUp'},
    replies: {[statePath]: ok({appState: '7001.5'}), ...replies},
    state: {
      signupScreen: {screen: 'SCREEN-BIOMETRIC', data: null},
      onBoardData: {onboardingMobileNo: AGENTS.notSignedUp, appId},
      customerID: 'customer-1',
      consentGiven: true,
    },
  });
}

const tickBoxes = async (...skipped: number[]) => {
  for (const [index, box] of (await screen.findAllByRole('checkbox')).entries()) {
    if (!skipped.includes(index + 1)) fireEvent.press(box);
  }
};
const enter = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Enter Aadhaar number/Virtual ID*'), text);
const report = (event: string, payload?: object) => act(async () => host.emit(event, payload));
const reportFinger = (payload: object) =>
  report('sendInformation', {aadharNumber: number, consentGiven: false, appType: 'PRM', ...payload});
const reportFace = (payload?: object) => report('sendPromoterFaceAuthKUAInformation', payload);

/** Starts a capture that stays open. The test then reports its result. */
async function ask() {
  answer('NewBioMetric.getNewBioMetricDetectDevice', undefined);
  await press('Fingerprint');
  forget('NewBioMetric.getNewBioMetricDetectDevice');
}

async function prepare(replies?: Replies, ...skippedBoxes: number[]) {
  const session = await open(replies);
  await tickBoxes(...skippedBoxes);
  enter(number);
  return session;
}

afterEach(() => void jest.useRealTimers());

test('the number can be shown only once the boxes are ticked', async () => {
  await open();
  const eye = () => screen.getByRole('button', {name: 'Show number'});
  expect(eye()).toBeDisabled();
  await tickBoxes();
  expect(eye()).toBeEnabled();
});

test.each([
  ['an unticked box', [3], number, 'Please check declaration first'],
  ['no number', [], '', 'Please enter valid Aadhaar number'],
  ['a number of eleven digits', [], '99994105705', 'Please enter valid Aadhaar number'],
  ['a wrong check digit', [], '999941057085', 'Please enter valid Aadhaar number'],
])('starts no capture with %s', async (_, skipped, text, message) => {
  await open();
  await tickBoxes(...skipped);
  enter(text);
  for (const button of ['Fingerprint', 'Face Authentication']) {
    await press(button);
    await screen.findByText(message);
    await press('Ok');
  }
  expect(calls.filter(({name}) => /BioMetric|FaceAuth/.test(name))).toEqual([]);
});

test('sends no identity for an application that has no id', async () => {
  const {requests} = await open({}, '');
  await tickBoxes();
  enter(number);
  await press('Fingerprint');
  await screen.findByText('Technical error, please try again later.');
  expect(requests).toEqual([]);
});

test('files the consents once for an application, and each capture with its number', async () => {
  jest.useFakeTimers();
  const message = 'This Aadhaar number is already registered.';
  const {requests} = await prepare(
    {[statePath]: ok({dedupeConsumerResponses: {PRM_AADHAAR_DEDUPE: {status: 'FAILED', message}}})},
    7,
  );
  await press('Fingerprint');
  await screen.findByText(message);
  await press('Ok');
  enter('1234567890123456');
  await press('Face Authentication');
  await screen.findByText(message);

  const [consents, document, read, kua, , ...again] = requests;
  expect(consents.body.data.consents.map(({consent}: {consent: boolean}) => consent)).toEqual([
    true,
    true,
    false,
    true,
    true,
    true,
    true,
  ]);
  expect(consents.headers.latitude).toBe('28.6139');
  expect(document.body).toMatchObject({docNumber: number, docType: 'AADHAAR'});
  expect(read.method).toBe('GET');
  expect(kua.body).toMatchObject({
    userIdentifierType: 'A',
    userIdentifier: number,
    biometricType: 'FMR,FIR',
    biometricData: 'made-up-fingerprint',
    deviceDetails: {registeredDeviceProviderCode: 'SANDBOX'},
  });
  expect(again.map(({body}) => body)).toMatchObject([
    {docNumber: '1234567890123456', docType: 'VID'},
    {userIdentifierType: 'V', biometricType: 'FID', biometricData: 'made-up-face'},
    {},
  ]);
});

test('another finger counts at once, and a declaration that was unticked meanwhile is filed', async () => {
  const message = 'This Aadhaar number is already registered.';
  const {requests} = await prepare({
    [statePath]: ok({dedupeConsumerResponses: {PRM_AADHAAR_DEDUPE: {status: 'FAILED', message}}}),
  });
  for (const _ of [1, 2, 3]) {
    await press('Fingerprint');
    await screen.findByText(message);
    await press('Ok');
    if (requests.filter(({path}) => path.endsWith('/kua')).length === 1)
      await press('I declare I am not physically challenged.');
  }
  expect(requests.filter(({path}) => path.endsWith('/kua'))).toHaveLength(3);
  const filed = requests.filter(({path}) => path.endsWith('/consents'));
  expect(filed.map(({body}) => body.data.consents[2].consent)).toEqual([true, false]);
});

test.each([
  ['finger', () => reportFinger({devicePid: fingerprint})],
  ['face', () => reportFace({devicePid: {...face, aadharNumber: number}})],
])('checks a %s once though it is reported twice, and goes on to the details', async (_, reportCapture) => {
  const {requests} = await prepare({
    [statePath]: (_, {requests: sent}) =>
      ok({appState: sent.some(({path}) => path.includes('/customers/')) ? '7002' : '7001.5'}),
    '/prm/api/v4/customers/appId/{appId}': {
      ...ok({customerDetail: {custFullName: 'Ravi Kumar'}}),
      delay: 1000,
    },
  });
  await ask();
  await reportCapture();
  await reportCapture();
  await screen.findByText('XXXXXXXX7058');
  expect(store.getState().toggleLoader).toBe(true);
  await screen.findByText('Ravi Kumar');
  expect(store.getState().toggleLoader).toBe(false);
  expect(requests.filter(({path}) => path.endsWith('/kua'))).toHaveLength(1);
});

test.each([
  ['error', 'PRM_MOB_DEDUPE', 'Choose any one authentication method'],
  ['blacklist', 'PRM_EXT_BLACKLIST', 'Not registered yet?'],
])('a failed check of the kind "%s" leads to the right screen', async (_, check, next) => {
  await prepare({
    [statePath]: ok({blacklistConsumerResponses: {[check]: {status: 'FAILED', message: 'We cannot go on.'}}}),
  });
  await ask();
  await reportFace({devicePid: {...face, aadharNumber: number}});
  await screen.findByText('We cannot go on.');
  await press('Ok');
  await screen.findByText(next);
});

const DETAILS = '/prm/api/v5/customers/{customerId}';
const atState = (appState: string) => ok({appState});
const [checked, saved] = [atState('7001.5'), atState('7002')];

/**
 * The first read of the state belongs to the number, the next ones to the verdict. Another finger is taken only after a
 * refusal.
 */
test.each<[string, Replies, string[]]>([
  [
    'the verdict is lost',
    {[statePath]: inTurn(checked, lost, checked, saved)},
    ['phone', 'customer-1', 'phone'],
  ],
  ['the application does not move on', {[statePath]: inTurn(checked, checked, checked, saved)}, ['phone']],
  [
    'the details are not saved',
    {[DETAILS]: inTurn(lost, ok({})), [statePath]: inTurn(checked, checked, checked, checked, saved)},
    ['phone', 'phone', 'customer-1', 'phone'],
  ],
  [
    'the details are refused',
    {[DETAILS]: inTurn(refuse('No'), ok({})), [statePath]: inTurn(...Array<Reply>(5).fill(checked), saved)},
    ['phone', 'docs', 'phone', 'kua'],
  ],
])('the next tap continues where the check stopped, when %s', async (_, replies, paths) => {
  const {requests} = await prepare(replies);
  await press('Fingerprint');
  await press('Ok');
  await waitFor(() => expect(store.getState()).toMatchObject({toggleLoader: false, biometricSuccess: false}));
  requests.length = 0;
  await press('Fingerprint');
  await screen.findByText('Your aadhaar number');
  expect(requests.map(({path}) => path.split('/').at(-1)).slice(0, paths.length)).toEqual(paths);
});

const duplicate = ok({
  dedupeConsumerResponses: {PRM_AADHAAR_DEDUPE: {status: 'FAILED', message: 'Already registered.'}},
});

/** `since` are the replies after the first finger's wait, which asks 20 times. Then the check has passed. */
test.each<[string, number, number, Reply[], Reply?]>([
  ['one has come since', 2, 1, []],
  ['none has come since', 2, 2, [atState('7001')]],
  ['the check has failed since', 3, 2, [duplicate]],
  ['a second finger is refused', 3, 2, [atState('7001'), atState('7001')], refuse('No.')],
  ['the state is lost since', 3, 1, [lost, atState('7001')]],
])('no decision about a finger, and %s: %s taps, %s fingers', async (...[, taps, fingers, since, second]) => {
  jest.useFakeTimers();
  const waiting = inTurn(...Array<Reply>(21).fill(atState('7001')), ...since, checked);
  const {requests} = await prepare({
    [statePath]: (_, {requests: sent}) =>
      sent.some(({path}) => path.includes('/customers/')) ? saved : waiting(),
    '/prm/api/v3/docs/aadhaar/kua': inTurn(ok({name: 'Ravi'}), second ?? ok({name: 'Ravi'})),
  });
  for (let tap = 1; tap < taps; tap += 1) {
    await press('Fingerprint');
    await pass(60_000);
    await press('Ok');
  }
  expect(screen.queryByText('Your aadhaar number')).toBeNull();
  await press('Fingerprint');
  await pass(5000);
  screen.getByText('Your aadhaar number');
  expect(requests.filter(({path}) => path.endsWith('/kua'))).toHaveLength(fingers);
});

test('once the host has closed the app, nobody is told that the details were not saved', async () => {
  jest.useFakeTimers();
  await prepare({[DETAILS]: {...refuse('Not now'), delay: 5000}});
  await press('Fingerprint');
  await pass(1000);
  screen.unmount();
  await pass(5000);
  expect(popup()).toBeUndefined();
});

test('a declaration that is unticked after the details were saved is filed before the next step', async () => {
  const {requests} = await prepare({[statePath]: inTurn(checked, checked, lost, saved)});
  await press('Fingerprint');
  await press('Ok');
  await press('I declare I am not physically challenged.');
  requests.length = 0;
  await press('Fingerprint');
  await screen.findByText('Your aadhaar number');
  expect(requests[0].body.data.consents[2].consent).toBe(false);
});

test.each([
  ['finger', () => reportFinger({devicePid: fingerprint})],
  ['face', () => reportFace({devicePid: {...face, aadharNumber: number}})],
])('sends no %s that comes after a box was unticked', async (_, reportCapture) => {
  const {requests} = await prepare();
  await ask();
  fireEvent.press(screen.getAllByRole('checkbox')[3]);
  await reportCapture();
  await screen.findByText('Please check declaration first');
  expect(requests).toEqual([]);
});

test.each([
  ['a timeout', {faceAuthErrCode: '738'}, /Error code: 738/, /^Please re-try authentication/],
  [
    'a general error',
    {faceAuthErrCode: '-1', faceAuthErrMsg: 'x'},
    /Error code: -1/,
    /^Sorry, we are experiencing/,
  ],
  ['another code', {faceAuthErrCode: '999', faceAuthErrMsg: 'Too dark'}, /Error code: 999/, /^Too dark$/],
  ['no capture and no code', {devicePid: null}, /^OR$/, /^Sorry, we are experiencing/],
  ['nothing', undefined, /^OR$/, /^Sorry, we are experiencing/],
])('says why a face was not captured, if the host reports %s', async (_, event, code, message) => {
  const {requests} = await prepare();
  await reportFace(event && {devicePid: 'null', ...event});
  await screen.findByText(code);
  await screen.findByText(message);
  expect(requests).toEqual([]);
});

test('offers the face-capture app if it is missing', async () => {
  const offers = () => calls.filter(({name}) => name.endsWith('checkFaceRdServiceInstallation')).length;
  await prepare();
  await reportFace({faceAuthErrCode: '850', faceAuthErrMsg: 'Please install the app'});
  await screen.findByText('Please install the app');
  expect(offers()).toBe(0);
  await press('Ok');
  expect(offers()).toBe(1);
  await reportFace({faceAuthErrCode: '103'});
  expect(offers()).toBe(2);
});

test("a face can't be captured on an old Android version", async () => {
  answer('GeoLocation.getDeviceInfo', {API_Level: 29});
  await prepare();
  await press('Face Authentication');
  await screen.findByText(/^FaceAuth is supported by Android 9/);
});

test.each([
  ["doesn't answer", () => new Promise(() => {})],
  ['names no API level', {API_Level: ''}],
])('a face can be captured even if the host %s', async (_, told) => {
  await prepare();
  answer('GeoLocation.getDeviceInfo', told);
  silence(START_FACE);
  await press('Face Authentication');
  await waitFor(() => expect(callsOf(START_FACE)).toHaveLength(1), {timeout: 3000});
});

test('says why a finger was not captured; the guide leaves everything as it was', async () => {
  await prepare();
  answer('NewBioMetric.getNewBioMetricDetectDevice', undefined);
  await press('Fingerprint');
  await screen.findByText(/^Device not found/);
  await press('Guide to Face Authentication');
  await press('OK');
  await reportFinger({devicePid: 'null'});
  await screen.findByText(/^Device not found/);
  await reportFinger({devicePid: 'null', deviceErrorMsg: 'Finger moved'});
  await screen.findByText('Finger moved');
  await waitFor(() => expect(screen.getByDisplayValue(number)).toBeEnabled());
});
