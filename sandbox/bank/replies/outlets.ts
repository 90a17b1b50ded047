// The outlets of the agents, what the bank knows of them, and the agents' activities.

import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {format} from 'date-fns/format';
import {parse} from 'date-fns/parse';
import {setMinutes} from 'date-fns/setMinutes';
import {startOfDay} from 'date-fns/startOfDay';
import {subDays} from 'date-fns/subDays';
import {AGENTS, OUTLETS} from '../numbers';
import {personOf} from '../people';
import {type Cases, ok, type Replies, refuse} from '../reply';
import {picture} from '../samplePictures';

/**
 * The number is text, though make counts it up as a number. Code that calculates with it, as the
 * plan type below does, converts it first.
 */
interface Outlet {
  outletName: string;
  outletNumber: string;
  outletType: 'RET' | 'MER' | 'DST' | 'STN';
}

/**
 * Page size for all agents but the one whose 10,000 outlets come on a single page.
 */
const PAGE = 20;
/**
 * Each list starts at this number, so the same number stands for different outlets with different
 * agents. outletOf knows the retail list alone.
 */
const FIRST_NUMBER = 9000000101;

/**
 * Their count sets when make starts to number the repeats, and their order decides which outlets
 * the activities name.
 */
const names = [
  'Sharma General Store',
  'शर्मा जनरल स्टोर एवं मोबाइल रिचार्ज केंद्र',
  'Shree Balaji Telecom, Electronics, Stationery & Digital Seva Kendra (Main Market, near Old Bus Stand)',
  'Gupta Sweets',
  'Khan Mobile Point',
  'A1',
  'Lakshmi Kirana',
  'Dutta Medical Hall',
];
const stations = ['Rajiv Chowk', 'Kashmere Gate', 'Hauz Khas', 'Central Secretariat', 'New Delhi'];

/**
 * Goes round the names and the types independently. With the eight names above, index 8 gives
 * "Sharma General Store 2" with number 9000000109, and index 16 the same name with a 3. The suffix
 * keeps the names of a list distinct.
 */
const make = (count: number, from: string[], types: Outlet['outletType'][]): Outlet[] =>
  Array.from({length: count}, (_, index) => ({
    outletName:
      from[index % from.length] + (index < from.length ? '' : ` ${Math.floor(index / from.length) + 1}`),
    outletNumber: String(FIRST_NUMBER + index),
    outletType: types[index % types.length],
  }));

/**
 * 50 outlets at 20 a page make three pages, the last with ten. activitiesOf takes its outlets from
 * the start of this list, so it must hold at least PER_DAY entries.
 */
const retail = make(50, names, ['RET', 'MER', 'RET', 'DST']);
/**
 * Agents with a portfolio of their own, by mobile number. The page size goes with the list, so
 * that one agent can get everything on one page.
 */
const outletsOf: Record<string, {outlets: Outlet[]; page: number}> = {
  [AGENTS.ofRetailersAndMerchants]: {outlets: make(10_000, names, ['RET', 'MER']), page: 10_000},
  [AGENTS.atMetroStations]: {outlets: make(stations.length, stations, ['STN']), page: PAGE},
  [AGENTS.ofMerchants]: {outlets: make(12, names, ['MER']), page: PAGE},
  [AGENTS.serviceExecutive]: {outlets: [], page: PAGE},
};
/**
 * Agents who aren't in the table share the retail list. The empty list of the service executive is
 * an entry too, so it doesn't fall back.
 */
const portfolio = (mobileNo: string) => outletsOf[mobileNo] ?? {outlets: retail, page: PAGE};

/** Every number is an outlet. Those of the retail agent have names of their own. */
export const outletOf = (outletNumber: string): Outlet =>
  retail.find(outlet => outlet.outletNumber === outletNumber) ?? {
    outletName: `Outlet ${outletNumber}`,
    outletNumber,
    outletType: 'RET',
  };

const address = {
  addressLine1: '14, Shop No. 3, Karol Bagh Market, Pusa Road',
  addressLine2: 'New Delhi 110005',
};

