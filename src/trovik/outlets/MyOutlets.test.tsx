import {act, render, screen, waitFor} from '@testing-library/react-native';
import {AppTrovik} from '@/trovik/AppTrovik';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {initialState} from '@/trovik/core/state/state';
import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {shownRoute} from '~sandbox/testing/shown';
import {pass, press, settle, submit, type} from '~sandbox/testing/user';

const OUTLETS = '/details/promoter/outlets';
const SEARCH = '/details/promoter/searchOutlet';

const FIELD = 'Outlet name or number';

const CORNER_SHOP = '9000000777';

const outlet = (outletName: string, outletType: string) => ({
  outletName,
  outletType,
  outletNumber: CORNER_SHOP,
});

test('starts again on the first page, and turns the pages', async () => {
  const {requests} = await openScreen('MyOutlets', {
    state: {outletSection: {...initialState.outletSection, selected: 1, search: true, name: 'former search'}},
  });
  await screen.findByText('Sharma General Store');
  await press('Page 3');
  await screen.findByText('Sharma General Store 6');
  expect(requests.map(({headers}) => headers.pagenumber)).toEqual(['0', '2']);
  // One is in the pager, one in the first row: each page counts its rows from 1.
  expect(screen.getAllByText('1')).toHaveLength(2);
  await press('Search', 0);
  expect(screen.getByLabelText(FIELD)).toHaveProp('value', '');
});

test('says that there is nothing to show, but not while the loader is on', async () => {
  await openScreen('MyOutlets', {replies: {[OUTLETS]: ok({outletList: []})}});
  await settle();
  await screen.findByText('Nothing to show');
  await act(async () => void underLoader(() => new Promise(() => {})));
  expect(screen.queryByText('Nothing to show', {includeHiddenElements: true})).toBeNull();
});

test('keeps the rows if the next page has none', async () => {
  await openScreen('MyOutlets', {
    replies: {
      [OUTLETS]: ({headers}) =>
        headers.pagenumber === '0'
          ? ok({outletList: [outlet('Only one', 'RET')], totalPageCount: 2})
          : ok({}),
    },
  });
  await screen.findByText('Only one');
  await press('Page 2');
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  expect(screen.getByText('Only one')).toBeOnTheScreen();
  expect(screen.getByLabelText('Page 1')).toBeSelected();
});

test('the button of an outlet without a name has a label without one', async () => {
  await openScreen('MyOutlets', {replies: {[OUTLETS]: ok({outletList: [{outletType: 'RET'}]})}});
  await screen.findByLabelText('View more');
});

test('mounts only what is seen of ten thousand outlets', async () => {
  await openScreen('MyOutlets', {mobileNo: AGENTS.ofRetailersAndMerchants});
  await screen.findByText('Sharma General Store');
  expect(store.getState().outletSection.outletData).toHaveLength(10_000);
  expect(screen.getAllByRole('button', {name: /^View more of/}).length).toBeLessThan(30);
});

test.each([
  ['nothing', '', 'Please enter outlet name or number', 0],
  ["another agent's outlet", 'blocked', 'This outlet is not mapped to you.', 1],
  ['a part of a name, with a blank behind it', 'sweets ', 'Gupta Sweets', 1],
])('searches for %s', async (_, name, seen, requestCount) => {
  const session = await openScreen('MyOutlets');
  await screen.findByText('Sharma General Store');
  await press('Search', 0);
  await type(FIELD, name);
  await submit(FIELD);
  await screen.findByText(seen);
  expect(session.requests.filter(({path}) => path.endsWith(SEARCH))).toHaveLength(requestCount);
});

test('after a search that fails, the former result is gone', async () => {
  await openScreen('MyOutlets');
  await press('Search', 0);
  for (const [name, seen] of [
    ['gupta', 'Gupta Sweets 2'],
    ['blocked', 'This outlet is not mapped to you.'],
  ]) {
    await type(FIELD, name);
    await press('Search');
    await screen.findByText(seen);
  }
  expect(screen.queryByText('Gupta Sweets 2')).toBeNull();
});

test.each([
  ['RET', 'Promoter Hierarchy', {retailerMsisdn: CORNER_SHOP}],
  ['MER', 'Merchant Name', {merchantNatlId: CORNER_SHOP}],
  ['DST', 'Distance', {outletNo: CORNER_SHOP, isOutletDetails: true}],
])('opens an outlet of type %s', async (outletType, seen, body) => {
  const {requests} = await openScreen('MyOutlets', {
    replies: {[OUTLETS]: ok({outletList: [outlet('Corner Shop', outletType)], totalPageCount: 1})},
  });
  await press('View more of Corner Shop');
  await screen.findByText(seen);
  expect(requests[1].body).toMatchObject(body);
});

test('stays on the list when the bank has no details', async () => {
  await openScreen('MyOutlets', {
    replies: {
      [OUTLETS]: ok({outletList: [outlet('Corner Shop', 'DST')], totalPageCount: 1}),
      [SEARCH]: ok({outletDetails: []}),
    },
  });
  await press('View more of Corner Shop');
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  expect(shownRoute()).toBe('MyOutlets');
});

test.each([
  ['MER', '/merchant-profile-enc'],
  ['RET', '/retailer/details'],
])(
  'an outlet (%s) that is found after the host has closed the app opens nothing in the next opening',
  async (type, path) => {
    await openScreen('MyOutlets', {
      replies: {
        [OUTLETS]: ok({outletList: [outlet('Corner Shop', type)], totalPageCount: 1}),
        [path]: {...ok({}), delay: 200},
      },
    });
    await press('View more of Corner Shop');
    screen.unmount();
    render(<AppTrovik />);
    await pass(300);
    expect(shownRoute()).toBe('Dashboard');
  },
);
