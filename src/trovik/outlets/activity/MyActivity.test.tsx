/*
 * Tests the activity screen from its first load to the filter sheet, with sandbox replies and a
 * fake clock that starts at 3 a.m. on 17 January 2026. Opening the screen sends one request
 * without a query; choosing a filter and pressing Done sends requests with dates and a page
 * number. That is why the cases let the first load settle and then look at requests[1]. The rest
 * covers failures, grouping by day, custom dates and closing the sheet without a change.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {OUTLETS} from '~sandbox/bank/numbers';
import {ok, refuse} from '~sandbox/bank/reply';
import type {BankRequest} from '~sandbox/bank/request';
import {openScreen} from '~sandbox/testing/openScreen';
import {layOut} from '~sandbox/testing/scroll';
import {press} from '~sandbox/testing/user';

const ACTIVITIES = '/kpi/user-activity';

// Early in the morning: in India, it is still yesterday by UTC.
beforeEach(() => void jest.useFakeTimers({now: new Date(2026, 0, 17, 3), advanceTimers: true}));
afterEach(() => jest.useRealTimers());

/**
 * Waits until the loader is off, so that a choice made next doesn't overlap with the first load.
 */
const settled = () => waitFor(() => expect(store.getState().toggleLoader).toBe(false));

/**
 * Needs all three presses, because a selection alone loads nothing until Done is pressed.
 */
async function choose(filter: string) {
  await press('Change');
  await press(filter);
  await press('Done');
}

/**
 * The default description has a comma, but the code is not MARKET_VISIT, so the card shows it
 * whole.
 */
const activity = (activityName: string, more: object = {}) => ({
  activityName,
  activityDate: '2026-01-17T13:05:00',
  activityCode: 'RET_ONB',
  basicDescription: 'Done, at last',
  ...more,
});

/** Every page has one entry, which is named after it. */
const paged =
  (totalNumberOfPages: number) =>
  ({query}: BankRequest) =>
    ok({userActivityDetailsList: [activity(`Page ${query.pageNo ?? 'of today'}`)], totalNumberOfPages});

// Three pages are reported, yet reaching the end sends nothing more: the one request stays the one
// with the empty query.
test("today's activities are loaded at once, however many pages the bank reports", async () => {
  const {requests} = await openScreen('MyActivity', {replies: {[ACTIVITIES]: paged(3)}});
  await screen.findByText('17 Jan 2026 to 17 Jan 2026 Details');
  fireEvent(await screen.findByText('Page of today'), 'endReached');
  expect(requests.map(({query}) => query)).toEqual([{}]);
});

// Counted from 17 January: Last Week is seven days including today, Last month is the whole
// calendar month before, and Last 30 Days starts 30 days back, on 18 December, and includes today
// as well.
test.each([
  ['Yesterday', '16-01-2026', '16-01-2026'],
  ['Last Week', '11-01-2026', '17-01-2026'],
  ['Last month', '01-12-2025', '31-12-2025'],
  ['Last 30 Days', '18-12-2025', '17-01-2026'],
])('%s', async (filter, fromDate, toDate) => {
  const {requests} = await openScreen('MyActivity');
  await settled();
  await choose(filter);
  // The first request is the load on opening, the second is the filter's.
  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests[1].query).toEqual({fromDate, toDate, pageNo: '1', pageSize: '200'});
});

test('loads one page after the other, and a failed one again', async () => {
  let isDown = true;
  // Page 2 is refused while isDown is set; all other requests get their page.
  const reply = (request: BankRequest) =>
    isDown && request.query.pageNo === '2' ? refuse('Not now') : paged(2)(request);
  const {requests} = await openScreen('MyActivity', {replies: {[ACTIVITIES]: reply}});
  await settled();
  await layOut(755, 1500);
  await choose('Last Week');
  const first = await screen.findByText('Page 1');
  // Scrolled to its end, as far as a phone's rounding allows.
  await layOut(755, 755.002);
  await screen.findByText('Not now');
  isDown = false;
  // The reported total is 2, and page 3 is still the last one asked for. The third round sends
  // nothing and finds Page 3 where it was.
  for (const page of ['Page 2', 'Page 3', 'Page 3']) {
    fireEvent(first, 'endReached');
    await screen.findByText(page);
  }
  // Page 2 stands here twice, for the refused attempt and its repeat; page 1 is not loaded again.
  expect(requests.map(({query}) => query.pageNo)).toEqual([undefined, '1', '2', '2', '3']);
});

// None of these replies brings entries, so entry A stays, and the header must keep the dates that
// belong to it and not those that were asked for. A 404 without a message of its own gets the
// default text.
test.each([
  ['nothing found', {status: 404, body: {status: 404}}, 'No message available'],
  ['nothing found, with a reason', {status: 404, body: {status: '404', message: 'No visits'}}, 'No visits'],
  ['a 404 that does not say so again', {status: 404, body: {error: 'Not Found'}}, 'No message available'],
  ['a refusal that comes as a 404', {...refuse('Not yours'), status: 404}, 'Not yours'],
  ['a failure', refuse('Not now'), 'Not now'],
])('after %s the header names the days that are shown', async (_, reply, message) => {
  await openScreen('MyActivity', {
    replies: {
      // The first load has no pageNo and succeeds, so there is something on screen when the
      // filter's request gets the reply under test.
      [ACTIVITIES]: request =>
        request.query.pageNo ? reply : ok({userActivityDetailsList: [activity('A')]}),
    },
  });
  await screen.findByText('A');
  await choose('Yesterday');
  await screen.findByText(message);
  expect(screen.getByText('A')).toBeOnTheScreen();
  expect(screen.getByText('17 Jan 2026 to 17 Jan 2026 Details')).toBeOnTheScreen();
});

