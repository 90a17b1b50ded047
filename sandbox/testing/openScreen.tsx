// For tests: renders a real screen, with the real store and navigators, on the simulated host, phone and bank.

import {act, cleanupAsync, render} from '@testing-library/react-native';
import {AppTrovik} from '@/trovik/AppTrovik';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import type {RouteName, RouteParameters} from '@/trovik/core/navigation/routeTypes';
import type {FieldAppState} from '@/trovik/core/state/state';
import type {Replies} from '../bank/reply';
import {newSession} from '../bank/session';
import {calls} from '../host/answers';
import {enterFlowOf, resetTrovik, setState} from '../roots/trovik';
import {connectBank} from './connectBank';
import {settle} from './user';

export interface Scene {
  /** The part of the state that differs from that of an agent right after the sign-in. */
  state?: Partial<FieldAppState>;
  /** Replies in place of the bank's usual ones, by the end of the path. */
  replies?: Replies;
  /** Who is signed in. */
  mobileNo?: string;
  /** Runs before the route is opened: for what neither the parameters nor the state hold. */
  prepare?: () => unknown;
}

type Opening<Name extends RouteName> = undefined extends RouteParameters[Name]
  ? [name: Name, scene?: Scene & {params?: RouteParameters[Name]}]
  : [name: Name, scene: Scene & {params: RouteParameters[Name]}];

/**
 * Opens a screen in an app of its own; returns the bank's session, whose `requests` tell what the app has asked for.
 */
export async function openScreen<Name extends RouteName>(...[name, scene]: Opening<Name>) {
  const {params, state, replies, mobileNo, prepare}: Scene & {params?: object} = scene ?? {};
  // Closes an app that the test has opened before: its timers would go on, and navigate in this one.
  await cleanupAsync();
  const session = newSession(mobileNo);
  const bank = connectBank(session, replies);
  resetTrovik();
  await enterFlowOf(name, mobileNo);
  setState(state);
  render(<AppTrovik />);
  // The flow's first screen sends requests of its own, which would mix with those of the test.
  await bank.untilQuiet();
  await prepare?.();
  session.requests.length = 0;
  calls.length = 0;
  act(() => navigationRef.navigate(name as string, params, {pop: true}));
  return session;
}

/** Leaves a screen as the app does. The user can't while a window or the loader holds the back key. */
export async function leaveScreen(): Promise<void> {
  act(() => navigationRef.goBack());
  await settle();
}
