import {createHash} from 'node:crypto';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {settings} from '@/settings';
import {payment} from '~sandbox/bank/replies/billHistory';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, forget, silence} from '~sandbox/host/answers';
import {DEFAULT_TEXT, hostCalls, MERCHANT, openBills, requestsTo, sentTo} from '~sandbox/testing/bills';
import {toasts} from '~sandbox/testing/hostCalls';
import {isLoading} from '~sandbox/testing/openRoot';
import {inTurn} from '~sandbox/testing/replies';
import {layOut, reachEnd, rowCount} from '~sandbox/testing/scroll';
import {pass, press, pressTwice, settle, tap, type} from '~sandbox/testing/user';

beforeEach(() => jest.useFakeTimers({now: new Date(2024, 8, 10, 14)}));
afterEach(() => jest.useRealTimers());

const open = (replies?: Replies) => openBills('transaction_history', replies);

const list = () => screen.UNSAFE_getByType(FlatList);

async function pull() {
  await act(async () => fireEvent(list(), 'refresh'));
  await settle();
}

const customerOf = (place: number) => `987650000${place}`;
const pagesAsked = () => sentTo('/history').map(({pagination}) => pagination.pageNumber);
const refunds = () => sentTo('/initiaterefund');

const REFUND = /^transaction status\s*initiate_refund$/;
const INITIATED = 'Your refund has been initiated';
const MAYBE = 'This refund may have gone through. Please search again before repeating it.';
const lost: Reply = {status: 504, body: {messageText: 'Offline'}};

describe('the list', () => {
  test('opens on the last five days, signed with the salt', async () => {
    await open();
    expect(sentTo('/RetailerPortal/api/v1/payments/transactions/history')).toEqual([
      {
        hash: createHash('sha512').update(`${MERCHANT}#sandbox-salt`).digest('hex'),
        partnerId: '4000000022',
        custMsisdn: MERCHANT,
        custType: 'MER',
        paginationRequired: true,
        filters: {
          fromDate: '2024-09-5 0:0:0.534+0530',
          toDate: '2024-09-10 23:59:00.534+0530',
          useCase: 'merchant.utilities.bbps',
        },
        pagination: {pageNumber: 1, pageSize: 8},
      },
    ]);
  });

  test('lists each payment once, and asks for no page beyond the last', async () => {
    await open();
    // Eight payments fit on a tablet.
    await layOut(1112, 828);
    expect(rowCount()).toBe(16);
    for (const step of [reachEnd, reachEnd, pull]) await step();
    expect(pagesAsked()).toEqual([1, 2, 3, 3]);
    expect(rowCount()).toBe(20);
    expect(list().props.data[0].paymentReqId).toBe('PAY16');
  });

  test('loads a failed page again when it is pulled down', async () => {
    const page = (transactions: unknown[]) => ok({transactions, totalNoOfPages: 2});
    const first = page(Array.from({length: 8}, (_, number) => payment(number)));
    await open({'/history': inTurn(first, lost, first, page([payment(8)]))});
    await reachEnd();
    await pull();
    expect(pagesAsked()).toEqual([1, 2, 1, 2]);
    expect(rowCount()).toBe(9);
  });

  test('keeps an open card with its payment when a page comes on top', async () => {
    const pages = [Array.from({length: 7}, (_, number) => payment(number)), [payment(7)]];
    await open({
      '/history': ({body}) => ok({transactions: pages[body.pagination.pageNumber - 1], totalNoOfPages: 2}),
    });
    await tap(/Biller 0\./);
    await reachEnd();
    screen.getByText(customerOf(0));
    expect(screen.queryByText(customerOf(7))).toBeNull();
  });

  test('uses a picked day from the next search on, and drops a slow reply for the former range', async () => {
    await open({
      '/history': ({body: {filters}}) =>
        filters.fromDate.startsWith('2024-09-5')
          ? {...ok({transactions: [payment(1)]}), delay: 5000}
          : ok({transactions: [payment(2)]}),
    });
    answer('device.datePicker', '2024-09-01');
    await tap(/^from/, 'search');
    expect(isLoading()).toBe(true);
    await pass(5000);
    screen.getByText('1 sept 2024');
    expect(list().props.data).toMatchObject([{paymentReqId: 'PAY2'}]);
    expect(isLoading()).toBe(false);
  });

  test.each<[string, string[], Reply]>([
    ['a lost reply', ['Offline'], lost],
    ['a refusal', ['No such merchant'], refuse('No such merchant')],
    ['an empty reply', [DEFAULT_TEXT], {body: {}}],
    ['an empty list', [], ok({transactions: []})],
  ])('is empty after %s, and toasts %j', async (_, said, reply) => {
    await open({'/history': reply});
    screen.getByText('Its empty here');
    expect([toasts(), pagesAsked()]).toEqual([said, [1]]);
  });

  test('tells of a silent host, and asks it again at the next search', async () => {
    silence('RNVTMUtilityBridge.getBbpsKeys');
    await open();
    await pass(10_000);
    expect({toasts: toasts(), pagesAsked: pagesAsked(), isLoading: isLoading()}).toEqual({
      toasts: [DEFAULT_TEXT],
      pagesAsked: [],
      isLoading: false,
    });
    forget('RNVTMUtilityBridge.getBbpsKeys');
    await tap('search');
    expect(rowCount()).toBe(8);
  });

  test('draws a payment that lacks its parts', async () => {
    await open({'/history': ok({transactions: [{paymentReqId: 'BARE', customerDetail: null}, null]})});
    await tap(/CA number/);
    screen.getByText('Cash');
  });
});

