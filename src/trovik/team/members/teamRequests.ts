// The requests of the team screens. Each returns nothing after a failure, of which the user has been told.
import {listOf, type ServiceResponse} from '@/trovik/core/requests/replies';
import type {KpiPerformanceRow, KpiTeamMember} from '@/trovik/core/state/areas/team';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {callTeamService} from '../callTeamService';

interface TeamPage {
  teamDetailsDtoList?: KpiTeamMember[];
  totalPageCount?: number;
}

/**
 * A page of a member's team; if `teamOf` is null, of the user's own. `page` counts from 0. Without `members`, `reason`
 * tells why.
 */
export const fetchTeamPage = (teamOf: string | null, page: number, signal: AbortSignal) =>
  callTeamService(teamOf === null ? 'ownTeam' : 'memberTeam', {
    signal,
    headers: {pageNumber: String(page)},
    body: teamOf === null ? {key: CommonConst.KEY_VALUE} : {searchedMobileNo: teamOf},
    read: ({data, meta}: ServiceResponse<TeamPage>) => ({
      members: data ? listOf(data.teamDetailsDtoList) : undefined,
      totalPageCount: data?.totalPageCount ?? 0,
      reason: meta?.description,
    }),
  });

export const searchUserInfo = (searchedMobileNo: string, signal: AbortSignal) =>
  callTeamService('member', {
    signal,
    body: {searchedMobileNo},
    read: ({data, meta}: ServiceResponse<KpiTeamMember>) => ({member: data, reason: meta?.description}),
  });

interface CategoryDetails {
  baseKpiCategoryName?: string;
  /** The time of the last update. */
  dateTime?: string;
  description?: string;
}

export interface MemberCategory extends CategoryDetails {
  rows: KpiPerformanceRow[];
}

interface MemberFigures {
  userPerformaceFetchDTOList?: KpiPerformanceRow[];
  kpiCategoryDetails?: CategoryDetails[];
}

/** A member's KPIs by category, in the order in which the categories first appear. */
export const initiateKPIRequest = (searchedMobileNo: string, signal: AbortSignal) =>
  callTeamService('memberFigures', {
    signal,
    body: {searchedMobileNo, source: 'Trovik', kpiUpdateFlag: CommonConst.ENABLED},
    read: ({data}: ServiceResponse<MemberFigures>): MemberCategory[] => {
      const rows = data?.userPerformaceFetchDTOList ?? [];
      return [...new Set(rows.map(row => row.baseKpiCategoryName))].map(name => ({
        ...data?.kpiCategoryDetails?.find(details => details.baseKpiCategoryName === name),
        baseKpiCategoryName: name,
        rows: rows.filter(row => row.baseKpiCategoryName === name),
      }));
    },
  });

export const deactivateUser = (mobileNo: string) =>
  callTeamService('deactivation', {
    body: {searchedMobileNo: String(mobileNo)},
    read: ({meta}: ServiceResponse) => ({description: meta?.description ?? ''}),
  });
