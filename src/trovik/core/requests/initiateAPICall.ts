// Requests to the app services: one at a time, encrypted, under the loader, and every failure is shown in the popup.

import {openLink} from '@/device/links';
import {settings} from '@/settings';
import {type Headers, jsonHeaders, mergeHeaders, RequestTimeout} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {track} from '@/shared/track';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {openRoute} from '../navigation/openRoute';
import {closeSheet} from '../overlays/bottomSheet';
import {coverBetweenPopups} from '../overlays/loaderFor';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {whenScreenIsFree} from '../overlays/whenScreenIsFree';
import {positionHeaders} from '../phone/positionHolder';
import {currentSession, fetchNativeHeaders, getJwtToken, setJwtToken} from '../session';
import {dispatch} from '../state/store';
import {basicAuthorization} from './authorization';
import {CallQueue} from './CallQueue';
import {initEncryption} from './encryption';
import type {ExchangeResult} from './exchange';
import {exchange} from './exchange';
import type {ToldOutcome} from './outcome';
import {hasExpired, isUnboundDevice, type ServiceResponse} from './replies';
import {expireByItself} from './sessionExpiry';
import {showUnreadable} from './showUnreadable';

export interface ApiCall<Data, Value> {
  url: string;
  /** Default: `jsonHeaders`. */
  headers?: Headers;
  /** A function is called at the moment of sending, which may be later. If it returns nothing, nothing is sent. */
  payload: object | (() => object | undefined);
  /** Turns a successful reply into the call's `value`. If it throws, the user is shown the technical error. */
  read?: (reply: ServiceResponse<Data>) => Value;
  /** Codes of refusals that go to `read` instead of the popup. The call then ends as accepted. */
  ownRefusals?: string[];
  /** Takes the place of `read` for an HTTP 404 without a refusal: some services answer so when a list is empty. */
  acceptNotFound?: (reply: ServiceResponse<Data>) => Value;
  /** Called after a refusal by the service itself. */
  onFailure?: () => void;
  /** Lets the popup's button open the sign-up or the password reset. */
  opensSignUp?: boolean;
  /**
   * Makes the call important: it waits for a running call instead of being dropped. The text names its kind, of which
   * only one call can wait.
   */
  whenIdle?: string;
  /**
   * The user hasn't asked for the call, and may be in any step. A failure is shown only when neither loader nor popup is
   * on the screen.
   */
  inBackground?: boolean;
  /** Once it is aborted, the call isn't sent, and a late reply is ignored, even a new token. */
  signal?: AbortSignal;
  /** The user can go on using the screen during the call. By default it is covered, even if a popup comes and goes. */
  withoutLoader?: boolean;
}

/** Services that share a queue. */
interface ServiceGroup {
  queue: CallQueue;
  /** Headers that are new for each call. They win over all others. */
  freshHeaders: () => Promise<Headers>;
  /** Whether a `status` of 404 or 401 in the reply is a refusal, whatever else it says. */
  readsStatusField: boolean;
}

/** Never rejects. Settles after `read` and `onFailure` have run. */
async function call<Data, Value>(
  services: ServiceGroup,
  request: ApiCall<Data, Value>,
): Promise<ToldOutcome<Value>> {
  const {whenIdle: kind, inBackground, withoutLoader = inBackground, signal} = request;
  const session = currentSession();
  const turn = services.queue.enter({kind, inBackground});
  // A call that is dropped leaves the screen as it is.
  const stopCovering = turn && !withoutLoader ? coverBetweenPopups() : undefined;
  try {
    // By now the queue may be the next user's.
    if (!(await turn) || session.isOver) return {end: 'stopped'};
    const exchanged = await exchange<Data>(async () => {
      // Asked before `payload` is called: it may remove the token, which is the next user's by then.
      if (signal?.aborted) return undefined;
      const message = await buildRequest(services, request);
      return signal?.aborted ? undefined : message;
    });
    if (session.isOver) return {end: 'stopped'};
    services.queue.leave();
    if (signal?.aborted) return {end: 'stopped'};
    return handleEnd(services, request, exchanged);
  } catch (failure) {
    showUnreadable(failure);
    return {end: 'lost'};
  } finally {
    stopCovering?.();
  }
}

async function buildRequest<Data, Value>(
  services: ServiceGroup,
  {url, headers, payload}: ApiCall<Data, Value>,
) {
  const content = typeof payload === 'function' ? payload() : payload;
  if (!content) return undefined;
  const [freshHeaders, body] = await Promise.all([
    services.freshHeaders(),
    url.includes('/v2/') ? toPlainBody(content) : initEncryption(content),
  ]);
  return {
    url,
    headers: mergeHeaders(
      // First, so that a caller's own `latitude` and `longitude` win.
      positionHeaders(),
      headers ?? jsonHeaders,
      {'x-access-token': getJwtToken()},
      {channel: 'PAPP', appClient: 'android', appVersion: '1.1'},
      fetchNativeHeaders(),
      freshHeaders,
    ),
    body,
  };
}

const toPlainBody = (content: object) => (content instanceof FormData ? content : JSON.stringify(content));

function handleEnd<Data, Value>(
  services: ServiceGroup,
  request: ApiCall<Data, Value>,
  exchanged: ExchangeResult<Data>,
): ToldOutcome<Value> {
  switch (exchanged.end) {
    case 'answered':
      if (exchanged.reply) return handleReply(services, request, exchanged.status, exchanged.reply);
      showNowOrLater(request, showLost);
      return {end: 'lost'};
    case 'lost':
      showNowOrLater(request, () => showLost(exchanged.failure));
      break;
    case 'unsent':
      showNowOrLater(request, () => onErrorHandler({message2: MessageConst.API_TECHNICAL_ERROR}));
      break;
  }
  return {end: exchanged.end};
}

