// How the field-force app asks its app services: one call at a time, encrypted, every failure told in the popup.

import {openLink} from '../../../device/links';
import {settings} from '../../../settings';
import {type Headers, jsonHeaders, mergeHeaders, RequestTimeout, send} from '../../../shared/requests/http';
import {generateNumber} from '../../../shared/requests/random';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {MessageConst} from '../../texts/MessageConst';
import {idProdEnvironment} from '../environment';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {positionHeaders} from '../phone/positionHolder';
import {
  currentSession,
  endSession,
  fetchNativeHeaders,
  getJwtToken,
  type Session,
  setJwtToken,
} from '../session';
import {dispatch} from '../state/store';
import {track} from '../track';
import {basicAuthorization} from './authorization';
import {initEncryption} from './encryption';
import {transformUrl} from './endpoints';
import {Lane} from './Lane';
import {hasExpired, isUnboundDevice, parseReply, type ServiceResponse} from './replies';

export interface ApiCall<Data> {
  url: string;
  /** JSON in and out unless told otherwise. */
  headers?: Headers;
  /** A function builds it when the call is sent, which for a waiting call is later; if it gives none, the call is forgotten. */
  payload: object | (() => object | undefined);
  onSuccess?: (reply: ServiceResponse<Data>) => void;
  onFailure?: () => void;
  /** Lets the popup's button open the sign-up or the password reset. */
  navigation?: {navigate: (route: 'signup', parameters: {fromScreen: string}) => void};
  /** Makes the call important: it waits for a running one instead of being dropped. Names its kind. */
  whenIdle?: string;
  /** Gives a 404 to `onSuccess`: for services that say so when there is nothing to list. */
  acceptNotFound?: boolean;
}

export interface Outcome<Data = unknown> {
  end: 'success' | 'refused' | 'expired' | 'lost' | 'unsent' | 'dropped' | 'forgotten';
  reply?: ServiceResponse<Data>;
}

type Ending<Data> = Outcome<Data> & {tell?: () => void};

interface Caller {
  lane: Lane;
  /** Headers that are new for every call. */
  lastHeaders: () => Promise<Headers>;
  /** A `status` of 404 or 401 within the reply is a refusal, whatever else the reply says. */
  showsNotFound: boolean;
}

/** The promise settles however the call ended, after its callbacks have run. */
async function call<Data>(caller: Caller, request: ApiCall<Data>): Promise<Outcome<Data>> {
  const session = currentSession();
  const admission = await caller.lane.enter(request.whenIdle);
  if (admission !== 'go') return {end: admission};

  const {tell, ...outcome} = await exchange(caller, request, session);
  // A former user's reply: it must not sign the next one out, nor renew their token.
  if (session.isOver) return {end: 'forgotten'};
  caller.lane.leave(() => {
    try {
      tell?.();
    } catch (failure) {
      showLost(failure);
    }
  });
  return outcome;
}

async function exchange<Data>(
  caller: Caller,
  request: ApiCall<Data>,
  session: Session,
): Promise<Ending<Data>> {
  let message: Awaited<ReturnType<typeof build>>;
  try {
    message = await build(caller, request);
  } catch {
    return {end: 'unsent', tell: () => onErrorHandler({message2: MessageConst.API_TECHNICAL_ERROR})};
  }
  if (!message || session.isOver) {
    return {end: 'forgotten', tell: () => dispatch.toggleLoader(false)};
  }
  try {
    const {status, text} = await send(message);
    return judge(caller, request, message.url, status, parseReply(text));
  } catch (failure) {
    return {end: 'lost', tell: () => showLost(failure)};
  }
}

