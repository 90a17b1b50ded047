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
 * hides it for all; `coverBetweenPopups` brings it back.
 */
export function loaderFor(life = frameLife()): LoaderSwitch {
  const own: LoaderSwitch = {
    show() {
      const isOn = store.getState().toggleLoader;
      // Code that has switched the loader on by hand switches it off itself.
      if (life.aborted || (isOn && shown.size === 0)) return;
      // What a popup has hidden no longer keeps the loader on.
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

/** Work that covers the screen again after each popup. */
const lasting = new Set<LoaderSwitch>();

let isPopupOpen = !!shownPopup();
store.subscribe(() => {
  const wasPopupOpen = isPopupOpen;
  // Noted first: showing the loader changes the store, and so leads here again.
  isPopupOpen = !!shownPopup();
  if (!wasPopupOpen || isPopupOpen) return;
  const interrupted = [...shown];
  for (const work of lasting) work.show();
  // While the screen is covered anyway, the work that the popup has interrupted keeps the loader on too. Otherwise the user
  // can go on, and that work must not bring it back.
  if (store.getState().toggleLoader) for (const work of interrupted) work.show();
  else shown.clear();
});

/** Covers the screen until the returned function is called, except while a popup is open. */
export function coverBetweenPopups(): () => void {
  const own = loaderFor();
  lasting.add(own);
  if (!isPopupOpen) own.show();
  return () => {
    lasting.delete(own);
    own.hide();
  };
}
