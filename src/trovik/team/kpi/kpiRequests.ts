// The requests of the KPI screens. Each returns nothing after a failure, of which the user has been told.
import {listOf, type ServiceResponse} from '@/trovik/core/requests/replies';
import type {
  KpiConfig,
  KpiDashboardReply,
  KpiPerformanceRow,
  KpiStaticConfig,
  KpiTeamMember,
  ObsReply,
  ObsStaticConfig,
} from '@/trovik/core/state/areas/team';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {callTeamService} from '../callTeamService';
import {getMonthName, type Month, thisMonth} from '../months';
import type {CalendarValues} from './dashboard/CustomCalendar';

/**
 * The whole reply is handed on, not only its `data`, because `onLoadKpiConfig` shows its `message`
 * when `data` is missing.
 */
export const onFetchKpiConfig = () =>
  callTeamService('kpiConfig', {read: (reply: ServiceResponse<KpiConfig>) => reply});

export const onFetchKpiStaticConfig = () =>
  callTeamService('staticConfig', {read: ({data}: ServiceResponse<KpiStaticConfig>) => data});

/**
 * Both `{data: {data: X}}` and `{data: X}` give X.
 */
export const fetchObsStaticConfigApi = () =>
  callTeamService('outletConfig', {
    // The settings may be wrapped in a second `data`.
    read: ({data}: ServiceResponse<ObsStaticConfig & {data?: ObsStaticConfig}>) => data?.data ?? data,
  });

/** Whose figures are shown, and which of them. */
export interface Scope {
  /** Missing: the signed-in user's own figures. */
  person?: KpiTeamMember | null;
  category: string;
  circle: string;
  market: string;
}

/** The KPIs of one category, for a person or for an outlet. */
export interface Figures {
  rows: KpiPerformanceRow[];
  lastUpdate?: string;
  /** The service doesn't know the outlet. */
  isNotFound?: boolean;
  /**
   * What `storeFigures` puts in the store, beside the rows and time that were read from it.
   */
  reply: KpiDashboardReply & ObsReply;
}

/**
 * Without a person, `searchedNo` is empty and `loggedInUser` is true; the two must change
 * together, or the request contradicts itself.
 */
export const fetchKpiDashboardViewApi = ({person, category, circle, market}: Scope, signal: AbortSignal) =>
  callTeamService('figures', {
    signal,
    body: {
      kpiUpdateFlag: CommonConst.ENABLED,
      category,
      marketView: market,
      circleName: circle,
      searchedNo: person ? person.userNo : '',
      loggedInUser: !person,
    },
    // A missing `data` becomes an empty reply, so that reading its fields doesn't throw.
    read: ({data: reply = {}}: ServiceResponse<KpiDashboardReply>): Figures => ({
      rows: listOf(reply.userPerformaceFetchDTOList),
      lastUpdate: reply.timestamp,
      reply,
    }),
  });

/**
 * Only the person and the category count here: the scope's circle and market aren't sent.
 */
export const fetchOutletSummaryApi = ({person, category}: Scope, signal: AbortSignal) =>
  callTeamService('outletFigures', {
    signal,
    body: {
      outletNumber: person?.userNo,
      kpiUpdateFlag: CommonConst.ENABLED,
      outletTypeList: [CommonConst.RET, CommonConst.MER],
      kpiCategory: category,
    },
    // The status is compared as text, so a number and a string with the same digits count alike.
    // An unknown outlet gets `isNotFound`, which tells it from a known one that has no rows.
    read: ({data: reply = {}}: ServiceResponse<ObsReply>): Figures =>
      String(reply.status) === CommonConst.ERROR_CODE_404
        ? {rows: [], isNotFound: true, reply}
        : {
            rows: listOf(reply.outletSummaryKpiDataList),
            lastUpdate: reply.baseCategoryLastUpdatedTime,
            reply,
          },
  });