const people = (...entries: [userName: string, userType: string][]) =>
  entries.map(([userName, userType]) => ({userName, userType}));

/**
 * From 17:00 back to 09:00: the last index is 16, and 17 * 60 - 16 * 30 is 540 minutes, nine hours
 * after midnight.
 */
const PER_DAY = 17;

/** One activity every half hour up to 17:00, the latest first. Every third is a visit. */
const activitiesOf = (day: Date) =>
  Array.from({length: PER_DAY}, (_, index) => {
    // The same outlets come up every day, at the same times.
    const outlet = retail[index];
    const isVisit = index % 3 === 0;
    // The date is local time without a zone. setMinutes takes minutes beyond 59 and carries them
    // into the hours: 990 at index 1 becomes 16:30. The description of a visit has three parts
    // between commas, so commas are removed from the name; one left in would add a part.
    return {
      activityName: isVisit ? 'Market visit' : 'Retailer onboarding',
      activityDate: format(setMinutes(startOfDay(day), 17 * 60 - index * 30), "yyyy-MM-dd'T'HH:mm:ss"),
      activityCode: isVisit ? 'MARKET_VISIT' : 'RET_ONB',
      basicDescription: isVisit
        ? `${outlet.outletName.replaceAll(',', '')}, Karol Bagh, ${outlet.outletNumber}`
        : 'PAN and shop details submitted',
    };
  });

/**
 * Day first: '05-03-2026' is 5 March. Without a text it is today.
 */
const toDate = (text: string | undefined) => (text ? parse(text, 'dd-MM-yyyy', new Date()) : new Date());

/**
 * Only the shop name and the number depend on the request. Any number gets a profile, as outletOf
 * makes up an outlet for those it doesn't know.
 */
const merchantProfile: Replies[string] = ({body: {merchantNatlId}}) =>
  ok({
    individualDetails: {
      shopName: outletOf(merchantNatlId).outletName,
      name: 'Rajendra Prasad Sharma',
      mobileNo: merchantNatlId,
      onboardingType: 'Full KYC',
      circle: 'Delhi',
      availableBalance: '₹ 12,480.50',
      eligibleForRekyc: true,
    },
    accountDetails: {category: 'Grocery', status: 'MER', activationDate: '04-Feb-2024'},
    settlementDetails: {accountNo: 'XXXXXX4821', ifsc: 'VPBL0000001'},
  });

export const cases: Cases = [
  [AGENTS.teamLead, 'agent with retailers and merchants on three pages'],
  [AGENTS.ofRetailersAndMerchants, 'agent with 10,000 outlets on one page'],
  [AGENTS.serviceExecutive, 'agent without outlets'],
  ['balaji', 'a search that finds some'],
  ['blocked', 'a search that is refused'],
  [OUTLETS.retailer, 'business summary of a retailer'],
  [OUTLETS.retailerAndMerchant, 'and of one who is a merchant too'],
  [OUTLETS.none, 'no outlet'],
];

