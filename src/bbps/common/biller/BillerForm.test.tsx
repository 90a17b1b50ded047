/*
 * Drives the biller form in the app's editions against a sandboxed bank and host. A helper opens
 * the form with prepared replies, then taps and a faked clock carry it to its next step. The
 * outcome is read from the screen, the current route, the requests to the bank and the recorded
 * calls to the host. Cases for every listed edition come first, then those of the retailer and of
 * the merchant alone.
 */
import {screen} from '@testing-library/react-native';
import {settings} from '@/settings';
import {button, hidden} from '~sandbox/bank/billers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, silence} from '~sandbox/host/answers';
import {
  currentRoute,
  customer,
  DEFAULT_TEXT,
  editions,
  fillInCustomer,
  hostCalls,
  MERCHANT,
  openBiller,
  openBills,
  openForm,
  requestsTo,
  sentTo,
} from '~sandbox/testing/bills';
import {isLoading} from '~sandbox/testing/openRoot';
import {pass, pressBack, pressTwice, settle, tap} from '~sandbox/testing/user';

// Delays such as 95,000 ms pass at once on the faked clock, which has to be in place before a form
// opens.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each(editions)('the biller form of the %s', edition => {
  // Each row holds a name, the bank's reply and the text shown for it. A status of 0 or an HTTP
  // failure still shows the bank's own words; the default text stands in where the reply has none
  // that can be read.
  test.each<[string, Reply, string]>([
    ['a refusal', refuse('No bill'), 'No bill'],
    ['a refusal without a text', refuse(''), DEFAULT_TEXT],
    ['status 0 as a text', ok({fields: []}, {status: '0', description: 'Odd'}), 'Odd'],
    ['no fields', ok({}, {description: 'Nothing due'}), 'Nothing due'],
    ['no envelope', {body: {messageText: 'Unread'}}, DEFAULT_TEXT],
    ["the host's failure", {status: 500, body: {messageText: 'Offline'}}, 'Offline'],
    ['a bill after the time limit', {...ok({fields: []}), delay: 95_000}, DEFAULT_TEXT],
  ])('stays as it was after %s', async (_, reply, text) => {
    await openBiller(edition, 'City Power', {'/fetchBill/1/ELECTRICITY': reply});
    // Only the late reply has a delay; the other rows pass 0 ms.
    await pass(reply.delay ?? 0);
    screen.getByText(text);
    await tap('OK');
    // After "OK" the same screen is in front, the loader is gone and the customer's entry "K1024"
    // is kept.
    expect([currentRoute(), isLoading()]).toEqual(['VTMPayBillHomeComponent', false]);
    screen.getByDisplayValue('K1024');
  });

  test('closes the host on back, but only while it is in front', async () => {
    await openBiller(edition, 'Solar Co-operative');
    // The second press must not reach the form underneath, or it would close the host. The empty
    // list of calls below covers this too.
    await pressTwice('Back');
    await tap('Biller');
    // This back press goes to the opened list of billers, so the host stays open until the next
    // one.
    await pressBack();
    expect([currentRoute(), hostCalls('finishActivity')]).toEqual(['VTMPayBillHomeComponent', []]);
    await pressBack();
    expect(hostCalls('finishActivity')).toHaveLength(1);
  });

  test.each([
    ['City Power', 'fetchBillNative', {biller: 'CITY'}],
    [
      'Solar Co-operative',
      'goToAmountScreen',
      {fieldList: [{apiKey: 'billAmount', isVisible: '1'}, {type: 'B'}]},
    ],
  ])('hands %s to %s in the old flow, once', async (biller, method, handed) => {
    const bridge = edition === 'retailer' ? 'RNVTMUtilityBridgeRetailer' : 'RNVTMUtilityBridge';
    // Both values come from the host's record, not from the form: "isOldFlow" picks the host's own
    // screens, and "circle" must turn up in what is handed over.
    answer(`${bridge}.getBankUtilitiesAdditionParameter`, {isOldFlow: '1', circle: 'DL'});
    await openForm(edition);
    await tap('Delhi', biller);
    await fillInCustomer();
    await pressTwice('Proceed');
    await tap('Proceed');
    // Three presses give one call, as a matched array must also have the same length. Nothing is
    // fetched from the bank.
    expect(hostCalls(method)).toMatchObject([[{circle: 'DL', ...customer, ...handed}]]);
    expect(sentTo('/fetchBill/')).toEqual([]);
  });
});

