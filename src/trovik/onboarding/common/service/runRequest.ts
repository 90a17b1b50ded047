// One request to the request service, from the position before it to the popup after it. The caller shows the loader:
// `underLoader` keeps it on through a whole chain of requests.
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {isAnswered, type Outcome, type ToldOutcome} from '@/trovik/core/requests/outcome';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {currentCustomerLogin, renewToken, watchCustomer} from '@/trovik/core/session';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {RestApiService, type ServiceCall} from './RestApiService';
import {refreshServicePosition} from './servicePosition';

export interface ServiceRequest extends ServiceCall {
  /** Takes a new position first. Otherwise the last one that was stored is sent. */
  locates?: boolean;
  /** How a reply with an HTTP error status is read: as an envelope like any other, or not at all. */
  errorStatus?: 'envelope' | 'no reply';
  /** An accepted reply without `data` counts as a refusal. */
  needsData?: boolean;
  /** The `meta.token` of an accepted reply replaces the token with which the request was sent. */
  renewsToken?: boolean;
  /** The signal of the screen that asks. Once it has ended, nothing is sent, and the user is told nothing. */
  signal?: AbortSignal;
}

/** How the user is told of a failure. */
export interface ToldRequest extends ServiceRequest {
  /** The type of the popup that tells the bank's reason for a refusal. */
  refusalType?: 'info';
  /** The popup's text if no readable reply comes. Missing: "Something went wrong". Null: there is no popup. */
  noReplyText?: string | null;
}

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

const validateResponse = ({meta}: ServiceResponse) => meta?.status === 0;

/**
 * Leaves it to the caller to tell the user of a failure. Only of a missing position and of a session's end they have
 * been told: both end as "stopped". So does a request if the customer has changed meanwhile: what follows the reply
 * would be done for the next one.
 */
export async function runQuietly<Data>(request: ServiceRequest): Promise<Outcome<Data | undefined>> {
  const {locates, errorStatus = 'envelope', needsData, renewsToken, signal} = request;
  const customer = currentCustomerLogin();
  const hasCustomerChanged = watchCustomer();
  const isOver = () => !!signal?.aborted || hasCustomerChanged();
  if ((locates && !(await refreshServicePosition(signal))) || isOver()) return {end: 'stopped'};

  const result = await RestApiService.invoke(request, isOver);
  if (result.end === 'stopped') return {end: 'stopped'};
  if (result.end === 'unsent') return {end: 'unsent', message: OnboardingConst.NO_INTERNET_CONNECTION};

  const isRead = result.end === 'answered' && (errorStatus === 'envelope' || !result.isErrorStatus);
  const body = isRead ? result.body : undefined;
  const envelope = findEnvelope(body) ?? readBare(request.endpoint, body);
  if (!envelope?.meta) return {end: 'lost', message: OnboardingConst.SOMETHING_WENT_WRONG};

  const {status, description, code, token} = envelope.meta;
  const value = (envelope.data ?? undefined) as Data | undefined;
  if (!validateResponse(envelope) || (needsData && !value)) {
    const message = description || OnboardingConst.SOMETHING_WENT_WRONG;
    // With any other status, the code says nothing about the refusal.
    return {end: 'refused', message, code: String(status) === '1' ? code : undefined, value};
  }
  if (renewsToken && token) renewToken(token, customer);
  return {end: 'accepted', value};
}

function tellNoReply({noReplyText = OnboardingConst.SOMETHING_WENT_WRONG}: ToldRequest): void {
  if (noReplyText) onErrorHandler({message2: noReplyText});
}

/** Tells the user of a failure, as the request says. */
export async function runRequest<Data>(request: ToldRequest): Promise<ToldOutcome<Data | undefined>> {
  const {message, ...outcome} = await runQuietly<Data>(request);
  if (outcome.end === 'lost') tellNoReply(request);
  else if (message) onErrorHandler({message2: message, type: request.refusalType});
  return outcome;
}

/** For a caller that only needs to know whether the request was accepted. */
export const isAccepted = async (request: ToldRequest) => (await runRequest(request)).end === 'accepted';

/** Returns the `data` of an accepted reply, in which any field may be missing. */
export async function fetchData<Data>(request: ToldRequest): Promise<Partial<Data> | undefined> {
  const {end, value} = await runRequest<Data>(request);
  return end === 'accepted' ? (value ?? {}) : undefined;
}

/**
 * Returns what the next step needs of an accepted reply. If `read` doesn't find it in the `data`, the user is told the
 * same as without a reply.
 */
export async function fetchNeeded<Data, Value>(
  request: ToldRequest,
  read: (data: Data) => Value | null | undefined,
): Promise<Value | undefined> {
  const {end, value: data} = await runRequest<Data>(request);
  if (end !== 'accepted') return undefined;
  const needed = data && read(data);
  if (!needed) tellNoReply(request);
  return needed || undefined;
}

/** Returns a saved record. It is empty after a refusal, as the bank may have none yet. Null if there was no answer. */
export async function fetchSaved<Data>(request: ServiceRequest): Promise<Partial<Data> | null> {
  const outcome = await runRequest<Data>({...request, noReplyText: null});
  if (!isAnswered(outcome)) return null;
  return (outcome.end === 'accepted' && outcome.value) || {};
}

/** For an accepted reply that lacks what the next step needs. */
export function showSomethingWentWrong(): undefined {
  onErrorHandler({message2: OnboardingConst.SOMETHING_WENT_WRONG});
}
