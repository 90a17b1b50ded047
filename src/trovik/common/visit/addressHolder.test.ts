import {silence} from '~sandbox/host/answers';
import {popup} from '~sandbox/testing/shown';
import {createAddressHolder} from './addressHolder';

test('a phone that finds no position disturbs nobody, as the user has not asked for the address', async () => {
  jest.useFakeTimers();
  silence('device.position');
  const search = createAddressHolder().refresh();
  await jest.advanceTimersByTimeAsync(30_000);
  await search;
  expect(popup()).toBeUndefined();
  jest.useRealTimers();
});
