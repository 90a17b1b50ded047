// Values that are kept after the app has ended and aren't secret. Secrets go to `secureStorage`.
import {createAsyncStorage} from '@react-native-async-storage/async-storage';

const storage = createAsyncStorage('app');

export const read = (name: string): Promise<string | null> => storage.getItem(name);

export const write = (name: string, text: string): Promise<void> => storage.setItem(name, text);

export const remove = (name: string): Promise<void> => storage.removeItem(name);
