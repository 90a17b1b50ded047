// The switches of the preview's panel: what host and phone answer while one is on.
import {failingFinger} from './modules/captures';

export const switches: Record<string, Record<string, unknown>> = {
  Offline: {'device.network': false, 'InternetConnectionModule.isConnected': false},
  'Finger fails': failingFinger,
  'Walk away (a visit notices within 20 s)': {'device.position': {latitude: 28.62, longitude: 77.209}},
  'Keyboard covers the lower half': {'device.keyboard': true},
};
