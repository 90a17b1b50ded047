/*
 * Drives the KPI dashboard and the screens reached from it against a sandbox bank, with fake
 * timers. The usual replies write the request's own parameters into the figures, so the text on
 * the screen tells which request it came from. `open` starts the screen and gives access to the
 * requests sent, `figures` reads the echoed texts, and a test compares the two after its presses.
 * Requests may be held back for a while, so most checks come after a `rest`.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {AGENTS, MEMBERS, OUTLETS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import type {BankRequest} from '~sandbox/bank/request';
import {calls} from '~sandbox/host/answers';
import {HUB_HEAD, kpiFilterResponse} from '~sandbox/roots/scenes/team';
import {openScreen} from '~sandbox/testing/openScreen';
import {popup, shownRoute} from '~sandbox/testing/shown';
import {press, pressBack, pressEach, rest, type} from '~sandbox/testing/user';

const FIGURES = '/kpi/view-dashboard';
const CALENDAR = '/kpi/calendar/view';
const REPORTEES = '/kpi/view-direct-reportee-kpi';
const PAGE = '/fetch/teamDetails';
const OUTLET = '/fetch-outlet-summary';
const NO_DATA = 'Data is not available for the applied filters';
const MEERA = MEMBERS.meera;

// Months count from 0 here, so this is 17 May 2025, the "may2025" of the calendar tests.
beforeEach(() => jest.useFakeTimers({now: new Date(2025, 4, 17)}));
afterEach(() => jest.useRealTimers());

/** Each figure repeats what was asked for. The nth reply takes `delays[n]` milliseconds. */
function echoingReplies(delays: number[] = []): Replies {
  // Empty parts are dropped. The user's own figures have no searched number and read "= Throughput
  // Business All All markets".
  const figure = (...parts: string[]) => `= ${parts.filter(Boolean).join(' ')}`;
  // Figures and calendar take their delays from one list, in the order of their replies. With [0,
  // 3000] the first reply is prompt and the second late; from the third on there is no delay set.
  const late = (data: unknown) => ({...ok(data), delay: delays.shift()});
  return {
    // Two cards come back, but only the first echoes, so one request yields one text in `figures`.
    [FIGURES]: ({body: {searchedNo, category, circleName, marketView}}) =>
      late({
        userPerformaceFetchDTOList: ['First', 'Second'].map((name, index) => ({
          displayKpiName: `${name} of ${category}`,
          baseKpiCategoryName: category,
          ftd: '77',
          today: index ? '' : figure(searchedNo, category, circleName, marketView),
        })),
      }),
    // One entry is a day and one a month, so either view finds exactly one echo: "today" in the
    // month view, "sum" in the year view.
    [CALENDAR]: ({body: {userPhoneNo, kpi, calendarData}}) =>
      late({
        userPerformanceData: ['03', 'FEB'].map(calendarViewData => ({
          calendarViewData,
          today: figure(userPhoneNo, kpi, calendarData),
          mtd: figure('sum', calendarData),
        })),
      }),
  };
}

const figures = () => screen.queryAllByText(/^= /).map(({props}) => props.children);

/**
 * `asked` filters the requests anew at each call, so it also finds those sent after `open`
 * returned.
 */
async function open(replies: Replies = echoingReplies(), mobileNo = HUB_HEAD) {
  const {requests} = await openScreen('KpiDashboard', {mobileNo, state: {kpiFilterResponse}, replies});
  await rest();
  const asked = (path: string) => requests.filter(request => request.path.endsWith(path));
  return {asked, bodies: (path: string) => asked(path).map(({body}) => body)};
}

/**
 * Without the `rest` the result wouldn't be there to press.
 */
const find = async (name: string) => {
  await press('search name/mobile number');
  await type('Name or mobile number', name);
  await rest();
  await press(new RegExp(`^${name}`));
};

