import {showUnreadable} from '../requests/showUnreadable';
import {currentSession} from '../session';
import {type LoaderSwitch, loaderFor} from './loaderFor';

/**
 * Shows the loader while `run` works, which can also hide it and show it again. If `run` throws, for instance over an odd
 * reply, the result is undefined, and the technical error is shown, unless `signal` is aborted or the session has ended.
 * The loader also goes off when `signal` is aborted.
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
