import {devicesConfigApiCall} from '../common/devicesConfig';
import {openRoute} from '../core/navigation';
import {actions} from '../core/state';
import {store} from '../core/store';
import {track} from '../core/track';
import {underLoader} from '../core/underLoader';
import {EventConst} from '../texts/EventConst';
import type {Home} from './useDashboard';

/** Device management draws itself from the bank's settings, so these come first. */
export async function deviceMangementHandler({life}: Home): Promise<void> {
  track(EventConst.TVK_CLICK_DM_ICON);
  const configApiData = await underLoader(() => devicesConfigApiCall());
  if (!configApiData || life.aborted) return;
  store.dispatch(actions.saveDeviceManagementConfigData(configApiData));
  openRoute('devicemanagementwrapper', {configApiData});
  track(EventConst.TVK_VIEW_DM_SCREEN);
}
