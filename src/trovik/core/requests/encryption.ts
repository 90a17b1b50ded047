import {gcmEncrypt} from '@/host/kestrova';
import {formText} from '@/shared/requests/formText';

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

export async function initEncryption(payload: object): Promise<string> {
  const encrypted = await gcmEncrypt(JSON.stringify(payload));
  if (!isText(encrypted?.data) || !isText(encrypted?.key)) throw new Error('The host encrypted nothing');
  return formText(encrypted);
}
