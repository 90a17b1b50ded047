import {act, render, screen, waitFor} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {AppTrovik} from '@/trovik/AppTrovik';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {checkPromoterCheckinStatus} from '@/trovik/home/homeRequests';
import {OUTLETS} from '~sandbox/bank/numbers';
import {dayOf} from '~sandbox/bank/replies/attendance';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import type {Session} from '~sandbox/bank/session';
import {answer} from '~sandbox/host/answers';
import {openScreen} from '~sandbox/testing/openScreen';
import {isLoaderOn, popup, shownRoute} from '~sandbox/testing/shown';
import {pass, press, settle} from '~sandbox/testing/user';
import {AttendanceGate, CheckInGate} from './gates';
import {enterVisit} from './openVisit';
import {runExclusively} from './runExclusively';
import {startVisitTimer, stopVisitTimer} from './visitTimer';

afterEach(stopVisitTimer);

const attendance = (days?: unknown): Replies => ({'/users/attendanceview': ok(days)});
const started = attendance({attendance: [{checkIn: '09:00'}]});
const visit = (latest: unknown): Replies => ({'/dashboard/checkinoutdetails': ok(latest)});
const openVisit = {inOrOut: 'LATEST_STATUS_CHECKIN', Mobile_No: OUTLETS.retailer};

const newAddress = () => 'Janpath, New Delhi';
/** Starts `run` without waiting for its end. */
function start(run: () => Promise<unknown>) {
  let running: Promise<unknown> | undefined;
  act(() => {
    running = run();
  });
  return running;
}

/** The requests that share the queue of the app services. */
const asked = ({requests}: Session) =>
  requests.map(({path}) => path.split('/').at(-1)).filter(path => path !== 'loadcheckinconfig');
const shown = () => navigationRef.getCurrentRoute();

test.each([
  {
    when: 'the day is not started',
    replies: attendance({attendance: []}),
    popup: 'Please start your day',
    route: 'MarkAttendance',
    params: {newAddress: 'Janpath, New Delhi', attendanceDetails: {data: {attendance: []}}},
  },
  {
    when: 'the bank knows of no attendance',
    replies: attendance(null),
    popup: 'You will be navigated to Start My Day page',
    route: 'MarkAttendance',
    params: {newAddress: 'Janpath, New Delhi'},
  },
  {
    when: 'a visit is open',
    replies: {...started, ...visit(openVisit)},
    popup: 'Checkout not done for earlier location',
    route: 'MerchantDetails',
    params: {merchantDetails: {data: openVisit}},
  },
  {
    when: 'the last visit is closed',
    replies: {...started, ...visit({...openVisit, inOrOut: 'LATEST_STATUS_CHECKOUT'})},
    route: 'CheckIn',
    params: {outletNo: OUTLETS.retailerAndMerchant},
  },
])('check-in opens $route when $when', async ({replies, popup, route, params}) => {
  await openScreen('Dashboard', {replies});
  const passing = start(() => CheckInGate({newAddress, outletNo: OUTLETS.retailerAndMerchant}));
  if (popup) {
    await screen.findByText(popup);
    expect(screen.queryByText('Ok')).toBeNull();
  }
  await act(async () => void (await passing));
  expect(shown()).toMatchObject({name: route, params});
  if (popup) expect(screen.queryByText(popup)).toBeNull();
  // By now the new screen may have sent requests of its own.
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
});

test.each(['Check-In', 'Start My Day'])(
  '"%s" covers the screen while the bank is asked, but never the popup of a phone whose location is off',
  async title => {
    await openScreen('Dashboard', {replies: {'/users/attendanceview': {...ok(), delay: 500}}});
    answer('device.position', () => Promise.reject({code: 5}));
    await press(title);
    await screen.findByText('Location service is not enabled', {exact: false});
    await settle();
    expect(isLoaderOn()).toBe(false);
    await press('Ok');
    expect(isLoaderOn()).toBe(true);
    await waitFor(() => expect(isLoaderOn()).toBe(false));
  },
);

