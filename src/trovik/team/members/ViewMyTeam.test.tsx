/*
 * Plays the team list and a member's details through the rendered app, with the sandbox answering
 * the requests. `open` starts on the own team of `HUB_HEAD` and returns a function that lists what
 * was sent to a path. Replies given to it replace the sandbox's for single paths. Because the
 * clock is fake, each `rest` is needed to let replies and transitions happen.
 */
import {screen} from '@testing-library/react-native';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {MEMBERS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {HUB_HEAD} from '~sandbox/roots/scenes/team';
import {leaveScreen, openScreen} from '~sandbox/testing/openScreen';
import {sentIn} from '~sandbox/testing/requests';
import {shownRoute} from '~sandbox/testing/shown';
import {press, pressBack, pressEach, pressTwice, rest, type} from '~sandbox/testing/user';

/**
 * These are matched against request paths, so their spelling has to stay as it is.
 */
const FIGURES = '/search-user-performace';
const COUNTS = '/directReoprteeCount';
const RAHUL = MEMBERS.rahul;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open(replies?: Replies) {
  const session = await openScreen('viewmyteam', {mobileNo: HUB_HEAD, params: {isroot: true}, replies});
  await rest(200);
  return sentIn(session);
}

/**
 * "Search" names both the tab and the button, so the first press says which one it means.
 */
async function search(number: string) {
  await press('Search', 0);
  await type('Mobile number', number);
  await press('Search');
  await rest(200);
}

async function openRahul() {
  await search(RAHUL);
  await press('View more of Rahul Joshi');
  await rest(300);
}

// The cases follow the checks in order. Nothing and the letter fail the digits check; the number
// with a space passes it, but has nine digits without the space; the stranger's number passes both
// and gets a reply without a member.
test.each([
  ['nothing', 'Please enter the mobile number', ''],
  ['a number with a letter', 'Please enter the mobile number', '90000x0205'],
  ['a number with a space', 'Please enter a valid mobile number', '90000 0205'],
  ['a stranger', 'Nobody in your team has this number.', '9111111111'],
])('a search for %s says: %s', async (_, message, number) => {
  await open();
  await search(number);
  expect(screen.getByText(message)).toBeOnTheScreen();
});

// Opening Amit and visiting the search tab must not change whose team is paged: that is still
// Rahul's, whose list was loaded last.
test("paging stays in a member's team, whoever is opened or searched in between", async () => {
  const asked = await open();
  await press('Page 2');
  await screen.findByText('Lalit Singh');
  await openRahul();
  await press('Team Members: 22');
  await rest(300);
  expect(screen.getByLabelText('Page 1')).toBeSelected();

  await press('View more of Amit Kumar');
  await rest(300);
  await pressBack();
  await pressEach('Search', 'All', 'Page 3');
  await screen.findByText('Lalit Kumari');
  // The request counts pages from 0, so page 3 is asked for as "2".
  expect(asked('/searchTeamDetails').at(-1)).toMatchObject({
    headers: {pagenumber: '2'},
    body: {searchedMobileNo: RAHUL},
  });
  expect(screen.getByLabelText('Page 3')).toBeSelected();
  // The own team was asked for twice, for its first page and for page 2; everything later
  // concerned Rahul's.
  expect(asked('/fetch/teamDetails').map(({body}) => body)).toEqual([{key: 'NODATA'}, {key: 'NODATA'}]);
});

test("a member's figures are grouped by category, and the day log and the devices open", async () => {
  const row = (baseKpiCategoryName: string, displayKpiName: string, isSelf?: string) => ({
    baseKpiCategoryName,
    displayKpiName,
    isSelf,
  });
  // The rows of KPI A are split by one of KPI B, which shows that they are gathered and that the
  // categories keep the order of their first appearance.
  const asked = await open({
    [FIGURES]: ok({
      userPerformaceFetchDTOList: [
        row('KPI A', 'KPI 1'),
        row('KPI B', 'KPI 2'),
        row('KPI A', 'KPI 3', 'true'),
      ],
    }),
  });
  await openRahul();
  // An assertion in itself, since the query throws if no element has this label.
  screen.getByLabelText(new RegExp(`^Mobile No\\.? ${RAHUL}, Circle .*, Role `));
  // The word boundary after one character lets "KPI A" and "KPI 1" through, but keeps out "KPI
  // Name" and "KPI Description".
  const texts = screen.getAllByText(/^KPI \w\b/).map(({props}) => props.children);
  expect(texts).toEqual(['KPI A', 'KPI 1', 'KPI 3 (S)', 'KPI B', 'KPI 2']);

  await press('View Attendance Report');
  await rest(300);
  // The header names the signed-in user, the body the member whose log is wanted.
  expect(asked('/attendanceview').at(-1)).toMatchObject({
    headers: {jwt_payload: JSON.stringify({mobileno: HUB_HEAD})},
    body: {teamMemMobileNo: RAHUL},
  });
  await pressBack();
  await press(/^Devices/);
  await rest(300);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MyDevices',
    params: {fromScreen: 'teamDetails'},
  });
});

