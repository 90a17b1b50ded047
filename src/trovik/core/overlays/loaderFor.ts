import {onSessionEnd} from '../session';
import {dispatch} from '../state/store';

/** The life of the work that has shown the loader last, until that hides it. */
let owner: AbortSignal | undefined;
onSessionEnd(() => {
  owner = undefined;
});

/**
 * The loader of work that shows it only for a part of its time. `hide` leaves it on if other such work has shown it
 * since. Once `life` is aborted, `show` does nothing.
 */
export function loaderFor(life: AbortSignal) {
  return {
    show(): void {
      if (life.aborted) return;
      owner = life;
      dispatch.toggleLoader(true);
    },
    hide(): void {
      if (owner !== life) return;
      owner = undefined;
      dispatch.toggleLoader(false);
    },
  };
}
