// An outlet's business figures, for the search and for the visit.
import {jsonHeaders} from '@/shared/requests/http';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {callUnderLoader} from '@/trovik/core/requests/callUnderLoader';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {userHeader} from '@/trovik/core/session';
import type {KpiPerformanceRow} from '@/trovik/core/state/areas/team';

export interface SummaryCategory {
  baseKpiCategoryName?: string;
  baseCategoryLastUpdatedTime?: string;
  baseCategoryValueType?: string;
  outletSummaryKpiDataList?: KpiPerformanceRow[] | null;
}

/** The outlet's figures as a retailer ("RET") or as a merchant ("MER"); without categories, `message` says why. */
export interface OutletTypeSummary {
  outletType: string;
  message?: string | null;
  outletSummaryCategoryList?: SummaryCategory[] | null;
}

export type OutletSummary = ServiceResponse<{
  outletSummaryOutletDetailDataList?: OutletTypeSummary[] | null;
} | null>;

/** Whose figures: `MobileNo` was typed by the user, `memberDetails` is the record of a visit. */
interface SummaryOutlet {
  MobileNo?: string;
  memberDetails?: {data?: {Mobile_No?: string} | null};
}

/** What the route "outletbusinesssummary" is opened with. */
export interface OutletSummaryParams extends SummaryOutlet {
  OutletBusinessDetails?: OutletSummary;
}

export const outletNumberOf = ({MobileNo, memberDetails}: SummaryOutlet) =>
  MobileNo ?? memberDetails?.data?.Mobile_No ?? '';

/** Asks for the figures and opens them; `event` is logged with the request, whatever comes of it. */
export async function fetchOutletSummary(outlet: SummaryOutlet, event: string): Promise<void> {
  const answered = callUnderLoader(
    {
      url: getApiUrl('FETCH_OUTLET_SUMMARY'),
      headers: {...jsonHeaders, ...userHeader()},
      payload: {outletNumber: outletNumberOf(outlet), kpiUpdateFlag: 'ENABLED'},
      whenIdle: 'outlet summary',
      read: (OutletBusinessDetails: OutletSummary) =>
        openRoute('outletbusinesssummary', {...outlet, OutletBusinessDetails}),
    },
    initiateOpenApiCall,
  );
  track(event);
  await answered;
}
