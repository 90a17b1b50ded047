// For tests: the replies when something is wrong at the bank or on the way there.
import type {Reply} from '../bank/reply';

/** The bank gets the request, but the connection breaks before the reply. No real reply has the status 0. */
export const lost: Reply = {status: 0, body: ''};

/** A gateway's page in place of the service's reply. */
export const badGateway: Reply = {status: 502, body: 'Bad Gateway'};

/** How the onboarding services end a session, and what the user is told then. */
export const unauthorized: Reply = {status: 401, body: ''};
export const SESSION_EXPIRED = 'Session expired. You will be navigated to Login page.';

/** Returns one reply after the other. The last one is repeated. */
export function inTurn(...replies: Reply[]) {
  let asked = 0;
  return () => replies[Math.min(asked++, replies.length - 1)];
}
