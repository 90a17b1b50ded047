// One request over the request service, from the position before it to the popup after it. The loader is the caller's:
// `underLoader` keeps it on through a whole chain of requests.
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {getCustomerToken, renewToken} from '@/trovik/core/session';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {RestApiService, type ServiceCall, saysOffline} from './RestApiService';
import {refreshServicePosition} from './servicePosition';

export interface ServiceRequest extends ServiceCall {
  /** Takes a new position first; without it the one that an earlier request stored is sent. */
  locates?: boolean;
  /** What the body of a reply with an HTTP error status counts as. */
  errorStatus?: 'envelope' | 'no reply';
  /**
   * How the server's reason for a refusal is told: in the popup, or in one of the type "info". With "silence" the
   * caller tells of any failure itself, also of a lost reply.
   */
  onRefusal?: 'popup' | 'info' | 'silence';
  /** The popup when no envelope comes, if it isn't "Something went wrong"; empty for none. */
  onNoReply?: string;
  /** The `meta.token` of an accepted reply renews the token that the request carried. */
  renewsToken?: boolean;
  /** That of the screen that asks: once it has ended, nothing is sent and nothing told. */
  signal?: AbortSignal;
}

export type Outcome<Data> =
  | {end: 'accepted' | 'refused'; meta: NonNullable<ServiceResponse['meta']>; data?: Data | null}
  /** "stopped": the user has been told why (no position, session expired), or is no longer there. */
  | {end: 'lost' | 'stopped'; meta?: undefined; data?: undefined};

/** Some services wrap their envelope in another `data`. */
const findEnvelope = (body?: ServiceResponse | null): ServiceResponse | undefined =>
  !body || body.meta ? (body ?? undefined) : findEnvelope(body.data as ServiceResponse | undefined);

/** Lists to read, which the bank may send as bare `data`. Of any other call a body without `meta` tells nothing. */
const bareLists: ServiceCall['endpoint'][] = ['getConsentData', 'getRetRekycConsent', 'getShopEditConsent'];

const readBare = (endpoint: ServiceCall['endpoint'], body?: ServiceResponse): ServiceResponse | undefined =>
  bareLists.includes(endpoint) && body?.data ? {meta: {status: 0}, data: body.data} : undefined;

const validateResponse = ({meta}: ServiceResponse) => meta?.status === 0;

export const reasonOf = ({meta}: Outcome<unknown>) =>
  meta?.description || OnboardingConst.SOMETHING_WENT_WRONG;

export async function runRequest<Data = unknown>(request: ServiceRequest): Promise<Outcome<Data>> {
  const {locates, errorStatus = 'envelope', onRefusal = 'popup', renewsToken, signal} = request;
  const {onNoReply = onRefusal === 'silence' ? undefined : OnboardingConst.SOMETHING_WENT_WRONG} = request;
  if ((locates && !(await refreshServicePosition(signal))) || signal?.aborted) return {end: 'stopped'};

  const ofCustomer = !!getCustomerToken();
  const result = await RestApiService.invoke(request);
  if (result.end === 'stopped' || signal?.aborted) return {end: 'stopped'};

  const isRead = result.end === 'answered' && (errorStatus === 'envelope' || !result.isErrorStatus);
  const body = isRead ? result.body : undefined;
  const envelope = findEnvelope(body) ?? readBare(request.endpoint, body);
  if (!envelope?.meta) {
    if (onNoReply) onErrorHandler({message2: onNoReply});
    return {end: 'lost'};
  }

  const {meta} = envelope;
  const data = envelope.data as Data | undefined;
  if (validateResponse(envelope)) {
    if (renewsToken && meta.token) renewToken(meta.token, ofCustomer);
    return {end: 'accepted', meta, data};
  }
  const refusal = {end: 'refused', meta, data} as const;
  if (onRefusal !== 'silence') {
    onErrorHandler({message2: reasonOf(refusal), type: onRefusal === 'info' ? OnboardingConst.INFO : ''});
  }
  return refusal;
}

/** For a request that only has to be accepted. */
export const isAccepted = async (request: ServiceRequest) => (await runRequest(request)).end === 'accepted';

/** The `data` of an accepted reply, of which anything may be missing; nothing after any other end. */
export async function fetchData<Data>(request: ServiceRequest): Promise<Partial<Data> | undefined> {
  const {end, data} = await runRequest<Data>(request);
  return end === 'accepted' ? (data ?? {}) : undefined;
}

/** Whether the bank itself has said yes or no. Without a connection the client refuses in its place. */
export const isAnswered = (outcome: Outcome<unknown>) => !!outcome.meta && !saysOffline(outcome);

/** A saved record, of which there may be none yet: empty after a refusal, and nothing if the bank hasn't answered. */
export async function fetchSaved<Data>(request: ServiceRequest): Promise<Partial<Data> | undefined> {
  const outcome = await runRequest<Data>(request);
  if (!isAnswered(outcome)) return undefined;
  return (outcome.end === 'accepted' && outcome.data) || {};
}

/** For an accepted reply that lacks what the next step needs. */
export function showSomethingWentWrong(): undefined {
  onErrorHandler({message2: OnboardingConst.SOMETHING_WENT_WRONG});
}
