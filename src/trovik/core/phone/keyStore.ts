// Secrets that are kept after the app has ended. On some phones the key store takes seconds for each call, so nothing
// that every request needs belongs here. If it never answers, that counts as a failure.
import * as secureStorage from '@/device/secureStorage';
import {withLimit} from '@/host/askHost';
import {settings} from '@/settings';

const answered = <Value>(answer: Promise<Value>) =>
  withLimit(answer, settings.limits.hostCall, new Error('The key store did not answer'));

export const read = (name: string) => answered(secureStorage.read(name));
export const write = (name: string, text: string) => answered(secureStorage.write(name, text));