test('after midnight "Done" loads the new days', async () => {
  const {requests} = await openScreen('MyActivity');
  await settled();
  await choose('Last Week');
  await press('Change');
  // Last Week was chosen on the 17th, but its days are worked out anew on Done: at 00:05 on the
  // 18th they run from the 12th to the 18th.
  jest.setSystemTime(new Date(2026, 0, 18, 0, 5));
  await press('Done');
  await waitFor(() => expect(requests).toHaveLength(3));
  expect(requests[2].query).toMatchObject({fromDate: '12-01-2026', toDate: '18-01-2026'});
  await screen.findByText('12 Jan 2026 to 18 Jan 2026 Details');
});

// The list arrives as an object here and has to count as no entries.
test('an empty record clears the timeline', async () => {
  await openScreen('MyActivity', {replies: {[ACTIVITIES]: ok({userActivityDetailsList: {}})}});
  await screen.findByText('No records found');
});

test('shows each activity under its day and with its time', async () => {
  const visit = {
    activityCode: 'MARKET_VISIT',
    basicDescription: `Gupta Sweets, Karol Bagh, ${OUTLETS.distributor} `,
  };
  // Mixes several notations of a date with a readable day at an unreadable time, a null date and
  // an unreadable one. The first visit ends with an outlet number and a space, the last one with a
  // bare comma.
  const list = [
    activity('First', visit),
    activity('Earlier', {activityDate: '2026-01-16T00:05:00'}),
    activity('In another form', {activityDate: '16-OCT-25 09:15:00'}),
    activity('On the same day', {activityDate: '16/10/2025 09:20'}),
    activity('At no known time', {activityDate: '2026-01-17Tsoon'}),
    activity('On no known day', {activityDate: null}),
    activity('On an unreadable day', {activityDate: 'lately'}),
    activity('Third', {activityCode: 'MARKET_VISIT', basicDescription: 'No number,'}),
  ];
  await openScreen('MyActivity', {replies: {[ACTIVITIES]: ok({userActivityDetailsList: list})}});
  for (const text of ['Gupta Sweets', OUTLETS.distributor, 'No number,', '00:05 AM'])
    await screen.findByText(text);
  expect(screen.queryByText(/NaN/)).toBeNull();
  // First and Third are the two entries that keep the default time of 13:05.
  expect(screen.getAllByText('01:05 PM')).toHaveLength(2);
  // The month is in the phone's language.
  const month = (date: Date) => date.toLocaleDateString(undefined, {month: 'short'});
  for (const day of [17, 16]) screen.getByText(`${day} ${month(new Date(2026, 0))} 2026`);
  // getByText fails on more than one match, so the two October entries must share a single heading
  // although their dates are written differently.
  screen.getByText(`16 ${month(new Date(2025, 9))} 2025`);
});

// Both ends start at 17 January 2026. The first three turns each break a rule, so the header keeps
// that date. In the last one day 31 becomes 30, as November has no 31st, and the range from 30
// November is accepted.
test.each([
  ['From Date', ['Day 20'], 'Start date should be lesser than end date', '17 Jan 2026'],
  ['To Date', ['Day 18'], 'End date should not exceeds current date', '17 Jan 2026'],
  ['From Date', ['Year 2025'], 'Date range selected cannot be more than 3 months', '17 Jan 2026'],
  ['From Date', ['Day 31', 'Month Nov', 'Year 2025'], '30-11-2025', '30 Nov 2025'],
])('%s: turned to %s', async (field, turns, seen, from) => {
  await openScreen('MyActivity');
  await settled();
  await press('Change');
  await press('Custom Date');
  await press(new RegExp(field));
  for (const turn of turns) await press(turn);
  await press('Ok');
  await screen.findByText(seen);
  expect(screen.getByText(`${from} to 17 Jan 2026 Details`)).toBeOnTheScreen();
});

test('loads the dates that the fields show, even if others were refused before', async () => {
  const {requests} = await openScreen('MyActivity');
  await settled();
  await press('Change');
  await press('Custom Date');
  const turn = async (field: RegExp, ...presses: string[]) => {
    for (const name of [field, ...presses]) await press(name);
  };
  // A range of a year is refused. The first Ok confirms the wheel, the second closes the message.
  await turn(/From Date/, 'Year 2025', 'Ok', 'Ok');
  // 5 January lies before the start, which is still the 17th because the turn before was refused,
  // so this one is refused too.
  await turn(/To Date/, 'Day 5', 'Ok', 'Ok');
  await turn(/From Date/, 'Year 2026', 'Day 2', 'Ok');
  screen.getByText('02-01-2026');
  // Slashes mark an end that still has the date from the sheet's opening.
  screen.getByText('17/01/2026');
  await press('Done');
  await waitFor(() =>
    expect(requests[1].query).toMatchObject({fromDate: '02-01-2026', toDate: '17-01-2026'}),
  );
});

// The header follows a selection at once, without Done, and Close has to bring back the range from
// before.
test('the cross undoes a choice', async () => {
  await openScreen('MyActivity');
  await settled();
  await press('Change');
  await press('Yesterday');
  await screen.findByText('16 Jan 2026 to 16 Jan 2026 Details');
  await press('Close');
  await screen.findByText('17 Jan 2026 to 17 Jan 2026 Details');
});
