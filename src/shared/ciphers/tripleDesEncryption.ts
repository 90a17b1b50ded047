import {EDE} from 'des.js';
import {toBase64, utf8Of} from './bytes';

/** Three-key Triple-DES as the bank's services read it: ECB, PKCS #7, Base64. Throws unless the key has 24 bytes. */
export const tripleDesEncryption = (text: string, key: string) =>
  toBase64(EDE.create({type: 'encrypt', key: utf8Of(key)}).final(utf8Of(text)));
