/*
 * Runs both biometric steps against a sandbox that plays the bank's service and the phone's host
 * modules. Each test opens a step with chosen replies, presses what the customer would press or
 * emits a host event, and then checks the requests sent, the codes shown and the screen in front.
 * Time is faked, so results, retries and loaders move on only when a helper lets time pass. The
 * first group covers the e-KYC, the second the final authentication with its consent and refund.
 */
import {act, screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {AGENTS, APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls, forget, silence} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {fingerprint} from '~sandbox/host/modules/captures';
import {afterDocumentCheck, afterEkyc} from '~sandbox/roots/caStages';
import {callsOf} from '~sandbox/testing/hostCalls';
import {codesShown, openStep, withStatus} from '~sandbox/testing/opening';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront, isLoaderOn} from '~sandbox/testing/shown';
import {pass, press, pressBack, pressEach, rest} from '~sandbox/testing/user';
import {markQrShown, wasQrShown} from '../fee/shownQrCodes';

// Must be set before a step is opened, because the waits in the helpers below advance the faked
// clock.
jest.useFakeTimers();

const MOBILE = APPLICANTS.new;
const AADHAAR = '234567890124';
/**
 * Has 16 digits where the Aadhaar number above has 12. The e-KYC tells the two apart by this
 * length.
 */
const VID = '9123456789012345';
const FINGER = 'Fingerprint';
const FACE = 'Face authentication';
const VAULT = '/getAadhaarNumber';
/**
 * The key of a reply keeps the placeholder, while a search in the sent requests uses the real id,
 * as in `/appId/CA...`.
 */
const STATE = '/application/state/appId/{appId}';
const REPORT = '/saveFaceRdState';
const REFUND = '/transaction-refund';

/**
 * A vault reply. Without a `uid` it stands for a vault that answers but gives no number.
 */
const found = (uid?: string, code: unknown = '1780') => ok({uid}, {code});

/**
 * Presses a control and gives the sandbox time to deliver the result and the post to run. It
 * serves for the consent row as well, whose saving needs the same wait.
 */
async function capture(way: string | RegExp) {
  await press(way);
  await rest(500);
}

/**
 * Sends a host event without a tap before it, as when a result comes late or has to be a certain
 * failure.
 */
async function emit(event: string, payload: object) {
  act(() => host.emit(event, payload));
  await rest(500);
}

