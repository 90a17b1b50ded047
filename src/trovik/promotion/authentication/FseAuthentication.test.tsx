import {act, waitFor} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {endSession} from '@/trovik/core/session';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {PROMOTERS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import type {Session} from '~sandbox/bank/session';
import {answer, forget, silence} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {filledIn} from '~sandbox/roots/scenes/promotion';
import {openScreen} from '~sandbox/testing/openScreen';
import {apptype, openedPages} from '~sandbox/testing/promotion';
import {sentTo} from '~sandbox/testing/requests';
import {inFront, isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, pressTwice, rest, settle} from '~sandbox/testing/user';
import {enterRegistration} from '../application';
import {fseDeclarations} from './fseDeclarations';

jest.useFakeTimers();

const FACE = 'Face Authentication';
const FAILS_ONCE = PROMOTERS.failingOnceAtTheEnd;
const STATE = '/state/phone';
const DONE = '/fseUpgradationDone';
const texts = fseDeclarations.map(({text}) => text);
const registered = {route: 'FseOnboardingSuccess', apptype: 'PRM'};
const failedWith = (popup: string) => ({
  route: 'FseAuthentication',
  apptype: 'PRM_FSE',
  popup,
  offersRetry: true,
});

async function open(replies?: Replies, mobileNo = filledIn.mobileNo, ticks = texts) {
  const bank = await openScreen('FseAuthentication', {
    ...filledIn,
    mobileNo,
    replies,
    prepare: enterRegistration,
  });
  await pressEach(...ticks.map(text => new RegExp(`^${text}`)));
  return bank;
}

/** Captures a finger or a face, and waits until the authentication has been sent. */
async function capture(bank: Session, method = 'Fingerprint') {
  await press(method);
  await waitFor(() => expect(sentTo(bank, '/aua')).toHaveLength(1));
  await settle();
}

/** The last parts of the paths, without the repeated reads. */
const steps = ({requests}: Session) =>
  requests
    .map(({path}) => path.split('/').at(-1))
    .filter((step, at, all) => step !== 'phone' || all[at - 1] !== step);

test.each([
  ['Fingerprint', {biometricType: 'FMR,FIR', biometricData: 'made-up-fingerprint'}],
  [FACE, {biometricType: 'FID', biometricData: 'made-up-face'}],
])('%s registers the promoter, under the loader to the end', async (method, record) => {
  const bank = await open();
  await capture(bank, method);
  for (let tenths = 0; shownRoute() === 'FseAuthentication' && tenths < 50; tenths++) {
    expect(isLoaderOn()).toBe(true);
    await pass(100);
  }
  expect({...inFront(), apptype: apptype()}).toEqual(registered);
  expect(steps(bank)).toEqual(['saveConsent', 'aua', 'phone', 'fseUpgradationDone', 'phone']);

  const [consents, aua] = bank.requests;
  const common = {
    customerId: filledIn.mobileNo,
    feSessionId: consents.body.feSessionId,
    timeStamp: expect.any(Number),
  };
  expect(consents.body).toMatchObject({
    ...common,
    data: {consents: texts.map(consentDescription => ({consent: true, consentDescription}))},
    meta: {appId: 'FSE-2041', appType: 'PRM_FSE'},
  });
  expect(aua).toMatchObject({
    query: {appId: 'FSE-2041'},
    headers: {
      apptype: 'PRM_FSE',
      customerhandletype: 'PRM',
      authorization: `Basic ${btoa('sandbox-documents:sandbox')}`,
    },
    body: {...common, ...record, auaType: 'PRM', promoterNumber: filledIn.mobileNo},
  });
  await pass(5000);
  expect(openedPages()).toHaveLength(1);
});

test('a face that is reported twice is sent once', async () => {
  const bank = await open();
  answer('PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession', undefined);
  await press(FACE);
  await act(async () => {
    for (const _ of [1, 2]) host.emit('sendPromoterFaceAuthAUAInformation', {devicePid: {}});
  });
  await rest(3000);
  expect({...inFront(), apptype: apptype(), sent: sentTo(bank, '/aua').length}).toEqual({
    ...registered,
    sent: 1,
  });
});

test('nothing is captured before all four declarations are ticked', async () => {
  const {requests} = await open(undefined, undefined, texts.slice(1));
  await press('Fingerprint');
  await settle();
  expect(inFront()).toEqual({route: 'FseAuthentication', popup: 'Please check declaration first'});
  expect(requests).toEqual([]);
});

test('the guide to the face capture returns to this screen, however often "OK" is pressed', async () => {
  await open(undefined, undefined, []);
  await press('Guide to Face Authentication');
  await pressTwice('OK');
  await settle();
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseAuthentication', apptype: 'PRM_FSE'});
});

test('after a refused finger a face is accepted, and the declarations are saved once', async () => {
  const bank = await open(undefined, PROMOTERS.refusedOnceAtEachStep);
  await pressEach('Fingerprint', 'Ok', FACE);
  await rest(3000);
  expect(steps(bank).slice(0, 4)).toEqual(['saveConsent', 'aua', 'aua', 'phone']);
  expect({...inFront(), apptype: apptype()}).toEqual(registered);
});

describe('a completion that fails', () => {
  const once = (first: Reply, later: (session: Session) => Reply) => {
    const replies = [first];
    return (_: unknown, session: Session) => replies.shift() ?? later(session);
  };
  const stateOf = (session: Session) => ok({appState: sentTo(session, DONE).length > 0 ? '7009' : '7007.5'});
  const fromTheStart = ['phone', 'fseUpgradationDone', 'phone'];

  test.each<[string, Replies, string, string[]]>([
    ['a refused read', {[STATE]: once(refuse('No state'), stateOf)}, 'No state', fromTheStart],
    ['an unreadable read', {[STATE]: once({body: '<html>'}, stateOf)}, 'Something went wrong!', fromTheStart],
    [
      'no record of the authentication',
      {[STATE]: (_, session) => (sentTo(session, STATE).length <= 20 ? ok({}) : stateOf(session))},
      MessageConst.SERVER_CONNECTION_FAILURE,
      fromTheStart,
    ],
    [
      'a refused last step',
      {[STATE]: (_, session) => stateOf(session), [DONE]: once(refuse('Not now'), () => ok())},
      'Not now',
      fromTheStart.slice(1),
    ],
    ['a failed check', {}, 'Your FSE account could not be opened.', fromTheStart.slice(1)],
  ])('at %s is continued from there by "Retry"', async (_, replies, message, retried) => {
    const bank = await open(replies, FAILS_ONCE);
    await press('Fingerprint');
    await pass(40_000);
    expect({...inFront(), apptype: apptype()}).toEqual(failedWith(message));
    const asked = bank.requests.length;
    await pressTwice('Retry');
    expect(isLoaderOn()).toBe(true);
    await rest(2000);
    expect(steps({...bank, requests: bank.requests.slice(asked)})).toEqual(retried);
    expect({...inFront(), apptype: apptype()}).toEqual(registered);
  });

  test("because the host doesn't answer can be retried, too", async () => {
    const bank = await open();
    await capture(bank);
    silence('kestrova.getPromoterKeys');
    await pass(12_000);
    expect({...inFront(), apptype: apptype()}).toEqual(failedWith(MessageConst.API_TECHNICAL_ERROR));
    expect(sentTo(bank, DONE)).toEqual([]);
    forget();
    await press('Retry');
    await rest(2000);
    expect({...inFront(), apptype: apptype()}).toEqual(registered);
  });

  test.each([
    ['"Close"', () => press('Close')],
    ['going back', () => press('Back')],
  ])('leaves no retry form behind after %s', async (_, leave) => {
    await open(undefined, FAILS_ONCE);
    await press('Fingerprint');
    await rest(3000);
    await leave();
    await rest(500);
    expect({...inFront(), apptype: apptype()}).toEqual({route: 'Dashboard', apptype: 'PRM'});
  });

  test('after its screen has closed is told in the plain popup', async () => {
    const bank = await open(undefined, FAILS_ONCE);
    await capture(bank);
    await press('Back');
    await rest(3000);
    expect({...inFront(), apptype: apptype()}).toEqual({
      route: 'Dashboard',
      apptype: 'PRM',
      popup: 'Your FSE account could not be opened.',
    });
  });

  test('because the session has expired offers no retry', async () => {
    await open({[DONE]: refuse('Over', {code: '999998'})});
    await press('Fingerprint');
    await rest(3000);
    expect(inFront()).toEqual({route: 'FseAuthentication', popup: 'Over'});
  });
});

test.each([
  ['runs', filledIn.mobileNo, 0, registered],
  ['waits for "Retry"', FAILS_ONCE, 3000, failedWith('Your FSE account could not be opened.')],
])('a second authentication starts nothing while the completion %s', async (_, mobileNo, later, end) => {
  const bank = await open({'/fse/aua': ok(), [STATE]: slowly(mobileNo === FAILS_ONCE)}, mobileNo);
  await capture(bank);
  await rest(later);
  await press(FACE);
  await rest(4000);
  expect(sentTo(bank, '/aua')).toHaveLength(2);
  expect(sentTo(bank, DONE)).toHaveLength(1);
  expect({...inFront(), apptype: apptype()}).toEqual(end);
});

/** The states of a bank that a second authentication doesn't set back to an earlier state. */
function slowly(fails: boolean) {
  const failed = {status: 'FAILED', message: 'Your FSE account could not be opened.'};
  const last = fails ? {cbscspSaveResponse: failed, finalSubmitStatusResponse: failed} : {appState: '7009'};
  return (_: unknown, session: Session) => ({
    ...ok(sentTo(session, DONE).length > 0 ? last : {appState: '7007.5'}),
    delay: 1000,
  });
}

test('a logout ends the completion', async () => {
  const bank = await open();
  await capture(bank);
  act(endSession);
  await rest(8000);
  expect(sentTo(bank, DONE)).toEqual([]);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'login', apptype: 'PRM'});
});

test('declarations that wait for a position are not sent once the screen is left', async () => {
  const bank = await open();
  answer('device.position', () => sleep(1000).then(() => ({latitude: 28.6139, longitude: 77.209})));
  await press('Fingerprint');
  await rest(500);
  await press('Back');
  await rest(2000);
  expect(sentTo(bank, '/saveConsent')).toEqual([]);
});

test.each(['/fse/aua', DONE])(
  'after a popup of other work, no customer can be served before the reply to %s',
  async path => {
    const bank = await open({[path]: {...ok(), delay: 5000}});
    await press('Fingerprint');
    await waitFor(() => expect(sentTo(bank, path)).toHaveLength(1));
    act(() => onErrorHandler({message2: 'Other work has failed'}));
    await press('Ok');
    expect(isLoaderOn()).toBe(true);
  },
);
