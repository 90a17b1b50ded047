/*
 * Runs the two settings requests one after the other, then fills the store and opens the
 * dashboard. A failed request or an aborted signal ends the run before anything is stored.
 */
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {onFetchKpiConfig, onFetchKpiStaticConfig} from './kpiRequests';

/** Loads the two sets of settings that the KPI dashboard needs, and opens it with its default filters. */
export async function onLoadKpiConfig(signal: AbortSignal): Promise<void> {
  track(EventConst.TVK_C_KPI_ICON_BUTTON);
  const reply = await onFetchKpiConfig();
  if (!reply || signal.aborted) return;
  const {data: kpiConfigData, message} = reply;
  // The request itself succeeded, so the user hasn't been told of a problem yet.
  if (!kpiConfigData) return onErrorHandler({message2: message || CommonConst.SOMTHING_WENT_WRONG});
  const kpiStaticConfigData = await onFetchKpiStaticConfig();
  if (!kpiStaticConfigData || signal.aborted) return;

  // Cleared before the screen opens, so that it doesn't start with choices kept from an earlier
  // visit.
  dispatch.saveOldSelectedCircle(null);
  dispatch.saveKpiRetainFilter(null);
  dispatch.saveKpiFilterResponse({kpiConfigData, kpiStaticConfigData, screenName: 'KpiDashboard'});
  openRoute('KpiDashboard');
  track(EventConst.TVK_V_KPI_DASHBOARD);
}
