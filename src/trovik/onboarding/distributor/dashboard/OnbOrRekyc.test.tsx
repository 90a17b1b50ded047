import {screen} from '@testing-library/react-native';
import type {StepStateMap} from '@/trovik/core/state/areas/distributor';
import {store} from '@/trovik/core/state/store';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {toasts} from '~sandbox/testing/hostCalls';
import {openDistributorStep} from '~sandbox/testing/openDistributorStep';
import {SESSION_EXPIRED} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {press, pressBack, settle} from '~sandbox/testing/user';
import {STEPS} from '../stepRouting';

jest.useFakeTimers();

const STATE = '/state/appId/{id}';
const LOCKED = 'COMPLETED_LOCKED';

/** The steps that aren't named are in the state `others`. */
function open(states: StepStateMap, others = 'PENDING_LOCKED', distributor?: string) {
  const records = Object.entries(STEPS).map(([key, {field}]) => [
    field,
    {status: states[key as 'poi'] ?? others},
  ]);
  return openDistributorStep('distributorOnb', {
    distributor,
    replies: {[STATE]: ok(Object.fromEntries(records))},
  });
}

const FIRST = 'Complete previous steps to unlock this';
const FINAL = 'This step cannot be edited now';

test.each<[string, StepStateMap, string, string?]>([
  ['POI / POA details', {}, 'POIDetails'],
  ['POI / POA details', {poi: 'COMPLETED'}, 'distributorOnb'],
  ['Aadhaar KUA', {poi: 'COMPLETED'}, 'AadharKUA'],
  ['Aadhaar KUA', {kua: 'PENDING'}, 'distributorOnb', FIRST],
  ['Aadhaar KUA', {poi: LOCKED, kua: 'COMPLETED'}, 'distributorOnb', FINAL],
  ['Profile', {kua: LOCKED}, 'profileDetails'],
  ['Profile', {kua: LOCKED, profile: LOCKED}, 'distributorOnb', FINAL],
  ['Nominee details', {nominee: 'COMPLETED'}, 'distributorNomineeDetails'],
  ['Nominee details', {poi: LOCKED, kua: LOCKED, profile: LOCKED}, 'distributorOnb', FIRST],
  ['Start App', {poi: 'COMPLETED', kua: 'PENDING'}, 'POIDetails'],
  ['Resume App', {poi: LOCKED, kua: 'COMPLETED', nominee: 'PENDING'}, 'distributorNomineeDetails'],
])('"%s" at %j leads to %s', async (...[control, states, route, told]) => {
  await open(states);
  await press(control);
  await settle();
  expect(inFront()).toEqual({route, popup: told});
});

test('says so when there is nothing to resume', async () => {
  await open({poi: LOCKED}, 'COMPLETED');
  await press('Resume App');
  expect(toasts()).toEqual(['Seems all states are completed or locked']);
});

test('a finished re-KYC has no deposit and no buttons', async () => {
  await open({security: 'PENDING'}, LOCKED, DISTRIBUTORS.inRekyc);
  screen.getByText('Employee authentication');
  expect(screen.queryByText(/Security deposit|Resume App|Cancel App/)).toBeNull();
});

test('asks again on every return, and keeps its states when the reply lacks a step', async () => {
  const replies: Replies = {};
  const sent = await openDistributorStep('distributorOnb', {distributor: DISTRIBUTORS.atProfile, replies});
  await press('Resume App');
  await settle();
  replies[STATE] = ok({poipoaState: {status: 'PENDING'}});
  await pressBack();
  await press('Ok');
  await settle();
  expect(sent(`/DST${DISTRIBUTORS.atProfile}`)).toHaveLength(2);
  expect(store.getState().distAppStates).toMatchObject({poi: LOCKED, profile: 'PENDING'});
});

test.each<[string, string, Reply, string, string?]>([
  ['No', 'never sent', ok(), 'distributorOnb'],
  ['Yes', 'accepted', ok(), 'Dashboard'],
  ['Yes', 'refused', refuse('In review.'), 'distributorOnb', 'In review.'],
  ['Yes', 'sent after the session', {status: 401, body: 'Unauthorized'}, 'distributorOnb', SESSION_EXPIRED],
])('"%s" to the cancellation, which is %s', async (...[button, , reply, route, told]) => {
  await openDistributorStep('distributorOnb', {replies: {'/Cancelled': reply}});
  answer('device.alert', button);
  await press('Cancel App');
  await settle();
  expect(inFront()).toEqual({route, popup: told});
  expect(toasts()).toEqual(route === 'Dashboard' ? ['Application cancelled successfully'] : []);
});
