import {act, screen} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {ok, type Replies} from '~sandbox/bank/reply';
import type {Session} from '~sandbox/bank/session';
import {answer} from '~sandbox/host/answers';
import {openedLinks} from '~sandbox/testing/hostCalls';
import {hasControl, lastBody, openMap} from '~sandbox/testing/marketView';
import {sentTo} from '~sandbox/testing/requests';
import {inFront, popup} from '~sandbox/testing/shown';
import {pass, tap, type} from '~sandbox/testing/user';

beforeEach(() => void jest.useFakeTimers());

async function openList(choices: string[] = [], replies: Replies = {}) {
  replies['/map'] = ok({});
  const bank = await openMap(choices, {replies});
  await tap('OUTLET LIST');
  return bank;
}

const pagesAsked = (bank: Session) => sentTo(bank, '/list').map(({body}) => body.pageNumber);
const refreshControl = () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props;
const pull = () => act(() => refreshControl()?.onRefresh());

/** The second of the merchants around the agent. */
const SECOND = '9100000002';

async function search(number: string) {
  await tap('Search');
  await type('Enter outlet number', number);
  await tap('Search');
}

test('every request but the search carries the applied filters', async () => {
  const bank = await openList();
  await tap('Filter', 'Active', 'APPLY', 'Page 2');
  pull();
  await pass(2200);
  await search(SECOND);
  screen.getByText(SECOND);
  await tap('Close search');
  expect(sentTo(bank, '/list').map(({body}) => body)).toMatchObject([
    {pageNumber: 1, filters: null, searchText: null},
    {pageNumber: 1, filters: ['ACTIVE'], searchText: null},
    {pageNumber: 2, filters: ['ACTIVE'], searchText: null},
    {pageNumber: 2, filters: ['ACTIVE'], searchText: null},
    {pageNumber: 1, filters: null, searchText: SECOND},
    {pageNumber: 1, filters: ['ACTIVE'], searchText: null},
  ]);
});

test('merchant pages above 4 are reached; if a smaller radius has fewer pages, the first is shown', async () => {
  const bank = await openList();
  await tap('Page 4', 'Next page', 'Next page', 'MAP VIEW', 'Filter', '1 km', 'APPLY', 'OUTLET LIST');
  expect([pagesAsked(bank), popup()]).toEqual([[1, 4, 5, 6, 6, 1], undefined]);
  screen.getByText('Gupta Sweets 1');
});

test('the retailers have a pager of their own, and APPLY keeps its page', async () => {
  const bank = await openList(['Retailers']);
  await tap('Page 4', 'Next page');
  expect(screen.getAllByRole('button', {name: /^Page/}).map(({props}) => props.accessibilityLabel)).toEqual([
    'Page 3',
    'Page 4',
    'Page 5',
    'Page 6',
  ]);
  await tap('Filter', 'APPLY');
  expect(pagesAsked(bank)).toEqual([1, 4, 5, 5]);
  expect(sentTo(bank, '/list')[3].headers).toMatchObject({pagenumber: '5', isbackwardcompatible: 'true'});
});

test.each([
  ['nothing', 'Please enter a outlet number', ''],
  ['a number that is too short', 'Please enter a valid outlet number', '910000000'],
  ['a number that begins with 5', 'Please enter a valid outlet number', '5100000001'],
  ['a number without an outlet', 'No records found', '9100009000'],
])('a search for %s ends in "%s"', async (_, message, number) => {
  await openList();
  await search(number);
  expect(inFront()).toEqual({route: 'ListWithOutlets', popup: message});
});

test('a refresh loads what is chosen when it fires, and nothing after the list was left', async () => {
  const bank = await openList();
  pull();
  await tap(/^Select Outlet/, 'Distributors');
  await pass(2000);
  expect(sentTo(bank, '/list').map(({body}) => body.targetActorType)).toEqual(['MER', 'DST', 'DST']);
  pull();
  await tap('Back');
  await pass(3000);
  expect(sentTo(bank, '/list')).toHaveLength(3);
});

test('a request that cannot be built ends the refresh with a message', async () => {
  await openList();
  answer('kestrova.gcmEncrypt', null);
  pull();
  await pass(2200);
  expect({...inFront(), isRefreshing: refreshControl()?.refreshing}).toEqual({
    route: 'ListWithOutlets',
    popup: 'Technical error, please try again later.',
    isRefreshing: false,
  });
});

test('a late page of merchants is not shown as retailers', async () => {
  const replies: Replies = {};
  await openList([], replies);
  replies['/merchants/list'] = {...ok({actors: [{natlId: '1', outletName: 'Late'}]}), delay: 5000};
  await tap('Page 2', /^Select Outlet/, 'Retailers');
  await pass(6000);
  screen.getByText('Verma Bank Mitra 1');
});

test("the list sends the map's KPI until its own KPI has an option", async () => {
  const bank = await openMap(['Retailers']);
  await tap('Filter', 'LAST MONTH: Active', 'APPLY', 'OUTLET LIST', 'Filter', 'Money transfer', 'APPLY');
  expect(lastBody(bank, '/list').kpiFilters).toEqual(lastBody(bank, '/map').kpiFilters);
});

test.each([
  [0, 'apart'],
  [999, '999m apart'],
  [1250, '1.3km apart'],
])('a card at %d m reads "%s"', async (distance, text) => {
  await openList([], {'/merchants/list': ok({actors: [{natlId: '1', distance}]})});
  screen.getByText(text);
});

test('an outlet without number and place opens no link, neither on its card nor on its sheet', async () => {
  await openList(['Distributors'], {'/retailer/list': ok({actors: [{outletName: 'Bare'}], totalPage: 1})});
  await tap('Call Bare', 'Directions to Bare', 'Bare');
  expect(hasControl('shop details')).toBe(true);
  await tap('Call Bare', 'Directions to Bare');
  expect(openedLinks()).toEqual([]);
});
