// Whatever happens, a visit is checked out only once, and no other one instead. While it is open, the user can return
// to it and check out by hand.

import {act, fireEvent, screen} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {AttendanceGate, CheckInGate} from '@/trovik/common/visit/gates';
import {closeOpenVisit} from '@/trovik/common/visit/openVisit';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {endSession} from '@/trovik/core/session';
import type {VisitedOutlet} from '@/trovik/core/state/areas/visits';
import {dispatch, store} from '@/trovik/core/state/store';
import {checkPromoterCheckinStatus} from '@/trovik/home/homeRequests';
import {EventConst} from '@/trovik/texts/EventConst';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {dayOf} from '~sandbox/bank/replies/attendance';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import type {Session} from '~sandbox/bank/session';
import {answer, calls} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {enterFlowOf} from '~sandbox/roots/trovik';
import {openScreen} from '~sandbox/testing/openScreen';
import {inFront, popup, shownRoute} from '~sandbox/testing/shown';
import {pass, press, settle} from '~sandbox/testing/user';
import {checkInWithoutOtp} from '../checkin/checkInRequests';
import {beginVisit} from '../checkin/useCheckIn';
import * as page from './useVisit';

beforeEach(() => void jest.useFakeTimers({advanceTimers: true}));
afterEach(() => jest.useRealTimers());

const outlet = {
  Mobile_No: OUTLETS.retailer,
  retailerName: 'Sharma General Store',
  latitude: '28.6139',
  longitude: '77.2090',
  GEO_CHECKOUT_LIMIT: '150',
};
const elsewhere = {...outlet, Mobile_No: OUTLETS.retailerAndMerchant};
const numbered = {
  ...outlet,
  Mobile_No: Number(OUTLETS.retailer) as unknown as string,
  GEO_CHECKOUT_LIMIT: undefined,
};
const near = {latitude: 28.6139, longitude: 77.209};
const far = {latitude: 28.7, longitude: 77.209};

const tick = async () => {
  await pass(20_000);
  await settle();
};
const tickFarAway = () => {
  answer('device.position', far);
  return tick();
};
const tap = () => void fireEvent.press(screen.getByRole('button', {name: 'Check Out'}));
const checkOut = () => {
  tap();
  return settle();
};
const start = (run: () => unknown) => act(() => void run());
const pressCheckIn = (entrance = {}) => start(() => CheckInGate({newAddress: () => '', ...entrance}));
const checkInElsewhere = () =>
  start(async () => {
    const result = await checkInWithoutOtp(elsewhere.Mobile_No, true, new AbortController().signal);
    if (result?.end === 'begun') beginVisit(result.reply);
  });
const drawer = {toggleDrawer: () => undefined};

/** Delays the next position, which is far away, until the result is called. */
function holdPosition() {
  let give = () => {};
  answer('device.position', () => {
    answer('device.position', far);
    return new Promise(resolve => {
      give = () => resolve(far);
    });
  });
  return () => {
    give();
    return settle();
  };
}

interface Day {
  session: Session;
  /** The replies to the next check-outs, which don't close the visit. */
  failedCheckOuts: Reply[];
}

/** Opens a visit. `mistakes` are check-outs for a visit that isn't open. */
async function visit(details: VisitedOutlet = outlet, mobileNo = AGENTS.ofMerchants) {
  const failedCheckOuts: Reply[] = [];
  const mistakes: string[] = [];
  const session = await openScreen('MerchantDetails', {
    mobileNo,
    params: {merchantDetails: {data: details}},
    state: {checkInDetails: {data: {...outlet, inactivityLimit: 5}}},
    replies: {
      '/users/attendanceview': ok({attendance: [{}]}),
      '/slow': {...ok({}), delay: 20_100},
      '/dashboard/check-in/NCMC': (_, bank) => {
        dayOf(bank).visit = elsewhere;
        return {...ok(elsewhere), delay: 100};
      },
      '/dashboard/check-out': ({body}, bank) => {
        const reply = failedCheckOuts.shift();
        if (reply) return reply;
        if (String(dayOf(bank).visit?.Mobile_No) !== body.outletNo) mistakes.push(body.outletNo);
        dayOf(bank).visit = undefined;
        return {...ok({}), delay: 50};
      },
    },
  });
  dayOf(session).visit = outlet;
  await settle();
  return {session, failedCheckOuts, mistakes};
}