test('several filters in a row make one request and keep the team; a metric only chooses columns', async () => {
  const {asked} = await open();
  await pressEach('Circle: All', 'Haryana', /^Market/, 'Rural');
  // The old cards must go at once, before the new request has been answered.
  expect(figures()).toEqual([]);
  await rest();
  await pressEach('Metric', 'FTD', 'Close');
  await rest();

  // One request is from the opening and one covers circle and market together. Choosing a metric
  // adds none.
  expect(asked(FIGURES)).toHaveLength(2);
  expect(asked(FIGURES)[1]).toMatchObject({
    headers: {channel: 'PAPP', latitude: expect.any(String), 'content-type': 'application/json'},
    body: {
      date: expect.stringMatching(/^2025-05-17T/),
      kpiUpdateFlag: 'ENABLED',
      category: 'Throughput Business',
      marketView: 'Rural',
      circleName: 'Haryana',
      searchedNo: '',
      loggedInUser: true,
    },
  });
  expect(asked(PAGE)).toHaveLength(1);
  // The echo stands in the "today" field, which the FTD column doesn't show. "Yesterday" appears
  // once on each of the two cards.
  expect(figures()).toEqual([]);
  expect(screen.getAllByText('Yesterday')).toHaveLength(2);

  // The details screen gets the whole row, not only the chosen columns.
  await press(/First of/);
  expect(figures()).toEqual(['= Throughput Business Haryana Rural']);
});

describe('only replies to the current choice are shown, in whatever order they arrive', () => {
  // Longer than the pauses between the steps, so a reply delayed by it arrives after the choice
  // has moved on.
  const SLOW = 3000;
  // Each case has a name, the delays, the steps and the figures expected at the end. A number
  // among the steps is a pause in milliseconds. In the first case the Rural reply takes 3000,
  // Urban is chosen after 500 and answered first, and Rural's late arrival must not replace it.
  test.each<[string, number[], (string | RegExp | number)[], string[]]>([
    [
      'another market',
      [0, SLOW],
      [/^Market/, 'Rural', 500, /^Market/, 'Urban'],
      ['= Throughput Business All Urban'],
    ],
    [
      'another person',
      [0, SLOW],
      [/^Market/, 'Rural', 500, 'View Meera Nair'],
      [`= ${MEERA} Throughput Business Delhi Rural`],
    ],
    [
      'back from a person',
      [0, SLOW],
      ['View Meera Nair', 500, 'Back'],
      ['= Throughput Business All All markets'],
    ],
    [
      'the calendar over figures',
      [0, SLOW],
      [/^Market/, 'Rural', 500, 'Calendar'],
      ['= Money transfer may2025'],
    ],
    [
      'figures over the calendar',
      [0, SLOW],
      ['Calendar', 500, 'Calendar'],
      ['= Throughput Business All All markets'],
    ],
    [
      'a month stepped to while a filter waits',
      [],
      ['Calendar', 500, /^Kpi/, 'Bill payment', 'Previous month'],
      ['= Bill payment apr2025'],
    ],
    ['the year over a month', [0, SLOW], ['Calendar', 500, 'Calendar: Monthly', 'Yearly'], ['= sum 2025']],
    [
      'a category brought from the drill-down',
      [],
      [/First of/, 500, /^Category/, 'Savings Accounts', 500, /^Team of Meera/, 500, 'Back', 500, 'Calendar'],
      ['= Accounts opened may2025'],
    ],
    [
      'a category in the details',
      [0, SLOW],
      [/First of/, 500, /^Category/, 'Insurance', 100, /^Category/, 'Savings Accounts'],
      ['= Savings Accounts All All markets'],
    ],
  ])('%s', async (_, delays, steps, shown) => {
    await open(echoingReplies(delays));
    for (const step of steps) await (typeof step === 'number' ? rest(step) : press(step));
    // Outlasts the slowest reply, so an outdated one has had its chance to overwrite the figures.
    await rest(SLOW + 1000);
    expect(figures()).toEqual(shown);
    // A request that was given up must not leave the loader on.
    expect(store.getState().toggleLoader).toBe(false);
  });

  // The first list holds the steps, the second the months that are really asked for. Stepping back
  // and forth to May sends nothing new, because May's request is already under way.
  test.each<[string[], string[]]>([
    [
      ['Previous month', 'Previous month', 'Previous year'],
      ['may2025', 'mar2024'],
    ],
    [['Previous month', 'Next month'], ['may2025']],
    [
      ['Previous month', 'Previous month', 'Next month'],
      ['may2025', 'apr2025'],
    ],
  ])('calendar requests wait, and only those still wanted are sent: %j', async (steps, sent) => {
    // The prompt reply goes to the opening figures, the slow one to May's calendar. The steps are
    // thus pressed while May is pending: April, March and March 2024 follow each other, and only
    // the last is sent.
    const {bodies} = await open(echoingReplies([0, SLOW]));
    await press('Calendar');
    await rest(500);
    await pressEach(...steps);
    await rest(SLOW + 1000);
    expect(bodies(CALENDAR).map(({calendarData}) => calendarData)).toEqual(sent);
    expect(figures()).toEqual([`= Money transfer ${sent.at(-1)}`]);
    expect(store.getState().toggleLoader).toBe(false);
  });

  test("a late page doesn't join another group", async () => {
    await open({
      [PAGE]: ({body: {group}}) => ({
        ...ok({teamDetailsDtoList: [{userName: `= ${group}`}], totalPageCount: 1}),
        delay: group === 'Managers' ? SLOW : 0,
      }),
    });
    // The Managers page is still on its way when the group changes. By the end of the wait it has
    // arrived and must not add a row.
    await press('Promoters');
    await rest(SLOW);
    expect(figures()).toEqual(['= Promoters']);
  });
});

