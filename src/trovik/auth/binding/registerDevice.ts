import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';
import {dispatch, store} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {fetchVMNApiCall, ucConfigApiCall} from './deviceBindingRequests';
import {getDefaultValuesForSimBinding, toSimInfo} from './simBindingDefaults';
import {findObstacle} from './simCards';

/** Fetches what the registration of this phone needs, then opens its screen. */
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
    // An SMS to nobody would prove nothing.
    if (!vmnResp.vmn) return getAPITechnicalError();
    // The loader stays on until the screen stands.
    openRoute('simauthentication', {vmnResp, mobileNo});
  } catch {
    // The host doesn't describe the phone, or encrypts nothing.
    getAPITechnicalError();
  }
}
