// What every request client of the field-force app stands on. A client adds its headers and its verdict: the exchange
// judges no status, shows nothing and never rejects.
import {fromJson} from '@/shared/asSent';
import type {HttpRequest} from '@/shared/requests/http';
import {send} from '@/shared/requests/http';
import {idProdEnvironment} from '../environment';
import {currentSession} from '../session';
import {transformUrl} from './endpoints';
import type {ServiceResponse} from './replies';

export interface Message extends HttpRequest {
  /** The test environment that was chosen at the sign-in doesn't move this address. */
  keepsAddress?: boolean;
}

interface Answer<Data = unknown> {
  end: 'answered';
  status: number;
  text: string;
  /** Missing when the text is no JSON record, as with a page of HTML that a gateway sent. */
  reply?: ServiceResponse<Data>;
}

export type Exchanged<Data = unknown> =
  | Answer<Data>
  /** "unsent": it could not be built. "lost": no reply came, or none in time. */
  | {end: 'unsent' | 'lost'; failure: unknown}
  /** Nobody is left to be told: it must not sign the next user out, nor renew their token. */
  | {end: 'stopped'};

/** Builds a request, sends it and reads the reply. If `build` gives none, nothing is sent and the end is "stopped". */
export async function exchange<Data = unknown>(
  build: () => Message | undefined | Promise<Message | undefined>,
): Promise<Exchanged<Data>> {
  const session = currentSession();
  let isSent = false;
  try {
    const message = await build();
    if (!message || session.isOver) return {end: 'stopped'};
    const url = idProdEnvironment || message.keepsAddress ? message.url : transformUrl(message.url);
    isSent = true;
    const {status, text} = await send({...message, url});
    return session.isOver ? {end: 'stopped'} : {end: 'answered', status, text, reply: toRecord(text)};
  } catch (failure) {
    return session.isOver ? {end: 'stopped'} : {end: isSent ? 'lost' : 'unsent', failure};
  }
}

function toRecord<Data>(text: string): ServiceResponse<Data> | undefined {
  const reply = fromJson<ServiceResponse<Data>>(text);
  return typeof reply === 'object' ? reply : undefined;
}
