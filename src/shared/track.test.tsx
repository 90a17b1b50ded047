import {render} from '@testing-library/react-native';
import {App} from '@/currentaccount/App';
import * as analytics from '@/device/analytics';
import {AppTrovik} from '@/trovik/AppTrovik';
import {calls} from '~sandbox/host/answers';
import {callsOf} from '~sandbox/testing/hostCalls';
import {track} from './track';

test.each([
  ['trovik', AppTrovik],
  ['tillora', App],
])('%s switches the analytics on or off when it starts', (_, Root) => {
  render(<Root />);
  expect(callsOf('device.collection')).toHaveLength(1);
});

test('an event is logged at once', () => {
  track('FIRST');
  expect(calls).toEqual([{name: 'device.event', args: ['FIRST']}]);
});

test('without an analytics client the app still starts', () => {
  const fail = () => {
    throw new Error('No default app');
  };
  jest.spyOn(analytics, 'setCollection').mockImplementationOnce(fail);
  jest.spyOn(analytics, 'logEvent').mockImplementationOnce(fail);
  expect(() => track('FIRST')).not.toThrow();
  expect(() => render(<AppTrovik />)).not.toThrow();
});