describe('the e-KYC', () => {
  const POST = '/aadhaar/kua';
  // A valid fingerprint with its number. If the step listened at that moment, it would lead to a
  // second post.
  const lateFinger = () => emit('sendCurrAccKUAInformation', {devicePid: fingerprint, aadharNumber: AADHAAR});
  const open = (replies?: Replies) => openStep('BiometricCapture', {...afterDocumentCheck(MOBILE), replies});

  // Finger and face differ in path, in `biometricType` and in whether a fingerprint header is
  // needed. The rows also vary the number: 12 digits are sent as type A, 16 digits as type V, and
  // the mask leaves the last four readable.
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
    // The vault's code comes as a number here and as text in the other tests, and both must be
    // accepted. The lost report shows that a face goes on without a reply to it.
    const sent = await open({[VAULT]: found(uid, 1780), [REPORT]: lost});
    screen.getByText(masked);
    await pressBack();
    await capture(way);
    // The first late finger comes while the loader is on, the second after five more seconds.
    // Neither may be posted.
    await lateFinger();
    expect(isLoaderOn()).toBe(true);
    await pass(5000);
    await lateFinger();

    // The expected list has one entry, and a list of another length doesn't match, so this also
    // proves that there was a single post.
    expect(sent(POST)).toMatchObject([
      {
        path: expect.stringContaining(path),
        headers: {latitude: '28.6139', imeiinfo: '350000000000017', channel: 'ANDROID'},
        body: {...fields, userIdentifier: uid, customerId: MOBILE, retailerNo: AGENTS.teamLead},
      },
    ]);
    // An accepted face is reported once. A finger is never reported.
    expect(sent(REPORT)).toHaveLength(way === FACE ? 1 : 0);
    expect(inFront()).toEqual({route: 'BasicDetails'});
    expect(store.getState()).toMatchObject({
      caBiometricKUA: {firstName: 'Anita'},
      caBiometricPAN: {dob: '1988-04-12'},
    });
    // Neither the customer's number nor the text `agent-9` may turn up in the store or in the
    // recorded host calls.
    expect(JSON.stringify([store.getState(), calls])).not.toMatch(new RegExp(`${uid}|agent-9`));
  });

  test.each([
    [FINGER, 'NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA', 'sendCurrAccKUAInformation'],
    [FACE, 'CurrAccKuaFaceAuth.getFaceAuthCAKUA', 'sendCurrAccFaceAuthKUAInformation'],
  ])(
    'a double tap on "%s" starts one capture, and a failure lets the next one start',
    async (way, name, event) => {
      await open();
      // The host takes the call but sends no result, so the capture stays open until the event
      // below.
      answer(name, undefined);
      await pressEach(way, way);
      expect(callsOf(name)).toHaveLength(1);
      // An event without a fingerprint or face data counts as a failure. It has to release the
      // guard against double taps, or the second press would do nothing.
      await emit(event, {});
      await press(way);
      expect(callsOf(name)).toHaveLength(2);
    },
  );

  test('a late failure does not disturb the post that is running', async () => {
    const sent = await open();
    await capture(FINGER);
    await emit('sendCurrAccFaceAuthKUAInformation', {faceAuthErrCode: '850'});

    // While a post runs, the step doesn't listen to the host. The failure is therefore neither
    // shown nor reported.
    expect(screen.queryByText('Error : 850')).toBeNull();
    expect(sent(REPORT)).toEqual([]);
  });

  test('can be done again when the agent has come back from the profile', async () => {
    const sent = await open();
    await capture(FINGER);
    await rest(6000);
    await press('Back');
    await rest();
    expect(inFront()).toEqual({route: 'BiometricCapture'});

    // The step must accept a new capture although its first post succeeded, so nothing of the
    // first run may keep it blocked.
    await capture(FINGER);
    await rest(6000);
    expect({...inFront(), posts: sent(POST).length}).toEqual({route: 'BasicDetails', posts: 2});
  });

  // The last column counts the reads of the vault. An answer without a usable number is asked for
  // again, three reads in all, and ends with 171. A missing reply ends at once with 172.
  test.each<[string, Reply, string, number]>([
    ['another code', found(AADHAAR, '1781'), '171', 3],
    ['no number', found(undefined), '171', 3],
    ['no reply', lost, '172', 1],
  ])('leads home after %s from the vault', async (_, reply, code, count) => {
    // The lookup starts when the step opens, so no press is needed to reach the failure.
    const sent = await open({[VAULT]: reply});
    expect({codes: codesShown(), reads: sent(VAULT).length}).toEqual({codes: [code], reads: count});

    await press('Ok');
    expect(inFront()).toEqual({route: 'Dashboard'});
  });

  const UNCHECKED = /fingerprint could not be checked/;

  // A reason from the service is shown as it is, without a code. Without a readable reason the
  // step shows its own text with a code. The text "0" as status gets a code of its own, and its
  // description "Fine" is not shown.
  test.each<[string, string, Reply, string | RegExp, string[]]>([
    ['a finger refused with a reason', FINGER, refuse('No match'), 'No match', []],
    ['a finger refused without a reason', FINGER, refuse(''), UNCHECKED, ['132']],
    [
      'a finger refused with an unreadable reason',
      FINGER,
      withStatus(1, {description: {}}),
      UNCHECKED,
      ['132'],
    ],
    ['a finger answered without a status', FINGER, {body: {meta: null}}, UNCHECKED, ['132']],
    ['a finger with an odd status', FINGER, withStatus('0', {description: 'Fine'}), UNCHECKED, ['131']],
    ['a face with an odd status', FACE, withStatus('0'), /Something went wrong/, ['129']],
    ['a face without a reply', FACE, lost, /Something went wrong/, ['130']],
  ])('%s can be posted again', async (_, way, reply, message, codes) => {
    const sent = await open({[POST]: reply});
    // The same reply comes twice. The second post proves that a failure leaves the button usable.
    await capture(way);
    await capture(way);

    screen.getByText(message);
    expect({...inFront(), codes: codesShown(), posts: sent(POST).length}).toEqual({
      route: 'BiometricCapture',
      codes,
      posts: 2,
    });
    // A face is reported after a post only if the post was accepted.
    expect(sent(REPORT)).toEqual([]);
  });

  // The last column counts the reads of the application's state. A suspicious customer ends before
  // the first read. An answer without a `documents` field ends after one read, while an empty list
  // or a refusal is read again, up to three times.
  test.each<[string, Replies, string, number]>([
    ['a suspicious customer', {[POST]: refuse('No', {code: '4108'})}, 'suspicious_codes', 0],
    [
      'a customer who is turned down',
      {[STATE]: ok({documents: []}, {code: '7051', description: 'DEDUPE'})},
      'DEDUPE',
      1,
    ],
    ['an application without documents', {[STATE]: ok({})}, '133', 1],
    ['details that never come', {[STATE]: inTurn(refuse('Later'), ok({documents: []}))}, '134', 3],
    ['no reply about the details', {[STATE]: lost}, '135', 1],
  ])('ends on the failure screen: %s', async (_, replies, failure, reads) => {
    const sent = await open(replies);
    await capture(FINGER);
    // Long enough for the pauses between repeated reads to pass.
    await pass(60_000);

    expect({...inFront(), reads: sent(`/appId/CA${MOBILE}`).length}).toEqual({
      route: 'FailureScreen',
      failure,
      reads,
    });
  });

  test('a failed capture shows its message; a failed face is also reported, and may need its app', async () => {
    const sent = await open();
    const failFace = (faceAuthErrCode: string) =>
      emit('sendCurrAccFaceAuthKUAInformation', {faceAuthErrCode, faceAuthErrMsg: 'Too dark'});
    // With no message from the device, the text for a missing device is shown.
    await emit('sendCurrAccKUAInformation', {devicePid: null, deviceErrorMsg: null});
    screen.getByText(/^Device not found/);
    // The text "null" in place of the fingerprint must count as a failure too, not as data to
    // post.
    await emit('sendCurrAccKUAInformation', {devicePid: 'null', deviceErrorMsg: 'The finger moved'});
    await failFace('738');
    for (const text of ['The finger moved', 'Error Code: 738', 'Too dark']) screen.getByText(text);

    // Code 103 opens the popup that offers the face app, where 738 only shows its message under
    // the button.
    await failFace('103');
    screen.getByText('Error : 103');
    await press('Ok');
    expect(calls).toContainEqual({name: 'CurrAccKuaFaceAuth.getFaceAuthAppInstall', args: ['PROD']});
    // Both failures are reported in the order they came, and missing times are sent as empty text.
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
  // Takes the mobile number because the sandbox's applicants differ in whether their fee was paid
  // before this step.
  const open = (mobileNo: string, replies?: Replies) =>
    openStep('FinalBiometric', {...afterEkyc(mobileNo), replies});

  // Saving the consent is refused, then lost, then accepted. Until the third reply, no capture may
  // be posted.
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
      // Takes the tick back without a request, so the next round meets the next reply: 165 for the
      // refusal, then 166 for the lost one.
      await press(CONSENT);
    }
    expect(sent(POST)).toEqual([]);

    await capture(CONSENT);
    await capture(way);
    // The number has 16 digits but goes out as type A, since this step goes by the type in the
    // store and not by the length.
    expect(sent(POST)).toMatchObject([
      {
        query: {appId: `CA${MOBILE}`},
        headers: {customerhandlenumber: MOBILE},
        body: {userIdentifier: VID, userIdentifierType: 'A'},
      },
    ]);
    expect(inFront()).toEqual({route: 'AccountStatusScreen'});
  });

  test('a finger that comes after the consent was taken back is not posted', async () => {
    const sent = await open(MOBILE);
    // Keeps the sandbox from answering the tap itself, so that the result can be sent after the
    // consent has gone.
    silence('NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA');
    for (const control of [CONSENT, FINGER, CONSENT]) await capture(control);
    await emit('sendCurrAccAUAInformation', {devicePid: fingerprint});

    expect(inFront()).toEqual({route: 'FinalBiometric'});
    expect(sent(POST)).toEqual([]);
  });

  // The last column tells whether the mark of the shown QR code stays. It goes only when the
  // refund is accepted.
  test.each<[string, Reply, string, boolean]>([
    ['accepted', ok(), '175', false],
    ['refused', refuse('No'), '175', true],
    ['without a reply', lost, '176', true],
  ])(
    'the refund of a fee that was paid first is asked for once, at the fourth failure: %s',
    async (_, reply, code, mayHavePaid) => {
      const sent = await open(PAYS_FIRST, {
        [REFUND]: reply,
        [POST]: inTurn(lost, refuse('No', {code: '4108'})),
      });
      markQrShown(`CA${PAYS_FIRST}`);
      await capture(CONSENT);
      // Three failed posts, one lost and two refused, stay below the limit, so no refund may be
      // asked for yet.
      for (const way of [FINGER, FACE, FINGER]) await capture(way);
      // Nothing is sent without the device's details, so this is no attempt.
      silence('GeoLocation.getDeviceInfo');
      await capture(FINGER);
      await pass(10_000);
      expect(codesShown()).toEqual(['164']);
      expect(sent(REFUND)).toEqual([]);

      forget('GeoLocation.getDeviceInfo');
      // The fourth post fails and triggers the refund. The finger sent after it must be ignored,
      // so there are still four posts and one refund.
      await capture(FACE);
      await emit('sendCurrAccAUAInformation', {devicePid: fingerprint});
      screen.getByText(/The fee will be refunded/);
      expect({codes: codesShown(), posts: sent(POST).length, refunds: sent(REFUND).length}).toEqual({
        codes: [code],
        posts: 4,
        refunds: 1,
      });
      expect(wasQrShown(`CA${PAYS_FIRST}`)).toBe(mayHavePaid);
    },
  );

  test('without such a fee there is no limit, and a missing position sends nothing', async () => {
    const sent = await open(MOBILE, {[POST]: refuse('No match')});
    await capture(CONSENT);
    // One try more than the four that end the step for a customer who paid first.
    for (let tries = 0; tries < 5; tries++) await capture(FINGER);
    // This position is rejected before anything is sent, so the count of posts stays at five.
    answer('device.position', {latitude: 1, longitude: 1});
    await capture(FINGER);

    expect({...inFront(), posts: sent(POST).length}).toEqual({
      route: 'FinalBiometric',
      popup: 'Invalid location received',
      posts: 5,
    });
    expect(sent(REFUND)).toEqual([]);
  });
});
