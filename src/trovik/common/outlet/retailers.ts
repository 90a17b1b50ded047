// What the bank knows of a retailer, and the only way to open the retailer's profile.

import {format} from 'date-fns/format';
import {jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {track} from '@/shared/track';
import {frameLife} from '@/trovik/core/frameLife';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {type Endpoint, getApiUrl} from '@/trovik/core/requests/endpoints';
import {requestOrTell} from '@/trovik/core/requests/parallelRequests';
import {listOf} from '@/trovik/core/requests/replies';
import {fetchNativeHeaders, getJwtToken} from '@/trovik/core/session';
import {EventConst} from '@/trovik/texts/EventConst';

export interface RetailerTask {
  taskCategory?: string;
  /** The address of a vector picture. */
  taskCategoryIcon?: string;
  taskStatus?: string;
  taskDescription?: string;
}

export interface LastVisitDetail {
  isVisitedThisMonth?: boolean;
  message?: string;
}

interface PrimeSubscription {
  planType?: string;
  renewalStatus?: string;
  planStartDate?: string;
  planEndDate?: string;
}

/** Any member may be missing, since the bank sends only what it has. */
export interface RetailerRecord {
  shopName?: string;
  mobileNo?: string;
  shopAddress?: string;
  status?: string;
  latitude?: number | string;
  longitude?: number | string;
  productAccess?: string[] | null;
  primeSubscriptionDetail?: PrimeSubscription | null;
  lastVisitDetail?: LastVisitDetail | null;
  tasksToDo?: RetailerTask[] | null;
}

/** The screens that a profile can be opened from. */
export type ProfileSource = 'MyOutlets' | 'MapWithOutlets' | 'ListWithOutlets' | 'TaskManagementDetails';

/** Returns nothing after a failure, which was shown to the user. */
export const requestRetailerData = <Data>(endpoint: Endpoint, content: object, signal?: AbortSignal) =>
  requestOrTell<Data>({
    url: getApiUrl(endpoint),
    headers: () => mergeHeaders(jsonHeaders, {'x-access-token': getJwtToken()}, fetchNativeHeaders()),
    payload: content,
    signal,
  });

export const fetchRetailerDetails = (
  retailer: {retailerMsisdn: string; requireRetailerDetails?: boolean},
  signal?: AbortSignal,
) =>
  underLoader(async () => {
    const selectedMonth = format(new Date(), 'yyyy-MM');
    const record = await requestRetailerData<RetailerRecord>(
      'TM_RET_DATILS',
      {...retailer, selectedMonth},
      signal,
    );
    return record && {...record, tasksToDo: listOf(record.tasksToDo)};
  }, signal);

export const toProfileParams = (fromScreen: ProfileSource, record: RetailerRecord) => {
  const {shopName, mobileNo, shopAddress, status, latitude, longitude} = record;
  const {planType, renewalStatus, planStartDate, planEndDate} = record.primeSubscriptionDetail ?? {};
  return {
    fromScreen,
    screenTitle: shopName,
    outletDetails: {
      outletName: shopName,
      outletNumber: mobileNo,
      outletAddress: shopAddress,
      outletStatus: status,
      latitude,
      longitude,
    },
    useCaseRights: record.productAccess,
    primeSubscriptionDetails: {
      planType,
      renewalStatus,
      planStartDate,
      planEndDate,
      planRenewalDate: planEndDate,
    },
    lastVisitDetail: record.lastVisitDetail,
    taskList: record.tasksToDo ?? [],
  };
};

/** The parameters of the route "RetailerProfileDetails". */
export type RetailerProfileParams = ReturnType<typeof toProfileParams>;

/** Fetches and opens a retailer's profile, unless that fails or `signal` is aborted meanwhile. */
export async function getRetailerOutletDetails(
  retailerMsisdn: string,
  fromScreen: ProfileSource,
  signal = frameLife(),
) {
  const record = await fetchRetailerDetails({retailerMsisdn}, signal);
  if (!record) return;
  track(EventConst.TVK_V_TM_RETAILERPROFILE_VIEW);
  openRoute('RetailerProfileDetails', toProfileParams(fromScreen, record));
}
