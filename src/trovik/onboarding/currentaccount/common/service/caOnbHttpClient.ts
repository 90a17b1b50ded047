// How a request to the onboarding service is addressed, signed and encrypted.
import * as storage from '@/device/storage';
import {settings} from '@/settings';
import {type Headers, mergeHeaders} from '@/shared/requests/http';
import {idProdEnvironment} from '@/trovik/core/environment';
import {fillIn} from '@/trovik/core/requests/endpoints';
import {exchange} from '@/trovik/core/requests/exchange';
import {getJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {Configs} from '../tables/Configs';
import {Cont} from '../tables/Cont';
import {URL} from '../tables/URL';
import {generateEncryptedKeyData} from './hostKeys';
import {generateRandomFeSessionId} from './identifiers';

export interface CaRequest {
  method: 'GET' | 'POST';
  /** A row of `URL`. */
  path: string;
  /** The values for the braces in the path. */
  at?: Record<string, string | undefined>;
  /** A record is encrypted; a multipart form is sent as it is. */
  body?: object;
  headers?: Headers;
  /** Time limit in milliseconds, in place of the settings'. */
  limit?: number;
}

/** Remembers the test environment of this login, which a test build uses until the next one. */
export async function keepEnvironment(): Promise<void> {
  if (!idProdEnvironment) await storage.write(Cont.SIT_ENV, store.getState().getEnvType);
}

async function getAPIBase(): Promise<string> {
  if (idProdEnvironment) return URL.HTTP_BASE_URL_PROD;
  return (await storage.read(Cont.SIT_ENV)) === 'ev1' ? URL.HTTP_BASE_URL_SIT_QA : URL.HTTP_BASE_URL_SIT;
}

function preparePost(body: object = {}): {headers: Headers; body: string | FormData} {
  const {caSession} = store.getState();
  const headers = {'ca-onb-token': caSession?.token};
  if (body instanceof FormData) return {headers, body};
  return {
    headers: {...headers, 'Content-Type': 'application/x-www-form-urlencoded'},
    body: generateEncryptedKeyData({
      ...body,
      caOnbId: caSession?.mobileNumber ?? null,
      useCase: Configs.CA_ONBOARDING,
    }),
  };
}

/** These win over the caller's headers. */
const standardHeaders = () => ({
  'x-access-token': getJwtToken(),
  contentId: `caob${generateRandomFeSessionId(10)}`,
  channel: Configs.CA_CHANNEL,
  appType: Cont.CA_BIOMETRIC,
  feSessionId: generateRandomFeSessionId(10),
});

export const caOnbHttpClient = <Data>({method, path, at = {}, body, headers, limit}: CaRequest) =>
  exchange<Data>(async () => {
    if (!idProdEnvironment) console.debug(path);
    const post = method === 'POST' ? preparePost(body) : undefined;
    return {
      method,
      url: (await getAPIBase()) + fillIn(path, at),
      headers: mergeHeaders({Accept: 'application/json'}, headers, post?.headers, standardHeaders()),
      body: post?.body,
      limit: limit ?? settings.limits.currentAccountRequest,
      keepsAddress: true,
    };
  });
