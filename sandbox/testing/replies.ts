// For tests: what a bank does that has a bad day.
import type {Reply} from '../bank/reply';

/** The bank takes the request, and the connection breaks: no reply can have this status. */
export const lost: Reply = {status: 0, body: ''};

/** One reply after the other; the last stays. */
export function inTurn(...replies: Reply[]) {
  let asked = 0;
  return () => replies[Math.min(asked++, replies.length - 1)];
}
