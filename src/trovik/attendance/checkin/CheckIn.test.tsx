import {act, screen, waitFor} from '@testing-library/react-native';
import {Keyboard} from 'react-native';
import {stopVisitTimer} from '@/trovik/common/visit/visitTimer';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch, store} from '@/trovik/core/state/store';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {dayOf} from '~sandbox/bank/replies/attendance';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer, calls} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {openScreen} from '~sandbox/testing/openScreen';
import {badGateway} from '~sandbox/testing/replies';
import {isLoaderOn, popup, shownRoute} from '~sandbox/testing/shown';
import {click, pass, press, settle, submit, touch, touchLoader, type} from '~sandbox/testing/user';

afterEach(stopVisitTimer);

const agents = {
  RET: AGENTS.teamLead,
  RNM: AGENTS.ofRetailersAndMerchants,
  TVK: AGENTS.atMetroStations,
  MER: AGENTS.ofMerchants,
};

const openedVisit = () => waitFor(() => expect(shownRoute()).toBe('MerchantDetails'));
const scan = (data?: string) => act(() => host.emit('onBarcodeScanResult', {status: !!data, data}));

const OTP = '/users/send-otp';
const CHECK_IN = '/dashboard/check-in';
const STATION = '/dashboard/check-in/NCMC';

async function open(category: keyof typeof agents, replies?: Replies, outletNo?: string) {
  const {requests} = await openScreen('CheckIn', {mobileNo: agents[category], replies, params: {outletNo}});
  /** The requests to one path. */
  const sent = (path: string) => requests.filter(request => request.path.endsWith(path));
  return {requests, sent};
}

test('checks in with the OTP that the outlet was sent', async () => {
  const {sent} = await open('RET', undefined, OUTLETS.retailer);
  await press('NEXT');
  await screen.findByText(/^Resend OTP in 1:00 sec$/);
  await type('OTP', '123456');
  await press('VERIFY OTP');
  await openedVisit();
  expect(sent(OTP)[0]).toMatchObject({headers: {requesttype: 'CHECKIN'}, body: {mobileNo: OUTLETS.retailer}});
  expect(sent(CHECK_IN)[0].body).toEqual({
    outletNo: OUTLETS.retailer,
    qRScanEnabled: false,
    feSessionId: 'otp-session',
    langId: '001',
    ver: '1.0',
    otpCode: '123456',
    verToken: 'otp-1',
    categoryName: 'RET',
    otpState: '123456',
    statusCode: '000',
  });
  expect(store.getState()).toMatchObject({
    checkInDetails: {data: {Mobile_No: OUTLETS.retailer}},
    locationConfig: '150',
  });
});

test("the keyboard's key sends the number, then the OTP, each once. An empty field only loses the keyboard", async () => {
  const {sent} = await open('RET');
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  for (const [field, text] of [
    ['mobile number', OUTLETS.retailer],
    ['OTP', '123456'],
  ]) {
    dismiss.mockClear();
    await submit(field);
    expect(dismiss).toHaveBeenCalled();
    await type(field, text);
    await submit(field);
  }
  await openedVisit();
  expect([sent(OTP).length, sent(CHECK_IN).length]).toEqual([1, 1]);
});

test("at a metro station the keyboard's key begins no visit", async () => {
  const {requests} = await open('TVK', undefined, OUTLETS.retailer);
  await submit('mobile number');
  expect(requests).toEqual([]);
});

test.each([
  ['12345', 'Please enter a valid mobile number'],
  ['12345abcde', 'Please enter a valid mobile number'],
])('sends nothing to the number "%s"', async (number, message) => {
  const {requests} = await open('RET');
  await type('mobile number', number);
  await press('NEXT');
  await screen.findByText(message);
  expect(requests).toEqual([]);
});

test.each([
  ['a wrong OTP', ok({CheckIn: false}, {description: 'Wrong OTP'}), 'VERIFY OTP'],
  ['a locked one', refuse('Ask for a new OTP', {code: '500'}), 'NEXT'],
  ['any other refusal', refuse('Not your outlet'), 'VERIFY OTP'],
])('after %s', async (_, reply, button) => {
  await open('RET', {[CHECK_IN]: reply}, OUTLETS.retailer);
  await press('NEXT');
  await screen.findByText('VERIFY OTP');
  await type('OTP', '12345');
  await press('VERIFY OTP');
  await screen.findByText('Please enter correct OTP');
  await type('OTP', '111111');
  await press('VERIFY OTP');
  await screen.findByText((reply.body as {meta: {description: string}}).meta.description);
  await screen.findByText(button);
  expect(screen.queryByDisplayValue('111111')).toBeNull();
});

test('a success without a visit is a technical error', async () => {
  await open('TVK', {[STATION]: ok(null, {description: 'SUCCESS'})}, OUTLETS.retailer);
  await press('NEXT');
  await screen.findByText('Technical error, please try again later.');
});

test('a metro station needs no OTP, and a refusal asks for none', async () => {
  const replies = [ok({CheckIn: false}, {description: 'Unknown station'})];
  const {sent} = await open('TVK', {[STATION]: () => replies.shift() ?? ok({Mobile_No: OUTLETS.retailer})});
  await type('mobile number', OUTLETS.retailer);
  answer('device.position', {latitude: 19.076, longitude: 72.8777});
  await press('NEXT');
  await screen.findByText('Unknown station');
  await press('NEXT');
  await openedVisit();
  expect(sent(STATION)[1]).toMatchObject({
    headers: {latitude: '19.076000'},
    body: {outletNo: OUTLETS.retailer, qRScanEnabled: false, categoryName: 'TVK'},
  });
});

