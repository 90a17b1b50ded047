// Ways into the field-force app that skip the road there.

import {navigationRef} from '../../src/trovik/core/navigation/openRoute';
import {setLocation} from '../../src/trovik/core/phone/positionHolder';
import {getNativeHeaders, setJwtToken, setNativeHeaders} from '../../src/trovik/core/session';
import type {UserProfile} from '../../src/trovik/core/state/areas/session';
import {dispatch, store} from '../../src/trovik/core/state/store';
import {signedOutRoutes} from '../../src/trovik/navigation/routes';
import {answer} from '../bank/answer';
import {newSession, type Session} from '../bank/session';
import {currentPosition} from '../phone/position';
import {until} from './until';

function profileOf(session: Session): UserProfile {
  const path = '/app-services/v1/users/user-profile';
  const {body} = answer({method: 'POST', host: '', path, query: {}, headers: {}, body: ''}, session);
  return (body as {data: UserProfile}).data;
}

/** Brings the app to the flow that has the route: signed out, or as an agent is right after the sign-in. */
export async function enterFlowOf(route: string, mobileNo?: string): Promise<void> {
  const {appFlow} = store.getState();
  if (route in signedOutRoutes && appFlow !== 'DASHBOARDFLOW') {
    dispatch.setAppFlow('AUTHENTICATION');
  } else if (appFlow !== 'DASHBOARDFLOW') {
    const session = newSession(mobileNo);
    setJwtToken(`agent-${session.mobileNo}`);
    setLocation(await currentPosition({maximumAge: 0, timeout: 0}));
    setNativeHeaders({...(await getNativeHeaders()), apptype: 'PRM'});
    dispatch.saveUserDetails(profileOf(session));
    dispatch.setAppFlow('DASHBOARDFLOW');
  }
}

/** Goes to any screen, from anywhere. */
export async function openInTrovik(route: string, parameters?: object): Promise<void> {
  await enterFlowOf(route);
  const first = store.getState().appFlow === 'DASHBOARDFLOW' ? 'appTabs' : 'login';
  await until(() => navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes(first));
  navigationRef.navigate(route, parameters, {pop: true});
}
