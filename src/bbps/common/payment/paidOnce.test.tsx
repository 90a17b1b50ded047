// No order of presses, replies and back keys pays a bill twice.

import {act, fireEvent, screen} from '@testing-library/react-native';
import {settings} from '@/settings';
import {billOf} from '~sandbox/bank/billers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls} from '~sandbox/host/answers';
import {
  currentRoute,
  DEFAULT_TEXT,
  type Edition,
  editions,
  fillInCustomer,
  hostCalls,
  openBiller,
  openForm,
  openPaying,
  pay,
  paymentPath,
  sentTo,
} from '~sandbox/testing/bills';
import {isLoading} from '~sandbox/testing/openRoot';
import {click, pass, press, pressBack, pressTwice, settle, tap, type} from '~sandbox/testing/user';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const MAY_BE_PAID = 'This payment may have gone through. Please check. To pay again, go back and start over.';
const DIRECT = paymentPath.retailer;
const LIMIT = settings.limits.billRequest;
const paid = {body: {billAmount: '1249.50', token: 'next'}};
const refused = {body: {messageText: 'No funds', token: 'next'}};

const openBill = (edition: Edition, replies?: Replies, paymentChannel?: string) =>
  openPaying(edition, 'FetchBillComponent', {fieldList: billOf('CITY'), paymentChannel}, replies);

describe.each<[Edition, string, string | undefined, string, string]>([
  ['retailer', 'directly', undefined, DIRECT, 'openPaymentResultScreen'],
  ['retailer', "on the bank's page", '2.1', '/initiatepayment', 'openNewWebView'],
  ['merchant', "on the bank's page", undefined, '/initiatepayment', 'openWebView'],
])('a %s who pays %s', (edition, _, channel, path, handOver) => {
  test.each(['FetchBillComponent', 'EnterAmountComponent'])(
    'finds %s locked until the host takes over',
    async route => {
      const reply = path === DIRECT ? paid : ok({redirectionUrl: 'https://pay'}, {status: '0'});
      await openBill(edition, {[path]: {...reply, delay: 2000}}, channel);
      if (route === 'EnterAmountComponent') await tap('Other Amount');

      await pressTwice('Pay Now');
      // First before the reply, with the loader, then after it, without.
      for (const [wait, hasLoader] of [
        [1000, true],
        [900, false],
      ] as const) {
        await pass(wait);
        expect(isLoading()).toBe(hasLoader);
        for (const name of ['Pay Now', 'Back']) await click(name);
        await pressBack();
        expect([currentRoute(), hostCalls(handOver)]).toEqual([route, []]);
      }
      await pass(500);
      expect([sentTo(path).length, hostCalls(handOver).length]).toEqual([1, 1]);
      await pass(500);
      await pressBack();
      expect(currentRoute()).not.toBe(route);
    },
  );

  test('pays nothing at a press while the host is opening its screen', async () => {
    await openBill(edition, undefined, channel);
    await press('Pay Now');
    for (let waited = 0; waited < 1000 && !hostCalls(handOver).length; waited += 50) await pass(50);
    expect(hostCalls(handOver)).toHaveLength(1);
    await pay();
    expect([sentTo(path).length, hostCalls(handOver).length]).toEqual([1, 1]);
  });
});

