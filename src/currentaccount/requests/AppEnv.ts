// Which services are asked, and with which keys. The host decides both.
import {isDebuggable} from '@/host/RNUtils';
import {type CaKeySet, getCurrentAccountKeys} from '@/host/RNVTMUtilityBridge';
import {settings} from '@/settings';

let isTestBuild: boolean | undefined;

export function isSitEnv(): boolean {
  isTestBuild ??= isDebuggable();
  return isTestBuild;
}

export const getAPIBase = () =>
  isSitEnv()
    ? `https://${settings.hosts.selfServiceTest}/cmsb2b/ca_mapp`
    : `https://${settings.hosts.selfService}/ca_mapp`;

/** Asks the host at each use; the key is never kept. Rejects if the host doesn't answer or doesn't have the key. */
export async function getCurrentAccountKey(name: keyof CaKeySet): Promise<string> {
  const key = (await getCurrentAccountKeys())?.[name];
  if (!key) throw new Error(`The host has no ${name}`);
  return key;
}
