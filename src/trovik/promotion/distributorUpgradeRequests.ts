import {getApiUrl} from '../core/requests/endpoints';
import {initiateAPICall} from '../core/requests/initiateAPICall';

/** Asks for the rights of a distributor; gives the bank's words for its consent. */
export async function upgradeToDistributor(): Promise<string | undefined> {
  const {end, reply} = await initiateAPICall({
    url: getApiUrl('UPGRADE_DIST'),
    payload: {},
    whenIdle: 'distributor upgrade',
  });
  return end === 'success' ? (reply?.meta?.description ?? '') : undefined;
}
