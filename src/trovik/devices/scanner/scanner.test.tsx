import {act, screen} from '@testing-library/react-native';
import type {ScanResult} from '@/host/GeoLocation';
import {closeFrame} from '@/trovik/core/frameLife';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {whenScreenIsFree} from '@/trovik/core/overlays/whenScreenIsFree';
import {endSession} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {MEMBERS} from '~sandbox/bank/numbers';
import {cartonLabel, codes} from '~sandbox/bank/replies/devices';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer, calls} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {viewingMember} from '~sandbox/roots/scenes/devices';
import {HUB_HEAD} from '~sandbox/roots/scenes/team';
import {callsOf, eventsLogged} from '~sandbox/testing/hostCalls';
import {openScreen} from '~sandbox/testing/openScreen';
import {reachEnd} from '~sandbox/testing/scroll';
import {inFront, isLoaderOn, popup, shownRoute} from '~sandbox/testing/shown';
import {pass, pressBack, pressTwice, settle, tap} from '~sandbox/testing/user';

const HOME = 'devicemanagementwrapper';
const SCANNER = 'barcodescanningwrapper';
const VALIDATE = '/serial-no/details';
const SAVE = '/save/deviceStatus';
const BOOK = '/superbox/scan';

/** What is pressed on the way to the scanner. A team member's list is opened without the device home. */
const ways = {
  home: ['Add New Device'],
  accept: ['My Orders', /ORD5001/, 'Accept Order'],
  reject: ['My Orders', /ORD5001/, 'Reject Order', 'Other', 'Reject Order'],
  list: ['My Devices', 'Add new device'],
  redeploy: ['My Devices', 'Returned Devices', new RegExp(codes.returned), 'REDEPLOY'],
  repair: ['My Devices', 'Returned Devices', new RegExp(codes.returned), 'REPAIR'],
  member: ['Add new device'],
  'member, repair': ['Returned Devices', new RegExp(codes.returned), 'REPAIR'],
};
type Way = keyof typeof ways;

async function openScanner(way: Way, replies?: Replies) {
  const scene = {state: viewingMember, replies};
  const {requests} = await (way.startsWith('member')
    ? openScreen('MyDevices', {...scene, params: {fromScreen: 'teamDetails'}})
    : openScreen(HOME, scene));
  await settle();
  await tap(...ways[way]);
  requests.length = 0;
  return {
    /** As text, so that the order of the fields counts. */
    sent: (path: string) =>
      requests.filter(request => request.path.endsWith(path)).map(({body}) => JSON.stringify(body)),
    asked: () => requests.map(({path}) => path.split('/').at(-1)),
  };
}

async function report(result?: ScanResult) {
  act(() => host.emit('onBarcodeScanResult', result));
  await settle();
}
const scan = (data: string) => report({status: true, data});
const starts = () => callsOf('GeoLocation.trovikStartBarcodeScan').length;

const carton = cartonLabel('C1001', 1);
const inCarton = [{deviceId: '863000001001100'}];
const cartonAs = (status: string) => ({superBoxId: 'C1001', status, deviceIdLists: inCarton});
const saved = (status: string, deviceId = codes.device) => ({status, deviceId});

interface ScanCase {
  way: Way;
  scanned: string;
  /** The question, and the screen beneath it. */
  question: [RegExp, string];
  button: string;
  sends?: object;
  /** The result, and the screen beneath it. Then "OK" is pressed. */
  result?: [RegExp, string];
  lastScreen: string;
  /** The other requests, which load lists and counts. */
  loads?: string[];
}

const accepted = /SOUNDBOX has been added/;
const repaired = /^has been sent for repair/;
const toAccept = /will be accepted and assigned to you/;
const count = 'directReoprteeCount';

