import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {staff} from '~sandbox/bank/staff';
import {eventsLogged} from '~sandbox/testing/hostCalls';
import {openScreen} from '~sandbox/testing/openScreen';
import {popup, shownRoute} from '~sandbox/testing/shown';
import {pass, press, settle} from '~sandbox/testing/user';

const LOG = '/users/attendanceview';

beforeEach(() => void jest.useFakeTimers({now: new Date(2026, 2, 10, 3), advanceTimers: true}));
afterEach(() => jest.useRealTimers());

const day = (displayDate: string, more: object = {}) => ({
  attendanceId: displayDate,
  displayDate,
  dateTime: '09:12 AM',
  address: `Janpath ${displayDate}`,
  ...more,
});
const log = (attendance?: object[], totalPageCount = 1): Replies => ({
  [LOG]: ok({
    attendance,
    totalPageCount,
    attendViewAbsentPresentDayMsg: 'Not yet started',
    attendViewAbsentOldDayMsg: 'Was absent',
  }),
});

async function open(replies: Replies = log()) {
  const {requests} = await openScreen('ViewAttendance', {replies});
  await settle();
  return requests;
}
const days = () => screen.queryAllByText(/^\d\d-\w{3}-\d\d$/).map(({props}) => props.children);
const dates = (request?: {body: {startDate: string; endDate: string}}) => [
  request?.body.startDate,
  request?.body.endDate,
];

test('shows each day of the chosen tab once, the newest first', async () => {
  const requests = await open(
    log([day('09-March-26'), day('09-Mar-26', {address: 'Second'}), day('1 March'), day('28-Feb-26')]),
  );
  expect(dates(requests[0])).toEqual(['01-03-2026', '11-03-2026']);
  expect(days()).toHaveLength(10);
  expect(days().slice(0, 2)).toEqual(['10-Mar-26', '09-Mar-26']);
  expect(screen.getAllByText('P')).toHaveLength(1);
  expect(screen.queryByText('Second')).toBeNull();

  await press('Custom');
  await settle();
  expect(dates(requests[1])).toEqual(['10-03-2026', '11-03-2026']);
  expect(requests[1]).toMatchObject({headers: {pagenumber: '0'}, body: {requestType: 'pagination'}});
  expect(days()).toEqual(['10-Mar-26']);
});

test('a tap on a day shows its photo, or says why there is none', async () => {
  const requests = await open({
    ...log([day('09-Mar-26')]),
    '/attendanceDetailsById': {body: {meta: {description: 'No photo was kept'}, data: {address: 'Gate 5'}}},
  });
  await press('10-Mar-26');
  await settle();
  screen.getByText('Not yet started');
  await press('08-Mar-26');
  await settle();
  screen.getByText('Was absent');
  await press('09-Mar-26');
  await settle();
  expect(requests.at(-1)?.body).toEqual({attendanceId: '09-Mar-26', teamMemMobileNo: AGENTS.teamLead});
  expect(shownRoute()).toBe('AttendanceSelfie');
  for (const text of ['No photo was kept', 'Gate 5']) screen.getByText(text);
});

test('a range of 45 days has three pages, and a new range begins on the first page', async () => {
  const requests = await open(log([], 3));
  await press('Custom');
  await settle();
  const choose = async (...turns: string[]) => {
    fireEvent.press(screen.getByLabelText(/^From/));
    for (const turn of turns) fireEvent.press(screen.getByLabelText(turn));
    await press('Ok');
    await settle();
  };
  await choose('Month Jan', 'Day 25');
  expect(dates(requests.at(-1))).toEqual(['25-01-2026', '11-03-2026']);
  await press('3');
  await settle();
  expect(requests.at(-1)?.headers.pagenumber).toBe('2');
  expect(days()).toEqual(['29-Jan-26', '28-Jan-26', '27-Jan-26', '26-Jan-26', '25-Jan-26']);
  await choose('Day 24');
  expect(screen.getByLabelText('Page 1')).toBeSelected();
  expect(days()[0]).toBe('10-Mar-26');
});

test('the pager marks the page that is shown, also after "Custom" is pressed again and after a refused page', async () => {
  await open({
    [LOG]: ({headers}) => (headers.pagenumber === '2' ? refuse('Not now') : ok({totalPageCount: 3})),
  });
  for (const name of ['Custom', 'Page 2', 'Custom', 'Page 3']) {
    await press(name);
    await settle();
  }
  await press('Ok');
  expect(screen.getByLabelText('Page 1')).toBeSelected();
});

