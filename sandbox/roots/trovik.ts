// Opens any screen of the field-force app directly.

import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {setLocation} from '@/trovik/core/phone/positionHolder';
import {endSession, getNativeHeaders, setJwtToken, setNativeHeaders} from '@/trovik/core/session';
import type {UserProfile} from '@/trovik/core/state/areas/session';
import {AppReducer, type FieldAppState, initialState} from '@/trovik/core/state/state';
import {dispatch, store} from '@/trovik/core/state/store';
import {appRoutes, signedOutRoutes, tabRoutes} from '@/trovik/navigation/routes';
import {AGENTS} from '../bank/numbers';
import {currentPosition} from '../phone/position';
import {trovikScenes} from './allScenes';
import {replyTo, routeOf, type TrovikScene} from './scene';
import {until} from './until';

export function setState(state?: Partial<FieldAppState>): void {
  store.replaceReducer(before => ({...(before as FieldAppState), ...state}));
  store.replaceReducer(AppReducer);
}

/** Brings the app back to where it is before its first start. */
export function resetTrovik(): void {
  endSession();
  setState(initialState);
}

const locate = async () =>
  setLocation(await currentPosition({maximumAge: Number.POSITIVE_INFINITY, timeout: 0}));

/** Brings the app to the flow that has the route: signed out, or signed in, as an agent is right after the sign-in. */
export async function enterFlowOf(route: string, mobileNo = AGENTS.teamLead): Promise<void> {
  const isSignedIn = store.getState().appFlow === 'DASHBOARDFLOW';
  if (route in signedOutRoutes) {
    if (!isSignedIn) dispatch.setAppFlow('AUTHENTICATION');
    else if (!(route in appRoutes)) endSession();
  } else if (!isSignedIn) {
    setJwtToken(`agent-${mobileNo}`);
    await locate();
    setNativeHeaders({...(await getNativeHeaders()), apptype: 'PRM'});
    dispatch.saveUserDetails(
      replyTo<{data: UserProfile}>('/app-services/v1/users/user-profile', {}, mobileNo).data,
    );
    dispatch.setAppFlow('DASHBOARDFLOW');
  }
}

const allScenes = (): Record<string, TrovikScene> => Object.assign({}, ...Object.values(trovikScenes));

/** The names of all routes and of their further scenes. */
export const trovikRoutes = (): string[] =>
  Object.keys(Object.assign(allScenes(), signedOutRoutes, ...Object.values(tabRoutes), appRoutes));

/**
 * Goes to any screen, from anywhere, with its sample scene unless `own` has parameters. `untilQuiet` waits for the
 * requests of the flow's first screen, which would disturb the scene.
 */
export async function openInTrovik(name: string, own: TrovikScene = {}, untilQuiet?: () => Promise<void>) {
  const scene = own.params ? own : (allScenes()[name] ?? {});
  const route = routeOf(name);
  await enterFlowOf(route, own.mobileNo ?? scene.mobileNo);
  await locate();
  const {appFlow} = store.getState();
  const first = appFlow === 'DASHBOARDFLOW' ? 'appTabs' : 'login';
  await until(() => navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes(first));
  await untilQuiet?.();
  // The first screen can be used meanwhile: a quick walk may have signed in already.
  if (store.getState().appFlow !== appFlow) return;
  if (scene.from) {
    navigationRef.navigate(scene.from as string, undefined, {pop: true});
    await until(() => navigationRef.getCurrentRoute()?.name === scene.from);
    await untilQuiet?.();
  }
  setState({...scene.state, ...own.state});
  await scene.prepare?.();
  navigationRef.navigate(route, scene.params, {pop: true});
}
