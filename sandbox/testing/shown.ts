// For tests: what the field-force app has in front.
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {shownPopup} from '@/trovik/core/overlays/onErrorHandler';
import {store} from '@/trovik/core/state/store';

export const shownRoute = () => navigationRef.getCurrentRoute()?.name;

export const isLoaderOn = () => store.getState().toggleLoader;

/** What the user is told. */
export const popup = () => shownPopup();

export interface Shown {
  route: string;
  /** The popup's text. */
  popup?: string;
  /** The loader covers the screen. */
  isLoading?: true;
  /** The popup offers a retry. */
  offersRetry?: true;
  /** Why the opening of a current account has ended, if its failure screen is in front. */
  failure?: string;
  /** The mobile number that this screen quotes, masked. */
  quotedNumber?: string;
}

/** What is in front, and what the user is told. Compare it with `toEqual`: what isn't there needn't be named. */
export function inFront(): Shown {
  const {name = 'none', params} = navigationRef.getCurrentRoute() ?? {};
  const ending: Record<string, string | undefined> = name === 'FailureScreen' ? {...params} : {};
  const shown: Shown = {
    route: name,
    popup: popup()?.message2,
    isLoading: isLoaderOn() || undefined,
    offersRetry: store.getState().showRetryErrorPopup || undefined,
    failure: ending.parseError,
    quotedNumber: ending.mobileNo || undefined,
  };
  // Leaves out what is undefined, so that a failing test prints only what is there.
  return JSON.parse(JSON.stringify(shown));
}
