// The key with which the host encrypts requests. It is fetched from the bank once, and then stored on the phone.
import {setEncryptionKey} from '@/host/kestrova';
import {devicesConfigApiCall} from '@/trovik/common/devicesConfig';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {read, write} from '@/trovik/core/phone/keyStore';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';

const KEPT_AS = 'Dec_Value';

/**
 * Gives the host the key that is stored, or a new one if the host doesn't take that. If it takes neither, shows the
 * technical error, and nothing can be sent.
 */
export async function getConfigApi(): Promise<boolean> {
  const isInstalled = install(await read(KEPT_AS).catch(() => null)) || (await installNewKey());
  if (!isInstalled) getAPITechnicalError();
  return isInstalled;
}

function install(key: string | null): boolean {
  if (!key) return false;
  try {
    setEncryptionKey(key);
    return true;
  } catch {
    return false;
  }
}

async function installNewKey(): Promise<boolean> {
  const config = await underLoader(() => devicesConfigApiCall(true));
  try {
    const key = atob(config?.decryptionKey ?? '');
    if (!install(key)) return false;
    write(KEPT_AS, key).catch(() => undefined);
    return true;
  } catch {
    // The key isn't in Base64.
    return false;
  }
}
