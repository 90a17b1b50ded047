import {Cont} from '../common/tables/Cont';

/** The weightiest first: a failed check, and the failure that is shown for it. */
const priority = [
  [Cont.DEDUPE, Cont.DEDUPE],
  [Cont.NAME_MATCH, Cont.NAME_MATCH],
  [Cont.CRM_BLACKLISTED, Cont.CRM_BLACKLISTED],
  [Cont.CRM_AWAIT, Cont.BLACKLIST],
  [Cont.BLACKLIST, Cont.BLACKLIST],
];

/** The one failure to show of the background checks that a refusal lists; nothing if it names none. */
export function parseErrorPriority(description?: string): string | undefined {
  const states = description ? description.split(' ') : [];
  return states.length === 1 ? states[0] : priority.find(([state]) => states.includes(state))?.[1];
}
