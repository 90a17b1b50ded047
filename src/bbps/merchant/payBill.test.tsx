import {screen} from '@testing-library/react-native';
import {billOf} from '../../../sandbox/bank/billers';
import {ok, type Reply, refuse} from '../../../sandbox/bank/reply';
import {asked, DEFAULT_TEXT, openPaying, pay, sentTo} from '../../../sandbox/testing/bills';
import {tap} from '../../../sandbox/testing/user';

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
  expect(asked('trackFirebaseEvents')).toEqual([attempt, ['BBPS_PaymentProceedSuccess', null]]);
  expect(asked('openWebView')).toEqual([['https://pay']]);
});

test.each<[Reply, string]>([
  [refuse('No funds'), 'No funds'],
  [ok({}, {description: 'Done'}), DEFAULT_TEXT],
  [{status: 500, body: {messageText: 'Offline'}}, 'Offline'],
])('after %j the bill details show %j in a dialog, the amount entry in a toast', async (reply, error) => {
  await openBill(reply);
  await pay();
  screen.getByText(error);
  await tap('OK', 'Other Amount');
  await pay();
  expect([screen.queryByText(error), asked('toast'), asked('openWebView')]).toEqual([null, [[error]], []]);
  const failure = ['BBPS_PaymentProceedFailure', {error}];
  expect(asked('trackFirebaseEvents')).toEqual([attempt, failure, attempt, failure]);
});
