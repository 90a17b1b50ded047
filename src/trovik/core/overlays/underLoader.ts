import {currentSession} from '../session';
import {dispatch} from '../state/store';

/** Covers the screen with the loader while something runs. If the session ends meanwhile, it leaves the loader alone. */
export async function underLoader<Value>(run: () => Promise<Value>): Promise<Value> {
  const session = currentSession();
  dispatch.toggleLoader(true);
  try {
    return await run();
  } finally {
    if (!session.isOver) dispatch.toggleLoader(false);
  }
}
