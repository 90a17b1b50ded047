// For tests of an agent's promotion.

import {fetchNativeHeaders} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {callsOf} from './hostCalls';
import {isLoaderOn, popup, shownRoute} from './shown';

/** Where a step has left the agent. */
export const standing = () => ({
  route: shownRoute() as string,
  apptype: fetchNativeHeaders()?.apptype,
  popup: popup()?.message2,
  isLoading: isLoaderOn(),
  offersRetry: store.getState().showRetryErrorPopup,
});

/** The same, of a screen that waits for the agent. */
export const restingOn = (route: string, apptype: string, popup?: string) => ({
  route,
  apptype,
  popup,
  isLoading: false,
  offersRetry: false,
});

export const openedPages = () => callsOf('kestrova.openTrovikWebView').map(([page]) => page);
