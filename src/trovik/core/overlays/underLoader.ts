import {showUnreadable} from '../requests/showUnreadable';
import {currentSession} from '../session';
import {type LoaderSwitch, loaderFor} from './loaderFor';

/**
 * Shows the loader while `run` works, which can also hide it and show it again. If `run` throws, for instance over an odd
 * reply, the technical error is shown and the result is undefined. Once `signal` is aborted, the loader is hidden, and
 * nobody is told of a failure, nor after the session has ended.
 */
export async function underLoader<Value>(
  run: (loader: LoaderSwitch) => Promise<Value>,
  signal?: AbortSignal,
): Promise<Value | undefined> {
  const session = currentSession();
  const loader = loaderFor(signal);
  loader.show();
  try {
    return await run(loader);
  } catch (failure) {
    if (!session.isOver && !signal?.aborted) showUnreadable(failure);
    return undefined;
  } finally {
    loader.hide();
  }
}
