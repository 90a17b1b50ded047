// The choices, filters and legends that the market view offers.
import {AMBER, GREEN, icon, RED, type Shape, states} from './places';

/**
 * Keeps the order in which the entries are written, so that is the order of the choices: {MER:
 * 'Merchants'} becomes [{code: 'MER', description: 'Merchants'}].
 */
const coded = (entries: Record<string, string>) =>
  Object.entries(entries).map(([code, description]) => ({code, description}));

/**
 * Labels mapped to metres. `defaultRadius` below should stay one of these values.
 */
const radiusDropDown = {'1 km': 1000, '2 km': 2000, '5 km': 5000, '25 km': 25_000};

/**
 * 'DST' gets retailers, distributors and no outlets, starting with retailers. 'MER' gets merchants
 * and no village choice but 'None'. Any other category gets everything, starting with merchants. A
 * condition that is false spreads nothing, so its entries are simply left out.
 */
export const firstConfiguration = (category: string) => ({
  defaultOutlet: category === 'DST' ? 'RET' : 'MER',
  defaultRadius: 2000,
  defaultVillage: 'None',
  outlets: coded({
    ...(category !== 'DST' && {MER: 'Merchants'}),
    ...(category !== 'MER' && {RET: 'Retailers', DST: 'Distributors', None: 'No outlets'}),
  }),
  villages: coded({None: 'None', ...(category !== 'MER' && {P1P2: 'P1/P2 Villages', ALL: 'All Villages'})}),
  radiusDropDown,
});

/**
 * The priority is the position in `states`: ACTIVE has 0, DORMANT 1 and INACTIVE 2. Reordering
 * that list therefore changes the priorities too.
 */
const filters = Object.fromEntries(
  states.map(({key, description, colour}, priority) => [
    key,
    {priority, description, imageUrls: [icon('dot', colour)]},
  ]),
);

/**
 * Has the same keys as `filters`, but a single `imageUrl` in place of a list, and the shape of the
 * outlet type's markers.
 */
const legendOf = (shape: Shape) =>
  Object.fromEntries(
    states.map(({key, description, colour}) => [key, {description, imageUrl: icon(shape, colour)}]),
  );

const month = (label: string) => ({
  label,
  options: [
    {label: 'Active', selected: false, color: GREEN},
    {label: 'Inactive', selected: false, color: RED},
  ],
});
const unselected = (...labels: string[]) => labels.map(label => ({label, selected: false}));

/**
 * The entries differ on purpose in their optional parts: just the first has `type` and
 * sub-filters, and just the last has `label` and lacks a section for the last month.
 */
const kpis = [
  {
    name: 'Cash withdrawal',
    type: 'default',
    sections: [
      month('LAST MONTH'),
      month('CURRENT MONTH'),
      {label: 'USER PLAN', options: unselected('Gold', 'Silver')},
    ],
    currentMonthActiveSubFilters: {label: 'TRANSACTIONS', buckets: unselected('1 to 10', 'More than 10')},
  },
  {name: 'Money transfer', sections: [month('LAST MONTH'), month('CURRENT MONTH')]},
  {name: 'Seva Kendra', sections: [month('CURRENT MONTH')], label: ['Branded', 'Has a printer']},
];

/**
 * `own` is spread into the top level of the reply, `legend` into its `informationPopupFilters`.
 * Distributors have `filters: null` along with messages, rather than no `filters` at all.
 */
const byOutletType: Record<string, {own: object; legend: object} | undefined> = {
  MER: {own: {filters}, legend: {Merchants: legendOf('pin')}},
  RET: {
    own: {filters, kpis, kpiFilterSectionMessage: 'Choose an option of the last or the current month.'},
    legend: {Retailers: legendOf('dot')},
  },
  DST: {
    own: {
      filters: null,
      filterNotAvailableDistFilterMsg: 'There are no filters for distributors.',
      filterNotAvailableDistInfoMsg: 'There is no legend for distributors.',
    },
    legend: {Distributors: {all: {description: 'Distributor', imageUrl: icon('depot', '#075EE8')}}},
  },
};

/**
 * An outlet type without an entry, such as 'None', is no error: `own` and `legend` are then
 * undefined and spread nothing. With the village filter 'ALL', such a reply still has the radii,
 * the coverage types and the two village legends.
 */
export function outletConfiguration(outletType: string, villageFilter = 'None') {
  const {own, legend} = byOutletType[outletType] ?? {};
  // Any value but 'None' counts as a choice of villages. Leaving the argument out means 'None'.
  const hasVillages = villageFilter !== 'None';
  return {
    ...own,
    radiusDropDown,
    ...(hasVillages && {
      villageCoverages: {
        defaultType: 'BOTH',
        types: coded({BOTH: 'All', COVERED: 'Covered', UNCOVERED: 'Uncovered'}),
      },
    }),
    informationPopupFilters: {
      ...legend,
      ...(hasVillages && {
        Priority_village: {all: {description: 'P1 or P2 village', imageUrl: icon('village', AMBER)}},
        Other_villages: {all: {description: 'Any other village', imageUrl: icon('village', '#87888A')}},
      }),
    },
  };
}