describe('a card', () => {
  test.each<[string, string, Reply]>([
    ['are lost', 'Offline', lost],
    ['are refused', 'Sign in again', {status: 401, ...refuse('Sign in again')}],
  ])('stays closed when its details %s, and shows "%s"', async (_, text, reply) => {
    await open({'/detail/{id}': reply});
    await tap(/Piped Gas/);
    expect(hostCalls('alert')[0]).toContain(text);
    expect(screen.queryByText('Resend Receipt')).toBeNull();
  });

  test("sends its own customer's receipt", async () => {
    await open({'/resendReceiptData/{id}': {body: {error: 'Late', message: 'Sent'}}});
    await tap(/Piped Gas/, /Northern Grid/);
    await pressTwice('Resend Receipt');
    await settle();
    expect(requestsTo('/detail/PAY1')).toMatchObject([{headers: {'x-access-token': 'sandbox-token'}}]);
    expect(requestsTo('/resendReceiptData/')).toMatchObject([
      {at: {id: 'PAY1'}, headers: {mobileno: `91${customerOf(1)}`}},
    ]);
    expect(toasts()).toEqual(['Late', 'Sent']);
  });

  test.each<[string, string[], Reply]>([
    ['a refusal', ['No such payment'], {status: 400, ...refuse('No such payment')}],
    ['a refusal with a message', ['Wait'], {body: {message: 'Wait', meta: {status: 1, description: 'E1'}}}],
    ['a success in an envelope', [], ok({}, {description: 'Done'})],
    ['a lost reply', [], lost],
  ])('after %s to its receipt toasts %j', async (_, said, reply) => {
    await open({'/resendReceiptData/{id}': reply});
    await tap(/Piped Gas/, 'Resend Receipt');
    expect(toasts()).toEqual(said);
  });
});

