import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Replies} from '~sandbox/bank/reply';
import {openRetailerStep, submit} from '~sandbox/testing/openRetailerStep';
import {inTurn} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {pass} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'DistributerProfileSummary';
const RETAILER = RETAILERS.atSummary;
const PROFILE = '/api/v4/customers/appId/{appId}';
const CHARGE = '/api/v1/retcharging/appId/{appId}';

test('shows the record without the documents that it lacks', async () => {
  const shopDetails = {addressLine1: 'Shop 3', addressLine2: 'NA'};
  await openRetailerStep(ROUTE, RETAILER, {
    state: {prevStepDataRetOnboarding: {isFrom60Opted: true}},
    replies: {
      [PROFILE]: ok({customerDetail: {gender: 'T', agrIncome: 2, panAckNo: '123', pan: 'NA', shopDetails}}),
    },
  });
  for (const text of ['Form 60 and Summary', 'Female', 'Up to ₹1 lakh', 'Pan acknowledgement date', 'Shop 3'])
    screen.getByText(text);
  expect(screen.queryByText(/^(PAN|GST) number/)).toBeNull();
});

test.each<[string, Replies, number, number]>([
  ["the record's", {[PROFILE]: ok({customerDetail: {retChargeTotalAmount: 250}})}, 250, 0],
  ['the one that the service works out', {[CHARGE]: inTurn(ok({}), ok({charge: 499}))}, 499, 2],
  ['none, if the service says so', {[CHARGE]: ok({charge: 0})}, 0, 1],
  ['none after ten empty replies', {[CHARGE]: ok({})}, 0, 10],
])('the charge is %s', async (_, replies, charge, reads) => {
  const sent = await openRetailerStep(ROUTE, RETAILER, {replies});
  await submit('Proceed', 30_000);
  expect({...inFront(), charge: store.getState().retChargeAmount}).toEqual({
    route: 'RetailerAuthentication',
    charge,
  });
  expect(sent().filter(({path}) => path.includes('/retcharging/'))).toHaveLength(reads);
});

test('the wait for the charge ends when the dashboard opens above it', async () => {
  await openRetailerStep(ROUTE, RETAILERS.withoutWorkedOutCharge);
  await submit();
  act(() => openRoute('RetailerOnboardingDashboard'));
  await pass(30_000);
  expect({...inFront(), charge: store.getState().retChargeAmount}).toEqual({
    route: 'RetailerOnboardingDashboard',
    charge: null,
  });
});
