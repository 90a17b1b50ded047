import {act, fireEvent, screen} from '@testing-library/react-native';
import {setLocation} from '@/trovik/core/phone/positionHolder';
import type {SimBindingConfig} from '@/trovik/core/state/areas/signUp';
import {dispatch, store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer, calls} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {openScreen} from '~sandbox/testing/openScreen';
import {press, settle} from '~sandbox/testing/user';

const sims = [
  {id: 1, operatorName: 'AIRWAVE 4G', simMcc: '404', simMnc: '10', SubscriptionId: 1},
  {id: 2, operatorName: 'Cellnet', simMcc: '404', simMnc: '20', SubscriptionId: 2},
];
/** The bank's number, to which the phone sends its SMS. */
const VMN = '9000000090';
const strong = `${'aB3'.repeat(11)}+\n/`;

interface Scene {
  simInfo?: typeof sims;
  config?: SimBindingConfig;
  gotoLogin?: boolean;
  replies?: Replies;
}

function open({simInfo = sims, config = {}, gotoLogin = false, replies}: Scene = {}) {
  setLocation({latitude: 28.6139, longitude: 77.209});
  answer('SimBinding.simCardInfo', simInfo);
  answer('SimBinding.getRegisterSimToken', strong);
  return openScreen('simauthentication', {
    params: {vmnResp: {vmn: VMN}, mobileNo: AGENTS.withNewDevice},
    state: {fetchUcConfigData: config, gotoLogin},
    replies,
  });
}

const atLogin = () => screen.findByLabelText('Mobile number');
const callsOf = (operation: string) => calls.filter(({name}) => name === operation);

/** Goes on to the SMS, on a phone with only one SIM card. */
async function confirm(scene: Scene = {}) {
  const session = await open({simInfo: sims.slice(0, 1), ...scene});
  await press('SEND SMS');
  await press('Yes');
  return session;
}

afterEach(() => jest.useRealTimers());

test('binds the phone to the chosen SIM card, then leads to the sign-in', async () => {
  const {requests} = await open({
    config: {
      ui: {
        title: 'Choose the SIM of',
        logo: JSON.stringify([{operatorName: 'Airwave', operatorLogo: 'https://pictures.example/airwave'}]),
        stepwiseTextOptions: 'broken',
      },
      configuration: {sms_text_prefix: 'TVK', sms_prefix: 'BIND '},
    },
  });
  await screen.findByText(`Choose the SIM of ${AGENTS.withNewDevice}`);
  expect(store.getState().toggleLoader).toBe(false);
  await press('SEND SMS');
  await screen.findByText('Please select a SIM to proceed further');
  await press('Ok');

  await press('AIRWAVE 4G');
  await press('SEND SMS');
  await press('No');
  await press('SEND SMS');
  await screen.findByText('Please select a SIM to proceed further');
  await press('Ok');

  await press('Cellnet');
  await press('SEND SMS');
  await press('Yes');
  await screen.findByText(/^Device registration successful/);

  const body = strong.replace('\n', '');
  expect(callsOf('SimBinding.sendSMSIntent')[0].args).toEqual([
    {body: `BIND ${body}`, recipients: VMN, successTypes: ['sent']},
  ]);
  const [register, bind, activate] = requests;
  expect(register.body).toEqual({
    imei: '3500000000000172',
    platform: 'Android',
    appId: 'example.trovik.sandbox',
  });
  expect(bind.body).toMatchObject({
    smsToken: `BIND ${body}`,
    appVersion: '1',
    device: {simId: '40420_2_000000', latitude: '28.613900', longitude: '77.209000'},
  });
  expect(bind.headers).toMatchObject({contentid: bind.body.feSessionId, appversion: '1.0.0'});
  expect(bind.headers).not.toHaveProperty('authorization');
  expect(activate.body.simbindId).toBe('binding-1');

  await press('Log In');
  await atLogin();
});

test.each<[string, string, unknown, RegExp]>([
  ['no network', 'device.network', false, /^No network found/],
  ['airplane mode', 'device.airplaneMode', true, /^Unable to proceed/],
])('%s: no SMS, back to the sign-in', async (_, operation, value, text) => {
  answer(operation, value);
  await confirm();
  await screen.findByText(text);
  await press('Ok');
  await atLogin();
  expect(callsOf('SimBinding.sendSMSIntent')).toEqual([]);
});

test.each([
  ['34 characters', 'SimBinding.getRegisterSimToken', `${'aB3'.repeat(11)}+`, 3],
  ['letters and digits only', 'SimBinding.getRegisterSimToken', 'aB3'.repeat(12), 3],
  ['no token at all', 'SimBinding.getRegisterSimToken', undefined, 3],
  ['nothing to make it from', 'kestrova.generateUUID', undefined, 0],
])('a weak token (%s) is never sent; the agent may try again', async (_, operation, value, attempts) => {
  const {requests} = await open({simInfo: sims.slice(0, 1)});
  answer(operation, value);
  await press('SEND SMS');
  await press('Yes');
  await screen.findByText(/^Device verification failed/);
  expect(callsOf('SimBinding.getRegisterSimToken')).toHaveLength(attempts);
  expect(requests).toEqual([]);
  await press('Ok');
  answer(operation, strong);
  await press('Yes');
  await screen.findByText(/^Device registration successful/);
});