describe('a retailer', () => {
  test.each([
    ['City Power', '/utl/frontend/retailer/fetchBill/1/ELECTRICITY', 'BillFetch'],
    ['Prepaid Meters', '/utl/frontend/validateBill/1/ELECTRICITY', 'BillValidate'],
  ])('asks for the bill of %s at %s', async (biller, path, reqType) => {
    await openBiller('retailer', biller);
    const ids = {
      customerId: customer.customerMobileNo,
      terminalId: 'AGENT0001',
      feSessionId: 'sandbox-session',
    };
    expect(sentTo(path)).toMatchObject([{...customer, ...ids, reqType, langId: '001', channel: 'RAPP'}]);
    // Checked apart, because the match above lets extra keys through.
    expect(sentTo(path)[0]).not.toHaveProperty('fieldList');
    // Flattened, the calls read as pairs of an event and its parameters; the biller's code is
    // itself an event.
    expect(hostCalls('logEvent').flat()).toEqual([
      ...['CATEGORY_GRID_LANDING', {}, 'ELECTRICITY', {catName: 'Electricity'}],
      sentTo(path)[0].biller,
      {},
      'BBPS_BILL_FETCH_SUCCESS',
      {},
    ]);
    expect(currentRoute()).toBe('FetchBillComponent');
  });

  test('requests the form of "Fastag" in capitals, but not its bill, and shows the configured logo', async () => {
    await openForm('retailer', {category: 'FASTag'});
    await fillInCustomer();
    await settle();
    expect(screen.getByLabelText('BBPS').props.source.uri).toMatch(/configured\.png$/);
    await tap('Proceed');
    // The category is opened as "FASTag", goes out as "FASTAG" for the form and as "Fastag" for
    // the bill, and the two paths together get two requests.
    expect([...requestsTo('/fields/1/FASTAG/1'), ...requestsTo('/fetchBill/1/Fastag')]).toHaveLength(2);
    expect(requestsTo('/Retailer/utl/frontend/v1/ui-configs/load')).toMatchObject([
      {body: {keys: ['BBPS_ASSURED_LOGO', 'BBPS_CONNECT_LOGO'], channel: 'RAPP', useCase: 'BBPS_RECHARGES'}},
    ]);
  });
});

describe('a merchant', () => {
  // The category and version become path segments. Slashes, "?" and "#" are encoded, while a value
  // that a URL parser would take for "..", such as "%2E%2e" or dots around a line break, gives way
  // to the default.
  test.each([
    [undefined, '1/ELECTRICITY'],
    ['{"subCategory":"GAS","version":2}', '2/GAS'],
    ['{"subCategory":"../pay?a#b","version":".."}', '1/..%2Fpay%3Fa%23b'],
    [JSON.stringify({subCategory: '..\\pay'}), '1/..%5Cpay'],
    [JSON.stringify({subCategory: '%2E%2e', version: '.\n.'}), '1/ELECTRICITY'],
  ])('started with %s loads the form %s', async (screenData, path) => {
    await openForm('merchant', {screenData});
    expect(hostCalls('createBankRequest')[0]).toEqual([
      ...[0, `/merchant/utl/frontend/fields/${path}/1`, {}, {}, {channel: 'MAPP'}],
      ...[true, -1, -1, true, false],
    ]);
  });

  test.each([
    ['a text', 'Piped Gas'],
    ['a number, which as a title would crash the app on Android', 24],
  ])('sees the category in the header until the bank names it with %s', async (_, sent) => {
    // A function, so that each check reads the header as it is at that moment.
    const title = () => screen.getByRole('header').props.children;
    const page = {...ok({title: sent}), delay: 3000};
    const replies = {'/fields/{version}/{category}/1': page};
    await openForm('merchant', {screenData: '{"subCategory":"GAS"}', replies});
    expect(title()).toBe('GAS');
    await pass(3000);
    // The comparison is strict: 24 has to arrive as the text "24".
    expect(title()).toBe(String(sent));
  });

  test("fetches with the host's session, and without the keys that only the host may set", async () => {
    // The bank's form tries to set four keys to "1". Below, three are missing from the payload and
    // "isOldFlow" is "0".
    const own = ['state', 'isOldFlow', 'isBBPS', 'subCategory'].map((key, id) => hidden(id, key, '1'));
    await openForm('merchant', {fields: [...own, hidden(5, 'biller', 'CITY'), button('Proceed')]});
    await pressTwice('Proceed');
    await settle();
    const payload = {
      isOldFlow: '0',
      customerId: MERCHANT,
      biller: 'CITY',
      channel: 'MAPP',
      feSessionId: 'sandbox-session',
    };
    // The first request, which loaded the form, is left out. Two presses leave one fetch.
    expect(hostCalls('createBankRequest').slice(1)).toEqual([
      [
        1,
        '/merchant/utl/frontend/merchant/fetchBill/1/ELECTRICITY',
        {},
        payload,
        {channel: 'MAPP'},
        true,
        30,
        30,
        true,
        true,
      ],
    ]);
    expect(hostCalls('trackFirebaseEvents')).toEqual([
      ['BBPS_BillFetchAttempt', {biller: 'CITY'}],
      ['BBPS_BillFetchSuccess', {biller: 'CITY'}],
    ]);
  });

  test('is told when the host stays silent before the form', async () => {
    // Has to be set before the form opens, since the host is asked during the opening.
    silence('RNVTMUtilityBridge.getbankUtilitiesParams');
    await openForm('merchant');
    await pass(settings.limits.hostCall);
    screen.getByText(DEFAULT_TEXT);
    expect([isLoading(), hostCalls('createBankRequest')]).toEqual([false, []]);
  });

  // This test is the last one, since the app remembers a test build.
  test('uses the test paths if the host is a test build', async () => {
    answer('RNUtils.isDebuggable', true);
    await openForm('merchant');
    // The path lacks the leading "/merchant" that the other merchant tests expect.
    expect(requestsTo('/fields/')[0].path).toBe('/utl/frontend/fields/1/ELECTRICITY/1');
    await openBills('bbps_onboarding');
    expect(currentRoute()).toBe('VTMUtilityComponent');
  });
});
