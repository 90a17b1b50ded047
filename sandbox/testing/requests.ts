// For tests: what the bank was asked.
import type {Session} from '../bank/session';

/** The requests whose path ends so, oldest first. */
export const sentTo = ({requests}: Session, end = '') => requests.filter(({path}) => path.endsWith(end));

/** The same, for all that a test asks of one session. */
export const sentIn = (session: Session) => (end?: string) => sentTo(session, end);
