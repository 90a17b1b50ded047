// Lets one call run at a time. A call that is made meanwhile is dropped; an important one waits for its turn instead.

import {afterThisTurn} from '@/device/interval';
import {onSessionEnd} from '../session';
import {dispatch} from '../state/store';

/** "go": the call may be sent now. "stopped": it waited until nobody was left to hear of it. */
type Admission = 'go' | 'dropped' | 'stopped';

interface Entry {
  /** Makes the call important, and names its kind. Only one call of a kind can wait; a second one is dropped. */
  kind?: string;
  /** The user hasn't asked for this call. It leaves the loader alone, and never causes a user's call to be dropped. */
  inBackground?: boolean;
}

interface WaitingEntry extends Entry {
  admit: (admission: Admission) => void;
}

const showLoader = (shown: boolean) => dispatch.toggleLoader(shown);

/** Whether the queue shows the loader when the call's turn comes. */
const needsLoader = ({kind, inBackground}: Entry) => !!kind && !inBackground;

export class CallQueue {
  private running?: Entry;
  /** A dropped or stopped call has left the loader on. The queue switches it off, since nobody else does. */
  private isLoaderLeftOn = false;
  private waiting: WaitingEntry[] = [];

  constructor() {
    onSessionEnd(() => {
      this.stopWaiting();
      // The running call was the former user's: the next user doesn't wait for it.
      this.running = undefined;
      this.isLoaderLeftOn = false;
    });
  }

  enter(entry: Entry): Admission | Promise<Admission> {
    if (!this.running) {
      this.running = entry;
      return 'go';
    }
    const {kind, inBackground} = entry;
    const waitingTwin = this.waiting.find(other => other.kind === kind);
    const mayWait = kind || (this.running.inBackground && !inBackground);
    if (mayWait && !waitingTwin) return new Promise(admit => this.waiting.push({...entry, admit}));
    // A waiting call of the same kind will switch the loader off for both.
    if (!inBackground && !(waitingTwin && needsLoader(waitingTwin))) this.isLoaderLeftOn = true;
    return 'dropped';
  }

  /**
   * Ends the running call and gives the result of `conclude`. A waiting call starts a little later, so that code which
   * awaits several calls in a row can make its next one first.
   */
  leave<Result>(conclude: () => Result): Result {
    this.running = undefined;
    const result = conclude();
    if (this.waiting.length === 0) {
      this.startNext();
    } else {
      if (this.waiting.some(needsLoader)) showLoader(true);
      afterThisTurn(() => this.startNext());
    }
    return result;
  }

  private startNext(): void {
    if (this.running) return;
    const next = this.waiting.shift();
    if (next) {
      this.running = next;
      if (needsLoader(next)) showLoader(true);
      next.admit('go');
    } else if (this.isLoaderLeftOn) {
      this.isLoaderLeftOn = false;
      showLoader(false);
    }
  }

  stopWaiting(): void {
    this.isLoaderLeftOn ||= this.waiting.some(({inBackground}) => !inBackground);
    for (const {admit} of this.waiting.splice(0)) admit('stopped');
  }
}