test('a tap on a day without attendance shows no popup if the bank has sent no text for it', async () => {
  await open({[LOG]: ok({attendViewAbsentOldDayMsg: ''})});
  await press('08-Mar-26');
  expect(popup()).toBeUndefined();
});

test.each([
  ['ViewAttendance', 3],
  ['AttendanceReport', 1],
] as const)('in %s the choice of a date with two turns is logged %i times', async (route, logged) => {
  await openScreen(route, {params: {mobileNo: staff[0].userNo}});
  await press('Custom');
  await press('From');
  for (const turn of ['Month Jan', 'Day 11']) fireEvent.press(screen.getByLabelText(turn));
  const event = EventConst.Trovik_ViewAttandance_CUSTOM_FROM_DATE;
  expect(eventsLogged().filter(name => name === event)).toHaveLength(logged);
});

test.each([
  ['a month', [], ['Month 0'], '10-01-2026', 2],
  ['two wheels at once', [], ['Day 4', 'Day 5', 'Month 0'], '06-01-2026', 3],
  [
    'a month past a shorter one',
    ['Year 2025', 'Month Jan', 'Day 31'],
    ['Month 1', 'Month 2'],
    '31-03-2025',
    5,
  ],
])('"Ok" waits for a wheel that still glides: %s', async (_, taps, passedRows, date, logged) => {
  // Here the clock moves only with `pass`.
  jest.useFakeTimers({now: new Date(2026, 2, 10, 3)});
  await openScreen('ViewAttendance');
  for (const name of ['Custom', 'From', ...taps]) await press(name);
  for (const passed of passedRows) {
    const [wheel, row] = passed.split(' ');
    fireEvent.scroll(screen.getByLabelText(wheel), {nativeEvent: {contentOffset: {y: Number(row) * 48}}});
    await press('Ok');
    await pass(60);
  }
  expect(screen.queryByLabelText('Month')).not.toBeNull();
  await pass(100);
  expect(screen.getByRole('combobox', {name: 'From'})).toHaveAccessibilityValue({text: date});
  const event = EventConst.Trovik_ViewAttandance_CUSTOM_FROM_DATE;
  expect(eventsLogged().filter(name => name === event)).toHaveLength(logged);
});

test.each([
  ['From', 'Day 11', 'Start date should be lesser than end date'],
  ['To', 'Day 11', 'End date should not exceeds current date'],
])('a range that cannot have entries is not taken: "%s" on "%s"', async (end, turn, message) => {
  const requests = await open();
  await press('Custom');
  await settle();
  await press(end);
  fireEvent.press(screen.getByLabelText(turn));
  await press('Ok');
  await settle();
  screen.getByText(message);
  expect(screen.getByRole('combobox', {name: end})).toHaveAccessibilityValue({text: '10-03-2026'});
  expect(requests).toHaveLength(2);
});

test('after a failed request the old days are still shown under their own dates', async () => {
  await open({[LOG]: ({body: {startDate}}) => (startDate === '08-03-2026' ? refuse('Not now') : ok({}))});
  await press('Custom');
  await settle();
  await press('From');
  fireEvent.press(screen.getByLabelText('Day 8'));
  await press('Ok');
  await settle();
  await press('Ok');
  expect(screen.getByRole('combobox', {name: 'From'})).toHaveAccessibilityValue({text: '10-03-2026'});
  expect(days()).toEqual(['10-Mar-26']);
});

test('an empty record counts as an empty list, and after midnight the tabs have the new day', async () => {
  const requests = await open({[LOG]: ok({attendance: {}})});
  expect(days()[0]).toBe('10-Mar-26');
  jest.setSystemTime(new Date(2026, 2, 11, 0, 5));
  for (const [tab, from] of [
    ['Last 10 Days', '02'],
    ['This Month', '01'],
    ['Custom', '11'],
  ]) {
    await press(tab);
    await settle();
    expect(dates(requests.at(-1))).toEqual([`${from}-03-2026`, '12-03-2026']);
    expect(days()[0]).toBe('11-Mar-26');
  }
});

test('an answer that comes after another tab was chosen is not shown', async () => {
  const requests = await open({
    [LOG]: ({body: {startDate}}) => ({...ok({}), delay: startDate === '01-03-2026' ? 0 : 1000}),
  });
  fireEvent.press(screen.getByText('Custom'));
  fireEvent.press(screen.getByText('Last 10 Days'));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  expect(requests).toHaveLength(3);
  expect(days()).toHaveLength(10);
});
