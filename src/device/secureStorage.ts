// Values that are kept after the app has ended, encrypted with a key that never leaves the phone's key store.
import {getGenericPassword, setGenericPassword} from 'react-native-keychain';

export async function read(name: string): Promise<string | null> {
  const entry = await getGenericPassword({service: name});
  return entry ? entry.password : null;
}

export async function write(name: string, text: string): Promise<void> {
  await setGenericPassword(name, text, {service: name});
}
