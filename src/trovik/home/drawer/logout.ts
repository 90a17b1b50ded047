import {track} from '@/shared/track';
import {closeOpenVisit} from '@/trovik/common/visit/openVisit';
import {runExclusively} from '@/trovik/common/visit/runExclusively';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {agentNumber, endSession, getDeviceID} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';

/** The user's own logout: where they are is stored first, and a visit that is still open is checked out. */
export const checkPromoterCheckinStatus = () =>
  // Until there is a position the host may still sign the user out: it ends this like a gate.
  runExclusively('gate', async mayGoOn => {
    dispatch.toggleLoader(true);
    if (!(await refreshLocation()) || !mayGoOn()) return;
    await signOut(() => closeOpenVisit('logout button pressed'));
  });

/** The host's wish to sign the user out: at once, whatever is open. */
export const onLogoutBtnHandler = () => signOut();

const signOut = (first?: () => Promise<boolean>) =>
  runExclusively(
    'logout',
    async mayGoOn => {
      if (first && !(await first())) return;
      const deviceId = await getDeviceID();
      if (!mayGoOn()) return;
      track(EventConst.Trovik_USER_LOGOUT);
      dispatch.toggleLoader(true);
      const mobileNo = agentNumber();
      await initiateAPICall({
        url: getApiUrl('LOGOUT'),
        payload: {mobileNo, deviceId, userName: mobileNo, isGpsEnabled: 'Y'},
        whenIdle: 'logout',
        read: () => mayGoOn() && leave(),
      });
    },
    true,
  );

function leave(): void {
  track(EventConst.TrovikAPP_LOGIN_SCREEN);
  endSession();
}
