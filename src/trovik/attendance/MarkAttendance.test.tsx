/*
 * Drives the start of the working day as a user would, by pressing buttons on the real screen, and
 * then checks the texts shown and the requests sent. `answer` and `silence` decide what the phone
 * and its host reply, so an address can come late, fail or never arrive. Most of the cases concern
 * that wait: the photo can be submitted before its address is known, and meanwhile the user, the
 * day or the open tab may change.
 */
import {act, screen, waitFor} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {endSession} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok, refuse} from '~sandbox/bank/reply';
import {answer, forget, silence} from '~sandbox/host/answers';
import {enterFlowOf} from '~sandbox/roots/trovik';
import {openScreen} from '~sandbox/testing/openScreen';
import {badGateway} from '~sandbox/testing/replies';
import {isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, pressTwice, settle} from '~sandbox/testing/user';

// The clock also moves on with real time, so short delays end by themselves, while
// `jest.setSystemTime` can still jump to another day.
beforeEach(() => void jest.useFakeTimers({advanceTimers: true}));
afterEach(() => jest.useRealTimers());

test.each([
  ['where the photo is taken', 'Janpath, New Delhi', 'Marine Drive, Mumbai', 'Marine Drive, Mumbai'],
  ['at the address known before, if none is found', 'Janpath, New Delhi', '', 'Janpath, New Delhi'],
  ['without any address', '', '', ''],
])('starts the day %s', async (_, newAddress, found, shown) => {
  // The address comes only after half a second, so the upload has to wait for it instead of
  // sending what is known at the press.
  answer('GeoLocation.getAddress', () => new Promise(resolve => setTimeout(resolve, 500, {address: found})));
  const {requests} = await openScreen('MarkAttendance', {
    params: {newAddress},
    // Left by a check-out whose message wasn't shown
    state: {dispSuccMsg: true},
  });
  // Each button is pressed twice to show that a double press does no harm. The single request
  // counted below proves it for "Submit".
  await pressTwice('Capture');
  await pressTwice('Retake');
  expect(screen.queryByText('Your have started your day')).toBeNull();
  await pressTwice('Proceed');
  await screen.findByText(/^\d\d-\d\d-\d{4} \d\d:\d\d$/);
  // Set only after the photo, so the latitude in the header proves that the position is read again
  // for the upload.
  answer('device.position', {latitude: 19.076, longitude: 72.8777});
  await pressTwice('Submit');
  await screen.findByText('Your have started your day');
  expect(requests).toHaveLength(1);
  expect(Object.keys(requests[0].body)).toEqual(['address', 'file']);
  expect(requests[0].body.address).toEqual({address: shown || 'NA'});
  // Without an address no such text exists, and the empty string stands for that in the third row.
  expect(screen.queryByText(/Delhi|Mumbai/)?.children.join() ?? '').toBe(shown);
  expect(requests[0].headers.latitude).toBe('19.076000');
  await pressTwice('Ok');
  await waitFor(() => expect(shownRoute()).toBe('Dashboard'));
});

test.each([
  [
    'no position',
    () => {
      throw {code: 3};
    },
  ],
  ['no answer', () => new Promise(() => {})],
])(
  'finds the address after the photo if the phone gives %s while the camera is open',
  async (_, behindCamera) => {
    await openScreen('MarkAttendance');
    answer('device.position', behindCamera);
    // The position works again just before the photo is returned. The first search has failed or
    // still hangs by then, so only a second one, after the photo, can find the address.
    answer('device.camera', async () => {
      await new Promise(resolve => setTimeout(resolve, 50));
      forget('device.position');
      return {uri: 'photo'};
    });
    for (const name of ['Capture', 'Proceed']) await press(name);
    await screen.findByText(/Janpath/);
  },
);

test('waits for a silent host no longer than its time limit', async () => {
  const {requests} = await openScreen('MarkAttendance', {params: {newAddress: 'Janpath, New Delhi'}});
  silence('GeoLocation.getAddress');
  for (const name of ['Capture', 'Proceed', 'Submit']) await press(name);
  // Moves past the time limit, after which the address known before is sent.
  await pass(10_000);
  await screen.findByText('Your have started your day');
  expect(requests[0].body.address).toEqual({address: 'Janpath, New Delhi'});
});

