import {act, render, screen} from '@testing-library/react-native';
import type {RouteParameters} from '@/trovik/core/navigation/routeTypes';
import {dispatch, store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {codes} from '~sandbox/bank/replies/devices';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {viewingMember} from '~sandbox/roots/scenes/devices';
import {openScreen} from '~sandbox/testing/openScreen';
import {inFront, popup} from '~sandbox/testing/shown';
import {pass, press, settle, type} from '~sandbox/testing/user';
import {CustomPageNavigator} from './CustomPageNavigator';

const FIELD = 'Device IMEI, Device Name';
const RETURNED = {tabValue: 'Returned Devices'} as const;

async function open(params?: RouteParameters['MyDevices'], replies?: Replies) {
  const {requests} = await openScreen('MyDevices', {
    params,
    replies,
    state: {...viewingMember, searchValue: 'old'},
  });
  /** The requests since the last call of this function. */
  const sent = async () => {
    await settle();
    return requests.splice(0).map(({path, body}) => [path.split('/').at(-1), body]);
  };
  return {sent, first: await sent()};
}

const plain = (list: string, pageNumber = 1, more?: object) => [[list, {pageSize: 20, pageNumber, ...more}]];
const search = (status: string, searchKey: string, itemType: string[], action: string[], pageNo = 1) => [
  ['search', {pageSize: 20, pageNo, searchKey, status, filterTypeList: {itemType, action}}],
];

afterEach(() => void jest.useRealTimers());

test('each page, search and change of the tab loads the list once', async () => {
  const {first, sent} = await open();
  expect(first).toEqual(plain('my-devices'));
  await press('Next page');
  expect(await sent()).toEqual(plain('my-devices', 2));

  await type(FIELD, '86');
  await press('Search');
  expect([popup()?.message2, await sent()]).toEqual([
    'Minimum 3 values are required to proceed for search',
    [],
  ]);
  await press('Ok');
  await type(FIELD, '861 ');
  await press('Page 3');
  expect(await sent()).toEqual(search('accepted', '861', [], [], 3));
  await press('Search');
  expect(await sent()).toEqual(search('accepted', '861', [], []));
  await type(FIELD, '');
  expect(await sent()).toEqual(plain('my-devices'));

  await type(FIELD, '861');
  await press('Returned Devices');
  expect([await sent(), store.getState().searchValue]).toEqual([plain('return-devices'), '']);
});

test('only "Filter Now" applies filters; their chips and a change of the tab remove them', async () => {
  const {sent} = await open(RETURNED);
  await type(FIELD, '86');
  await press('Filters');
  await press('Filter Now');
  await screen.findByText('No values selected to filter');
  for (const name of ['Sound Box 4G', 'Sound Box', 'Repair', 'Filter Now']) await press(name);
  expect(await sent()).toEqual(search('returned', '86', ['SB-1', 'SB-4G'], ['refurbished']));

  for (const name of ['Filters', 'Repair', 'Cancel', 'Remove Sound Box']) await press(name);
  expect(await sent()).toEqual(search('returned', '86', ['SB-4G'], ['refurbished']));

  await press('New Devices');
  expect(await sent()).toEqual(plain('my-devices'));
  await press('Filters');
  expect([screen.queryByText('Action Name'), screen.queryByRole('checkbox', {checked: true})]).toEqual([
    null,
    null,
  ]);
});

test.each([
  ['New Devices', 'a reply without a list', undefined, 'No records found'],
  ['Returned Devices', 'a reply without a list', undefined, undefined],
  ['Returned Devices', 'an empty list', {deviceImeiList: [], totalPageCount: 2}, 'No records found'],
] as const)('what the tab "%s" shows after %s', async (tabValue, _, data, message) => {
  await open({tabValue}, {'/my-devices': ok(data), '/return-devices': ok(data)});
  expect({...inFront(), pager: screen.queryByLabelText('Page 1')}).toEqual({
    route: 'MyDevices',
    popup: message,
    pager: null,
  });
});

test.each([
  ['a returned device can be redeployed by a high-level user', true, 'returned', true],
  ['a device in repair cannot be redeployed', true, 'refurbished', false],
  ['a returned device cannot be redeployed by any other user', false, 'returned', false],
])('%s', async (_, highLevelUser, status, isOffered) => {
  await open(RETURNED, {
    '/return-devices': ok({highLevelUser, deviceImeiList: [{deviceImei: '42', status}]}),
  });
  await press('42');
  expect(!!screen.queryByText('REDEPLOY')).toBe(isOffered);
});

test('a tab that is pressed during a load waits for it, and only its own rows are shown', async () => {
  jest.useFakeTimers();
  await open(undefined, {'/my-devices': {...ok({deviceImeiList: []}), delay: 1000}});
  await press('Returned Devices');
  await pass(1200);
  await screen.findByText(codes.returned);
  expect(inFront()).toEqual({route: 'MyDevices'});
});

test("a member's list names the member, and the devices are counted again after a scan", async () => {
  const {first, sent} = await open({fromScreen: 'teamDetails'}, {'/directReoprteeCount': ok({devices: 45})});
  const member = {teamMemberUserNumber: AGENTS.ofRetailersAndMerchants};
  expect(first).toEqual(plain('my-devices', 1, member));
  for (const text of ['Device My Team', 'Venkata Subramanian Iyer (PR)', 'Total Devices 44'])
    screen.getByText(text);

  act(() => dispatch.setFromScreenLoader('Returned Devices'));
  expect(await sent()).toEqual([
    ['directReoprteeCount', {searchedMobileNo: AGENTS.ofRetailersAndMerchants}],
    ...plain('return-devices', 1, member),
  ]);
  screen.getByText('Total Devices 45');

  await type(FIELD, '862');
  await press('Search');
  expect(await sent()).toMatchObject([['search', member]]);
});

test('after a booking the list is loaded even if the count fails', async () => {
  await open({fromScreen: 'teamDetails'}, {'/directReoprteeCount': refuse('Busy')});
  act(() => dispatch.setFromScreenLoader('Returned Devices'));
  await screen.findByText(codes.returned);
});

test.each([
  [1, 1, '1'],
  [3, 3, '1 2 3'],
  [4, 1, '1 2 ... 4'],
  [4, 2, '1 2 3 4'],
  [4, 4, '1 ... 3 4'],
  [10, 3, '1 2 3 4 ... 10'],
  [10, 4, '1 ... 3 4 5 ... 10'],
  [10, 8, '1 ... 7 8 9 10'],
])('of %i pages, page %i offers %s', (total, current, items) => {
  render(<CustomPageNavigator totalPages={total} currentPage={current} onPageChange={jest.fn()} />);
  expect(
    screen
      .getAllByText(/\S/)
      .map(({props}) => props.children)
      .join(' '),
  ).toBe(`< ${items} >`);
  expect(screen.queryAllByRole('button', {disabled: true})).toHaveLength(
    Number(current === 1) + Number(current === total),
  );
});
