import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {fetchNativeHeaders} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {callsOf} from '~sandbox/testing/hostCalls';
import {openScreen, type Scene} from '~sandbox/testing/openScreen';
import {isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressTwice, tap} from '~sandbox/testing/user';

const TOKEN = `agent-${AGENTS.teamLead}`;
const tile = (title: string) => screen.getByRole('button', {name: title});
const shown = () => navigationRef.getCurrentRoute();
const loaderIsOff = () => waitFor(() => expect(store.getState().toggleLoader).toBe(false));

async function openTile(title: string, scene?: Scene) {
  const bank = await openScreen('Dashboard', scene);
  fireEvent.press(tile(title));
  return bank;
}

test.each([
  ['View My Team', {name: 'viewmyteam', params: {isroot: true}}],
  ['Day Report Log', {name: 'ViewAttendance'}],
  ['Onboard Retailer', {name: 'sendotp', params: {fromScreen: 'dashboard'}}],
  ['Current Account', {name: 'FeaturePage', params: {fromScreen: 'Login'}}],
  ['Device Management', {name: 'devicemanagementwrapper', params: {configApiData: expect.anything()}}],
  ['KPI Dashboard', {name: 'KpiDashboard'}],
  ['Start My Day', {name: 'MarkAttendance', params: {newAddress: expect.any(String)}}],
])('%s opens its route', async (title, route) => {
  await openTile(title);
  await waitFor(() => expect(shown()).toMatchObject(route));
  await loaderIsOff();
});

test('an onboarding flow drops the app type of an earlier one', async () => {
  await openTile('Shop Address Update');
  await waitFor(() => expect(shownRoute()).toBe('ShopEditSendOtp'));
  expect(fetchNativeHeaders()).toMatchObject({channel: 'PAPP'});
  expect(fetchNativeHeaders()).not.toHaveProperty('apptype');
});

test('tiles start flows and open pages of the host', async () => {
  await openScreen('Dashboard');
  for (const title of ['Link QR', 'Onboard Merchant', 'Sound Box', 'Ledger History', 'Trellon Top-up']) {
    fireEvent.press(tile(title));
  }
  const who = [AGENTS.teamLead, TOKEN];
  expect(callsOf('MerchantPromoter.navigateToLinkQR')).toEqual([who]);
  expect(callsOf('MerchantPromoter.navigateToOnBoard')).toEqual([[...who, 'FMR,FIR']]);
  expect(callsOf('MerchantPromoter.navigateToSoundbox')).toEqual([
    [...who, 'Asha Verma', '28.6139', '77.209'],
  ]);
  const page = {token: TOKEN, userDetails: store.getState().userDetails};
  const portal = 'https://portal.trovik.example/RetailerPortal/';
  await waitFor(() =>
    expect(callsOf('kestrova.openTrovikWebView')).toEqual([
      [{...page, url: `${portal}ledger`, title: 'Ledger History', actorType: 'RET'}],
      // Opens last, after the bank has confirmed the FSE
      [{...page, url: `${portal}home`, title: 'Retailer Trellon Top-up', actorType: 'DIST'}],
    ]),
  );
});

test.each([
  ['Link QR', 'MerchantPromoter.navigateToLinkQR'],
  ['Onboard Merchant', 'MerchantPromoter.navigateToOnBoard'],
  ['Trellon Top-up', 'kestrova.openTrovikWebView'],
])('%s opens once for a double tap, and again a second later', async (title, operation) => {
  await openTile(title);
  await waitFor(() => expect(callsOf(operation)).toHaveLength(1));
  await tap(title);
  expect(callsOf(operation)).toHaveLength(1);
  await pass(1000);
  await tap(title);
  expect(callsOf(operation)).toHaveLength(2);
});

test('an onboarding flow waits for a slow host under the loader', async () => {
  await openScreen('Dashboard');
  answer('GeoLocation.getDeviceInfo', () => new Promise(resolve => setTimeout(resolve, 300)));
  fireEvent.press(tile('Onboard Distributor'));
  expect(isLoaderOn()).toBe(true);
  await waitFor(() => expect(shownRoute()).toBe('distributorSendOtp'));
  await loaderIsOff();
});

test('the mPIN sheet leads to the portal and closes, as it does by a press on its title', async () => {
  await openTile('Manage mPIN');
  await pressTwice('Create/Forgot mPIN');
  expect(callsOf('kestrova.openTrovikWebView')).toMatchObject([[{title: 'Create/Forgot mPIN'}]]);
  expect(screen.queryByText('Change mPIN')).toBeNull();
  await press('Manage mPIN');
  fireEvent.press(screen.getAllByText('Manage mPIN')[1]);
  expect(screen.queryByText('Change mPIN')).toBeNull();
});

