import {frameLife} from '../frameLife';
import {dispatch, store} from '../state/store';
import {shownPopup} from './onErrorHandler';

/** All that are shown. */
const shown = new Set<LoaderSwitch>();

/** One piece of work's hold on the loader. Both functions may be called twice. */
export interface LoaderSwitch {
  show(): void;
  hide(): void;
}

/**
 * The loader covers the screen as long as any work shows it. Once `life` is aborted, this work hides it for good. Other
 * code never switches it on, but may switch it off for all: a popup does so.
 */
export function loaderFor(life = frameLife()): LoaderSwitch {
  const own: LoaderSwitch = {
    show() {
      if (life.aborted) return;
      if (!store.getState().toggleLoader) shown.clear();
      shown.add(own);
      life.addEventListener('abort', own.hide);
      dispatch.toggleLoader(true);
    },
    hide() {
      life.removeEventListener('abort', own.hide);
      if (shown.delete(own) && shown.size === 0) dispatch.toggleLoader(false);
    },
  };
  return own;
}

/**
 * Shows `loader` whenever no popup is open, until the returned function is called: at first, and again as soon as a popup
 * is closed, since each popup switches it off for all.
 */
export function showBetweenPopups(loader: LoaderSwitch): () => void {
  // So that the first look shows the loader, as after a popup.
  let isPopupOpen = true;
  const look = () => {
    const wasPopupOpen = isPopupOpen;
    // Noted first: showing the loader changes the store, and so leads here again.
    isPopupOpen = !!shownPopup();
    if (wasPopupOpen && !isPopupOpen) loader.show();
  };
  look();
  return store.subscribe(look);
}
