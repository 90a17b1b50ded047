// The client of the distributor, re-KYC and status services: its headers, and what it makes of a 401. It shows nothing
// else and leaves the loader alone. Requests go through `runRequest`, which reads the envelope.
import {isConnected} from '@/host/InternetConnectionModule';
import {type Headers, mergeHeaders} from '@/shared/requests/http';
import {generateNumber, generateRandomFeSessionId} from '@/shared/requests/random';
import {initEncryption} from '@/trovik/core/requests/encryption';
import {exchange, type Message} from '@/trovik/core/requests/exchange';
import {sessionExpire} from '@/trovik/core/requests/parallelRequests';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {fetchNativeHeaders, getDistAppType, getFlowToken} from '@/trovik/core/session';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {OnboardingEndpoints} from './OnboardingEndpoints';
import {servicePosition} from './servicePosition';

export interface ServiceCall {
  endpoint: keyof typeof OnboardingEndpoints;
  /** What the endpoint's path asks for: an application id, a PIN code. */
  id?: string;
  query?: Record<string, string>;
  headers?: Headers;
  body?: object;
  /** A GET has no body, but tells it by its content type all the same. */
  encrypted?: boolean;
  /** Goes out as "RET", not with the distributor's app type. */
  retailer?: boolean;
}

type ServiceResult =
  | {end: 'answered'; isErrorStatus: boolean; body?: ServiceResponse}
  /** Not sent, or no reply in time. */
  | {end: 'lost'}
  /** The session has expired, of which the user has been told, or its user has gone. */
  | {end: 'stopped'};

const offline: ServiceResponse = {
  meta: {code: '1', description: OnboardingConst.NO_INTERNET_CONNECTION, status: 1},
};

/** Whether this refusal is the client's own, given in the bank's place. */
export const saysOffline = ({meta}: Pick<ServiceResponse, 'meta'>) => meta === offline.meta;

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

async function toMessage(call: ServiceCall): Promise<Message> {
  const {method} = OnboardingEndpoints[call.endpoint];
  const message = {method, url: addressOf(call), headers: headersOf(call), keepsAddress: true};
  if (method === 'GET') return message;
  const {body = {}, encrypted} = call;
  return {...message, body: encrypted ? await initEncryption(body) : JSON.stringify(body)};
}

async function invoke(call: ServiceCall): Promise<ServiceResult> {
  let isOffline = false;
  const exchanged = await exchange(async () => {
    // A host that can't tell is no reason not to try.
    isOffline = !(await isConnected().catch(() => true));
    return isOffline ? undefined : toMessage(call);
  });
  if (isOffline) return {end: 'answered', isErrorStatus: false, body: offline};
  if (exchanged.end !== 'answered') return {end: exchanged.end === 'stopped' ? 'stopped' : 'lost'};

  const {status, reply} = exchanged;
  if (status !== 401) return {end: 'answered', isErrorStatus: status < 200 || status > 299, body: reply};
  sessionExpire(CommonConst.SESSION_EXPIRED);
  return {end: 'stopped'};
}

export const RestApiService = {invoke};
