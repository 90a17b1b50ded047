import {asText} from '@/shared/asSent';
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {endSession, setJwtToken} from '@/trovik/core/session';
import {Cont} from '../tables/Cont';
import {Err} from '../tables/Err';
import {type CaRequest, caOnbHttpClient} from './caOnbHttpClient';
import {passesGate, shutGate} from './requestGate';

export interface RequestEvents {
  /** Logged before the request. */
  start?: string;
  /** Logged after a reply that `isSuccess`. */
  success?: string;
  /** Logged after any reply that doesn't end a session. */
  answered?: string;
  /** Logged unless the request is lost. */
  returned?: string;
}

export interface CaReply<Data = unknown> extends Pick<ServiceResponse<Data>, 'meta' | 'data' | 'errors'> {
  /**
   * "answered": a reply with any status, perhaps without an envelope. "stopped": the agent's or the customer's session
   * is over, and a popup says so. "lost": the request could not be built, or no reply came in time.
   */
  end: 'answered' | 'stopped' | 'lost';
}

const CUSTOMER_SESSION_OVER = '001';

/** The text "0" doesn't count as success. */
export const isSuccess = ({meta}: CaReply) => meta?.status === 0;

/**
 * Sends every request to the onboarding service. It drops no call, never rejects, and tells the user only of a
 * session's end.
 */
export async function apiCall<Data = unknown>(call: CaRequest & RequestEvents): Promise<CaReply<Data>> {
  const {start, success, answered, returned, ...request} = call;
  if (start) track(start);
  const reply = await ask<Data>(request);
  if (success && isSuccess(reply)) track(success);
  if (answered && reply.end === 'answered') track(answered);
  if (returned && reply.end !== 'lost') track(returned);
  return reply;
}

async function ask<Data>(request: CaRequest): Promise<CaReply<Data>> {
  if (!passesGate()) return {end: 'stopped'};

  const exchanged = await caOnbHttpClient<Data>(request);
  if (exchanged.end !== 'answered') return {end: exchanged.end === 'stopped' ? 'stopped' : 'lost'};

  const {meta, data, errors} = exchanged.reply ?? {};
  if (meta?.code === Err.SESSION_EXPIRY) {
    onErrorHandler({message2: Cont.session_timeout, type: Cont.error, isFinal: true, callbackfn: endSession});
    return {end: 'stopped'};
  }
  if (meta?.status === CUSTOMER_SESSION_OVER) {
    shutGate();
    return {end: 'stopped'};
  }
  if (meta?.status === 0 && meta.token) setJwtToken(meta.token);
  return {
    end: 'answered',
    // The steps draw the description, so it has to be a text.
    meta: meta ? {...meta, description: asText(meta.description)} : undefined,
    data: data ?? undefined,
    errors,
  };
}
