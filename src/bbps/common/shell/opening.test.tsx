// The host closes one user's bill payment, and opens it for the next while requests of the first are still out.
import {screen} from '@testing-library/react-native';
import {billOf} from '../../../../sandbox/bank/billers';
import {completeProfile, notRequested} from '../../../../sandbox/bank/replies/billAgents';
import {ok, type Reply} from '../../../../sandbox/bank/reply';
import {answer} from '../../../../sandbox/host/answers';
import {retailerRecord} from '../../../../sandbox/host/modules/retailerHost';
import {
  asked,
  type Edition,
  openBills,
  openPaying,
  paymentPath,
  requestsTo,
  sentTo,
} from '../../../../sandbox/testing/bills';
import {pass, press, pressBack} from '../../../../sandbox/testing/user';
import {settings} from '../../../settings';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const WAIT = 5000;
const late = (reply: Reply): Reply => ({...reply, delay: WAIT});

const LIMIT = settings.limits.billRequest;

const ofHost = {
  retailer: 'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter',
  merchant: 'RNVTMUtilityBridge.getFessionId',
};

const payLate = async (edition: Edition, reply: Reply, paymentChannel?: string) => {
  const params = {fieldList: billOf('CITY'), paymentChannel};
  const path = paymentChannel ? '/initiatepayment' : paymentPath[edition];
  await openPaying(edition, 'FetchBillComponent', params, {[path]: late(reply)});
  await press('Pay Now');
  await pass(WAIT / 2);
};

test.each([
  ['retailer_app', {npciAgentId: 'A1'}, () => screen.unmount()],
  ['retailer_app', {npciAgentId: 'A1'}, pressBack],
  ['retailer_app', {}, () => screen.unmount()],
  ['bbps_onboarding', {}, pressBack],
])('%s: a profile %j that comes late leads to nothing (%#)', async (name, agent, close) => {
  const profile = ok({profile: [{...completeProfile, ...agent}]});
  await openBills(name, {'/getProfile-msisdn': late(profile), '/onboard/status': notRequested});
  await close();
  await pass(WAIT);
  expect([asked('saveProfileData'), requestsTo('/onboard/status')]).toEqual([[], []]);
});

test.each<[Edition, string | undefined, string]>([
  ['retailer', '2.1', 'openNewWebView'],
  ['merchant', undefined, 'openWebView'],
])("the payment page of a closed %s isn't opened", async (edition, channel, open) => {
  await payLate(edition, ok({redirectionUrl: 'https://pay'}), channel);
  screen.unmount();
  await pass(WAIT);
  expect([sentTo('/initiatepayment').length, asked(open)]).toEqual([1, []]);
});

test("a merchant's payment isn't begun with the next one's session", async () => {
  answer(ofHost.merchant, () => new Promise(resolve => setTimeout(resolve, 1000, {feSessionId: 'next'})));
  await openPaying('merchant', 'FetchBillComponent', {fieldList: billOf('CITY')});
  await press('Pay Now');
  screen.unmount();
  await pass(WAIT);
  expect(sentTo('/initiatepayment')).toEqual([]);
});

test.each([
  ['the same retailer', retailerRecord.customerId, WAIT, 1, 1],
  ['another retailer', '9000000102', WAIT, 0, 0],
  ['the same retailer, after the time limit', retailerRecord.customerId, LIMIT + WAIT, 1, 0],
  ['another retailer, after the time limit', '9000000102', LIMIT + WAIT, 0, 0],
])('token and result of a payment find %s', async (_, customerId, delay, tokens, results) => {
  const paid = {body: {billAmount: '1249.50', token: 'next'}, delay};
  await openPaying(
    'retailer',
    'FetchBillComponent',
    {fieldList: billOf('CITY')},
    {[paymentPath.retailer]: paid},
  );
  await press('Pay Now');
  await pass(1000);
  screen.unmount();
  answer(ofHost.retailer, {...retailerRecord, customerId});
  await pass(delay + 1000);
  expect([asked('setToken').length, asked('openPaymentResultScreen').length]).toEqual([tokens, results]);
});
