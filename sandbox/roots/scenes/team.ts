/*
 * Sample scenes for the team, KPI, attendance and task screens. The KPI configuration and figures
 * are taken from the simulated bank once, when the module loads, and shared by the scenes as
 * constants. Small helpers wrap them into a hub head's sign-in number plus a partial app state,
 * and the scenes add route params where a screen needs them.
 */
import type {
  KpiConfig,
  KpiFilterResponse,
  KpiStaticConfig,
  ObsStaticConfig,
} from '@/trovik/core/state/areas/team';
import {initialState} from '@/trovik/core/state/state';
import {offersOf} from '@/trovik/team/kpi/kpiFilters';
import type {teamRoutes} from '@/trovik/team/routes';
import {figuresOf, outletCategory} from '../../bank/kpis';
import {AGENTS, OUTLETS} from '../../bank/numbers';
import {portrait} from '../../bank/samplePictures';
import {staff} from '../../bank/staff';
import {replyTo, type Scenes} from '../scene';

const selfie = {
  encryptedSelfie: portrait,
  address: '12, Janpath, Connaught Place, New Delhi 110001',
  displayDate: '10-Mar-26 09:10 AM',
};

export const HUB_HEAD = AGENTS.hubHead;

/**
 * `Data` is the caller's claim about the reply and is not checked at run time.
 */
const dataOf = <Data>(path: string) => replyTo<{data: Data}>(path).data;

/** The state after a press on the home's tile. */
export const kpiFilterResponse: KpiFilterResponse = {
  kpiConfigData: dataOf<KpiConfig>('/kpi-service/v1/kpi/loadKpiConfig'),
  kpiStaticConfigData: dataOf<KpiStaticConfig>('/kpi-service/v1/kpi/loadKpiStaticConfig'),
  screenName: 'KpiDashboard',
};

/**
 * Depends on the order of `staff`: its first three entries must be the manager, the cluster head
 * and the merchant executive. Each gets its `circleName` repeated as `circle`.
 */
const [manager, clusterHead, merchantExecutive] = staff.map(member => ({
  ...member,
  circle: member.circleName,
}));
const retailer = {userNo: OUTLETS.retailer, userName: 'Sharma General Store', userType: 'RET'};
/**
 * Extends the hub head's view with the outlet looked at, so the same configuration serves both the
 * dashboard and the outlet scenes.
 */
const outletView = {
  ...kpiFilterResponse,
  kpiUserInfo: retailer,
  obsStaticData: dataOf<ObsStaticConfig>('/app-services/v1/loadObsStaticConfig'),
};
/**
 * One category of this outlet feeds the outlets scene twice: whole as `fetchObsResponse`, and its
 * first KPI as the card that is opened.
 */
const banking = outletCategory(retailer.userNo, 'Banking');
const transfers = {displayKpiName: 'Money transfer', ...figuresOf('Money transfer')};
/**
 * The outlets scene replaces `category` with 'Banking', to agree with the category its card comes
 * from.
 */
const initial = {circle: 'All', category: 'Throughput Business', market: 'All markets', metrics: []};
const timeStamp = banking.baseCategoryLastUpdatedTime;

/**
 * A `kpiFilterResponse` in `state` replaces the default whole, without merging, so callers spread
 * the default into theirs. The number matters only if the app still has to sign in.
 */
const lead = (state: Partial<typeof initialState> = {}) => ({
  mobileNo: HUB_HEAD,
  state: {kpiFilterResponse, ...state},
});

/**
 * State is merged at the top level only, so the rest of `teamSection` must be spread in or it
 * would be lost.
 */
const detailsOf = (member: typeof manager) =>
  lead({teamSection: {...initialState.teamSection, searchDataTable: [member], mobileNo: member.userNo}});

const now = new Date();
/**
 * `getMonth()` counts from 0, hence the 1 added and the padding: a day in March 2026 gives
 * '2026-03'. The month is fixed at module load, in local time.
 */
const tasks = {
  tabType: 'all',
  monthyear: `${now.getFullYear()}-${String(now.getMonth() + 1).padStart(2, '0')}`,
} as const;

/**
 * The `screenName` in params is separate from the one in state: the coming-soon scene passes
 * 'KpiSearchResult' to the route while its state keeps 'KpiDashboard'. Scenes without a `mobileNo`
 * sign in as the default agent.
 */
export const team: Scenes<typeof teamRoutes> = {
  KpiDashboard: lead(),
  'KpiDashboard:comingSoon': {
    ...lead({kpiFilterResponse: {...kpiFilterResponse, kpiUserInfo: merchantExecutive}}),
    params: {screenName: 'KpiSearchResult'},
  },
  'KpiDashboard:outlet': {
    ...lead({kpiFilterResponse: outletView}),
    params: {screenName: 'KpiSearchResult', isObsData: true},
  },
  'KpiDashboard:calendar': {
    ...lead({
      fetchKpiCalendar: true,
      kpiFilterResponse: {
        ...kpiFilterResponse,
        kpiUserInfo: clusterHead,
        screenType: 'KpiCalendarSearResult',
      },
    }),
    params: {screenName: 'KpiCalendarSearResult', selectedSearchedRecord: clusterHead},
  },
  KpiCardDetails: {
    ...lead({fetchKpiDashboardResponse: {userPerformaceFetchDTOList: [transfers]}}),
    params: {
      kpiCardDetails: transfers,
      offers: offersOf(kpiFilterResponse, false),
      initial,
      timeStamp,
      isObsData: false,
    },
  },
  'KpiCardDetails:outlets': {
    ...lead({kpiFilterResponse: outletView, fetchObsResponse: banking, fetchRetHeirarchyList: [retailer]}),
    params: {
      kpiCardDetails: banking.outletSummaryKpiDataList[0],
      offers: offersOf(outletView, true),
      initial: {...initial, category: 'Banking'},
      timeStamp,
      isObsData: true,
    },
  },
  KpiSearchScreen: lead(),

  viewmyteam: {mobileNo: HUB_HEAD, params: {isroot: true}},
  viewmyteamdetails: detailsOf(manager),
  'viewmyteamdetails:noFigures': detailsOf(merchantExecutive),
  AttendanceReport: {params: {mobileNo: manager.userNo}},
  AttendanceSelfie: {params: {attendanceRecord: {data: selfie}}},

  TaskManagementList: {mobileNo: AGENTS.ofRetailersAndMerchants},
  TaskManagementDetails: {
    params: {...tasks, category: 'Retailer visits', taskCategoryKey: 'RET_VISIT', taskCategoryType: 1},
  },
  'TaskManagementDetails:villages': {
    params: {
      ...tasks,
      category: 'Villages without an outlet',
      taskCategoryKey: 'VILLAGE',
      taskCategoryType: 2,
    },
  },
};
