import {DeviceEventEmitter} from 'react-native';

/** Listens to a device event of the host; call the result to stop. One that brings nothing counts as an empty record. */
export function onHostEvent<Payload>(name: string, listener: (payload: Payload) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, payload => listener(payload ?? {}));
  return () => subscription.remove();
}
