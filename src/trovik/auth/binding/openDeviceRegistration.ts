import {track} from '@/shared/track';
import {frameLife} from '@/trovik/core/frameLife';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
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
  track(EventConst.CLICK_REGISTER_DEVICE_BUTTON);
  // Fails if the host gives no data about the phone, or no encrypted text.
  await underLoader(() => prepareRegistration(mobileNo).catch(getAPITechnicalError));
}

async function prepareRegistration(mobileNo: string): Promise<void> {
  const life = frameLife();
  const sims = store.getState().simInfo ?? [];
  const record = await getDefaultValuesForSimBinding(sims[0]);
  dispatch.saveSimInfo(sims.map(sim => ({...sim, ...toSimInfo(sim, record.deviceId)})));
  const config = await ucConfigApiCall(record);
  if (!config || life.aborted) return;
  dispatch.saveUcConfigData(config);
  const vmnResp = await fetchVMNApiCall(record);
  if (!vmnResp || life.aborted) return;
  // Without a number there is nobody to send the SMS to.
  if (!vmnResp.vmn) return getAPITechnicalError();
  openRoute('simauthentication', {vmnResp, mobileNo});
}
