// For tests: what a bank does that has a bad day.
import type {Reply} from '../bank/reply';

/** The bank takes the request, and the connection breaks: no reply can have this status. */
export const lost: Reply = {status: 0, body: ''};

/** A gateway's page in place of the service's reply. */
export const badGateway: Reply = {status: 502, body: 'Bad Gateway'};

/** How the onboarding services end a session, and what the user is told then. */
export const unauthorized: Reply = {status: 401, body: ''};
export const SESSION_EXPIRED = 'Session expired. You will be navigated to Login page.';

/** One reply after the other; the last stays. */
export function inTurn(...replies: Reply[]) {
  let asked = 0;
  return () => replies[Math.min(asked++, replies.length - 1)];
}
