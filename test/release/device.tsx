// Checks each file of src/device with its library, on the native modules of sandbox/android/answers.
import {deepEqual, equal, ok, rejects} from 'node:assert';
import {runInNewContext} from 'node:vm';
import {createRef, type ReactElement} from 'react';
import {AppRegistry, DeviceEventEmitter, Text, View} from 'react-native';
import {showAlert} from '@/device/alert';
import * as analytics from '@/device/analytics';
import {BarcodeCamera} from '@/device/BarcodeCamera';
import * as camera from '@/device/camera';
import * as clipboard from '@/device/clipboard';
import {clearCookies} from '@/device/cookies';
import {pickDate} from '@/device/datePicker';
import {fileSize} from '@/device/files';
import {afterThisTurn, startInterval, stopInterval} from '@/device/interval';
import * as links from '@/device/links';
import * as network from '@/device/network';
import {askPermission} from '@/device/permissions';
import * as facts from '@/device/phone';
import * as position from '@/device/position';
import {MapMarker, StreetMap, type StreetMapHandle} from '@/device/StreetMap';
import {announce, hasCaret, readOut} from '@/device/screenReader';
import {secureBytes} from '@/device/secureRandom';
import * as secureStorage from '@/device/secureStorage';
import {sendHttp} from '@/device/sendHttp';
import * as storage from '@/device/storage';
import {showToast} from '@/device/toast';
import {WebPage, type WebPageHandle} from '@/device/WebPage';
import {Touch} from '@/shared/ui/Touch';
import {bank} from '~sandbox/android/bank';
import type {Phone} from '~sandbox/android/phone';
import {calls} from '~sandbox/host/answers';

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Renders an element, and returns its native view of this name. */
async function draw(phone: Phone, element: ReactElement, name: string) {
  AppRegistry.registerComponent(name, () => () => element);
  phone.start(name);
  await pause(100);
  return phone.find(name, view => view.name === name);
}

async function checkStorage({read, write}: typeof secureStorage) {
  equal(await read('name'), null);
  await write('name', 'text');
  equal(await read('name'), 'text');
}

