import {jsonHeaders, mergeHeaders} from '../../shared/http';
import {getApiUrl} from '../core/endpoints';
import {initiateOpenApiCall} from '../core/initiateAPICall';
import {load} from '../core/load';
import {openRoute} from '../core/navigation';
import {exactPosition, request} from '../core/onboardingRequests';
import {onErrorHandler} from '../core/onErrorHandler';
import {randomKeyGenerator} from '../core/random';
import {fetchNativeHeaders, getJwtToken} from '../core/session';
import {actions} from '../core/state';
import {store} from '../core/store';
import {track} from '../core/track';
import {underLoader} from '../core/underLoader';
import {CommonConst} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';
import type {Home} from './useDashboard';

/** The KPI dashboard draws itself from two sets of the bank's settings. It starts from its defaults each time. */
export async function onLoadKpiConfig({life}: Home): Promise<void> {
  track(EventConst.TVK_C_KPI_ICON_BUTTON);
  const kpiConfigData = await onFetchKpiConfig();
  if (!kpiConfigData || life.aborted) return;
  const kpiStaticConfigData = await onFetchKpiStaticConfig();
  if (!kpiStaticConfigData || life.aborted) return;

  store.dispatch(actions.saveOldSelectedCircle(null));
  store.dispatch(actions.saveKpiRetainFilter(null));
  store.dispatch(
    actions.saveKpiFilterResponse({kpiConfigData, kpiStaticConfigData, screenName: 'KpiDashboard'}),
  );
  openRoute('KpiDashboard');
  track(EventConst.TVK_V_KPI_DASHBOARD);
}

async function onFetchKpiConfig(): Promise<unknown> {
  const reply = await load(
    {
      url: getApiUrl('FETCH_LOAD_KPI_CONFIG'),
      payload: {},
      whenIdle: 'KPI configuration',
      onSuccess: ({data, message}) => {
        if (!data) onErrorHandler({message2: message || CommonConst.SOMTHING_WENT_WRONG});
      },
    },
    initiateOpenApiCall,
  );
  return reply?.data;
}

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
