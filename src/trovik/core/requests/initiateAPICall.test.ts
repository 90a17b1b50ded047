import {waitFor} from '@testing-library/react-native';
import {host} from '~sandbox/host/host';
import {answerNext, expectUnreadable} from '~sandbox/testing/network';
import {openScreen} from '~sandbox/testing/openScreen';
import {popup} from '~sandbox/testing/shown';
import {press} from '~sandbox/testing/user';
import {navigationRef} from '../navigation/openRoute';
import {loaderFor} from '../overlays/loaderFor';
import {setLocation} from '../phone/positionHolder';
import {endSession, getJwtToken, setJwtToken} from '../session';
import {initialState} from '../state/state';
import {dispatch, store} from '../state/store';
import {callOrTell} from './callOrTell';
import {initiateAPICall, initiateOpenApiCall, stopWaitingCalls} from './initiateAPICall';
import type {Outcome} from './outcome';
import type {ServiceResponse} from './replies';

const url = 'https://services.example/app-services/v1/anything';

beforeEach(() => {
  setLocation({latitude: 28.6139, longitude: 77.209});
  setJwtToken(undefined);
  dispatch.showError(initialState.showError);
});

const technical = 'Technical error, please try again later.';

test.each<[string, object | string | undefined, Outcome['end'], string | undefined, calls: string]>([
  ['a plain success', {data: 1}, 'accepted', undefined, 'read'],
  ['statusCode "200"', {statusCode: '200'}, 'accepted', undefined, 'read'],
  ['a refusal', {meta: {status: '1', description: 'No'}}, 'refused', 'No', 'failure'],
  ['errors', {meta: {status: 1}, errors: [{description: 'First'}]}, 'refused', 'First', 'failure'],
  [
    'a description that is no text',
    {meta: {status: 1, description: {code: 7}}},
    'refused',
    technical,
    'failure',
  ],
  ['a failing statusCode', {statusCode: 500}, 'refused', technical, 'failure'],
  ['a bare HTTP failure', {httpStatus: 500, data: null}, 'refused', technical, 'failure'],
  [
    'an HTTP failure with a meta, but without a status',
    {httpStatus: 500, meta: {description: 'No'}},
    'refused',
    'No',
    'failure',
  ],
  ['an HTTP failure that says success', {httpStatus: 500, meta: {status: 0}}, 'accepted', undefined, 'read'],
  ["the caller's own refusal", {meta: {status: 1, code: 'CPA_500'}}, 'accepted', undefined, 'read failure'],
  ['an upstream failure', {message: 'Busy'}, 'refused', 'Busy (K001)', ''],
  ['an old app', {meta: {status: 1, code: 303, description: 'Update'}}, 'refused', 'Update', ''],
  ['an unbound device', {meta: {status: 1, code: 'CS002'}}, 'refused', technical, 'failure'],
  ['an HTML page', '<html>', 'lost', technical, ''],
  ['no connection', undefined, 'lost', 'Network request failed', ''],
  ['an empty reply', 'null', 'lost', technical, ''],
])('%s', async (_, reply, end, message, calls) => {
  answerNext(...(reply ? [reply] : []));
  const ran: string[] = [];
  const outcome = await initiateAPICall({
    url,
    payload: {},
    ownRefusals: ['CPA_500'],
    read: () => ran.push('read'),
    onFailure: () => ran.push('failure'),
  });
  expect(outcome.end).toBe(end);
  expect(popup()?.message2).toBe(message);
  expect(ran.join(' ')).toBe(calls);
});

test('`callOrTell` gives `read` a refusal that the caller has named', async () => {
  answerNext({meta: {status: 1, code: 'CPA_500', description: 'Nobody found'}});
  const read = ({meta}: ServiceResponse) => meta?.description;
  expect(await callOrTell({url, payload: {}, ownRefusals: ['CPA_500'], read})).toBe('Nobody found');
});

