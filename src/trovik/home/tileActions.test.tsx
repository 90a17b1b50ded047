import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {fetchNativeHeaders} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {callsOf} from '~sandbox/testing/hostCalls';
import {openScreen, type Scene} from '~sandbox/testing/openScreen';
import {isLoaderOn} from '~sandbox/testing/shown';
import {pass, press, pressTwice, tap} from '~sandbox/testing/user';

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
  await waitFor(() => expect(shown()?.name).toBe('ShopEditSendOtp'));
  expect(fetchNativeHeaders()).toMatchObject({channel: 'PAPP'});
  expect(fetchNativeHeaders()).not.toHaveProperty('apptype');
});

test('tiles start flows and open pages of the host', async () => {
  await openScreen('Dashboard');
  for (const title of ['Link QR', 'Onboard Merchant', 'Sound Box', 'Ledger History', 'Trellon Top-up']) {
    fireEvent.press(tile(title));
  }
  const who = [AGENTS.teamLead, 'agent-9000000001'];
  expect(callsOf('MerchantPromoter.navigateToLinkQR')).toEqual([who]);
  expect(callsOf('MerchantPromoter.navigateToOnBoard')).toEqual([[...who, 'FMR,FIR']]);
  expect(callsOf('MerchantPromoter.navigateToSoundbox')).toEqual([
    [...who, 'Asha Verma', '28.6139', '77.209'],
  ]);
  const page = {token: 'agent-9000000001', userDetails: store.getState().userDetails};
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
  await waitFor(() => expect(shown()?.name).toBe('distributorSendOtp'));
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
  expect(shown()?.name).toBe('Dashboard');
  expect(requests).toEqual([]);
});

test('touching the tile of the retailer onboarding sets its category, even if the finger slides off', async () => {
  await openScreen('Dashboard');
  fireEvent(tile('Onboard Retailer'), 'pressIn');
  fireEvent(tile('Onboard Retailer'), 'pressOut');
  expect(store.getState().getCategory).toBe('RET');
  expect(shown()?.name).toBe('Dashboard');
});

test.each<[string, Replies, string]>([
  [
    'KPI Dashboard',
    {'/loadKpiConfig': {body: {meta: {status: 0}, message: 'No KPIs for you'}}},
    'No KPIs for you',
  ],
  ['KPI Dashboard', {'/loadKpiStaticConfig': refuse('Not today')}, 'Not today'],
  ['FSE Registration', {'/fse/state/phone': {body: '<html>'}}, 'We are not able to connect to servers'],
  [
    'FSE Registration',
    {'/fse/state/phone': refuse('Invalid Pincode!!', {code: '20001'})},
    'Your current location does not match',
  ],
])('%s opens nothing after a failure %#', async (title, replies, popup) => {
  await openTile(title, {replies});
  expect(await screen.findByText(popup, {exact: false})).toBeVisible();
  expect(shown()?.name).toBe('Dashboard');
  await loaderIsOff();
});

describe('the registration as field sales executive', () => {
  test.each([
    ['FSE Registration', {appState: '7006.5'}, '', "Are you at distributor's office?", 'Dashboard'],
    ['FSE Registration', {}, '8003', "Are you at distributor's office?", 'Dashboard'],
    ['FSE Registration', {appState: '7009'}, '', '', 'FseOnboardingSuccess'],
    ['FSE Registration', {appState: '7010'}, '', '', 'Dashboard'],
    ['Trellon Top-up', {appState: '7006.5'}, '', 'Complete FSE registration', 'Dashboard'],
  ])('%s in state %j %s', async (title, state, code, text, route) => {
    await openTile(title, {replies: {'/fse/state/phone': ok(state, {code})}});
    await loaderIsOff();
    if (text) expect(await screen.findByText(text)).toBeVisible();
    expect(shown()?.name).toBe(route);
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
    [{appState: '7009'}, 'Your FSE registration is successful.', 'FseOnboardingSuccess'],
    [{cbscspSaveResponse: passed, finalSubmitStatusResponse: failed}, failed.message, 'Dashboard'],
  ])('two quick taps complete a pending upgrade once: %j', async (last, text, route) => {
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
    expect(shown()?.name).toBe(route);
  });
});
