// The simulated bank as a simulated phone reaches it: in the same process, on the phone's clock.
import {answer} from '../bank/answer';
import type {Replies} from '../bank/reply';
import {newSession} from '../bank/session';

export const bank = {
  session: newSession(),
  /** Tells the bank who is signed in, because a scene skips the sign-in. */
  whoIsSignedIn: (): string | undefined => undefined,
  /** Replies in place of the bank's usual ones. */
  replies: undefined as Replies | undefined,
};

/** How long a request takes on a good mobile connection, in milliseconds. */
const LATENCY = 100;

export async function askBank(method: string, url: string, headers: [string, string][], body: unknown) {
  const {host, pathname, searchParams} = new URL(url);
  const request = {
    method,
    host,
    path: decodeURIComponent(pathname),
    query: Object.fromEntries(searchParams),
    headers: Object.fromEntries(headers.map(([name, value]) => [name.toLowerCase(), value])),
    body,
  };
  bank.session.mobileNo = bank.whoIsSignedIn() ?? bank.session.mobileNo;
  const {status = 200, body: said, delay = 0} = answer(request, bank.session, bank.replies);
  const text = typeof said === 'string' ? said : JSON.stringify(said);
  await new Promise(resolve => setTimeout(resolve, LATENCY + delay));
  return {status, text};
}

/** The `fetch` of the simulated host. */
export async function fetchFromBank(url: string, {method = 'GET', headers, body}: RequestInit = {}) {
  const {status, text} = await askBank(method, url, [...new Headers(headers)], body);
  return new Response(text, {status});
}