test('while a check-in waits for its position, a popup of other work lets nobody enter another station', async () => {
  let locate = (_: object) => {};
  const position = new Promise(resolve => {
    locate = resolve;
  });
  await open('TVK', undefined, OUTLETS.retailer);
  answer('device.position', () => position);
  await press('NEXT');
  act(() => onErrorHandler({message2: 'Other work has failed'}));
  await press('Ok');
  expect(isLoaderOn()).toBe(true);
  locate({latitude: 28.6139, longitude: 77.209});
  await openedVisit();
});

test('a visit that the bank has begun is shown, even if the user has left the screen', async () => {
  const leave = () => {
    navigationRef.goBack();
    return ok({Mobile_No: OUTLETS.retailer});
  };
  await open('TVK', {[STATION]: leave}, OUTLETS.retailer);
  await press('NEXT');
  await openedVisit();
  act(() => navigationRef.goBack());
  expect(shownRoute()).toBe('Dashboard');
});

test.each([
  ['the same outlet', OUTLETS.retailer, undefined],
  ['another one', OUTLETS.retailerAndMerchant, 'Checkout not done for earlier location'],
])(
  'after a visit that the bank has begun without an answer, a check-in at %s leads into it',
  async (_, next, told) => {
    const begin: Replies[string] = (_request, bank) => {
      dayOf(bank).visit = {Mobile_No: OUTLETS.retailer};
      return badGateway;
    };
    const {sent} = await open('TVK', {[STATION]: begin}, OUTLETS.retailer);
    // Left by an automatic check-out while the visit's screen was closed
    act(() => dispatch.displaySuccessMessage(true));
    await press('NEXT');
    await screen.findByText('Technical error, please try again later.');
    await press('Ok');
    await type('mobile number', next);
    await press('NEXT');
    await settle();
    expect(popup()?.message2).toBe(told);
    await openedVisit();
    expect(sent(STATION)).toHaveLength(1);
    expect(store.getState().dispSuccMsg).toBe(false);
    // The visit's screen sends requests of its own.
    await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  },
);

const vpa = `${OUTLETS.retailer}@vantor`;
const QR_CODE = `upi://pay?pa=${vpa}`;

test.each([
  ['with the name of the shop', `${QR_CODE}&pn=Shop`],
  ['without a name', QR_CODE],
])('a merchant is checked in once, even if the code is reported twice: %s', async (_, code) => {
  const {requests} = await open('MER');
  answer('GeoLocation.trovikStartBarcodeScan', undefined);
  await press('Scan QR to Check In');
  await waitFor(() => expect(calls.map(({name}) => name)).toContain('GeoLocation.trovikStartBarcodeScan'));
  expect(screen.queryByText('Scan QR to Check In')).toBeNull();
  scan(code);
  scan(code);
  await openedVisit();
  expect(requests.slice(0, 2).map(({body}) => body)).toEqual([
    {vpa},
    {outletNo: OUTLETS.retailer, qRScanEnabled: true, categoryName: 'MER'},
  ]);
});

test.each([
  ['a cancelled scan', undefined, 0],
  ['a code without a payee', 'https://shop.example', 0],
  ['a merchant without a number', 'upi://pay?pa=nobody@vantor', 1],
])('%s starts no check-in, whatever is typed', async (_, code, lookups) => {
  const {requests} = await open('RNM');
  await type('mobile number', OUTLETS.retailer);
  answer('GeoLocation.trovikStartBarcodeScan', undefined);
  await press('Check-in via QR');
  scan(code);
  if (code) await screen.findByText('Please enter the mobile number');
  await screen.findByText('NEXT');
  expect(requests).toHaveLength(lookups);
  expect(store.getState().toggleLoader).toBe(false);
});

test('a check-in by a scan empties the field for the number', async () => {
  await open('RNM');
  await type('mobile number', OUTLETS.retailerAndMerchant);
  scan(QR_CODE);
  await openedVisit();
  act(() => navigationRef.goBack());
  expect(await screen.findByLabelText('mobile number')).toHaveProp('value', '');
});

test('without permission for the camera, the popup leads to the settings, and the screen stays', async () => {
  answer('device.permission', false);
  await open('MER');
  await press('Scan QR to Check In');
  await screen.findByText('Please provide camera permission');
  await press('Ok');
  await screen.findByText('Scan QR to Check In');
  expect(calls.at(-1)?.name).toBe('device.appSettings');
});

test('if two check-in screens are open, only the one in front takes a scanned code', async () => {
  const {sent} = await open('MER');
  act(() => openRoute('MapWithOutlets'));
  act(() => openRoute('CheckIn'));
  await screen.findAllByText('Scan QR to Check In');
  scan(QR_CODE);
  await openedVisit();
  expect(sent('/merchant/checkIn/details')).toHaveLength(1);
});

describe('a visit to a metro station', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each<[string, number, () => Promise<void>, checkOuts: number]>([
    ['the same taps', 490, () => touch('Check Out', 400), 0],
    ['a tap half a second later', 500, () => touch('Check Out', 400), 1],
    ['a screen reader or a key', 200, () => click('Check Out'), 1],
  ])('after taps on "NEXT" and the loader, %s after %i ms', async (_, pause, checkOut, checkOuts) => {
    const slowly = {...ok({}), delay: 1000};
    const {sent} = await open('TVK', {'/retailer/details': slowly}, OUTLETS.retailer);
    await touch('NEXT', 400);
    await pass(900);
    touchLoader(400);
    await pass(pause);
    expect({route: shownRoute(), isLoading: isLoaderOn()}).toEqual({
      route: 'MerchantDetails',
      isLoading: false,
    });
    await checkOut();
    await settle();
    expect(sent('/dashboard/check-out')).toHaveLength(checkOuts);
  });
});
