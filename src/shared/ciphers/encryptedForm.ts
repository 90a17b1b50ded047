import {formText} from '../requests/formText';
import {rsaEncryption} from './rsaEncryption';
import {secureText} from './secureText';
import {tripleDesEncryption} from './tripleDesEncryption';

const SESSION_KEY_LENGTH = 24;

/** The host's key material. */
interface BodyKeys {
  publicKey: string;
  /** The characters from which a body's own key is drawn. */
  alphabet: string;
}

/**
 * Encrypts a body into a form text: its JSON under a new key, and that key under the service's public key.
 * Throws if the key material is missing or unusable: the service couldn't read what is sent then.
 */
export function encryptedForm(body: object, {publicKey, alphabet}: BodyKeys): string {
  const sessionKey = secureText(SESSION_KEY_LENGTH, alphabet);
  return formText({
    data: tripleDesEncryption(JSON.stringify(body), sessionKey),
    key: rsaEncryption(sessionKey, publicKey),
  });
}
