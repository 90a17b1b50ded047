import {currentSession} from './session';
import {actions} from './state';
import {store} from './store';

/** Covers the screen with the loader for as long as something runs; the next user's loader is their own. */
export async function underLoader<Value>(run: () => Promise<Value>): Promise<Value> {
  const session = currentSession();
  store.dispatch(actions.toggleLoader(true));
  try {
    return await run();
  } finally {
    if (!session.isOver) store.dispatch(actions.toggleLoader(false));
  }
}
