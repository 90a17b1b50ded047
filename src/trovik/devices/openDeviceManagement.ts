import {track} from '../../shared/track';
import {loadDevicesConfig} from '../common/devicesConfig';
import {openRoute} from '../core/navigation/openRoute';
import {EventConst} from '../texts/EventConst';

/** Device management draws itself from the bank's settings, so these come first. */
export async function deviceMangementHandler(life: AbortSignal): Promise<void> {
  track(EventConst.TVK_CLICK_DM_ICON);
  const configApiData = await loadDevicesConfig(life);
  if (!configApiData) return;
  openRoute('devicemanagementwrapper', {configApiData});
  track(EventConst.TVK_VIEW_DM_SCREEN);
}
