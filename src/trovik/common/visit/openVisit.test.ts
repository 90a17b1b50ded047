import {screen} from '@testing-library/react-native';
import {endSession} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {OUTLETS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {checkOut, closeOpenVisit, enterVisit} from './openVisit';
import {startVisitTimer, stopVisitTimer} from './visitTimer';

const path = '/dashboard/check-out';

/** Returns the requests to the bank. */
async function signIn(replies?: Replies) {
  const {requests} = await openScreen('Dashboard', {replies});
  screen.unmount();
  return requests;
}

function begin() {
  startVisitTimer(() => undefined);
  return enterVisit(OUTLETS.retailer);
}

afterEach(stopVisitTimer);

const isTimerOn = () => store.getState().nIntervalID !== 0;

test('two check-outs at once send one request, with the remarks that are typed by then', async () => {
  const requests = await signIn();
  const visit = begin();
  let remarks = '';
  const both = Promise.all([checkOut(visit, () => remarks), checkOut(visit, () => remarks)]);
  remarks = 'Shop closed';
  expect(await both).toEqual([true, true]);
  expect(requests.map(({body}) => body)).toEqual([{outletNo: OUTLETS.retailer, remarks: 'Shop closed'}]);
  expect(isTimerOn()).toBe(false);
});

test('an answer that comes after the sign-out changes nothing for the next user', async () => {
  await signIn({[path]: {...ok({}), delay: 50}});
  const closing = checkOut(begin(), () => '');
  dispatch.setLocationConfig('150');
  endSession();
  expect(isTimerOn()).toBe(false);
  expect(store.getState().locationConfig).toBeNull();

  begin();
  expect(await closing).toBe(false);
  expect(isTimerOn()).toBe(true);
});

test.each([
  ['no visit is open', ok(null), true, []],
  [
    'one is left open',
    ok({inOrOut: 'LATEST_STATUS_CHECKIN', Mobile_No: OUTLETS.retailer}),
    true,
    [{outletNo: OUTLETS.retailer, remarks: 'application kill'}],
  ],
  ['the bank does not say', refuse('Not now'), false, []],
])('closes the open visit, if there is one: %s', async (_, latest, closed, checkOuts) => {
  const requests = await signIn({'/dashboard/checkinoutdetails': latest});
  expect(await closeOpenVisit('application kill')).toBe(closed);
  expect(requests.filter(request => request.path.endsWith(path)).map(({body}) => body)).toEqual(checkOuts);
});
