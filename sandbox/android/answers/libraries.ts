// What the native modules of the libraries answer. Each library declares its module's name and methods in a file named
// `Native…`.
import {randomBytes} from 'node:crypto';
import {DeviceEventEmitter} from 'react-native';
import {respond} from '../../host/answers';
import * as phone from '../../phone/phone';
import {currentPosition} from '../../phone/position';
import type {NativeAnswers} from '../nativeModules';
import {SCREEN} from '../views';

const stored = new Map<string, string>();
const secrets = new Map<string, object>();
let clipboard = '';
let photos = 0;

const ignored = () => undefined;

export const answers: NativeAnswers = {
  AndroidLocationEnabler: {
    promptForEnableLocationIfNeeded: () => 'already-enabled',
    isLocationEnabled: () => true,
  },
  ImagePicker: {
    launchCamera: (_, callback) =>
      callback({assets: [{uri: `file:///photo-${++photos}.jpg`, fileSize: 250_000}]}),
  },
  ImageResizer: {createResizedImage: () => ({uri: 'file:///smaller.jpg'})},
  NativeRNFBTurboAnalytics: {logEvent: name => respond('device.event', [name])},
  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{appConfig: {name: '[DEFAULT]'}, options: {}}],
      FIREBASE_RAW_JSON: '{}',
    }),
  },
  NativeRNFBTurboUtils: {getConstants: () => ({})},
  RNAsyncStorage: {
    getValues: (_, keys: string[]) => keys.map(key => ({key, value: stored.get(key) ?? null})),
    setValues: (_, [{key, value}]) => [stored.set(key, value)],
    removeValues: (_, [key]) => stored.delete(key),
  },
  RNBackgroundTimer: {
    start: () => respond('device.wakeLock', [true]),
    stop: () => respond('device.wakeLock', [false]),
    setTimeout: (id, ms) => setTimeout(() => DeviceEventEmitter.emit('backgroundTimer.timeout', id), ms),
    addListener: ignored,
    removeListeners: ignored,
  },
  RNCClipboard: {
    getString: () => clipboard,
    setString(text) {
      clipboard = text;
    },
  },
  RNCGeolocation: {
    getCurrentPosition: (options, onSuccess, onError) =>
      void currentPosition(options).then(coords => onSuccess({coords}), onError),
  },
  RNCNetInfo: {getCurrentState: () => ({type: 'wifi', isConnected: true, isInternetReachable: true})},
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: {
        insets: {top: 24, left: 0, right: 0, bottom: 48},
        frame: {x: 0, y: 0, ...SCREEN},
      },
    }),
  },
  RNDeviceInfo: {
    getConstants: () => ({
      ...phone,
      appVersion: phone.versionName,
      buildNumber: phone.versionCode,
      bundleId: phone.applicationId,
    }),
    isAirplaneMode: async () => false,
    addListener: ignored,
    removeListeners: ignored,
  },
  RNGetRandomValues: {getRandomBase64: count => randomBytes(count).toString('base64')},
  RNKeychainManager: {
    getGenericPasswordForOptions: ({service}) => secrets.get(service) ?? false,
    setGenericPasswordForOptions: ({service}, username, password) =>
      secrets.set(service, {username, password}),
  },
};
