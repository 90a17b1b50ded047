import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';

/** Asks for the rights of a distributor; gives the bank's words for its consent. */
export async function upgradeToDistributor(): Promise<string | undefined> {
  const {value} = await initiateAPICall({
    url: getApiUrl('UPGRADE_DIST'),
    payload: {},
    whenIdle: 'distributor upgrade',
    read: ({meta}) => meta?.description ?? '',
  });
  return value;
}
