// The phone's back key, which react-native-web lacks: `host.emit('hardwareBackPress')`. As on a phone, a window over
// everything has the key to itself. Otherwise the last who listens is asked first; who returns true has dealt with it.
import {DeviceEventEmitter} from 'react-native';
import Keyboard from './Keyboard';

type Listener = () => boolean | null | undefined;

const listeners: Listener[] = [];

function press() {
  if (Keyboard.isVisible()) return Keyboard.dismiss();
  if (globalThis.document?.querySelector('[aria-modal]')) {
    // What a browser's windows take for the back key.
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
