import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import * as secureStorage from '@/device/secureStorage';
import {settings} from '@/settings';
import {AppTrovik} from '@/trovik/AppTrovik';
import {setLocation} from '@/trovik/core/phone/positionHolder';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {getJwtToken, setJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer, calls, forget, silence} from '~sandbox/host/answers';
import {addMethod, installModules} from '~sandbox/host/host';
import {marked} from '~sandbox/testing/drawn';
import {openScreen} from '~sandbox/testing/openScreen';
import {pass, press, settle, submit} from '~sandbox/testing/user';

const button = (name: string) => screen.findByRole('button', {name});
const field = (label: string) => screen.getByLabelText(label);

async function logIn(mobileNo = AGENTS.teamLead, password = 'Agent@123') {
  fireEvent.changeText(field('Mobile number'), mobileNo);
  fireEvent.changeText(field('Password'), password);
  await press('Log in');
}

/** Closes the app afterwards, since these tests aren't about the home. */
async function isSignedIn() {
  await waitFor(() => expect(store.getState().appFlow).toBe('DASHBOARDFLOW'));
  screen.unmount();
}
const pathsOf = ({requests}: {requests: {path: string}[]}) =>
  requests.map(({path}) => path.split('/').at(-1));

const login = '/users/user-login';
const profile = '/users/user-profile';

afterEach(() => {
  settings.buildType = 'release';
  installModules();
});

const formerSim = {id: 7, operatorName: 'Taken out', simMcc: '404', simMnc: '30', SubscriptionId: 7};

test('sends the data of phone and SIM cards, stores the profile and opens the home', async () => {
  setJwtToken('former session');
  const {requests} = await openScreen('login', {
    state: {simInfo: [formerSim]},
    replies: {[login]: ok({configs: {a: 1}, lastLoginDate: '2024-03-05T21:07:00'}, {token: 'new session'})},
  });
  fireEvent.changeText(field('Mobile number'), '90000-00001');
  expect(field('Mobile number')).toHaveDisplayValue(AGENTS.teamLead);
  await logIn('90000-00001');
  await isSignedIn();

  const [{headers, body}, second] = requests;
  expect(headers).toMatchObject({apptype: 'PRM', latitude: '28.613900', 'x-bsy-bn': '1'});
  expect(headers).not.toHaveProperty('x-access-token');
  expect(body).toMatchObject({
    mobileNo: AGENTS.teamLead,
    password: 'Agent@123',
    deviceId: '350000000000017',
    usecase: 'login',
    device: {imei: '3500000000000170', simId: '40410_0_000000', slotId: 0},
    simInfo: [
      {slotId: 0, subscriptionId: 1},
      {slotId: 1, simId: '40420_1_000000', imei: '3500000000000171'},
    ],
  });
  expect(second.headers['x-access-token']).toBe('new session');
  expect(store.getState()).toMatchObject({
    userDetails: {mobileNo: AGENTS.teamLead, userName: 'Asha Verma'},
    appConfiguration: {a: 1},
    lastLogin: '05-03-24  09:07 pm',
  });
  expect(calls.map(({name}) => name)).toContain('TextToSpeech.initTTS');
});

test('the last known position will do indoors, where the phone finds no new one', async () => {
  jest.useFakeTimers({advanceTimers: true});
  await openScreen('login');
  answer('device.position', {latitude: 28.6139, longitude: 77.209, age: 3_600_000});
  await logIn();
  await pass(20_000);
  await isSignedIn();
  jest.useRealTimers();
});

test.each([
  ['a date', '20-12-2026 21:15:00', '20-12-26  09:15 pm'],
  ['milliseconds', String(new Date(2026, 11, 20, 9, 15).getTime()), '20-12-26  09:15 am'],
  ['a word, which tells none', 'yesterday', undefined],
])('reads the time of the last login from %s', async (_, lastLoginDate, lastLogin) => {
  await openScreen('login', {replies: {[login]: ok({lastLoginDate})}});
  await logIn();
  await isSignedIn();
  expect(store.getState().lastLogin).toBe(lastLogin);
});

