// For work that outlives the screen or popup which began it, but not the signed-in frame around them.
import {onSessionEnd} from './session';
import {dispatch} from './state/store';

let frame = new AbortController();

/** Ask it when the work begins. It ends with the session, and when the host closes the app. */
export const frameLife = (): AbortSignal => frame.signal;

export function closeFrame(): void {
  const closed = frame;
  frame = new AbortController();
  closed.abort();
  dispatch.toggleLoader(false);
}

onSessionEnd(closeFrame);