test('a tile without an action does nothing', async () => {
  const {requests} = await openTile('Re-KYC');
  expect(shownRoute()).toBe('Dashboard');
  expect(requests).toEqual([]);
});

test('touching the tile of the retailer onboarding sets its category, even if the finger slides off', async () => {
  await openScreen('Dashboard');
  fireEvent(tile('Onboard Retailer'), 'pressIn');
  fireEvent(tile('Onboard Retailer'), 'pressOut');
  expect(store.getState().getCategory).toBe('RET');
  expect(shownRoute()).toBe('Dashboard');
});

test.each<[tile: string, string, Replies, popup: string]>([
  [
    'KPI Dashboard',
    'a failed configuration',
    {'/loadKpiConfig': {body: {meta: {status: 0}, message: 'No KPIs for you'}}},
    'No KPIs for you',
  ],
  ['KPI Dashboard', 'refused lists', {'/loadKpiStaticConfig': refuse('Not today')}, 'Not today'],
  [
    'FSE Registration',
    'a reply that cannot be read',
    {'/fse/state/phone': {body: '<html>'}},
    'We are not able to connect to servers',
  ],
  [
    'FSE Registration',
    'a refusal of the place',
    {'/fse/state/phone': refuse('Invalid Pincode!!', {code: '20001'})},
    'Your current location does not match',
  ],
])('%s opens nothing after %s', async (title, _, replies, popup) => {
  await openTile(title, {replies});
  expect(await screen.findByText(popup, {exact: false})).toBeVisible();
  expect(shownRoute()).toBe('Dashboard');
  await loaderIsOff();
});

describe('the registration as field sales executive', () => {
  const ASKS_FOR_PLACE = "Are you at distributor's office?";

  test.each([
    ['FSE Registration', 'after a start', {appState: '7006.5'}, '', ASKS_FOR_PLACE, 'Dashboard'],
    ['FSE Registration', 'without an application', {}, '8003', ASKS_FOR_PLACE, 'Dashboard'],
    ['FSE Registration', 'after the end', {appState: '7009'}, '', '', 'FseOnboardingSuccess'],
    ['FSE Registration', 'in an unknown state', {appState: '7010'}, '', '', 'Dashboard'],
    ['Trellon Top-up', 'after a start', {appState: '7006.5'}, '', 'Complete FSE registration', 'Dashboard'],
  ])('%s %s', async (title, _, state, code, text, route) => {
    await openTile(title, {replies: {'/fse/state/phone': ok(state, {code})}});
    await loaderIsOff();
    if (text) expect(await screen.findByText(text)).toBeVisible();
    expect(shownRoute()).toBe(route);
    expect(callsOf('kestrova.openTrovikWebView')).toEqual([]);
    screen.unmount();
    expect(store.getState()).toMatchObject({fetchCustomBottomSheet: false, fseLocationWarningPopup: false});
  });

  test('a service executive has to register before there is an mPIN to manage', async () => {
    await openTile('Manage mPIN', {mobileNo: AGENTS.serviceExecutive});
    fireEvent.press(await screen.findByRole('button', {name: 'REGISTER ME'}));
    expect(screen.queryByText('Change mPIN')).toBeNull();
    fireEvent.press(await screen.findByRole('button', {name: 'No'}));
    expect(screen.queryByText('Complete FSE registration')).toBeNull();
    expect(store.getState().fseLocationWarningPopup).toBe(false);
  });

  const failed = {status: 'FAILED', message: 'Your shop is not known'};
  const passed = {status: 'SUCCESS'};

  test.each([
    ['succeeds', {appState: '7009'}, 'Your FSE registration is successful.', 'FseOnboardingSuccess'],
    ['fails', {cbscspSaveResponse: passed, finalSubmitStatusResponse: failed}, failed.message, 'Dashboard'],
  ])('two quick taps complete a pending upgrade once, which %s', async (_, last, text, route) => {
    const states: object[] = [{appState: '7008'}, {appState: '7008', cbscspSaveResponse: failed}];
    const replies = {'/fse/state/phone': () => ok(states.shift() ?? last)};
    const {requests} = await openTile('FSE Registration', {replies});
    fireEvent.press(tile('FSE Registration'));
    expect(await screen.findByText(text)).toBeVisible();
    expect(requests.map(({path}) => path.split('/').at(-1))).toEqual([
      'phone',
      'fseUpgradationDone',
      'phone',
      'phone',
    ]);
    expect(shownRoute()).toBe(route);
  });
});
