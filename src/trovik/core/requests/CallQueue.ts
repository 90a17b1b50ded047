// Lets one call run at a time. A call made meanwhile is dropped; an important one waits for its turn.

import {afterThisTurn} from '@/device/interval';
import {onSessionEnd} from '../session';
import {dispatch} from '../state/store';

/** "stopped": nobody is left to hear of the waiting call. */
type Admission = 'go' | 'dropped' | 'stopped';

interface Entry {
  /** Names the call's kind, and makes it important. Only one call of a kind can wait. */
  kind?: string;
  /** The user hasn't asked for the call. It leaves the loader alone, and no user's call is dropped because of it. */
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
  /** A dropped or stopped call has left the loader on, and nobody else switches it off. */
  private isLoaderLeftOn = false;
  private waiting: WaitingEntry[] = [];

  constructor() {
    onSessionEnd(() => {
      this.stopWaiting();
      // The next user doesn't wait for the former user's call.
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
    // The waiting call of the same kind switches the loader off for both.
    if (!inBackground && !(waitingTwin && needsLoader(waitingTwin))) this.isLoaderLeftOn = true;
    return 'dropped';
  }

  /**
   * Ends the running call and returns the result of `conclude`. A waiting call starts a little later, so that code
   * which awaits several calls in a row can make its next one first.
   */
  leave<Result>(conclude: () => Result): Result {
    this.running = undefined;
    const result = conclude();
    if (this.waiting.length === 0) {
      this.startNext();
    } else {
      if (this.needsLoaderSoon()) showLoader(true);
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

  /** Whether a waiting call shows the loader as soon as its turn comes. */
  needsLoaderSoon(): boolean {
    return this.waiting.some(needsLoader);
  }

  stopWaiting(): void {
    this.isLoaderLeftOn ||= this.waiting.some(({inBackground}) => !inBackground);
    for (const {admit} of this.waiting.splice(0)) admit('stopped');
  }
}