test.each<[string, openAfterwards: string | undefined, happens: (day: Day) => Promise<unknown>]>([
  ['a tick at the outlet', OUTLETS.retailer, tick],
  ['a tick beyond the limit', undefined, tickFarAway],
  [
    'two taps',
    undefined,
    async () => {
      tap();
      await checkOut();
    },
  ],
  [
    'a tick beyond the limit while a tap waits for its position',
    undefined,
    async () => {
      const arrive = holdPosition();
      await checkOut();
      await tick();
      await arrive();
    },
  ],
  [
    'a position that comes after the check-out',
    undefined,
    async () => {
      const arrive = holdPosition();
      await tick();
      await checkOut();
      await arrive();
      await tick();
    },
  ],
  [
    'a tick while another request is running',
    undefined,
    async () => {
      start(() => initiateAPICall({url: 'https://test.trovik.example/slow', payload: {}}));
      await tickFarAway();
    },
  ],
  [
    'no known limit',
    OUTLETS.retailer,
    async () => {
      for (const limit of [null, '', 'none', '0']) {
        start(() => dispatch.setLocationConfig(limit));
        await tickFarAway();
      }
    },
  ],
  [
    'a limit that an earlier visit has left, when a resumed one has none',
    OUTLETS.retailer,
    async () => {
      const resumed = {data: {...outlet, GEO_CHECKOUT_LIMIT: undefined}};
      start(() => dispatch.fetchCheckInDetails(null));
      start(() => dispatch.setLocationConfig('150'));
      start(() => openRoute('MerchantDetails', {merchantDetails: resumed}));
      await tickFarAway();
    },
  ],
  [
    'no position for a tap',
    OUTLETS.retailer,
    async () => {
      answer('device.position', () => {
        throw {code: 2};
      });
      await checkOut();
    },
  ],
  [
    'a refusal',
    OUTLETS.retailer,
    async ({failedCheckOuts}) => {
      failedCheckOuts.push(refuse('Please try later'));
      await tickFarAway();
      await tick();
    },
  ],
  [
    'no connection',
    OUTLETS.retailer,
    async ({failedCheckOuts}) => {
      failedCheckOuts.push({body: '<html>'}, {body: '<html>'});
      await tickFarAway();
      await checkOut();
    },
  ],
  [
    'an answer that was lost on its way',
    undefined,
    async ({session, failedCheckOuts}) => {
      failedCheckOuts.push({body: '<html>'});
      await checkOut();
      dayOf(session).visit = undefined;
      pressCheckIn(drawer);
      await tickFarAway();
    },
  ],
  [
    'a lost answer, and then an outlet number that comes as a number instead of a text',
    undefined,
    async ({session, failedCheckOuts}) => {
      failedCheckOuts.push({body: '<html>'});
      await checkOut();
      dayOf(session).visit = numbered;
      await checkOut();
    },
  ],
  [
    'a tick beyond the limit of a visit that was resumed with such an outlet number',
    undefined,
    async ({session}) => {
      dayOf(session).visit = numbered;
      pressCheckIn();
      await pass(2000);
      await tickFarAway();
    },
  ],
  [
    'a tick while a gate leads back into the visit',
    undefined,
    async () => {
      const arrive = holdPosition();
      await tick();
      pressCheckIn(drawer);
      await pass(700);
      await arrive();
      await pass(1000);
      await tick();
    },
  ],
  [
    'a position for a tap that comes while a gate leads back into the visit',
    OUTLETS.retailer,
    async () => {
      const arrive = holdPosition();
      tap();
      pressCheckIn(drawer);
      await pass(700);
      await arrive();
      await pass(1000);
    },
  ],
  [
    'a tick during a gate that leads elsewhere',
    undefined,
    async () => {
      const arrive = holdPosition();
      await tick();
      start(() => AttendanceGate({newAddress: () => '', ...drawer}));
      await arrive();
      await tick();
    },
  ],
  [
    'a tick beyond the limit after a gate that has opened no screen',
    undefined,
    async () => {
      start(() => AttendanceGate({newAddress: () => ''}));
      await settle();
      await tickFarAway();
    },
  ],
  [
    'the home, opened again by the host',
    OUTLETS.retailer,
    async () => {
      start(() => checkPromoterCheckinStatus(new AbortController().signal));
      await settle();
    },
  ],
  [
    'the home, opened again by the host while a gate leads back into the visit',
    OUTLETS.retailer,
    async () => {
      pressCheckIn();
      start(() => checkPromoterCheckinStatus(new AbortController().signal));
      await pass(2000);
    },
  ],
  [
    'a tick while the logout closes the visit',
    undefined,
    async () => {
      const arrive = holdPosition();
      await tick();
      start(() => closeOpenVisit('logout button pressed'));
      await arrive();
    },
  ],
  [
    'a check-in elsewhere while the check-out waits its turn',
    OUTLETS.retailerAndMerchant,
    async () => {
      const arrive = holdPosition();
      await tick();
      checkInElsewhere();
      await pass(50);
      await arrive();
    },
  ],
  [
    'the next visit, before a position comes that the last one waited for',
    undefined,
    async () => {
      const arrive = holdPosition();
      await tick();
      await checkOut();
      checkInElsewhere();
      await settle();
      await arrive();
      await tick();
    },
  ],
  [
    'the next user, before a position comes that the last one waited for',
    OUTLETS.retailerAndMerchant,
    async ({session}) => {
      const arrive = holdPosition();
      await checkOut();
      start(endSession);
      await act(() => enterFlowOf('Dashboard', AGENTS.atMetroStations));
      await pass(1000);
      dayOf(session).visit = elsewhere;
      await arrive();
      await tickFarAway();
    },
  ],
])('%s', async (_, openAfterwards, happens) => {
  const {mistakes, ...day} = await visit();
  await happens(day);
  expect(dayOf(day.session).visit?.Mobile_No).toBe(openAfterwards);

  if (openAfterwards) {
    answer('device.position', near);
    pressCheckIn();
    await pass(2000);
    expect(shownRoute()).toBe('MerchantDetails');
    start(() => dispatch.showError(false));
    await checkOut();
    expect(dayOf(day.session).visit).toBeUndefined();
  }
  expect(mistakes).toEqual([]);
});

