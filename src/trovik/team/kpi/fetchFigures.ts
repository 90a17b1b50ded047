// The figures of a category, whether a person's or an outlet's.
import type {KpiPerformanceRow} from '@/trovik/core/state/areas/team';
import {dispatch} from '@/trovik/core/state/store';
import {type Figures, fetchKpiDashboardViewApi, fetchOutletSummaryApi, type Scope} from './kpiRequests';

export const fetchFigures = (scope: Scope, isObsData: boolean) =>
  isObsData ? fetchOutletSummaryApi(scope) : fetchKpiDashboardViewApi(scope);

/** The details offer the KPIs of the reply that was stored last. */
export const storeFigures = ({reply}: Figures, isObsData: boolean) =>
  isObsData ? dispatch.saveObsResponse(reply) : dispatch.saveKpiDashBoardResponse(reply);

export const nameOfKpi = (row?: KpiPerformanceRow) => row?.displayKpiName || row?.baseKpiName || '';
