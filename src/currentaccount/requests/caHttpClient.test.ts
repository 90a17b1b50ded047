// All tests run as in a test build of the host.

import {settings} from '@/settings';
import {meera} from '~sandbox/bank/holders';
import {ok, type Reply} from '~sandbox/bank/reply';
import {newSession} from '~sandbox/bank/session';
import {answer} from '~sandbox/host/answers';
import {merchantHost} from '~sandbox/host/modules/merchantHost';
import {connectBank} from '~sandbox/testing/connectBank';
import {callsOf, eventsLogged} from '~sandbox/testing/hostCalls';
import {expired, KEYS} from '~sandbox/testing/selfService';
import {Cont} from '../constants/Cont';
import {caUserDetail, store} from '../state/store';
import {caHttpClient} from './caHttpClient';
import {getHash} from './getHash';

jest.useFakeTimers();

const keys = {...merchantHost[KEYS], caKeySit: 'TEST', caKeyProd: 'PRODUCTION'};
const events = {before: 'start', after: 'end'};
const log = jest.spyOn(console, 'log').mockImplementation();

beforeEach(() => {
  answer('RNUtils.isDebuggable', true);
  answer(KEYS, keys);
  answer('sha512lib.sha512', (text: string) => text);
  store.dispatch(caUserDetail(meera.session));
  log.mockClear();
});

async function post(reply: Reply, body: object = {}, options = {}) {
  const session = newSession();
  connectBank(session, {'/service': reply});
  const outcome = caHttpClient.post('/service', body, {events, hash: ['field'], ...options});
  await jest.advanceTimersByTimeAsync(4 * settings.limits.hostCall);
  return {outcome: await outcome, requests: session.requests};
}

test("a request goes to the test base, with the session and the client's own headers", async () => {
  const {requests} = await post(ok(), {a: 1}, {headers: {Channel: 'other', mobileNumber: '9'}});

  expect(requests).toMatchObject([
    {host: 'accountstest.vantor.example', path: '/cmsb2b/ca_mapp/service', body: {a: 1}},
  ]);
  expect(requests[0].headers).toEqual({
    'content-type': 'application/x-www-form-urlencoded',
    'x-access-token': 'sandbox-access',
    fesessionid: 'sandbox-session',
    'x-hash': 'field#TEST',
    mobilenumber: '9',
    contentid: expect.stringMatching(/^caob_[\w-]{21}$/),
    channel: 'ANDROID',
    apptype: 'CA',
    ver: '001',
  });
  expect(eventsLogged()).toEqual(['start', 'end']);
});

test.each([
  [['P2P', 123], 'P2P#123#TEST'],
  [[], '#TEST'],
  [['', 'x'], 'x#TEST'],
  [[null, '', 'b'], 'null##b#TEST'],
])('the hash of %j digests %s', async (fields, text) => {
  expect(await getHash(fields)).toBe(text);
});

const late = (value: unknown) => () =>
  new Promise(resolve => setTimeout(resolve, settings.limits.hostCall + 1, value));

test.each([
  ['late keys', KEYS, late(keys)],
  ['no keys', KEYS, null],
  ['an unusable public key', KEYS, {...keys, caPublicKey: 'none'}],
  ['no alphabet', KEYS, {...keys, caCharsKey: ''}],
  ['no hash key', KEYS, {...keys, caKeySit: undefined}],
  ['a late digest', 'sha512lib.sha512', late('digest')],
  ['a failed digest', 'sha512lib.sha512', () => Promise.reject(new Error('failed'))],
])('nothing is sent with %s', async (_, operation, given) => {
  answer(operation, given);
  expect([await post(ok()), eventsLogged()]).toEqual([{outcome: {end: 'unsent'}, requests: []}, []]);
});

test.each([
  ["a gateway's page", {status: 500, body: '<html>'}, {end: 'answered', status: 500}, 0],
  ['a 401 for another reason', {status: 401, body: {exp: 'other'}}, {end: 'answered', status: 401}, 0],
  ['an expired session', expired, {end: 'expired'}, 1],
])('%s ends as %j', async (_, reply, end, alerts) => {
  answer('device.alert', 'Ok');
  const {outcome, requests} = await post(reply);

  expect({outcome, sent: requests.length, events: eventsLogged()}).toMatchObject({
    outcome: end,
    sent: 1,
    events: ['start'],
  });
  expect(callsOf('device.alert')).toEqual(Array(alerts).fill([Cont.session_timeout, ['Ok'], '']));
  expect(callsOf('RNUtils.finishActivity')).toHaveLength(alerts);
});

test('the test log tells what was asked and answered, but no secret', async () => {
  const secrets = ['mpin', 'newMpin', 'oldMpin', 'customerAuthValue', 'resetId', 'feSessionId', 'pan'];
  const body = Object.fromEntries(secrets.map(name => [name, 'SECRET']));
  await post(ok({resetId: 'SECRET', name: 'Meera'}, {token: 'SECRET'}), {...body, amount: '500'});
  await post(ok('SECRET'), {}, {bringsSecret: true});

  const written = log.mock.calls.join('\n');
  expect(written).toMatch(/^CA request is: .*"500".*\nCA encrypt request is: .*\nCA response is:: .*Meera/);
  expect(written).not.toMatch(/SECRET|TEST|sandbox-|key=/);
});
