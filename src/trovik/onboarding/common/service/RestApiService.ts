// The client of the distributor, re-KYC and status services. It adds their headers, and ends the session after a 401.
// Otherwise it shows nothing, and leaves the loader alone. Call it through `runRequest`, which reads the envelope.
import {isConnected} from '@/host/InternetConnectionModule';
import {type Headers, mergeHeaders} from '@/shared/requests/http';
import {generateNumber, generateRandomFeSessionId} from '@/shared/requests/random';
import {initEncryption} from '@/trovik/core/requests/encryption';
import {exchange, type OutgoingRequest} from '@/trovik/core/requests/exchange';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {sessionExpire} from '@/trovik/core/requests/sessionExpiry';
import {fetchNativeHeaders, getDistAppType, getFlowToken} from '@/trovik/core/session';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {OnboardingEndpoints} from './OnboardingEndpoints';
import {servicePosition} from './servicePosition';

export interface ServiceCall {
  endpoint: keyof typeof OnboardingEndpoints;
  /** The id in the endpoint's path, such as an application's id or a PIN code. */
  id?: string;
  query?: Record<string, string>;
  headers?: Headers;
  body?: object;
  /** Encrypts the body. A GET has none, but gets the content type of an encrypted one. */
  encrypted?: boolean;
  /** Sends the app type "RET" instead of the distributor's. */
  retailer?: boolean;
}

type ServiceResult =
  | {end: 'answered'; isErrorStatus: boolean; body?: ServiceResponse}
  /** "unsent": there is no connection. "lost": it couldn't be built, or got no reply in time. */
  | {end: 'unsent' | 'lost'}
  /** The session has expired and the user has been told, or the user has signed out. */
  | {end: 'stopped'};

export const distributorAppType = () => getDistAppType() ?? OnboardingConst.APP_TYPE_DST;

export function addressOf({
  endpoint,
  id,
  query = {},
}: Pick<ServiceCall, 'endpoint' | 'id' | 'query'>): string {
  return Object.entries(query).reduce(
    (url, [name, value]) => `${url}${url.includes('?') ? '&' : '?'}${name}=${encodeURIComponent(value)}`,
    OnboardingEndpoints[endpoint].api({id}),
  );
}

const headersOf = ({headers, encrypted, retailer}: ServiceCall) =>
  mergeHeaders(
    {
      'x-access-token': getFlowToken(),
      Accept: 'application/json',
      channel: OnboardingConst.CHANNEL,
      appType: retailer ? OnboardingConst.RET_APP_TYPE : distributorAppType(),
      ...servicePosition.positionHeaders(),
      feSessionId: generateRandomFeSessionId(12),
    },
    headers,
    fetchNativeHeaders(),
    {
      contentid: generateNumber(5, true),
      'content-type': `application/${encrypted ? 'x-www-form-urlencoded' : 'json'}; charset=UTF-8`,
    },
  );

async function toMessage(call: ServiceCall): Promise<OutgoingRequest> {
  const {method} = OnboardingEndpoints[call.endpoint];
  const message = {method, url: addressOf(call), headers: headersOf(call), keepsAddress: true};
  if (method === 'GET') return message;
  const {body = {}, encrypted} = call;
  return {...message, body: encrypted ? await initEncryption(body) : JSON.stringify(body)};
}

/**
 * Once `isOver` returns true, nothing is sent, and a reply is ignored: that of a former customer could sign the agent
 * out.
 */
async function invoke(call: ServiceCall, isOver: () => boolean): Promise<ServiceResult> {
  let isOffline = false;
  const exchanged = await exchange(async () => {
    // If the host can't tell, the request is sent all the same.
    isOffline = !(await isConnected().catch(() => true));
    return isOffline || isOver() ? undefined : toMessage(call);
  });
  if (isOver()) return {end: 'stopped'};
  if (isOffline) return {end: 'unsent'};
  if (exchanged.end !== 'answered') return {end: exchanged.end === 'stopped' ? 'stopped' : 'lost'};

  const {status, reply} = exchanged;
  if (status !== 401) return {end: 'answered', isErrorStatus: status < 200 || status > 299, body: reply};
  sessionExpire(CommonConst.SESSION_EXPIRED);
  return {end: 'stopped'};
}

export const RestApiService = {invoke};
