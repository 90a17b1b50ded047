// Requests that run side by side, to onboarding, promotion, market view, KPIs and tasks. `requestOrTell` and the
// `initiate...` functions show a failure and return nothing, so their callers just stop. The `...Quietly` functions
// leave the failure to their callers.

import {type Headers, jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {frameLife} from '../frameLife';
import {closeSheet} from '../overlays/bottomSheet';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {getLocation, positionHeaders} from '../phone/positionHolder';
import {
  currentAgentLogin,
  currentCustomerLogin,
  fetchNativeHeaders,
  getFlowToken,
  getJwtToken,
  isCurrentLogin,
  type Login,
  renewToken,
} from '../session';
import {dispatch, store} from '../state/store';
import {initEncryption} from './encryption';
import {exchange} from './exchange';
import type {Failure, Outcome, ToldOutcome} from './outcome';
import {hasExpired, type ServiceResponse} from './replies';
import {sessionExpire} from './sessionExpiry';
import {simbindErrorMsgMatrix} from './simbindErrorMsgMatrix';

/** Shows the technical error. */
export function getAPITechnicalError(): void {
  onErrorHandler({message2: MessageConst.API_TECHNICAL_ERROR});
}

/** Whether the id that the next step needs has come. If not, the technical error is shown. */
export function hasId(id: string | null | undefined): id is string {
  if (!id) getAPITechnicalError();
  return !!id;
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

const refused = (message: string): Failure => ({end: 'refused', message});

/** The end of a former login's session says nothing about the present one, which the popup would end. */
function expire(reason: string, login: Login): Failure {
  if (isCurrentLogin(login)) sessionExpire(reason);
  return {end: 'stopped'};
}

function readRefusal(reply: ServiceResponse, login: Login): Failure {
  const {code, description = ''} = reply.meta ?? {};
  const text = simbindErrorMsgMatrix[String(code)] ?? description;
  if (!hasExpired(reply)) return refused(withErrors(text, reply));
  closeSheet();
  return expire(text, login);
}

function readReply<Data>(
  status: number,
  reply: ServiceResponse<Data>,
  login: Login,
  raw?: boolean,
): Outcome<Data> {
  const {meta} = reply;
  if (status !== 200 && status !== 201) {
    closeSheet();
    const end = status >= 500 && !isFailure(reply) ? 'lost' : 'refused';
    return {end, message: explainHttpFailure(reply)};
  }
  if (raw) return {end: 'accepted', value: reply as Data};
  if (meta?.status === '001') return expire(meta.description ?? '', login);
  if (isFailure(reply) || hasExpired(reply)) return readRefusal(reply, login);
  if (meta?.token) renewToken(meta.token, login);
  if (String(meta?.status) === '0' && String(meta?.code) === '7000') return refused(meta?.description ?? '');
  return {end: 'accepted', value: reply.data ?? ({id: 1} as Data)};
}

/** Without a session the services expect the text "null". */
export const accessToken = () => ({'x-access-token': getFlowToken() ?? 'null'});

export interface ParallelRequest {
  url: string;
  /** If they can't be built, nothing is sent, and the request ends as "unsent". */
  headers: () => Record<string, string> | Promise<Record<string, string>>;
  /** A record is sent encrypted, a text or a form as it is. Without a payload the request is a GET. */
  payload?: object | string;
}

interface Options {
  /** The value is the whole reply instead of its `data`. */
  raw?: boolean;
  /** Once it is aborted, nothing more is sent, and the request ends as "stopped". */
  signal?: AbortSignal;
}

export const toMessage = async ({url, headers, payload}: ParallelRequest) => ({
  method: payload === undefined ? ('GET' as const) : ('POST' as const),
  url,
  headers: await headers(),
  body: typeof payload !== 'object' || payload instanceof FormData ? payload : await initEncryption(payload),
});

/** For a caller that handles a failure itself, or shows it with `tellFailure`. */
export async function requestQuietly<Data>({
  raw,
  signal,
  ...request
}: ParallelRequest & Options): Promise<Outcome<Data>> {
  // Whose token is sent must be known before the first wait: meanwhile another customer or agent may log in.
  const agent = currentAgentLogin();
  let login = currentCustomerLogin() ?? agent;
  const exchanged = await exchange<Data>(async () => {
    const message = await toMessage(request);
    // Compared before the reply: by then another one may have renewed the agent's token.
    if (message.headers['x-access-token'] === getJwtToken()) login = agent;
    return signal?.aborted ? undefined : message;
  });
  if (signal?.aborted) {
    // The session goes on, so a new token must be kept.
    const reply = exchanged.end === 'answered' ? exchanged.reply : undefined;
    if (reply?.meta?.token && !isFailure(reply)) renewToken(reply.meta.token, login);
    return {end: 'stopped'};
  }
  if (exchanged.end === 'answered' && exchanged.reply) {
    return readReply(exchanged.status, exchanged.reply, login, raw);
  }
  if (exchanged.end === 'stopped') return {end: 'stopped'};
  if (exchanged.end === 'unsent') return {end: 'unsent', message: MessageConst.API_TECHNICAL_ERROR};
  closeSheet();
  return {end: 'lost', message: MessageConst.SOMETHING_WENT_WRONG};
}

/** Shows a failure, if there is one. */
export function tellFailure<Value>(outcome: Outcome<Value>): ToldOutcome<Value> {
  if (outcome.end === 'accepted') return outcome;
  if (outcome.end === 'unsent') getAPITechnicalError();
  else if (outcome.message !== undefined) showFailure(outcome.message);
  return {end: outcome.end};
}

/** Once the host has closed the app, a failure isn't told: the popup would lead the next person back to the sign-in. */
async function valueOrTell<Value>(request: Promise<Outcome<Value>>): Promise<Value | undefined> {
  const life = frameLife();
  const outcome = await request;
  if (!life.aborted) tellFailure(outcome);
  return outcome.value;
}

/** Like `requestQuietly`, but shows a failure and then returns nothing. */
export const requestOrTell = <Data>(request: ParallelRequest & Options) =>
  valueOrTell(requestQuietly<Data>(request));

/** Sends exactly these headers and this body. */
export const initiateApi = <Data>(
  method: 'GET' | 'POST',
  url: string,
  headers: Record<string, string>,
  body = '',
) => requestOrTell<Data>({url, headers: () => headers, payload: method === 'POST' ? body : undefined});

/** Headers that the host must be asked for come from a function. If it fails, nothing is sent. */
export const postQuietly = <Data>(
  url: string,
  headers: Headers | (() => Promise<Headers>),
  payload: object,
  signal?: AbortSignal,
) =>
  requestQuietly<Data>({
    url,
    headers: async () =>
      mergeHeaders(
        accessToken(),
        {apptype: 'RET'},
        positionHeaders(),
        fetchNativeHeaders(),
        typeof headers === 'function' ? await headers() : headers,
      ),
    payload:
      (url.includes('/v2/') || url.includes('/api/v1/files')) && !(payload instanceof FormData)
        ? JSON.stringify(payload)
        : payload,
    signal,
  });

/** Not the `initiateAPICall` of initiateAPICall.ts, whose calls go one at a time. */
export const initiateAPICall = <Data>(...call: Parameters<typeof postQuietly>) =>
  valueOrTell(postQuietly<Data>(...call));

export const initiateDistAPICall = <Data>(url: string, headers: Headers, body: FormData) =>
  requestOrTell<Data>({
    url,
    headers: () => mergeHeaders(headers, accessToken(), positionHeaders(), fetchNativeHeaders()),
    payload: body,
  });

export const getQuietly = <Data>(url: string, headers: Headers, options?: Options) =>
  requestQuietly<Data>({
    url,
    headers: () =>
      mergeHeaders({apptype: 'RET'}, headers, positionHeaders(), fetchNativeHeaders(), accessToken()),
    ...options,
  });

export const initiateGETAPICall = <Data>(...call: Parameters<typeof getQuietly>) =>
  valueOrTell(getQuietly<Data>(...call));

export const standardHeaders = {...jsonHeaders, channel: 'PAPP', contentid: generateNumber(5, true)};

/** The position as the phone gave it. `positionHeaders` rounds it to 6 decimals. */
export const exactPosition = (): Headers => {
  const position = getLocation();
  if (!position) throw new Error('No position yet');
  return {latitude: String(position.latitude), longitude: String(position.longitude)};
};