export const fetchUserGroups = (userType: string | undefined) =>
  callTeamService('groups', {
    headers: {userType},
    // A reply without groups gives an empty list, so `undefined` from this request still means a
    // failure. Empty names are dropped.
    read: ({data}: ServiceResponse<{groupDetails?: string[]}>) => data?.groupDetails?.filter(Boolean) ?? [],
  });

interface GroupPage {
  teamDetailsDtoList?: KpiTeamMember[];
  /**
   * Returned as `cursor`, and sent back as `afterKeyStr` to get the page after this one.
   */
  nextAfterKey?: string;
  totalPageCount?: number;
}

/** `page` counts from 0. Later pages load while the user scrolls; each needs the `cursor` of the page before. */
export const getTeamDetails = (
  lead: KpiTeamMember,
  group: string,
  page: number,
  cursor: string | undefined,
  signal: AbortSignal,
) =>
  callTeamService('groupPage', {
    signal,
    headers: {pageNumber: String(page), version: CommonConst.VERSION_V2},
    body: {
      searchedMobileNo: lead.userNo,
      group,
      searchedUserType: lead.userType,
      afterKeyStr: cursor || null,
    },
    withoutLoader: page > 0,
    // A missing page count becomes 0. An empty or missing cursor can be passed in again as it is,
    // since the body turns it into null.
    read: ({data}: ServiceResponse<GroupPage>) => ({
      members: listOf(data?.teamDetailsDtoList),
      cursor: data?.nextAfterKey,
      pageCount: data?.totalPageCount ?? 0,
    }),
  });

interface CalendarReply {
  timestamp?: string;
  /**
   * `calendarViewData` says which day or month the entry belongs to. The monthly view reads
   * `today`, the yearly one `mtd`.
   */
  userPerformanceData?: {calendarViewData: string | number; today?: string; mtd?: string}[];
}

export interface CalendarQuery extends Scope {
  kpi: string;
  view: string;
  /**
   * A yearly view uses only the year of this.
   */
  shown: Month;
}

/**
 * The period goes out as one word: the month's name in lower case with the year right behind it,
 * or the year alone, as in "2026", for a yearly view.
 */
export function fetchKpiCalendarView(query: CalendarQuery, signal: AbortSignal) {
  const {person, category, circle, market, kpi, view, shown} = query;
  const isYearly = view.toLowerCase() === CommonConst.YEARLY;
  // Decides whether the time of the update is asked for, which is so only for the current period.
  // If it is May 2026, April 2026 gives false in a monthly view but true in a yearly one.
  const now = thisMonth();
  return callTeamService('calendar', {
    signal,
    body: {
      category,
      kpi,
      calendarData: `${isYearly ? '' : getMonthName(shown.month).toLowerCase()}${shown.year}`,
      displayUpdatedTimestamp: shown.year === now.year && (isYearly || shown.month === now.month),
      calendarView: view.toUpperCase(),
      circleName: circle,
      marketView: market,
      userPhoneNo: person?.userNo,
    },
    read: ({data}: ServiceResponse<CalendarReply>) => {
      const rows = listOf(data?.userPerformanceData);
      // Without rows, `values` is undefined. An empty object means that rows came but their
      // figures were blank.
      const values = rows.length > 0 ? formatCalendarData(rows, isYearly ? 'mtd' : 'today') : undefined;
      return {lastUpdate: data?.timestamp, values};
    },
  });
}

/**
 * Turns the rows into a lookup by day or month: "05" becomes the key 5, and "JAN", which is no
 * number, becomes "jan". Null, missing and empty figures are left out, while a zero stays. If two
 * rows name the same cell, the later one wins.
 */
function formatCalendarData(rows: NonNullable<CalendarReply['userPerformanceData']>, field: 'today' | 'mtd') {
  const values: CalendarValues = {};
  for (const {calendarViewData: cell, [field]: value} of rows) {
    // A day may come as "05", a month as "JAN".
    if ((value ?? '') !== '') values[Number(cell) || String(cell).toLowerCase()] = value;
  }
  return values;
}

/**
 * A team member with their own figures nested inside; `toReporteeRow` flattens the two into one
 * row.
 */
