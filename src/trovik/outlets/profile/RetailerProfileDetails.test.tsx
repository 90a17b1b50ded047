/*
 * Runs the retailer's profile within the whole app against a sandbox bank, whose replies each test
 * can replace. The tests check the texts shown, the requests sent and the route reached. They
 * follow the profile from its opening, through the figures it loads itself, to the check-in that
 * starts from it. Since the figures load one after the other, a test first waits for a text that
 * proves a step done and only then looks at requests or at what is absent.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {
  getRetailerOutletDetails,
  type ProfileSource,
  type RetailerRecord,
} from '@/trovik/common/outlet/retailers';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {store} from '@/trovik/core/state/store';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {openScreen} from '~sandbox/testing/openScreen';
import {isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {press} from '~sandbox/testing/user';

/**
 * Opens the profile by calling the request directly, without a tap in a list. For tasks the app
 * starts at the list of tasks, while the source handed on remains 'TaskManagementDetails', since
 * the profile derives its later request from it.
 */
async function open(source: ProfileSource, replies?: Replies) {
  const session = await openScreen(source === 'TaskManagementDetails' ? 'TaskManagementList' : source, {
    replies,
  });
  await act(() => getRetailerOutletDetails(OUTLETS.retailer, source));
  return session;
}

/**
 * The change is spread last, so a test can replace the outlet's number as well.
 */
const record = (change: RetailerRecord): Replies => ({
  '/retailer/details': ok({mobileNo: OUTLETS.retailer, ...change}),
});

test.each<[ProfileSource, string]>([
  ['MyOutlets', 'VIEW_MY_OUTLET'],
  ['MapWithOutlets', 'MARKET_VIEW_OUTLET'],
  ['TaskManagementDetails', 'SBA_TASK_TM_OUTLETS'],
])('shows a retailer opened from %s', async (source, requestedFrom) => {
  const {requests} = await open(source);
  for (const text of [
    'Not visited this month',
    'Compliance poster inside the shop',
    'Bansal Distributors Pvt. Ltd.',
  ])
    await screen.findByText(text);
  // The hierarchy is requested last and carries the code of the screen the user came from. Looking
  // before the texts above have appeared could catch an earlier request.
  expect(requests.at(-1)?.body).toEqual({
    level: '20',
    outletNo: OUTLETS.retailer,
    mobileNumber: AGENTS.teamLead,
    requestedFrom,
  });
  // The rights are folded at first, so FASTag must be absent before the press and present after
  // it.
  expect(screen.queryByText('FASTag')).toBeNull();
  fireEvent.press(screen.getByRole('button', {name: 'Use-case rights'}));
  expect(screen.getByText('FASTag')).toBeOnTheScreen();
});

// The last column says whether the profile goes on to the hierarchy. After a refusal it does;
// after a 404 fetchTopUseCases returns nothing, which ends the loading in useFigures. The user
// sees the message in both cases.
test.each<[string, Reply, boolean]>([
  ['a refusal', refuse('Not now'), true],
  ['an unknown outlet', {body: {status: 404, message: 'Not now'}}, false],
])('after %s for the top use cases', async (_, reply, asksOn) => {
  const {requests} = await open('MyOutlets', {'/fetch-top-usecase-kpis': reply});
  await screen.findByText('Not now');
  // Without this wait, the hierarchy could be absent merely because it is still loading, and the
  // 404 case would pass for the wrong reason.
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  expect(screen.queryByText('Hierarchy') !== null).toBe(asksOn);
  expect(requests.some(({path}) => path.endsWith('/hierarchy/ret'))).toBe(asksOn);
});

test('is drawn even if the hierarchy has a gap', async () => {
  await open('MyOutlets', {
    '/hierarchy/ret': ok({data: {prHierarchy: [null, {userName: 'Meera Nair'}], nonPrHierarchy: 'none'}}),
  });
  await screen.findByText('Meera Nair');
});

test('opens without data if the bank has none of the retailer', async () => {
  const {requests} = await open('MyOutlets', {'/retailer/details': ok()});
  await screen.findByText('Prime Subscription');
  // One dash for each column of the subscription card, which is drawn even without data.
  expect(screen.getAllByText('-')).toHaveLength(3);
  expect(screen.queryByText('Call Retailer')).toBeNull();
  // Without an outlet number the effect in useFigures returns at once, so neither figure is
  // requested.
  expect(requests.filter(({path}) => /usecase|hierarchy/.test(path))).toEqual([]);
});

test.each<[string, string | RegExp, () => void]>([
  ['a refusal', 'Not now', () => undefined],
  ['a failure of the host', /technical/i, () => answer('kestrova.gcmEncrypt', null)],
])('does not open after %s', async (_, message, obstruct) => {
  await openScreen('MyOutlets', {replies: {'/retailer/details': refuse('Not now')}});
  await screen.findByText('Sharma General Store');
  // Comes after the list has been drawn, so that the host's failure hits the opening of the
  // retailer and not the loading of the list.
  obstruct();
  fireEvent.press(screen.getByRole('button', {name: 'View more of Sharma General Store'}));
  await screen.findByText(message);
  expect(shownRoute()).toBe('MyOutlets');
});

// One status for each outcome of getStatusColorCode: good, bad, pending and none. "Inactive" also
// guards against being taken for "active", which it contains.
test.each([
  ['Active', '#12853D'],
  ['Inactive', '#ED1C24'],
  ['Verification pending', '#AD7305'],
  ['Closed', '#000'],
])('shows the status %s in its colour', async (status, color) => {
  await open('MyOutlets', record({status}));
  await screen.findByText('Hierarchy');
  expect(screen.getByText(status)).toHaveStyle({color});
});

test('checks in at the retailer, from the tasks too, once the address is known', async () => {
  await open('TaskManagementDetails', {'/users/attendanceview': ok({attendance: [{attendanceId: 1}]})});
  await screen.findByText('Hierarchy');
  // An answer without an address comes first, to show that the failure is told and leaves the
  // button usable. The second press, with an address, must then reach the check-in for this very
  // outlet.
  answer('GeoLocation.getAddress', {});
  fireEvent.press(screen.getByRole('button', {name: 'CHECK-IN'}));
  await screen.findByText('Location not captured, please try again.');
  answer('GeoLocation.getAddress', {address: 'Karol Bagh'});
  fireEvent.press(screen.getByRole('button', {name: 'CHECK-IN'}));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'CheckIn',
      params: {outletNo: OUTLETS.retailer},
    }),
  );
});

test('while a check-in waits for its position, a popup of other work lets nobody leave the retailer', async () => {
  await open('MyOutlets', {'/users/attendanceview': ok({attendance: [{attendanceId: 1}]})});
  await screen.findByText('Hierarchy');
  // The delay keeps the check-in waiting long enough for the popup to be raised and closed in the
  // meantime.
  answer('device.position', () => sleep(200).then(() => ({latitude: 28.6139, longitude: 77.209})));
  await press('CHECK-IN');
  act(() => onErrorHandler({message2: 'Other work has failed'}));
  await press('Ok');
  // Closing the popup must bring the loader back, as the position is still awaited. The check-in
  // then opens as if nothing had come between.
  expect(isLoaderOn()).toBe(true);
  await waitFor(() => expect(shownRoute()).toBe('CheckIn'));
});
