import {track} from '@/shared/track';
import {loadDevicesConfig} from '@/trovik/common/devicesConfig';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {EventConst} from '@/trovik/texts/EventConst';

/** Loads the bank's settings, from which device management is rendered, and opens it. */
export async function deviceMangementHandler(signal: AbortSignal): Promise<void> {
  track(EventConst.TVK_CLICK_DM_ICON);
  const configApiData = await loadDevicesConfig(signal);
  if (!configApiData) return;
  openRoute('devicemanagementwrapper', {configApiData});
  track(EventConst.TVK_VIEW_DM_SCREEN);
}
