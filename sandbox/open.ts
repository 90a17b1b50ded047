// Ways into the field-force app that skip the road there.

import {navigationRef, openRoute} from '../src/trovik/core/navigation';
import {setLocation} from '../src/trovik/core/positionHolder';
import type {UserProfile} from '../src/trovik/core/records';
import {getNativeHeaders, setJwtToken, setNativeHeaders} from '../src/trovik/core/session';
import {actions} from '../src/trovik/core/state';
import {store} from '../src/trovik/core/store';
import {signedOutRoutes} from '../src/trovik/navigation/routes';
import {answer} from './bank/answer';
import {newSession, type Session} from './bank/session';
import {currentPosition} from './phone/position';

/**
 * The profile comes from the simulated bank's own answer, so the store holds what the app would
 * get by asking. The call goes straight to the bank and doesn't pass through fetch.
 */
function profileOf(session: Session): UserProfile {
  const path = '/app-services/v1/users/user-profile';
  const {body} = answer({method: 'POST', host: '', path, query: {}, headers: {}, body: ''}, session);
  return (body as {data: UserProfile}).data;
}

/** Brings the app to the flow that has the route: signed out, or as an agent is right after the sign-in. */
export async function enterFlowOf(route: string, mobileNo?: string): Promise<void> {
  // An app already in the dashboard flow is left as it is, even for a signed-out route.
  const {appFlow} = store.getState();
  if (route in signedOutRoutes && appFlow !== 'DASHBOARDFLOW') {
    store.dispatch(actions.setAppFlow('AUTHENTICATION'));
  } else if (appFlow !== 'DASHBOARDFLOW') {
    // This session is separate from the one that openScreen makes and returns.
    const session = newSession(mobileNo);
    setJwtToken(`agent-${session.mobileNo}`);
    setLocation(await currentPosition({maximumAge: 0, timeout: 0}));
    setNativeHeaders({...(await getNativeHeaders()), apptype: 'PRM'});
    store.dispatch(actions.saveUserDetails(profileOf(session)));
    // The flow changes last, so that the token, position, headers and user details are in place
    // when its screens draw.
    store.dispatch(actions.setAppFlow('DASHBOARDFLOW'));
  }
}

/** Goes to any screen, from anywhere. */
export async function openAnywhere(route: string, parameters?: object): Promise<void> {
  await enterFlowOf(route);
  const first = store.getState().appFlow === 'DASHBOARDFLOW' ? 'appTabs' : 'login';
  // The flow's navigator exists only once React has drawn it, so this looks every 20 ms for the
  // flow's first route. There is no time limit.
  while (!navigationRef.isReady() || !navigationRef.getRootState()?.routeNames.includes(first)) {
    await new Promise(resolve => setTimeout(resolve, 20));
  }
  openRoute(route, parameters);
}