// biome-ignore format: one case a line
const scanCases: ScanCase[] = [
  {way: 'home', scanned: codes.device, question: [toAccept, HOME], button: 'Yes', sends: saved('Accepted'), result: [accepted, HOME], lastScreen: HOME},
  {way: 'home', scanned: codes.device, question: [toAccept, HOME], button: 'No', lastScreen: HOME},
  {way: 'home', scanned: codes.held, question: [/already/, HOME], button: 'OK', lastScreen: HOME},
  {way: 'home', scanned: codes.returned, question: [/was returned/, HOME], button: 'No', sends: saved('Refurbished', codes.returned), result: [repaired, HOME], lastScreen: HOME},
  {way: 'home', scanned: carton, question: [toAccept, SCANNER], button: 'Yes', sends: cartonAs('Accepted'), result: [accepted, HOME], lastScreen: HOME},
  {way: 'accept', scanned: carton, question: [/to your bucket$/, SCANNER], button: 'No', lastScreen: SCANNER},
  {way: 'accept', scanned: carton, question: [toAccept, SCANNER], button: 'Yes', sends: {orderId: 'ORD5001', ...cartonAs('Accepted')}, result: [accepted, HOME], lastScreen: HOME},
  {way: 'reject', scanned: carton, question: [/1 devices will be rejected\./, SCANNER], button: 'Yes', sends: {orderId: 'ORD5001', superBoxId: 'C1001', status: 'Rejected', remarks: 'Other', deviceIdLists: inCarton}, result: [/^SOUNDBOX SB-4G has been rejected/, HOME], lastScreen: HOME},
  {way: 'reject', scanned: codes.device, question: [/Sound Box 4G will/, HOME], button: 'Yes', sends: {...saved('Rejected'), remarks: 'Other', oderId: 'ORD5001'}, result: [/has been rejected/, HOME], lastScreen: HOME},
  {way: 'list', scanned: codes.device, question: [toAccept, 'MyDevices'], button: 'Yes', sends: saved('Accepted'), result: [accepted, 'MyDevices'], lastScreen: 'MyDevices', loads: ['my-devices']},
  {way: 'list', scanned: carton, question: [toAccept, SCANNER], button: 'Yes', sends: cartonAs('Accepted'), result: [accepted, 'MyDevices'], lastScreen: 'MyDevices', loads: ['my-devices']},
  {way: 'redeploy', scanned: codes.returned, question: [toAccept, HOME], button: 'Yes', sends: saved('Accepted', codes.returned), result: [accepted, HOME], lastScreen: 'MyDevices', loads: ['my-devices']},
  {way: 'repair', scanned: codes.returned, question: [/sent for repair/, HOME], button: 'Yes', sends: saved('Refurbished', codes.returned), result: [repaired, HOME], lastScreen: 'MyDevices', loads: ['return-devices']},
  {way: 'repair', scanned: carton, question: [/1 devices will be sent for repair\./, SCANNER], button: 'Yes', sends: cartonAs('Repair'), result: [/Number of devices/, HOME], lastScreen: HOME},
  {way: 'member', scanned: codes.device, question: [toAccept, 'MyDevices'], button: 'Yes', sends: saved('Accepted'), result: [accepted, 'MyDevices'], lastScreen: 'MyDevices', loads: [count, 'my-devices']},
  {way: 'member', scanned: carton, question: [toAccept, SCANNER], button: 'No', lastScreen: SCANNER, loads: [count, 'return-devices']},
  {way: 'member, repair', scanned: codes.returned, question: [/sent for repair/, HOME], button: 'No', lastScreen: 'MyDevices'},
  {way: 'member, repair', scanned: codes.returned, question: [/sent for repair/, HOME], button: 'Yes', sends: saved('Refurbished', codes.returned), result: [repaired, HOME], lastScreen: 'MyDevices', loads: [count, 'return-devices']},
];

afterEach(() => void jest.useRealTimers());

test.each(scanCases)(
  '$way: $question, $button',
  async ({way, scanned, question, button, sends, result, lastScreen, loads = []}) => {
    const {sent, asked} = await openScanner(way);
    expect(starts()).toBe(1);
    await scan(scanned);
    expect([screen.getAllByText(question[0]).length > 0, shownRoute()]).toEqual([true, question[1]]);
    await pressTwice(button);
    await settle();
    expect([...sent(BOOK), ...sent(SAVE)]).toEqual(sends ? [JSON.stringify(sends)] : []);
    if (result) {
      await screen.findByText(result[0]);
      expect(shownRoute()).toBe(result[1]);
      await tap('OK');
    }
    expect(shownRoute()).toBe(lastScreen);
    expect(asked().filter(path => !['details', 'scan', 'deviceStatus'].includes(path ?? ''))).toEqual(loads);
    expect(store.getState()).toMatchObject({toggleLoader: false, fetchCustomBottomSheet: false});
  },
);

