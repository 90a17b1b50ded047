import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {answer} from '../../../sandbox/answers';
import {refuse} from '../../../sandbox/bank/reply';
import {openScreen} from '../../../sandbox/openScreen';
import {navigationRef} from '../core/navigation';
import {store} from '../core/store';

/** Presses twice, like an impatient thumb: nothing may be sent twice for that. */
const press = async (name: string) => {
  const button = await screen.findByRole('button', {name});
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
};

test.each([
  ['Janpath, New Delhi', 'Janpath, New Delhi'],
  ['', 'NA'],
])('starts the day at "%s"', async (newAddress, address) => {
  const {requests} = await openScreen('MarkAttendance', {
    params: {newAddress},
    // Left by a check-out that nobody was told of
    state: {dispSuccMsg: true},
  });
  await press('Capture');
  await press('Retake');
  expect(screen.queryByText('Your have started your day')).toBeNull();
  await press('Proceed');
  await screen.findByText(/^\d\d-\d\d-\d{4} \d\d:\d\d$/);
  answer('device.position', {latitude: 19.076, longitude: 72.8777});
  await press('Submit');
  await screen.findByText('Your have started your day');
  expect(requests).toHaveLength(1);
  expect(Object.keys(requests[0].body)).toEqual(['address', 'file']);
  expect(requests[0].body.address).toEqual({address});
  expect(requests[0].headers.latitude).toBe('19.076000');
  await press('Ok');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Dashboard'));
});

test('without a photo there is nothing to proceed with', async () => {
  answer('device.camera', null);
  await openScreen('MarkAttendance');
  await press('Capture');
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  expect(screen.queryByText('Retake')).toBeNull();
});

test('after a refusal "Submit" can be pressed again', async () => {
  const replies = [refuse('Please try later')];
  const {requests} = await openScreen('MarkAttendance', {
    replies: {'/attendance-upload': () => replies.shift() ?? {body: {}}},
  });
  for (const name of ['Capture', 'Proceed', 'Submit']) await press(name);
  await screen.findByText('Please try later');
  await press('Submit');
  await screen.findByText('Successfully');
  expect(requests).toHaveLength(2);
});