test.each([
  ['no mobile number', '', 'Agent@123', 'Please enter the mobile number', 'Mobile number'],
  [
    'a mobile number of nine digits',
    '900000001',
    'Agent@123',
    'Please enter a valid mobile number',
    'Mobile number',
  ],
  ['no password', AGENTS.teamLead, '', 'Please enter the password', 'Password'],
])('%s: an error at the field, for a second', async (...row) => {
  const [, mobileNo, password, message, wrong] = row;
  const fields = ['Mobile number', 'Password'];
  const {requests} = await openScreen('login');
  await logIn(mobileNo, password);
  await screen.findByText(message);
  expect(marked(fields)).toEqual([wrong]);
  await pass(1200);
  expect([screen.queryByText(message), marked(fields)]).toEqual([null, []]);
  expect(requests).toEqual([]);
});

test("the keyboard's key in the last field presses the button, and a second press is ignored", async () => {
  const {requests} = await openScreen('login', {replies: {[login]: refuse('Invalid password.')}});
  fireEvent.changeText(field('Mobile number'), AGENTS.teamLead);
  fireEvent(field('Mobile number'), 'submitEditing');
  fireEvent.changeText(field('Password'), 'Agent@123');
  await submit('Password');
  await screen.findByText('Invalid password.');
  expect(pathsOf({requests})).toEqual(['user-login']);
});

const technical = 'Technical error, please try again later.';
const blocked = refuse('Your account is blocked.', {code: '403'});

test.each<
  [string, {replies?: Replies; mobileNo?: string}, text: string | RegExp, button: string, kept: boolean]
>([
  ['a wrong password', {replies: {[login]: refuse('Invalid password.')}}, 'Invalid password.', 'Ok', false],
  ['a blocked account', {replies: {[login]: blocked}}, 'Your account is blocked.', 'Ok', false],
  ['an unknown number', {mobileNo: AGENTS.notSignedUp}, /Please sign up/, 'Sign up', false],
  [
    'an expired password',
    {mobileNo: AGENTS.withExpiredPassword},
    /Kindly reset your password\.$/,
    'Reset Password',
    false,
  ],
  [
    'an unbound device',
    {mobileNo: AGENTS.withNewDevice},
    /^Please verify the device/,
    'Register Device',
    false,
  ],
  [
    'another device',
    {mobileNo: AGENTS.boundToOtherDevice},
    /another device[\s\S]*Register Device पर/,
    'Register Device',
    false,
  ],
  ['an old app', {mobileNo: AGENTS.withOldApp}, /new version/, 'Ok', true],
  [
    'a service out of reach',
    {mobileNo: AGENTS.withoutService},
    'The service is not available (K001)',
    'Ok',
    true,
  ],
  ['no profile', {replies: {[profile]: refuse('No profile')}}, 'No profile', 'Ok', true],
])('%s is shown, and the screen stays', async (_, {replies, mobileNo}, text, label, kept) => {
  await openScreen('login', {replies});
  await logIn(mobileNo);
  await screen.findByText(text);
  await button(label);
  expect(store.getState()).toMatchObject({toggleLoader: false, appFlow: 'AUTHENTICATION'});
  expect(field('Password')).toHaveDisplayValue(kept ? 'Agent@123' : '');
});

const noSim = {'SimBinding.simCardInfo': []};

test.each<[string, Record<string, unknown>, RegExp]>([
  ['a position abroad', {'device.position': {latitude: 51.5, longitude: 77}}, /^Invalid location/],
  ['no description of the phone', {'GeoLocation.getDeviceInfo': undefined}, /^Technical error/],
  ['no SIM card', noSim, /^No SIM card details found/],
  ['no network', {...noSim, 'device.network': false}, /^No network found/],
  ['airplane mode', {...noSim, 'device.airplaneMode': true}, /^Unable to proceed/],
])('%s is shown, and nothing is sent', async (_, answers, text) => {
  for (const [operation, value] of Object.entries(answers)) answer(operation, value);
  const {requests} = await openScreen('login', {state: {simInfo: [formerSim]}});
  await logIn();
  await screen.findByText(text);
  expect(store.getState().toggleLoader).toBe(false);
  expect(requests).toEqual([]);
});