// A refused request and a reply without a list must look the same: a text in place of the cards,
// with the team below it.
test.each<[string, Replies]>([
  ['a refusal', {[FIGURES]: refuse('Not now')}],
  ['an empty list', {[FIGURES]: ok({})}],
])('after %s the team is shown without cards', async (_, replies) => {
  await open(replies);
  expect(screen.getByText(NO_DATA)).toBeOnTheScreen();
  expect(screen.getByText('Meera Nair')).toBeOnTheScreen();
});

test("a promoter's cards open no details", async () => {
  await open(echoingReplies(), AGENTS.ofRetailersAndMerchants);
  await press(/First of/);
  expect(shownRoute()).toBe('KpiDashboard');
});

test('a merchant executive has a team but no figures, and can be called', async () => {
  const {asked} = await open();
  await pressEach('Call Pooja Bansal', 'View Pooja Bansal');
  await rest();
  expect(calls).toContainEqual(expect.objectContaining({args: [`tel:${MEMBERS.pooja}`]}));
  expect(screen.getByText('Coming Soon!')).toBeOnTheScreen();
  // The single request is the opening one; none follows for her. Her groups are asked for with her
  // own user type.
  expect(asked(FIGURES)).toHaveLength(1);
  expect(asked('/userGroups').map(({headers}) => headers.usertype)).toEqual(['HH', 'Merchant_BDE']);
});

test('each page loads once, and only scrolling repeats one that failed', async () => {
  let failures = 1;
  // The page is tested first, so only page 2 uses up the failure: its first request is refused,
  // its second answered.
  const page = ({headers: {pagenumber}}: BankRequest) =>
    pagenumber === '2' && failures-- > 0
      ? refuse('Not now')
      : ok({
          teamDetailsDtoList: [{userName: `= ${pagenumber}`}],
          totalPageCount: 3,
          nextAfterKey: `after ${pagenumber}`,
        });
  const {bodies} = await open({[PAGE]: page});
  const list = screen.getByTestId('figures');
  const reachEnd = () => fireEvent(list, 'endReached');
  // 500 scrolled plus 400 visible make 900, the full height, so the list is at its end.
  const scroll = () =>
    fireEvent.scroll(list, {
      nativeEvent: {contentOffset: {y: 500}, layoutMeasurement: {height: 400}, contentSize: {height: 900}},
    });
  // Both events fall into one `act`, before a new render, so a guard that relied on rendered state
  // would let a second request through.
  const play = async (...events: (() => void)[]) => {
    for (const event of events) {
      // The list reports events faster than it renders.
      act(() => {
        event();
        event();
      });
      await rest(200);
    }
  };

  // The first round loads page 1, the second asks for page 2 and is refused, and the third must
  // not ask again.
  await play(reachEnd, reachEnd, reachEnd);
  expect(figures()).toEqual(['= 0', '= 1']);
  await play(scroll, scroll, reachEnd);
  expect(figures()).toEqual(['= 0', '= 1', '= 2']);
  // The key of each reply goes into the next request. "after 1" appears twice because page 2 was
  // asked for twice, and nothing follows it, as the three pages are 0, 1 and 2.
  expect(bodies(PAGE).map(({afterKeyStr}) => afterKeyStr)).toEqual([null, 'after 0', 'after 1', 'after 1']);
});

test('a page that fails after its team was left shows no popup', async () => {
  await open({
    [PAGE]: ({headers: {pagenumber}}) =>
      pagenumber === '1'
        ? {...refuse('Not now'), delay: 3000}
        : ok({teamDetailsDtoList: [{userNo: MEERA, userName: 'Meera Nair'}], totalPageCount: 2}),
  });
  // Asks for the second page, whose refusal takes 3000. Meera's team is opened before it arrives,
  // and the wait of 5000 outlasts it.
  fireEvent(screen.getByTestId('figures'), 'endReached');
  await press('View Meera Nair');
  await rest(5000);
  expect(popup()).toBeUndefined();
});

