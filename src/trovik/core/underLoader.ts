import {currentSession} from './session';
import {actions} from './state';
import {store} from './store';

/** Covers the screen with the loader while something runs. If the session ends meanwhile, it leaves the loader alone. */
export async function underLoader<Value>(run: () => Promise<Value>): Promise<Value> {
  const session = currentSession();
  store.dispatch(actions.toggleLoader(true));
  try {
    return await run();
  } finally {
    if (!session.isOver) store.dispatch(actions.toggleLoader(false));
  }
}
