import {waitFor} from '@testing-library/react-native';
import {
  getCustomerToken,
  getJwtToken,
  setAppType,
  setCustomerToken,
  setJwtToken,
  setNativeHeaders,
} from '@/trovik/core/session';
import {answer, calls} from '~sandbox/host/answers';
import {resetTrovik} from '~sandbox/roots/trovik';
import {answerNext} from '~sandbox/testing/network';
import {popup} from '~sandbox/testing/shown';
import {runQuietly, runRequest, type ToldRequest} from './runRequest';
import {servicePosition} from './servicePosition';

beforeEach(() => {
  resetTrovik();
  setJwtToken('agent');
  setAppType('DIST_REKYC');
  setNativeHeaders({channel: 'PAPP', contentid: 'cached'});
  servicePosition.setLocation({latitude: 28.6139, longitude: 77.209});
});

const EXPIRED = 'Session expired. You will be navigated to Login page.';
const accepted = {meta: {status: 0}, data: 'data'};
const refused = {meta: {status: 1, description: 'No.'}};
const save: ToldRequest = {endpoint: 'saveProfile', noReplyText: 'Lost.'};

test.each<[string, object | string | undefined, Partial<ToldRequest>, string, string?]>([
  ['accepted', accepted, {}, 'accepted'],
  ['an envelope inside another', {data: accepted}, {}, 'accepted'],
  ['the text "0" for a status', {meta: {status: '0'}}, {}, 'refused', 'Something went wrong'],
  ['refused', refused, {}, 'refused', 'No.'],
  ['an error status with an envelope', {httpStatus: 500, ...refused}, {}, 'refused', 'No.'],
  [
    'the same if it is not to be read',
    {httpStatus: 500, ...refused},
    {errorStatus: 'no reply'},
    'lost',
    'Lost.',
  ],
  ['declarations without "meta"', {data: {consents: []}}, {endpoint: 'getConsentData'}, 'accepted'],
  ['lists without "meta"', {data: {consents: []}}, {endpoint: 'getRetRekycConsent'}, 'accepted'],
  ['the same from another endpoint', {data: {consents: []}}, {endpoint: 'getShopEditConsent'}, 'accepted'],
  ['an empty reply instead of declarations', {}, {endpoint: 'getConsentData'}, 'lost', 'Lost.'],
  ['a save without "meta"', {data: {consents: []}}, {}, 'lost', 'Lost.'],
  ["a gateway's page", '<html>', {}, 'lost', 'Lost.'],
  ['no reply', undefined, {}, 'lost', 'Lost.'],
  ['no reply, in the usual words', undefined, {noReplyText: undefined}, 'lost', 'Something went wrong'],
  ['401 to a POST', {httpStatus: 401}, {}, 'stopped', EXPIRED],
  ['401 to a GET', {httpStatus: 401, ...refused}, {endpoint: 'getConsentData'}, 'stopped', EXPIRED],
])('%s', async (...[, reply, own, end, told]) => {
  answerNext(...(reply ? [reply] : []));
  expect((await runRequest({...save, ...own})).end).toBe(end);
  expect(popup()?.message2).toBe(told);
});

test('of a lost reply the user may learn nothing', async () => {
  answerNext();
  expect([(await runRequest({...save, noReplyText: null})).end, popup()]).toEqual(['lost', undefined]);
});

test('a refusal can be told as information', async () => {
  answerNext(refused);
  await runRequest({...save, refusalType: 'info'});
  expect(popup()).toMatchObject({message2: 'No.', type: 'info'});
});

test.each<[string, object | undefined, object]>([
  [
    'a refusal, with the data that it has',
    {...refused, data: 'data'},
    {end: 'refused', message: 'No.', value: 'data'},
  ],
  [
    'an accepted reply that lacks the data it needs',
    {meta: {status: 0}},
    {end: 'refused', message: 'Something went wrong'},
  ],
  ['no reply', undefined, {end: 'lost', message: 'Something went wrong'}],
])('in silence, the caller gets the message of %s', async (_, reply, outcome) => {
  answerNext(...(reply ? [reply] : []));
  expect(await runQuietly({endpoint: 'saveProfile', needsData: true})).toEqual(outcome);
  expect(popup()).toBeUndefined();
});