async function build<Data>(caller: Caller, {url, headers, payload}: ApiCall<Data>) {
  const content = typeof payload === 'function' ? payload() : payload;
  if (!content) return undefined;
  const [lastHeaders, body] = await Promise.all([
    caller.lastHeaders(),
    url.includes('/v2/') ? plain(content) : initEncryption(content),
  ]);
  return {
    url: idProdEnvironment ? url : transformUrl(url),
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

function judge<Data>(
  {showsNotFound}: Caller,
  request: ApiCall<Data>,
  url: string,
  httpStatus: number,
  reply: ServiceResponse<Data>,
): Ending<Data> {
  const {meta, message} = reply;
  if (hasExpired(reply)) return {end: 'expired', reply, tell: showExpired};

  if (message && Object.keys(reply).length === 1) {
    return {
      end: 'refused',
      reply,
      tell: () => {
        track(EventConst.Trovik_APP_K001_ERROR);
        onErrorHandler({message2: `${message} (K001)`});
      },
    };
  }

  if (request.acceptNotFound && httpStatus === 404) {
    return {end: 'success', reply, tell: () => request.onSuccess?.(reply)};
  }
  if (showsNotFound && ['404', '401'].includes(String(reply.status))) {
    return {
      end: 'refused',
      reply,
      tell: () => onErrorHandler({message2: message ?? MessageConst.API_TECHNICAL_ERROR}),
    };
  }

  const failed =
    (reply.statusCode !== undefined && String(reply.statusCode) !== '200') ||
    String(meta?.status) === '1' ||
    (httpStatus >= 400 && !meta && reply.statusCode === undefined);
  if (failed) return {end: 'refused', reply, tell: () => refuse(request, url, reply)};

  return {
    end: 'success',
    reply,
    tell: () => {
      if (meta?.token) setJwtToken(meta.token);
      request.onSuccess?.(reply);
    },
  };
}

/** Refusals that the caller's screen reads itself. */
function isCallersBusiness(url: string, code: string) {
  return (
    (url.endsWith('/v1/dashboard/check-in') && code === '500') ||
    (url.endsWith('v1/fetch/childHierarchy') && code === CommonConst.CPA_500)
  );
}

function refuse<Data>(
  {onSuccess, onFailure, navigation}: ApiCall<Data>,
  url: string,
  reply: ServiceResponse<Data>,
): void {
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
    return;
  }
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
        navigation?.navigate('signup', {fromScreen: 'SignUp'});
      },
    });
  } else if (code === '500' && meta?.description === CommonConst.Your_password_has_expired) {
    track(EventConst.Trovik_RESET_PASSWORD_Error);
    onErrorHandler({
      message2,
      callbackfn: () => {
        track(EventConst.View_Trovik_ResetPwd_EnterMob_Screen);
        dispatch.updateSignupScreen({screen: 'SCREEN-1', data: null});
        navigation?.navigate('signup', {fromScreen: 'ForgotPassword'});
      },
    });
  } else if (isUnboundDevice(reply)) {
    setJwtToken(meta?.token);
    onSuccess?.(reply);
  } else if (isCallersBusiness(url, code)) {
    onSuccess?.(reply);
  } else {
    onErrorHandler({message2});
  }
  onFailure?.();
}

function showExpired(): void {
  const session = currentSession();
  forgetWaitingCalls();
  dispatch.showRetryErrorPopup(false);
  dispatch.showCustomBottomSheet(false);
  onErrorHandler({
    message2: 'Session expired. You will be navigated to Login page',
    showOkButton: false,
  });
  setTimeout(() => {
    if (!session.isOver) endSession();
  }, 3000);
}

function showLost(failure: unknown): void {
  track(EventConst.Trovik_APP_TECHNICAL_ERROR);
  const text = failure instanceof Error ? failure.message : '';
  // A screen that misses something in a reply fails with a TypeError, whose words are not for the user.
  const technical =
    failure instanceof RequestTimeout || failure instanceof TypeError || text.includes('JSON');
  onErrorHandler({message2: technical ? MessageConst.API_TECHNICAL_ERROR : text});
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

export const initiateAPICall = <Data = unknown>(request: ApiCall<Data>) => call(appServices, request);
export const initiateOpenApiCall = <Data = unknown>(request: ApiCall<Data>) => call(openServices, request);

/** For when nobody is left to hear of them. */
export function forgetWaitingCalls(): void {
  for (const {lane} of [appServices, openServices]) lane.forgetWaiting();
}
