import {showUnreadable} from '../requests/showUnreadable';
import {currentSession} from '../session';
import {dispatch} from '../state/store';

/**
 * Covers the screen with the loader while something runs. What throws there, over a reply that it can't read for
 * instance, ends in the technical error and gives nothing. If the session ends meanwhile, or `signal` calls it off, it
 * leaves the screen alone.
 */
export async function underLoader<Value>(
  run: () => Promise<Value>,
  signal?: AbortSignal,
): Promise<Value | undefined> {
  const session = currentSession();
  const isWanted = () => !session.isOver && !signal?.aborted;
  dispatch.toggleLoader(true);
  try {
    return await run();
  } catch (failure) {
    if (isWanted()) showUnreadable(failure);
    return undefined;
  } finally {
    if (isWanted()) dispatch.toggleLoader(false);
  }
}
