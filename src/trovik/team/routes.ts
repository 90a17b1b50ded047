/*
 * Registers the team's screens with the app's navigation in two halves that share their keys. The
 * module declaration gives each route the type of its parameters, and `teamRoutes` gives the
 * header, the title and the component. A new screen needs an entry in both.
 */
import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {getLabelForUserRole} from '@/trovik/core/roles';
import type {
  KpiPerformanceRow,
  KpiTeamMember,
  TaskCategorySummary,
  TaskTab,
} from '@/trovik/core/state/areas/team';
import type {SelfieReply} from '@/trovik/core/state/areas/visits';
import {AttendanceSelfie} from './AttendanceSelfie';
import {KpiDashboard} from './kpi/dashboard/KpiDashboard';
import {KpiCardDetails} from './kpi/details/KpiCardDetails';
import type {Choices} from './kpi/kpiFilters';
import {KpiSearchScreen} from './kpi/search/KpiSearchScreen';
import {AttendanceReport} from './members/AttendanceReport';
import {ViewMyTeam} from './members/ViewMyTeam';
import {ViewMyTeamDetails} from './members/ViewMyTeamDetails';
import {TaskManagementDetails} from './tasks/TaskManagementDetails';
import {TaskManagementList} from './tasks/TaskManagementList';

/**
 * The filters that a card's details take over from the dashboard. `offers` and `initial` both use
 * these keys, so a filter added here must be supplied in both.
 */
type DrillDownFilter = 'circle' | 'category' | 'market' | 'metrics';

declare module '../core/navigation/routeTypes' {
  // Interface merging adds these keys to the shared `RouteParameters`, so
  // `ScreenProps<'TaskManagementDetails'>` finds its parameters here. A key must be unique across
  // the app's routes.
  interface RouteParameters {
    /** `isroot`: the user's own team, not a member's. `highlighted`: a tab to select. */
    viewmyteam: {isroot: boolean; highlighted?: number};
    viewmyteamdetails: undefined;
    AttendanceReport: {mobileNo: string};
    AttendanceSelfie: {attendanceRecord: SelfieReply};
    KpiDashboard:
      | {
          /** Tells the back rule whether another person is shown. */
          screenName?: 'KpiDashboard' | 'KpiSearchResult' | 'KpiCalendarSearResult';
          /** A retailer's outlet is shown. */
          isObsData?: boolean;
          /** The person found by a search from the calendar. */
          selectedSearchedRecord?: KpiTeamMember;
        }
      | undefined;
    KpiSearchScreen: undefined;
    /**
     * The row travels as a whole, with the filters as they stood on the dashboard.
     */
    KpiCardDetails: {
      kpiCardDetails: KpiPerformanceRow;
      /** The options of the dashboard's filters, and what was chosen there. */
      offers: Record<DrillDownFilter, string[]>;
      initial: Pick<Choices, DrillDownFilter>;
      timeStamp?: string;
      isObsData: boolean;
    };
    TaskManagementList: undefined;
    /**
     * The type chooses the layout of the cards and the key names the category, while `category` is
     * the title on show.
     */
    TaskManagementDetails: Pick<TaskCategorySummary, 'taskCategoryType' | 'taskCategoryKey'> & {
      category: string;
      tabType: TaskTab;
      /** For example "2025-03". */
      monthyear: string;
    };
  }
}

/**
 * `satisfies` checks the table but keeps its exact keys and literals. Each `screen` is a function,
 * so the imported component is read when asked for, not while the modules load. Routes with the
 * header "none" get no bar from navigation; the two task screens draw their own.
 */
export const teamRoutes = {
  viewmyteam: {header: 'feature', title: 'View My Team', screen: () => ViewMyTeam},
  viewmyteamdetails: {header: 'feature', title: 'View My Team', screen: () => ViewMyTeamDetails},
  AttendanceReport: {header: 'feature', title: 'Day Report Log', screen: () => AttendanceReport},
  AttendanceSelfie: {header: 'feature', title: 'Start My Day Details', screen: () => AttendanceSelfie},
  KpiDashboard: {
    header: 'kpi',
    // Computed from the user, since the title depends on the role. No user, or one without a type,
    // is looked up as ''.
    title: user => getLabelForUserRole(user?.promoterType ?? ''),
    screen: () => KpiDashboard,
  },
  KpiSearchScreen: {header: 'none', screen: () => KpiSearchScreen},
  KpiCardDetails: {header: 'none', screen: () => KpiCardDetails},
  TaskManagementList: {header: 'none', screen: () => TaskManagementList},
  TaskManagementDetails: {header: 'none', screen: () => TaskManagementDetails},
} satisfies Routes;
