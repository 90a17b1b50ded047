import {type EncryptedPayload, gcmEncrypt} from '../../../host/kestrova';

/** The form text in which an encrypted payload travels. */
export const formText = ({data, key}: EncryptedPayload) =>
  `data=${encodeURIComponent(data)}&key=${encodeURIComponent(key)}`;

export async function initEncryption(payload: object): Promise<string> {
  const encrypted = await gcmEncrypt(JSON.stringify(payload));
  if (!encrypted) throw new Error('The host encrypted nothing');
  return formText(encrypted);
}
