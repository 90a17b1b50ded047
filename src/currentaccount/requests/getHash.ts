import {sha512} from '@/host/sha512lib';
import {getCurrentAccountKey, isSitEnv} from './AppEnv';

export type HashField = string | number | null;

/** Returns the "x-hash" of a request. Like the services, it sets no separator after empty fields at the beginning. */
export async function getHash(fields: readonly HashField[]): Promise<string> {
  const key = await getCurrentAccountKey(isSitEnv() ? 'caKeySit' : 'caKeyProd');
  const joined = fields.reduce<string>((text, field) => (text ? `${text}#${field}` : String(field)), '');
  const digest = await sha512(`${joined}#${key}`);
  if (!digest) throw new Error('The host gave no digest');
  return digest;
}
