// For tests of an agent's promotion.

import {fetchNativeHeaders} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {callsOf} from './hostCalls';
import {isLoaderOn, popup, shownRoute} from './shown';

/** Where the agent is after a step, and what is shown there. */
export const appStatus = () => ({
  route: shownRoute() as string,
  apptype: fetchNativeHeaders()?.apptype,
  popup: popup()?.message2,
  isLoading: isLoaderOn(),
  offersRetry: store.getState().showRetryErrorPopup,
});

/** What `appStatus` gives when the app has finished its work and waits for the agent. */
export const waitingOn = (route: string, apptype: string, popup?: string) => ({
  route,
  apptype,
  popup,
  isLoading: false,
  offersRetry: false,
});

export const openedPages = () => callsOf('kestrova.openTrovikWebView').map(([page]) => page);