/** The check for each file, by the file's name. The phone's clock runs during a check. */
export const checks: Record<string, (phone: Phone) => Promise<unknown>> = {
  async alert({answerNatively}) {
    let shown = 0;
    answerNatively('DialogManagerAndroid', 'showAlert', (_, _onError, callback) => {
      shown++;
      callback('buttonClicked', -2);
    });
    equal(await showAlert('Sure?', ['No', 'Yes']), 'No');

    DeviceEventEmitter.emit('appStateDidChange', {app_state: 'background'});
    const answer = showAlert('Sure?', ['No', 'Yes']);
    await pause(1000);
    equal(shown, 1);
    DeviceEventEmitter.emit('appStateDidChange', {app_state: 'active'});
    await answer;
    equal(shown, 2);
  },

  async analytics() {
    await analytics.setCollection(true);
    await analytics.logEvent('AN_EVENT');
    await analytics.logScreenView('login');
    deepEqual(
      calls.flatMap(({args}) => args),
      ['AN_EVENT', 'screen_view'],
    );
  },

  async BarcodeCamera(phone) {
    const read: string[] = [];
    const view = await draw(phone, <BarcodeCamera torch onRead={text => read.push(text)} />, 'CKCamera');
    phone.emit(view, 'topReadCode', {codeStringValue: '8900000000012'});
    deepEqual(read, ['8900000000012']);
  },

  async camera() {
    equal((await camera.takePhoto({quality: 0.5, maxWidth: 800}))?.uri?.startsWith('file:///photo'), true);
    equal(await camera.compressPhoto('file:///photo.jpg'), 'file:///smaller.jpg');
  },

  async clipboard() {
    clipboard.setText('text');
    equal(await clipboard.getText(), 'text');
  },

  async cookies({answerNatively}) {
    let cleared = 0;
    answerNatively('Networking', 'clearCookies', () => ++cleared);
    clearCookies();
    equal(cleared, 1);
  },

  async datePicker({answerNatively}) {
    const [earliest, day, latest] = [1, 2, 3].map(date => new Date(2026, 0, date));
    answerNatively('RNCDatePicker', 'open', ({minimumDate, maximumDate}) => ({
      action: 'dateSetAction',
      timestamp: (minimumDate + maximumDate) / 2 + 3_600_000,
    }));
    deepEqual(await pickDate(latest, {earliest, latest}), day);

    // The library would never answer the second of two calls at once.
    let opened = 0;
    answerNatively('RNCDatePicker', 'open', () => {
      opened += 1;
      return {action: 'dismissedAction'};
    });
    for (const times of [1, 2]) {
      deepEqual(await Promise.all([pickDate(day), pickDate(day)]), [undefined, undefined]);
      equal(opened, times);
    }
  },

  async sendHttp() {
    const url = 'https://services.trovik.example/nowhere';
    const {status, text} = await sendHttp({method: 'POST', url, headers: {}, body: '{}', limit: 1000});
    equal(status, 404);
    ok(text.includes('POST /nowhere'));
    await sendHttp({method: 'GET', url, headers: {}, limit: 1000});
    equal(bank.session.requests.at(-1)?.headers['cache-control'], 'no-store');
  },

  files: async () => equal(await fileSize('/photo.jpg'), 250_000),

  async interval() {
    const wakeLock = () => calls.map(({args}) => args[0]);
    let runs = 0;
    const id = startInterval(() => runs++, 1000);
    await pause(2500);
    // The user has closed the app, which releases the lock, and opens it again.
    DeviceEventEmitter.emit('appStateDidChange', {app_state: 'active'});
    stopInterval(id);
    await pause(2500);
    equal(runs, 2);
    stopInterval(startInterval(() => runs++, 1000));
    await pause(59_000);
    deepEqual(wakeLock(), [true, true]);
    await pause(2000);
    deepEqual(wakeLock(), [true, true, false]);
    await new Promise<void>(afterThisTurn);
  },

  async links() {
    await links.openLink('tel:1800000111');
    await links.openAppSettings();
    deepEqual(calls, [
      {name: 'device.link', args: ['tel:1800000111']},
      {name: 'device.appSettings', args: []},
    ]);
  },

  async network({answerNatively}) {
    const says = (type: string) =>
      answerNatively('RNCNetInfo', 'getCurrentState', () => ({type, isConnected: type === 'wifi'}));
    says('unknown');
    setTimeout(() => says('wifi'), 100);
    deepEqual([await network.isConnected(), await network.isAirplaneMode()], [true, false]);
    DeviceEventEmitter.emit('netInfo.networkStatusDidChange', {type: 'none', isConnected: false});
    equal(await network.isConnected(), false);
  },

  async permissions({answerNatively}) {
    let asked: string[] = [];
    answerNatively('PermissionsAndroid', 'requestMultiplePermissions', (names: string[]) => {
      asked = names.map(name => name.replace('android.permission.', ''));
      return Object.fromEntries(names.map(name => [name, name.includes('FINE') ? 'denied' : 'granted']));
    });
    deepEqual(await askPermission('camera', 'fineLocation'), [true, false]);
    deepEqual(asked, ['CAMERA', 'ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION']);
  },

  async phone() {
    const {versionName, model, apiLevel} = facts;
    deepEqual({versionName, model, apiLevel}, {versionName: '1.0.0', model: 'Sandbox One', apiLevel: 35});
  },

  async position({answerNatively}) {
    const options = {maximumAge: 1000, timeout: 5000};
    deepEqual(await position.currentPosition(options), {latitude: 28.6139, longitude: 77.209});
    equal(await position.switchOnLocation(10_000), 'already-enabled');

    for (const [said, isOn, code] of [
      [1, false, 1],
      [2, true, 2],
      [2, false, 5],
    ]) {
      answerNatively('RNCGeolocation', 'getCurrentPosition', (_options, _onSuccess, onError) =>
        onError({code: said}),
      );
      answerNatively('AndroidLocationEnabler', 'isLocationEnabled', () => isOn);
      await rejects(position.currentPosition(options), {code});
    }
    answerNatively('AndroidLocationEnabler', 'promptForEnableLocationIfNeeded', () =>
      Promise.reject(new Error('ERR00')),
    );
    equal(await position.switchOnLocation(10_000), 'refused');

    let prompts = 0;
    answerNatively('AndroidLocationEnabler', 'promptForEnableLocationIfNeeded', () => {
      prompts += 1;
      return new Promise(() => {});
    });
    for (const [isOn, answer, promptsByThen] of [
      [true, 'already-enabled', 1],
      [true, 'already-enabled', 1],
      [false, 'refused', 2],
    ]) {
      answerNatively('AndroidLocationEnabler', 'isLocationEnabled', () => isOn);
      equal(await position.switchOnLocation(10_000), answer);
      equal(prompts, promptsByThen);
    }
  },

  async secureRandom({answerNatively}) {
    answerNatively('RNGetRandomValues', 'getRandomBase64', () => 'AQL/');
    deepEqual([...secureBytes(3)], [1, 2, 255]);
  },

  async screenReader(phone) {
    const text = createRef<Text>();
    await draw(phone, <Text ref={text}>Title</Text>, 'RCTText');
    ok(text.current);
    equal(hasCaret(), false);
    readOut(text.current);
    const said: string[] = [];
    phone.answerNatively('AccessibilityInfo', 'announceForAccessibility', words => said.push(words));
    announce('Title');
    deepEqual(said, ['Title']);
  },

  secureStorage: () => checkStorage(secureStorage),

  async storage() {
    await checkStorage(storage);
    await storage.remove('name');
    equal(await storage.read('name'), null);
  },

  async toast({answerNatively}) {
    const shown: string[] = [];
    answerNatively('ToastAndroid', 'show', text => shown.push(text));
    showToast('Saved');
    deepEqual(shown, ['Saved']);
  },

  async StreetMap(phone) {
    const map = createRef<StreetMapHandle>();
    const center = {latitude: 28.6, longitude: 77.2};
    const region = {...center, latitudeDelta: 0.1, longitudeDelta: 0.1};
    const heard: unknown[] = [];
    const circle = {center, radius: 750, strokeColor: 'blue', fillColor: 'white'};
    // In a reply the name of an outlet may be a number.
    const number = 786 as unknown as string;
    const element = (
      <StreetMap
        ref={map}
        region={region}
        duration={1000}
        circle={circle}
        onRest={shown => heard.push(shown)}
      >
        <MapMarker
          name={number}
          at={center}
          callout={<Touch accessibilityLabel={number} />}
          onPress={() => heard.push('marker')}
        >
          <View />
        </MapMarker>
      </StreetMap>
    );
    const view = await draw(phone, element, 'RNMapsMapView');
    phone.emit(view, 'topMapReady');
    await pause(100);
    phone.emit(view, 'topRegionChangeComplete', {region});
    phone.emit(view, 'topRegionChangeComplete', {region: {...region, longitudeDelta: -260}});
    phone.emit(
      phone.find('marker', ({name}) => name === 'RNMapsMarker'),
      'topPress',
    );
    deepEqual(heard, [region, {...region, longitudeDelta: 100}, 'marker']);

    phone.answerNatively('RNMapsAirModule', 'getCamera', () => ({zoom: 12}));
    equal(await map.current?.zoom(), 12);
    map.current?.moveCamera({center, zoom: 14}, 300);
    deepEqual(phone.commands.map(({name}) => name).sort(), ['animateCamera', 'animateToRegion', 'redraw']);
  },

  async WebPage(phone) {
    const [own, foreign] = ['https://pages.trovik.example', 'https://pages.trovik.example.org'];
    const heard: string[] = [];
    const page = createRef<WebPageHandle>();
    const element = <WebPage ref={page} uri={`${own}/form`} onMessage={text => heard.push(text)} />;
    const view = await draw(phone, element, 'RNCWebView');
    for (const origin of [own, foreign])
      phone.emit(view, 'topMessage', {url: `${origin}/next`, data: origin});
    deepEqual(heard, [own]);

    phone.emit(view, 'topOpenWindow', {targetUrl: foreign});
    deepEqual(calls, [{name: 'device.link', args: [foreign]}]);

    const answers: unknown[] = [];
    phone.answerNatively('RNCWebViewModule', 'shouldStartLoadWithLockIdentifier', may => answers.push(may));
    phone.answerNatively('IntentAndroid', 'openURL', url => answers.push(url));
    for (const url of [foreign, 'tel:1800000111'])
      phone.emit(view, 'topShouldStartLoadWithRequest', {url, lockIdentifier: 1});
    await pause(100);
    deepEqual(answers, [true, false, 'tel:1800000111']);

    page.current?.post('a "code"');
    const told: object[] = [];
    for (const origin of [own, foreign]) {
      const document = {dispatchEvent: ({data}: MessageEvent) => told.push([origin, data])};
      runInNewContext(String(phone.commands.at(-1)?.args[0]), {location: {origin}, document, MessageEvent});
    }
    deepEqual(told, [[own, 'a "code"']]);

    // Only a page whose process was ended to free memory is loaded again, in a new view.
    for (const didCrash of [true, false]) {
      phone.emit(view, 'topRenderProcessGone', {didCrash});
      await pause(100);
      const isSameView = phone.find('page', ({name}) => name === 'RNCWebView').tag === view.tag;
      equal(isSameView, didCrash);
    }
  },
};
