// Opens an outlet's business figures, for the search and for a visit.
import {jsonHeaders} from '@/shared/requests/http';
import {track} from '@/shared/track';
import {frameLife} from '@/trovik/core/frameLife';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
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

/** The outlet's figures as a retailer ("RET") or a merchant ("MER"). If there are no categories, `message` says why. */
export interface OutletTypeSummary {
  outletType: string;
  message?: string | null;
  outletSummaryCategoryList?: SummaryCategory[] | null;
}

export type OutletSummary = ServiceResponse<{
  outletSummaryOutletDetailDataList?: OutletTypeSummary[] | null;
} | null>;

/** Either the user has typed the number (`MobileNo`), or it comes from a visit (`memberDetails`). */
interface SummaryOutlet {
  MobileNo?: string;
  memberDetails?: {data?: {Mobile_No?: string} | null};
}

/** The parameters of the route "outletbusinesssummary". */
export interface OutletSummaryParams extends SummaryOutlet {
  OutletBusinessDetails?: OutletSummary;
}

export const outletNumberOf = ({MobileNo, memberDetails}: SummaryOutlet) =>
  MobileNo ?? memberDetails?.data?.Mobile_No ?? '';

/** Fetches the figures and opens them. `event` is logged with the request, even if it fails. */
export async function fetchOutletSummary(outlet: SummaryOutlet, event: string): Promise<void> {
  const life = frameLife();
  track(event);
  await callOrTell(
    {
      url: getApiUrl('FETCH_OUTLET_SUMMARY'),
      headers: {...jsonHeaders, ...userHeader()},
      payload: {outletNumber: outletNumberOf(outlet), kpiUpdateFlag: 'ENABLED'},
      whenIdle: 'outlet summary',
      read(OutletBusinessDetails: OutletSummary) {
        // In the app's next opening, the screen would close a customer's application.
        if (!life.aborted) openRoute('outletbusinesssummary', {...outlet, OutletBusinessDetails});
      },
    },
    initiateOpenApiCall,
  );
}