test("a reportee opens with the details' filters, and the back key returns to the user's own circle", async () => {
  const {bodies} = await open();
  await press(/First of/);
  await rest();
  // These choices are made in the details, yet the market must carry over to the reportee's
  // dashboard.
  await pressEach(/^Kpi/, 'Second of Throughput Business', /^Market/, 'Urban');
  await rest();
  await press(/^Team of Meera/);
  await rest();
  expect(bodies(REPORTEES).at(-1)).toMatchObject({
    kpiName: 'Second of Throughput Business',
    market: 'Urban',
    circle: 'All',
  });
  // The circle is now Meera's own, Delhi, and its button is locked.
  expect(figures()).toEqual([`= ${MEERA} Throughput Business Delhi Urban`]);
  expect(screen.getByRole('button', {name: 'Circle: Delhi'})).toBeDisabled();
  expect(bodies(PAGE).at(-1)).toMatchObject({
    searchedMobileNo: MEERA,
    searchedUserType: 'ZM',
    group: 'Managers',
  });

  // One press of the back key passes over Meera and lands on the user's own figures. The circle
  // returns to All while the market stays Urban.
  await press('View Rahul Joshi');
  await rest();
  await pressBack();
  await rest();
  expect(figures()).toEqual(['= Throughput Business All Urban']);
});

test('the details load a category after a failed list, and the next card still offers its own KPIs', async () => {
  let failures = 1;
  const nameless = ok([{userName: 'No number'}]);
  const {bodies} = await open({
    ...echoingReplies(),
    // The first list is refused. Later ones hold a person with a name but no number.
    [REPORTEES]: () => (failures-- > 0 ? refuse('Not now') : nameless),
  });
  await pressEach(/First of/, 'Ok', /^Category/, 'Insurance');
  await rest();
  // A new category also changes the KPI asked for, from the old category's first to the new one's
  // first.
  expect(bodies(REPORTEES).map(({kpiName}) => kpiName)).toEqual([
    'First of Throughput Business',
    'First of Insurance',
  ]);
  // There is no number to open, so the press must leave the route as it is.
  await press(/No number/);
  expect(shownRoute()).toBe('KpiCardDetails');

  await pressBack();
  await pressEach(/First of/, /^Kpi/);
  // The details had moved on to Insurance, but a card opened afresh offers the KPIs of its own
  // category.
  expect(screen.getByRole('radio', {name: 'Second of Throughput Business'})).toBeOnTheScreen();
});

// The replies object is changed between the steps, and later requests are answered by what it
// holds then. Insurance is refused once; choosing a market must ask for Insurance again rather
// than fall back to the last category that loaded.
test('a category that failed in the details is asked for again with another market', async () => {
  const replies = echoingReplies();
  const {[FIGURES]: reply} = replies;
  await open(replies);
  await press(/First of/);
  replies[FIGURES] = refuse('Not now');
  await pressEach(/^Category/, 'Insurance', 'Ok');
  replies[FIGURES] = reply;
  await pressEach(/^Market/, 'Urban');
  await rest();
  expect(figures()).toEqual(['= Insurance All Urban']);
});

// Metrics are chosen on the dashboard first, to prove that the outlet neither takes them over nor
// changes them.
test('a retailer opens as an outlet, with metrics of its own, and is compared with the other outlets', async () => {
  const {bodies} = await open({
    ...echoingReplies(),
    '/loadObsStaticConfig': ok({data: {kpicategory: ['Banking'], metrics: ['M1', 'MTD']}}),
  });
  await pressEach('Circle: All', 'Haryana', 'Metric', 'Today', 'MTD', 'Close', 'retailers');
  await rest();
  await press('View Sharma General Store');
  await rest();
  // The exact list also proves that the outlet was asked for only once.
  expect(bodies(OUTLET)).toEqual([
    {
      outletNumber: OUTLETS.retailer,
      kpiUpdateFlag: 'ENABLED',
      outletTypeList: ['RET', 'MER'],
      kpiCategory: 'Banking',
    },
  ]);
  for (const gone of ['Today', 'Select Circle', 'Hierarchy']) expect(screen.queryByText(gone)).toBeNull();

  await pressEach('Metric', 'M1', 'Close', /Money transfer/);
  await screen.findByLabelText(`Call ${OUTLETS.distributor}`);
  expect(Object.keys(bodies('/kpiCategory')[0].outletNumberAndOutletNameMap)).toHaveLength(10);

  // The first press leaves the comparison, the second the outlet.
  await pressBack();
  await pressBack();
  await rest();
  expect(bodies(FIGURES).at(-1)).toMatchObject({
    category: 'Throughput Business',
    circleName: 'Haryana',
    searchedNo: '',
  });
  // M1 was chosen for the outlet and must not stay. The dashboard's own MTD is back, once on each
  // of its two cards.
  expect(screen.queryByText('M1')).toBeNull();
  expect(screen.getAllByText('MTD')).toHaveLength(2);
});

