/*
 * Drives the retailer's payment screens from a press to the requests and host calls that follow,
 * against a sandboxed bank and host. A test opens a screen with its own fields or a sandbox
 * biller, may replace replies by path, presses through the flow, then compares visible texts, sent
 * bodies and recorded host calls. The replies object stays live, so a test can change it between
 * two presses.
 */
import {screen} from '@testing-library/react-native';
import {billOf, button, dropdown, field} from '~sandbox/bank/billers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls} from '~sandbox/host/answers';
import {retailerRecord} from '~sandbox/host/modules/retailerHost';
import {
  currentRoute,
  customer,
  DEFAULT_TEXT,
  hostCalls,
  openBiller,
  openPaying,
  pay,
  paymentPath,
  requestsTo,
  sentTo,
} from '~sandbox/testing/bills';
import {click, pass, pressBack, pressTwice, settle, tap, type} from '~sandbox/testing/user';

// Delays of up to 20 seconds pass by advancing the clock instead of waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const DIRECT = paymentPath.retailer;

const openBill = (code: string, replies?: Replies) =>
  openPaying('retailer', 'FetchBillComponent', {fieldList: billOf(code), biller: code}, replies);

/**
 * Joins a text's children, as a prefix and its value can be separate ones. Without a match the
 * list is empty, so absence can be compared too.
 */
const texts = (pattern: RegExp) => screen.queryAllByText(pattern).map(text => text.children.join(''));

test("a payment has the form's values over the host's, even if those came late, but the host's agent", async () => {
  // The circle differs from the form's DL below, to show which side wins.
  const record = {...retailerRecord, circle: "the host's"};
  answer(
    'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter',
    () => new Promise(resolve => setTimeout(resolve, 20_000, record)),
  );
  const rows = {
    billAmount: '80',
    circle: 'DL',
    agentId: 'other',
    customerMobileNo: customer.customerMobileNo,
    customerName: 'Meera',
    billNumber: 'B1',
  };
  const fieldList = Object.entries(rows).map(([key, value], id) => field(id, 'LV', key, key, {value}));
  await openPaying('retailer', 'FetchBillComponent', {fieldList: [...fieldList, button('Pay Now')]});
  await pass(20_000);
  await pay();

  const [{body, headers}] = requestsTo(DIRECT);
  // Order matters in these spreads: the form's agentId is replaced by the host's AGENT0001, while
  // circle stays DL. The billAmount 80 is sent again as paymentAmt, and billNumber again as
  // BillNumber.
  expect(body).toEqual({
    ...rows,
    ...{
      agentId: 'AGENT0001',
      terminalID: 'AGENT0001',
      geoCode: '28.6139,77.2090',
      postalCode: '110001',
      retailerBalance: '12,450.00',
      terminalId: '',
      isOldFlow: '0',
    },
    ...{isBBPS: true, isBBPSLogo: true, bbpsStatus: false, languageId: '001', channel: 'RAPP'},
    ...{
      customerAuthType: 'mpin',
      customerAuthValue: '',
      customerId: customer.customerMobileNo,
      paymentAmt: '80',
      BillNumber: 'B1',
    },
  });
  expect(headers.mobile).toBe(retailerRecord.customerId);
  expect(hostCalls('logEvent').map(([name]) => name)).toEqual([
    'PROCEED_BILL_PAYMENT',
    'BBPS_PAYMENT_SUCCESS',
  ]);
  expect(hostCalls('setToken')).toHaveLength(1);
});

