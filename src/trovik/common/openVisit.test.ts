import {screen} from '@testing-library/react-native';
import {answer} from '../../../sandbox/answers';
import {ok, type Replies, refuse} from '../../../sandbox/bank/reply';
import {openScreen} from '../../../sandbox/openScreen';
import {endSession} from '../core/session';
import {actions} from '../core/state';
import {store} from '../core/store';
import {checkOut, closeOpenVisit} from './openVisit';
import {startVisitTimer, stopVisitTimer} from './visitTimer';

const path = '/dashboard/check-out';

/** A visit that is going on; gives what is asked of the bank. */
async function visit(replies?: Replies) {
  const session = await openScreen('Dashboard', {replies});
  screen.unmount();
  startVisitTimer(() => undefined);
  return session.requests;
}

afterEach(stopVisitTimer);

const isTimerOn = () => store.getState().nIntervalID !== 0;

test('a tick and a tap together check out once, with what is typed by then', async () => {
  const requests = await visit();
  let remarks = '';
  const read = () => ({outletNo: '9811100001', remarks});
  const both = Promise.all([checkOut(read), checkOut(read, {positionFirst: true})]);
  remarks = 'Shop closed';
  expect(await both).toEqual([true, true]);
  expect(requests.map(({body}) => body)).toEqual([{outletNo: '9811100001', remarks: 'Shop closed'}]);
  expect(isTimerOn()).toBe(false);
});

test('after a refusal the visit goes on and can be checked out again', async () => {
  const replies = [refuse('Please try later'), ok({})];
  await visit({[path]: () => replies.shift() ?? ok({})});
  const read = () => ({outletNo: '9811100001', remarks: ''});
  expect(await checkOut(read)).toBe(false);
  expect(isTimerOn()).toBe(true);
  expect(await checkOut(read)).toBe(true);
});

test('without a position nothing is sent, and the next try is free', async () => {
  const requests = await visit();
  const read = () => ({outletNo: '9811100001', remarks: ''});
  answer('device.position', () => {
    throw {code: 3};
  });
  expect(await checkOut(read, {positionFirst: true})).toBe(false);
  expect(requests).toEqual([]);
  expect(await checkOut(read)).toBe(true);
});

test('an answer that comes after the sign-out leaves the next user alone', async () => {
  await visit({[path]: {...ok({}), delay: 50}});
  store.dispatch(actions.setLocationConfig('150'));
  const closing = checkOut(() => ({outletNo: '9811100001', remarks: ''}));
  endSession();
  expect(isTimerOn()).toBe(false);
  expect(store.getState().locationConfig).toBeNull();

  startVisitTimer(() => undefined);
  expect(await closing).toBe(false);
  expect(isTimerOn()).toBe(true);
});

test.each([
  ['no visit is open', ok(null), true, []],
  [
    'one is left open',
    ok({inOrOut: 'LATEST_STATUS_CHECKIN', Mobile_No: '9811100001'}),
    true,
    [{outletNo: '9811100001', remarks: 'application kill'}],
  ],
  ['the bank does not say', refuse('Not now'), false, []],
])('closes what is open when %s', async (_, latest, closed, checkOuts) => {
  const requests = await visit({'/dashboard/checkinoutdetails': latest});
  expect(await closeOpenVisit('application kill')).toBe(closed);
  expect(requests.filter(request => request.path.endsWith(path)).map(({body}) => body)).toEqual(checkOuts);
});