test.each<[string, () => void, Partial<ToldRequest>, string, string]>([
  [
    'offline',
    () => answer('InternetConnectionModule.isConnected', false),
    {},
    'unsent',
    'No internet connection',
  ],
  [
    'outside India',
    () => answer('device.position', {latitude: 1, longitude: 1}),
    {locates: true},
    'stopped',
    'Invalid location received',
  ],
  ['without the id for its path', () => undefined, {endpoint: 'getAppState'}, 'lost', 'Lost.'],
])('sends nothing %s', async (_, arrange, own, end, told) => {
  const sent = answerNext(accepted);
  arrange();
  expect((await runRequest({...save, ...own})).end).toBe(end);
  expect([sent, popup()?.message2]).toEqual([[], told]);
});

test("the device's headers win over the caller's, and the address has ids and queries encoded", async () => {
  const sent = answerNext(accepted, accepted);
  await runRequest({
    endpoint: 'getAddress',
    id: '1/2?3',
    query: {usecase: 'a&b'},
    headers: {Channel: 'RAPP', feSessionId: 'own'},
    encrypted: true,
  });
  await runRequest({...save, retailer: true, body: {a: 1}});
  expect(sent[0].url).toBe(
    'https://services.trovik.example/trovikapp//api/v1/pincodes/1%2F2%3F3?usecase=a%26b',
  );
  expect(sent[0].headers).toEqual({
    'x-access-token': 'agent',
    Accept: 'application/json',
    channel: 'PAPP',
    appType: 'DIST_REKYC',
    latitude: '28.613900',
    longitude: '77.209000',
    feSessionId: 'own',
    contentid: expect.stringMatching(/^\d{5}$/),
    'content-type': 'application/x-www-form-urlencoded; charset=UTF-8',
  });
  expect(sent[1]).toMatchObject({headers: {appType: 'RET'}, body: '{"a":1}'});
  expect(calls.map(({name}) => name)).not.toContain('device.position');
});

test.each([
  ["replaces the agent's, if there is no customer", undefined, true, ['new', undefined]],
  ["replaces the customer's", 'customer', true, ['agent', 'new']],
  ['is ignored, if the request does not renew it', 'customer', false, ['agent', 'customer']],
])('a new token %s', async (_, customer, renewsToken, tokens) => {
  setCustomerToken(customer);
  answerNext({meta: {status: 0, token: 'new'}});
  await runRequest({...save, renewsToken});
  expect([getJwtToken(), getCustomerToken()]).toEqual(tokens);
});

test("a late reply to the former customer's request doesn't renew the next one's token", async () => {
  let reply = (): void => undefined;
  const sent = answerNext(new Promise(resolve => (reply = () => resolve({meta: {status: 0, token: 'new'}}))));
  setCustomerToken('former');
  const request = runRequest({...save, renewsToken: true});
  await waitFor(() => expect(sent).toHaveLength(1));
  setCustomerToken('next');
  reply();
  await request;
  expect([getJwtToken(), getCustomerToken()]).toEqual(['agent', 'next']);
});

test.each([
  ['device.position', {latitude: 28.6139, longitude: 77.209}],
  ['InternetConnectionModule.isConnected', true],
])("nothing is sent with the agent's token if the customer's flow ends during %s", async (name, value) => {
  const sent = answerNext(accepted);
  setCustomerToken('customer');
  answer(name, () => {
    setCustomerToken(undefined);
    return value;
  });
  expect((await runRequest({...save, locates: true})).end).toBe('stopped');
  expect(sent).toEqual([]);
});
