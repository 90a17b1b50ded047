import {DeviceEventEmitter} from 'react-native';

/** Listens to a device event of the host; call the result to stop. An event without a payload gives an empty record. */
export function onHostEvent<Payload>(name: string, listener: (payload: Payload) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, payload => listener(payload ?? {}));
  return () => subscription.remove();
}
