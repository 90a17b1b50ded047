// For tests: the simulated bank in place of the network.
import {answer} from '../bank/answer';
import type {Replies} from '../bank/reply';
import type {Session} from '../bank/session';
import {pass} from './user';

const LONGEST_WAIT = 10_000;
const STEP = 20;

/** Counts only the requests of this connection: a former test may have left one waiting on a clock that has stopped. */
export function connectBank(session: Session, replies?: Replies) {
  let running = 0;

  globalThis.fetch = async (target, options) => {
    const {url, method, headers} = new Request(target, options);
    const {host, pathname, searchParams} = new URL(url);
    running += 1;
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
    await new Promise((resolve, reject) => {
      setTimeout(resolve, reply.delay);
      // The request's time limit.
      options?.signal?.addEventListener('abort', reject);
    }).finally(() => {
      running -= 1;
    });
    const text = typeof reply.body === 'string' ? reply.body : JSON.stringify(reply.body);
    return new Response(text, {status: reply.status});
  };

  /** Waits until every request is answered and no other follows. */
  async function untilQuiet(): Promise<void> {
    for (let waited = 0; waited < LONGEST_WAIT; waited += STEP) {
      const asked = session.requests.length;
      await pass(STEP);
      if (running === 0 && session.requests.length === asked) return;
    }
    throw new Error(`The app is still busy with the bank; it last asked ${session.requests.at(-1)?.path}`);
  }

  return {untilQuiet};
}
