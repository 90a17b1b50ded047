import {track} from '@/shared/track';
import {closeOpenVisit} from '@/trovik/common/visit/openVisit';
import {runExclusively} from '@/trovik/common/visit/runExclusively';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {refreshLocationOrUseLast} from '@/trovik/core/phone/positions';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {agentNumber, endSession, withDeviceID} from '@/trovik/core/session';
import {EventConst} from '@/trovik/texts/EventConst';

/** The logout by the user. Before it, the position is stored for the requests, and an open visit is checked out. */
export const checkPromoterCheckinStatus = () =>
  // Runs as a 'gate' until there is a position, so that a logout by the host can still take over.
  runExclusively('gate', mayGoOn =>
    underLoader(async () => {
      if (!(await refreshLocationOrUseLast()) || !mayGoOn()) return;
      await runExclusively('logout', async () => {
        if (await closeOpenVisit('logout button pressed')) await signOut();
      });
    }),
  );

/** The logout by the host. It happens at once, even if a visit is open. */
export const onLogoutBtnHandler = () => runExclusively('logout', signOut);

const signOut = () =>
  withDeviceID(deviceId => {
    track(EventConst.Trovik_USER_LOGOUT);
    const mobileNo = agentNumber();
    return callOrTell({
      url: getApiUrl('LOGOUT'),
      payload: {mobileNo, deviceId, userName: mobileNo, isGpsEnabled: 'Y'},
      whenIdle: 'logout',
      read() {
        track(EventConst.TrovikAPP_LOGIN_SCREEN);
        endSession();
      },
    });
  });
