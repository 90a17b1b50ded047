// KPIs, the team and tasks.

import {figuresOf, kpisOfCategory, kpisOfOutlets, outletCategory} from '../kpis';
import {AGENTS} from '../numbers';
import {type Cases, ok, type Replies, refuse} from '../reply';
import type {BankRequest} from '../request';
import {picture} from '../samplePictures';
import {remember, type Session} from '../session';
import {everyoneBelow, type Member, reporteesOf, staff} from '../staff';
import {type CategoryKey, taskCategories, tasksOf} from '../tasks';
import {outletOf} from './outlets';

/**
 * Answers the requests for KPIs, the team below an agent and their tasks, mostly by shaping
 * figures and people computed elsewhere. The KPI entries build their rows through rowsOf, apart
 * from the calendar, which asks figuresOf for each of its cells. Team lists go through pageOf,
 * which leaves out the members deactivated in this session and cuts one page. That list of
 * deactivated numbers is the only state kept here; the signed-in agent's number comes from the
 * session.
 */
export const cases: Cases = [
  [AGENTS.hubHead, 'signs in as a hub head with three levels of people'],
  [AGENTS.ofRetailersAndMerchants, 'signs in as a promoter with tasks'],
  ['kumar', 'KPI search: 23 people'],
  ['nobody', 'KPI search: no match'],
  ['9000000205', 'team search: a member with a team of three pages'],
  ['9000000206', 'team search: a member whose deactivation is refused'],
];

/**
 * The page size for both the slice and the page count in pageOf, which have to agree.
 */
const PAGE = 10;
const timestamp = '12 Dec 2026,06:00 AM';
const monthNames = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'];

/**
 * Built once from 25 consecutive numbers, 9000000101 to 9000000125, which fill three pages: 10, 10
 * and 5.
 */
const retailers = Array.from({length: 25}, (_, index): Member => {
  const {outletName, outletNumber} = outletOf(String(9000000101 + index));
  return {userNo: outletNumber, userName: outletName, userType: 'RET', circleName: 'Delhi', userStatus: 'A'};
});

/**
 * The order of the keys matters, because the userGroups entry cuts the list of names by position.
 * Managers and Promoters split everyone below the lead by type 'PR'; the retailers are the same
 * whoever leads.
 */
const groups: Record<string, (lead: string) => Member[]> = {
  Managers: lead => everyoneBelow(lead).filter(({userType}) => userType !== 'PR'),
  Promoters: lead => everyoneBelow(lead).filter(({userType}) => userType === 'PR'),
  retailers: () => retailers,
};

/**
 * Holds user numbers only. The staff data stays unchanged, and pageOf filters by this list.
 */
const deactivated = remember('deactivated', (): string[] => []);

function pageOf(members: Member[], {headers}: BankRequest, session: Session) {
  // Filtering comes before the page is cut, so later members move up and the page count shrinks:
  // after one deactivation among 21 members, 20 are left on two pages instead of three.
  const active = members.filter(({userNo}) => !deactivated(session).includes(userNo));
  // Pages count from 0 in the header, so '2' starts at index 20. A page past the end is an empty
  // list.
  const start = Number(headers.pagenumber) * PAGE;
  const teamDetailsDtoList = active.slice(start, start + PAGE);
  const totalPageCount = Math.ceil(active.length / PAGE);
  // The key is the last member's number on this page, and undefined when the page is empty.
  return ok({teamDetailsDtoList, totalPageCount, nextAfterKey: teamDetailsDtoList.at(-1)?.userNo});
}

/**
 * A category that isn't known gives no rows. The defaults serve callers that name no circle or
 * market, as the KPI search does.
 */
const rowsOf = (userNo: string, category: string, circle = 'All', market = 'All markets') =>
  (kpisOfCategory[category] ?? []).map(displayKpiName => ({
    displayKpiName,
    baseKpiCategoryName: category,
    ...figuresOf(userNo, displayKpiName, circle, market),
  }));

/**
 * Counts over all the given categories together, so the dashboard can use it both for its totals
 * and, with a single key, for one category.
 */
