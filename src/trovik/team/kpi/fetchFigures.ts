// Fetches and stores the figures of a category, for a person or for an outlet.
import {dispatch} from '@/trovik/core/state/store';
import {type Figures, fetchKpiDashboardViewApi, fetchOutletSummaryApi, type Scope} from './kpiRequests';

export const fetchFigures = (scope: Scope, isObsData: boolean, signal: AbortSignal) =>
  isObsData ? fetchOutletSummaryApi(scope, signal) : fetchKpiDashboardViewApi(scope, signal);

/** The details screen offers the KPIs of the reply that was stored last. */
export const storeFigures = ({reply}: Figures, isObsData: boolean) =>
  isObsData ? dispatch.saveObsResponse(reply) : dispatch.saveKpiDashBoardResponse(reply);
