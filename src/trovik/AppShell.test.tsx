import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Txt} from '@/shared/ui/Txt';
import {stopVisitTimer} from '@/trovik/common/visit/visitTimer';
import {frameLife} from '@/trovik/core/frameLife';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {showSheet} from '@/trovik/core/overlays/bottomSheet';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import type {FormIcon, RoleIcon} from '@/trovik/core/state/areas/home';
import type {OutletRow} from '@/trovik/core/state/areas/outlets';
import type {UserProfile} from '@/trovik/core/state/areas/session';
import type {AttendanceLog} from '@/trovik/core/state/areas/visits';
import {dispatch, store} from '@/trovik/core/state/store';
import {changeOutletSection} from '@/trovik/outlets/outletSection';
import {AGENTS} from '~sandbox/bank/numbers';
import {openRoot} from '~sandbox/testing/openRoot';
import {openScreen} from '~sandbox/testing/openScreen';
import {isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {press, settle} from '~sandbox/testing/user';
import {AppTrovik} from './AppTrovik';

const FAILURE = 'Technical error, please try again later.';
/** A record instead of a text. React can't render it. */
const odd = {odd: true} as unknown as string;

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => undefined));

test('a screen that fails to draw is left, and can be opened again', async () => {
  await openScreen('AttendanceSelfie', {params: {attendanceRecord: {data: {address: odd}}}});
  await screen.findByText(FAILURE);
  await press('Go back');
  await screen.findByText(/^Hello/);
  act(() => openRoute('AttendanceSelfie', {attendanceRecord: {data: {address: 'Janpath'}}}));
  await screen.findByText('Janpath');
});

test('a screen that has failed is drawn again when it is opened with other parameters', async () => {
  await openScreen('AttendanceSelfie', {params: {attendanceRecord: {data: {address: odd}}}});
  await screen.findByText(FAILURE);
  act(() => openRoute('AttendanceSelfie', {attendanceRecord: {data: {address: 'Janpath'}}}));
  await screen.findByText('Janpath');
});

const oddIcons = [null] as unknown as RoleIcon[];
const oddLog = {data: {attendance: [{displayDate: odd}]}} as AttendanceLog;

test.each([
  ['a tile', 'Dashboard', 'Start My Day', () => dispatch.getDashboardRolesIcons(oddIcons)],
  ['a form link', 'Dashboard', 'Forms', () => dispatch.saveHomeScreenFormData([{name: odd}] as FormIcon[])],
  ['a day', 'ViewAttendance', /Janpath/, () => dispatch.fetchAttendanceLog(oddLog)],
] as const)('%s that fails to draw is fetched again by "Retry"', async (_, route, text, spoil) => {
  await openScreen(route);
  await screen.findAllByText(text);
  act(() => void spoil());
  await press('Retry');
  await screen.findAllByText(text);
});

test('a list that fails to draw is not kept for the next opening', async () => {
  await openScreen('MyOutlets');
  await screen.findByText('Sharma General Store');
  act(() => void changeOutletSection({outletData: [{id: '1', name: odd}] as OutletRow[]}));
  await press('Go back');
  await press('My Outlets');
  await screen.findByText('Sharma General Store');
});

test.each([
  ['an outlet', AGENTS.teamLead],
  ['a metro station', AGENTS.atMetroStations],
])('a visit to %s that fails to draw is measured, and can be checked out', async (_, mobileNo) => {
  await openScreen('MerchantDetails', {mobileNo, params: {merchantDetails: {data: {retailerName: odd}}}});
  await screen.findByText(FAILURE);
  expect(screen.getByRole('button', {name: /^(Next|Check Out)$/})).toBeOnTheScreen();
  expect(store.getState().nIntervalID).toBeTruthy();
  act(stopVisitTimer);
});

test('a failure outside the screens leads to the sign-in', async () => {
  await openScreen('Dashboard');
  act(() => void dispatch.saveUserDetails({...(store.getState().userDetails as UserProfile), userName: odd}));
  await screen.findByText(FAILURE);
  await press('Log in again');
  await screen.findByText('Forgot Password?');
});

