// Someone who taps on at one spot doesn't pay what has only just come up under the finger.
import {ok, refuse} from '~sandbox/bank/reply';
import {fillInCustomer, openBiller, openForm, paymentPath, sentTo} from '~sandbox/testing/bills';
import {click, pass, tap, touch, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const SPOT = 400;
const fees = {...ok({cusConvFee: {fieldName: 'Fee', ccfValue: '2'}}), delay: 200};

/** The ways to something that can be paid, each until the last press. */
const ways = {
  'a bill': async () => {
    await openForm('retailer');
    await tap('Delhi', 'City Power');
    await fillInCustomer();
    return 'Proceed';
  },
  'an amount with its fee': async () => {
    await openBiller('retailer', 'Smart Top-up', {'/fetchCustCCF': fees});
    await type('Recharge Amount', '250');
    return 'Pay Now';
  },
  'the fee of a chosen bill': async () => {
    await openBiller('retailer', 'Northern Grid', {'/fetchCustCCF': fees});
    return 'Continue';
  },
  'a bill under the choice of bills': async () => {
    await openBiller('retailer', 'Northern Grid');
    return 'Cancel';
  },
  'a bill under a message': async () => {
    await openBiller('retailer', 'Northern Grid', {'/fetchCustCCF': refuse('No fee')});
    await tap('Continue');
    return 'OK';
  },
};

test.each<[keyof typeof ways, string, number, () => Promise<void>, number]>([
  ['a bill', 'taps at one spot', 490, () => touch('Pay Now', SPOT + 40), 0],
  ['an amount with its fee', 'taps at one spot', 490, () => touch('Pay Now', SPOT - 40), 0],
  ['the fee of a chosen bill', 'taps at one spot', 490, () => touch('Pay Now', SPOT), 0],
  ['a bill under the choice of bills', 'taps at one spot', 490, () => touch('Pay Now', SPOT), 0],
  ['a bill under a message', 'taps at one spot', 490, () => touch('Pay Now', SPOT), 0],
  ['a bill', 'a tap at another spot', 300, () => touch('Pay Now', SPOT + 50), 1],
  ['a bill', 'a tap half a second later', 500, () => touch('Pay Now', SPOT), 1],
  ['a bill', 'a press without a touch', 300, () => click('Pay Now'), 1],
])('%s, come up under the finger: %s after %i ms', async (what, _, pause, press, payments) => {
  await touch(await ways[what](), SPOT);
  await pass(pause);
  await press();
  await pass(1000);
  expect(sentTo(paymentPath.retailer)).toHaveLength(payments);

  // The next calm press pays, unless the bill is paid.
  await touch('Pay Now', SPOT);
  await pass(1000);
  expect(sentTo(paymentPath.retailer)).toHaveLength(1);
});
