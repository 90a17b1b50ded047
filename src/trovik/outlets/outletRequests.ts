// The requests of the outlet screens. Each returns nothing after a failure, of which the user has been told.
import {jsonHeaders} from '@/shared/requests/http';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl, getMerchantProfileApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {listOf} from '@/trovik/core/requests/replies';
import {getJwtToken} from '@/trovik/core/session';
import type {MerchantProfile, OutletRecord, OutletRow} from '@/trovik/core/state/areas/outlets';

interface ListedOutlet {
  outletName: string;
  outletNumber: string;
  outletType: string;
}

/**
 * The outlet's number serves as the row's id, so the list and the search yield rows of the same
 * shape and identity for the same outlet.
 */
const toRow = ({outletName, outletNumber, outletType}: ListedOutlet): OutletRow => ({
  id: outletNumber,
  name: outletName,
  outletType,
});

/** One page of the agent's outlets, counted from 0. */
export const fetchOutlets = (page: number) =>
  callOrTell({
    url: getApiUrl('GET_PROMOTER_OUTLETS'),
    headers: {...jsonHeaders, pageNumber: String(page)},
    // The time is read when this function is called, not when the request is described.
    payload: () => ({timeStamp: Date.now()}),
    whenIdle: page === 0 ? 'first outlets' : undefined,
    // A reply without a page count yields 0 pages, so callers needn't handle a missing number.
    read: ({data}: ServiceResponse<{outletList?: ListedOutlet[]; totalPageCount?: number}>) => ({
      rows: listOf(data?.outletList).map(toRow),
      totalPageCount: data?.totalPageCount ?? 0,
    }),
  });

/**
 * Both searches below use the same address and the same whenIdle name. They differ in the
 * isOutletDetails flag and in what `read` makes of the list. The Outlet type follows from the
 * parameter of `read`; it is a statement about the reply, not a check of it.
 */
const search = <Outlet extends object, Value>(payload: object, read: (outlets: Outlet[]) => Value) =>
  callOrTell({
    url: getApiUrl('SEARCH_PROMOTER_OUTLET'),
    payload,
    whenIdle: 'outlet search',
    read: ({data}: ServiceResponse<{outletDetails?: Outlet[]}>) => read(listOf(data?.outletDetails)),
  });

/** The agent's outlets with this name or number. */
export const searchOutlets = (outletNo: string) =>
  search({outletNo, isOutletDetails: false}, (outlets: ListedOutlet[]) => outlets.map(toRow));

/**
 * Null and nothing mean different things here: an empty list gives null, as the search worked but
 * found no outlet, whereas a failed request gives nothing. The fields of `request` are spread
 * last, so they are added to the payload or replace its own.
 */
export const fetchOutletDetails = (outletNo: string, request: {requestType?: string} = {}) =>
  search({outletNo, isOutletDetails: true, ...request}, (outlets: OutletRecord[]) => outlets.at(0) ?? null);

/** Returns the whole reply, which is stored unchanged. */
export const fetchMerchantProfile = (merchantNatlId: string) =>
  callOrTell(
    {
      url: getMerchantProfileApiUrl(),
      headers: {...jsonHeaders, agentId: '12345678'},
      // The token is read when the payload is built, so it isn't fixed at the time of the call to
      // fetchMerchantProfile.
      payload: () => ({merchantNatlId, authToken: getJwtToken()}),
      whenIdle: 'merchant profile',
      read: (reply: ServiceResponse<MerchantProfile>) => reply,
    },
    initiateOpenApiCall,
  );
