// One call at a time. A call made meanwhile is dropped, unless it is important: then it waits until none runs.

import {afterThisTurn} from '@/device/interval';
import {onSessionEnd} from '../session';
import {dispatch} from '../state/store';

type Admission = 'go' | 'dropped' | 'stopped';

interface Entry {
  /** Makes the call important; one call of a kind waits at most. */
  kind?: string;
  /** The user hasn't asked for it: the loader is none of its business, and it costs no other call its turn. */
  inBackground?: boolean;
}

interface Waiting extends Entry {
  admit: (admission: Admission) => void;
}

const showLoader = (shown: boolean) => dispatch.toggleLoader(shown);

/** The user waits for it under the loader. */
const isCovered = ({kind, inBackground}: Entry) => !!kind && !inBackground;

export class Lane {
  private running?: Entry;
  /** The caller of a dropped or stopped call has switched the loader on, and nobody else switches it off. */
  private loaderIsLeft = false;
  private waiting: Waiting[] = [];

  constructor() {
    onSessionEnd(() => {
      this.forgetWaiting();
      // The next user neither waits for the running call nor hears of it.
      this.running = undefined;
      this.loaderIsLeft = false;
    });
  }

  enter(entry: Entry): Admission | Promise<Admission> {
    if (!this.running) {
      this.running = entry;
      return 'go';
    }
    const {kind, inBackground} = entry;
    const twin = this.waiting.find(other => other.kind === kind);
    const mayWait = kind || (this.running.inBackground && !inBackground);
    if (mayWait && !twin) return new Promise(admit => this.waiting.push({...entry, admit}));
    // An important one that waits already looks after the loader of both.
    if (!inBackground && !(twin && isCovered(twin))) this.loaderIsLeft = true;
    return 'dropped';
  }

  /**
   * Ends the running call, then tells its caller. A chain stays whole: whoever awaits the call may start the next one
   * before a waiting one gets in.
   */
  leave<Told>(tell: () => Told): Told {
    this.running = undefined;
    const told = tell();
    if (this.waiting.length === 0) {
      this.admitNext();
    } else {
      if (this.waiting.some(isCovered)) showLoader(true);
      afterThisTurn(() => this.admitNext());
    }
    return told;
  }

  private admitNext(): void {
    if (this.running) return;
    const next = this.waiting.shift();
    if (next) {
      this.running = next;
      if (isCovered(next)) showLoader(true);
      next.admit('go');
    } else if (this.loaderIsLeft) {
      this.loaderIsLeft = false;
      showLoader(false);
    }
  }

  forgetWaiting(): void {
    this.loaderIsLeft ||= this.waiting.some(({inBackground}) => !inBackground);
    for (const {admit} of this.waiting.splice(0)) admit('stopped');
  }
}