test.each<[Way, string, object]>([
  ['home', ' 12 -34-5', {imeiNo: ' 12 '}],
  ['accept', '12\r', {imeiNo: '12\r'}],
  ['repair', '12', {imeiNo: '12', optionClicked: 'Repair'}],
])('%s: the code %j is validated once, though it is reported twice', async (way, data, body) => {
  const {sent} = await openScanner(way);
  act(() => host.emit('onBarcodeScanResult', {status: true, data}));
  await scan(data);
  expect(sent(VALIDATE)).toEqual([JSON.stringify(body)]);
});

test.each([
  [
    'with two numbers and spoiled codes',
    ' Carton No.: A \r\nQTY.: 2\r 11 \r2 2\rx3\r44\rCarton No.: B',
    'B',
    ['11', '44'],
  ],
  ['with other line breaks', 'Carton No.: A\n11\n22', 'A\n11\n22', []],
])('a carton label %s', async (_, label, superBoxId, devices) => {
  const {sent} = await openScanner('home');
  await scan(label);
  await tap('Yes');
  expect(JSON.parse(sent(BOOK)[0])).toMatchObject({
    superBoxId,
    deviceIdLists: devices.map(deviceId => ({deviceId})),
  });
});

test.each<[string, string, Replies, string]>([
  ['an empty code', '', {}, 'Please scan a valid barcode'],
  ['a carton without a number', cartonLabel(''), {}, 'Please scan a valid barcode'],
  ['a refusal', codes.refused, {}, 'This device is assigned to another agent.'],
  ['a reply without a record', codes.device, {[VALIDATE]: ok()}, 'Technical error, please try again later.'],
])('after %s the scanner stays, and scans again', async (_, code, replies, message) => {
  await openScanner('home', replies);
  await scan(code);
  expect(inFront()).toEqual({route: SCANNER, popup: message});
  expect(store.getState().fetchCustomBottomSheet).toBe(false);
  await tap('Ok', 'Scan');
  expect(starts()).toBe(2);
});

test('after a scan without a code, the scanner can start again; its back key closes the screen', async () => {
  await openScanner('home');
  await tap('Scan', 'Flashlight');
  expect([starts(), popup()]).toEqual([1, undefined]);
  await report({status: false});
  await tap('Flashlight');
  expect(popup()?.message2).toBe('Please enable the scanner to use your flashlight');
  await tap('Ok', 'Scan');
  expect(starts()).toBe(2);
  await report();
  await tap('Scan');
  expect(starts()).toBe(3);
  await report({status: false, backPressed: true});
  expect(shownRoute()).toBe(HOME);
});

test('without the microphone the scanner never starts', async () => {
  answer('device.permission', (name: string) => name !== 'microphone');
  await openScanner('home');
  await tap('Ok', 'Scan');
  expect([popup()?.message2, starts()]).toEqual(['Please provide camera and audio permission', 0]);
});

test.each<[Way, string, string?]>([
  ['accept', carton, 'TVK_C_DM_ACPT_ORD_SUCCESS_SCAN_MORE_BTN'],
  ['reject', carton, 'TVK_C_DM_RJCT_ORD_SUCCESS_SCAN_MORE_BTN'],
  ['member', codes.device, 'TVK_C_DM_ACCEPT_DEVICE_SCAN_MORE_BTN'],
  ['member, repair', codes.returned, undefined],
])('%s: "Scan more" starts the scanner once, for a plain addition', async (way, first, event) => {
  const {sent} = await openScanner(way);
  await scan(first);
  await tap('Yes');
  calls.length = 0;
  await tap('Scan more');
  expect({...inFront(), starts: starts(), event: eventsLogged()[0]}).toEqual({
    route: SCANNER,
    starts: 1,
    event,
  });
  await scan(carton);
  await tap('Yes');
  expect(sent(BOOK).at(-1)).toBe(JSON.stringify(cartonAs('Accepted')));
});

test.each([
  ['"Scan more" and back', () => tap('Scan more').then(pressBack)],
  ['the grab bar', () => tap('Close')],
])('after a booking and %s the list is loaded again', async (_, leave) => {
  const {sent} = await openScanner('list');
  await scan(codes.device);
  await tap('Yes');
  await leave();
  await screen.findByText(codes.device);
  expect(sent('/my-devices')).toHaveLength(1);
});

