import {waitFor} from '@testing-library/react-native';
import {answerNext} from '~sandbox/testing/network';
import {popup} from '~sandbox/testing/shown';
import {setLocation} from '../phone/positionHolder';
import {
  endCustomerSession,
  endSession,
  getCustomerToken,
  getJwtToken,
  setCustomerToken,
  setJwtToken,
} from '../session';
import {initialState} from '../state/state';
import {dispatch} from '../state/store';
import {initiateAPICall, initiateApi, initiateGETAPICall} from './parallelRequests';

const url = 'https://services.example/api/v1/anything';

beforeEach(() => {
  setLocation({latitude: 28.6139, longitude: 77.209});
  setJwtToken('agent');
  setCustomerToken(undefined);
  dispatch.showError(initialState.showError);
});

const unreachable = 'We are not able to connect to servers right now. Please try again later.';
const errors = [{description: 'One'}, {description: 'Two'}];

test.each<[string, object, unknown, string | undefined]>([
  ['data', {data: {appId: '1'}}, {appId: '1'}, undefined],
  ['a success without data', {meta: {status: 0}}, {id: 1}, undefined],
  ['an expired onboarding session', {meta: {status: '001', description: 'Over'}}, undefined, 'Over'],
  ['a business message', {meta: {status: 0, code: '7000', description: 'Wait'}}, undefined, 'Wait'],
  [
    'a business message with status and code of other types',
    {meta: {status: '0', code: 7000, description: 'Wait'}},
    undefined,
    'Wait',
  ],
  ['the code of a business message without a status', {meta: {status: '', code: '7000'}}, {id: 1}, undefined],
  ['errors', {meta: {status: 1, description: 'No'}, errors}, undefined, 'No. One. Two'],
  [
    'a known code',
    {meta: {status: 1, code: 'D009', description: 'D'}},
    undefined,
    expect.stringContaining('24 hours'),
  ],
  [
    'an expired session',
    {meta: {status: 1, code: '999998'}},
    undefined,
    'Session expired. You will be navigated to Login page.',
  ],
  [
    'an expired token and nothing else',
    {exp: 'token expired'},
    undefined,
    'Session expired. You will be navigated to Login page.',
  ],
  ['an empty error', {meta: {status: 1, description: 'No'}, errors: [null]}, undefined, 'No'],
  ['a refusal without a reason', {meta: {status: 1}}, undefined, unreachable],
  ['an unknown path', {httpStatus: 404, status: 404, error: 'Not there'}, undefined, 'Not there'],
  ['a failure of the service, without a word', {httpStatus: 500}, undefined, unreachable],
])('%s', async (_, reply, result, message) => {
  answerNext(reply);
  expect(await initiateApi('POST', url, {}, '')).toEqual(result);
  expect(popup()?.message2).toEqual(message);
});

test('a lost connection is shown to the user', async () => {
  answerNext();
  expect(await initiateApi('GET', url, {})).toBeUndefined();
  expect(popup()?.message2).toBe('Something went wrong!');
});

test("a customer's session stays apart from the agent's, also when replies overlap", async () => {
  const sent = answerNext(
    {meta: {token: 'customer 2'}},
    {meta: {token: 'customer 3'}},
    {meta: {token: 'agent 2'}},
  );
  setCustomerToken('customer');
  await Promise.all([initiateAPICall(url, {}, {}), initiateAPICall(url, {}, {})]);
  expect([getCustomerToken(), getJwtToken()]).toEqual(['customer 3', 'agent']);
  setCustomerToken(undefined);
  await initiateGETAPICall(url, {});
  expect(getJwtToken()).toBe('agent 2');
  expect(sent.map(({headers}) => headers['x-access-token'])).toEqual(['customer', 'customer', 'agent']);
});

test.each([
  ['goes on', () => undefined, 'renewed'],
  ['has made way for the next one', () => setCustomerToken('next'), 'next'],
  ['has ended', endCustomerSession, undefined],
])('a new token counts only for its own customer, whose flow %s', async (_, meanwhile, token) => {
  answerNext({meta: {token: 'renewed'}});
  setCustomerToken('customer');
  const request = initiateAPICall(url, {}, {});
  meanwhile();
  await request;
  expect([getCustomerToken(), getJwtToken()]).toEqual([token, 'agent']);
});

test("the end of a former customer's session does not sign the agent out", async () => {
  answerNext({exp: 'token expired'});
  setCustomerToken('former');
  const request = initiateAPICall(url, {}, {});
  setCustomerToken('next');
  await request;
  expect(popup()).toBeUndefined();
});

test.each([
  ['renews the token', [{meta: {token: 'former'}}]],
  ['says that the session is over', [{meta: {status: '001', description: 'Over'}}]],
  ['never comes', [undefined]],
])('nothing changes for the next user if a former reply %s', async (_, [late]) => {
  let release = (): void => undefined;
  const sent = answerNext(new Promise(resolve => (release = () => resolve(late as object))));
  const former = initiateApi('POST', url, {'x-access-token': 'agent'}, '');
  await waitFor(() => expect(sent).toHaveLength(1));
  endSession();
  setJwtToken('next');
  release();
  expect(await former).toBeUndefined();
  expect(getJwtToken()).toBe('next');
  expect(popup()).toBeUndefined();
});
