// For tests of an agent's promotion.
import {navigationRef} from '../../src/trovik/core/navigation/openRoute';
import {fetchNativeHeaders} from '../../src/trovik/core/session';
import {store} from '../../src/trovik/core/state/store';
import type {Session} from '../bank/session';
import {calls} from '../host/answers';
import {popup} from './network';

/** Where a step has left the agent. */
export const standing = () => ({
  route: navigationRef.getCurrentRoute()?.name as string,
  apptype: fetchNativeHeaders()?.apptype,
  popup: popup()?.message2,
  isLoading: store.getState().toggleLoader,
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

export const sentTo = ({requests}: Session, end: string) => requests.filter(({path}) => path.endsWith(end));

export const openedPages = () =>
  calls.filter(({name}) => name === 'kestrova.openTrovikWebView').map(({args}) => args[0]);
