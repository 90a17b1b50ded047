// For tests: what the bank was asked.
import type {Session} from '../bank/session';

/** The requests whose path has this end, oldest first. */
export const sentTo = ({requests}: Session, end = '') => requests.filter(({path}) => path.endsWith(end));

/** Returns `sentTo` for one session, so that a test needn't name it each time. */
export const sentIn = (session: Session) => (end?: string) => sentTo(session, end);
