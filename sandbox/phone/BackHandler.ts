// The phone's back key, which react-native-web lacks: `host.emit('hardwareBackPress')`. As on a phone, only an open
// window gets the key. Without one, the newest listener is called first, and none after the one that returns true.
import {DeviceEventEmitter} from 'react-native';
import Keyboard from './Keyboard';

type Listener = () => boolean | null | undefined;

const listeners: Listener[] = [];

function press() {
  if (Keyboard.isVisible()) return Keyboard.dismiss();
  if (globalThis.document?.querySelector('[aria-modal]')) {
    // The key that closes the windows of react-native-web.
    document.dispatchEvent(new KeyboardEvent('keyup', {key: 'Escape'}));
    return;
  }
  [...listeners].reverse().some(listener => listener());
}

export default {
  exitApp: (): void => undefined,
  addEventListener(_name: string, listener: Listener) {
    if (DeviceEventEmitter.listenerCount('hardwareBackPress') === 0) {
      DeviceEventEmitter.addListener('hardwareBackPress', press);
    }
    listeners.push(listener);
    return {remove: () => void listeners.splice(listeners.indexOf(listener), 1)};
  },
};
