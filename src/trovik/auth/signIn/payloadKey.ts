// The key with which the host encrypts requests. It is fetched from the bank once, and then stored on the phone.
import {read, write} from '@/device/secureStorage';
import {setEncryptionKey} from '@/host/kestrova';
import {devicesConfigApiCall} from '@/trovik/common/devicesConfig';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';

const KEPT_AS = 'Dec_Value';

/** Gives the host the key. If there is none, shows the technical error, and nothing can be sent. */
export async function getConfigApi(): Promise<boolean> {
  const key = (await read(KEPT_AS).catch(() => null)) || (await fetchKey());
  const isInstalled = !!key && install(key);
  if (!isInstalled) getAPITechnicalError();
  return isInstalled;
}

function install(key: string): boolean {
  try {
    setEncryptionKey(key);
    return true;
  } catch {
    return false;
  }
}

async function fetchKey(): Promise<string | undefined> {
  const config = await underLoader(() => devicesConfigApiCall<{decryptionKey?: string}>(true));
  if (!config?.decryptionKey) return undefined;
  try {
    const key = atob(config.decryptionKey);
    write(KEPT_AS, key).catch(() => undefined);
    return key;
  } catch {
    return undefined;
  }
}
