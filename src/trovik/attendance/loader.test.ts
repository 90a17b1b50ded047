import {waitFor} from '@testing-library/react-native';
import {answerNext} from '~sandbox/testing/network';
import {isLoaderOn, popup} from '~sandbox/testing/shown';
import {AttendanceGate, CheckInGate} from '../common/visit/gates';
import {checkOut, enterVisit} from '../common/visit/openVisit';
import {onErrorHandler} from '../core/overlays/onErrorHandler';
import {underLoader} from '../core/overlays/underLoader';
import {setLocation} from '../core/phone/positionHolder';
import {callOrTell} from '../core/requests/callOrTell';
import {initiateAPICall, initiateOpenApiCall} from '../core/requests/initiateAPICall';
import {dispatch} from '../core/state/store';
import {checkPromoterCheckinStatus as logOut} from '../home/drawer/logout';
import {onUpgradeDistHandler} from '../promotion/distributor/onUpgradeDistHandler';
import {uploadAttendance} from './attendanceRequests';
import {checkInWithoutOtp} from './checkin/checkInRequests';
import {uploadPhoto} from './visit/photoRequests';

const outlet = '9876543210';
const newAddress = () => '';

beforeEach(() => {
  setLocation({latitude: 28.6139, longitude: 77.209});
  dispatch.showError(false);
});

const request = {url: 'https://services.example', payload: {}, read: () => true};

/** A promise that the test resolves. */
function pending<Value>() {
  let resolve = (_: Value) => {};
  const promise = new Promise<Value>(settle => {
    resolve = settle;
  });
  return {promise, resolve};
}

/** Work that goes on, although the user has closed a popup of other work. */
function uncover<Value>(work: Promise<Value>): Promise<Value> {
  onErrorHandler({message2: 'Other work has failed'});
  dispatch.showError(false);
  return work;
}

test.each([
  ['covers the screen', {}, true],
  ['leaves it free if the user can go on', {withoutLoader: true}, false],
])('while a popup has uncovered slow work, a call %s', async (_, manner, isCovered) => {
  const reply = pending<object>();
  const sent = answerNext(reply.promise);
  const slow = pending<void>();
  void uncover(underLoader(() => slow.promise));
  const calling = initiateAPICall({...request, ...manner});
  await waitFor(() => expect(sent).toHaveLength(1));
  const wasCovered = isLoaderOn();
  reply.resolve({});
  await calling;
  expect([wasCovered, isLoaderOn()]).toEqual([isCovered, false]);
  slow.resolve();
});

test('a call from beneath a popup leaves the screen free at its end, though an earlier popup has uncovered slow work', async () => {
  const reply = pending<object>();
  const sent = answerNext(reply.promise);
  const slow = pending<void>();
  void uncover(underLoader(() => slow.promise));
  onErrorHandler({message2: 'Another popup'});
  const calling = initiateAPICall(request);
  await waitFor(() => expect(sent).toHaveLength(1));
  dispatch.showError(false);
  const wasCovered = isLoaderOn();
  reply.resolve({});
  await calling;
  expect([wasCovered, isLoaderOn()]).toEqual([true, false]);
  slow.resolve();
});

test('the photo of a new day is sent under the loader, even if other work has hidden it meanwhile', async () => {
  const reply = pending<object>();
  const address = pending<string>();
  const sent = answerNext({}, reply.promise);
  const starting = uncover(uploadAttendance('photo', address.promise));
  await callOrTell(request);
  address.resolve('Janpath');
  await waitFor(() => expect(sent).toHaveLength(2));
  const wasCovered = isLoaderOn();
  reply.resolve({});
  await starting;
  expect([wasCovered, isLoaderOn()]).toEqual([true, false]);
});

describe.each([
  ['ended', {}],
  ['failed', {meta: {status: 1}}],
])('once other work has %s, the loader still covers', (_, otherReply) => {
  test.each<[string, typeof initiateAPICall, () => Promise<unknown>]>([
    ['a check-in', initiateAPICall, () => checkInWithoutOtp(outlet, false, new AbortController().signal)],
    ['the start of the day', initiateAPICall, () => uploadAttendance('photo', Promise.resolve(''))],
    ["a visit's photo", initiateOpenApiCall, () => uploadPhoto('Compliance', outlet, 'photo')],
    ['the tile "Check-In"', initiateAPICall, () => CheckInGate({newAddress})],
    ['the tile "Start My Day"', initiateAPICall, () => AttendanceGate({newAddress})],
    ['a check-out', initiateAPICall, () => checkOut(enterVisit(outlet), () => '')],
    ['the logout', initiateAPICall, logOut],
    ['the upgrade to distributor', initiateAPICall, onUpgradeDistHandler],
  ])('%s', async (__, send, run) => {
    const answers: ((reply: object) => void)[] = [];
    const later = () => new Promise<object>(resolve => answers.push(resolve));
    const sent = answerNext(later(), later());
    const other = callOrTell(request, send);
    await waitFor(() => expect(sent).toHaveLength(1));
    const running = run();
    answers[0](otherReply);
    await other;
    await waitFor(() => expect(sent).toHaveLength(2));
    // The popup of a failure must be answered first.
    expect(isLoaderOn()).toBe(!popup());
    dispatch.showError(false);
    expect(isLoaderOn()).toBe(true);
    answers[1]({data: {documentId: '1', attendance: {today: {}}}});
    await running;
    expect(isLoaderOn()).toBe(false);
  });
});
