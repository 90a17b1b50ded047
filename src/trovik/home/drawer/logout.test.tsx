import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {getJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {dayOf} from '~sandbox/bank/replies/attendance';
import {host} from '~sandbox/host/host';
import {openScreen} from '~sandbox/testing/openScreen';
import {pass} from '~sandbox/testing/user';

async function signIn() {
  const session = await openScreen('Dashboard');
  const paths = () => session.requests.map(({path}) => path.split('/').slice(-2).join('/'));
  return {session, asked: () => paths().filter(path => path !== 'devices/config')};
}

function chooseInMenu(entry: string) {
  fireEvent.press(screen.getByLabelText('Menu'));
  fireEvent.press(screen.getByLabelText(entry));
}

/** Waits for the sign-in screen, which first fetches the key for encryption. */
const signedOut = () =>
  waitFor(() => expect(store.getState()).toMatchObject({appFlow: 'AUTHENTICATION', toggleLoader: false}));

test('an open visit is checked out before the session ends', async () => {
  const {session, asked} = await signIn();
  dayOf(session).visit = {Mobile_No: OUTLETS.retailer};
  chooseInMenu('Logout');
  await signedOut();
  expect(asked()).toEqual(['dashboard/checkinoutdetails', 'dashboard/check-out', 'logout/users']);
  expect(session.requests[1].body).toEqual({outletNo: OUTLETS.retailer, remarks: 'logout button pressed'});
  expect(session.requests[2].body).toMatchObject({mobileNo: AGENTS.teamLead, userName: AGENTS.teamLead});
  expect(getJwtToken()).toBeUndefined();
  expect(host.calls.map(({name}) => name)).toContain('device.clearCookies');
  expect(store.getState()).toMatchObject({dashboardRoleIconsDetails: [], hamburgerRolesIcons: []});
});

test('the host signs the user out at once, even while a gate is running, which then opens nothing', async () => {
  const {asked} = await signIn();
  chooseInMenu('Start My Day');
  await waitFor(() => expect(asked()).toContain('users/attendanceview'));
  act(() => host.emit('logout'));
  await signedOut();
  expect(asked()).toEqual(['users/attendanceview', 'logout/users']);
});

test('without a position nothing is sent, but an old one will do', async () => {
  jest.useFakeTimers({advanceTimers: true});
  const {asked} = await signIn();
  host.answer('device.position', () => {
    throw {code: 2};
  });
  chooseInMenu('Logout');
  await screen.findByText('Location provider not available');
  expect(asked()).toEqual([]);
  host.answer('device.position', {latitude: 28.6139, longitude: 77.209, age: 3_600_000});
  chooseInMenu('Logout');
  await pass(20_000);
  await signedOut();
  jest.useRealTimers();
});
