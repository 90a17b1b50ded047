// Sends the browser's requests to the simulated bank.
import {toSandbox} from '../bank/toSandbox';
import {answerOf} from '../host/answers';

let running = 0;
let ended = 0;

/** The bank is told who is signed in, because a scene skips the sign-in. */
export function connectNetwork(whoIsSignedIn: () => string | undefined): void {
  const send = globalThis.fetch;
  globalThis.fetch = async (target, options) => {
    if (answerOf('device.network') === false) throw new TypeError('Network request failed');
    const headers = new Headers(options?.headers);
    headers.set('sandbox-user', whoIsSignedIn() ?? '');
    running += 1;
    try {
      return await send(typeof target === 'string' ? toSandbox(target) : target, {...options, headers});
    } finally {
      running -= 1;
      ended += 1;
    }
  };
}

const STEP = 60;
const LONGEST_WAIT = 3000;

/** Waits until every request is answered and no other follows, but only for a while: some screens never stop asking. */
export async function untilQuiet(): Promise<void> {
  for (let waited = 0; waited < LONGEST_WAIT; waited += STEP) {
    const before = ended;
    await new Promise(resolve => setTimeout(resolve, STEP));
    if (running === 0 && ended === before) return;
  }
}
