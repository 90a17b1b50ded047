// The services behind KPIs, team and tasks, and how each is called.
import {type Headers, jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {type Endpoint, getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall, initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import {exactPosition, requestOrTell, standardHeaders} from '@/trovik/core/requests/parallelRequests';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {showUnreadable} from '@/trovik/core/requests/showUnreadable';
import {fetchNativeHeaders, getJwtToken, onSessionEnd} from '@/trovik/core/session';
import {dateTime} from '@/trovik/core/utilities';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Service {
  endpoint: Endpoint;
  /** The client whose queue the calls join, to run one at a time. Missing: any number of calls may run at once. */
  queue?: typeof initiateAPICall;
  method?: 'GET';
  /** Only without a queue: the headers also tell the channel and the position. */
  isLocated?: true;
  /** The body also tells when it is sent. */
  isDated?: true;
  ownRefusals?: string[];
}

const services = {
  kpiConfig: {endpoint: 'FETCH_LOAD_KPI_CONFIG', queue: initiateOpenApiCall},
  staticConfig: {endpoint: 'FETCH_LOAD_KPI_STATIC_CONFIG', method: 'GET', isLocated: true},
  outletConfig: {endpoint: 'OBS_STATIC_CONFIG', method: 'GET', isLocated: true},
  figures: {endpoint: 'KPI_DASHBOARD_VIEW', isLocated: true, isDated: true},
  outletFigures: {endpoint: 'FETCH_OUTLET_SUMMARY', isLocated: true},
  groups: {endpoint: 'KPI_USER_GROUPS', method: 'GET', isLocated: true},
  groupPage: {endpoint: 'GET_TEAM_DETAILS', isLocated: true},
  calendar: {endpoint: 'FETCH_KPI_CALENDAR_DATA', queue: initiateOpenApiCall},
  byReportee: {endpoint: 'KPI_DIRECT_REPORTEE', queue: initiateOpenApiCall, isDated: true},
  byOutlet: {endpoint: 'OBS_KPI_CATEGORY', isLocated: true},
  search: {endpoint: 'KPI_DASHBOARD_SEARCH', queue: initiateOpenApiCall, ownRefusals: [CommonConst.CPA_500]},

  ownTeam: {endpoint: 'GET_TEAM_DETAILS', queue: initiateAPICall},
  memberTeam: {endpoint: 'SEARCH_TEAM_DETAILS', queue: initiateAPICall},
  member: {endpoint: 'VIEWMYTEAM_SEARCH_USERINFO', queue: initiateAPICall},
  memberFigures: {endpoint: 'SEARCH_KPI_PERFORMANCE', queue: initiateAPICall, isDated: true},
  deactivation: {endpoint: 'VIEWMYTEAMDETAILS_DEACTIVATE_USER', queue: initiateAPICall},

  taskCategories: {endpoint: 'Task_List_Fetch'},
  tasks: {endpoint: 'Task_Detail_List_Fetch'},
} satisfies Record<string, Service>;

interface ServiceCall<Data, Value> {
  body?: object;
  headers?: Headers;
  /** Turns the reply into what the caller needs. It must not change any state: the caller may have gone by then. */
  read: (reply: ServiceResponse<Data>) => Value;
  /** Once it is aborted, a call that still waits isn't sent. Without a queue, a failure isn't told either. */
  signal?: AbortSignal;
  /** The user can go on using the screen during the call. */
  withoutLoader?: boolean;
}

/** Calls a service under the loader. Returns nothing after a failure, of which the user has been told. */
export function callTeamService<Data, Value>(
  name: keyof typeof services,
  call: ServiceCall<Data, Value>,
): Promise<Value | undefined> {
  const service: Service = services[name];
  const {queue} = service;
  const ask = () => (queue ? callInQueue(service, queue, call) : callAtOnce(service, call));
  return call.withoutLoader
    ? ask().catch(failure => void showUnreadable(failure))
    : underLoader(ask, call.signal);
}

const bodyOf = ({isDated}: Service, body: object = {}) => (isDated ? {date: dateTime(), ...body} : body);

async function callAtOnce<Data, Value>(
  service: Service,
  {body, headers, read, signal}: ServiceCall<Data, Value>,
) {
  const {endpoint, method, isLocated} = service;
  const token = {'x-access-token': getJwtToken()};
  const data = await requestOrTell<Data>({
    url: getApiUrl(endpoint),
    headers: () =>
      isLocated
        ? mergeHeaders(standardHeaders, fetchNativeHeaders(), exactPosition(), token, headers)
        : mergeHeaders(jsonHeaders, token, fetchNativeHeaders(), headers),
    payload: method === 'GET' ? undefined : bodyOf(service, body),
    signal,
  });
  return data === undefined ? undefined : read({data});
}

/** The calls that run or wait in a queue, each with the signals of all who want its answer. */
const openCalls = new Map<string, {answer: Promise<unknown>; askers: (AbortSignal | undefined)[]}>();
onSessionEnd(() => openCalls.clear());

/**
 * Each call has a name of its own, so it waits for its turn even if others are waiting already. The same call made
 * meanwhile isn't sent again: it gets the same answer.
 */
function callInQueue<Data, Value>(
  service: Service,
  send: typeof initiateAPICall,
  {body, headers, read, signal}: ServiceCall<Data, Value>,
) {
  const {endpoint, ownRefusals} = service;
  const name = JSON.stringify([endpoint, headers, body]);
  const same = openCalls.get(name);
  if (same) {
    same.askers.push(signal);
    return same.answer as Promise<Value | undefined>;
  }

  const askers = [signal];
  const answer = send({
    url: getApiUrl(endpoint),
    headers: {...jsonHeaders, ...headers},
    payload: () => (askers.every(asker => asker?.aborted) ? undefined : bodyOf(service, body)),
    read,
    ownRefusals,
    whenIdle: name,
    // Each asker has a loader, which goes off when that asker has left.
    withoutLoader: true,
  }).then(({value}) => {
    // After a logout, the next user may have made the same call.
    if (openCalls.get(name)?.askers === askers) openCalls.delete(name);
    return value;
  });
  openCalls.set(name, {answer, askers});
  return answer;
}
