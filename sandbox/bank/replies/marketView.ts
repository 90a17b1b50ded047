// The market view. The bank filters the places of ../market by all that the app asks for, except the map section.

import type {KpiPayload} from '@/trovik/marketview/filters/kpiChoice';
import {firstConfiguration, outletConfiguration} from '../market/configurations';
import {GREEN, nth, outlets, RED, type Shape, states, villages} from '../market/places';
import {AGENTS} from '../numbers';
import {type Cases, ok, type Replies, refuse} from '../reply';
import type {BankRequest} from '../request';

/**
 * Entries per page for outlets and villages alike. The map doesn't use it and gives all that it
 * finds at once.
 */
const PAGE = 10;

type Body = BankRequest['body'];

/** Each choice in a KPI's filter keeps half of the outlets. The letters of KPI and choice decide which half. */
function meets(index: number, kpi?: KpiPayload | null): boolean {
  // Without a KPI filter every outlet stays.
  if (!kpi) return true;
  // The order matters: the place of a choice in the joined list decides which bit of the outlet's
  // index it looks at.
  const options = [
    ...kpi.sections.flatMap(section => section.options),
    ...(kpi.currentMonthActiveSubFilters?.buckets ?? []),
  ];
  // An outlet must pass every choice, so each further one narrows the result. The choice at place
  // 0 looks at the lowest bit of the index, the next one at the bit above it. Index 6 is 110 in
  // binary: at place 0 it stays if the letters add up to an even sum, at place 1 (6 >> 1 is 3) if
  // the sum is odd.
  return [...options.map(({label}) => label), ...(kpi.label ?? [])].every((choice, place) => {
    // The KPI's name is part of the sum, so the same choice can keep the other half under another
    // KPI. The result depends on nothing but letters and index, so the map and the list agree.
    const sum = [...(kpi.name + choice)].reduce((all, letter) => all + letter.charCodeAt(0), 0);
    return ((index >> place) + sum) % 2 === 0;
  });
}

/**
 * A search text overrides the filters: it is compared with the whole number of the merchants
 * within the radius, whatever the actor type. Otherwise the type picks the list, and an unknown
 * type finds nothing.
 */
function findOutlets({
  targetActorType,
  radius,
  filters,
  marketViewRetailerFilters,
  kpiFilters,
  searchText,
}: Body) {
  // The fallback applies to null and undefined only. An empty list in filters counts as a choice
  // of no state, and so leaves no outlet.
  const keys: string[] | null = filters ?? marketViewRetailerFilters;
  if (searchText) return outlets.MER(radius).filter(({natlId}) => natlId === searchText);
  const around: {index: number}[] = outlets[targetActorType as keyof typeof outlets]?.(radius) ?? [];
  // The states filter holds for all types, the KPI filter for retailers alone.
  return around.filter(
    ({index}) =>
      (!keys || keys.includes(nth(states, index).key)) &&
      (targetActorType !== 'RET' || meets(index, kpiFilters)),
  );
}

/**
 * Any selection other than ALL and P1P2 gives no village. The coverage filter works by exclusion:
 * a covered village drops out under UNCOVERED, an uncovered one under COVERED, and any other value
 * keeps both.
 */
const findVillages = ({villageSelection, radius, marketViewVillageFilters: coverage}: Body) =>
  villages(radius).filter(
    ({priorityVillageInfo: {priorityLevel}, villageCoverage: {coveredFlag}}) =>
      (villageSelection === 'ALL' || (villageSelection === 'P1P2' && priorityLevel !== 'Others')) &&
      coverage !== (coveredFlag ? 'UNCOVERED' : 'COVERED'),
  );

/** An empty page has no list at all. */
function pageOf(field: string, found: object[], {pageNumber}: Body) {
  // Pages count from 1. With 25 found, page 3 holds entries 20 to 24 and totalPage is 3; page 4 is
  // empty, so its reply has totalPage alone.
  const entries = found.slice((pageNumber - 1) * PAGE, pageNumber * PAGE);
  return ok({totalPage: Math.ceil(found.length / PAGE), ...(entries.length > 0 && {[field]: entries})});
}

const configuration = ({headers}: BankRequest) =>
  ok(outletConfiguration(headers.targetactortype, headers.villagefilter));
