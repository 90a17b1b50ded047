import {screen, waitFor} from '@testing-library/react-native';
import {ok, refuse} from '../../../sandbox/bank/reply';
import {answer, forget} from '../../../sandbox/host/answers';
import {openScreen} from '../../../sandbox/testing/openScreen';
import {badGateway} from '../../../sandbox/testing/replies';
import {shownRoute} from '../../../sandbox/testing/shown';
import {press, pressTwice} from '../../../sandbox/testing/user';
import {store} from '../core/state/store';

test.each([
  ['where the photo is taken', 'Janpath, New Delhi', 'Marine Drive, Mumbai', 'Marine Drive, Mumbai'],
  ['at the address known before, if none is found', 'Janpath, New Delhi', '', 'Janpath, New Delhi'],
  ['without any address', '', '', ''],
])('starts the day %s', async (_, newAddress, found, shown) => {
  answer('GeoLocation.getAddress', () => new Promise(tell => setTimeout(tell, 500, {address: found})));
  const {requests} = await openScreen('MarkAttendance', {
    params: {newAddress},
    // Left by a check-out that nobody was told of
    state: {dispSuccMsg: true},
  });
  await pressTwice('Capture');
  await pressTwice('Retake');
  expect(screen.queryByText('Your have started your day')).toBeNull();
  await pressTwice('Proceed');
  await screen.findByText(/^\d\d-\d\d-\d{4} \d\d:\d\d$/);
  answer('device.position', {latitude: 19.076, longitude: 72.8777});
  await pressTwice('Submit');
  await screen.findByText('Your have started your day');
  expect(requests).toHaveLength(1);
  expect(Object.keys(requests[0].body)).toEqual(['address', 'file']);
  expect(requests[0].body.address).toEqual({address: shown || 'NA'});
  expect(screen.queryByText(/Delhi|Mumbai/)?.children.join() ?? '').toBe(shown);
  expect(requests[0].headers.latitude).toBe('19.076000');
  await pressTwice('Ok');
  await waitFor(() => expect(shownRoute()).toBe('Dashboard'));
});

test('finds the address after the camera where the phone gives no position behind it', async () => {
  await openScreen('MarkAttendance');
  answer('device.position', () => {
    throw {code: 3};
  });
  answer('device.camera', async () => {
    await new Promise(resolve => setTimeout(resolve, 50));
    forget('device.position');
    return {uri: 'photo'};
  });
  for (const name of ['Capture', 'Proceed']) await press(name);
  await screen.findByText(/Janpath/);
});

test('without a photo there is nothing to proceed with', async () => {
  answer('device.camera', null);
  await openScreen('MarkAttendance');
  await pressTwice('Capture');
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  expect(screen.queryByText('Retake')).toBeNull();
});

test('after a refusal "Submit" can be pressed again', async () => {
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
