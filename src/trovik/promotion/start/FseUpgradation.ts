import {frameLife} from '@/trovik/core/frameLife';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {oneAtATime} from '@/trovik/core/oneAtATime';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {hasId, tellFailure} from '@/trovik/core/requests/parallelRequests';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {enterRegistration, leaveRegistration} from '../application';
import {awaitFseState, FseState} from '../service/awaitFseState';
import {openApplication} from './startRequests';

/** Opens an application with this pin code. When the server has checked it, the first step opens. */
export const FseUpgradation = oneAtATime(async (pincode: string) => {
  const life = frameLife();
  enterRegistration();
  const isChecked = await underLoader(async () => (await apply(pincode)) && getAppStatePhone(life), life);
  if (life.aborted) return;
  if (isChecked) {
    enterRegistration();
    openRoute('FseProfileDetails');
  } else {
    leaveRegistration();
  }
});

async function apply(pincode: string): Promise<boolean> {
  const reply = await openApplication(pincode);
  if (!reply) return false;
  const {meta, data} = reply;
  if (
    String(meta?.code) === text.CODE_APPLICATION_NOT_FOUND ||
    meta?.description === text.APLLICATION_NOT_FOUND
  ) {
    onErrorHandler({message2: meta?.description});
    return false;
  }
  const {appId, maskedAadhaar} = data ?? {};
  if (!hasId(appId)) return false;
  dispatch.saveFseAppId(appId);
  dispatch.saveFseAadhar(maskedAadhaar ?? '');
  return true;
}

async function getAppStatePhone(signal: AbortSignal): Promise<boolean> {
  const ending = await awaitFseState({
    target: FseState.CHECKED,
    checks: state => [
      state.dedupeConsumerResponses?.FSE_DEDUPE_MOB_AADHAAR,
      state.pincodeParentValidationResponse,
    ],
    signal,
  });
  if (!('state' in ending)) {
    dispatch.saveFseOnbDetails(null);
    tellFailure(ending);
    return false;
  }
  dispatch.saveFseOnbDetails(ending.state);
  if (ending.end === 'reached') return true;
  if (ending.state.pincodeParentValidationResponse?.statusCode === text.PRM_PINCODE_VALIDATION_FAILED) {
    dispatch.showFseLocationFailurePopup(true);
  } else {
    onErrorHandler({message2: ending.message});
  }
  return false;
}