/**
 * Outlets and villages come in one reply here, while the lists fetch them through separate paths.
 */
const map = ({body}: BankRequest) =>
  ok({actors: findOutlets(body), marketViewVillageData: findVillages(body)});
const list = ({body}: BankRequest) => pageOf('actors', findOutlets(body), body);

/**
 * Each path is drawn for the 24 by 24 viewBox of the svg reply below. A new Shape needs its path
 * here before this compiles.
 */
const shapes: Record<Shape, string> = {
  dot: 'M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22z',
  star: 'm12 1 3.3 7.3 7.7.9-5.7 5.4 1.5 7.9-6.8-4-6.8 4 1.5-7.9L1 9.2l7.7-.9z',
  pin: 'M12 23s8.5-8 8.5-14a8.5 8.5 0 0 0-17 0c0 6 8.5 14 8.5 14z',
  shop: 'M4 3h16l3 7h-2v11h-7v-7h-4v7H3V10H1z',
  depot: 'M1 5h14v4h5l3 5v5h-2a2.5 2.5 0 0 1-5 0H8a2.5 2.5 0 0 1-5 0H1z',
  village: 'M12 2 1 12h3v10h6v-6h4v6h6V12h3z',
};

/**
 * The refusal of the last number is a matter of the merchants' list. The map searches for it like
 * for any other.
 */
export const cases: Cases = [
  [AGENTS.teamLead, 'agent who sees all outlet types; 25 km hold 10,000 merchants, 1 km no village'],
  [AGENTS.ofMerchants, 'merchant promoter, without the village list'],
  [AGENTS.distributor, 'distributor, who sees no merchants'],
  ['9100000007', 'a merchant to search for'],
  ['9100009000', 'one that only the widest radius finds'],
  ['9999999999', 'a search that is refused'],
];

/**
 * Merchants and retailers have paths of their own but share the handlers; the actor type in the
 * header or body makes the difference.
 */
export const marketView: Replies = {
  '/actors/v1/marketView/config': ({headers}) => ok(firstConfiguration(headers.targetactortype)),
  '/actors/v2/merchants/config': configuration,
  '/actors/v1/marketView/retailer/config': configuration,
  '/actors/v2/merchants/map': map,
  '/actors/v1/marketView/retailer/map': map,
  '/actors/v2/merchants/list': request =>
    request.body.searchText === '9999999999' ? refuse('This merchant is not in your circle.') : list(request),
  '/actors/v1/marketView/retailer/list': list,

  '/actors/v1/village/list': ({body}) => {
    // The flag is copied to the top level and also stays inside villageCoverage. The copy is made
    // after findVillages, which reads the nested one.
    const found = findVillages(body).map(village => ({
      ...village,
      coveredFlag: village.villageCoverage.coveredFlag,
    }));
    return pageOf('marketViewVillageData', found, body);
  },
  '/actors/v1/marketView/village/detail': ({body}) =>
    ok(villages().find(({lgdVillageCode}) => lgdVillageCode === body.villageCode)),

  '/actors/v2/merchant': ok({
    merchantProfile: [
      {Category: ['Grocery and general store'], 'KYC status': ['Full KYC', GREEN]},
      {'QR payments': ['checkNow', 'QR'], 'Sound box': ['checkNow', 'SOUND_BOX']},
    ],
  }),
  '/actors/v2/merchant-usecase': ({body}) =>
    ok({
      merchantProfile: [
        body.useCase === 'QR'
          ? {'This month': ['₹ 48,200', GREEN], 'Last month': ['₹ 41,950']}
          : {Rent: ['Overdue', RED]},
      ],
    }),
  '/actors/v1/marketView/retailer/detail': ok({
    marketViewRetailerProfile: [
      {
        'Outlet Type': ['Distributor'],
        Circle: ['Delhi'],
        'Outlet Status': ['Active', GREEN],
        'Rekyc Status': ['Due', RED],
      },
    ],
  }),

  '/market/{shape}/{colour}.svg': ({at}) => ({
    type: 'image/svg+xml',
    body: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="#${at.colour}" d="${shapes[at.shape as Shape]}"/></svg>`,
  }),
};
