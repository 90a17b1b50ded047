import {act, render, screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {host} from '~sandbox/host/host';
import {SplashScreen} from './SplashScreen';

test('the sign-in replaces the splash screen after four seconds', async () => {
  jest.useFakeTimers();
  render(<SplashScreen />);
  expect(screen.getByLabelText('trovik')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(3999));
  expect(store.getState().appFlow).toBe('SPLASH');
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(store.getState().appFlow).toBe('AUTHENTICATION');
  expect(host.calls).toContainEqual({name: 'device.event', args: ['TVK_V_LOGIN_SCREEN']});
});