/** Shows a failure: at once, or for a call in the background when the screen is free. */
const showNowOrLater = ({inBackground}: {inBackground?: boolean}, show: () => void) =>
  inBackground ? whenScreenIsFree(show) : show();

function handleReply<Data, Value>(
  {readsStatusField}: ServiceGroup,
  request: ApiCall<Data, Value>,
  httpStatus: number,
  reply: ServiceResponse<Data>,
): ToldOutcome<Value> {
  const {meta, message, statusCode} = reply;
  if (hasExpired(reply)) {
    stopWaitingCalls();
    expireByItself();
    return {end: 'stopped'};
  }
  // A reply with only a message means that a service behind this one has failed.
  if (message && Object.keys(reply).length === 1) {
    track(EventConst.Trovik_APP_K001_ERROR);
    showNowOrLater(request, () => onErrorHandler({message2: `${message} (K001)`}));
    return {end: 'refused'};
  }

  const saysFailure =
    String(meta?.status) === '1' || (statusCode !== undefined && String(statusCode) !== '200');
  const saysSuccess = String(meta?.status) === '0' || String(statusCode) === '200';
  if (request.acceptNotFound && httpStatus === 404 && !saysFailure) {
    return {end: 'accepted', value: request.acceptNotFound(reply)};
  }
  if (readsStatusField && ['404', '401'].includes(String(reply.status))) {
    showNowOrLater(request, () => onErrorHandler({message2: message}));
    return {end: 'refused'};
  }
  if (saysFailure || (httpStatus >= 400 && !saysSuccess)) {
    if (!request.inBackground) return handleRefusal(request, reply);
    whenScreenIsFree(() => handleRefusal(request, reply));
    return {end: 'refused'};
  }

  if (meta?.token) setJwtToken(meta.token);
  return accept(request, reply);
}

/** Without `read` the type of the value is unknown, and nobody uses it. */
const accept = <Data, Value>(
  {read}: ApiCall<Data, Value>,
  reply: ServiceResponse<Data>,
): ToldOutcome<Value> => ({end: 'accepted', value: read?.(reply) as Value});

/** Shows a refusal. One of `ownRefusals` is accepted instead. */
function handleRefusal<Data, Value>(
  request: ApiCall<Data, Value>,
  reply: ServiceResponse<Data>,
): ToldOutcome<Value> {
  const {ownRefusals, onFailure, opensSignUp} = request;
  const {meta, message, errors} = reply;
  const code = String(meta?.code);
  const message2 =
    message || (meta && (errors?.[0]?.description || meta.description)) || MessageConst.API_TECHNICAL_ERROR;
  closeSheet();

  // This version of the app is too old.
  if (code === '303') {
    onErrorHandler({
      message2: meta?.description ?? message2,
      callbackfn: () => openLink(settings.pages.appStore),
    });
    return {end: 'refused'};
  }
  let outcome: ToldOutcome<Value> = {end: 'refused'};
  if (meta?.redirectTo === 'signUp') {
    onErrorHandler({
      message1: ' ',
      message2,
      type: 'redirect',
      callbackfn: () => {
        dispatch.merSignUp(false);
        dispatch.updateSignupScreen({screen: 'SCREEN-1', data: null});
        dispatch.biometricSuccessful(false);
        dispatch.faceAuthSuccessful(false);
        if (opensSignUp) openRoute('signup', {fromScreen: 'SignUp'});
      },
    });
  } else if (code === '500' && meta?.description === CommonConst.Your_password_has_expired) {
    track(EventConst.Trovik_RESET_PASSWORD_Error);
    onErrorHandler({
      message2,
      callbackfn: () => {
        track(EventConst.View_Trovik_ResetPwd_EnterMob_Screen);
        dispatch.updateSignupScreen({screen: 'SCREEN-1', data: null});
        if (opensSignUp) openRoute('signup', {fromScreen: 'ForgotPassword'});
      },
    });
  } else {
    if (isUnboundDevice(reply)) setJwtToken(meta?.token);
    if (ownRefusals?.includes(code)) outcome = accept(request, reply);
    else onErrorHandler({message2});
  }
  onFailure?.();
  return outcome;
}

function showLost(failure?: unknown): void {
  track(EventConst.Trovik_APP_TECHNICAL_ERROR);
  const hasWords = failure instanceof Error && !(failure instanceof RequestTimeout);
  onErrorHandler({message2: hasWords ? failure.message : MessageConst.API_TECHNICAL_ERROR});
}

const appServices: ServiceGroup = {
  queue: new CallQueue(),
  freshHeaders: async () => ({
    contentid: generateNumber(5, true),
    fesessionid: generateNumber(12, false),
    Authorization: await basicAuthorization(),
  }),
  readsStatusField: false,
};

/** Services that are called without the service credentials. */
const openServices: ServiceGroup = {
  queue: new CallQueue(),
  freshHeaders: async () => ({fesessionid: generateNumber(12, false)}),
  readsStatusField: true,
};

/** Not the `initiateAPICall` of parallelRequests.ts, whose calls run side by side. */
export const initiateAPICall = <Data, Value>(request: ApiCall<Data, Value>) => call(appServices, request);
export const initiateOpenApiCall = <Data, Value>(request: ApiCall<Data, Value>) =>
  call(openServices, request);

/** Ends all waiting calls, when nobody is left to hear of them. */
export function stopWaitingCalls(): void {
  for (const {queue} of [appServices, openServices]) queue.stopWaiting();
}
