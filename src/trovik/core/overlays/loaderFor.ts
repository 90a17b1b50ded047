import {frameLife} from '../frameLife';
import {dispatch, store} from '../state/store';
import {shownPopup} from './onErrorHandler';

/** The work that shows the loader, or has shown it until a popup hid it for all. */
const shown = new Set<LoaderSwitch>();

/** One piece of work's hold on the loader. Both functions may be called twice. */
export interface LoaderSwitch {
  show(): void;
  hide(): void;
}

/**
 * The loader covers the screen as long as any work shows it. Once `life` is aborted, this work hides it for good. A popup
 * hides it for all.
 */
export function loaderFor(life = frameLife()): LoaderSwitch {
  const own: LoaderSwitch = {
    show() {
      const isOn = store.getState().toggleLoader;
      // Code that has switched the loader on by hand switches it off itself.
      if (life.aborted || (isOn && shown.size === 0)) return;
      if (!isOn) shown.clear();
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
 * Covers the screen until the returned function is called, except while a popup is open. Once that is closed, other work
 * that it has uncovered covers the screen again too.
 */
export function coverBetweenPopups(): () => void {
  const life = frameLife();
  const own = loaderFor(life);
  let isPopupOpen = !!shownPopup();
  if (!isPopupOpen) own.show();
  const stopLooking = store.subscribe(() => {
    const wasPopupOpen = isPopupOpen;
    // Noted first: showing the loader changes the store, and so leads here again.
    isPopupOpen = !!shownPopup();
    if (!wasPopupOpen || isPopupOpen || life.aborted) return;
    for (const work of [...shown, own]) work.show();
  });
  return () => {
    stopLooking();
    own.hide();
  };
}