describe('of several bills', () => {
  test('only the fees of the chosen one are shown, also after a pay press', async () => {
    // The refusal keeps the screen open, so another bill can be chosen after the first attempt.
    const replies: Replies = {[DIRECT]: refuse('No funds')};
    await openBill('GRID', replies);
    await pressTwice('Continue');
    await settle();
    // The coupon's fee stands before the customer's, as feeRows orders them.
    expect(texts(/Fee|Charge|₹/)).toEqual(['Platform Fee', '₹2', 'Convenience Fee', '₹14']);
    await pay();
    await tap('OK', /1330/, /April/, 'Continue');
    expect(texts(/Fee|Charge|₹/)).toEqual(['Convenience Fee', '₹5']);

    const agent = {feSessionId: 'sandbox-session', customerId: retailerRecord.customerId};
    const fixed = {channel: 'RAPP', languageId: '001', bbpsChannel: 'AGT'};
    // One request for each chosen bill, although Continue was pressed twice for the first.
    expect(sentTo('/fetchCustCCF')).toEqual(
      ['1330', '410'].map(paymentAmt => ({
        ...agent,
        ...fixed,
        biller: 'GRID',
        subCategory: 'ELECTRICITY',
        paymentAmt,
      })),
    );

    replies['/fetchCustCCF'] = {body: {messageText: 'No fees today'}};
    await tap(/410/, /July/, 'Continue');
    expect(texts(/Fee|Charge|₹|today/)).toEqual(['No fees today']);
    await tap('OK');
    await pay();
    // The bill of 410 was chosen but not paid, so the amounts go from 1330 to 920.
    expect(sentTo(DIRECT)).toMatchObject([{paymentAmt: '1330'}, {paymentAmt: '920'}]);
  });

  test.each<[string, Reply]>([
    ['a failure', {status: 504, body: {messageText: 'Offline'}}],
    ['no reply', {body: null}],
    ["a gateway's reply", {status: 429, body: {error: 'Too many requests'}}],
  ])('none is paid under the loader, nor before the fees are shown after %s', async (_, reply) => {
    // The delay is passed in two halves below: the first 1000 checks the covered screen, the
    // second lets the reply in.
    const replies: Replies = {'/fetchCustCCF': {...reply, delay: 2000}};
    await openBill('GRID', replies);
    await tap('Continue');
    for (const covered of ['Pay Now', 'Other Amount', 'Bill Amount 1330']) await click(covered);
    await pass(1000);
    expect([currentRoute(), screen.queryByText('Select Bill')]).toEqual(['FetchBillComponent', null]);
    expect(sentTo('/limit/enquiry')).toEqual([]);
    await pass(1000);
    await tap('OK');

    delete replies['/fetchCustCCF'];
    // With the fees still unknown, this press requests them instead of paying, and the double
    // press does so once.
    await pressTwice('Pay Now');
    await settle();
    expect(texts(/Fee|₹/)).toEqual(['Platform Fee', '₹2', 'Convenience Fee', '₹14']);
    // Two fee requests, the failed one and its repeat, and no enquiry about the limit yet.
    expect([sentTo('/fetchCustCCF').length, sentTo('/limit/enquiry')]).toEqual([2, []]);
    await pay();
    expect(sentTo(DIRECT)).toHaveLength(1);
  });

  test('the screen can be left while the fees are requested', async () => {
    await openBill('GRID', {'/fetchCustCCF': {...ok(), delay: 2000}});
    await tap('Continue', 'Back');
    expect(currentRoute()).not.toBe('FetchBillComponent');
  });
});

