import {DeviceEventEmitter} from 'react-native';

/** Listens to a device event of the host; call the result to stop. */
export function onHostEvent<Payload>(name: string, listener: (payload: Payload) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}
