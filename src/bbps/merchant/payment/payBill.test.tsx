import {fireEvent, screen} from '@testing-library/react-native';
import {billOf, button, field} from '~sandbox/bank/billers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {DEFAULT_TEXT, hostCalls, openPaying, pay, sentTo} from '~sandbox/testing/bills';
import {tap} from '~sandbox/testing/user';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const attempt = ['BBPS_PaymentProceedAttempt', null];

const openBill = (reply: Reply) =>
  openPaying('merchant', 'FetchBillComponent', {fieldList: billOf('CITY')}, {'/initiatepayment': reply});

test("a payment goes with the host's record and session, and opens the bank's page", async () => {
  await openBill(ok({redirectionUrl: 'https://pay'}));
  await pay();
  expect(sentTo('/merchant/utl/frontend/merchant/payment/initiatepayment')).toMatchObject([
    {sessionToken: 'sandbox-token', feSessionId: 'sandbox-session', isBBPSLogo: true, bbpsStatus: false},
  ]);
  expect(hostCalls('trackFirebaseEvents')).toEqual([attempt, ['BBPS_PaymentProceedSuccess', null]]);
  expect(hostCalls('openWebView')).toEqual([['https://pay']]);
});

describe('of several bills', () => {
  const openBills = (apiKey: string) => {
    const bills = [{duration: 'Feb'}, {duration: 'Mar', billAmount: '1,050.50'}];
    const list = field(1, 'WBC', 'Bill', apiKey, {value: JSON.stringify(bills)});
    return openPaying('merchant', 'FetchBillComponent', {fieldList: [list, button('Pay Now')]});
  };

  test("one without an amount is shown as it is, and can't be paid", async () => {
    await openBills('billAmount');
    screen.getByLabelText('Feb');
    await tap('Continue');
    await pay();
    screen.getByText(DEFAULT_TEXT);
    await tap('OK');
    fireEvent.press(screen.getByLabelText('Bill'));
    await tap('Mar 1,050.50', 'Continue');
    await pay();
    expect(sentTo('/initiatepayment')).toMatchObject([{totalAmount: '1,050.50'}]);
  });

  test('the chosen one is sent whole where their list is no amount', async () => {
    await openBills('dues');
    await tap('Continue');
    await pay();
    expect(sentTo('/initiatepayment')).toMatchObject([{dues: {duration: 'Feb'}}]);
  });
});

test.each<[string, string, Reply]>([
  ['a refusal', 'No funds', refuse('No funds')],
  ['a success without a page', DEFAULT_TEXT, ok({}, {description: 'Done'})],
  ['a lost reply', 'Offline', {status: 500, body: {messageText: 'Offline'}}],
])('after %s the bill details show %j in a dialog, the amount entry in a toast', async (_, error, reply) => {
  await openBill(reply);
  await pay();
  screen.getByText(error);
  await tap('OK', 'Other Amount');
  await pay();
  expect({
    dialog: screen.queryByText(error),
    toasts: hostCalls('toast'),
    pages: hostCalls('openWebView'),
  }).toEqual({dialog: null, toasts: [[error]], pages: []});
  const failure = ['BBPS_PaymentProceedFailure', {error}];
  expect(hostCalls('trackFirebaseEvents')).toEqual([attempt, failure, attempt, failure]);
});
