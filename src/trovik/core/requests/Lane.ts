// One call at a time. A call made meanwhile is dropped, unless it is important: then it waits until none runs.

import {afterThisTurn} from '../../../device/interval';
import {onSessionEnd} from '../session';
import {dispatch} from '../state/store';

type Admission = 'go' | 'dropped' | 'forgotten';

interface Waiting {
  kind: string;
  admit: (admission: Admission) => void;
}

const showLoader = (shown: boolean) => dispatch.toggleLoader(shown);

export class Lane {
  private running = false;
  /** The caller of a dropped or forgotten call has switched the loader on, and nobody else switches it off. */
  private loaderIsLeft = false;
  private waiting: Waiting[] = [];

  constructor() {
    onSessionEnd(() => {
      this.forgetWaiting();
      // The next user neither waits for the running call nor hears of it.
      this.running = false;
      this.loaderIsLeft = false;
    });
  }

  /** `kind` makes the call important; one call of a kind waits at most. */
  enter(kind?: string): Admission | Promise<Admission> {
    if (!this.running) {
      this.running = true;
      return 'go';
    }
    if (!kind) {
      this.loaderIsLeft = true;
      return 'dropped';
    }
    // The one that waits already looks after the loader of both.
    if (this.waiting.some(other => other.kind === kind)) return 'dropped';
    return new Promise(admit => this.waiting.push({kind, admit}));
  }

  /**
   * Ends the running call, then tells its caller. A chain stays whole: whoever awaits the call may start the next one
   * before a waiting one gets in.
   */
  leave<Told>(tell: () => Told): Told {
    this.running = false;
    const told = tell();
    if (this.waiting.length === 0) {
      this.admitNext();
    } else {
      showLoader(true);
      afterThisTurn(() => this.admitNext());
    }
    return told;
  }

  private admitNext(): void {
    if (this.running) return;
    const next = this.waiting.shift();
    if (next) {
      this.running = true;
      showLoader(true);
      next.admit('go');
    } else if (this.loaderIsLeft) {
      this.loaderIsLeft = false;
      showLoader(false);
    }
  }

  forgetWaiting(): void {
    this.loaderIsLeft ||= this.waiting.length > 0;
    for (const {admit} of this.waiting.splice(0)) admit('forgotten');
  }
}
