import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';
import {dispatch, store} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {fetchVMNApiCall, ucConfigApiCall} from './deviceBindingRequests';
import {getDefaultValuesForSimBinding, toSimInfo} from './simBindingDefaults';
import {findObstacle} from './simCards';

/** Fetches the settings for the registration of this phone, then opens its screen. */
export async function onRegisterDevice(mobileNo: string): Promise<void> {
  const obstacle = await findObstacle();
  if (obstacle) return onErrorHandler({message2: obstacle});
  dispatch.toggleLoader(true);
  track(EventConst.CLICK_REGISTER_DEVICE_BUTTON);
  try {
    const sims = store.getState().simInfo ?? [];
    const record = await getDefaultValuesForSimBinding(sims[0]);
    dispatch.saveSimInfo(sims.map(sim => ({...sim, ...toSimInfo(sim, record.deviceId)})));
    const config = await ucConfigApiCall(record);
    if (!config) return;
    dispatch.saveUcConfigData(config);
    const vmnResp = await fetchVMNApiCall(record);
    if (!vmnResp) return;
    // Without a number there is nobody to send the SMS to.
    if (!vmnResp.vmn) return getAPITechnicalError();
    // The new screen switches the loader off when it opens.
    openRoute('simauthentication', {vmnResp, mobileNo});
  } catch {
    // The host has given no data about the phone, or no encrypted text.
    getAPITechnicalError();
  }
}
