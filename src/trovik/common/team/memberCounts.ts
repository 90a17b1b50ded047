import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import type {ServiceResponse} from '@/trovik/core/requests/replies';

interface MemberCounts {
  totalReporteeCount: number;
  devices: number;
}

/** How many people report to a member of the team, and how many devices the member holds. */
export const fetchMemberCounts = (searchedMobileNo: string | undefined) =>
  callOrTell({
    url: getApiUrl('VIEWMYTEAM_REPORTEE_COUNT'),
    payload: {searchedMobileNo},
    whenIdle: `counts of ${searchedMobileNo}`,
    read: ({data}: ServiceResponse<Partial<MemberCounts>>): MemberCounts => ({
      totalReporteeCount: data?.totalReporteeCount ?? 0,
      devices: data?.devices ?? 0,
    }),
  });