const report = (fix: object) => start(() => host.emit('onBackgroundLocation', fix));

test.each<[string, happens: (day: Day) => Promise<unknown>, isOpen: boolean, toldLater: string | undefined]>([
  ['an automatic check-out', tickFarAway, false, undefined],
  [
    'one that is refused',
    ({failedCheckOuts}) => {
      failedCheckOuts.push(refuse('Please try later'));
      return tickFarAway();
    },
    true,
    'Please try later',
  ],
  [
    'a tick without a position',
    () => {
      answer('device.position', () => {
        throw {code: 2};
      });
      return tick();
    },
    true,
    undefined,
  ],
  [
    'reports from the metro, of which the last ends the visit',
    () => {
      for (const fix of [near, near, far]) report(fix);
      return tick();
    },
    false,
    undefined,
  ],
])(
  "%s takes neither the loader nor the popup from another flow's step",
  async (_, happens, isOpen, toldLater) => {
    const day = await visit(outlet, AGENTS.atMetroStations);
    start(() => openRoute('distributorSendOtp', {fromScreen: 'dashboard'}));
    start(() =>
      underLoader(async () => {
        await new Promise(resolve => setTimeout(resolve, 25_000));
        onErrorHandler({message2: 'The step has failed'});
      }),
    );
    await happens(day);
    expect(dayOf(day.session).visit !== undefined).toBe(isOpen);
    expect(inFront()).toEqual({route: 'distributorSendOtp', isLoading: true});

    await tick();
    expect(popup()?.message2).toBe('The step has failed');
    await press('Ok');
    expect(inFront()).toEqual({route: 'distributorSendOtp', popup: toldLater});
  },
);

test("the user's call is not dropped for a report from the metro", async () => {
  const {session} = await visit(outlet, AGENTS.atMetroStations);
  report(near);
  start(() => initiateAPICall({url: 'https://test.trovik.example/slow', payload: {}}));
  await settle();
  expect(session.requests.at(-1)?.path).toBe('/slow');
});

