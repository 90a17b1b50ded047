/*
 * Checks that the message appears on demand, and that its button hides it before calling back.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {dispatch, store} from '../state/store';
import {SuccessMessage} from './SuccessMessage';

test('the message is hidden before its callback runs', () => {
  // The state is checked inside the callback, at the moment it runs. The count at the end proves
  // that it ran.
  const callbackfn = jest.fn(() => expect(store.getState().dispSuccMsg).toBe(false));
  render(
    <Provider store={store}>
      <SuccessMessage msg1="Registration Successful" callbackfn={callbackfn} />
    </Provider>,
  );
  expect(screen.queryByText('Registration Successful')).toBeNull();
  act(() => dispatch.displaySuccessMessage(true));
  fireEvent.press(screen.getByRole('button', {name: 'Ok'}));
  expect(callbackfn).toHaveBeenCalledTimes(1);
});
