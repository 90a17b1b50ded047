import {jsonHeaders} from '@/shared/requests/http';
import {type ProfileSource, requestRetailerData} from '@/trovik/common/outlet/retailers';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import {listOf, type ServiceResponse} from '@/trovik/core/requests/replies';
import {agentNumber} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';

export interface TopUseCase {
  kpiName: string;
  /** This month's figure until today. */
  mtd: string;
}

export interface HierarchyMember {
  userName: string;
  userType: string;
}

export interface RetailerHierarchy {
  prHierarchy: HierarchyMember[];
  nonPrHierarchy: HierarchyMember[];
}

/** The names of the screens in requests to the hierarchy service. */
const requestedFrom: Record<ProfileSource, string> = {
  MyOutlets: 'VIEW_MY_OUTLET',
  MapWithOutlets: 'MARKET_VIEW_OUTLET',
  ListWithOutlets: 'MARKET_VIEW_OUTLET',
  TaskManagementDetails: 'SBA_TASK_TM_OUTLETS',
};

/** The people above a retailer, in the agent's own line and in the distributor's. */
export async function fetchRetailerHeirarchy(outletNo: string, fromScreen: ProfileSource) {
  const reply = await underLoader(() =>
    requestRetailerData<{data?: RetailerHierarchy}>('TM_RET_HEIRARCHY', {
      level: '20',
      outletNo,
      mobileNumber: agentNumber(),
      requestedFrom: requestedFrom[fromScreen],
    }),
  );
  return reply && (reply.data ?? null);
}

/** The outlet's most used services this month. An empty list after a refusal, undefined if no answer comes. */
export async function fetchTopUseCases(outletNumber: string): Promise<TopUseCase[] | undefined> {
  let afterFailure: TopUseCase[] | undefined;
  const useCases = await callOrTell(
    {
      url: getApiUrl('Top_Case_Fetch'),
      headers: {...jsonHeaders, userType: store.getState().userDetails?.promoterType},
      payload: {outletNumber},
      whenIdle: `top use cases of ${outletNumber}`,
      read: ({data}: ServiceResponse<{topUseCaseKpiNamesList?: TopUseCase[]}>) =>
        listOf(data?.topUseCaseKpiNamesList),
      onFailure: () => {
        afterFailure = [];
      },
    },
    initiateOpenApiCall,
  );
  return useCases ?? afterFailure;
}
