import {screen} from '@testing-library/react-native';
import {RENEWALS} from '~sandbox/bank/numbers';
import {ok} from '~sandbox/bank/reply';
import {openRenewalStep} from '~sandbox/testing/renewals';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {press, pressBack, rest} from '~sandbox/testing/user';
import {type RekycStepStateMap, STATE_FIELDS} from './rekycSteps';

jest.useFakeTimers();

const ROUTE = 'RetailerRekycDashboard';
const STATES = `/dashboard/RKY${RENEWALS.atTheShop}`;
const PORTAL = /^This step cannot be edited here/;
const NOT_NOW = /^This step cannot be edited now/;

/** The steps that `states` doesn't contain are locked and still to do. */
function open(states: RekycStepStateMap) {
  const keys = Object.keys(STATE_FIELDS) as (keyof RekycStepStateMap)[];
  const reply = keys.map(key => [STATE_FIELDS[key], {status: states[key] ?? 'PENDING_LOCKED'}]);
  return openRenewalStep(ROUTE, {[STATES]: ok(Object.fromEntries(reply))});
}

test.each<[string, RekycStepStateMap, popup: RegExp | undefined]>([
  ['Aadhaar details', {kua: 'PENDING'}, PORTAL],
  ['Profile & Income', {profile: 'COMPLETED_LOCKED'}, NOT_NOW],
  ['Documents Details', {document: 'PENDING_CRM'}, undefined],
  ['Shop Details', {shop: 'COMPLETED_LOCKED'}, NOT_NOW],
  ['Summary', {shop: 'PENDING'}, PORTAL],
  ['FATCA', {shop: 'PENDING', fatca: 'COMPLETED_LOCKED'}, /^Complete Shop details capture step/],
  ['Retailer Authentication', {shop: 'COMPLETED'}, /^Complete previous steps/],
  ['Trovik Authentication', {aua_trovik: 'pending'}, undefined],
])('%s stays closed with %j', async (row, states, popup) => {
  await open(states);
  await press(new RegExp(`^${row}`));
  expect(inFront()).toEqual({route: ROUTE, popup: popup && expect.stringMatching(popup)});
});

test.each<[string, RekycStepStateMap, string]>([
  ['Shop Details', {}, 'RetailerRekycShopDetail'],
  ['Due diligence', {dueDiligence: 'COMPLETED'}, 'RetDueDiligenceOfBC'],
  [
    'Resume',
    {kua: 'PENDING', fatca: 'COMPLETED', retaua: 'PENDING', aua_trovik: 'PENDING'},
    'RetailerRekycAuthentications',
  ],
  ['Resume', {shop: 'COMPLETED', summary: 'PENDING_CRM'}, 'RetailerRekycShopDetail'],
])('%s with %j opens %s, and a return loads the states again', async (control, states, route) => {
  const sent = await open(states);
  await press(new RegExp(`^${control}`));
  await rest();
  expect(shownRoute()).toBe(route);
  await pressBack();
  expect([shownRoute(), sent(STATES).length]).toEqual([ROUTE, 2]);
});

test('a finished re-KYC has no buttons', async () => {
  await openRenewalStep(ROUTE, {}, RENEWALS.finished);
  expect(screen.queryByText('Resume Application')).toBeNull();
});

test('a reply that lacks a step changes nothing', async () => {
  await openRenewalStep(ROUTE, {[STATES]: ok({aadhaarState: {status: 'COMPLETED'}})});
  const toDo = screen.getAllByText('To Do').length;
  expect({...inFront(), toDo}).toEqual({route: ROUTE, popup: 'Something went wrong', toDo: 9});
});
