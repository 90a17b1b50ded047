import {screen} from '@testing-library/react-native';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {dragAtEnd, layOut, reachEnd, rowCount} from '~sandbox/testing/scroll';
import {pass, press, settle} from '~sandbox/testing/user';

const INVENTORY = '/inventory/accepted';
const PEOPLE = '/inventory-details';

async function openRole(role: RegExp, replies?: Replies) {
  const {requests} = await openScreen('MyTeamDevices', {replies});
  await press(role);
  await settle();
  return () => requests.slice(1).map(({body}) => Object.values(body).join());
}

afterEach(() => void jest.useRealTimers());

test("counts the lead's own devices with the team's, and sends no other header than the token", async () => {
  const {requests} = await openScreen('MyTeamDevices');
  await screen.findByLabelText('Inventory Devices 310');
  expect(screen.getAllByRole('button', {name: /View more/})[0]).toHaveTextContent(/^130\/310Team Leader/);
  screen.getByText('20/310');
  expect(Object.keys(requests[0].headers).sort()).toEqual(['accept', 'content-type', 'x-access-token']);
});

test('starts with the activated devices if the bank says so; a missing count is 0', async () => {
  const sent = await openRole(/3\/7/, {
    [INVENTORY]: ok({
      selectedTab: 'Activated Devices',
      deviceInventory: {selfDevicesCount: 5},
      deviceActivated: {totalDevicesCount: 7, viewedByUsers: [{role: 'Promoter', deviceCount: 3}]},
    }),
  });
  expect(sent()).toEqual(['activated,Promoter,1,10']);
  await press('Back');
  await press('Inventory Devices 5');
  screen.getByText('5/5');
  expect(screen.queryByText('devices inventory view by age')).toBeNull();
});

test("lists a role's people page by page, and the lead without a request", async () => {
  const sent = await openRole(/Promoter/);
  expect(screen.getAllByRole('tab', {name: /\d$/})[0]).toHaveTextContent('Promoter150');
  // Ten people fit on a usual phone.
  await layOut(796, 804);
  expect(rowCount()).toBe(20);
  for (let times = 0; times < 2; times++) await reachEnd();
  expect(rowCount()).toBe(25);
  await press(/^Team Leader/);
  await screen.findByText('Asha Verma (TL)');
  screen.getByText('130 Devices');
  expect(sent()).toEqual([1, 2, 3].map(page => `accepted,Promoter,${page},10`));
});

test('a page that failed changes nothing, and a scroll loads it again', async () => {
  const page = ok({selectedTabData: [{name: 'Ravi'}], pageSize: 25, totalPageCount: 2});
  const replies = [page, refuse('Busy'), page];
  const sent = await openRole(/Promoter/, {[PEOPLE]: () => replies.shift() ?? ok()});
  await reachEnd();
  await reachEnd();
  expect(sent()).toHaveLength(2);
  await dragAtEnd();
  expect([sent().slice(1), rowCount()]).toEqual([['accepted,Promoter,2,25', 'accepted,Promoter,2,25'], 2]);
});

test('a late reply for a role that is no longer selected is ignored', async () => {
  jest.useFakeTimers();
  await openRole(/Promoter/, {[PEOPLE]: {...ok({selectedTabData: [{name: 'Ravi'}]}), delay: 1000}});
  await press(/^Team Leader/);
  await pass(1200);
  expect([rowCount(), screen.queryByText(/Ravi/)]).toEqual([1, null]);
});
