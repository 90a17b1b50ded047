// How the onboarding services are asked. Any number of calls may run at once; a caller that gets nothing can
// stop, as the user has already been told why.

import {type Headers, jsonHeaders, mergeHeaders} from '../../../shared/requests/http';
import {generateNumber} from '../../../shared/requests/random';
import {MessageConst} from '../../texts/MessageConst';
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
    message2: reason || 'Session expired. You will be navigated to Login page.',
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
export type Failure = ({end: 'failed' | 'unsent'; message: string} | {end: 'expired' | 'forgotten'}) & {
  /** No answer of the service came, though it may have done what it was asked. */
  isInDoubt?: boolean;
};

export type Ending<Data> = {end: 'success'; data: Data} | Failure;

const failed = (message: string, isInDoubt = false): Failure => ({end: 'failed', message, isInDoubt});

function expire(reason: string): Failure {
  sessionExpire(reason);
  return {end: 'expired'};
}

function judgeRefusal(reply: ServiceResponse): Failure {
  const {code, description = ''} = reply.meta ?? {};
  const text = simbindErrorMsgMatrix[String(code)] ?? description;
  if (!hasExpired(reply)) return failed(withErrors(text, reply));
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
    return failed(explainHttpFailure(reply), status >= 500 && !isFailure(reply));
  }
  if (raw) return {end: 'success', data: reply as Data};
  if (meta?.status === '001') return expire(meta.description ?? '');
  if (isFailure(reply) || hasExpired(reply)) return judgeRefusal(reply);
  if (meta?.token) renewToken(meta.token, ofCustomer);
  if (String(meta?.status) === '0' && String(meta?.code) === '7000') return failed(meta?.description ?? '');
  return {end: 'success', data: reply.data ?? ({id: 1} as Data)};
}

/** The service expects the text "null" while there is no session. */
export const accessToken = () => ({'x-access-token': getFlowToken() ?? 'null'});

export type Content = [headers: Record<string, string>, body?: string | FormData];

/**
 * Builds and sends a request, for a caller that tells of a failure in its own way. A success has the reply's `data`, or
 * the whole reply when `raw`. Once `signal` has called it off it isn't sent any more, and is forgotten.
 */
export async function attempt<Data>(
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
    return {end: 'forgotten'};
  }
  if (exchanged.end === 'answered' && exchanged.reply) {
    return judge(exchanged.status, exchanged.reply, ofCustomer, raw);
  }
  if (exchanged.end === 'forgotten') return {end: 'forgotten'};
  if (exchanged.end === 'unsent') return {end: 'unsent', message: MessageConst.API_TECHNICAL_ERROR};
  closeSheet();
  return failed(MessageConst.SOMETHING_WENT_WRONG, true);
}

export function tellFailure(failure: Failure): void {
  if (failure.end === 'failed') showFailure(failure.message);
  else if (failure.end === 'unsent') getAPITechnicalError();
}

/** An attempt that tells of its failure in the popup, and then gives nothing. */
export const request = <Data>(...call: Parameters<typeof attempt>) => dataOf(attempt<Data>(...call));

async function dataOf<Data>(attempted: Promise<Ending<Data>>): Promise<Data | undefined> {
  const ending = await attempted;
  if (ending.end === 'success') return ending.data;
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
) => request<Data>(method, url, async () => [headers, body], raw);

/** Headers that the host must be asked for are given by a function: if that fails, nothing is sent. */
export const initiateAPICall = <Data>(
  url: string,
  headers: Headers | (() => Promise<Headers>),
  payload: object,
  signal?: AbortSignal,
) =>
  request<Data>(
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
  request<Data>('POST', url, async () => [
    mergeHeaders(headers, accessToken(), positionHeaders(), fetchNativeHeaders()),
    body,
  ]);

export const attemptGET = <Data>(url: string, headers: Headers, raw = false, signal?: AbortSignal) =>
  attempt<Data>(
    'GET',
    url,
    async () => [
      mergeHeaders({apptype: 'RET'}, headers, positionHeaders(), fetchNativeHeaders(), accessToken()),
    ],
    raw,
    signal,
  );

export const initiateGETAPICall = <Data>(...call: Parameters<typeof attemptGET>) =>
  dataOf(attemptGET<Data>(...call));

export const standardHeaders = {...jsonHeaders, channel: 'PAPP', contentid: generateNumber(5, true)};

/** The position as the phone gave it, not cut to 6 decimals as elsewhere. */
export const exactPosition = (): Headers => {
  const position = getLocation();
  if (!position) throw new Error('No position yet');
  return {latitude: String(position.latitude), longitude: String(position.longitude)};
};
