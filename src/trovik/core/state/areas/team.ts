// KPIs, team and tasks. Figures and times are texts, and are shown as they come.
import {key} from '../key';

/** A member of the user's team, at any level. */
export interface KpiTeamMember {
  /** The mobile number. */
  userNo?: string;
  userName?: string;
  /** The code of the role. */
  userType?: string;
  /** Team lists have `circleName`; the search and the drill-down have `circle`. */
  circleName?: string;
  circle?: string;
  userStatus?: string;
  userTeamCount?: string | number;
}

/** The figures of one KPI. In a drill-down the row also names the person. */
export interface KpiPerformanceRow extends KpiTeamMember {
  displayKpiName?: string;
  /** The KPI's name in an outlet's summary. */
  baseKpiName?: string;
  baseKpiCategoryName?: string;
  today?: string;
  /** Yesterday, the month before last, last month, last month to date, this month to date. */
  ftd?: string;
  m2?: string;
  m1?: string;
  lmtd?: string;
  mtd?: string;
  growthPercentage?: string;
  /** "true" for the member's own figures, without the team's. */
  isSelf?: string;
}

export interface KpiConfig {
  circleDataByUserType?: {circleId?: string | number; circleName: string}[];
  automatedCategoryVsKpiNamesAndVariablesMap?: Record<
    string,
    {kpiCtegoryName: string; baseKPINamesList?: {baseKpiName: string}[]}
  >;
}

export interface KpiStaticConfig {
  markets?: {market?: string[]; defaultmarket?: string};
  views?: {view?: string[]; defaultview?: string};
  metrics?: string[];
}

export interface ObsStaticConfig {
  kpicategory?: string[];
  metrics?: string[];
}

export interface KpiFilterResponse {
  /** Whose figures are shown instead of the user's. Missing at first, null after the return. */
  kpiUserInfo?: KpiTeamMember | null;
  kpiConfigData: KpiConfig;
  kpiStaticConfigData: KpiStaticConfig;
  obsStaticData?: ObsStaticConfig;
  screenName: string;
  screenType?: string;
}

/** The filters of a drill-down, kept while a person is open. */
export interface KpiRetainFilter {
  category: string;
  metric: string[];
  market: string;
  kpi?: string;
}

export interface KpiDashboardReply {
  timestamp?: string;
  userPerformaceFetchDTOList?: KpiPerformanceRow[];
}

/** One category of an outlet's summary. */
export interface ObsReply {
  status?: string | number;
  baseKpiCategoryName?: string;
  baseCategoryLastUpdatedTime?: string;
  outletSummaryKpiDataList?: KpiPerformanceRow[];
}

export interface TeamSection {
  /** The chosen tab. */
  selected: number;
  teamDataTable: boolean;
  search: boolean;
  /** True while a search result is shown; the member, once one is open. */
  searchDataTable: boolean | [KpiTeamMember];
  /** The text of the search field, or the number of the member who is open. */
  mobileNo: string;
  teamData: KpiTeamMember[];
  /** Whose team `teamData` has (null: the user's own). `page` counts from 0. */
  teamOf: string | null;
  page: number;
  totalPageCount: number;
  searchTeamData: KpiTeamMember[];
  totalReporteeCount: number;
}

export type TaskTab = 'all' | 'pending' | 'completed';

export interface TaskCounts {
  totalCount?: number;
  pendingCount?: number;
  completedCount?: number;
}

export interface TaskCategorySummary extends TaskCounts {
  taskCategory: string;
  /** The address of an SVG picture. */
  taskCategoryIcon?: string;
  /** Decides which of the two layouts the tasks have. */
  taskCategoryType: number | string;
  taskCategoryKey: string;
}

export interface TaskDashboard extends TaskCounts {
  lastUpdatedDate?: string;
  taskCategoryInfo?: TaskCategorySummary[];
}

export const team = {
  kpiFilterResponse: key('saveKpiFilterResponse', 'KPI_FILTER_RESPONSE', {
    kpiUserInfo: null,
    kpiConfigData: {},
    kpiStaticConfigData: {},
    screenName: '',
    screenType: '',
  } as KpiFilterResponse),
  kpiRetainFilter: key('saveKpiRetainFilter', 'KPI_RETAIN_FILTER', null as KpiRetainFilter | null),
  oldSelectedCircle: key('saveOldSelectedCircle', 'OLD_SELECTED_CIRCLE', null as string | null),
  fetchKpiCalendar: key('showKpiCalender', 'SHOW_KPI_CALENDER', false),
  fetchKpiDashboardResponse: key(
    'saveKpiDashBoardResponse',
    'SAVE_KPI_DASHBOARD_VIEW_API_RESPONSE',
    null as KpiDashboardReply | null,
  ),
  fetchObsResponse: key('saveObsResponse', 'SAVE_OBS_RESPONSE', null as ObsReply | null),
  fetchRetHeirarchyList: key(
    'saveRetHeirarchyList',
    'SAVE_RETAILER_HEIRARCHY_LIST',
    null as KpiTeamMember[] | null,
  ),
  teamSection: key('setTeamSection', 'TEAM_SECTION', {
    selected: 0,
    teamDataTable: true,
    search: false,
    searchDataTable: false,
    mobileNo: '',
    teamData: [],
    teamOf: null,
    page: 0,
    totalPageCount: 0,
    searchTeamData: [],
    totalReporteeCount: 0,
  } as TeamSection),
  allTasks: key('setTaskData', 'SET_TASK_DATA', {} as TaskDashboard),
  selectedTaskTab: key('setSelectedTab', 'SET_SELECTED_TASK_TAB', 'all' as TaskTab),
};