test('a success renews the session token, which the next request carries', async () => {
  const sent = answerNext({meta: {token: 'second'}}, {});
  setJwtToken('first');
  await initiateAPICall({url, payload: {}, headers: {'X-Access-Token': 'own'}});
  await initiateAPICall({url, payload: {}});
  expect(sent.map(({headers}) => headers['x-access-token'])).toEqual(['first', 'second']);
  expect(sent[0].headers).toMatchObject({latitude: '28.613900', longitude: '77.209000'});
  expect(sent[0].headers).not.toHaveProperty('X-Access-Token');
});

test('the body is encrypted, except for uploads', async () => {
  const sent = answerNext({}, {});
  await initiateAPICall({url, payload: {mobileNo: '9'}});
  await initiateAPICall({url: url.replace('/v1/', '/v2/'), payload: {mobileNo: '9'}});
  expect(sent.map(({body}) => body)).toEqual([
    `data=${encodeURIComponent(btoa('{"mobileNo":"9"}'))}&key=sandbox`,
    '{"mobileNo":"9"}',
  ]);
});

test('a reply that cannot be read is shown as the technical error', async () => {
  expectUnreadable();
  answerNext({data: null}, {});
  const outcome = await initiateAPICall({url, payload: {}, read: ({data}) => Object.keys(data as object)});
  expect(outcome).toEqual({end: 'lost'});
  expect(popup()?.message2).toBe(technical);
  expect((await initiateAPICall({url, payload: {}})).end).toBe('accepted');
});

test('the popup of a missing account leads to the sign-up', async () => {
  await openScreen('login');
  answerNext({meta: {status: 1, redirectTo: 'signUp', description: 'Please sign up'}});
  await initiateAPICall({url, payload: {}, opensSignUp: true});
  expect(popup()).toMatchObject({type: 'redirect', message1: ' '});
  await press('Sign up');
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'signup', params: {fromScreen: 'SignUp'}});
});

test('a request that cannot be built shows an error and does not block the next one', async () => {
  const sent = answerNext({});
  const payload = () => {
    throw new Error('no');
  };
  expect(await initiateAPICall({url, payload})).toEqual({end: 'unsent'});
  expect(popup()?.message2).toBe(technical);
  expect((await initiateAPICall({url, payload: {}})).end).toBe('accepted');
  expect(sent).toHaveLength(1);
});

test.each([['nonsense'], [{}], [{data: '', key: 'k'}]])(
  'nothing is sent when the encryptor answers %j',
  async nonsense => {
    const sent = answerNext({});
    host.answer('kestrova.gcmEncrypt', nonsense);
    expect(await initiateAPICall({url, payload: {}})).toEqual({end: 'unsent'});
    expect(sent).toEqual([]);
  },
);