test.each<[string, string, unknown, RegExp]>([
  ['no network', 'device.network', false, /^No network found/],
  ['no description of the phone', 'GeoLocation.getDeviceInfo', undefined, /^Technical error/],
])('%s is shown after "Register Device", and the screen stays', async (_, operation, value, text) => {
  await openScreen('login');
  await logIn(AGENTS.withNewDevice);
  await button('Register Device');
  answer(operation, value);
  await press('Register Device');
  await screen.findByText(text);
  expect(store.getState().toggleLoader).toBe(false);
  await press('Ok');
  field('Mobile number');
});

describe('"Register Device"', () => {
  const register = async (replies: Replies) => {
    const {requests} = await openScreen('login', {replies});
    await logIn(AGENTS.withNewDevice);
    await press('Register Device');
    return requests;
  };

  test('asks for the number with the token that came with the configuration', async () => {
    const requests = await register({'/ucconfig/{usecase}': ok({}, {token: 'renewed'})});
    await screen.findByText('SEND SMS');
    expect(requests.at(-1)?.headers['x-access-token']).toBe('renewed');
  });

  test('asks for no number after a refused configuration', async () => {
    const requests = await register({'/ucconfig/{usecase}': refuse('Not now')});
    await screen.findByText('Not now');
    expect(requests).toHaveLength(2);
  });

  test('opens nothing once the host has closed the app', async () => {
    await register({'/vmn/fetch': {...ok({vmn: '1'}), delay: 500}});
    await settle();
    screen.unmount();
    render(<AppTrovik />);
    await press('Sign up');
    await pass(1000);
    field('Enter mobile number');
  });

  test.each<[string, Replies]>([
    ['late refusal', {'/vmn/fetch': {...refuse('Not now'), delay: 500}}],
    [
      'refusal after a late reply',
      {'/ucconfig/{usecase}': {...ok({}), delay: 500}, '/vmn/fetch': refuse('Not now')},
    ],
  ])('tells the next applicant nothing of a %s, whose "Ok" would end their sign-up', async (_, replies) => {
    await register(replies);
    await settle();
    screen.unmount();
    render(<AppTrovik />);
    await press('Sign up');
    await pass(1000);
    expect(screen.queryByText('Not now')).toBeNull();
  });

  test('shows "no network" if the phone never answers whether there is one', async () => {
    jest.useFakeTimers({advanceTimers: true});
    silence('device.network');
    await register({});
    await pass(settings.limits.hostCall);
    await screen.findByText(/^No network found/);
    jest.useRealTimers();
  });
});

test.each(['(callback)', '(): promise', '(): value'])(
  'reads the SIM cards from a host method %s',
  async signature => {
    const sim = {id: 4, operatorName: 'Airwave', simMcc: '404', simMnc: '10', SubscriptionId: 9};
    addMethod('SimBinding.simCardInfo', signature, [sim]);
    const {requests} = await openScreen('login');
    await logIn();
    await isSignedIn();
    expect(requests[0].body).toMatchObject({simInfo: [{slotId: 4, subscriptionId: 9}]});
  },
);

test('a test build signs in without a SIM card', async () => {
  settings.buildType = 'debug';
  answer('SimBinding.simCardInfo', []);
  const {requests} = await openScreen('login');
  await logIn();
  await isSignedIn();
  expect(requests[0].body).toMatchObject({deviceId: '350000000000017'});
  expect(requests[0].body).not.toHaveProperty('device');
});