test('shows a text of its own if the bank sends none', async () => {
  await open({config: {ui: null}});
  await screen.findByText(`to secure your account, select the SIM Linked with ${AGENTS.withNewDevice}`);
});

test('goes on even if the host fails to bring the app back to the front', async () => {
  answer('SimBinding.navigateBackToApp', () => {
    throw new Error('No such method');
  });
  await confirm();
  await screen.findByText(/^Device registration successful/);
});

test('binds nothing if the host closes the app during the SMS: another agent may be signed in by then', async () => {
  let leave = () => {};
  answer('SimBinding.sendSMSIntent', () => new Promise<void>(left => (leave = left)));
  const {requests} = await confirm();
  await settle();
  screen.unmount();
  leave();
  await settle();
  expect(requests.map(({path}) => path)).toEqual([expect.stringContaining('/token/register')]);
});

test('a second "Yes" is ignored', async () => {
  await open({simInfo: sims.slice(0, 1)});
  await press('SEND SMS');
  const yes = await screen.findByRole('button', {name: 'Yes'});
  await act(async () => {
    void fireEvent.press(yes);
    void fireEvent.press(yes);
  });
  await screen.findByText(/^Device registration successful/);
  expect(callsOf('SimBinding.sendSMSIntent')).toHaveLength(1);
});

test.each([
  ['/token/register', /^An sms will be sent/],
  ['/simbind', 'Verifying your details'],
  ['/activateDevice', 'Securing your account'],
])('a refusal of %s is explained in two languages and ends at the sign-in', async (path, behind) => {
  await confirm({replies: {[path]: refuse('No', {code: 'SB003'})}});
  await screen.findByText(/^Device registration failed due to mismatch[\s\S]*सिम नंबर/);
  screen.getByText(behind);
  expect(store.getState().toggleLoader).toBe(false);
  await press('Ok');
  await atLogin();
});

test('without data about the phone from the host, nothing is sent, and the user returns to the sign-in', async () => {
  answer('GeoLocation.getDeviceInfo', undefined);
  const {requests} = await confirm();
  await screen.findByText(/^Technical error/);
  expect(requests).toEqual([]);
  await press('Ok');
  await atLogin();
});

describe('the time limit', () => {
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const timeout = /^Verification timeout/;
  const config = {ui: {timer: '10000'}};
  // These two must stay real: React Native's promises need them.
  beforeEach(() => jest.useFakeTimers({advanceTimers: true, doNotFake: ['nextTick', 'setImmediate']}));

  test('starts again after the SMS was sent, and a late binding is not activated', async () => {
    let leave = () => {};
    answer('SimBinding.sendSMSIntent', () => new Promise<void>(resolve => (leave = resolve)));
    const {requests} = await confirm({
      config,
      replies: {'/simbind': {...ok({simbindId: 'late'}), delay: 15_000}},
    });
    await screen.findByText('Sending SMS');
    await pass(100);
    await act(async () => leave());
    await pass(9);
    expect(screen.queryByText(timeout)).toBeNull();
    await pass(1);
    await screen.findByText(timeout);
    await pass(10);
    expect(requests.map(({path}) => path.split('/').at(-1))).toEqual(['register', 'simbind']);
    await press('Ok');
    await atLogin();
  });

  test('keeps a late registration from opening the SMS app', async () => {
    await confirm({config, replies: {'/token/register': {...ok({}), delay: 15_000}}});
    await pass(10);
    await screen.findByText(timeout);
    await pass(10);
    expect(callsOf('SimBinding.sendSMSIntent')).toEqual([]);
    expect(store.getState().toggleLoader).toBe(false);
  });
});

test('the back key works, but not while the phone is being bound', async () => {
  let leave = () => {};
  answer('SimBinding.sendSMSIntent', () => new Promise<void>(resolve => (leave = resolve)));
  await confirm();
  await screen.findByText('Sending SMS');
  act(() => host.emit('hardwareBackPress'));
  screen.getByText('Sending SMS');
  leave();
  await screen.findByText(/^Device registration successful/);
  act(() => host.emit('hardwareBackPress'));
  await atLogin();
});

test('nothing more happens once the agent has left the screen', async () => {
  answer('device.network', () => new Promise(resolve => setTimeout(resolve, 50, true)));
  await confirm();
  act(() => host.emit('hardwareBackPress'));
  await atLogin();
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(callsOf('SimBinding.getRegisterSimToken')).toEqual([]);
  expect(store.getState().toggleLoader).toBe(false);
});

test('a return to the sign-in that was requested before the screen opened is ignored', async () => {
  await open({gotoLogin: true});
  await screen.findByText('AIRWAVE 4G');
  expect(store.getState().gotoLogin).toBe(false);
  act(() => dispatch.gotoLoginScreen(true));
  await atLogin();
});
