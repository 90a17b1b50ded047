// Where an agent stands on the way to field sales executive (FSE), and the next step of that way.

import {poll} from '../../shared/requests/poll';
import {track} from '../../shared/track';
import type {HeldAddress} from '../common/visit/heldAddress';
import {openRoute} from '../core/navigation/openRoute';
import {onErrorHandler} from '../core/overlays/onErrorHandler';
import {underLoader} from '../core/overlays/underLoader';
import {initEncryption} from '../core/requests/encryption';
import {request} from '../core/requests/onboardingRequests';
import {dispatch} from '../core/state/store';
import {CommonConst as text} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';
import {MessageConst} from '../texts/MessageConst';
import {redirectToForgetMpin} from './forgetMpin';
import {
  type FseAppState,
  fseServiceHeaders,
  fseStateHeaders,
  getFseOnbApiUrl,
  initiateFseApi,
} from './fseRequests';
import {showRedirectSheet} from './redirectSheet';

/** What the registration needs of the home that it is started from. */
interface Home {
  life: AbortSignal;
  address: HeldAddress;
}

const REGISTERED = '7009';
const UPGRADE_PENDING = '7008';
const NO_APPLICATION = '8003';

/**
 * Reads how far the registration is and goes on with it. With `silent`, for what only an FSE may do, it tells whether
 * the agent is one, and offers the registration if not.
 */
export async function onFseRegistrationHandler(home: Home, silent = false): Promise<boolean> {
  track(EventConst.CLICK_FSE_ICON);
  const reply = await underLoader(async () =>
    initiateFseApi<FseAppState>('GET', getFseOnbApiUrl('GET_STATE_PHONE'), fseStateHeaders()),
  );
  if (!reply || home.life.aborted) return false;

  const {appState} = reply.data ?? {};
  if (appState === REGISTERED) {
    if (!silent) openRoute('FseOnboardingSuccess');
    return silent;
  }
  if (appState === UPGRADE_PENDING) {
    await FseUpgradationDone(home);
  } else if ((appState && appState < UPGRADE_PENDING) || String(reply.meta?.code) === NO_APPLICATION) {
    if (silent) startFseRegistrationFlow(home);
    else warnOfLocation(home);
  }
  return false;
}

function startFseRegistrationFlow(home: Home): void {
  showRedirectSheet({
    heading: text.COMELETE_FSE_REGISTRATION,
    lines: [text.COMELETE_FSE_REGISTRATION_LABEL_ONE, text.REDIRECT_TO_FSE_REGISTRATION],
    label: text.REGISTER_ME,
    go: () => onFseRegistrationHandler(home),
  });
}

/** The registration itself begins with this warning: it can only be done at the distributor's office. */
function warnOfLocation({address}: Home): void {
  track(EventConst.VIEW_FSE_LOCATION_WARNING_MODAL);
  void address.refresh();
  dispatch.showFseLocationWarningPopup(true);
}

/** Takes the last step of a registration and waits until the bank has done its part. */
async function FseUpgradationDone({life}: Home): Promise<void> {
  const finish = await underLoader(async () => {
    const done = await request('POST', getFseOnbApiUrl('FSE_UPGRADATION_DONE'), async () => [
      await fseServiceHeaders(),
      await initEncryption({}),
    ]);
    if (!done) return undefined;
    return poll<FseAppState, () => void>({
      read: () => request('GET', getFseOnbApiUrl('GET_STATE_PHONE'), async () => [fseStateHeaders()]),
      decide,
      limit: 20,
      pause: replies => (replies > 11 ? 3000 : 1000),
      pausesAtLimit: true,
      giveUp: last => () =>
        onErrorHandler({
          message2: failedCheck(last)?.message || MessageConst.SERVER_CONNECTION_FAILURE,
          callbackfn: () => openRoute('Dashboard'),
        }),
      life,
    });
  });
  finish?.();
}

const failedCheck = ({cbscspSaveResponse, finalSubmitStatusResponse}: FseAppState) =>
  [cbscspSaveResponse, finalSubmitStatusResponse].find(
    check => check?.status && check.status !== text.SUCCESS,
  );

function decide(state: FseAppState): (() => void) | undefined {
  if (state.appState === REGISTERED) return welcome;
  const failed = failedCheck(state);
  const allDone = state.cbscspSaveResponse?.status && state.finalSubmitStatusResponse?.status;
  return allDone && failed
    ? () => onErrorHandler({message2: failed.message || MessageConst.SERVER_CONNECTION_FAILURE})
    : undefined;
}

function welcome(): void {
  redirectToForgetMpin();
  openRoute('FseOnboardingSuccess');
  track(EventConst.VIEW_FSE_CONGRATULATIONS_SCREEN);
}
