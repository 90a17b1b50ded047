/*
 * Opens the KPI dashboard once both sets of settings have arrived. They load one after the other,
 * so a failure of the first spares the second request. A missing reply or an aborted `life` ends
 * the run before the store or the route is touched.
 */
import {jsonHeaders, mergeHeaders} from '../../shared/requests/http';
import {randomKeyGenerator} from '../../shared/requests/random';
import {track} from '../../shared/track';
import {openRoute} from '../core/navigation/openRoute';
import {onErrorHandler} from '../core/overlays/onErrorHandler';
import {underLoader} from '../core/overlays/underLoader';
import {getApiUrl} from '../core/requests/endpoints';
import {initiateOpenApiCall} from '../core/requests/initiateAPICall';
import {load} from '../core/requests/load';
import {exactPosition, request} from '../core/requests/onboardingRequests';
import {fetchNativeHeaders, getJwtToken} from '../core/session';
import {dispatch} from '../core/state/store';
import {CommonConst} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';

/** The KPI dashboard draws itself from two sets of the bank's settings. It starts from its defaults each time. */
export async function onLoadKpiConfig(life: AbortSignal): Promise<void> {
  // Records the press itself, so it counts even if loading fails; the view event below follows
  // only a dashboard that was opened.
  track(EventConst.TVK_C_KPI_ICON_BUTTON);
  const kpiConfigData = await onFetchKpiConfig();
  // The signal isn't passed to the requests, so it is checked after each wait. Otherwise a late
  // reply could open the dashboard over wherever the user has gone since.
  if (!kpiConfigData || life.aborted) return;
  const kpiStaticConfigData = await onFetchKpiStaticConfig();
  if (!kpiStaticConfigData || life.aborted) return;

  // The store is written before the route opens, so that the dashboard doesn't start from an
  // earlier circle or filter.
  dispatch.saveOldSelectedCircle(null);
  dispatch.saveKpiRetainFilter(null);
  dispatch.saveKpiFilterResponse({kpiConfigData, kpiStaticConfigData, screenName: 'KpiDashboard'});
  openRoute('KpiDashboard');
  track(EventConst.TVK_V_KPI_DASHBOARD);
}

const onFetchKpiConfig = (): Promise<unknown> =>
  load(
    {
      url: getApiUrl('FETCH_LOAD_KPI_CONFIG'),
      payload: {},
      whenIdle: 'KPI configuration',
      // Returns the missing data even after telling the user, and the caller stops on it.
      read: ({data, message}) => {
        if (!data) onErrorHandler({message2: message || CommonConst.SOMTHING_WENT_WRONG});
        return data;
      },
    },
    initiateOpenApiCall,
  );

/**
 * The headers are built inside the callback, so the position, the token and the random `contentid`
 * are read for the request, not when the module loads.
 */
const onFetchKpiStaticConfig = (): Promise<unknown> =>
  underLoader(() =>
    request('GET', getApiUrl('FETCH_LOAD_KPI_STATIC_CONFIG'), async () => [
      mergeHeaders(
        {...jsonHeaders, channel: 'PAPP', contentid: randomKeyGenerator()},
        fetchNativeHeaders(),
        exactPosition(),
        {'x-access-token': getJwtToken()},
      ),
    ]),
  );
