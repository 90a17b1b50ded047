// KPI, team and tasks.
import {key} from '../key';

/** Somebody whose figures are shown in place of the user's own. */
export interface KpiUser {
  userName?: string;
  /** The code of the role. */
  userType?: string;
  /** The mobile number. */
  userNo?: string;
}

export interface KpiFilterResponse {
  /** Null counts as present, only a missing entry as none. */
  kpiUserInfo?: KpiUser | null;
  kpiConfigData: unknown;
  kpiStaticConfigData: unknown;
  screenName: string;
  screenType?: string;
  obsStaticData?: unknown;
}

export interface KpiRetainFilter {
  category: unknown;
  metric: unknown;
  market: unknown;
  calendar: unknown;
  kpi: unknown;
}

export interface TeamSection {
  selected: number;
  search: boolean;
  teamDataTable: boolean;
  /** A list holds the member whose details are open. */
  searchDataTable: boolean | [KpiUser];
  showSearchButton: boolean;
  mobileNo: string;
  teamData: unknown[];
  searchTeamData: unknown[];
  teamDetails: unknown[];
  kpi: unknown[];
  totalPageCount: number;
  totalReporteeCount: number;
  lastLogin: string | null;
  navFrom: string;
  root: boolean;
}

export const team = {
  kpiFilterResponse: key('saveKpiFilterResponse', 'KPI_FILTER_RESPONSE', {
    kpiUserInfo: null,
    kpiConfigData: [],
    kpiStaticConfigData: [],
    screenName: '',
    screenType: '',
  } as KpiFilterResponse),
  kpiRetainFilter: key('saveKpiRetainFilter', 'KPI_RETAIN_FILTER', {
    category: null,
    metric: null,
    market: null,
    calendar: null,
    kpi: null,
  } as KpiRetainFilter | null),
  oldSelectedCircle: key('saveOldSelectedCircle', 'OLD_SELECTED_CIRCLE', null as string | null),
  fetchKpiCalendar: key('showKpiCalender', 'SHOW_KPI_CALENDER', false),
  fetchKpiDashboardResponse: key(
    'saveKpiDashBoardResponse',
    'SAVE_KPI_DASHBOARD_VIEW_API_RESPONSE',
    null as unknown,
  ),
  fetchObsResponse: key('saveObsResponse', 'SAVE_OBS_RESPONSE', null as unknown),
  fetchRetHeirarchyList: key(
    'saveRetHeirarchyList',
    'SAVE_RETAILER_HEIRARCHY_LIST',
    null as unknown[] | null,
  ),
  teamSection: key('setTeamSection', 'TEAM_SECTION', {
    selected: 0,
    search: false,
    teamDataTable: true,
    searchDataTable: false,
    showSearchButton: true,
    mobileNo: '',
    teamData: [],
    searchTeamData: [],
    teamDetails: [],
    kpi: [],
    totalPageCount: 0,
    totalReporteeCount: 0,
    lastLogin: null,
    navFrom: '',
    root: true,
  } as TeamSection),
  allTasks: key('setTaskData', 'SET_TASK_DATA', [] as unknown),
  selectedTaskTab: key('setSelectedTab', 'SET_SELECTED_TASK_TAB', 'all'),
};
