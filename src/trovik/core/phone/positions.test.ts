import {answer, calls, silence} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {loaderFor} from '../overlays/loaderFor';
import {endSession} from '../session';
import {initialState} from '../state/state';
import {dispatch, store} from '../state/store';
import {
  disableBackgroundLocationTracking,
  enableBackgroundLocationTracking,
  getAddress,
  getAdressFromLatLong,
  getLatLong,
  refreshLocation,
  refreshLocationOrUseLast,
} from './positions';

const fail = (code: number) => () => {
  throw {code};
};

beforeEach(() => {
  dispatch.showError(initialState.showError);
  loaderFor().show();
});

test.each<[string, unknown, accepted: boolean, message: string]>([
  ['on the northern border', {latitude: 37.09970049, longitude: 77}, true, ''],
  ['south of India', {latitude: 8.0982, longitude: 77}, false, 'Invalid location received'],
  ['west of Greenwich', {latitude: 28, longitude: -77}, false, 'Invalid location received'],
  ['without a latitude', {latitude: 0, longitude: 77}, false, ''],
  ['too late', fail(3), false, 'Location request timed out'],
  ['failed for no known reason', fail(99), false, ''],
])('a fix %s', async (_, fix, accepted, message) => {
  answer('device.position', fix);
  expect(await getLatLong()).toEqual(accepted ? fix : undefined);
  expect(store.getState().showError).toMatchObject({message2: message});
  // Without a popup the loader stays: it may belong to other work, such as a photo.
  expect(store.getState().toggleLoader).toBe(!message);
});

test.each([refreshLocation, refreshLocationOrUseLast])(
  '%p waits for a silent phone no longer than the time limit',
  async find => {
    jest.useFakeTimers();
    silence('device.position');
    const fix = find();
    await jest.advanceTimersByTimeAsync(30000);
    expect(await fix).toBeUndefined();
    expect(store.getState().showError).toMatchObject({message2: 'Location request timed out'});
    jest.useRealTimers();
  },
);

test('an old position will do after 20 s, but only for what does not depend on the place', async () => {
  jest.useFakeTimers();
  const place = {latitude: 28, longitude: 77};
  answer('device.position', {...place, age: 3_600_000});
  const fix = refreshLocation();
  const onEnd = jest.fn();
  void refreshLocationOrUseLast().then(onEnd);
  await jest.advanceTimersByTimeAsync(19_000);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(onEnd).toHaveBeenCalledWith(place);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await fix).toBeUndefined();
  jest.useRealTimers();
});

test.each([
  ['failure', fail(2)],
  ['position', {latitude: 28, longitude: 77}],
])("a %s that ends a former user's search changes nothing for the next user", async (_, found) => {
  answer('device.position', found);
  const fix = getLatLong();
  endSession();
  loaderFor().show();
  expect(await fix).toBeUndefined();
  expect(store.getState()).toMatchObject({showError: {flag: false}, toggleLoader: true});
});

test('without permission no position is asked for', async () => {
  answer('device.permission', false);
  expect(await getLatLong()).toBeUndefined();
  expect(calls.map(({name}) => name)).not.toContain('device.position');
  expect(store.getState().showError).toMatchObject({message2: 'Please provide location permission'});
});

test('if the host finds no address, the record is empty, or nothing is given and the loader goes off', async () => {
  answer('GeoLocation.getAddress', undefined);
  expect(await getAddress(28, 77)).toEqual({});
  expect(await getAdressFromLatLong()).toBeUndefined();
  expect(store.getState().toggleLoader).toBe(false);
});

test('a finished visit is not told the positions of the next one', async () => {
  answer('PromoterLocationManager.startBackgroundLocation', undefined);
  const first = jest.fn();
  const second = jest.fn();
  void enableBackgroundLocationTracking('10', first);
  void enableBackgroundLocationTracking('10', second);
  const move = () => host.emit('onBackgroundLocation', {latitude: 28, longitude: 77});
  move();
  host.emit('onBackgroundLocation');
  disableBackgroundLocationTracking();
  move();
  expect([first, second].map(listener => listener.mock.calls.length)).toEqual([0, 1]);
});
