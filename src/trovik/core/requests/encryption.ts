import {type EncryptedPayload, gcmEncrypt} from '../../../host/kestrova';

/** The form text in which an encrypted payload travels. */
export const formText = ({data, key}: EncryptedPayload) =>
  `data=${encodeURIComponent(data)}&key=${encodeURIComponent(key)}`;

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

export async function initEncryption(payload: object): Promise<string> {
  const encrypted = await gcmEncrypt(JSON.stringify(payload));
  if (!isText(encrypted?.data) || !isText(encrypted?.key)) throw new Error('The host encrypted nothing');
  return formText(encrypted);
}
