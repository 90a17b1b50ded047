// How the onboarding services are asked. Any number of calls may run at once; a caller that gets nothing can
// stop, as the user has already been told why.

import {type Headers, jsonHeaders, mergeHeaders, send} from '../../../shared/requests/http';
import {generateNumber} from '../../../shared/requests/random';
import {MessageConst} from '../../texts/MessageConst';
import {idProdEnvironment} from '../environment';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {getLocation, positionHeaders} from '../phone/positionHolder';
import {
  currentSession,
  endSession,
  fetchNativeHeaders,
  getCustomerToken,
  getJwtToken,
  setCustomerToken,
  setJwtToken,
} from '../session';
import {dispatch, store} from '../state/store';
import {initEncryption} from './encryption';
import {transformUrl} from './endpoints';
import {hasExpired, parseReply, type ServiceResponse} from './replies';
import {simbindErrorMsgMatrix} from './simbindErrorMsgMatrix';

export function getAPITechnicalError(): void {
  onErrorHandler({message2: MessageConst.API_TECHNICAL_ERROR});
}

/** Tells that the session is over; its button leads to the sign-in. */
export function sessionExpire(reason: string): void {
  dispatch.showRetryErrorPopup(false);
  onErrorHandler({
    message2: reason || 'Session expired. You will be navigated to Login page.',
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
  [text, ...(errors ?? []).map(({description}) => description)].filter(Boolean).join('. ') ||
  MessageConst.SERVER_CONNECTION_FAILURE;

/** Customer and agent have a token each. A customer's ends with the flow: no late reply brings it back. */
function renewToken(token: string, ofCustomer: boolean): void {
  if (!ofCustomer) setJwtToken(token);
  else if (getCustomerToken()) setCustomerToken(token);
}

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

function explainRefusal(reply: ServiceResponse): void {
  const {code, description = ''} = reply.meta ?? {};
  const text = simbindErrorMsgMatrix[String(code)] ?? description;
  if (hasExpired(reply)) {
    closeSheet();
    sessionExpire(text);
  } else {
    showFailure(withErrors(text, reply));
  }
}

/**
 * Sends exactly what it is given. Gives the reply's `data`, or the whole reply when `raw`. After the end of the
 * session it gives nothing and tells nothing: the next user has no part in it.
 */
export async function initiateApi<Data>(
  method: 'GET' | 'POST',
  url: string,
  headers: Record<string, string>,
  body?: string | FormData,
  raw = false,
): Promise<Data | undefined> {
  const session = currentSession();
  // Known before the reply: another one may renew the token meanwhile.
  const ofCustomer = !!getCustomerToken() && headers['x-access-token'] !== getJwtToken();
  try {
    const {status, text} = await send({
      method,
      url: idProdEnvironment ? url : transformUrl(url),
      headers,
      body,
    });
    if (session.isOver) return undefined;
    const reply = parseReply<Data>(text);
    if (status !== 200 && status !== 201) {
      closeSheet();
      showFailure(explainHttpFailure(reply));
      return undefined;
    }
    if (raw) return reply as Data;

    const {meta} = reply;
    if (meta?.status === '001') {
      sessionExpire(meta.description ?? '');
    } else if (isFailure(reply)) {
      explainRefusal(reply);
    } else {
      if (meta?.token) renewToken(meta.token, ofCustomer);
      const isRefusal = meta?.status === 0 && meta.code === '7000';
      if (!isRefusal) return reply.data ?? ({id: 1} as Data);
      showFailure(meta.description ?? '');
    }
  } catch {
    if (session.isOver) return undefined;
    closeSheet();
    showFailure(MessageConst.SOMETHING_WENT_WRONG);
  }
  return undefined;
}

/** The service expects the text "null" while there is no session. */
export const accessToken = () => ({'x-access-token': getCustomerToken() ?? getJwtToken() ?? 'null'});

type Message = [headers: Record<string, string>, body?: string | FormData];

/** Builds and sends a request; when it can't be built the user is told and nothing is sent. */
export async function request<Data>(
  method: 'GET' | 'POST',
  url: string,
  build: () => Promise<Message>,
  raw?: boolean,
): Promise<Data | undefined> {
  const session = currentSession();
  const message = await build().catch(() => undefined);
  if (session.isOver) return undefined;
  if (!message) {
    getAPITechnicalError();
    return undefined;
  }
  const [headers, body] = message;
  return initiateApi(method, url, headers, body, raw);
}

export const initiateAPICall = <Data>(url: string, headers: Headers, payload: object) =>
  request<Data>('POST', url, async () => [
    mergeHeaders(accessToken(), {apptype: 'RET'}, positionHeaders(), fetchNativeHeaders(), headers),
    payload instanceof FormData
      ? payload
      : url.includes('/v2/') || url.includes('/api/v1/files')
        ? JSON.stringify(payload)
        : await initEncryption(payload),
  ]);

export const initiateDistAPICall = <Data>(url: string, headers: Headers, body: FormData) =>
  request<Data>('POST', url, async () => [
    mergeHeaders(headers, accessToken(), positionHeaders(), fetchNativeHeaders()),
    body,
  ]);

export const initiateGETAPICall = <Data>(url: string, headers: Headers, raw = false) =>
  request<Data>(
    'GET',
    url,
    async () => [
      mergeHeaders({apptype: 'RET'}, headers, positionHeaders(), fetchNativeHeaders(), accessToken()),
    ],
    raw,
  );

export const standardHeaders = {...jsonHeaders, channel: 'PAPP', contentid: generateNumber(5, true)};

/** The position as the phone gave it, not cut to 6 decimals as elsewhere. */
export const exactPosition = (): Headers => {
  const position = getLocation();
  if (!position) throw new Error('No position yet');
  return {latitude: String(position.latitude), longitude: String(position.longitude)};
};
