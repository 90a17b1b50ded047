// The host's key material, and what is encrypted with it.
import {getCurrentAccountKeys} from '@/host/CurrAccModule';
import {encryptedForm} from '@/shared/ciphers/encryptedForm';
import {rsaEncryption} from '@/shared/ciphers/rsaEncryption';
import {currentSession} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';

const KEYS_DELAY = 1000;

/** Stores the host's keys, even if the login has closed by then. Without them the login's token requests fail. */
export function askForKeys(): void {
  const session = currentSession();
  setTimeout(async () => {
    const keys = await getCurrentAccountKeys().catch(() => undefined);
    if (keys && !session.isOver) dispatch.caUserDetail(keys);
  }, KEYS_DELAY);
}

/** Throws while the keys are missing or unusable. */
export function generateEncryptedKeyData(body: object): string {
  const keys = store.getState().caUserDetail;
  return encryptedForm(body, {publicKey: keys?.caPublicKey ?? '', alphabet: keys?.caCharsKey ?? ''});
}

/** The applicant's encrypted number for later requests; undefined if its key is unusable. */
export function RsaEncryption(mobileNumber: string): string | undefined {
  try {
    return rsaEncryption(mobileNumber, store.getState().caUserDetail?.caMobilePublicKey ?? '');
  } catch {
    return undefined;
  }
}