describe('an amount with fees', () => {
  test('is shown with its total, is empty after going back, and tells the host its fees', async () => {
    await openBiller('retailer', 'Smart Top-up');
    await type('Recharge Amount', '9900');
    await pay();
    screen.getByText('Amount and fees may not exceed ₹10,000');
    await tap('OK');
    await type('Recharge Amount', '9899');
    await pay();
    // 9899 plus the fees 2 and 99 gives 10000, exactly the limit. It passes because overLimit
    // refuses a total above the limit, not one equal to it.
    expect(texts(/₹/)).toEqual(['₹9899.00', '₹2', '₹99', '₹10000']);
    await pressBack();
    // toEntryField empties the amount and hides the total, so nothing of the earlier sum remains.
    expect([screen.getByLabelText('Recharge Amount').props.value, texts(/₹/)]).toEqual(['', []]);

    await type('Recharge Amount', '250');
    await pay();
    await pay();
    expect(hostCalls('openPaymentResultScreen')).toMatchObject([
      [
        {billAmount: '250.00'},
        {totalAmount: 253, ccf1Label: 'Convenience Fee', ccf1Value: '3', ccf2Value: '0'},
      ],
    ]);
  });

  test('is added up to the paisa and checked against the limit, whatever separators the bank writes', async () => {
    const total = {validations: {maxvalue: {value: '1,500', errorMessage: 'Too much'}}};
    const plans = ['Month', 'Year'].map(code => ({code, value: code}));
    const fields = [
      dropdown(0, 'Plan', plans),
      field(1, 'LV', 'Recharge Amount', 'billAmount', {valuePrefix: '₹'}),
      field(2, 'LV', 'Charge', 'txnCharge', {value: '1,000', valuePrefix: '₹'}),
      field(3, 'LV', 'Total Amount', 'totalAmount', {valuePrefix: '₹', ...total}),
      button('Pay Now'),
    ];
    // Without couCusConvFee the coupon's fee has no label and the value 0, so it gets no row.
    const fee = (ccfValue: string) => ok({cusConvFee: {fieldName: 'Fee', ccfValue}});
    // 250 + 1250.50 = 1500.50, just above the limit of 1500, which is written with a comma as
    // well.
    const replies = {'/fetchCustCCF': fee('1,250.50')};
    const params = {enterAmountList: fields, payload: {}, ccfValue: '1'};
    await openPaying('retailer', 'EnterAmountComponent', params, replies);
    await tap('Year');
    await type('Recharge Amount', '250');
    await pay();
    screen.getByText('Too much');
    await tap('OK');
    replies['/fetchCustCCF'] = fee('1,008.85');
    await pay();
    // The total is 250 + 1008.85. The charge of 1,000 is shown, since no coupon's fee replaces it,
    // but not added. Its comma stays because it is the bank's text, while the fee was read into a
    // number.
    expect(texts(/₹/)).toEqual(['₹250.00', '₹1008.85', '₹1,000', '₹1258.85']);
    await pay();
    expect(sentTo(DIRECT)).toMatchObject([{plan: 'Year', totalAmount: 1258.85}]);
    expect(hostCalls('openPaymentResultScreen')).toMatchObject([[{}, {ccf1Value: '1008.85'}]]);
  });

  // The amount keeps its 250 on entry, but the total of 7 has to be reset: toEntryField makes it 0
  // and hides it.
  const enterAmountList = [
    field(1, 'N', 'Amount', 'billAmount', {value: '250'}),
    field(2, 'LV', 'Total Amount', 'totalAmount', {value: '7'}),
    button('Pay Now'),
  ];

  test('that stays read-only keeps one ".00"; a missing fee is 0; the page gets the total without fees', async () => {
    const params = {enterAmountList, payload: {}, ccfValue: '1', paymentChannel: '2.1'};
    const fees = ok({cusConvFee: {fieldName: 'Fee', ccfValue: '2.5'}});
    await openPaying('retailer', 'EnterAmountComponent', params, {'/fetchCustCCF': fees});
    await pay();
    await pressBack();
    await pay();
    // The summary is made twice, and .00 must not be added to 250.00 again. The total is 250 +
    // 2.5.
    expect(texts(/^\d/)).toEqual(['250.00', '2.5', '252.5']);
    await pay();
    // The page gets 250.00 as totalAmount, not the 252.5 shown to the agent.
    expect(sentTo('/initiatepayment')).toMatchObject([{paymentAmt: '250.00', totalAmount: '250.00'}]);
    expect(hostCalls('openNewWebView')).toEqual([[expect.any(String), {isPaymentChannelTwoPointOne: true}]]);
  });

  test('that the bank sends hidden keeps its thousands', async () => {
    const hiddenAmount = {...enterAmountList[0], isVisible: '0', value: '1,050.00'};
    const params = {enterAmountList: [hiddenAmount, enterAmountList[2]], payload: {}, ccfValue: '1'};
    await openPaying('retailer', 'EnterAmountComponent', params);
    await pay();
    // The text 1,050.00 must be read as 1050, not cut at the comma.
    screen.getByText('1050.00');
  });

  test('marked "0" is reset, but paid at once', async () => {
    // With ccfValue 0 one press is enough: no summary with fees comes between.
    await openPaying('retailer', 'EnterAmountComponent', {enterAmountList, payload: {}, ccfValue: '0'});
    expect(screen.queryByText('Total Amount')).toBeNull();
    await pay();
    expect([currentRoute(), sentTo(DIRECT).length]).toEqual(['EnterAmountComponent', 1]);
  });
});

