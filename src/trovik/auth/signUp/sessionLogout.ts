import {jsonHeaders, mergeHeaders} from '../../../shared/requests/http';
import {idProdEnvironment} from '../../core/environment';
import {positionHeaders} from '../../core/phone/positionHolder';
import {basicAuthorization} from '../../core/requests/authorization';
import {initEncryption} from '../../core/requests/encryption';
import {getApiUrl} from '../../core/requests/endpoints';
import {exchange} from '../../core/requests/exchange';
import {fetchNativeHeaders, getJwtToken} from '../../core/session';
import type {TestEnvironment} from '../../core/state/areas/session';
import {store} from '../../core/state/store';

/**
 * Ends the session that a sign-up had at the bank; true once the bank has answered, whatever it says. Test
 * environments may have the service elsewhere.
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
