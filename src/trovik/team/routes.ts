import type {Routes} from '../core/navigation/routeTypes';
import {getLabelForUserRole} from '../core/roles';
import type {SelfieReply} from '../core/state/areas/visits';
import {AttendanceSelfie} from './AttendanceSelfie';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    viewmyteam: {isroot: boolean} | undefined;
    viewmyteamdetails: undefined;
    AttendanceReport: undefined;
    AttendanceSelfie: {attendanceRecord: SelfieReply};
    KpiDashboard: {screenName?: string} | undefined;
    KpiSearchScreen: undefined;
    KpiCardDetails: undefined;
    TaskManagementList: undefined;
    TaskManagementDetails: undefined;
  }
}

export const teamRoutes = {
  viewmyteam: {header: 'feature', title: 'View My Team'},
  viewmyteamdetails: {header: 'feature', title: 'View My Team'},
  AttendanceReport: {header: 'feature', title: 'Day Report Log'},
  AttendanceSelfie: {header: 'feature', title: 'Start My Day Details', screen: () => AttendanceSelfie},
  KpiDashboard: {header: 'kpi', title: user => getLabelForUserRole(user?.promoterType ?? '')},
  KpiSearchScreen: {header: 'none'},
  KpiCardDetails: {header: 'none'},
  TaskManagementList: {header: 'none'},
  TaskManagementDetails: {header: 'none'},
} satisfies Routes;
