import type {DateRange} from '@/trovik/common/dates/dateRange';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {toServiceDate} from '@/trovik/core/utilities';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {ActivityFilter} from './activityFilters';

export interface UserActivity {
  activityName?: string;
  /** Mostly a date, "T" and a time. */
  activityDate: string;
  activityCode?: string;
  basicDescription?: string | null;
}

export interface Choice extends DateRange {
  filter: ActivityFilter;
}

interface ActivityPage {
  /** An empty record or list says that there are no activities. */
  userActivityDetailsList?: UserActivity[] | Record<string, never>;
  totalNumberOfPages?: number;
}

const PAGE_SIZE = 200;

const toQuery = ({from, to}: DateRange, page: number) =>
  `?fromDate=${toServiceDate(from)}&toDate=${toServiceDate(to)}&pageNo=${page}&pageSize=${PAGE_SIZE}`;

/** A page of the timeline, or why the bank has none. `isEmpty`: the bank says that there are no activities. */
type Activities = {entries: UserActivity[]; isEmpty: boolean; pageCount: number} | {notFound: string};

const toNotFound = ({message}: ServiceResponse): Activities => ({
  notFound: message || CommonConst.ERROR_MESSAGE_404,
});

function toActivities(reply: ServiceResponse<ActivityPage>): Activities {
  if (String(reply.status) === '404') return toNotFound(reply);
  const {userActivityDetailsList: list, totalNumberOfPages} = reply.data ?? {};
  // An entry without a date can't be shown under a day.
  const entries = Array.isArray(list)
    ? list.filter(({activityDate}) => activityDate && typeof activityDate === 'string')
    : [];
  return {entries, isEmpty: !!list && entries.length === 0, pageCount: totalNumberOfPages ?? 0};
}

/** One page, counted from 1. Today's activities come all at once. Returns nothing after a failure. */
export const fetchKPIActivity = (choice: Choice, page: number) =>
  callOrTell({
    url: getApiUrl('FETCH_KPI_ACTIVITY') + (choice.filter === 'today' ? '' : toQuery(choice, page)),
    payload: {key: 'nodata'},
    whenIdle: page === 1 ? 'first activities' : undefined,
    read: toActivities,
    acceptNotFound: toNotFound,
  });
