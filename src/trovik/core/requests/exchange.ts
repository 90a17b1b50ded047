// Sends a request and reads the reply, for every client of the field-force app. The client adds headers and decides
// what the reply means: `exchange` ignores the status, shows nothing and never rejects.
import {fromJson} from '@/shared/asSent';
import type {HttpRequest} from '@/shared/requests/http';
import {send} from '@/shared/requests/http';
import {idProdEnvironment} from '../environment';
import {currentSession} from '../session';
import {transformUrl} from './endpoints';
import type {ServiceResponse} from './replies';

export interface OutgoingRequest extends HttpRequest {
  /** Sends to `url` as it is, whichever test environment was chosen at the sign-in. */
  keepsAddress?: boolean;
}

interface Answer<Data = unknown> {
  end: 'answered';
  status: number;
  text: string;
  /** Missing if the text is no JSON record, such as an HTML page from a gateway. */
  reply?: ServiceResponse<Data>;
}

export type ExchangeResult<Data = unknown> =
  | Answer<Data>
  /** "unsent": the request could not be built. "lost": no reply came, or it came too late. */
  | {end: 'unsent' | 'lost'; failure: unknown}
  /**
   * `build` gave no request, or the session has ended: the reply could sign the next user out, or replace their token.
   */
  | {end: 'stopped'};

/** Builds a request, sends it and reads the reply. If `build` returns nothing, nothing is sent. */
export async function exchange<Data = unknown>(
  build: () => OutgoingRequest | undefined | Promise<OutgoingRequest | undefined>,
): Promise<ExchangeResult<Data>> {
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
