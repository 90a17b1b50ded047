// Requests that run side by side, to onboarding, promotion, market view, KPIs and tasks. `requestOrTell` and the
// `initiate...` functions show a failure and give nothing, so their callers just stop. The `...Quietly` functions leave
// the failure to their callers.

import {type Headers, jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {getLocation, positionHeaders} from '../phone/positionHolder';
import {
  type CustomerLogin,
  currentCustomerLogin,
  endSession,
  fetchNativeHeaders,
  getFlowToken,
  getJwtToken,
  renewToken,
} from '../session';
import {dispatch, store} from '../state/store';
import {initEncryption} from './encryption';
import {exchange} from './exchange';
import {hasExpired, type ServiceResponse} from './replies';
import {simbindErrorMsgMatrix} from './simbindErrorMsgMatrix';

export function getAPITechnicalError(): void {
  onErrorHandler({message2: MessageConst.API_TECHNICAL_ERROR});
}

/** Whether the id that the next step needs has come. If not, the technical error is shown. */
export function hasId(id: string | null | undefined): id is string {
  if (!id) getAPITechnicalError();
  return !!id;
}

/** Shows that the session is over. The popup's button leads to the sign-in. */
export function sessionExpire(reason: string): void {
  dispatch.showRetryErrorPopup(false);
  onErrorHandler({
    message2: reason || CommonConst.SESSION_EXPIRED,
    isFinal: true,
    callbackfn: endSession,
  });
}

/** Shows a failure. Before the sign-in, the popup's button leads back to it. */
export function showFailure(message2: string): void {
  onErrorHandler({
    message2,
    callbackfn: () => {
      if (store.getState().getCategory === 'PRM') dispatch.gotoLoginScreen(true);
    },
  });
}

const closeSheet = () => dispatch.showCustomBottomSheet(false);

export const withErrors = (text: string, {errors}: ServiceResponse) =>
  [text, ...(Array.isArray(errors) ? errors : []).map(error => error?.description)]
    .filter(Boolean)
    .join('. ') || MessageConst.SERVER_CONNECTION_FAILURE;

const isFailure = ({meta}: ServiceResponse) => String(meta?.status) === '1';

function explainHttpFailure(reply: ServiceResponse): string {
  if (isFailure(reply)) return withErrors(reply.meta?.description ?? '', reply);
  return (
    reply.message ||
    reply.exp ||
    (String(reply.status) === '404' && reply.error) ||
    MessageConst.SERVER_CONNECTION_FAILURE
  );
}

/** How a request has failed. The user knows of an expired session, but not yet of the others. */
export type Failure =
  /** "lost": the service didn't answer, but may have done what it was asked. */
  {end: 'refused' | 'lost' | 'unsent'; message: string} | {end: 'expired' | 'stopped'};

export type RequestResult<Data> = {end: 'accepted'; data: Data} | Failure;

const refused = (message: string): Failure => ({end: 'refused', message});

function expire(reason: string): Failure {
  sessionExpire(reason);
  return {end: 'expired'};
}

function readRefusal(reply: ServiceResponse): Failure {
  const {code, description = ''} = reply.meta ?? {};
  const text = simbindErrorMsgMatrix[String(code)] ?? description;
  if (!hasExpired(reply)) return refused(withErrors(text, reply));
  closeSheet();
  return expire(text);
}

function readReply<Data>(
  status: number,
  reply: ServiceResponse<Data>,
  customer: CustomerLogin | undefined,
  raw: boolean,
): RequestResult<Data> {
  const {meta} = reply;
  if (status !== 200 && status !== 201) {
    closeSheet();
    const end = status >= 500 && !isFailure(reply) ? 'lost' : 'refused';
    return {end, message: explainHttpFailure(reply)};
  }
  if (raw) return {end: 'accepted', data: reply as Data};
  if (meta?.status === '001') return expire(meta.description ?? '');
  if (isFailure(reply) || hasExpired(reply)) return readRefusal(reply);
  if (meta?.token) renewToken(meta.token, customer);
  if (String(meta?.status) === '0' && String(meta?.code) === '7000') return refused(meta?.description ?? '');
  return {end: 'accepted', data: reply.data ?? ({id: 1} as Data)};
}

/** Without a session the services expect the text "null". */
export const accessToken = () => ({'x-access-token': getFlowToken() ?? 'null'});

export type HeadersAndBody = [headers: Record<string, string>, body?: string | FormData];

/**
 * Builds and sends a request, for a caller that handles a failure itself. The result has the reply's `data`, or with
 * `raw` the whole reply. Once `signal` is aborted, nothing more is sent, and the request ends as "stopped".
 */
export async function requestQuietly<Data>(
  method: 'GET' | 'POST',
  url: string,
  build: () => Promise<HeadersAndBody>,
  raw = false,
  signal?: AbortSignal,
): Promise<RequestResult<Data>> {
  // Whose token is sent must be known before the first wait: meanwhile another customer may log in.
  let customer = currentCustomerLogin();
  const exchanged = await exchange<Data>(async () => {
    const [headers, body] = await build();
    // Compared before the reply: by then another one may have renewed the agent's token.
    if (headers['x-access-token'] === getJwtToken()) customer = undefined;
    return signal?.aborted ? undefined : {method, url, headers, body};
  });
  if (signal?.aborted) {
    // The session goes on, so a new token must be kept.
    const reply = exchanged.end === 'answered' ? exchanged.reply : undefined;
    if (reply?.meta?.token && !isFailure(reply)) renewToken(reply.meta.token, customer);
    return {end: 'stopped'};
  }
  if (exchanged.end === 'answered' && exchanged.reply) {
    return readReply(exchanged.status, exchanged.reply, customer, raw);
  }
  if (exchanged.end === 'stopped') return {end: 'stopped'};
  if (exchanged.end === 'unsent') return {end: 'unsent', message: MessageConst.API_TECHNICAL_ERROR};
  closeSheet();
  return {end: 'lost', message: MessageConst.SOMETHING_WENT_WRONG};
}

export function tellFailure(failure: Failure): void {
  if (failure.end === 'unsent') getAPITechnicalError();
  else if ('message' in failure) showFailure(failure.message);
}

/** Like `requestQuietly`, but shows a failure and then gives nothing. */
export const requestOrTell = <Data>(...call: Parameters<typeof requestQuietly>) =>
  dataOrTell(requestQuietly<Data>(...call));

async function dataOrTell<Data>(request: Promise<RequestResult<Data>>): Promise<Data | undefined> {
  const result = await request;
  if (result.end === 'accepted') return result.data;
  tellFailure(result);
  return undefined;
}

/** Sends exactly these headers and this body. */
export const initiateApi = <Data>(
  method: 'GET' | 'POST',
  url: string,
  headers: Record<string, string>,
  body?: string | FormData,
  raw?: boolean,
) => requestOrTell<Data>(method, url, async () => [headers, body], raw);

/** Headers that the host must be asked for come from a function. If it fails, nothing is sent. */
export const postQuietly = <Data>(
  url: string,
  headers: Headers | (() => Promise<Headers>),
  payload: object,
  signal?: AbortSignal,
) =>
  requestQuietly<Data>(
    'POST',
    url,
    async () => [
      mergeHeaders(
        accessToken(),
        {apptype: 'RET'},
        positionHeaders(),
        fetchNativeHeaders(),
        typeof headers === 'function' ? await headers() : headers,
      ),
      payload instanceof FormData
        ? payload
        : url.includes('/v2/') || url.includes('/api/v1/files')
          ? JSON.stringify(payload)
          : await initEncryption(payload),
    ],
    false,
    signal,
  );

/** Not the `initiateAPICall` of initiateAPICall.ts, whose calls go one at a time. */
export const initiateAPICall = <Data>(...call: Parameters<typeof postQuietly>) =>
  dataOrTell(postQuietly<Data>(...call));

export const initiateDistAPICall = <Data>(url: string, headers: Headers, body: FormData) =>
  requestOrTell<Data>('POST', url, async () => [
    mergeHeaders(headers, accessToken(), positionHeaders(), fetchNativeHeaders()),
    body,
  ]);

export const getQuietly = <Data>(url: string, headers: Headers, raw = false, signal?: AbortSignal) =>
  requestQuietly<Data>(
    'GET',
    url,
    async () => [
      mergeHeaders({apptype: 'RET'}, headers, positionHeaders(), fetchNativeHeaders(), accessToken()),
    ],
    raw,
    signal,
  );

export const initiateGETAPICall = <Data>(...call: Parameters<typeof getQuietly>) =>
  dataOrTell(getQuietly<Data>(...call));

export const standardHeaders = {...jsonHeaders, channel: 'PAPP', contentid: generateNumber(5, true)};

/** The position as the phone gave it. `positionHeaders` rounds it to 6 decimals. */
export const exactPosition = (): Headers => {
  const position = getLocation();
  if (!position) throw new Error('No position yet');
  return {latitude: String(position.latitude), longitude: String(position.longitude)};
};