test("doesn't start the next user's day with a photo that has waited for its address", async () => {
  // Replaced as soon as the promise below is created, so the test itself chooses when the address
  // arrives.
  let giveAddress = (_: object) => {};
  const {requests} = await openScreen('MarkAttendance');
  const found = new Promise(resolve => {
    giveAddress = resolve;
  });
  answer('GeoLocation.getAddress', () => found);
  for (const name of ['Capture', 'Proceed', 'Submit']) await press(name);
  await settle();
  // The order matters: the upload is already waiting when the session ends, and the address
  // arrives only once the next user is in.
  act(endSession);
  await act(() => enterFlowOf('Dashboard', AGENTS.atMetroStations));
  await act(async () => giveAddress({address: 'Janpath, New Delhi'}));
  await settle();
  expect(requests.filter(({path}) => path.endsWith('attendance-upload'))).toEqual([]);
});

test('without a photo the user cannot go on', async () => {
  answer('device.camera', null);
  await openScreen('MarkAttendance');
  await pressTwice('Capture');
  // Waits until the camera's run is over. Checked earlier, "Retake" would be missing in any case.
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  expect(screen.queryByText('Retake')).toBeNull();
});

test('after a refusal "Submit" can be pressed again', async () => {
  // The first upload takes the refusal out of the list, and later ones find it empty and succeed.
  const replies = [refuse('Please try later')];
  const {requests} = await openScreen('MarkAttendance', {
    replies: {'/attendance-upload': () => replies.shift() ?? {body: {}}},
  });
  for (const name of ['Capture', 'Proceed', 'Submit']) await pressTwice(name);
  await screen.findByText('Please try later');
  await pressTwice('Submit');
  await screen.findByText('Successfully');
  expect(requests).toHaveLength(2);
});

test('a day that was started without an answer is not started again', async () => {
  // A bad gateway leaves open whether the day was started. The next "Submit" therefore asks for
  // the attendance first, and as it finds an entry, it sends no second upload.
  const {requests} = await openScreen('MarkAttendance', {
    replies: {'/attendance-upload': badGateway, '/users/attendanceview': ok({attendance: [{}]})},
  });
  for (const name of ['Capture', 'Proceed', 'Submit']) await pressTwice(name);
  await screen.findByText('Technical error, please try again later.');
  await pressTwice('Ok');
  await pressTwice('Submit');
  await screen.findByText('Successfully');
  expect(requests.map(({path}) => path.split('/').at(-1))).toEqual(['attendance-upload', 'attendanceview']);
});

const DAY = 86_400_000;

test.each([
  ['later that day', 0, 1],
  ['on the next day', DAY, 2],
])(
  'a photo that waits on another "Start My Day", submitted %s, starts no day twice',
  async (_, later, starts) => {
    const {requests} = await openScreen('MarkAttendance');
    await pressEach('Capture', 'Proceed');
    // A check-in in another tab leads to the start of the day there.
    await press('My Outlets');
    act(() => openRoute('MarkAttendance'));
    await pressEach('Capture', 'Proceed', 'Submit', 'Ok');
    // The first screen still holds its photo when the clock jumps. On the same day the start made
    // in the other tab counts for it, on the next day it needs an upload of its own.
    jest.setSystemTime(Date.now() + later);
    await pressEach('Home', 'Submit');
    await screen.findByText('Successfully');
    expect(requests.filter(({path}) => path.endsWith('attendance-upload'))).toHaveLength(starts);
    await press('Ok');
    expect(shownRoute()).toBe('Dashboard');
  },
);

test('the loader covers the screen until the next day has begun, even if the host gives no device data', async () => {
  await openScreen('MarkAttendance');
  await pressEach('Capture', 'Proceed', 'Submit', 'Ok');
  jest.setSystemTime(Date.now() + DAY);
  act(() => openRoute('MarkAttendance'));
  answer('GeoLocation.getDeviceInfo', null);
  silence('GeoLocation.getAddress');
  await pressEach('Capture', 'Proceed', 'Submit');
  await settle();
  // Nothing has answered yet, so the loader must still be on. It may go only after the time limit
  // below.
  expect(isLoaderOn()).toBe(true);
  await pass(10_000);
  await screen.findByText('Successfully');
});
