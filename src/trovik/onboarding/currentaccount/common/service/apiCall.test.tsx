import {act, screen} from '@testing-library/react-native';
import {toForm} from '@/shared/requests/photoForm';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {getJwtToken} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {AGENTS, APPLICANTS} from '~sandbox/bank/numbers';
import {ok, refuse} from '~sandbox/bank/reply';
import {afterCaOtp} from '~sandbox/roots/caStages';
import {openStep, withStatus} from '~sandbox/testing/opening';
import {inTurn} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {press, rest} from '~sandbox/testing/user';
import {Cont} from '../tables/Cont';
import {apiCall} from './apiCall';

jest.useFakeTimers();

const MOBILE = APPLICANTS.new;
const FEATURES = '/prismic-content/features';
const AGENTS_TOKEN = `agent-${AGENTS.teamLead}`;

async function call(request: Partial<Parameters<typeof apiCall>[0]> = {}) {
  const reply = apiCall({method: 'POST', path: '/probe', ...request});
  await rest(200);
  return reply;
}

const open = (replies = {}) =>
  openStep('FeaturePage', {...afterCaOtp(MOBILE), replies: {'/probe': ok(), ...replies}});

test("a record is encrypted with the session's fields; a form and a GET get none", async () => {
  const sent = await open({'/probe/{id}': ok()});
  dispatch.saveCaSession({token: `customer-${MOBILE}`, mobileNumber: MOBILE});
  await call({body: {useCase: 'mine', a: 1}, headers: {contentid: '123', channel: 'PAPP', own: 'kept'}});
  await call({body: toForm({shopName: 'Sharma'})});
  await call({method: 'GET', path: '/probe/{id}', at: {id: 'a?b'}});

  const [record, form] = sent('/probe');
  expect(record).toMatchObject({
    path: '/ret172/ca_mapp/probe',
    body: {a: 1, caOnbId: MOBILE, useCase: 'CA_ONBOARDING'},
    headers: {
      'content-type': 'application/x-www-form-urlencoded',
      'x-access-token': AGENTS_TOKEN,
      'ca-onb-token': `customer-${MOBILE}`,
      contentid: expect.stringMatching(/^caob\w{10}$/),
      channel: 'ANDROID',
      own: 'kept',
    },
  });
  expect(form.body).toEqual({shopName: 'Sharma'});
  expect(form.headers['ca-onb-token']).toBe(`customer-${MOBILE}`);
  expect(sent('/probe/a?b')[0].headers).not.toHaveProperty('ca-onb-token');
});

test('a body whose key can not be wrapped is not sent', async () => {
  const sent = await open();
  dispatch.caUserDetail({caCharsKey: 'k', caPublicKey: '', caMobilePublicKey: ''});

  expect(await call()).toEqual({end: 'lost'});
  expect(sent('/probe')).toEqual([]);
});

test.each([
  ['a success', ok({}, {token: 'new'}), 'accepted', 'new'],
  ['no refusal', refuse('No', {token: 'new'}), 'refused', AGENTS_TOKEN],
  ['no gateway', {status: 502, body: 'Bad gateway'}, 'refused', AGENTS_TOKEN],
])("%s renews the agent's token", async (_, reply, end, token) => {
  await open({'/probe': reply});

  expect(await call()).toMatchObject({end});
  expect(getJwtToken()).toBe(token);
});

test("the popup of the agent's expired session replaces the step's own, and the customer is forgotten", async () => {
  await open({[FEATURES]: withStatus('001', {code: '999998'})});
  screen.getByText(Cont.session_timeout);
  expect(screen.queryByText('203')).toBeNull();
  expect(await call()).toMatchObject({end: 'accepted'});

  await press('Ok');
  await rest();
  expect(store.getState()).toMatchObject({
    appFlow: 'AUTHENTICATION',
    caSession: null,
    caLogin: null,
    caAppId: '',
  });
});

test('after the 30 minutes nothing is sent until "Home" is pressed; its popup returns if it was replaced', async () => {
  const sent = await open({'/probe': inTurn(withStatus('001'), ok())});
  expect([await call(), await call()]).toEqual([{end: 'stopped'}, {end: 'stopped'}]);

  act(() => onErrorHandler({message2: 'Something else'}));
  await press('Ok');
  await call();
  screen.getByText(Cont.session_timeout_30min);
  expect(sent('/probe')).toHaveLength(1);

  await press('Home');
  expect(await call()).toMatchObject({end: 'accepted'});
  expect(inFront()).toEqual({route: 'Dashboard'});
});

test("a late reply that the former customer's 30 minutes are over does not stop the next one", async () => {
  await open({'/probe': {...withStatus('001'), delay: 1000}});
  const late = apiCall({method: 'POST', path: '/probe'});
  await rest(500);
  dispatch.saveCaSession({token: 'next', mobileNumber: APPLICANTS.resumed});
  await rest();
  expect(await late).toEqual({end: 'stopped'});
  expect(inFront()).toEqual({route: 'FeaturePage'});
});

test('a new opening can send requests again, even if "Home" was not pressed', async () => {
  await open({'/probe': withStatus('001')});
  await call();

  const sent = await openStep('FeaturePage');
  expect(sent(FEATURES)).toHaveLength(1);
});
