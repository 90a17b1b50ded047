/*
 * Tries out the test helpers themselves: `openScreen` and `openRoot` must bring up the right
 * screen, and `pass`, `type` and `pressBack` must act on it as time and a user would.
 */
import {render, screen} from '@testing-library/react-native';
import {AppTrovik} from '@/trovik/AppTrovik';
import {AGENTS} from '../bank/numbers';
import {openRoot} from './openRoot';
import {openScreen} from './openScreen';
import {pass, pressBack, type} from './user';

// `pass` and `settle` choose how to wait by the clock they find, so a fake one left behind would
// change the waiting in later tests.
afterEach(() => void jest.useRealTimers());

// The first two tests end while something still waits on their fake clock. That must not delay the tests after them.
test('the flows can be drawn under a fake clock', async () => {
  jest.useFakeTimers();
  render(<AppTrovik />);
  await pass(4000);
  screen.getByText('Log in');
});

test('a test may end while a reply waits on its fake clock', async () => {
  jest.useFakeTimers();
  const {requests} = await openScreen('MyProfile', {replies: {'/user-profile': {body: {}, delay: 5000}}});
  await pass(100);
  expect(requests).toHaveLength(1);
});

test('opens a screen behind the sign-in over the home, and the back key leaves it', async () => {
  await openScreen('PhotoGuidelines');
  expect(screen.queryByText(/Hello/)).toBeNull();
  await pressBack();
  await screen.findByText('Hello, Asha Verma');
});

test('no test can type more than a field takes', async () => {
  await openScreen('login');
  // `changeText` alone would hand over all twelve digits; `type` first cuts them to the field's
  // `maxLength`.
  await type('Mobile number', '900000000123');
  expect(screen.getByLabelText('Mobile number')).toHaveDisplayValue(AGENTS.teamLead);
});

test('starts the other root', async () => {
  await openRoot({screenName: 'pay_bill'});
  screen.getByText('Pay Bills');
});
