// How the field-force app asks its app services: one call at a time, encrypted, every failure told in the popup.

import {openLink} from '@/device/links';
import {settings} from '@/settings';
import {type Headers, jsonHeaders, mergeHeaders, RequestTimeout} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {track} from '@/shared/track';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {openRoute} from '../navigation/openRoute';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {whenScreenIsFree} from '../overlays/whenScreenIsFree';
import {positionHeaders} from '../phone/positionHolder';
import {currentSession, endSession, fetchNativeHeaders, getJwtToken, setJwtToken} from '../session';
import {dispatch} from '../state/store';
import {basicAuthorization} from './authorization';
import {initEncryption} from './encryption';
import type {Exchanged} from './exchange';
import {exchange} from './exchange';
import {Lane} from './Lane';
import {hasExpired, isUnboundDevice, type ServiceResponse} from './replies';
import {showUnreadable} from './showUnreadable';

export interface ApiCall<Data, Value> {
  url: string;
  /** JSON in and out unless told otherwise. */
  headers?: Headers;
  /** A function builds it when the call is sent, which for a waiting call is later; if it gives none, the call is stopped. */
  payload: object | (() => object | undefined);
  /** Makes of a success what the caller needs, at once. If it throws, the call has failed with the technical error. */
  read?: (reply: ServiceResponse<Data>) => Value;
  /** Codes of the refusals that go to `read` in place of the popup. */
  ownRefusals?: string[];
  /** Takes the place of `read` for an HTTP 404 that is no refusal: some services say so when there is nothing to list. */
  acceptNotFound?: (reply: ServiceResponse<Data>) => Value;
  /** Runs after the service itself has refused. */
  onFailure?: () => void;
  /** Lets the popup's button open the sign-up or the password reset. */
  opensSignUp?: boolean;
  /** Makes the call important: it waits for a running one instead of being dropped. Names its kind. */
  whenIdle?: string;
  /** The user hasn't asked for it, and may be in any step: it leaves the loader alone, and a failure waits its turn. */
  inBackground?: boolean;
}

export interface Outcome<Value = unknown> {
  end:
    | 'accepted'
    | 'notFound'
    | 'refused'
    | 'expired'
    | 'unreadable'
    | 'lost'
    | 'unsent'
    | 'dropped'
    | 'stopped';
  /** What the caller made of the reply, if it was given one. */
  value?: Value;
}

/** No answer came that can be read, though the bank may have done what it was asked. */
export const isInDoubt = ({end}: Outcome) => end === 'lost' || end === 'unreadable';

interface Caller {
  lane: Lane;
  /** Headers that are new for every call. */
  lastHeaders: () => Promise<Headers>;
  /** A `status` of 404 or 401 within the reply is a refusal, whatever else the reply says. */
  showsNotFound: boolean;
}

/** The promise settles however the call ended, after its callbacks have run. */
async function call<Data, Value>(caller: Caller, request: ApiCall<Data, Value>): Promise<Outcome<Value>> {
  const session = currentSession();
  const admission = await caller.lane.enter({kind: request.whenIdle, inBackground: request.inBackground});
  if (admission !== 'go') return {end: admission};

  // By now the lane may be the next user's.
  if (session.isOver) return {end: 'stopped'};
  const exchanged = await exchange<Data>(() => build(caller, request));
  if (session.isOver) return {end: 'stopped'};

  return caller.lane.leave((): Outcome<Value> => {
    try {
      return conclude(caller, request, exchanged);
    } catch (failure) {
      showUnreadable(failure);
      return {end: 'unreadable'};
    }
  });
}

async function build<Data, Value>(caller: Caller, {url, headers, payload}: ApiCall<Data, Value>) {
  const content = typeof payload === 'function' ? payload() : payload;
  if (!content) return undefined;
  const [lastHeaders, body] = await Promise.all([
    caller.lastHeaders(),
    url.includes('/v2/') ? plain(content) : initEncryption(content),
  ]);
  return {
    url,
    headers: mergeHeaders(
      // First, so that a caller can tell another position.
      positionHeaders(),
      headers ?? jsonHeaders,
      {'x-access-token': getJwtToken()},
      {channel: 'PAPP', appClient: 'android', appVersion: '1.1'},
      fetchNativeHeaders(),
      lastHeaders,
    ),
    body,
  };
}

const plain = (content: object) => (content instanceof FormData ? content : JSON.stringify(content));

