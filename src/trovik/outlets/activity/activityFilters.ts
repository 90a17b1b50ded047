// The periods for which activities can be shown.
import {endOfMonth} from 'date-fns/endOfMonth';
import {startOfMonth} from 'date-fns/startOfMonth';
import {subDays} from 'date-fns/subDays';
import {subMonths} from 'date-fns/subMonths';
import type {DateRange} from '@/trovik/common/dates/dateRange';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';

/**
 * These strings are keys as well as names: useMyActivity looks up a row by them, 'today' makes the
 * request leave out its dates and paging, and 'customDate' keeps the user's own days when the
 * filter is applied.
 */
export type ActivityFilter = 'today' | 'yesterday' | 'lastWeek' | 'lastMonth' | 'last 30Days' | 'customDate';

interface Row {
  value: ActivityFilter;
  label: string;
  event: string;
  /** Missing: the user chooses the days. */
  range?: (today: Date) => DateRange;
}

/**
 * A row is found by its value, and its range is called with the current date, so the days are
 * computed afresh each time. Where range is missing, both ends start as today until the user's
 * days replace them.
 */
export const activityFilters: Row[] = [
  {
    value: 'today',
    label: CommonConst.TODAY_LABEL,
    event: EventConst.CLICK_MY_ACTIVITIES_TODAY_FILTER,
    range: today => ({from: today, to: today}),
  },
  {
    value: 'yesterday',
    label: CommonConst.YESTERDAY_LABEL,
    event: EventConst.CLICK_MY_ACTIVITIES_YESTERDAY_FILTER,
    range: today => ({from: subDays(today, 1), to: subDays(today, 1)}),
  },
  {
    value: 'lastWeek',
    label: CommonConst.LASTWEEK_LABEL,
    event: EventConst.CLICK_MY_ACTIVITIES_LASTWEEK_FILTER,
    // Today is one of the seven days: on the 10th the range runs from the 4th to the 10th.
    range: today => ({from: subDays(today, 6), to: today}),
  },
  {
    value: 'lastMonth',
    label: CommonConst.LASTMONTH_LABEL,
    event: EventConst.CLICK_MY_ACTIVITIES_LASTMONTH_FILTER,
    // The whole calendar month before this one. subMonths falls back to the last day of a shorter
    // month, so 31 March leads to February and not to early March.
    range: today => ({from: startOfMonth(subMonths(today, 1)), to: endOfMonth(subMonths(today, 1))}),
  },
  {
    value: 'last 30Days',
    label: CommonConst.LAST_30DAYS_LABEL,
    event: EventConst.CLICK_MY_ACTIVITIES_LAST_30DAYS_FILTER,
    range: today => ({from: subDays(today, 30), to: today}),
  },
  {
    value: 'customDate',
    label: CommonConst.CUSTOM_DATE_LABEL,
    event: EventConst.CLICK_MY_ACTIVITIES_CUSTOM_DATE_FILTER,
  },
];
