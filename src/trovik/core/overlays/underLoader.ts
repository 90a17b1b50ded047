import {needsLoaderSoon} from '../requests/initiateAPICall';
import {showUnreadable} from '../requests/showUnreadable';
import {currentSession} from '../session';
import {dispatch} from '../state/store';

/**
 * Shows the loader while `run` works. If `run` throws, for instance over an odd reply, the technical error is shown and
 * the result is undefined. If the session ends or `signal` is aborted meanwhile, loader and popup are left alone.
 *
 * Other work may switch the loader off while `run` waits for something, such as the position. A request after that
 * wait is therefore sent with `callUnderLoader`, which shows the loader again.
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
    // A waiting call would show it again when its turn comes.
    if (isWanted() && !needsLoaderSoon()) dispatch.toggleLoader(false);
  }
}
