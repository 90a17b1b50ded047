// One request to the request service, from the position before it to the popup after it. The caller shows the loader:
// `underLoader` keeps it on through a whole chain of requests.
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {currentCustomerLogin, renewToken} from '@/trovik/core/session';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {RestApiService, type ServiceCall} from './RestApiService';
import {refreshServicePosition} from './servicePosition';

export interface ServiceRequest extends ServiceCall {
  /** Takes a new position first. Otherwise the last one that was stored is sent. */
  locates?: boolean;
  /** How a reply with an HTTP error status is read: as an envelope like any other, or not at all. */
  errorStatus?: 'envelope' | 'no reply';
  /**
   * How the user is told the server's reason for a refusal: in an error popup, or in one of the type "info". With
   * "silence" the caller itself tells the user of any failure, a lost reply included.
   */
  onRefusal?: 'popup' | 'info' | 'silence';
  /**
   * The popup's text if no readable reply comes; empty for no popup. Missing: "Something went wrong", but no popup if
   * `onRefusal` is "silence".
   */
  onNoReply?: string;
  /** The `meta.token` of an accepted reply replaces the token with which the request was sent. */
  renewsToken?: boolean;
  /** The signal of the screen that asks. Once it has ended, nothing is sent, and the user is told nothing. */
  signal?: AbortSignal;
}

export type Outcome<Data> =
  /** "offline": there is no connection, and nothing was sent. The user is told as of a refusal. */
  | {end: 'accepted' | 'refused' | 'offline'; meta: NonNullable<ServiceResponse['meta']>; data?: Data | null}
  /** "stopped": the user has been told why (no position, session expired), or has left. */
  | {end: 'lost' | 'stopped'; meta?: undefined; data?: undefined};

/** Some services put the envelope into another `data`. */
const findEnvelope = (body?: ServiceResponse | null): ServiceResponse | undefined =>
  !body || body.meta ? (body ?? undefined) : findEnvelope(body.data as ServiceResponse | undefined);

/**
 * These endpoints read lists, which the bank may send as `data` without `meta`. From any other endpoint a body without
 * `meta` doesn't say whether the bank has accepted.
 */
const bareLists: ServiceCall['endpoint'][] = ['getConsentData', 'getRetRekycConsent', 'getShopEditConsent'];

const readBare = (endpoint: ServiceCall['endpoint'], body?: ServiceResponse): ServiceResponse | undefined =>
  bareLists.includes(endpoint) && body?.data ? {meta: {status: 0}, data: body.data} : undefined;

const offline: ServiceResponse = {meta: {description: OnboardingConst.NO_INTERNET_CONNECTION}};

const validateResponse = ({meta}: ServiceResponse) => meta?.status === 0;

export const reasonOf = ({meta}: Outcome<unknown>) =>
  meta?.description || OnboardingConst.SOMETHING_WENT_WRONG;

export async function runRequest<Data = unknown>(request: ServiceRequest): Promise<Outcome<Data>> {
  const {locates, errorStatus = 'envelope', onRefusal = 'popup', renewsToken, signal} = request;
  const {onNoReply = onRefusal === 'silence' ? undefined : OnboardingConst.SOMETHING_WENT_WRONG} = request;
  if ((locates && !(await refreshServicePosition(signal))) || signal?.aborted) return {end: 'stopped'};

  const customer = currentCustomerLogin();
  const result = await RestApiService.invoke(request);
  if (result.end === 'stopped' || signal?.aborted) return {end: 'stopped'};

  const isRead = result.end === 'answered' && (errorStatus === 'envelope' || !result.isErrorStatus);
  const body = isRead ? result.body : undefined;
  const envelope =
    result.end === 'offline' ? offline : (findEnvelope(body) ?? readBare(request.endpoint, body));
  if (!envelope?.meta) {
    if (onNoReply) onErrorHandler({message2: onNoReply});
    return {end: 'lost'};
  }

  const {meta} = envelope;
  const data = envelope.data as Data | undefined;
  if (validateResponse(envelope)) {
    if (renewsToken && meta.token) renewToken(meta.token, customer);
    return {end: 'accepted', meta, data};
  }
  const refusal = {end: result.end === 'offline' ? 'offline' : 'refused', meta, data} as const;
  if (onRefusal !== 'silence') {
    onErrorHandler({message2: reasonOf(refusal), type: onRefusal === 'info' ? OnboardingConst.INFO : ''});
  }
  return refusal;
}

/** For a caller that only needs to know whether the request was accepted. */
export const isAccepted = async (request: ServiceRequest) => (await runRequest(request)).end === 'accepted';

/** Gives the `data` of an accepted reply, in which any field may be missing. Gives nothing after any other end. */
export async function fetchData<Data>(request: ServiceRequest): Promise<Partial<Data> | undefined> {
  const {end, data} = await runRequest<Data>(request);
  return end === 'accepted' ? (data ?? {}) : undefined;
}

/** Whether the bank has accepted or refused. */
export const isAnswered = ({end}: Outcome<unknown>) => end === 'accepted' || end === 'refused';

/**
 * Gives a saved record. It is empty after a refusal, as the bank may have none yet. Gives nothing if the bank hasn't
 * answered.
 */
export async function fetchSaved<Data>(request: ServiceRequest): Promise<Partial<Data> | undefined> {
  const outcome = await runRequest<Data>(request);
  if (!isAnswered(outcome)) return undefined;
  return (outcome.end === 'accepted' && outcome.data) || {};
}

/** For an accepted reply that lacks what the next step needs. */
export function showSomethingWentWrong(): undefined {
  onErrorHandler({message2: OnboardingConst.SOMETHING_WENT_WRONG});
}
