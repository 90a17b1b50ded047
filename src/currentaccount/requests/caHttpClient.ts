// The client for every request of self-service. It never repeats a request, and it rejects only to stop the work of an
// opening that has ended.

import {showAlert} from '@/device/alert';
import {settings} from '@/settings';
import {fromJson} from '@/shared/asSent';
import {encryptedForm} from '@/shared/ciphers/encryptedForm';
import {type Headers, type HttpRequest, mergeHeaders, send} from '@/shared/requests/http';
import {track} from '@/shared/track';
import {Cont} from '../constants/Cont';
import type {RequestEvents} from '../constants/FCont';
import {closeHost, detach, inThisOpening} from '../state/opening';
import {store} from '../state/store';
import {getAPIBase, getCurrentAccountKey} from './AppEnv';
import {getHash, type HashField} from './getHash';
import {newContentId} from './randomIds';
import {type CaServiceResponse, isDone} from './replies';
import {MASK, testLog} from './testLog';

interface Options<Body> {
  headers?: Headers;
  /** The fields for the "x-hash" header, in the order that the service expects. */
  hash?: readonly HashField[];
  events?: RequestEvents;
  /** Decides whether `events.after` is logged. Needed if the service doesn't tell success by status 0. */
  hasSucceeded?: (body: Body) => boolean;
  /** The reply's `data` is kept out of the test log. */
  bringsSecret?: boolean;
}

export type Outcome<Body> =
  /** A reply with any HTTP status. A body that isn't a JSON record is read as an empty one. */
  | {end: 'answered'; status: number; body: Body}
  /** "lost": sent, but no reply came in time. "expired": the session is over, and the holder is told. */
  | {end: 'unsent' | 'lost' | 'expired'; body?: undefined};

export const caHttpClient = {
  get: <Body extends CaServiceResponse>(path: string, options: Options<Body>) =>
    call(path, undefined, options),
  post: <Body extends CaServiceResponse>(path: string, body: object, options: Options<Body>) =>
    call(path, body, options),
};

const nothing = () => undefined;

async function call<Body extends CaServiceResponse>(
  path: string,
  payload: object | undefined,
  options: Options<Body>,
): Promise<Outcome<Body>> {
  const {events, hasSucceeded = isDone, bringsSecret} = options;
  const request = await inThisOpening(prepare(path, payload, options).catch(nothing));
  if (!request) return {end: 'unsent'};

  if (payload) {
    testLog('CA request is: ', payload);
    testLog('CA encrypt request is: ', {...request, body: MASK});
  }
  if (events) track(events.before);
  const reply = await inThisOpening(send(request).catch(nothing));
  if (!reply) return {end: 'lost'};

  const {status} = reply;
  const body = {...fromJson<object>(reply.text)} as Body & {exp?: string};
  const logged = {url: request.url, status, body: bringsSecret ? {...body, data: MASK} : body};
  if (status === 401 && body.exp === 'token expired') {
    testLog('CA response status is 401 ', logged);
    detach(warningPopup);
    return {end: 'expired'};
  }
  testLog(status === 200 ? 'CA response is:: ' : 'CA response is not 200 ', logged);
  if (events && hasSucceeded(body)) track(events.after);
  return {end: 'answered', status, body};
}

/** Rejects if the host's keys, digest or session are missing. */
async function prepare(
  path: string,
  payload: object | undefined,
  {headers, hash}: Pick<Options<never>, 'headers' | 'hash'>,
): Promise<HttpRequest> {
  const [digest, body] = await Promise.all([
    hash && getHash(hash),
    payload && generateEncryptedKeyData(payload),
  ]);
  const session = store.getState().caUserDetail;
  if (!session) throw new Error('The host has given no session');
  return {
    method: payload ? 'POST' : 'GET',
    url: getAPIBase() + path,
    body,
    limit: settings.limits.selfServiceRequest,
    headers: mergeHeaders(
      {
        'Content-Type': payload && 'application/x-www-form-urlencoded',
        'x-access-token': session.accessToken,
        feSessionId: session.feSessionId,
        'x-hash': digest,
      },
      headers,
      {contentId: newContentId(), channel: Cont.H_CHANNEL, appType: Cont.APP_TYPE, ver: Cont.H_VERSION},
    ),
  };
}

async function generateEncryptedKeyData(payload: object): Promise<string> {
  const [publicKey, alphabet] = await Promise.all([
    getCurrentAccountKey('caPublicKey'),
    getCurrentAccountKey('caCharsKey'),
  ]);
  return encryptedForm(payload, {publicKey, alphabet});
}

async function warningPopup() {
  if (await inThisOpening(showAlert(Cont.session_timeout, [Cont.Ok]))) closeHost();
}
