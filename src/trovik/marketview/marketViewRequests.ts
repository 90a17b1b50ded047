// The market view's requests to the actor services. Each returns nothing after a failure, of which the agent has been
// told, and nothing once `signal` has been aborted.

import {type Headers, jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {generateRandomFeSessionId} from '@/shared/requests/random';
import {type GeoPosition, getLocation} from '@/trovik/core/phone/positionHolder';
import {type Endpoint, getApiUrl, getApiUrlMerUsecase} from '@/trovik/core/requests/endpoints';
import {requestOrTell} from '@/trovik/core/requests/parallelRequests';
import {agentNumber, fetchNativeHeaders, getJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {KpiPayload} from './filters/kpiChoice';
import {toLatLon} from './locations';
import {toActorType} from './outletTypes';
import type {
  FirstMarketViewConfig,
  MarketViewActor,
  MarketViewConfig,
  MarketViewVillage,
  Profile,
} from './records';

interface Service<Query> {
  url: () => string;
  /** If two headers have the same name, the later one wins. */
  headers: (query: Query) => (Headers | undefined)[];
  /** Sent encrypted, by POST. A request without a body is a GET. */
  body?: (query: Query) => object;
}

const marketRequest =
  <Query, Reply>({url, headers, body}: Service<Query>) =>
  (query: Query, signal: AbortSignal) =>
    requestOrTell<Reply>({
      url: url(),
      headers: () => mergeHeaders(...headers(query)),
      payload: body?.(query),
      signal,
    });

const fieldForce = (endpoint: Endpoint) => () => getApiUrl(endpoint);
const merchants = (endpoint: Endpoint) => () => getApiUrlMerUsecase(endpoint, store.getState().getRadioType);

const sessionId = () => ({feSessionId: generateRandomFeSessionId(12)});
const token = () => ({'x-access-token': getJwtToken()});
const target = (outletType?: string) => ({targetActorType: toActorType(outletType)});
const orNull = (keys: string[]) => (keys.length > 0 ? keys : null);

const channel = {channel: CommonConst.PAPP};
const compatible = {isBackwardCompatible: 'true'};
const contentType = {'Content-Type': jsonHeaders['Content-Type']};
const requester = {requesterActorType: CommonConst.PROM};

const getAPIHeaders = (own?: Headers) => [
  jsonHeaders,
  channel,
  sessionId(),
  own,
  compatible,
  fetchNativeHeaders(),
  token(),
];

function getHeaders({currentLocation}: {currentLocation: GeoPosition}) {
  const {latitude, longitude} = getLocation() ?? currentLocation;
  return [
    jsonHeaders,
    channel,
    fetchNativeHeaders(),
    {latitude: String(latitude), longitude: String(longitude)},
    token(),
  ];
}

const userHeaders = () => ({...sessionId(), ...channel, mobileNo: agentNumber(), ...contentType});
const retailerHeaders = (own?: Headers) => [userHeaders(), own, fetchNativeHeaders(), token()];

// Configurations

export const filtersConfigApiCall = marketRequest<{category?: string}, FirstMarketViewConfig>({
  url: fieldForce('MV_INITIAL_FILTER_POPUP_CONFIG'),
  headers: ({category}) => [contentType, sessionId(), fetchNativeHeaders(), token(), target(category)],
});

export interface ConfigQuery {
  outletType?: string;
  villageKey?: string;
}

export const callOutletConfigAPI = marketRequest<ConfigQuery, MarketViewConfig>({
  url: merchants('MER_FETCH_OUTLET_CONFIG'),
  headers: ({outletType, villageKey}) => getAPIHeaders({villageFilter: villageKey, ...target(outletType)}),
});

export const initRetailerConfigApiCall = marketRequest<ConfigQuery, MarketViewConfig>({
  url: fieldForce('RET_FETCH_OUTLET_CONFIG'),
  headers: ({outletType, villageKey}) => [
    {...channel, ...sessionId(), mobileNo: agentNumber(), ...target(outletType), villageFilter: villageKey},
    compatible,
    token(),
    fetchNativeHeaders(),
  ],
});

// The map

interface Search {
  outletType?: string;
  radius?: number;
  /** The keys of the applied outlet-type filters. */
  keys: string[];
  kpiFilters: KpiPayload | null;
}

interface MapQuery extends Search {
  villageKey?: string;
  coverage?: string;
  box: {topLeft: GeoPosition; bottomRight: GeoPosition};
  fix: GeoPosition;
}

interface MapReply {
  actors?: MarketViewActor[] | null;
  marketViewVillageData?: MarketViewVillage[] | null;
}

const area = ({box, fix}: MapQuery) => ({
  topLeft: toLatLon(box.topLeft),
  bottomRight: toLatLon(box.bottomRight),
  location: toLatLon(fix),
});

const villages = ({villageKey, coverage}: MapQuery) => ({
  villageSelection: villageKey,
  marketViewMode: CommonConst.LIST,
  marketViewVillageFilters: coverage ?? null,
});

const parties = (outletType?: string) => ({...requester, ...target(outletType), ...channel});

export const callOutletMapAPI = marketRequest<MapQuery, MapReply>({
  url: merchants('MER_FETCH_MAP_OUTLET_LIST'),
  headers: () => getAPIHeaders(),
  body: query => ({
    pageNumber: 1,
    ...area(query),
    ...sessionId(),
    radius: query.radius,
    ...parties(query.outletType),
    filters: orNull(query.keys),
    ...villages(query),
  }),
});

export const retailerMapApiCall = marketRequest<MapQuery, MapReply>({
  url: fieldForce('RET_FETCH_OUTLET_MAP'),
  headers: () => retailerHeaders(compatible),
  body: query => ({
    ...area(query),
    ...sessionId(),
    pageNumber: 1,
    ...parties(query.outletType),
    marketViewRetailerFilters: orNull(query.keys),
    radius: query.radius,
    ...villages(query),
    kpiFilters: query.kpiFilters,
  }),
});

// The lists

interface ListQuery extends Search {
  pageNumber: number;
  currentLocation: GeoPosition;
  searchText?: string;
}

interface ListReply {
  actors?: MarketViewActor[] | null;
  totalPage?: number;
}

const page = ({currentLocation, radius, pageNumber, outletType}: ListQuery) => ({
  location: toLatLon(currentLocation),
  ...sessionId(),
  radius,
  pageNumber,
  ...parties(outletType),
});

export const callOutletListAPI = marketRequest<ListQuery, ListReply>({
  url: merchants('MER_FETCH_OUTLET_LIST'),
  headers: getHeaders,
  body: query => ({
    searchText: query.searchText ?? null,
    ...page(query),
    villageSelection: CommonConst.NONE,
    filters: orNull(query.keys),
  }),
});

export const retailerListApiCall = marketRequest<ListQuery, ListReply>({
  url: fieldForce('RET_FETCH_OUTLET_LIST'),
  headers: ({pageNumber}) => retailerHeaders({...compatible, pageNumber: String(pageNumber)}),
  body: query => ({
    ...page(query),
    msisdn: agentNumber(),
    marketViewRetailerFilters: orNull(query.keys),
    villageSelection: CommonConst.NONE,
    kpiFilters: query.kpiFilters,
  }),
});

export const villageListApiCall = marketRequest<
  Pick<MapQuery, 'villageKey' | 'coverage' | 'radius' | 'fix'> & {pageNumber: number},
  {marketViewVillageData?: MarketViewVillage[] | null; totalPage?: number}
>({
  url: fieldForce('MARKET_VIEW_VILLAGE_LIST'),
  headers: ({pageNumber}) => [userHeaders(), token(), {pageNumber: String(pageNumber)}, fetchNativeHeaders()],
  body: ({pageNumber, fix, radius, villageKey, coverage}) => ({
    pageNumber,
    ...sessionId(),
    ...channel,
    location: {lon: fix.longitude, lat: fix.latitude},
    radius,
    villageSelection: villageKey,
    mode: CommonConst.LIST,
    ...requester,
    msisdn: agentNumber(),
    marketViewRetailerFilters: null,
    marketViewVillageFilters: coverage ?? null,
  }),
});

// Details

interface MerchantQuery {
  outlet: MarketViewActor;
  currentLocation: GeoPosition;
}

const merchant = ({outlet}: MerchantQuery) => ({codCustId: outlet.codCustId, ...channel, ...sessionId()});

export const callOutletDetailsAPI = marketRequest<MerchantQuery, {merchantProfile?: Profile | null}>({
  url: merchants('MER_FETCH_OUTLET_DETAILS'),
  headers: getHeaders,
  body: merchant,
});

export const callBusinessSummaryAPI = marketRequest<
  MerchantQuery & {useCase: string},
  {merchantProfile?: Profile | null}
>({
  url: merchants('MER_FETCH_BUSINESS_SUMMARY'),
  headers: getHeaders,
  body: query => ({...merchant(query), useCase: query.useCase}),
});

export const retailerDisDetailsApi = marketRequest<
  {outlet: MarketViewActor; outletType?: string},
  {marketViewRetailerProfile?: Profile | null}
>({
  url: fieldForce('RET_FETCH_OUTLET_DETAIL'),
  headers: () => retailerHeaders(),
  body: ({outlet, outletType}) => ({
    ...requester,
    ...target(outletType),
    msisdn: outlet.outletNatlId,
    codCustId: outlet.codCustId,
  }),
});

/** A reply without data comes as `{id: 1}`. */
export const villageDetailsApi = marketRequest<
  {village: MarketViewVillage; fix: GeoPosition},
  MarketViewVillage
>({
  url: fieldForce('MV_VILLAGE_DETAILS'),
  headers: () => retailerHeaders(),
  body: ({village, fix}) => ({villageCode: village.lgdVillageCode, location: toLatLon(fix)}),
});
