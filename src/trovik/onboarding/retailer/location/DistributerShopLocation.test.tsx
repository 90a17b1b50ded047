import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {AGENTS, RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, forget} from '~sandbox/host/answers';
import {callsOf, toasts} from '~sandbox/testing/hostCalls';
import {atState, openRetailerStep, STATE, submit} from '~sandbox/testing/openRetailerStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, pressTwice, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'distributerlocation';
const NEW = RETAILERS.new;
const OTHER_DISTRIBUTOR = '9000000008';
const DISTRIBUTOR = 'Please enter your state distributor Number';
const GEOCODER = 'GeoLocation.getAddress';
const MAPPING = '/parent-mapping';
const CREATION = '/customers/create';

const isCovered = () => !!screen.queryByText(/^We are fetching your location/);
const lookups = () => callsOf(GEOCODER).length;

async function proceedWith(distNumber: string, ms?: number) {
  await type(DISTRIBUTOR, distNumber);
  await submit('Proceed', ms);
}

test('maps the distributor, creates the customer and keeps the mode of the photo check', async () => {
  const sent = await openRetailerStep(ROUTE, NEW, {state: {verificationMode: ''}});
  await proceedWith('900000000');
  expect(screen.getAllByText(DISTRIBUTOR)).toHaveLength(2);
  await proceedWith(AGENTS.distributor);
  expect(inFront()).toEqual({route: 'retailerdetails'});
  const parties = {
    distNumber: AGENTS.distributor,
    circle: 'Delhi',
    appId: `RET${NEW}-1`,
    customerId: NEW,
  };
  expect(sent(MAPPING)).toMatchObject([{body: {...parties, pincode: '110001', state: 'DELHI'}}]);
  expect(sent(CREATION)).toMatchObject([
    {body: {...parties, customerNumber: NEW, promoterNumber: AGENTS.teamLead}},
  ]);
  expect(store.getState()).toMatchObject({
    customerID: `customer-RET${NEW}-1`,
    circleState: 'Delhi',
    verificationMode: 'SHOP_PHOTO_AUTOMATED_VERIFICATION',
  });
});

test("if the reply to the creation has no id, the customer's id comes from the state", async () => {
  await openRetailerStep(ROUTE, NEW, {
    replies: {
      [CREATION]: ok({}),
      [STATE]: inTurn(atState(5001.5), atState(5002, {customer: {customerId: 'late'}})),
    },
  });
  await proceedWith(AGENTS.distributor);
  expect(store.getState().customerID).toBe('late');
});

const refused = {status: 'FAILED', message: 'No.'};

test.each<[string, Reply, string, number]>([
  ['a lost state', refuse('No.'), AGENTS.distributor, 1],
  ['a refused mode', atState(5002, {shopPhotoVerificationModeDetails: refused}), AGENTS.distributor, 1],
  ['a lost state, with another distributor,', refuse('No.'), OTHER_DISTRIBUTOR, 2],
  ['a failed check', atState(5001.5, {aboepStateResponse: refused}), AGENTS.distributor, 2],
])(
  'once the customer is created, "Proceed" after %s maps again only if it must',
  async (_, reply, distNumber, mappings) => {
    const sent = await openRetailerStep(ROUTE, NEW, {replies: {[STATE]: inTurn(atState(5001.5), reply)}});
    await proceedWith(AGENTS.distributor);
    expect(inFront()).toEqual({route: ROUTE, popup: 'No.'});
    await press('Ok');
    await proceedWith(distNumber);
    expect(sent(MAPPING)).toHaveLength(mappings);
  },
);

const created = atState(5002, {shopPhotoVerificationModeDetails: {status: 'SUCCESS'}});
const unchanged = atState(5001.5);