test('settings with empty and nameless entries offer the others', async () => {
  const {kpiConfigData, kpiStaticConfigData} = kpiFilterResponse;
  // The types don't allow such entries, hence the cast through unknown.
  const spoiled = {
    kpiConfigData: {
      ...kpiConfigData,
      circleDataByUserType: [null, {}, {circleName: 'Delhi'}, {circleName: 'Goa'}],
    },
    kpiStaticConfigData: {...kpiStaticConfigData, metrics: [null, ...(kpiStaticConfigData.metrics ?? [])]},
  } as unknown as typeof kpiFilterResponse;
  await openScreen('KpiDashboard', {
    mobileNo: HUB_HEAD,
    state: {kpiFilterResponse: spoiled},
    replies: echoingReplies(),
  });
  await rest();
  await press(/^Circle/);
  // `getByText` throws if the text is missing, so the lookup is the check.
  for (const name of ['Delhi', 'Goa']) screen.getByText(name);
});

test('an outlet that is not found shows neither cards nor a text', async () => {
  // The request itself succeeds; the missing outlet shows only in the status inside the reply.
  await open({[OUTLET]: ok({status: '404'})});
  await pressEach('retailers', 'View Sharma General Store');
  await rest();
  expect(screen.queryByText(/Money transfer|Last Updated|not available/)).toBeNull();
});

test('a person found for the calendar is shown only there', async () => {
  const {bodies} = await open();
  await press('Calendar');
  await find('Meera');
  await rest();
  expect(bodies(CALENDAR).at(-1)).toEqual({
    category: 'Throughput Business',
    kpi: 'Money transfer',
    calendarData: 'may2025',
    displayUpdatedTimestamp: true,
    calendarView: 'MONTHLY',
    circleName: 'Delhi',
    marketView: 'All markets',
    userPhoneNo: MEERA,
  });
  // The bank's "03" must end up in the cell named 3.
  expect(screen.getByLabelText(`3: = ${MEERA} Money transfer may2025`)).toBeOnTheScreen();

  await press('Calendar');
  await rest();
  expect(figures()).toEqual(['= Throughput Business All All markets']);
  // Both requests for figures are the user's own: the person chosen in the calendar never reaches
  // them.
  expect(bodies(FIGURES).map(({searchedNo}) => searchedNo)).toEqual(['', '']);
});

test('the calendar reaches from January 2023 to this month', async () => {
  const {bodies} = await open();
  await press('Calendar');
  expect(screen.getByLabelText('Next month')).toBeDisabled();
  // A year back gives May 2024, a month on June 2024. The next year has only 11 months left, so it
  // stops at May 2025.
  await pressEach('Previous year', 'Next month', 'Next year');
  await rest();
  expect(figures()).toEqual(['= Money transfer may2025']);
  // Two years back is May 2023, and four months more reach January. The time of the last update
  // isn't asked for with this past month, unlike with the current one.
  await pressEach('Previous year', 'Previous year', ...Array(4).fill('Previous month'));
  await rest();
  expect(bodies(CALENDAR).at(-1)).toMatchObject({calendarData: 'jan2023', displayUpdatedTimestamp: false});
  for (const arrow of ['Previous month', 'Previous year'])
    expect(screen.getByLabelText(arrow)).toBeDisabled();
});

test("the back key on the search doesn't change the dashboard's person", async () => {
  await open();
  // The search is opened from Meera's dashboard and left without a choice, so her figures and her
  // circle must still be there.
  await pressEach('View Meera Nair', 'search name/mobile number');
  await pressBack();
  await rest();
  expect(figures()).toEqual([`= ${MEERA} Throughput Business Delhi All markets`]);
});
