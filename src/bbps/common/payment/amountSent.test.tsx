// Whichever way leads to the payment, biller and amount are sent as they are on the screen.

import {screen} from '@testing-library/react-native';
import {button, field} from '~sandbox/bank/billers';
import {
  DEFAULT_TEXT,
  type Edition,
  editions,
  openBiller,
  openPaying,
  pay,
  paymentPath,
  sentTo,
} from '~sandbox/testing/bills';
import {tap, type} from '~sandbox/testing/user';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const july = {duration: 'July to September', billAmount: '920'};
const enter = (label: string, amount: string) => () => type(label, amount);
const another =
  (...presses: (string | RegExp)[]) =>
  () =>
    tap(...presses, 'Other Amount');

// biome-ignore format: one case a line
test.each<[Edition, string, string, string, (() => Promise<void>)[], string]>([
  ['retailer', 'City Power', 'the fetched amount', 'CITY', [], '1249.50'],
  ['merchant', 'City Power', 'the fetched amount', 'CITY', [], '1249.50'],
  ['retailer', 'City Power', 'the amount that the amount entry opens with', 'CITY', [another()], '1250'],
  ['merchant', 'City Power', 'another amount', 'CITY', [another(), enter('Bill Amount', '600.')], '600'],
  ['retailer', 'Northern Grid', 'without choosing one of its bills', 'GRID', [() => tap('Cancel')], '1330'],
  ['merchant', 'Northern Grid', 'a chosen bill', 'GRID', [() => tap(/July/, 'Continue')], '920'],
  ['retailer', 'Northern Grid', 'a chosen bill, after a choice that was cancelled', 'GRID', [() => tap(/July/, 'Continue', /920/, /April/, 'Cancel')], '920'],
  ['retailer', 'Northern Grid', 'a chosen bill from the amount entry', 'GRID', [another(/July/, 'Continue')], '920'],
  ['merchant', 'Northern Grid', 'without choosing one of its bills, from the amount entry', 'GRID', [another('Cancel')], '410'],
  ['retailer', 'Prepaid Meters', 'an entered amount', 'METER', [enter('Bill Amount', '75')], '75'],
  ['retailer', 'Solar Co-operative', 'an entered amount', 'SOLAR', [enter('Amount', '75')], '75'],
  ['merchant', 'Solar Co-operative', 'an entered amount', 'SOLAR', [enter('Amount', '75')], '75'],
  ['retailer', 'Smart Top-up', 'an entered amount with its fee', 'TOPUP', [enter('Recharge Amount', '250'), pay], '250.00'],
  ['merchant', 'Smart Top-up', 'an entered amount', 'TOPUP', [enter('Recharge Amount', '250')], '250'],
])('the %s pays %s: %s', async (edition, name, _, biller, steps, amount) => {
  await openBiller(edition, name);
  for (const step of steps) await step();
  const onScreen = new RegExp(`^₹?${amount}\\.?$`);
  expect(screen.queryByText(onScreen) ?? screen.queryByDisplayValue(onScreen)).not.toBeNull();
  await pay();

  const amountKey = edition === 'retailer' ? 'paymentAmt' : 'totalAmount';
  const payments = sentTo(paymentPath[edition]);
  // If there are several bills, a merchant sends the whole record of the chosen one.
  const billAmount = edition === 'merchant' && amount === july.billAmount ? july : amount;
  expect(payments).toMatchObject([{biller, billAmount, [amountKey]: amount, isBBPS: true}]);
  // The rows with fees are only shown, not sent.
  expect(payments[0].txnCharge ?? '0').toBe('0');
  const enquiries = edition === 'retailer' ? [{billerId: biller, amount: Number(amount)}] : [];
  expect(sentTo('/limit/enquiry')).toMatchObject(enquiries);
});

describe.each(editions)("the %s's amount entry", edition => {
  const payload = {billAmount: '900', totalAmount: '910', paymentAmt: '920', plan: "the opener's"};
  const plan = field(2, 'LV', 'Plan', 'plan', {value: "the form's"});

  test.each([
    ['its own amount', [field(1, 'N', 'Amount', 'billAmount', {value: '75'})], '75'],
    ['the amount from the screen before', [], '900'],
  ])('sends %s under every name', async (_, amountField, amount) => {
    const enterAmountList = [...amountField, plan, button('Pay Now')];
    await openPaying(edition, 'EnterAmountComponent', {enterAmountList, payload});
    await pay();
    expect(sentTo(paymentPath[edition])).toMatchObject([
      {billAmount: amount, totalAmount: amount, paymentAmt: amount, plan: "the opener's"},
    ]);
  });
});

test.each(['no JSON', '[]'])('a retailer sends nothing for the list of bills %j', async value => {
  const fieldList = [field(1, 'WBC', 'Amount', 'billAmount', {value}), button('Pay Now')];
  await openPaying('retailer', 'FetchBillComponent', {fieldList, ccfValue: true});
  await tap('Continue');
  await pay();
  screen.getByText(DEFAULT_TEXT);
  expect([...sentTo('/fetchCustCCF'), ...sentTo('/limit/enquiry')]).toEqual([]);
});