// In the first case Meera's counts are already in the store when Pooja is opened; in the second
// they arrive while Pooja is on the screen.
test.each([
  ['have come', 0],
  ['come late', 3000],
])("a member's counts that %s are not shown for the next member", async (_, delay) => {
  await open({
    // Refusing Pooja's figures also prevents the request for her counts, so a 7 or a 9 on her
    // screen could come only from Meera.
    [FIGURES]: ({body}) => (body.searchedMobileNo === MEMBERS.meera ? ok() : refuse('Not now')),
    [COUNTS]: {...ok({totalReporteeCount: 7, devices: 9}), delay},
  });
  await press('View more of Meera Nair');
  await rest(300);
  await leaveScreen();
  await press('View more of Pooja Bansal');
  await rest(4000);
  expect(screen.getByText('No Records Found')).toBeOnTheScreen();
  expect(screen.getByLabelText('Devices: 0')).toBeOnTheScreen();
  expect(screen.queryByText('Team Members')).toBeNull();
});

test('a deactivation waits for its turn, and is sent once, with the number that was confirmed', async () => {
  // The slow counts hold the deactivation back long enough to leave Meera and open Pooja before it
  // is sent.
  const asked = await open({[COUNTS]: {...ok(), delay: 3000}});
  await press('View more of Meera Nair');
  await rest(300);
  await pressEach('Deactivate', 'No', 'Deactivate');
  await pressTwice('Yes');
  await leaveScreen();
  await press('View more of Pooja Bansal');
  await rest(7000);
  // One request in spite of two presses, and with Meera's number although Pooja is open.
  expect(asked('/deactivateUser').map(({body}) => body)).toEqual([{searchedMobileNo: MEMBERS.meera}]);

  await press('Ok');
  await rest(300);
  expect(shownRoute()).toBe('viewmyteam');
  expect(screen.queryByText('Meera Nair')).toBeNull();
});

test('after a deactivation the search result is gone, even if the list cannot be loaded anew', async () => {
  // The first load finds 0 here and succeeds; each later one is refused.
  let loads = 0;
  await open({
    '/fetch/teamDetails': () =>
      loads++ ? refuse('Not now') : ok({teamDetailsDtoList: [{userName: 'Meera'}]}),
  });
  await openRahul();
  await pressEach('Deactivate', 'Yes', 'Ok');
  await rest(300);
  // 0 is the tab with the whole team.
  expect(store.getState().teamSection.selected).toBe(0);
  expect(screen.getByText('Meera')).toBeOnTheScreen();
  expect(screen.queryByText('Rahul Joshi')).toBeNull();
});

test('a member who is neither active nor in transition cannot be deactivated', async () => {
  await open();
  await press('View more of सुरेश कुमार यादव');
  expect(await screen.findByRole('button', {name: 'Deactivate'})).toBeDisabled();
});
