import {DeviceEventEmitter, NativeModules} from 'react-native';
import {onCapture} from './KestrovaApp';

test.each<[string, object | undefined]>([
  ['lacks the module', undefined],
  ['has a module that takes no requests', {}],
  [
    'refuses the request',
    {
      addListener() {
        throw new Error('No such event');
      },
    },
  ],
])('gets the captures of a host that %s', (_, module) => {
  NativeModules.KestrovaApp = module;
  const hear = jest.fn();
  onCapture('sendInformation', hear);
  DeviceEventEmitter.emit('sendInformation', {consentGiven: true});
  expect(hear).toHaveBeenCalledWith({consentGiven: true});
});
