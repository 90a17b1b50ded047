import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';

/** Requests the rights of a distributor. Returns the bank's message if it agrees, and nothing after a failure. */
export const upgradeToDistributor = () =>
  callOrTell({
    url: getApiUrl('UPGRADE_DIST'),
    payload: {},
    whenIdle: 'distributor upgrade',
    read: ({meta}) => meta?.description ?? '',
  });
