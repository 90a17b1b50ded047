import {respond} from '../host/answers';
import {keepUnder} from './keep';

const kept = keepUnder('secure.');

// On some phones the key store takes seconds for each call, or never answers. So may `device.secureStorage`.
export async function read(name: string): Promise<string | null> {
  await respond('device.secureStorage', [name]);
  return kept.read(name);
}

export async function write(name: string, text: string): Promise<void> {
  await respond('device.secureStorage', [name]);
  return kept.write(name, text);
}
