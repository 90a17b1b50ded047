// What the outlet screens ask of the bank. Each gives nothing after a failure, which the user has been told of.
import {jsonHeaders} from '../../shared/requests/http';
import {getApiUrl, getMerchantProfileApiUrl} from '../core/requests/endpoints';
import {initiateOpenApiCall} from '../core/requests/initiateAPICall';
import {load} from '../core/requests/load';
import {getJwtToken} from '../core/session';
import type {MerchantProfile, OutletRecord, OutletRow} from '../core/state/areas/outlets';

interface ListedOutlet {
  outletName: string;
  outletNumber: string;
  outletType: string;
}

const toRow = ({outletName, outletNumber, outletType}: ListedOutlet): OutletRow => ({
  id: outletNumber,
  name: outletName,
  outletType,
});

/** One page of the agent's outlets, counted from 0. */
export async function fetchOutlets(page: number) {
  const reply = await load<{outletList?: ListedOutlet[]; totalPageCount?: number}>({
    url: getApiUrl('GET_PROMOTER_OUTLETS'),
    headers: {...jsonHeaders, pageNumber: String(page)},
    payload: () => ({timeStamp: Date.now()}),
    whenIdle: page === 0 ? 'first outlets' : undefined,
  });
  return (
    reply && {
      rows: (reply.data?.outletList ?? []).map(toRow),
      totalPageCount: reply.data?.totalPageCount ?? 0,
    }
  );
}

const search = <Outlet>(payload: object) =>
  load<{outletDetails?: Outlet[]}>({
    url: getApiUrl('SEARCH_PROMOTER_OUTLET'),
    payload,
    whenIdle: 'outlet search',
  });

/** The agent's outlets with this name or number. */
export async function searchOutlets(outletNo: string): Promise<OutletRow[]> {
  const reply = await search<ListedOutlet>({outletNo, isOutletDetails: false});
  return (reply?.data?.outletDetails ?? []).map(toRow);
}

export async function fetchOutletDetails(outletNo: string, request: {requestType?: string} = {}) {
  const reply = await search<OutletRecord>({outletNo, isOutletDetails: true, ...request});
  return reply?.data?.outletDetails?.[0];
}

/** The whole reply, which is kept as it came. */
export const fetchMerchantProfile = (merchantNatlId: string) =>
  load<MerchantProfile>(
    {
      url: getMerchantProfileApiUrl(),
      headers: {...jsonHeaders, agentId: '12345678'},
      payload: () => ({merchantNatlId, authToken: getJwtToken()}),
      whenIdle: 'merchant profile',
    },
    initiateOpenApiCall,
  );
