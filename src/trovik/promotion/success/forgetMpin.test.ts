import {store} from '@/trovik/core/state/store';
import {calls} from '~sandbox/host/answers';
import {cancelRedirect} from '../widgets/redirectSheet';
import {redirectToForgetMpin} from './forgetMpin';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const opened = () => calls.map(({name}) => name);
const isSheetShown = () => store.getState().fetchCustomBottomSheet;

test('after two calls the page opens once, five seconds after the second', () => {
  redirectToForgetMpin();
  jest.advanceTimersByTime(3000);
  redirectToForgetMpin();
  jest.advanceTimersByTime(4999);
  expect(opened()).toEqual([]);
  expect(isSheetShown()).toBe(true);
  jest.runAllTimers();
  expect(opened()).toEqual(['kestrova.openTrovikWebView']);
  expect(isSheetShown()).toBe(false);
});

test('after a cancellation the page does not open', () => {
  redirectToForgetMpin();
  cancelRedirect();
  expect(isSheetShown()).toBe(false);
  jest.runAllTimers();
  expect(opened()).toEqual([]);
});
