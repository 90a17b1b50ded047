// For tests: what the field-force app has in front.
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';

export const shownRoute = () => navigationRef.getCurrentRoute()?.name;

export const isLoaderOn = () => store.getState().toggleLoader;

/** What the user is told. */
export function popup() {
  const {showError} = store.getState();
  return showError !== false && showError.flag ? showError : undefined;
}