export const outlets: Replies = {
  '/app-services/v1/details/promoter/outlets': ({headers}, {mobileNo}) => {
    const {outlets: all, page} = portfolio(mobileNo);
    // The header counts pages from 0, unlike the activities below, which start at 1. Page 2 of the
    // retail list starts at 40. A page past the end gives an empty list with the same page count.
    const start = Number(headers.pagenumber) * page;
    return ok({outletList: all.slice(start, start + page), totalPageCount: Math.ceil(all.length / page)});
  },

  '/app-services/v1/details/promoter/searchOutlet': ({body: {outletNo, isOutletDetails}}, {mobileNo}) => {
    // Comes before the look at isOutletDetails, so the refusal holds for a search and for details
    // alike.
    if (outletNo === 'blocked') return refuse('This outlet is not mapped to you.');
    // For details the text is taken as a number and not searched for. The reply has exactly one
    // outlet, even if it isn't in the agent's portfolio.
    if (isOutletDetails) return ok({outletDetails: [{...outletOf(outletNo), address, distance: '1.2 km'}]});
    const wanted = String(outletNo).toLowerCase();
    // A number must match as a whole, a name in any part and in any case. In the retail list
    // 'balaji' finds six: the third name and its five numbered repeats. An empty text is part of
    // every name and finds all. The result isn't split into pages.
    const found = portfolio(mobileNo).outlets.filter(
      ({outletName, outletNumber}) => outletNumber === wanted || outletName.toLowerCase().includes(wanted),
    );
    return ok({outletDetails: found});
  },

  '/merchant/api/v1/merchant-profile-enc': merchantProfile,
  // The path in test builds
  '/merchant/api/v1/merchant-profile': merchantProfile,

  '/task-management/v1/retailer/details': ({body: {retailerMsisdn}}) => {
    const {outletName, outletNumber} = outletOf(retailerMsisdn);
    // The plan follows from the number, two neighbours sharing one. 9000000101 halves to
    // 4500000050, whose remainder by 4 is 2: Platinum. 9000000102 and 9000000103 give 3, the empty
    // plan, and 9000000104 is Gold again.
    return ok({
      shopName: outletName,
      mobileNo: outletNumber,
      shopAddress: `${address.addressLine1}, ${address.addressLine2}`,
      status: 'Active',
      latitude: 28.6519,
      longitude: 77.1909,
      productAccess: ['Money transfer', 'Cash withdrawal', 'Savings account', 'Bill payment', 'FASTag'],
      primeSubscriptionDetail: {
        planType: ['Gold', 'Silver', 'Platinum', ''][Math.floor(Number(outletNumber) / 2) % 4],
        renewalStatus: 'Active',
        planStartDate: '01-Apr-2026',
        planEndDate: '31-Mar-2027',
      },
      lastVisitDetail: {isVisitedThisMonth: false, message: 'Not visited this month'},
      tasksToDo: [
        {
          taskCategory: 'Onboarding',
          taskCategoryIcon: picture('Onboarding'),
          taskStatus: 'Pending',
          taskDescription: 'Open two savings accounts together with the retailer.',
        },
        {
          taskCategory: 'Compliance poster inside the shop',
          taskCategoryIcon: picture('Poster'),
          taskStatus: 'Completed',
          taskDescription: 'The new charges must be visible to customers.',
        },
      ],
    });
  },

  '/app-services/v1/fetch-top-usecase-kpis': ok({
    topUseCaseKpiNamesList: [
      {kpiName: 'Money transfer', mtd: '2.4L'},
      {kpiName: 'Cash withdrawal', mtd: '48k'},
      {kpiName: 'Mobile recharge', mtd: '110'},
      {kpiName: 'Bill payment', mtd: '12'},
    ],
  }),

  '/app-services/v1/hierarchy/ret': (_, {mobileNo}) =>
    ok({
      data: {
        prHierarchy: people([personOf(mobileNo).userName, 'Promoter'], ['Meera Nair', 'Territory Manager']),
        nonPrHierarchy: people(['Bansal Distributors Pvt. Ltd.', 'Distributor']),
      },
    }),

  '/kpi-service/v1/kpi/user-activity': ({
    query: {fromDate, toDate: lastDate, pageNo = '1', pageSize = '200'},
  }) => {
    const last = toDate(lastDate);
    // Both ends count, hence the 1: from the 1st to the 3rd is three days, with 51 activities.
    // Without dates it is today alone. A range that ends before it starts gives an empty list.
    const days = differenceInCalendarDays(last, toDate(fromDate)) + 1;
    // Goes back from the last day. As each day also has its latest activity first, the whole list
    // runs from new to old across the days, and so across the pages.
    const all = Array.from({length: days}, (_, index) => activitiesOf(subDays(last, index))).flat();
    // Query values are text, so they are converted before the arithmetic. At 200 a page, twelve
    // days (204 activities) make two pages, the second with four.
    const start = (Number(pageNo) - 1) * Number(pageSize);
    return ok({
      userActivityDetailsList: all.slice(start, start + Number(pageSize)),
      totalNumberOfPages: Math.ceil(all.length / Number(pageSize)),
    });
  },
};
