import {closeOpenVisit} from '../common/openVisit';
import {passAlone} from '../common/passage';
import {getApiUrl} from '../core/endpoints';
import {initiateAPICall} from '../core/initiateAPICall';
import {refreshLocation} from '../core/positions';
import {endSession, getDeviceID, setJwtToken} from '../core/session';
import {actions} from '../core/state';
import {store} from '../core/store';
import {track} from '../core/track';
import {EventConst} from '../texts/EventConst';

/** The user's own logout: where they are is stored first, and a visit that is still open is checked out. */
export const checkPromoterCheckinStatus = () =>
  // Until there is a position the host may still sign the user out: it ends this like a gate.
  passAlone('gate', async goesOn => {
    store.dispatch(actions.toggleLoader(true));
    if (!(await refreshLocation()) || !goesOn()) return;
    await signOut(() => closeOpenVisit('logout button pressed'));
  });

/** The host's wish to sign the user out: at once, whatever is open. */
export const onLogoutBtnHandler = () => signOut();

const signOut = (first?: () => Promise<boolean>) =>
  passAlone(
    'logout',
    async goesOn => {
      if (first && !(await first())) return;
      const deviceId = await getDeviceID();
      if (!goesOn()) return;
      track(EventConst.Trovik_USER_LOGOUT);
      store.dispatch(actions.toggleLoader(true));
      const mobileNo = store.getState().userDetails?.mobileNo;
      await initiateAPICall({
        url: getApiUrl('LOGOUT'),
        payload: {mobileNo, deviceId, userName: mobileNo, isGpsEnabled: 'Y'},
        whenIdle: 'logout',
        onSuccess: () => goesOn() && leave(),
      });
    },
    true,
  );

function leave(): void {
  setJwtToken(undefined);
  store.dispatch(actions.getDashboardRolesIcons([]));
  store.dispatch(actions.getHamburgerRolesIcons([]));
  track(EventConst.TrovikAPP_LOGIN_SCREEN);
  endSession();
}
