import {showUnreadable} from '../requests/showUnreadable';
import {currentSession} from '../session';
import {dispatch} from '../state/store';

/**
 * Shows the loader while `run` is working. If `run` throws, for instance because it can't read a reply, the technical
 * error is shown and the result is undefined. If the session ends meanwhile or `signal` is aborted, the loader and the
 * popup are left alone: they belong to other work by then.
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
