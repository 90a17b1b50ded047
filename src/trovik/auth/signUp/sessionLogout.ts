import {jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {idProdEnvironment} from '@/trovik/core/environment';
import {positionHeaders} from '@/trovik/core/phone/positionHolder';
import {basicAuthorization} from '@/trovik/core/requests/authorization';
import {initEncryption} from '@/trovik/core/requests/encryption';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {exchange} from '@/trovik/core/requests/exchange';
import {fetchNativeHeaders, getJwtToken} from '@/trovik/core/session';
import type {TestEnvironment} from '@/trovik/core/state/areas/session';
import {store} from '@/trovik/core/state/store';

/**
 * Ends the sign-up's session at the bank. Returns true if the bank has answered at all. `elsewhere` has the addresses
 * of the service in test environments where it differs.
 */
export async function logoutSession(elsewhere: Partial<Record<TestEnvironment, string>>): Promise<boolean> {
  const moved = idProdEnvironment ? undefined : elsewhere[store.getState().getEnvType];
  const exchanged = await exchange(async () => ({
    url: moved ?? getApiUrl('SESSION_LOGOUT'),
    keepsAddress: true,
    headers: mergeHeaders(fetchNativeHeaders(), jsonHeaders, positionHeaders(), {
      'x-access-token': getJwtToken(),
      Authorization: await basicAuthorization(),
    }),
    body: await initEncryption({key: 'NODATA'}),
  }));
  return exchanged.end === 'answered' && !!exchanged.reply;
}