function conclude<Data, Value>(
  caller: Caller,
  request: ApiCall<Data, Value>,
  exchanged: Exchanged<Data>,
): Outcome<Value> {
  switch (exchanged.end) {
    case 'answered':
      if (exchanged.reply) return judge(caller, request, exchanged.status, exchanged.reply);
      tell(request, showLost);
      return {end: 'unreadable'};
    case 'lost':
      tell(request, () => showLost(exchanged.failure));
      break;
    case 'unsent':
      tell(request, () => onErrorHandler({message2: MessageConst.API_TECHNICAL_ERROR}));
      break;
    case 'stopped':
      if (!request.inBackground) dispatch.toggleLoader(false);
  }
  return {end: exchanged.end};
}

/** Shows a failure; gives what `show` gave, if it ran at once. */
function tell<Told>({inBackground}: {inBackground?: boolean}, show: () => Told): Told | undefined {
  if (!inBackground) return show();
  whenScreenIsFree(show);
  return undefined;
}

function judge<Data, Value>(
  {showsNotFound}: Caller,
  request: ApiCall<Data, Value>,
  httpStatus: number,
  reply: ServiceResponse<Data>,
): Outcome<Value> {
  const {meta, message, statusCode} = reply;
  if (hasExpired(reply)) {
    showExpired();
    return {end: 'expired'};
  }
  if (message && Object.keys(reply).length === 1) {
    track(EventConst.Trovik_APP_K001_ERROR);
    tell(request, () => onErrorHandler({message2: `${message} (K001)`}));
    return {end: 'refused'};
  }

  const saysFailure =
    String(meta?.status) === '1' || (statusCode !== undefined && String(statusCode) !== '200');
  const saysSuccess = String(meta?.status) === '0' || String(statusCode) === '200';
  if (request.acceptNotFound && httpStatus === 404 && !saysFailure) {
    return {end: 'notFound', value: request.acceptNotFound(reply)};
  }
  if (showsNotFound && ['404', '401'].includes(String(reply.status))) {
    tell(request, () => onErrorHandler({message2: message}));
    return {end: 'refused'};
  }
  if (saysFailure || (httpStatus >= 400 && !saysSuccess))
    return {end: 'refused', value: tell(request, () => refuse(request, reply))};

  if (meta?.token) setJwtToken(meta.token);
  return {end: 'accepted', value: request.read?.(reply)};
}

/** Gives what the caller made of a refusal of its own. */
function refuse<Data, Value>(
  {read, ownRefusals, onFailure, opensSignUp}: ApiCall<Data, Value>,
  reply: ServiceResponse<Data>,
): Value | undefined {
  const {meta, message, errors} = reply;
  const code = String(meta?.code);
  const message2 =
    message || (meta && (errors?.[0]?.description || meta.description)) || MessageConst.API_TECHNICAL_ERROR;
  dispatch.showCustomBottomSheet(false);
  dispatch.toggleLoader(false);

  if (code === '303') {
    onErrorHandler({
      message2: meta?.description ?? message2,
      callbackfn: () => openLink(settings.pages.appStore),
    });
    return undefined;
  }
  let value: Value | undefined;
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
    if (ownRefusals?.includes(code)) value = read?.(reply);
    else onErrorHandler({message2});
  }
  onFailure?.();
  return value;
}

function showExpired(): void {
  const session = currentSession();
  forgetWaitingCalls();
  dispatch.showRetryErrorPopup(false);
  dispatch.showCustomBottomSheet(false);
  onErrorHandler({
    message2: CommonConst.APP_SERVICE_SESSION_EXPIRED,
    showOkButton: false,
    isFinal: true,
  });
  setTimeout(() => {
    if (!session.isOver) endSession();
  }, 3000);
}

function showLost(failure?: unknown): void {
  track(EventConst.Trovik_APP_TECHNICAL_ERROR);
  const hasWords = failure instanceof Error && !(failure instanceof RequestTimeout);
  onErrorHandler({message2: hasWords ? failure.message : MessageConst.API_TECHNICAL_ERROR});
}

const appServices: Caller = {
  lane: new Lane(),
  lastHeaders: async () => ({
    contentid: generateNumber(5, true),
    fesessionid: generateNumber(12, false),
    Authorization: await basicAuthorization(),
  }),
  showsNotFound: false,
};

/** For services that are called without the service credentials. */
const openServices: Caller = {
  lane: new Lane(),
  lastHeaders: async () => ({fesessionid: generateNumber(12, false)}),
  showsNotFound: true,
};

/** Not the `initiateAPICall` of parallelRequests.ts, whose calls don't wait for each other. */
export const initiateAPICall = <Data, Value>(request: ApiCall<Data, Value>) => call(appServices, request);
export const initiateOpenApiCall = <Data, Value>(request: ApiCall<Data, Value>) =>
  call(openServices, request);

/** For when nobody is left to hear of them. */
export function forgetWaitingCalls(): void {
  for (const {lane} of [appServices, openServices]) lane.forgetWaiting();
}
