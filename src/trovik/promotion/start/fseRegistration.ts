// Reads how far an agent's registration as a field sales executive (FSE) is, and continues it.

import {track} from '@/shared/track';
import type {AddressHolder} from '@/trovik/common/visit/addressHolder';
import {frameLife} from '@/trovik/core/frameLife';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {oneAtATime} from '@/trovik/core/oneAtATime';
import {coverBetweenPopups} from '@/trovik/core/overlays/loaderFor';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {tellFailure} from '@/trovik/core/requests/parallelRequests';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {FseState} from '../service/awaitFseState';
import {congratulate} from '../success/congratulate';
import {showRedirectSheet} from '../widgets/redirectSheet';
import {finishPendingUpgrade, readRegistration} from './startRequests';

/** What the registration needs from the home, where it is started. */
interface Home {
  address: AddressHolder;
}

const NO_APPLICATION = '8003';

/**
 * Reads how far the registration is, and continues it. `silent` is for functions that only an FSE may use: it gives
 * whether the agent is one, and offers the registration if not.
 */
export async function onFseRegistrationHandler(home: Home, silent = false): Promise<boolean> {
  track(EventConst.CLICK_FSE_ICON);
  // The loader returns after a popup of other work. Otherwise the registration could begin in the middle of a retailer's
  // application, whose requests would then be sent as those of field staff.
  const reply = await underLoader(readRegistration).finally(coverBetweenPopups());
  if (!reply) return false;

  const {appState} = reply.data ?? {};
  if (appState === FseState.REGISTERED) {
    if (!silent) openRoute('FseOnboardingSuccess');
    return silent;
  }
  if (appState === FseState.UPGRADE_PENDING) {
    await FseUpgradationDone();
  } else if (
    (appState && appState < FseState.UPGRADE_PENDING) ||
    String(reply.meta?.code) === NO_APPLICATION
  ) {
    if (silent) startFseRegistrationFlow(home);
    else warnOfLocation(home);
  }
  return false;
}

function startFseRegistrationFlow(home: Home): void {
  showRedirectSheet({
    picture: 'fseRegistration',
    heading: text.COMELETE_FSE_REGISTRATION,
    lines: [text.COMELETE_FSE_REGISTRATION_LABEL_ONE, text.REDIRECT_TO_FSE_REGISTRATION],
    label: text.REGISTER_ME,
    go: () => onFseRegistrationHandler(home),
  });
}

/** The registration begins with a warning that it can only be done at the distributor's office. */
function warnOfLocation({address}: Home): void {
  track(EventConst.VIEW_FSE_LOCATION_WARNING_MODAL);
  void address.refresh();
  dispatch.showFseLocationWarningPopup(true);
}

const FseUpgradationDone = oneAtATime(async () => {
  const life = frameLife();
  const ending = await underLoader(() => finishPendingUpgrade(life), life);
  if (!ending) return;
  switch (ending.end) {
    case 'reached':
      return congratulate();
    case 'failedCheck':
      return onErrorHandler({message2: ending.message});
    case 'gaveUp':
      return onErrorHandler({message2: ending.message, callbackfn: () => openRoute('Dashboard')});
    default:
      tellFailure(ending);
  }
});
