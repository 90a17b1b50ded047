// The host closes one user's bill payment, and opens it for the next one while requests of the first still run.

import {screen} from '@testing-library/react-native';
import {settings} from '@/settings';
import {billOf} from '~sandbox/bank/billers';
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
  ['retailer_app', {npciAgentId: 'A1'}, () => screen.unmount()],
  ['retailer_app', {npciAgentId: 'A1'}, pressBack],
  ['retailer_app', {}, () => screen.unmount()],
  ['bbps_onboarding', {}, pressBack],
])('after closing, the profile for %s leads to nothing (%#)', async (name, agent, close) => {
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

test.each([
  [retailerRecord.customerId, WAIT, 1, 1],
  ['9000000102', WAIT, 0, 0],
  [retailerRecord.customerId, LIMIT + WAIT, 1, 1],
  ['9000000102', LIMIT + WAIT, 0, 0],
])("if retailer %s is next, a payment's reply after %i ms gives %i tokens and %i results", async (...row) => {
  const [customerId, delay, ...given] = row;
  const paid = {body: {billAmount: '1249.50', token: 'next'}};
  await payAndClose('retailer', {[paymentPath.retailer]: late(paid, delay)});
  answer('RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter', {...retailerRecord, customerId});
  await pass(delay + 500);
  expect([hostCalls('setToken').length, hostCalls('openPaymentResultScreen').length]).toEqual(given);
});