const countsOf = (keys: CategoryKey[], month: string) => {
  const count = (status: string) => keys.flatMap(key => tasksOf(key, month, status)).length;
  return {totalCount: count('all'), pendingCount: count('pending'), completedCount: count('completed')};
};

/**
 * Entries without a function are built once, when the module loads. In the first one an array is
 * spread into an object, which gives the keys '0', '1' and so on; the category is told by
 * `kpiCtegoryName`, not by the key.
 */
export const team: Replies = {
  '/kpi-service/v1/kpi/loadKpiConfig': ok({
    circleDataByUserType: ['Delhi', 'Haryana', 'Uttar Pradesh (West)'].map((circleName, circleId) => ({
      circleId,
      circleName,
    })),
    automatedCategoryVsKpiNamesAndVariablesMap: {
      ...Object.entries(kpisOfCategory).map(([kpiCtegoryName, kpis]) => ({
        kpiCtegoryName,
        baseKPINamesList: kpis.map(baseKpiName => ({baseKpiName})),
      })),
    },
  }),
  '/kpi-service/v1/kpi/loadKpiStaticConfig': ok({
    markets: {market: ['All markets', 'Rural', 'Urban'], defaultmarket: 'All markets'},
    views: {view: ['Monthly', 'Yearly'], defaultview: 'Monthly'},
    metrics: ['Today', 'FTD', 'LMTD', 'MTD', 'Growth'],
  }),
  '/app-services/v1/loadObsStaticConfig': ok({
    kpicategory: Object.keys(kpisOfOutlets),
    metrics: ['M2', 'M1', 'LMTD', 'MTD', 'Growth'],
  }),

  '/kpi-service/v1/kpi/view-dashboard': (
    {body: {searchedNo, category, circleName, marketView}},
    {mobileNo},
  ) =>
    ok({
      timestamp,
      userPerformaceFetchDTOList: rowsOf(searchedNo || mobileNo, category, circleName, marketView),
    }),

  '/kpi-service/v1/kpi/view-direct-reportee-kpi': (
    {body: {userPhoneNo, category, kpiName, circle, market}},
    {mobileNo},
  ) =>
    ok(
      reporteesOf(userPhoneNo ?? mobileNo)
        .filter(({circleName}) => kpiName && ['All', circleName].includes(circle))
        .map(({userName, userNo, userType, circleName}) => ({
          userName,
          userNo,
          userType,
          circle: circleName,
          userTeamCount: reporteesOf(userNo).length,
          kpiPerformanceDisplay: {
            userPerformaceFetchDTOList: rowsOf(userNo, category, circleName, market).filter(
              row => row.displayKpiName === kpiName,
            ),
          },
        })),
    ),

  '/app-services/v1/fetch-outlet-summary/kpiCategory': ({body: {category, outletNumberAndOutletNameMap}}) =>
    ok({
      outletSummaryOutletDetailDataList: Object.entries(outletNumberAndOutletNameMap).map(
        ([outletNumber, outletName]) => ({
          outletName,
          outletNumber,
          outletSummaryCategoryList: [outletCategory(outletNumber, category)],
        }),
      ),
    }),

  '/kpi-service/v1/kpi/calendar/view': ({body}) => {
    // Whether the period is the current one, which ends the cells at today and fills in the
    // timestamp.
    const isPresent = body.displayUpdatedTimestamp;
    const now = new Date();
    // On 12 March a current yearly view gives JAN to MAR and a current monthly one '1' to '12'.
    // Any other period gets all 12 months, or 31 days whatever the month.
    const cells =
      body.calendarView === 'YEARLY'
        ? monthNames.slice(0, isPresent ? now.getMonth() + 1 : 12)
        : Array.from({length: isPresent ? now.getDate() : 31}, (_, index) => String(index + 1));
    // The cell takes the place that the user number has in rowsOf, and the values of the request
    // follow in the order they were sent. Without a `kpi` the list is empty.
    return ok({
      timestamp: isPresent ? timestamp : '',
      userPerformanceData: body.kpi
        ? cells.map(cell => ({calendarViewData: cell, ...figuresOf(cell, ...Object.values(body))}))
        : [],
    });
  },

  '/app-services/v1/fetch/childHierarchy': ({body: {searchKey}}, {mobileNo}) => {
    // Spaces are dropped from the name and the number is put after it, so part of either matches:
    // 'Asha Rao' is searched as 'asharao' and then her number. An empty key matches everyone below
    // the agent.
    const hierarchyDetails = everyoneBelow(mobileNo)
      .filter(({userName, userNo}) =>
        `${userName.replace(/ /g, '')} ${userNo}`.toLowerCase().includes(searchKey.toLowerCase()),
      )
      .map(({userName, userNo, userType, circleName}) => ({userName, userNo, userType, circle: circleName}));
    // No match is a refusal with its own code, not an empty list.
    return hierarchyDetails.length > 0
      ? ok({hierarchyDetails})
      : refuse('No record found, Please try another name or number', {code: 'CPA_500'});
  },

  '/app-services/v1/fetch/userGroups': ({headers}) =>
    ok({groupDetails: Object.keys(groups).slice({PR: 2, TL: 1}[headers.usertype] ?? 0)}),

  '/app-services/v1/fetch/teamDetails': (request, session) => {
    // With a group, the members depend on the searched lead; without one, the list is the direct
    // reportees of the signed-in agent.
    const {group, searchedMobileNo} = request.body;
    return pageOf(group ? groups[group](searchedMobileNo) : reporteesOf(session.mobileNo), request, session);
  },
  '/app-services/v1/fetch/searchTeamDetails': (request, session) =>
    pageOf(reporteesOf(request.body.searchedMobileNo), request, session),

  '/app-services/v1/fetch/searchUserInfo': ({body: {searchedMobileNo}}) =>
    ok(
      staff.find(({userNo}) => userNo === searchedMobileNo),
      {description: 'Nobody in your team has this number.'},
    ),

  '/kpi-service/v1/kpi/search-user-performace': ({body: {searchedMobileNo}}) => {
    // Someone who isn't in the staff, or is of type 'Merchant_BDE', gets an empty list of figures,
    // though the reply itself is a success.
    const hasFigures = staff.some(
      ({userNo, userType}) => userNo === searchedMobileNo && userType !== 'Merchant_BDE',
    );
    // Rows of all categories are joined into one list, so the index used below runs across
    // categories and just the very first row has `isSelf` 'true', as text.
    const rows = Object.keys(kpisOfCategory).flatMap(category => rowsOf(searchedMobileNo, category));
    return ok({
      userPerformaceFetchDTOList: hasFigures
        ? rows.map((row, index) => ({...row, isSelf: String(index === 0)}))
        : [],
      kpiCategoryDetails: [
        {baseKpiCategoryName: 'Savings Accounts', dateTime: timestamp, description: '(S): own work'},
      ],
    });
  },

  '/app-services/v1/fetch/deactivateUser': ({body: {searchedMobileNo}}, session) => {
    // Returns before the number is recorded, so this member stays in the lists.
    if (searchedMobileNo === '9000000206')
      return refuse('This user has open tasks and cannot be deactivated.');
    // From the next request on, pageOf leaves this number out of each list it cuts.
    deactivated(session).push(searchedMobileNo);
    return ok(undefined, {description: 'The user has been deactivated.'});
  },

  '/task-management/v1/tasksDashboard': ({body: {selectedMonth}}) => {
    // Object.keys is typed as plain strings, so the cast is needed to look up categories and count
    // tasks by key.
    const keys = Object.keys(taskCategories) as CategoryKey[];
    return ok({
      lastUpdatedDate: '12 Dec 2026, 06:00 AM',
      ...countsOf(keys, selectedMonth),
      taskCategoryInfo: keys.map(key => ({
        taskCategoryKey: key,
        taskCategory: taskCategories[key].name,
        taskCategoryType: taskCategories[key].layout,
        taskCategoryIcon: picture(taskCategories[key].name),
        ...countsOf([key], selectedMonth),
      })),
    });
  },
  '/task-management/v1/tasksList': ({body: {selectedMonth, taskCategory, taskStatus}}) =>
    ok({
      taskList: tasksOf(taskCategory, selectedMonth, taskStatus),
      taskCategoryFilters: taskCategories[taskCategory as CategoryKey].chips,
    }),
};
