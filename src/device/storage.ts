// What is kept between runs and is no secret; secrets go to `secureStorage`.
import {createAsyncStorage} from '@react-native-async-storage/async-storage';

const storage = createAsyncStorage('app');

export const read = (name: string): Promise<string | null> => storage.getItem(name);

export const write = (name: string, text: string): Promise<void> => storage.setItem(name, text);

export const remove = (name: string): Promise<void> => storage.removeItem(name);
