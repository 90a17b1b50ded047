import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {sampleOrders} from '~sandbox/bank/replies/devices';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {configured} from '~sandbox/roots/scenes/devices';
import {eventsLogged} from '~sandbox/testing/hostCalls';
import {openScreen} from '~sandbox/testing/openScreen';
import {dragAtEnd, reachEnd, rowCount} from '~sandbox/testing/scroll';
import {popup} from '~sandbox/testing/shown';
import {press, settle} from '~sandbox/testing/user';

const LIST = '/orders/details';

async function open(replies?: Replies, state = configured) {
  const {requests} = await openScreen('MyOrders', {state, replies});
  await settle();
  return {requests, pages: () => requests.map(({body}) => body.page)};
}

test('loads each page up to the last', async () => {
  const {requests} = await open();
  for (let times = 0; times < 3; times++) await reachEnd();
  expect(requests.map(({body}) => body)).toEqual([1, 2, 3].map(page => ({pageSize: 20, page})));
  expect(rowCount()).toBe(45);
});

test('only a scroll loads a failed page again', async () => {
  const page = ok({orderList: sampleOrders(2), totalPageCount: '2'});
  const replies = [page, refuse('Busy'), page];
  const {pages} = await open({[LIST]: () => replies.shift() ?? ok()});
  await reachEnd();
  expect([popup()?.message2, screen.queryByLabelText('Loading')]).toEqual(['Busy', null]);
  await reachEnd();
  expect(pages()).toEqual([1, 2]);
  await dragAtEnd();
  expect([pages(), rowCount()]).toEqual([[1, 2, 2], 4]);
});

test('a failed first page can be loaded again', async () => {
  const replies = [refuse('Busy')];
  const {pages} = await open({[LIST]: () => replies.shift() ?? ok({orderList: sampleOrders(2)})});
  await dragAtEnd();
  expect([pages(), rowCount()]).toEqual([[1, 1], 2]);
});

test.each([
  ['a reply without a list', undefined],
  ['an empty list', {orderList: [], totalPageCount: 3}],
])('says that there are no records after %s', async (_, data) => {
  const {pages} = await open({[LIST]: ok(data)});
  await reachEnd();
  expect([popup()?.message2, pages()]).toEqual(['No records found', [1]]);
});

test('one order at a time shows its delivery, which is loaded at each opening', async () => {
  const {requests} = await open();
  await press(/ORD5001/);
  await screen.findByText('Accept Order');
  await press(/ORD5003/);
  await screen.findByText('7741500320');
  expect(screen.getByText('-')).toBeTruthy();
  expect(screen.queryByText('Accept Order')).toBeNull();
  await press(/ORD5003/);
  expect(screen.queryByText('AWB Number')).toBeNull();
  expect(requests).toHaveLength(3);
  expect(requests[2]).toMatchObject({
    method: 'GET',
    headers: {authorization: expect.stringMatching(/^Basic /), latitude: expect.stringMatching(/\.\d{6}$/)},
  });
});

test("an order's id is encoded in the address", async () => {
  await open({[LIST]: ok({orderList: [{order_id: 'A/1?x'}]})});
  const fetch = jest.spyOn(globalThis, 'fetch');
  await press(/Order ID/);
  await settle();
  expect(String(fetch.mock.calls[0][0])).toMatch(/orders\/id\/A%2F1%3Fx$/);
});

test("if the request for the details can't be built, the technical error is shown", async () => {
  await open();
  answer('kestrova.getPromoterKeys', () => {
    throw new Error('No keys');
  });
  await press(/ORD5001/);
  await screen.findByText('Technical error, please try again later.');
  expect([store.getState().toggleLoader, screen.queryByText('AWB Number')]).toEqual([false, null]);
});

async function openReasons(rejectReasons?: string) {
  await open(undefined, {fetchDeviceManagementConfigData: {metaDataList: [{rejectReasons}]}});
  await press(/ORD5001/);
  await press('Reject Order');
}

test('the first reason counts as "faulty", whatever it says', async () => {
  await openReasons('Wet,torn, Other');
  await press('Other');
  await press('Wet,torn');
  const events = eventsLogged();
  expect(events.slice(-4)).toEqual([
    'TVK_C_DM_REJECT_ORDER_FAULTY_BTN',
    'TVK_C_DM_REJECT_ORDER_OTHER_BTN',
    'REJECTION_REASON_SELECTED',
    'TVK_C_DM_REJECT_ORDER_FAULTY_BTN',
  ]);
});

test('without reasons the sheet offers no rejection', async () => {
  await openReasons();
  await screen.findByText('No records found');
  expect(screen.getAllByText('Reject Order')).toHaveLength(1);
});
