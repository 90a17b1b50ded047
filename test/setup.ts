import {configure} from '@testing-library/react-native/build/config';
import {acceptFiles} from '~sandbox/forms';
import {forget} from '~sandbox/host/answers';
import {installModules} from '~sandbox/host/host';
import {forgetKept} from '~sandbox/phone/keep';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// React Native's status bar keeps its last immediate from test to test. If a fake clock made it, Node's own
// `clearImmediate` miscounts, and every later `act` waits for good.
const clear = globalThis.clearImmediate;
globalThis.clearImmediate = immediate => {
  if ('_onImmediate' in Object(immediate)) clear(immediate as NodeJS.Immediate);
};

// No root stores its navigation's state, so a route may be given a function.
const warn = console.warn;
console.warn = (message, ...more) => {
  if (!String(message).startsWith('Non-serializable values')) warn(message, ...more);
};

// Long enough for a busy machine; shorter than the app's own time limits, which a fake clock would else run through.
configure({asyncUtilTimeout: 8000});
installModules();
acceptFiles();
// Lists and navigators draw on timers of their own, also between two steps of a test: no reason to complain.
beforeEach(() => void Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false}));
afterEach(() => {
  forget();
  forgetKept();
});