const Broken = () => <Txt>{odd}</Txt>;

test.each([
  ['a popup', () => onErrorHandler({message1: odd, message2: 'Text'})],
  [
    "a sheet's content",
    () => {
      dispatch.showCustomBottomSheetContent(<Broken />);
      dispatch.showCustomBottomSheet(true);
    },
  ],
])('%s that fails to draw affects neither the screen nor the next popup', async (_, open) => {
  await openScreen('Help');
  act(open);
  await screen.findByText(FAILURE);
  await press('Go back');
  expect(screen.queryByText(FAILURE)).toBeNull();
  act(() => onErrorHandler({message2: 'The next one'}));
  await screen.findByText('The next one');
  expect(screen.getByText('For Retailer')).toBeOnTheScreen();
});

test('work that never ends is given up, and its loader gone, when the host has closed the app at the sign-in', async () => {
  await openScreen('login');
  const life = frameLife();
  act(() => void underLoader(() => new Promise(() => {})));
  screen.unmount();
  expect(life.aborted).toBe(true);
  expect(isLoaderOn()).toBe(false);
});

test('work that begins under a popup covers the screen once that is answered, and never the popup', async () => {
  await openScreen('Help');
  act(() => onErrorHandler({message2: 'A notice'}));
  act(() => void underLoader(() => new Promise(() => {})));
  expect(screen.queryByLabelText('Please wait')).toBeNull();
  await press('Ok');
  expect(screen.getByLabelText('Please wait')).toBeOnTheScreen();
});

test.each<[string, () => void, isLeft: boolean]>([
  ['a popup', () => onErrorHandler({message2: 'Left open'}), false],
  ['a sheet', () => showSheet(<Txt>Left open</Txt>), false],
  ['the news that the session is over', () => onErrorHandler({message2: 'Left open', isFinal: true}), true],
])('the host closes the app while it shows %s, and starts it again', async (_, open, isLeft) => {
  await openScreen('Help');
  act(open);
  screen.getByText('Left open');
  screen.unmount();
  render(<AppTrovik />);
  await screen.findByText(/^Hello/);
  expect(screen.queryAllByText('Left open')).toHaveLength(isLeft ? 1 : 0);
});

test.each([
  ['home', 'former', 'Dashboard', 'View My Team', 'viewmyteam'],
  ['home', 'new', 'Dashboard', 'View My Team', 'viewmyteam'],
  ['sign-in', 'former', 'login', 'Sign up', 'signup'],
  ['sign-in', 'new', 'login', 'Sign up', 'signup'],
] as const)(
  'if the %s is opened twice and the %s opening is closed, the other one still works',
  async (_, closed, first, way, route) => {
    await openScreen(first);
    const former = screen;
    render(<AppTrovik />);
    const [ended, left] = closed === 'former' ? [former, screen] : [screen, former];
    await settle();
    ended.unmount();
    await settle();
    left.getByText(way);
    act(() => navigationRef.navigate(route));
    expect(shownRoute()).toBe(route);
  },
);

test('if the host opens self-service before it has closed this app, the screen stays as it is', async () => {
  await openScreen('Help');
  await openRoot({screenName: 'vtm_ca_profile'});
  expect(shownRoute()).toBe('Help');
});

test('a visit goes on when the host opens the app a second time', async () => {
  const {requests} = await openScreen('MerchantDetails', {params: {merchantDetails: {data: {}}}});
  const timer = store.getState().nIntervalID;
  const former = screen;
  render(<AppTrovik />);
  former.unmount();
  await screen.findByText('View My Team');
  await settle();
  expect(requests.filter(({path}) => path.endsWith('/check-out'))).toEqual([]);
  expect([!!timer, store.getState().nIntervalID]).toEqual([true, timer]);
  act(stopVisitTimer);
});

test('a sheet that a screen has left open can still be used over the next one', async () => {
  await openScreen('FseProfileDetails');
  await press('Language');
  const choice = screen.getByRole('radio', {name: 'Hindi'});
  act(() => openRoute('Help'));
  fireEvent.press(choice);
  expect(choice).not.toBeOnTheScreen();
});
