// Lets one call run at a time. A call made meanwhile is dropped; an important one waits for its turn.

import {afterThisTurn} from '@/device/interval';
import {onSessionEnd} from '../session';

/** "stopped": nobody is left to hear of the waiting call. */
type Admission = 'go' | 'dropped' | 'stopped';

interface Entry {
  /** Names the call's kind, and makes it important. Only one call of a kind can wait. */
  kind?: string;
  /** The user hasn't asked for the call, so no user's call is dropped because of it. */
  inBackground?: boolean;
}

interface WaitingEntry extends Entry {
  admit: (admission: Admission) => void;
}

export class CallQueue {
  private running?: Entry;
  private waiting: WaitingEntry[] = [];

  constructor() {
    onSessionEnd(() => {
      this.stopWaiting();
      // The next user doesn't wait for the former user's call.
      this.running = undefined;
    });
  }

  enter(entry: Entry): Admission | Promise<Admission> {
    if (!this.running) {
      this.running = entry;
      return 'go';
    }
    const {kind, inBackground} = entry;
    const mayWait = kind || (this.running.inBackground && !inBackground);
    if (!mayWait || this.waiting.some(other => other.kind === kind)) return 'dropped';
    return new Promise(admit => this.waiting.push({...entry, admit}));
  }

  /**
   * Ends the running call. A waiting call starts a little later, so that code which awaits several calls in a row can
   * make its next one first.
   */
  leave(): void {
    this.running = undefined;
    if (this.waiting.length > 0) afterThisTurn(() => this.startNext());
  }

  private startNext(): void {
    if (this.running) return;
    const next = this.waiting.shift();
    this.running = next;
    next?.admit('go');
  }

  stopWaiting(): void {
    for (const {admit} of this.waiting.splice(0)) admit('stopped');
  }
}
