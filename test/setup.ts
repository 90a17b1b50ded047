import {configure} from '@testing-library/react-native/build/config';
import {acceptFiles} from '~sandbox/acceptFiles';
import {forget} from '~sandbox/host/answers';
import {installModules} from '~sandbox/host/host';
import {forgetKept} from '~sandbox/phone/keep';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// React Native's status bar keeps its last immediate from test to test. If a fake clock has made that, Node's own
// `clearImmediate` miscounts, and every later `act` waits forever.
const clear = globalThis.clearImmediate;
globalThis.clearImmediate = immediate => {
  if ('_onImmediate' in Object(immediate)) clear(immediate as NodeJS.Immediate);
};

// Hides a warning that doesn't apply: no root stores its navigation state, so a route's parameters may hold functions.
const warn = console.warn;
console.warn = (message, ...more) => {
  if (!String(message).startsWith('Non-serializable values')) warn(message, ...more);
};

// Long enough for a busy machine, but shorter than the app's own time limits: waiting moves a fake clock forward, and
// would otherwise reach them.
configure({asyncUtilTimeout: 8000});
installModules();
acceptFiles();
// Lists and navigators also render between two steps of a test, on timers of their own. React would warn about that.
beforeEach(() => void Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false}));
afterEach(() => {
  forget();
  forgetKept();
});