describe('a direct payment', () => {
  test.each<[string, Reply, string, 'refused' | 'open']>([
    ['a reply with meta', refuse('No funds'), 'No funds', 'refused'],
    ['a reply with meta without a status', refuse('No funds', {status: undefined}), 'No funds', 'refused'],
    ["a gateway's time-out in meta", refuse('Too late', {status: 504}), 'Too late', 'open'],
    ['a reply with a text', {body: {messageText: 'No funds'}}, 'No funds', 'refused'],
    ['a failure with a token', {status: 500, body: {token: 'next'}}, DEFAULT_TEXT, 'refused'],
    ['a failure without one', {status: 500, body: {messageText: 'Offline'}}, 'Offline', 'open'],
    ['an empty reply', {body: {}}, DEFAULT_TEXT, 'open'],
    ['no reply', {...paid, delay: 10 * LIMIT}, DEFAULT_TEXT, 'open'],
  ])('that ends in %s', async (_, reply, text, end) => {
    await openBill('retailer', {[DIRECT]: reply});
    await pay();
    await pass(LIMIT);
    screen.getByText(end === 'open' ? `${text}\n${MAY_BE_PAID}` : text);
    expect(hostCalls('logEvent').at(-1)).toEqual(['BBPS_PAYMENT_FAILURE', {}]);
    await tap('OK');
    await pay();
    expect(sentTo(DIRECT)).toHaveLength(end === 'open' ? 1 : 2);
    expect(screen.queryByText(MAY_BE_PAID) !== null).toBe(end === 'open');
  });

  test('blocks the other screens of the same bill, but not a new opening', async () => {
    await openBiller('retailer', 'City Power');
    await tap('Other Amount');
    await pay();
    await pressBack();
    for (const next of ['Other Amount', 'Back']) {
      await pay();
      screen.getByText(MAY_BE_PAID);
      await tap('OK', next);
    }
    expect([sentTo('/limit/enquiry').length, sentTo(DIRECT).length]).toEqual([1, 1]);
    await tap('Back', 'Proceed');
    await pay();
    expect(sentTo(DIRECT)).toHaveLength(2);
  });

  test('of an amount with fees blocks its amount entry too', async () => {
    await openBiller('retailer', 'Smart Top-up');
    await type('Recharge Amount', '250');
    await pay();
    await pay();
    await pressBack();
    await pay();
    screen.getByText(MAY_BE_PAID);
    expect([sentTo('/fetchCustCCF').length, sentTo(DIRECT).length]).toEqual([1, 1]);
  });

  test.each<[string, Reply, boolean, number, number]>([
    ['a success opens the result', paid, true, 1, 1],
    ['a refusal lets the agent try again', refused, true, 0, 2],
    ['after the screen was left, a success opens the result too', paid, false, 1, 1],
    ['after the screen was left, a refusal frees the bill', refused, false, 0, 2],
  ])('that is answered late: %s', async (_, reply, stays, results, payments) => {
    const tokens: string[] = [];
    answer('RNVTMUtilityBridgeRetailer.setToken', (token: string) => tokens.push(token));
    await openBill('retailer', {[DIRECT]: {...reply, delay: LIMIT + 5000}});
    if (!stays) await tap('Other Amount');
    await pay();
    await pass(LIMIT);
    if (!stays) await tap('OK', 'Back');
    await pass(6000);
    expect([tokens, hostCalls('openPaymentResultScreen').length]).toEqual([['next'], results]);
    expect(screen.queryByText(/may have gone through/)).toBeNull();
    await pay();
    expect(sentTo(DIRECT)).toHaveLength(payments);
  });

  test.each<[string, () => Promise<void>, number]>([
    ['blocks the bill that is open by then', () => tap('Proceed'), 1],
    [
      'lets the agent pay the bill if it is opened only afterwards',
      async () => {
        await pass(5000);
        await tap('Proceed');
      },
      2,
    ],
    ['lets the agent pay another amount', () => tap('Proceed', 'Other Amount'), 2],
    [
      "lets the agent pay the next customer's bill",
      async () => {
        await type('Customer Mobile Number', '9876543211');
        await tap('Proceed');
      },
      2,
    ],
  ])('that succeeds after the agent has started over %s', async (_, startOver, payments) => {
    const replies: Replies = {[DIRECT]: {...paid, delay: LIMIT + 5000}};
    await openBiller('retailer', 'City Power', replies);
    await pay();
    await pass(LIMIT);
    await tap('OK', 'Back');
    await startOver();

    // The success comes while the limit of the second payment is asked for.
    Object.assign(replies, {[DIRECT]: refused, '/limit/enquiry': {...ok(), delay: 6000}});
    await pay();
    await pass(6000);
    expect(hostCalls('openPaymentResultScreen')).toHaveLength(1);
    screen.getByText(payments === 1 ? MAY_BE_PAID : 'No funds');
    expect(sentTo(DIRECT)).toHaveLength(payments);
  });

  test.each([
    ['after the time limit', LIMIT + 1000, () => undefined],
    ['after the host has closed the screen', 5000, () => screen.unmount()],
  ])('is not sent if the limit enquiry is answered %s', async (_, delay, meanwhile) => {
    await openBill('retailer', {'/limit/enquiry': {...ok(), delay}});
    await pay();
    meanwhile();
    await pass(2 * LIMIT);
    expect(sentTo(DIRECT)).toEqual([]);
  });
});

test.each(editions)(
  'a press on the form of the %s while the bill slides in fetches no second bill',
  async edition => {
    await openForm(edition);
    await tap('Delhi', 'City Power');
    await fillInCustomer();
    const proceed = screen.getByRole('button', {name: 'Proceed'});
    await tap('Proceed');
    fireEvent.press(proceed);
    await settle();
    expect([currentRoute(), sentTo('/fetchBill/').length]).toEqual(['FetchBillComponent', 1]);
  },
);

test("a merchant's payment isn't sent if the session id comes late, and may be tried again", async () => {
  let answerLate = (_: object) => {};
  answer('RNVTMUtilityBridge.getFessionId', () => new Promise(resolve => (answerLate = resolve)));
  await openBill('merchant');
  await pay();
  await pass(settings.limits.hostCall);
  await act(async () => answerLate({feSessionId: 'late'}));
  screen.getByText(DEFAULT_TEXT);
  expect([isLoading(), sentTo('/initiatepayment')]).toEqual([false, []]);

  answer('RNVTMUtilityBridge.getFessionId', {feSessionId: 'fresh'});
  await tap('OK');
  await pay();
  expect(sentTo('/initiatepayment')).toMatchObject([{feSessionId: 'fresh'}]);
  expect(JSON.stringify(calls)).not.toContain('sandbox-token');
});
