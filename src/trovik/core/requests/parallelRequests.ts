// Requests that don't wait for each other, to the services that take any number at once: onboarding and promotion,
// market view, KPIs, tasks. Those that give data tell the user of a failure, so a caller that gets nothing just stops.

import {type Headers, jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {getLocation, positionHeaders} from '../phone/positionHolder';
import {
  endSession,
  fetchNativeHeaders,
  getCustomerToken,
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

/** Whether there is the id that the next step needs; if not, the user is told. */
export function hasId(id: string | null | undefined): id is string {
  if (!id) getAPITechnicalError();
  return !!id;
}

/** Tells that the session is over; its button leads to the sign-in. */
export function sessionExpire(reason: string): void {
  dispatch.showRetryErrorPopup(false);
  onErrorHandler({
    message2: reason || CommonConst.SESSION_EXPIRED,
    isFinal: true,
    callbackfn: endSession,
  });
}

/** Tells of a failure; before the sign-in, the popup's button then leads back to it. */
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

/** A call that gave nothing. Of an expired session the user has been told; of the others not yet. */
export type Failure =
  /** "lost": no answer of the service came, though it may have done what it was asked. */
  {end: 'refused' | 'lost' | 'unsent'; message: string} | {end: 'expired' | 'stopped'};

export type Ending<Data> = {end: 'accepted'; data: Data} | Failure;

const refused = (message: string): Failure => ({end: 'refused', message});

function expire(reason: string): Failure {
  sessionExpire(reason);
  return {end: 'expired'};
}

function judgeRefusal(reply: ServiceResponse): Failure {
  const {code, description = ''} = reply.meta ?? {};
  const text = simbindErrorMsgMatrix[String(code)] ?? description;
  if (!hasExpired(reply)) return refused(withErrors(text, reply));
  closeSheet();
  return expire(text);
}

function judge<Data>(
  status: number,
  reply: ServiceResponse<Data>,
  ofCustomer: boolean,
  raw: boolean,
): Ending<Data> {
  const {meta} = reply;
  if (status !== 200 && status !== 201) {
    closeSheet();
    const end = status >= 500 && !isFailure(reply) ? 'lost' : 'refused';
    return {end, message: explainHttpFailure(reply)};
  }
  if (raw) return {end: 'accepted', data: reply as Data};
  if (meta?.status === '001') return expire(meta.description ?? '');
  if (isFailure(reply) || hasExpired(reply)) return judgeRefusal(reply);
  if (meta?.token) renewToken(meta.token, ofCustomer);
  if (String(meta?.status) === '0' && String(meta?.code) === '7000') return refused(meta?.description ?? '');
  return {end: 'accepted', data: reply.data ?? ({id: 1} as Data)};
}

/** The service expects the text "null" while there is no session. */
export const accessToken = () => ({'x-access-token': getFlowToken() ?? 'null'});

export type Content = [headers: Record<string, string>, body?: string | FormData];

/**
 * Builds and sends a request, for a caller that tells of a failure in its own way. A success has the reply's `data`, or
 * the whole reply when `raw`. Once `signal` has ended, nothing is sent any more and the end is "stopped".
 */
export async function requestQuietly<Data>(
  method: 'GET' | 'POST',
  url: string,
  build: () => Promise<Content>,
  raw = false,
  signal?: AbortSignal,
): Promise<Ending<Data>> {
  let ofCustomer = false;
  const exchanged = await exchange<Data>(async () => {
    const [headers, body] = await build();
    // Known before the reply: another one may renew the token meanwhile.
    ofCustomer = !!getCustomerToken() && headers['x-access-token'] !== getJwtToken();
    return signal?.aborted ? undefined : {method, url, headers, body};
  });
  if (signal?.aborted) {
    // The session goes on, with the token that the bank gave last.
    const reply = exchanged.end === 'answered' ? exchanged.reply : undefined;
    if (reply?.meta?.token && !isFailure(reply)) renewToken(reply.meta.token, ofCustomer);
    return {end: 'stopped'};
  }
  if (exchanged.end === 'answered' && exchanged.reply) {
    return judge(exchanged.status, exchanged.reply, ofCustomer, raw);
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

/** An attempt that tells of its failure in the popup, and then gives nothing. */
export const requestOrTell = <Data>(...call: Parameters<typeof requestQuietly>) =>
  dataOf(requestQuietly<Data>(...call));

async function dataOf<Data>(attempted: Promise<Ending<Data>>): Promise<Data | undefined> {
  const ending = await attempted;
  if (ending.end === 'accepted') return ending.data;
  tellFailure(ending);
  return undefined;
}

/** Sends exactly what it is given. */
export const initiateApi = <Data>(
  method: 'GET' | 'POST',
  url: string,
  headers: Record<string, string>,
  body?: string | FormData,
  raw?: boolean,
) => requestOrTell<Data>(method, url, async () => [headers, body], raw);

/**
 * Not the `initiateAPICall` of initiateAPICall.ts, whose calls go one at a time.
 * Headers that the host must be asked for are given by a function: if that fails, nothing is sent.
 */
export const initiateAPICall = <Data>(
  url: string,
  headers: Headers | (() => Promise<Headers>),
  payload: object,
  signal?: AbortSignal,
) =>
  requestOrTell<Data>(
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
  dataOf(getQuietly<Data>(...call));

export const standardHeaders = {...jsonHeaders, channel: 'PAPP', contentid: generateNumber(5, true)};

/** The position as the phone gave it, not cut to 6 decimals as elsewhere. */
export const exactPosition = (): Headers => {
  const position = getLocation();
  if (!position) throw new Error('No position yet');
  return {latitude: String(position.latitude), longitude: String(position.longitude)};
};
