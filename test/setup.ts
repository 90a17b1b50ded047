import {forget} from '../sandbox/answers';
import {acceptFiles} from '../sandbox/forms';
import {installModules} from '../sandbox/host';
import {forgetKept} from '../sandbox/keep';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

installModules();
acceptFiles();
// Lists and navigators draw on timers of their own, also between two steps of a test: no reason to complain.
beforeEach(() => void Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false}));
afterEach(() => {
  forget();
  forgetKept();
});
