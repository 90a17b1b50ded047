import {asText} from '@/shared/asSent';
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {isAnswered} from '@/trovik/core/requests/outcome';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {endSession, setJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {Cont} from '../tables/Cont';
import {Err} from '../tables/Err';
import {type CaRequest, caOnbHttpClient} from './caOnbHttpClient';
import {passesGate, shutGate} from './requestGate';

export interface RequestEvents {
  /** Logged before the request. */
  start?: string;
  /** Logged after an accepted request. */
  success?: string;
  /** Logged after any reply that doesn't end a session. */
  answered?: string;
  /** Logged unless the request is lost. */
  returned?: string;
}

/** How a request has ended, in the words of `Outcome`, with the reply: the steps read the codes of refusals too. */
export interface CaReply<Data = unknown> extends Pick<ServiceResponse<Data>, 'meta' | 'data' | 'errors'> {
  /**
   * "refused": any reply but a success, even a gateway's error page, which has no `meta`. "lost": the request could not
   * be built, or no reply came in time. "stopped": also if the agent's or the customer's session is over, and a popup
   * says so.
   */
  end: 'accepted' | 'refused' | 'lost' | 'stopped';
}

const CUSTOMER_SESSION_OVER = '001';

/**
 * Sends every request to the onboarding service. It drops no call, never rejects, and tells the user only of a
 * session's end.
 */
export async function apiCall<Data = unknown>(call: CaRequest & RequestEvents): Promise<CaReply<Data>> {
  const {start, success, answered, returned, ...request} = call;
  if (start) track(start);
  const reply = await ask<Data>(request);
  if (success && reply.end === 'accepted') track(success);
  if (answered && isAnswered(reply)) track(answered);
  if (returned && reply.end !== 'lost') track(returned);
  return reply;
}

async function ask<Data>(request: CaRequest): Promise<CaReply<Data>> {
  if (!passesGate()) return {end: 'stopped'};

  const {caSession} = store.getState();
  const exchanged = await caOnbHttpClient<Data>(request);
  if (exchanged.end !== 'answered') return {end: exchanged.end === 'stopped' ? 'stopped' : 'lost'};

  const {meta, data, errors} = exchanged.reply ?? {};
  if (meta?.code === Err.SESSION_EXPIRY) {
    onErrorHandler({message2: Cont.session_timeout, type: Cont.error, isFinal: true, callbackfn: endSession});
    return {end: 'stopped'};
  }
  if (meta?.status === CUSTOMER_SESSION_OVER) {
    // A late reply may be about the former customer's session.
    if (store.getState().caSession === caSession) shutGate();
    return {end: 'stopped'};
  }
  // The text "0" doesn't count as success.
  const isAccepted = meta?.status === 0;
  if (isAccepted && meta.token) setJwtToken(meta.token);
  return {
    end: isAccepted ? 'accepted' : 'refused',
    // The steps render the description, so it has to be a text.
    meta: meta ? {...meta, description: asText(meta.description)} : undefined,
    data: data ?? undefined,
    errors,
  };
}
