// Lets one call run at a time. A call made meanwhile is dropped; an important one waits for its turn.

import {afterThisTurn} from '@/device/interval';
import {onSessionEnd} from '../session';

interface Entry {
  /** Names the call's kind, and makes it important. Only one call of a kind can wait. */
  kind?: string;
  /** The user hasn't asked for the call, so no user's call is dropped because of it. */
  inBackground?: boolean;
}

interface WaitingEntry extends Entry {
  admit: (mayGo: boolean) => void;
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

  /** Whether the call may go. If not, another one is running, or nobody is left to hear of it. */
  enter(entry: Entry): boolean | Promise<boolean> {
    if (!this.running) {
      this.running = entry;
      return true;
    }
    const {kind, inBackground} = entry;
    const mayWait = kind || (this.running.inBackground && !inBackground);
    if (!mayWait || this.waiting.some(other => other.kind === kind)) return false;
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
    next?.admit(true);
  }

  stopWaiting(): void {
    for (const {admit} of this.waiting.splice(0)) admit(false);
  }
}
