import type {DateRange} from '../../common/dates/dateRange';
import {getApiUrl} from '../../core/requests/endpoints';
import {load} from '../../core/requests/load';
import {toServiceDate} from '../../core/utilities';
import type {ActivityFilter} from './activityFilters';

export interface UserActivity {
  activityName?: string;
  /** Date, "T", time. */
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

/** One page, counted from 1; today's activities come all at once. Gives nothing after a failure. */
export const fetchKPIActivity = (choice: Choice, page: number) =>
  load<ActivityPage>({
    url: getApiUrl('FETCH_KPI_ACTIVITY') + (choice.filter === 'today' ? '' : toQuery(choice, page)),
    payload: {key: 'nodata'},
    acceptNotFound: true,
    whenIdle: page === 1 ? 'first activities' : undefined,
  });
