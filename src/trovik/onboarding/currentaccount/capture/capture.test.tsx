import {act, screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {AGENTS, APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls, forget, silence} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {fingerprint} from '~sandbox/host/modules/captures';
import {afterDocumentCheck, afterEkyc} from '~sandbox/roots/caStages';
import {callsOf} from '~sandbox/testing/hostCalls';
import {codesShown, failureKey, inFront, openStep, withStatus} from '~sandbox/testing/opening';
import {inTurn, lost} from '~sandbox/testing/replies';
import {pass, press, pressBack, pressEach, rest} from '~sandbox/testing/user';
import {markQrShown, wasQrShown} from '../fee/shownQrCodes';

jest.useFakeTimers();

const MOBILE = APPLICANTS.new;
const AADHAAR = '234567890124';
const VID = '9123456789012345';
const FINGER = 'Fingerprint';
const FACE = 'Face authentication';
const VAULT = '/getAadhaarNumber';
const STATE = '/application/state/appId/{appId}';
const REPORT = '/saveFaceRdState';
const REFUND = '/transaction-refund';

const found = (uid?: string, code: unknown = '1780') => ok({uid}, {code});

async function capture(way: string | RegExp) {
  await press(way);
  await rest(500);
}

async function emit(event: string, payload: object) {
  act(() => host.emit(event, payload));
  await rest(500);
}

describe('the e-KYC', () => {
  const POST = '/aadhaar/kua';
  const lateFinger = () => emit('sendCurrAccKUAInformation', {devicePid: fingerprint, aadharNumber: AADHAAR});
  const open = (replies?: Replies) => openStep('BiometricCapture', {...afterDocumentCheck(MOBILE), replies});

  test.each([
    [
      FINGER,
      AADHAAR,
      '********0124',
      '/biometric/aadhaar/kua',
      {userIdentifierType: 'A', biometricType: 'FMR,FIR'},
    ],
    [FACE, VID, '************2345', '/docs/aadhaar/kua', {userIdentifierType: 'V', biometricType: 'FID'}],
  ])('by %s is posted once, and its details are waited for', async (way, uid, masked, path, fields) => {
    const sent = await open({[VAULT]: found(uid, 1780), [REPORT]: lost});
    screen.getByText(masked);
    await pressBack();
    await capture(way);
    await lateFinger();
    expect(inFront()).toBe('the loader');
    await pass(5000);
    await lateFinger();

    expect(sent(POST)).toMatchObject([
      {
        path: expect.stringContaining(path),
        headers: {latitude: '28.6139', imeiinfo: '350000000000017', channel: 'ANDROID'},
        body: {...fields, userIdentifier: uid, customerId: MOBILE, retailerNo: AGENTS.teamLead},
      },
    ]);
    expect(sent(REPORT)).toHaveLength(way === FACE ? 1 : 0);
    expect(inFront()).toBe('BasicDetails');
    expect(store.getState()).toMatchObject({
      caBiometricKUA: {firstName: 'Anita'},
      caBiometricPAN: {dob: '1988-04-12'},
    });
    expect(JSON.stringify([store.getState(), calls])).not.toMatch(new RegExp(`${uid}|agent-9`));
  });

  test.each([
    [FINGER, 'NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA', 'sendCurrAccKUAInformation'],
    [FACE, 'CurrAccKuaFaceAuth.getFaceAuthCAKUA', 'sendCurrAccFaceAuthKUAInformation'],
  ])(
    'a double tap on "%s" starts one capture, and a failure lets the next one start',
    async (way, name, event) => {
      await open();
      answer(name, undefined);
      await pressEach(way, way);
      expect(callsOf(name)).toHaveLength(1);
      await emit(event, {});
      await press(way);
      expect(callsOf(name)).toHaveLength(2);
    },
  );

  test('a late failure does not disturb the post that is running', async () => {
    const sent = await open();
    await capture(FINGER);
    await emit('sendCurrAccFaceAuthKUAInformation', {faceAuthErrCode: '850'});

    expect([screen.queryByText('Error : 850'), sent(REPORT)]).toEqual([null, []]);
  });

  test('can be done again when the agent has come back from the profile', async () => {
    const sent = await open();
    await capture(FINGER);
    await rest(6000);
    await press('Back');
    await rest();
    expect(inFront()).toBe('BiometricCapture');

    await capture(FINGER);
    await rest(6000);
    expect([inFront(), sent(POST).length]).toEqual(['BasicDetails', 2]);
  });

  test.each<[Reply, string, number]>([
    [found(AADHAAR, '1781'), '171', 3],
    [found(undefined), '171', 3],
    [lost, '172', 1],
  ])('without a number from the vault it leads home (%#)', async (reply, code, count) => {
    const sent = await open({[VAULT]: reply});
    expect([codesShown(), sent(VAULT).length]).toEqual([[code], count]);

    await press('Ok');
    expect(inFront()).toBe('Dashboard');
  });

  test.each<[string, Reply, string | RegExp, string[]]>([
    [FINGER, refuse('No match'), 'No match', []],
    [FINGER, refuse(''), /fingerprint could not be checked/, ['132']],
    [FINGER, withStatus(1, {description: {}}), /fingerprint could not be checked/, ['132']],
    [FINGER, {body: {meta: null}}, /fingerprint could not be checked/, ['132']],
    [FINGER, withStatus('0', {description: 'Fine'}), /fingerprint could not be checked/, ['131']],
    [FACE, withStatus('0'), /Something went wrong/, ['129']],
    [FACE, lost, /Something went wrong/, ['130']],
  ])('a failed post can be repeated (%#)', async (way, reply, message, codes) => {
    const sent = await open({[POST]: reply});
    await capture(way);
    await capture(way);

    screen.getByText(message);
    expect([inFront(), codesShown(), sent(POST).length, sent(REPORT)]).toEqual([
      'BiometricCapture',
      codes,
      2,
      [],
    ]);
  });

  test.each<[Replies, string, number]>([
    [{[POST]: refuse('No', {code: '4108'})}, 'suspicious_codes', 0],
    [{[STATE]: ok({documents: []}, {code: '7051', description: 'DEDUPE'})}, 'DEDUPE', 1],
    [{[STATE]: ok({})}, '133', 1],
    [{[STATE]: inTurn(refuse('Later'), ok({documents: []}))}, '134', 3],
    [{[STATE]: lost}, '135', 1],
  ])('ends on the failure screen (%#)', async (replies, key, reads) => {
    const sent = await open(replies);
    await capture(FINGER);
    await pass(60_000);

    expect([inFront(), failureKey(), sent(`/appId/CA${MOBILE}`).length]).toEqual([
      'FailureScreen',
      key,
      reads,
    ]);
  });

  test('a failed capture shows its message; a failed face is also reported, and may need its app', async () => {
    const sent = await open();
    const failFace = (faceAuthErrCode: string) =>
      emit('sendCurrAccFaceAuthKUAInformation', {faceAuthErrCode, faceAuthErrMsg: 'Too dark'});
    await emit('sendCurrAccKUAInformation', {devicePid: null, deviceErrorMsg: null});
    screen.getByText(/^Device not found/);
    await emit('sendCurrAccKUAInformation', {devicePid: 'null', deviceErrorMsg: 'The finger moved'});
    await failFace('738');
    for (const text of ['The finger moved', 'Error Code: 738', 'Too dark']) screen.getByText(text);

    await failFace('103');
    screen.getByText('Error : 103');
    await press('Ok');
    expect(calls).toContainEqual({name: 'CurrAccKuaFaceAuth.getFaceAuthAppInstall', args: ['PROD']});
    expect(sent(REPORT)).toMatchObject(
      ['738', '103'].map(errorCode => ({body: {errorCode, callType: 'KUA', networkLatencyTime: ''}})),
    );
    expect(sent(POST)).toEqual([]);
  });
});

describe('the final authentication', () => {
  const POST = '/aadhaar/aua';
  const CONSENT = /^I consent/;
  const PAYS_FIRST = APPLICANTS.refundedAfterFourTries;
  const open = (mobileNo: string, replies?: Replies) =>
    openStep('FinalBiometric', {...afterEkyc(mobileNo), replies});

  test.each([FINGER, FACE])('by %s needs a consent that is saved', async way => {
    const sent = await open(MOBILE, {
      [VAULT]: found(VID),
      '/secured/consents': inTurn(refuse('No'), lost, ok()),
    });
    await capture(way);
    screen.getByText('Please provide mandatory consent to proceed.');
    for (const code of ['165', '166']) {
      await capture(CONSENT);
      expect(codesShown()).toEqual([code]);
      await capture(way);
      await press(CONSENT);
    }
    expect(sent(POST)).toEqual([]);

    await capture(CONSENT);
    await capture(way);
    expect(sent(POST)).toMatchObject([
      {
        query: {appId: `CA${MOBILE}`},
        headers: {customerhandlenumber: MOBILE},
        body: {userIdentifier: VID, userIdentifierType: 'A'},
      },
    ]);
    expect(inFront()).toBe('AccountStatusScreen');
  });

  test('a finger that comes after the consent was taken back is not posted', async () => {
    const sent = await open(MOBILE);
    silence('NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA');
    for (const control of [CONSENT, FINGER, CONSENT]) await capture(control);
    await emit('sendCurrAccAUAInformation', {devicePid: fingerprint});

    expect([inFront(), sent(POST)]).toEqual(['FinalBiometric', []]);
  });

  test.each<[Reply, string, boolean]>([
    [ok(), '175', false],
    [refuse('No'), '175', true],
    [lost, '176', true],
  ])(
    'a fee that was paid first is refunded once, at the fourth failure (%#)',
    async (reply, code, mayHavePaid) => {
      const sent = await open(PAYS_FIRST, {
        [REFUND]: reply,
        [POST]: inTurn(lost, refuse('No', {code: '4108'})),
      });
      markQrShown(`CA${PAYS_FIRST}`);
      await capture(CONSENT);
      for (const way of [FINGER, FACE, FINGER]) await capture(way);
      // Nothing is sent without the device's details, so this is no attempt.
      silence('GeoLocation.getDeviceInfo');
      await capture(FINGER);
      await pass(10_000);
      expect([codesShown(), sent(REFUND)]).toEqual([['164'], []]);

      forget('GeoLocation.getDeviceInfo');
      await capture(FACE);
      await emit('sendCurrAccAUAInformation', {devicePid: fingerprint});
      screen.getByText(/The fee will be refunded/);
      expect([codesShown(), sent(POST).length, sent(REFUND).length]).toEqual([[code], 4, 1]);
      expect(wasQrShown(`CA${PAYS_FIRST}`)).toBe(mayHavePaid);
    },
  );

  test('without such a fee there is no limit, and a missing position sends nothing', async () => {
    const sent = await open(MOBILE, {[POST]: refuse('No match')});
    await capture(CONSENT);
    for (let tries = 0; tries < 5; tries++) await capture(FINGER);
    answer('device.position', {latitude: 1, longitude: 1});
    await capture(FINGER);

    expect([inFront(), sent(POST).length, sent(REFUND)]).toEqual(['FinalBiometric', 5, []]);
  });
});
