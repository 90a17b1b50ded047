// Which services are asked, and with which keys: both are the host's to say.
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

/** Asked for at each use, and never kept. Rejects if the host is silent or hasn't got it. */
export async function getCurrentAccountKey(name: keyof CaKeySet): Promise<string> {
  const key = (await getCurrentAccountKeys())?.[name];
  if (!key) throw new Error(`The host has no ${name}`);
  return key;
}
