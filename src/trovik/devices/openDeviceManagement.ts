import {track} from '../../shared/track';
import {devicesConfigApiCall} from '../common/devicesConfig';
import {openRoute} from '../core/navigation/openRoute';
import {underLoader} from '../core/overlays/underLoader';
import type {DeviceManagementConfig} from '../core/state/areas/devices';
import {dispatch} from '../core/state/store';
import {EventConst} from '../texts/EventConst';

/** Device management draws itself from the bank's settings, so these come first. */
export async function deviceMangementHandler(life: AbortSignal): Promise<void> {
  track(EventConst.TVK_CLICK_DM_ICON);
  const configApiData = await underLoader(() => devicesConfigApiCall<DeviceManagementConfig>());
  if (!configApiData || life.aborted) return;
  dispatch.saveDeviceManagementConfigData(configApiData);
  openRoute('devicemanagementwrapper', {configApiData});
  track(EventConst.TVK_VIEW_DM_SCREEN);
}