interface Reportee extends KpiTeamMember {
  kpiPerformanceDisplay?: KpiDashboardReply;
}

/** One KPI for each direct reportee. */
export const fetchDirectReporteeKpiApi = (
  {person, category, circle, market}: Scope,
  kpiName: string | undefined,
  signal: AbortSignal,
) =>
  callTeamService('byReportee', {
    signal,
    body: {category, kpiName, market, circle, userPhoneNo: person?.userNo},
    // Anything but an array counts as no reportees.
    read: ({data}: ServiceResponse<Reportee[]>) => (Array.isArray(data) ? data.map(toReporteeRow) : []),
  });

function toReporteeRow(reportee: Reportee): KpiPerformanceRow {
  const {userName, userNo, circle, userType, userTeamCount, kpiPerformanceDisplay} = reportee;
  // The request names one KPI, so only the first entry is read. A reportee without figures still
  // gets a row, with just the personal fields.
  const figures = kpiPerformanceDisplay?.userPerformaceFetchDTOList?.[0];
  // The personal fields come last, so they replace fields of the same name in the figures.
  return {...figures, userName, userNo, circle, userType, userTeamCount};
}

/**
 * One outlet with its categories, each of which holds its own list of KPI rows.
 */
interface OutletDetail {
  outletName?: string;
  outletNumber?: string;
  outletSummaryCategoryList?: ObsReply[];
}

/** One KPI for each outlet. */
export const outletwiseOBSDataApi = (
  outlets: KpiTeamMember[],
  category: string,
  kpiName: string | undefined,
) =>
  callTeamService('byOutlet', {
    body: {outletTypes: CommonConst.RET, category, outletNumberAndOutletNameMap: buildUserMap(outlets)},
    read: ({data}: ServiceResponse<{outletSummaryOutletDetailDataList?: OutletDetail[]}>) =>
      transformNewOutletData(data?.outletSummaryOutletDetailDataList ?? [], category, kpiName),
  });

/**
 * Maps each number to its name for the request. Members lacking either are left out, and of two
 * with the same number the later name stays.
 */
const buildUserMap = (members: KpiTeamMember[]) =>
  Object.fromEntries(
    members.flatMap(({userNo, userName}) => (userNo && userName ? [[userNo, userName]] : [])),
  );

/**
 * Picks one KPI of one category from each outlet. An outlet that lacks the category or the KPI
 * adds no row, so three outlets of which one lacks it give two rows.
 */
const transformNewOutletData = (outlets: OutletDetail[], category: string, kpiName: string | undefined) =>
  outlets.flatMap(({outletName, outletNumber, outletSummaryCategoryList}): KpiPerformanceRow[] => {
    // Only the first entry of the category is searched for the KPI.
    const summary = outletSummaryCategoryList?.find(
      ({baseKpiCategoryName}) => baseKpiCategoryName === category,
    );
    return (summary?.outletSummaryKpiDataList ?? [])
      .filter(({baseKpiName}) => baseKpiName === kpiName)
      .map(({m1, m2, lmtd, mtd, growthPercentage}) => ({
        userName: outletName,
        userNo: outletNumber,
        userType: CommonConst.RETAILER_LABEL,
        m1,
        m2,
        lmtd,
        mtd,
        growthPercentage,
      }));
  });

/** Finds people below the user by name or number. If nobody matches, returns the service's two lines that say so. */
export const fetchSearchApi = (searchKey: string, signal: AbortSignal) =>
  callTeamService('search', {
    signal,
    body: {searchKey},
    read: ({meta, data}: ServiceResponse<{hierarchyDetails?: KpiTeamMember[]}>) => {
      if (meta?.code !== CommonConst.CPA_500) return {people: listOf(data?.hierarchyDetails)};
      // The text is cut at its commas: "No record found, Please try another" gives the title "No
      // record found" and the advice "Please try another". Anything after a second comma is
      // dropped, and without a comma the advice is empty.
      const [title, advice = ''] = (meta.description ?? '').split(',');
      return {people: [], noMatch: {title, advice: advice.trim()}};
    },
  });
