import {act, screen} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {AGENTS, RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {callsOf} from '~sandbox/testing/hostCalls';
import {atState, openRetailerStep, STATE, submit} from '~sandbox/testing/openRetailerStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, pressEach, settle, tap} from '~sandbox/testing/user';

jest.useFakeTimers();

const RETAILER = 'RetailerAuthentication';
const AGENT = 'AjentAuthentication';
const ALL = 'Agree with all the above.';
const FACE = 'Face Authentication';
const CONSENTS = '/v3/consents';
const AUA = '/aadhaar/aua';

const readers = [
  'NewRETBioMetric.getNewBioMetricDetectDeviceRet',
  'PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession',
];

const report = (event: string, capture: object) => act(async () => host.emit(event, capture));

test.each([
  [
    '1,499',
    '999941057058',
    ['RET-VOLUNTEER-ESIGN', 'RET-CHARGE-AMOUNT', 'RET-AUTH-BRIDGE'],
    'A',
    /XXXXXXXX\. .* Rs 1,499 for/,
  ],
  [0, '', ['RET-VOLUNTEER-ESIGN', 'RET-AUTH-BRIDGE'], 'V', /mobile number 92XXXXXXXX\.$/],
])(
  'the fingers of retailer and agent, with a charge of %s',
  async (retChargeAmount, aadharNum, purposes, userIdentifierType, success) => {
    const sent = await openRetailerStep(RETAILER, RETAILERS.atSummary, {state: {retChargeAmount, aadharNum}});
    expect(screen.getAllByRole('checkbox')).toHaveLength(purposes.length + 4);
    for (const _ of [RETAILER, AGENT]) {
      await press(ALL);
      await submit('Fingerprint');
    }
    screen.getByText(success);

    const [ofRetailer, ofAgent] = sent(CONSENTS).map(({body}) => body.data.consents);
    expect(ofRetailer.slice(3)).toMatchObject(
      purposes.map(consentPurpose => ({consentPurpose, mobileNumber: RETAILERS.atSummary})),
    );
    expect(ofAgent).toMatchObject(
      Array(6).fill({consentPurpose: 'AGENT-AUTHENTICATION', mobileNumber: AGENTS.teamLead}),
    );
    const moment = Number(/^RETAILER-T&C_(\d{13})$/.exec(ofRetailer[0].consentType)?.[1]);
    expect(ofRetailer[4].consentType).toBe(`RETAILER-T&C_${moment + 4}`);
    const common = {
      custType: 'RET',
      customerId: RETAILERS.atSummary,
      serviceCode: 2,
      biometricType: 'FMR,FIR',
    };
    expect(sent(AUA)).toMatchObject([
      {
        body: {...common, auaType: 'RET', userIdentifierType},
        headers: {devicedetails: 'SANDBOX|SANDBOX-READER'},
      },
      {body: {...common, auaType: 'PRM', userIdentifierType: 'A', promoterNumber: AGENTS.teamLead}},
    ]);
  },
);

test('a face files no declarations, counts only on the screen in front, and may be repeated if refused', async () => {
  const sent = await openRetailerStep(RETAILER, RETAILERS.failingAuthenticationsOnce);
  for (const route of [RETAILER, AGENT]) {
    await press(ALL);
    await submit(FACE);
    expect(inFront()).toEqual({route, popup: 'The biometric data did not match.'});
    await press('Ok');
    await submit(FACE);
  }
  expect(inFront()).toEqual({route: 'OnBoardingSuccess'});
  expect(sent(CONSENTS)).toEqual([]);
  expect(sent(AUA).map(({body}) => `${body.auaType} ${body.biometricType}`)).toEqual([
    'RET FID',
    'RET FID',
    'PRM FID',
    'PRM FID',
  ]);
});

test('no declarations are filed once the step is closed: the next application would get them', async () => {
  const sent = await openRetailerStep(RETAILER, RETAILERS.atSummary);
  answer('device.position', () => sleep(5000).then(() => ({latitude: 28.6, longitude: 77.2})));
  await press(ALL);
  await submit('Fingerprint');
  screen.unmount();
  await pass(10_000);
  expect(sent(CONSENTS)).toEqual([]);
});

test('unticking a box unticks the last one, and no capture is started or taken', async () => {
  const sent = await openRetailerStep(RETAILER, RETAILERS.atSummary);
  await pressEach(ALL, /confidentiality/, /confidentiality/, 'Fingerprint');
  expect(inFront()).toEqual({route: RETAILER, popup: 'Please check declaration first'});
  await report('sendRETInformation', {devicePid: {}});
  await settle();
  expect([sent(), calls.filter(({name}) => name.startsWith('NewRET'))]).toEqual([[], []]);
});

test('each tap has one result that counts, however soon it comes', async () => {
  const sent = await openRetailerStep(RETAILER, RETAILERS.atSummary, {replies: {[AUA]: refuse('No.')}});
  await press(ALL);
  for (const count of [1, 2]) {
    await submit('Fingerprint', 500);
    await press('Ok');
    await report('sendRETInformation', {devicePid: {}});
    await report('sendPromoterFaceAuthAUAInformation', {devicePid: {}});
    expect(sent(AUA)).toHaveLength(count);
  }
  await pass(3000);
  await report('sendRETInformation', {devicePid: {}});
  await report('sendRETInformation', {devicePid: 'error', deviceErrorMsg: 'The finger moved'});
  screen.getByText('The finger moved');
  expect({...inFront(), fingers: sent(AUA).length}).toEqual({route: RETAILER, fingers: 2});
});

test.each([
  ['Fingerprint', 'NewRETBioMetric.getNewBioMetricDetectDeviceRet', 'sendRETInformation'],
  [FACE, 'PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession', 'sendPromoterFaceAuthAUAInformation'],
])('a double tap on "%s" starts one capture', async (button, start, event) => {
  await openRetailerStep(RETAILER, RETAILERS.atSummary);
  for (const name of readers) answer(name, undefined);
  const starts = () => readers.map(name => callsOf(name).length);
  await press(ALL);
  await tap(button, button);
  expect(callsOf(start)).toHaveLength(1);
  await tap('Fingerprint', FACE);
  expect(starts()).toEqual([1, 1]);
  await report(event, {devicePid: 'null'});
  await tap(button);
  expect(callsOf(start)).toHaveLength(2);
  await pass(1000);
  await tap(button);
  expect(callsOf(start)).toHaveLength(3);
});

const undecided = Array<Reply>(20).fill(atState(5007));
const noMatch = atState(5007, {
  auaConsumerResponses: {RET_AUA_STATE: {status: 'FAILED', message: 'No match.'}},
});

/** After `states` the bank confirms the agent's authentication. `second` is its reply to a second finger. */
test.each<[string, number, number, Reply[], Reply?]>([
  ['a lost reply, and the state is late', 2, 1, [lost, atState(5007)]],
  ['a refusal', 2, 2, [refuse('Not now')]],
  ['no decision, and one has come since', 2, 1, undecided],
  ['no decision, and none has come since', 2, 2, [...undecided, atState(5007)]],
  ['no decision, and the check has failed since', 3, 2, [...undecided, noMatch]],
  ['no decision, and a second finger is refused', 3, 2, [...undecided, atState(5007)], refuse('No.')],
])("the agent's wait ends with %s: %s taps, %s fingers", async (...[, taps, fingers, states, second]) => {
  const sent = await openRetailerStep(AGENT, RETAILERS.atSummary, {
    replies: {[STATE]: inTurn(...states, atState(5008)), [AUA]: inTurn(ok({}), second ?? ok({}))},
  });
  await press(ALL);
  for (let tap = 1; tap < taps; tap += 1) {
    await submit('Fingerprint', 60_000);
    await press('Ok');
  }
  expect(inFront()).toEqual({route: AGENT});
  await submit('Fingerprint');
  expect({...inFront(), fingers: sent(AUA).length}).toEqual({route: 'OnBoardingSuccess', fingers});
});

test('a finger that comes while a further tap asks for a decision is given again', async () => {
  const reader = 'NewAgentBioMetric.getNewBioMetricDetectDeviceAgent';
  const late = {...atState(5007), delay: 2000};
  const sent = await openRetailerStep(AGENT, RETAILERS.atSummary, {
    replies: {
      [STATE]: inTurn(...undecided, atState(5007), late, atState(5007), atState(5007), atState(5008)),
    },
  });
  await press(ALL);
  await submit('Fingerprint', 60_000);
  answer(reader, undefined);
  await press('Ok');
  await submit('Fingerprint');
  await press('Fingerprint');
  await report('sendAgentInformation', {devicePid: {}});
  await pass(3000);
  expect({...inFront(), captures: callsOf(reader).length, fingers: sent(AUA).length}).toEqual({
    route: AGENT,
    captures: 3,
    fingers: 1,
  });
  await report('sendAgentInformation', {devicePid: {}});
  await pass(3000);
  expect({...inFront(), fingers: sent(AUA).length}).toEqual({route: 'OnBoardingSuccess', fingers: 2});
});

test('a reader that the host cannot start counts as missing', async () => {
  answer('NewRETBioMetric.getNewBioMetricDetectDeviceRet', () => {
    throw new Error('No such module');
  });
  await openRetailerStep(RETAILER, RETAILERS.atSummary);
  await pressEach(ALL, 'Fingerprint');
  screen.getByText(/^Device not found/);
});

test("a face that the retailer gave late isn't filed as the agent's", async () => {
  const sent = await openRetailerStep(RETAILER, RETAILERS.atSummary);
  answer('PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession', undefined);
  await pressEach(ALL, FACE);
  await submit('Fingerprint');
  await press(ALL);
  await report('sendPromoterFaceAuthAUAInformation', {devicePid: {}});
  await settle();
  expect({...inFront(), fingers: sent(AUA).length}).toEqual({route: AGENT, fingers: 1});
});

test.each([
  [RETAILER, 2],
  [AGENT, 1],
] as const)(
  'two fingers that are refused on %s have filed the declarations %s times',
  async (route, times) => {
    const sent = await openRetailerStep(route, RETAILERS.atSummary, {replies: {[AUA]: refuse('No.')}});
    await press(ALL);
    for (const _ of [1, 2]) {
      await submit('Fingerprint');
      await press('Ok');
    }
    expect([sent(AUA).length, sent(CONSENTS).length]).toEqual([2, times]);
  },
);
