// For tests: draws a real screen, with the real store and navigators, on the simulated host, phone and bank.
import {act, render} from '@testing-library/react-native';
import {AppTrovik} from '../src/trovik/AppTrovik';
import {openRoute} from '../src/trovik/core/navigation';
import {endSession} from '../src/trovik/core/session';
import {AppReducer, type FieldAppState, initialState} from '../src/trovik/core/state';
import {store} from '../src/trovik/core/store';
import {calls} from './answers';
import {answer} from './bank/answer';
import type {Replies} from './bank/reply';
import {newSession, type Session} from './bank/session';
import {enterFlowOf} from './open';

interface Scene {
  /** The route's parameters. */
  params?: object;
  /** Keys of the store that differ from an agent's right after the sign-in. */
  state?: Partial<FieldAppState>;
  /** Replies that go before the bank's usual ones, by the end of the path. */
  replies?: Replies;
  /** Who is signed in. */
  mobileNo?: string;
}

let requestsRunning = 0;

/** The bank in place of the network. */
const ask =
  (session: Session, replies?: Replies): typeof fetch =>
  async (target, options) => {
    const {url, method, headers} = new Request(target, options);
    const {host, pathname, searchParams} = new URL(url);
    requestsRunning += 1;
    const reply = answer(
      {
        method,
        host,
        path: decodeURIComponent(pathname),
        query: Object.fromEntries(searchParams),
        headers: Object.fromEntries(headers),
        body: options?.body,
      },
      session,
      replies,
    );
    await new Promise(resolve => setTimeout(resolve, reply.delay));
    requestsRunning -= 1;
    const text = typeof reply.body === 'string' ? reply.body : JSON.stringify(reply.body);
    return new Response(text, {status: reply.status});
  };

/** Opens a screen; gives the bank's session, whose `requests` tell what the app has asked for. */
export async function openScreen(name: string, {params, state, replies, mobileNo}: Scene = {}) {
  const session = newSession(mobileNo);
  globalThis.fetch = ask(session, replies);
  endSession();
  store.replaceReducer(() => initialState);
  store.replaceReducer(AppReducer);
  await enterFlowOf(name, mobileNo);
  store.replaceReducer(signedIn => ({...(signedIn as FieldAppState), ...state}));
  store.replaceReducer(AppReducer);
  render(<AppTrovik />);
  // The flow's first screen has questions of its own, which would get in the way.
  let asked: number;
  do {
    asked = session.requests.length;
    await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  } while (requestsRunning > 0 || session.requests.length > asked);
  session.requests.length = 0;
  calls.length = 0;
  act(() => openRoute(name, params));
  return session;
}
