import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';

/** Requests the rights of a distributor. Returns the bank's message if it agrees, and nothing after a failure. */
export async function upgradeToDistributor(): Promise<string | undefined> {
  const {value} = await initiateAPICall({
    url: getApiUrl('UPGRADE_DIST'),
    payload: {},
    whenIdle: 'distributor upgrade',
    read: ({meta}) => meta?.description ?? '',
  });
  return value;
}
