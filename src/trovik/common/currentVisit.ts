// The visit that is open as far as this phone knows. The bank lets an agent have one at a time.
import {onSessionEnd} from '../core/session';

/** Whoever holds on to a visit sees whether it is over. One that ended with the session isn't: nobody knows. */
export interface Visit {
  outletNo: string;
  isOver: boolean;
}

let current: Visit | undefined;

export const isCurrent = (visit: Visit) => visit === current;

export function leaveVisit(): void {
  if (current) current.isOver = true;
  current = undefined;
}

/** The bank says that there is an open visit at this outlet: any other is over. */
export function enterVisit(outletNo = ''): Visit {
  if (current?.outletNo === outletNo) return current;
  leaveVisit();
  current = {outletNo, isOver: false};
  return current;
}

onSessionEnd(() => {
  current = undefined;
});
