import type {LoaderSwitch} from '@/trovik/core/overlays/loaderFor';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';

/** Requests the rights of a distributor. Returns the bank's message if it agrees, and nothing after a failure. */
export async function upgradeToDistributor(loader: LoaderSwitch): Promise<string | undefined> {
  const {value} = await initiateAPICall({
    url: getApiUrl('UPGRADE_DIST'),
    payload: {},
    whenIdle: 'distributor upgrade',
    loader,
    read: ({meta}) => meta?.description ?? '',
  });
  return value;
}