describe('a refund', () => {
  test("keeps its payment and its customer's token, whatever is tapped meanwhile", async () => {
    await open({
      '/otp/send': ({body}) => ({...ok({verificationToken: `for ${body.customerId}`}), delay: 1000}),
    });
    await tap(/City Power/, /Northern Grid/);
    await press(REFUND, 0);
    await tap(REFUND, /Piped Gas/);
    await pass(1000);
    await type('Enter otp', '12 34-');
    expect(screen.getByLabelText('Enter otp')).toHaveDisplayValue('1234');
    await type('Enter otp', '123456');
    await pressTwice('OK');
    await settle();
    expect(refunds()).toEqual([
      {
        langId: '001',
        customerId: customerOf(0),
        otpCode: '123456',
        verToken: `for ${customerOf(0)}`,
        ver: '1.0',
        feSessionId: 'sandbox-session',
        paymentReqId: 'PAY0',
      },
    ]);
    expect(toasts()).toEqual([INITIATED]);
  });

  test.each<[string, string[], Reply]>([
    ['the reply is lost', [], lost],
    ['it is refused', ['Barred'], ok({verificationToken: 'old'}, {status: 1, description: 'Barred'})],
    ['no token comes', [DEFAULT_TEXT], ok()],
  ])('ends with the request for an OTP if %s, and toasts %j', async (_, said, reply) => {
    await open({'/otp/send': reply});
    await tap(/City Power/, REFUND);
    expect([toasts(), screen.queryByLabelText('Enter otp')]).toEqual([said, null]);
    await tap(REFUND);
    expect(sentTo('/otp/send')).toHaveLength(2);
  });

  test("isn't begun for a payment without a customer to ask", async () => {
    await open({
      '/history': ok({transactions: [{...payment(0, 'Bare', ['SUCCESS', 'FAILED']), customerDetail: null}]}),
    });
    await tap(/Bare/, REFUND);
    expect([toasts(), sentTo('/otp/send')]).toEqual([[DEFAULT_TEXT], []]);
  });

  test('ends with its countdown, and may be begun again', async () => {
    await open();
    await tap(/City Power/, REFUND);
    await pass(1000);
    screen.getByText('03:00');
    await pass(180_000);
    screen.getByText('00:00');
    await pass(1000);
    await settle();
    expect(screen.queryByLabelText('Enter otp')).toBeNull();
    await tap(REFUND);
    screen.getByText('03:00');
    expect(refunds()).toEqual([]);
  });

  test('keeps counting while the OTP is read in another app, where no timer runs', async () => {
    await open();
    await tap(/City Power/, REFUND);
    await pass(1000);
    jest.setSystemTime(Date.now() + 60_000);
    await pass(1000);
    screen.getByText('01:59');
    // On a busy phone a tick comes late, and the next one on time.
    for (const delay of [600, -600]) {
      jest.setSystemTime(Date.now() + delay);
      await pass(1000);
    }
    screen.getByText('01:57');
  });

  test.each<[string, number, string[], Reply]>([
    ['a success', 1, [INITIATED, INITIATED], ok()],
    ['a refusal', 2, ['Too late', 'Too late'], refuse('Too late')],
    ['an unknown status', 1, [DEFAULT_TEXT, MAYBE], ok({}, {status: '0'})],
    ['a lost reply', 1, ['Offline', MAYBE], lost],
  ])('that ends in %s is sent %i times by two taps, with %j', async (_, times, said, reply) => {
    await open({'/initiaterefund': reply});
    await tap(/Northern Grid/, REFUND, REFUND);
    const {dummyOTP} = settings.codes;
    expect(refunds()).toMatchObject(
      Array(times).fill({paymentReqId: 'PAY2', otpCode: dummyOTP, verToken: dummyOTP}),
    );
    expect([toasts(), sentTo('/otp/send')]).toEqual([said, []]);
  });

  test.each<[string, number, string[], Reply]>([
    ['success', 1, [INITIATED], ok()],
    ['refusal', 2, [], refuse('Too late')],
  ])('whose %s comes after the time limit is sent %i times', async (_, times, said, reply) => {
    await open({'/initiaterefund': {...reply, delay: 100_000}});
    await tap(/Northern Grid/, REFUND);
    await pass(90_000);
    await tap(REFUND);
    await pass(10_000);
    expect(toasts()).toEqual([DEFAULT_TEXT, MAYBE]);
    await tap(REFUND);
    expect([refunds().length, toasts().slice(2)]).toEqual([times, said]);
  });

  test("isn't repeated after a late reply tells of its success, even while the OTP is being asked for", async () => {
    await open({'/initiaterefund': {...ok(), delay: 100_000}});
    await tap(/City Power/, REFUND, 'OK');
    await pass(90_000);
    await pull();
    await tap(REFUND);
    await pass(10_000);
    await tap('OK');
    expect([refunds().length, toasts()]).toEqual([1, [DEFAULT_TEXT, INITIATED]]);
  });

  test('may be repeated only after a page that was requested after its end', async () => {
    const page = ok({transactions: [payment(2, 'Northern Grid', ['SUCCESS', 'FAILED'])]});
    await open({'/initiaterefund': lost, '/history': {...page, delay: 1000}});
    await pass(1000);
    await tap(/Northern Grid/);
    await pull();
    await tap(REFUND);
    await pass(1000);
    await tap(REFUND);
    expect(refunds()).toHaveLength(1);
    await pull();
    await pass(1000);
    await tap(REFUND);
    expect(refunds()).toHaveLength(2);
  });
});