/** `wait` are the replies to the wait for the creation, which asks 20 times. */
test.each<[string, string, Reply, Reply[], Reply, string, number, string?]>([
  ['a lost answer', 'was created all the same', lost, [], created, 'retailerdetails', 1],
  ['a lost answer', 'was not created', lost, [], unchanged, ROUTE, 2, MessageConst.SOMETHING_WENT_WRONG],
  ['no decision', 'was created late', ok({}), Array(20).fill(unchanged), created, 'retailerdetails', 1],
  [
    'no decision',
    'was not created',
    ok({}),
    Array(20).fill(unchanged),
    unchanged,
    ROUTE,
    2,
    MessageConst.SERVER_CONNECTION_FAILURE,
  ],
])('after %s the customer %s', async (...[, , creation, wait, state, route, times, told]) => {
  const sent = await openRetailerStep(ROUTE, NEW, {
    replies: {[CREATION]: creation, [STATE]: inTurn(unchanged, ...wait, state)},
  });
  await proceedWith(AGENTS.distributor, 60_000);
  await press('Ok');
  await submit('Proceed', 60_000);
  expect({...inFront(), mappings: sent(MAPPING).length, creations: sent(CREATION).length}).toEqual({
    route,
    popup: told,
    mappings: times,
    creations: times,
  });
});

test('a customer who is created only while the distributor is mapped again is found at the next "Proceed"', async () => {
  const sent = await openRetailerStep(ROUTE, NEW, {
    replies: {[CREATION]: lost, [STATE]: inTurn(...Array(4).fill(unchanged), created)},
  });
  await proceedWith(AGENTS.distributor);
  for (const _ of [1, 2]) {
    await press('Ok');
    await submit('Proceed', 60_000);
  }
  expect({...inFront(), mappings: sent(MAPPING).length, creations: sent(CREATION).length}).toEqual({
    route: 'retailerdetails',
    mappings: 2,
    creations: 1,
  });
});

test('after a lost mapping to another distributor the former one is mapped again', async () => {
  const sent = await openRetailerStep(ROUTE, NEW, {
    replies: {[STATE]: inTurn(atState(5001.5), refuse('No.')), [MAPPING]: inTurn(ok({}), lost, ok({}))},
  });
  for (const distNumber of [AGENTS.distributor, OTHER_DISTRIBUTOR, AGENTS.distributor]) {
    await proceedWith(distNumber);
    await press('Ok');
  }
  expect(sent(MAPPING).map(({body}) => body.distNumber)).toEqual([
    AGENTS.distributor,
    OTHER_DISTRIBUTOR,
    AGENTS.distributor,
  ]);
});

test('after three series of four lookups the home opens', async () => {
  answer(GEOCODER, {pin: null});
  await openRetailerStep(ROUTE, NEW);
  for (const series of [1, 2, 3]) {
    await pass(10_000);
    expect({...inFront(), lookups: lookups(), isCovered: isCovered()}).toEqual({
      route: ROUTE,
      popup: MessageConst.UNABLE_FETCH_LOC,
      lookups: 4 * series,
      isCovered: false,
    });
    await pressTwice('Retry');
  }
  await pass(10_000);
  expect({...inFront(), lookups: lookups()}).toEqual({route: 'Dashboard', lookups: 12});
});

test('the error about the PIN code goes when a retry has found it', async () => {
  const complaint = 'Please enable your location for fetching pin';
  answer(GEOCODER, {});
  await openRetailerStep(ROUTE, NEW);
  await press('Proceed');
  screen.getByText(complaint);
  forget(GEOCODER);
  await pass(4000);
  expect(screen.queryByText(complaint)).toBeNull();
});

test('the lookups end when the screen is left', async () => {
  answer(GEOCODER, {});
  await openRetailerStep(ROUTE, NEW);
  act(() => openRoute('Dashboard'));
  await pass(20_000);
  expect({...inFront(), lookups: lookups()}).toEqual({route: 'Dashboard', lookups: 1});
});

test('without location services "Proceed" starts the lookup, and again while the state is missing', async () => {
  answer('device.locationServices', 'cancelled');
  const replies = {'/api/v1/pincodes/{pin}': inTurn(refuse('No.'), ok({circle: 'Delhi', state: 'Delhi'}))};
  await openRetailerStep(ROUTE, NEW, {replies});
  expect(isCovered()).toBe(false);
  forget('device.locationServices');
  await proceedWith(AGENTS.distributor);
  expect({...inFront(), toast: toasts()[0]}).toEqual({
    route: ROUTE,
    popup: 'No.',
    toast: 'Fetching location please try again later...',
  });
  await press('Ok');
  await submit();
  await submit();
  expect(inFront()).toEqual({route: 'retailerdetails'});
});