describe('while a call runs', () => {
  let answer: (reply: object) => void;
  const laterReply = () => new Promise<object>(resolve => (answer = resolve));

  test('an ordinary call is dropped', async () => {
    const sent = answerNext(laterReply());
    const running = initiateAPICall({url, payload: {}, read: () => undefined});
    expect((await initiateAPICall({url, payload: {}})).end).toBe('stopped');
    answer({});
    await running;
    expect(sent).toHaveLength(1);
  });

  test('an important call waits for a whole chain, only one of its kind, and is built when it is sent', async () => {
    const slow = new Promise<object>(resolve => setTimeout(resolve, 20, {}));
    const sent = answerNext(laterReply(), slow, {});
    let remarks = 'early';
    const chain = (async () => {
      await callOrTell({url: `${url}/1`, payload: {}, read: () => true});
      await callOrTell({url: `${url}/2`, payload: {}, read: () => true});
      remarks = 'late';
    })();
    const payload = () => ({remarks});
    const checkOut = () => initiateAPICall({url: `${url}/v2/out`, payload, whenIdle: 'check-out'});
    const first = checkOut();
    expect((await checkOut()).end).toBe('stopped');
    answer({});
    await Promise.all([chain, first]);
    expect(sent.map(request => request.url.slice(url.length))).toEqual(['/1', '/2', '/v2/out']);
    expect(sent[2].body).toBe('{"remarks":"late"}');
  });

  test.each([
    ['the session ends', endSession],
    ['the signed-in screens close', stopWaitingCalls],
  ])('a waiting call is stopped when %s', async (_, end) => {
    const sent = answerNext(laterReply());
    const running = initiateAPICall({url, payload: {}});
    const waiting = initiateAPICall({url, payload: {}, whenIdle: 'gate'});
    await waitFor(() => expect(sent).toHaveLength(1));
    end();
    expect((await waiting).end).toBe('stopped');
    answer({});
    await running;
    expect(sent).toHaveLength(1);
  });

  test('a call that is still being built when the session ends is never sent', async () => {
    const sent = answerNext();
    const running = initiateAPICall({url, payload: {}});
    endSession();
    expect((await running).end).toBe('stopped');
    expect(sent).toEqual([]);
  });

  test.each([
    ['says that the session is over', {exp: 'token expired'}],
    ['renews the token', {meta: {token: 'former'}}],
    ['takes the token away', {meta: {status: 1, code: 'CS002'}}],
    ['is a refusal', {meta: {status: 1, description: 'No'}}],
  ])('the next user does not wait for a former reply, and nothing changes if it %s', async (_, late) => {
    const sent = answerNext(laterReply(), {meta: {token: 'next'}});
    const callback = jest.fn();
    const former = initiateAPICall({url, payload: {}, read: callback, onFailure: callback});
    await waitFor(() => expect(sent).toHaveLength(1));
    endSession();
    expect((await initiateAPICall({url, payload: {}})).end).toBe('accepted');
    loaderFor().show();
    answer(late);
    expect(await former).toEqual({end: 'stopped'});
    expect(getJwtToken()).toBe('next');
    expect(popup()).toBeUndefined();
    expect(callback).not.toHaveBeenCalled();
    expect(store.getState().toggleLoader).toBe(true);
  });

  test('the open services have a queue of their own', async () => {
    const sent = answerNext(laterReply(), {status: 404, message: 'Nothing here'});
    const running = initiateAPICall({url, payload: {}});
    await waitFor(() => expect(sent).toHaveLength(1));
    expect((await initiateOpenApiCall({url, payload: {}})).end).toBe('refused');
    expect(popup()?.message2).toBe('Nothing here');
    expect(sent.at(-1)?.headers).not.toHaveProperty('Authorization');
    answer({});
    await running;
  });
});

test('an expired session shows its popup, ends retry mode and leads to the sign-in once', async () => {
  jest.useFakeTimers();
  dispatch.showRetryErrorPopup(true);
  dispatch.setAppFlow('DASHBOARDFLOW');
  answerNext({meta: {code: '999998'}}, {exp: 'token expired'});
  const callback = jest.fn();
  const {end} = await initiateAPICall({url, payload: {}, read: callback, onFailure: callback});
  expect(end).toBe('stopped');
  expect(callback).not.toHaveBeenCalled();
  expect(store.getState().showRetryErrorPopup).toBe(false);
  expect(popup()).toMatchObject({
    message2: 'Session expired. You will be navigated to Login page',
    showOkButton: false,
  });
  jest.advanceTimersByTime(2000);
  await initiateOpenApiCall({url, payload: {}});
  jest.advanceTimersByTime(1000);
  expect(store.getState()).toMatchObject({
    appFlow: 'AUTHENTICATION',
    showError: {flag: false},
    toggleLoader: false,
  });
  expect(getJwtToken()).toBeUndefined();
  dispatch.setAppFlow('DASHBOARDFLOW');
  jest.advanceTimersByTime(3000);
  expect(store.getState().appFlow).toBe('DASHBOARDFLOW');
  jest.useRealTimers();
});
