// What React Native's own native modules answer.
import {respond} from '../../host/answers';
import type {NativeAnswers} from '../nativeModules';
import {SCREEN} from '../views';

const screen = {...SCREEN, scale: 2, fontScale: 1, densityDpi: 320};
const constants = (values: object) => ({getConstants: () => values});
const knowsNothing = new Proxy({}, {get: () => () => undefined});

const animations = new Map<number, ReturnType<typeof setTimeout>>();

export const answers: NativeAnswers = {
  AccessibilityInfo: {
    isReduceMotionEnabled: callback => callback(false),
    isTouchExplorationEnabled: callback => callback(false),
  },
  Appearance: {getColorScheme: () => 'light'},
  AppState: constants({initialAppState: 'active'}),
  DeviceInfo: constants({Dimensions: {window: screen, screen}, isEdgeToEdge: true}),
  DialogManagerAndroid: constants({
    buttonClicked: 'buttonClicked',
    dismissed: 'dismissed',
    buttonPositive: -1,
    buttonNegative: -2,
    buttonNeutral: -3,
  }),
  I18nManager: constants({isRTL: false, doLeftAndRightSwapInRTL: true}),
  IntentAndroid: {
    getInitialURL: () => null,
    openURL: url => respond('device.link', [url]),
    openSettings: () => respond('device.appSettings', []),
  },
  NativeAnimatedModule: {
    startAnimatingNode(id, _node, {frames = [], iterations}, onEnd) {
      if (iterations === -1) return;
      const end = () => onEnd({finished: true});
      animations.set(id, setTimeout(end, frames.length * 16));
    },
    stopAnimation: id => clearTimeout(animations.get(id)),
  },
  PermissionsAndroid: {
    requestMultiplePermissions: (names: string[]) => Object.fromEntries(names.map(name => [name, 'granted'])),
  },
  PlatformConstants: constants({reactNativeVersion: {major: 0, minor: 86, patch: 3}, Version: 35}),
  SourceCode: constants({scriptURL: 'assets://index.android.bundle'}),
  StatusBarManager: constants({HEIGHT: 24}),
  ToastAndroid: constants({SHORT: 0, LONG: 1}),

  NativeMicrotasksCxx: {queueMicrotask},
  // Without an answer each flag has its default.
  NativeReactNativeFeatureFlagsCxx: knowsNothing,
  NativeDOMCxx: knowsNothing,
  // React Native works without these modules.
  NativeAnimatedTurboModule: null,
  NativeIntersectionObserverCxx: null,
  NativeMutationObserverCxx: null,
  NativePerformanceCxx: null,
};