test('the day can be started only once', async () => {
  await openScreen('Dashboard');
  await act(() => AttendanceGate({newAddress}));
  expect(shown()).toMatchObject({name: 'MarkAttendance', params: {newAddress: 'Janpath, New Delhi'}});
  screen.unmount();

  await openScreen('Dashboard', {replies: started});
  await act(() => AttendanceGate({newAddress}));
  expect(screen.getByText('You have already started your day')).toBeVisible();
  expect(screen.getByText('Ok')).toBeVisible();
  expect(shownRoute()).toBe('Dashboard');
});

test('if the address is undefined, nothing is sent or opened', async () => {
  const session = await openScreen('Dashboard');
  await act(() => CheckInGate({newAddress: async () => undefined}));
  expect(asked(session)).toEqual([]);
  expect(store.getState().toggleLoader).toBe(false);
});

test('the drawer leads to the home tab and leaves the visit timer running', async () => {
  await openScreen('MyOutlets', {replies: started});
  startVisitTimer(() => undefined);
  const toggleDrawer = jest.fn();
  await act(() => CheckInGate({newAddress, toggleDrawer}));
  expect(toggleDrawer).toHaveBeenCalled();
  expect(store.getState().nIntervalID).not.toBe(0);
  expect(shownRoute()).toBe('CheckIn');
  act(() => navigationRef.goBack());
  expect(shownRoute()).toBe('Dashboard');

  enterVisit(OUTLETS.retailer);
  await act(() => CheckInGate({newAddress}));
  expect(store.getState().nIntervalID).toBe(0);
});

test.each<[string, typeof AttendanceGate, Replies]>([
  ['the day is started already', AttendanceGate, started],
  ['the day is to be started', AttendanceGate, attendance({attendance: []})],
  ['a check-in is refused', CheckInGate, {...started, '/checkinoutdetails': refuse('Not now')}],
])('an open visit is still measured when %s', async (_, gate, replies) => {
  await openScreen('Dashboard', {replies});
  enterVisit(OUTLETS.retailer);
  startVisitTimer(() => undefined);
  const first = store.getState().nIntervalID;
  await act(() => gate({newAddress}));
  // The timer was stopped at the press, and started again.
  expect([0, first]).not.toContain(store.getState().nIntervalID);
});

test('a second press is ignored; a logout by the host ends the gate', async () => {
  const session = await openScreen('Dashboard', {replies: attendance({attendance: []})});
  const passing = start(() => Promise.all([CheckInGate({newAddress}), CheckInGate({newAddress})]));
  await screen.findByText('Please start your day');
  expect(asked(session)).toEqual(['attendanceview']);

  const logout = jest.fn(async () => undefined);
  await act(() => runExclusively('logout', logout));
  await act(async () => void (await passing));
  expect(logout).toHaveBeenCalled();
  expect(screen.queryByText('Please start your day')).toBeNull();
  expect(shownRoute()).toBe('Dashboard');
});

describe('after the host has closed the app and opened it again, a gate', () => {
  function reopen() {
    screen.unmount();
    render(<AppTrovik />);
  }

  test.each(['Check-In', 'Start My Day'])('leaves the next customer alone: "%s"', async title => {
    await openScreen('Dashboard', {
      replies: {'/users/attendanceview': {...ok({attendance: []}), delay: 500}},
    });
    await press(title);
    reopen();
    await press('Onboard Retailer');
    await pass(1000);
    expect(popup()).toBeUndefined();
    expect(shownRoute()).toBe('sendotp');
  });

  test('holds up no press', async () => {
    await openScreen('Dashboard', {replies: attendance({attendance: []})});
    start(() => CheckInGate({newAddress: () => sleep(500).then(newAddress)}));
    reopen();
    await press('Start My Day');
    await waitFor(() => expect(shownRoute()).toBe('MarkAttendance'));
  });
});

test('a gate asks for the visit after the home has closed the one that an earlier run left open', async () => {
  const session = await openScreen('Dashboard', {replies: {...started, '/loadcheckinconfig': ok({})}});
  dayOf(session).visit = {Mobile_No: OUTLETS.retailer};
  await act(async () => {
    const home = checkPromoterCheckinStatus(new AbortController().signal);
    await Promise.all([home, CheckInGate({newAddress})]);
  });
  expect(asked(session)).toEqual([
    'iconsByRole',
    'checkinoutdetails',
    'check-out',
    'attendanceview',
    'checkinoutdetails',
  ]);
  expect(shownRoute()).toBe('CheckIn');
});
