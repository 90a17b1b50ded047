/*
 * Drives the two task screens through the sandbox bank, by what the user sees and presses, and
 * then checks the screen, the requests sent and the route reached. `openScreen` can replace
 * replies, the starting state and the route's parameters, which is how the failures and odd tasks
 * are set up.
 */
import {screen} from '@testing-library/react-native';
import {ok, refuse} from '~sandbox/bank/reply';
import {calls} from '~sandbox/host/answers';
import {openScreen} from '~sandbox/testing/openScreen';
import {shownRoute} from '~sandbox/testing/shown';
import {press, pressEach, pressTwice, rest} from '~sandbox/testing/user';

// Months in `Date` count from 0, so this is 17 January 2025. The month sheet depends on it:
// November and December are on offer, but in the year before.
beforeEach(() => jest.useFakeTimers({now: new Date(2025, 0, 17)}));
// Gives the real clock back, so the fixed date doesn't outlast a test.
afterEach(() => jest.useRealTimers());

/**
 * Has a total but no count for each status, so "All" shows 8 and "Pending" 0.
 */
const category = {taskCategory: 'Visits', taskCategoryKey: 'RET_VISIT', taskCategoryType: 1, totalCount: 8};

test("a month of last year shows its completed tasks, which open a map and a retailer's profile", async () => {
  const {requests} = await openScreen('TaskManagementList');
  await screen.findByText('All (12)');
  await pressEach('Choose month', 'Previous year');
  // October 2024 is three months before January 2025, one more than the sheet offers.
  expect(screen.getByRole('radio', {name: 'Oct'})).toBeDisabled();
  await press('Dec');
  await screen.findByText('December 2024');
  await pressEach('Completed (3)', /^Retailer visits/);
  await screen.findByText('Completed Tasks (2)');
  expect(requests.at(-1)?.body).toEqual({
    selectedMonth: '2024-12',
    taskCategory: 'RET_VISIT',
    taskStatus: 'completed',
  });
  // The list is asked for without the user's position.
  expect(requests.at(-1)?.headers).not.toHaveProperty('latitude');

  await press(/^View on map: A1/);
  expect(calls).toContainEqual(
    expect.objectContaining({args: [expect.stringMatching(/^geo:0,0\?q=28\.66/)]}),
  );
  // Two quick presses must lead to one request for the retailer and one profile.
  await pressTwice(/^A1/);
  await rest(300);
  expect(shownRoute()).toBe('RetailerProfileDetails');
  expect(requests.filter(({path}) => path.endsWith('/retailer/details'))).toHaveLength(1);
});

test('if a month fails to load, the former one stays, with its name, counts and tasks', async () => {
  // January alone succeeds, so choosing November is refused while January is on screen.
  const {requests} = await openScreen('TaskManagementList', {
    replies: {
      '/tasksDashboard': ({body}) =>
        body.selectedMonth === '2025-01'
          ? ok({totalCount: 8, taskCategoryInfo: [category]})
          : refuse('Not now'),
    },
  });
  await screen.findByText('All (8)');
  await pressEach('Choose month', 'Previous year', 'Nov', 'Ok');
  expect(screen.getByText('This month')).toBeOnTheScreen();
  await press('Pending (0)');
  expect(screen.getByText('No tasks to show')).toBeOnTheScreen();
  await pressEach('All (8)', /^Visits/);
  await rest(200);
  // The category must open for January, the month still shown, not for the one that failed.
  expect(requests.at(-1)?.body.selectedMonth).toBe('2025-01');
});

test('if the first load fails, nothing of an earlier visit is shown', async () => {
  // Starts with the counts and tab of an earlier visit in the store, which must both be gone after
  // the refusal.
  await openScreen('TaskManagementList', {
    state: {allTasks: {totalCount: 8, taskCategoryInfo: [category]}, selectedTaskTab: 'pending'},
    replies: {'/tasksDashboard': refuse('Not now')},
  });
  await press('Ok');
  expect(screen.getByRole('tab', {name: 'All (0)'})).toBeSelected();
});

/**
 * `as const` keeps 'all' a literal, as the route's type needs a `TaskTab`.
 */
const params = {...category, category: 'Visits', tabType: 'all', monthyear: '2025-01'} as const;

test('a chip shows what it filters by, even a "no", until it is cleared', async () => {
  await openScreen('TaskManagementDetails', {params});
  // Names go in pairs, a chip and then its option. "Not prime" is the "no" that must still count
  // as a choice.
  await pressEach('Prime', 'Not prime', 'Priority', 'Low', 'Balance', 'High to low');
  expect(screen.getByText('All Tasks (2)')).toBeOnTheScreen();
  for (const face of ['Prime: Not prime', 'Balance: High to low'])
    expect(screen.getByLabelText(face)).toBeOnTheScreen();
  await press('Clear Prime');
  expect(screen.getByText('All Tasks (4)')).toBeOnTheScreen();
});

test('after a failed list only the header shows', async () => {
  await openScreen('TaskManagementDetails', {params, replies: {'/tasksList': refuse('Not now')}});
  await press('Ok');
  expect(screen.queryByText(/All Tasks|No tasks/)).toBeNull();
});

// Layout 1 reads the chips of the footers and layout 2 those of the headers, so the task has null
// in both.
test.each([1, 2])('a task without status chips is drawn in layout %i', async taskCategoryType => {
  const buttonStatus = null;
  const task = {taskHeaders: {taskHeading: {value: 'A shop'}, buttonStatus}, taskFooters: {buttonStatus}};
  await openScreen('TaskManagementDetails', {
    params: {...params, taskCategoryType},
    replies: {'/tasksList': ok({taskList: [task]})},
  });
  expect(await screen.findByText('A shop')).toBeOnTheScreen();
});