describe("the day's limit", () => {
  // The boolean says whether the reply leads to the PAN question or to a plain error. The code
  // VTMHEP202 asks, also with the HTTP status 422; VTMHEP201 and an empty body do not.
  test.each<[string, string, boolean, Reply]>([
    [
      'asks for a PAN',
      'Per day transaction limit of 49,999 exceeded for the user',
      true,
      refuse('', {code: 'VTMHEP202'}),
    ],
    [
      'asks for a PAN with the HTTP status 422',
      'Enough without a PAN',
      true,
      {status: 422, ...refuse('Enough without a PAN', {code: 'VTMHEP202'})},
    ],
    ['refuses the payment', 'Enough for today', false, refuse('Enough for today', {code: 'VTMHEP201'})],
    ['is unknown', DEFAULT_TEXT, false, {status: 500, body: {}}],
  ])('that %s shows "%s"', async (_, text, isQuestion, reply) => {
    await openBill('CITY', {'/limit/enquiry': reply});
    await pay();
    screen.getByText(text);
    await tap(isQuestion ? 'Cancel' : 'OK');
    expect([screen.queryByLabelText('PAN Number'), sentTo(DIRECT)]).toEqual([null, []]);
  });

  test('is asked about the whole amount, however the bank writes it', async () => {
    const fieldList = [field(1, 'LV', 'Amount', 'billAmount', {value: '₹ 62,000.00'}), button('Pay Now')];
    await openPaying('retailer', 'FetchBillComponent', {fieldList});
    await pay();
    expect(sentTo('/limit/enquiry')).toMatchObject([{amount: 62000}]);
    await tap('Proceed');
    screen.getByLabelText('PAN Number');
  });

  // Goes as far as the filled PAN details and stops before the payment, which each test presses
  // itself. The first pay brings up the question, and Proceed opens the fields.
  async function giveDetails(pan: string, replies?: Replies) {
    await openBill('WORKS', replies);
    await pay();
    await tap('Proceed');
    await type('PAN Number', pan);
    await type('PAN Holder Name', 'Meera Nair ');
    await type('DOB (DD/MM/YYYY)', '05/03/1990');
  }

  test('can be exceeded with a PAN, which neither a log nor the phone keeps', async () => {
    // A blank PAN, and below it a date of birth in the future, each bring their own error.
    await giveDetails(' ');
    await type('DOB (DD/MM/YYYY)', '05/03/2990');
    for (const label of ['PAN Number', 'PAN Holder Name', 'DOB (DD/MM/YYYY)']) {
      expect(screen.getByLabelText(label)).toHaveProp('autoComplete', 'off');
    }
    await pay();
    expect(texts(/valid/)).toEqual([
      'Please enter a valid PAN card number',
      'Please enter a valid Date of Birth',
    ]);
    // Typing clears a field's error before any new press. Small letters and the space at the end
    // are accepted, and ABCDE1234F is sent.
    await type('PAN Number', 'abcde1234f ');
    await type('DOB (DD/MM/YYYY)', '05/03/1990 ');
    expect(texts(/valid/)).toEqual([]);
    await pay();
    expect(sentTo('/panValidation')).toEqual([
      {
        pan: 'ABCDE1234F',
        name: 'Meera Nair',
        dateOfBirth: '05/03/1990',
        mobileNumber: customer.customerMobileNo,
      },
    ]);
    // The limit was asked about once, at the first pay; with a valid PAN the payment goes out
    // without a second enquiry.
    expect([sentTo('/limit/enquiry').length, sentTo(DIRECT).length]).toEqual([1, 1]);
    expect(JSON.stringify(calls)).not.toMatch(/ABCDE1234F|sandbox-next-token/i);
  });

  // The last column counts finishActivity calls: a barred PAN closes the activity, the other two
  // leave it open.
  test.each<[string, string, Replies, string, number]>([
    ['a barred PAN', 'ZZZZZ9999Z', {}, 'This PAN may not be used for payments.', 1],
    ['a PAN that cannot be verified', 'malformed', {}, 'The PAN could not be verified.', 0],
    [
      'an unknown status',
      'ABCDE1234F',
      {'/panValidation': ok(undefined, {status: '0', description: 'Odd'})},
      'Odd',
      0,
    ],
  ])('stays in force after %s', async (_, pan, replies, text, closings) => {
    await giveDetails(pan, replies);
    await pay();
    screen.getByText(text);
    await tap('OK');
    expect([hostCalls('finishActivity').length, sentTo(DIRECT)]).toEqual([closings, []]);
  });
});
