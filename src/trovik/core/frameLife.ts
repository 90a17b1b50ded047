// A signal for work that goes on when its screen or popup closes, but must stop when the session or the app ends.
import {onSessionEnd} from './session';

let frame = new AbortController();

/** Call this when the work begins. The signal ends with the session, and when the host closes the app. */
export const frameLife = (): AbortSignal => frame.signal;

export function closeFrame(): void {
  const closed = frame;
  frame = new AbortController();
  closed.abort();
}

onSessionEnd(closeFrame);