describe('the key for encryption', () => {
  const config = '/devices/config';

  test('is fetched once, then kept on the phone', async () => {
    const asked = jest.fn(() => ok({decryptionKey: btoa('the key')}));
    const install = jest.fn();
    answer('kestrova.setEncryptionKey', install);
    await openScreen('login', {replies: {[config]: asked}});
    expect(await secureStorage.read('Dec_Value')).toBe('the key');
    await openScreen('login', {replies: {[config]: asked}});
    expect(asked).toHaveBeenCalledTimes(1);
    expect(install.mock.calls).toEqual([['the key'], ['the key']]);
  });

  test.each([
    ['the host refuses', () => undefined],
    [
      'the key store never gives',
      () => jest.spyOn(secureStorage, 'read').mockReturnValueOnce(new Promise(() => undefined)),
    ],
  ])('that %s is replaced by a new one', async (_, prepare) => {
    jest.useFakeTimers({advanceTimers: true});
    await secureStorage.write('Dec_Value', 'former');
    prepare();
    answer('kestrova.setEncryptionKey', (key: string) => {
      if (key === 'former') throw new Error('Not a key');
    });
    await openScreen('login', {replies: {[config]: ok({decryptionKey: btoa('new')})}});
    await pass(settings.limits.hostCall);
    expect(await secureStorage.read('Dec_Value')).toBe('new');
    await logIn();
    await isSignedIn();
    jest.useRealTimers();
  });

  test.each(['Log in', 'Forgot Password?', 'Sign up'])('without it "%s" opens nothing', async name => {
    const {requests} = await openScreen('login', {replies: {[config]: ok({})}});
    await screen.findByText(technical);
    await press('Ok');
    fireEvent.press(screen.getByLabelText(name));
    await screen.findByText(technical);
    expect(pathsOf({requests})).toEqual(['config']);
  });
});

test('after a failed call to the host, the next press tries again', async () => {
  answer('kestrova.setEncryptionKey', () => {
    throw new Error('No such method');
  });
  await openScreen('login');
  for (const name of ['Ok', 'Log in', 'Ok']) await press(name);
  forget('kestrova.setEncryptionKey');
  await logIn();
  await isSignedIn();
});

test('a refused permission leads to the settings of the app, and can be given there', async () => {
  answer('device.permission', (name: string) => name !== 'phoneState');
  await openScreen('login');
  await screen.findByText(/^Please provide SMS permission/);
  await press('Ok');
  expect(calls.map(({name}) => name)).toContain('device.appSettings');
  answer('device.permission', true);
  await logIn();
  await isSignedIn();
});

test('the login waits for a call of the former session, and is sent without its token', async () => {
  let finish = () => {};
  const leftover = new Promise<void>(resolve => {
    finish = resolve;
  });
  const session = await openScreen('login');
  const bank = globalThis.fetch;
  globalThis.fetch = async (target, options) => {
    if (String(target).endsWith('/leftover')) await leftover;
    return bank(target, options);
  };
  setLocation({latitude: 28.6139, longitude: 77.209});
  void initiateAPICall({url: 'https://services.trovik.example/leftover', payload: {}});
  await logIn();
  await settle();
  expect(session.requests).toEqual([]);
  setJwtToken('former session');
  finish();
  await isSignedIn();
  expect(session.requests[1].headers).not.toHaveProperty('x-access-token');
  expect(getJwtToken()).toBe(`agent-${AGENTS.teamLead}`);
});

test('a sign-in ends when the host closes the app: somebody else may sign up by then', async () => {
  await openScreen('login', {replies: {[login]: {...ok({}), delay: 500}}});
  await logIn();
  await settle();
  screen.unmount();
  render(<AppTrovik />);
  await press('Sign up');
  await pass(1000);
  field('Enter mobile number');
});

test('an agent who tries "Sign up" because the phone is slow still comes home with their token', async () => {
  let wakeUp = () => {};
  const asleep = new Promise<void>(resolve => (wakeUp = resolve));
  answer('device.secureStorage', () => asleep);
  await openScreen('login');
  await logIn();
  await press('Sign up');
  wakeUp();
  await waitFor(() => expect(store.getState().appFlow).toBe('DASHBOARDFLOW'));
  await settle();
  expect(getJwtToken()).toBe(`agent-${AGENTS.teamLead}`);
});

test('the home opens before the address is known, but the speech waits for it', async () => {
  answer('GeoLocation.getAddress', () => new Promise(resolve => setTimeout(resolve, 500, {mystate: 'Goa'})));
  const speak = jest.fn();
  answer('TextToSpeech.initTTS', speak);
  await openScreen('login');
  await logIn();
  await isSignedIn();
  expect(speak).not.toHaveBeenCalled();
  await waitFor(() => expect(speak).toHaveBeenCalledWith('Goa'));
});
