import {Cont} from '../common/tables/Cont';

/** The failed checks, the most important first, each with the failure that is shown for it. */
const priority = [
  [Cont.DEDUPE, Cont.DEDUPE],
  [Cont.NAME_MATCH, Cont.NAME_MATCH],
  [Cont.CRM_BLACKLISTED, Cont.CRM_BLACKLISTED],
  [Cont.CRM_AWAIT, Cont.BLACKLIST],
  [Cont.BLACKLIST, Cont.BLACKLIST],
];

/**
 * A refusal may list several failed background checks. Returns the one failure to show, or undefined if it names none.
 */
export function parseErrorPriority(description?: string): string | undefined {
  const states = description ? description.split(' ') : [];
  return states.length === 1 ? states[0] : priority.find(([state]) => states.includes(state))?.[1];
}
