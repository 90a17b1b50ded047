import {mergeHeaders} from '../../shared/http';
import {getApiUrl} from '../core/endpoints';
import {initiateOpenApiCall} from '../core/initiateAPICall';
import {openRoute} from '../core/navigation';
import {exactPosition, initiateApi} from '../core/onboardingRequests';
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
  store.dispatch(actions.toggleLoader(true));
  const {end, reply} = await initiateOpenApiCall({
    url: getApiUrl('FETCH_LOAD_KPI_CONFIG'),
    payload: {},
    whenIdle: 'KPI configuration',
    onSuccess: ({data, message}) => {
      store.dispatch(actions.toggleLoader(false));
      if (!data) onErrorHandler({message2: message || CommonConst.SOMTHING_WENT_WRONG});
    },
  });
  return end === 'success' ? reply?.data : undefined;
}

/** Gives nothing also when the request can't be built, as without a position. */
const onFetchKpiStaticConfig = (): Promise<unknown> =>
  underLoader(async () => {
    const headers = mergeHeaders(
      {Accept: 'application/json', 'Content-Type': 'application/json', channel: 'PAPP'},
      {contentid: randomKeyGenerator()},
      fetchNativeHeaders(),
      exactPosition(),
      {'x-access-token': getJwtToken()},
    );
    return initiateApi('GET', getApiUrl('FETCH_LOAD_KPI_STATIC_CONFIG'), headers);
  }).catch(() => undefined);