test.each<[string, Reply[], told: string | undefined]>([
  ['works', [], undefined],
  ['is refused', [{...refuse('Please try later'), delay: 100}], 'Please try later'],
])('a tap during a check-out in the background that %s leaves no loader on', async (_, replies, told) => {
  const {failedCheckOuts} = await visit(outlet, AGENTS.atMetroStations);
  failedCheckOuts.push(...replies);
  start(() => openRoute('distributorSendOtp', {fromScreen: 'dashboard'}));
  report(far);
  start(() => navigationRef.goBack());
  await checkOut();
  expect(inFront()).toEqual({route: 'MerchantDetails', popup: told});
});

test.each<[string, happens: () => Promise<void>]>([
  ['a tap', checkOut],
  [
    'a report from the metro during another flow',
    () => {
      start(() => openRoute('distributorSendOtp', {fromScreen: 'dashboard'}));
      report(far);
      return settle();
    },
  ],
])('%s does not close a visit again that the bank has closed without an answer', async (_, happens) => {
  const {session, failedCheckOuts, mistakes} = await visit(outlet, AGENTS.atMetroStations);
  failedCheckOuts.push({body: '<html>'});
  await checkOut();
  dayOf(session).visit = undefined;
  await press('Ok');
  await happens();
  expect([mistakes, store.getState().dispSuccMsg]).toEqual([[], true]);
});

// A degree of latitude is 111,195 m long.
const northBy = (metres: number) => ({latitude: 28 + metres / 111_195, longitude: 77});

test.each<[string, VisitedOutlet, metres: number, closed: boolean]>([
  ['within the limit', {latitude: 28, longitude: '77'}, 149, false],
  ['beyond it', {latitude: '28', longitude: 77}, 151, true],
  ['within a longer one', {latitude: 28, longitude: 77, GEO_CHECKOUT_LIMIT: '1,000'}, 999, false],
  ['an outlet with the longer names', {retailerLatitude: 28, retailerLongitude: 77}, 151, true],
  [
    'an outlet with both names, of which the shorter one counts',
    {latitude: 28, longitude: 77, retailerLatitude: 20},
    149,
    false,
  ],
  ['an outlet without a place', {}, 151, false],
  ['an outlet whose place is not known', {latitude: '0.0', longitude: null}, 151, false],
])('%s', async (_, place, metres, closed) => {
  const {session} = await visit({Mobile_No: OUTLETS.retailer, GEO_CHECKOUT_LIMIT: 150, ...place});
  answer('device.position', northBy(metres));
  await tick();
  expect(dayOf(session).visit === undefined).toBe(closed);
});

test.each([
  ['a new position far away', tickFarAway],
  [
    'a new one that takes 25 s',
    async () => {
      answer('device.position', () => sleep(25_000).then(() => far));
      for (const next of [tick, tick, tick]) await next();
    },
  ],
  [
    'the agent',
    async () => {
      await checkOut();
      await pass(20_000);
    },
  ],
])('an old position far away neither ends a visit nor is told, but %s ends it', async (_, end) => {
  const {session} = await visit();
  answer('device.position', {...far, age: 3_600_000});
  for (const next of [tick, tick, tick]) await next();
  expect({...inFront(), isOpen: !!dayOf(session).visit}).toEqual({route: 'MerchantDetails', isOpen: true});
  await end();
  expect(dayOf(session).visit).toBeUndefined();
});

test('a metro visit is tracked by the host too, which closes it once', async () => {
  const {session, mistakes} = await visit(outlet, AGENTS.atMetroStations);
  report(near);
  await settle();
  const sent = session.requests.find(({path}) => path.endsWith('/captureLocationDetails'));
  expect(sent).toMatchObject({headers: {latitude: '28.6139'}, body: {outletNo: OUTLETS.retailer}});
  for (const fix of [far, far]) report(fix);
  await tickFarAway();
  report(far);
  await settle();
  expect(dayOf(session).visit).toBeUndefined();
  expect(mistakes).toEqual([]);
  expect(calls.filter(({args}) => args[0] === EventConst.Trovik_MerchantDetails_CHECK_OUT)).toHaveLength(1);
});

test('a new position does not redraw the visit', async () => {
  await visit();
  const draw = jest.spyOn(page, 'useVisit');
  answer('device.position', {...near, latitude: 28.614});
  await tick();
  expect(store.getState().travelledDistance).toBeCloseTo(11, 0);
  expect(draw).not.toHaveBeenCalled();
});
