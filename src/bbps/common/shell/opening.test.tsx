// The host closes one user's bill payment, and opens it for the next one while requests of the first still run.

import {screen} from '@testing-library/react-native';
import {settings} from '@/settings';
import {billOf} from '~sandbox/bank/billers';
import {OUTLETS} from '~sandbox/bank/numbers';
import {completeProfile, notRequested} from '~sandbox/bank/replies/billAgents';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {retailerRecord} from '~sandbox/host/modules/retailerHost';
import {
  currentRoute,
  type Edition,
  fillInCustomer,
  hostCalls,
  openBills,
  openForm,
  openPaying,
  paymentPath,
  requestsTo,
  sentTo,
} from '~sandbox/testing/bills';
import {pass, press, pressBack, tap} from '~sandbox/testing/user';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const WAIT = 5000;
const LIMIT = settings.limits.billRequest;
const late = (reply: Reply, delay = WAIT): Reply => ({...reply, delay});

async function payAndClose(edition: Edition, replies: Replies, paymentChannel?: string) {
  await openPaying(edition, 'FetchBillComponent', {fieldList: billOf('CITY'), paymentChannel}, replies);
  await press('Pay Now');
  await pass(500);
  screen.unmount();
}

test.each([
  ['the host has closed a registered retailer', 'retailer_app', {npciAgentId: 'A1'}, () => screen.unmount()],
  ['a registered retailer has gone back', 'retailer_app', {npciAgentId: 'A1'}, pressBack],
  ['the host has closed a new retailer', 'retailer_app', {}, () => screen.unmount()],
  ['a new merchant has gone back', 'bbps_onboarding', {}, pressBack],
])('a profile that comes after %s leads to nothing', async (_, name, agent, close) => {
  const profile = ok({profile: [{...completeProfile, ...agent}]});
  await openBills(name, {'/getProfile-msisdn': late(profile), '/onboard/status': notRequested});
  await close();
  await pass(WAIT);
  expect([hostCalls('saveProfileData'), requestsTo('/onboard/status')]).toEqual([[], []]);
});

test('work that is begun on a screen that the host has left open goes on', async () => {
  await openForm('merchant');
  await tap('Delhi', 'City Power');
  await fillInCustomer();
  await pressBack();
  await tap('Proceed');
  expect(currentRoute()).toBe('FetchBillComponent');
});

test.each<[Edition, string | undefined, string]>([
  ['retailer', '2.1', 'openNewWebView'],
  ['merchant', undefined, 'openWebView'],
])('the payment page of the %s is no longer opened', async (edition, channel, open) => {
  await payAndClose(edition, {'/initiatepayment': late(ok({redirectionUrl: 'https://pay'}))}, channel);
  await pass(WAIT);
  expect([sentTo('/initiatepayment').length, hostCalls(open)]).toEqual([1, []]);
});

test("a merchant's payment isn't begun with the next merchant's session", async () => {
  const next = new Promise(resolve => setTimeout(resolve, WAIT, {feSessionId: 'next'}));
  answer('RNVTMUtilityBridge.getFessionId', () => next);
  await payAndClose('merchant', {});
  await pass(WAIT);
  expect(sentTo('/initiatepayment')).toEqual([]);
});

const SAME = retailerRecord.customerId;
const OTHER = OUTLETS.retailerAndMerchant;

test.each([
  ['in time is given to the same retailer', WAIT, SAME, 1],
  ['in time is kept from another retailer', WAIT, OTHER, 0],
  ['after the time limit is given to the same retailer', LIMIT + WAIT, SAME, 1],
  ['after the time limit is kept from another retailer', LIMIT + WAIT, OTHER, 0],
])("in the next opening, a payment's reply %s", async (_, delay, customerId, times) => {
  const paid = {body: {billAmount: '1249.50', token: 'next'}};
  await payAndClose('retailer', {[paymentPath.retailer]: late(paid, delay)});
  answer('RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter', {...retailerRecord, customerId});
  await pass(delay + 500);
  expect([hostCalls('setToken').length, hostCalls('openPaymentResultScreen').length]).toEqual([times, times]);
});
