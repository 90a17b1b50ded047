/*
 * Opens a screen through openScreen, expects no greeting while it covers the home, and awaits the
 * greeting after one back press.
 */
import {act, screen} from '@testing-library/react-native';
import {host} from './host';
import {openScreen} from './openScreen';

test('opens a screen behind the sign-in over the home, and the back key leaves it', async () => {
  await openScreen('PhotoGuidelines');
  expect(screen.queryByText(/Hello/)).toBeNull();
  act(() => host.emit('hardwareBackPress'));
  await screen.findByText('Hello, Asha Verma');
});
