// The map and its lists keep the same filters, whichever way the agent goes back.

import {screen} from '@testing-library/react-native';
import {outletConfiguration} from '~sandbox/bank/market/configurations';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {lastBody, openMap} from '~sandbox/testing/marketView';
import {sentTo} from '~sandbox/testing/requests';
import {isLoaderOn} from '~sandbox/testing/shown';
import {pass, tap} from '~sandbox/testing/user';

beforeEach(() => void jest.useFakeTimers());

const filter = (...presses: string[]) => ['Filter', ...presses, 'APPLY'];
const toRetailers = [/^Select Outlet/, 'Retailers'];
const dormant = 'No transaction in 30 days';
const sevaKendra = {name: 'Seva Kendra', sections: [], label: ['Branded']};
const transfers = {name: 'Money transfer', sections: [{label: 'LAST MONTH', options: [{label: 'Active'}]}]};

interface Case {
  first?: string[];
  onMap?: string[];
  inList?: (string | RegExp)[];
  /** What the last list request and the one map request after it both contain. */
  both: object;
}

const cases: Record<string, Case> = {
  "the map's radius and filters": {
    onMap: filter('5 km', 'Active'),
    both: {radius: 5000, filters: ['ACTIVE']},
  },
  "the list's radius and filters": {
    onMap: filter('Active'),
    inList: filter('1 km', 'Active', 'Inactive'),
    both: {radius: 1000, filters: ['INACTIVE']},
  },
  'another outlet type with its filters and KPI': {
    inList: [...toRetailers, ...filter('5 km', dormant, 'Money transfer', 'LAST MONTH: Active')],
    both: {
      targetActorType: 'RET',
      radius: 5000,
      marketViewRetailerFilters: ['DORMANT'],
      kpiFilters: transfers,
    },
  },
  "the map's KPI with its boxes": {
    first: ['Retailers'],
    onMap: filter('Seva Kendra', 'Branded'),
    both: {kpiFilters: sevaKendra},
  },
  "the list's KPI with its boxes": {
    first: ['Retailers'],
    inList: filter('Seva Kendra', 'Branded'),
    both: {kpiFilters: sevaKendra},
  },
  'a KPI deselected on the map': {
    first: ['Retailers'],
    onMap: filter('Cash withdrawal'),
    both: {kpiFilters: null},
  },
  'a KPI deselected in the list': {
    first: ['Retailers'],
    onMap: filter('LAST MONTH: Active'),
    inList: filter('Cash withdrawal'),
    both: {kpiFilters: null},
  },
  'a type without filters': {
    onMap: filter('Active'),
    inList: [/^Select Outlet/, 'Distributors'],
    both: {targetActorType: 'DST', marketViewRetailerFilters: null},
  },
};

describe.each(['MAP VIEW', 'Back'])('by %s', back => {
  test.each(Object.entries(cases))('%s', async (_, {first, onMap = [], inList = [], both}) => {
    const bank = await openMap(first);
    await tap(...onMap, 'OUTLET LIST', ...inList);
    expect(lastBody(bank, '/list')).toMatchObject(both);
    bank.requests.length = 0;
    await tap(back);
    expect(sentTo(bank, '/map').map(({body}) => body)).toMatchObject([both]);
  });
});

test("a list that is left before its KPIs have come doesn't change the map's KPI", async () => {
  const replies: Replies = {};
  const bank = await openMap(['Retailers'], {replies});
  await tap(...filter('Seva Kendra', 'Branded'));
  replies['/retailer/config'] = {...ok(outletConfiguration('RET')), delay: 5000};
  await tap('OUTLET LIST', 'Back');
  await pass(6000);
  expect({
    kpiOfMap: lastBody(bank, '/map').kpiFilters,
    askedByList: sentTo(bank, '/list'),
    isLoading: isLoaderOn(),
  }).toEqual({kpiOfMap: sevaKendra, askedByList: [], isLoading: false});
});

test.each(['/retailer/config', '/retailer/map'])("a list's filters survive a failure of %s", async path => {
  const replies: Replies = {};
  const bank = await openMap([], {replies});
  await tap('OUTLET LIST', ...toRetailers, ...filter(dormant));
  replies[path] = refuse('No');
  await tap('Back', 'Ok');
  delete replies[path];
  await tap('OUTLET LIST', ...filter('5 km'), 'Back');
  expect(lastBody(bank, '/map')).toMatchObject({
    targetActorType: 'RET',
    radius: 5000,
    marketViewRetailerFilters: ['DORMANT'],
  });
});

test('a list that got no filter rows from the map loads its own', async () => {
  const replies: Replies = {'/retailer/config': refuse('No')};
  const bank = await openMap([], {replies});
  await tap(...toRetailers, 'Ok');
  delete replies['/retailer/config'];
  await tap('OUTLET LIST', ...filter(dormant));
  expect(lastBody(bank, '/list').marketViewRetailerFilters).toEqual(['DORMANT']);
});

test('villages chosen in their list are loaded on the map, with their legend', async () => {
  const bank = await openMap();
  await tap('VILLAGE LIST', 'Ok', /^Select Villages/, 'All Villages');
  bank.requests.length = 0;
  await tap('MAP VIEW', 'Legend');
  expect(sentTo(bank, '/map').map(({body}) => body.villageSelection)).toEqual(['ALL']);
  screen.getByText('Priority village');
});