test('a carton waits for a page of orders that is still loading', async () => {
  jest.useFakeTimers();
  const {sent} = await openScanner('accept', {
    '/orders/details': ({body}) => ({
      ...ok({orderList: [{order_id: `ORD500${body.page}`, acceptRejectFlag: true}], totalPageCount: 2}),
      delay: body.page === 2 ? 800 : 0,
    }),
  });
  await reachEnd();
  await scan(carton);
  await tap('Yes');
  expect([sent(BOOK).length, store.getState().toggleLoader]).toEqual([0, true]);
  await scan(carton);
  await pass(1000);
  screen.getByText(accepted);
  expect([sent(BOOK).length, store.getState().toggleLoader]).toEqual([1, false]);
});

test('a late validation closes no other screen', async () => {
  jest.useFakeTimers();
  await openScanner('list', {[VALIDATE]: {...ok({deviceId: '1'}), delay: 1000}});
  await scan(codes.device);
  act(() => navigationRef.goBack());
  await pass(1200);
  expect([shownRoute(), store.getState().fetchCustomBottomSheet]).toEqual(['MyDevices', true]);
});

test('a scan is validated, though one from before the host closed the app has no answer yet', async () => {
  const {sent} = await openScanner('home');
  act(() => host.emit('onBarcodeScanResult', {status: true, data: codes.held}));
  act(closeFrame);
  await scan(codes.device);
  expect(sent(VALIDATE)).toEqual([codes.held, codes.device].map(imeiNo => JSON.stringify({imeiNo})));
});

test('a failure in the background that waits for the end of a scan is not hidden by its sheet', async () => {
  await openScanner('home');
  const sheets: boolean[] = [];
  act(() => host.emit('onBarcodeScanResult', {status: true, data: codes.device}));
  whenScreenIsFree(() => sheets.push(store.getState().fetchCustomBottomSheet));
  await settle();
  expect(sheets).toEqual([true]);
});

test('a booking that is answered after the sign-out shows nothing', async () => {
  jest.useFakeTimers();
  await openScanner('accept', {[BOOK]: {...ok({count: 1}), delay: 1000}});
  await scan(carton);
  await tap('Yes');
  act(endSession);
  await pass(1200);
  expect(store.getState()).toMatchObject({toggleLoader: false, fetchCustomBottomSheet: false});
});

test('a carton that was refused can be scanned again', async () => {
  const {sent} = await openScanner('accept', {[BOOK]: refuse('Not this order')});
  for (const times of [1, 2]) {
    await scan(carton);
    await tap('Yes');
    expect({...inFront(), sent: sent(BOOK).length}).toEqual({
      route: SCANNER,
      popup: 'Not this order',
      sent: times,
    });
    await tap('Ok');
  }
});

test("a lead books a device from a member's details, and returns to them with the new count", async () => {
  let devices = 7;
  const {requests} = await openScreen('viewmyteam', {
    mobileNo: HUB_HEAD,
    params: {isroot: true},
    replies: {[`/${count}`]: () => ok({devices: devices++})},
  });
  await settle();
  await tap('View more of Meera Nair', 'Devices: 7');
  await screen.findByText('Total Devices 7');
  await tap('Add new device');
  await scan(codes.device);
  await tap('Yes', 'OK');
  await screen.findByText(codes.device);
  const lists = requests.filter(({path}) => path.endsWith('/my-devices'));
  expect(lists.map(({body}) => body.teamMemberUserNumber)).toEqual([MEMBERS.meera, MEMBERS.meera]);

  await pressBack();
  expect(shownRoute()).toBe('viewmyteamdetails');
  expect(screen.getByLabelText('Devices: 8')).toBeOnTheScreen();
});

test("the loader doesn't blink between a member's new count and list", async () => {
  await openScanner('member');
  await scan(codes.device);
  await tap('Yes');
  const changes = [isLoaderOn()];
  const stopLooking = store.subscribe(
    () => void (isLoaderOn() !== changes.at(-1) && changes.push(isLoaderOn())),
  );
  await tap('OK');
  stopLooking();
  expect(changes).toEqual([false, true, false]);
});

test("the device home that opens over a member's list leads to the user's own devices", async () => {
  const {sent} = await openScanner('member, repair');
  await scan(codes.returned);
  await tap('Close', 'My Devices');
  expect(sent('/my-devices')).toEqual([JSON.stringify({pageSize: 20, pageNumber: 1})]);
  expect(screen.queryByText('Device My Team')).toBeNull();
  expect(screen.getByText('Device Management')).toBeOnTheScreen();
});
