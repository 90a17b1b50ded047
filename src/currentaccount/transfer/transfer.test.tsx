import {screen} from '@testing-library/react-native';
import {format} from 'date-fns/format';
import {settings} from '@/settings';
import {imran, meera} from '~sandbox/bank/holders';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import type {Session} from '~sandbox/bank/session';
import {answer, forget, silence} from '~sandbox/host/answers';
import {merchantHost} from '~sandbox/host/modules/merchantHost';
import {isAnnounced} from '~sandbox/testing/drawn';
import {callsOf} from '~sandbox/testing/hostCalls';
import {isLoading} from '~sandbox/testing/openRoot';
import {lost} from '~sandbox/testing/replies';
import {
  expired,
  goTo,
  KEYS,
  logIn,
  PARAMS,
  refusedWith,
  shownOf,
  stack,
  submitPasscode,
} from '~sandbox/testing/selfService';
import {
  click,
  pass,
  press,
  pressBack,
  pressEach,
  pressTwice,
  settle,
  touch,
  type,
} from '~sandbox/testing/user';
import {Cont} from '../constants/Cont';
import {URL} from '../constants/URL';
import type {Payee} from '../routeTypes';

jest.useFakeTimers();

const TRANSFER = `POST ${URL.SEND_MONEY}`;
const ENQUIRY = `GET ${URL.SEND_MONEY}`;

const MEERA = meera.session.merchantMsisdn;
const RAVI = '9811100001';

const ravi: Payee = {
  isWithinBank: true,
  Beneficiary_name: 'Ravi',
  accountNo: '',
  ifscCode: '',
  mobileNo: RAVI,
};

async function enterAmount(amount: string) {
  await type('Enter Amount', amount);
  await press('PROCEED');
}

async function toPasscode(replies?: Replies, holder?: typeof imran) {
  const session = await logIn(replies, holder);
  await goTo('EnterAmount', ravi);
  await enterAmount('500');
  return session;
}

const methodsOf = ({requests}: Session) => requests.map(({method}) => method).join(' ');

test('a new payee within the bank is paid, and "DONE" leads to a dashboard behind its passcode', async () => {
  const {requests} = await logIn();
  await goTo('SendMoney');
  await type(Cont.Beneficiary_name, 'Ravi');
  await type(Cont.Beneficiary_mobile_number, RAVI);
  await press('NEXT');
  await enterAmount('0500.5');
  await submitPasscode();

  const [transfer, enquiry] = requests;
  const id = transfer.headers['x-request-id'];
  expect(id).toMatch(/^5e0f2d3b(0|[1-9]\d{0,7})$/);
  expect(JSON.stringify(transfer.body)).toBe(
    `{"accessChannel":"MAPP","amount":"0500.5","beneficiaryMobileNumber":"${RAVI}","beneficiaryName":"RAVI","customerId":"${MEERA}","mpin":"1234","serviceId":1,"transactionType":"P2P","beneficiaryId":null}`,
  );
  expect(transfer.headers['x-hash']).toBe(
    `${id}#P2P#MAPP#1#${MEERA}#0500.5#null#RAVI#${RAVI}#null#null#1234#sandbox`,
  );
  const {enquiryRequestId} = settings.codes;
  expect(enquiry).toMatchObject({
    query: {xRequestId: 'T1', serviceId: '1'},
    headers: {'x-request-id': enquiryRequestId, 'x-hash': `${enquiryRequestId}#1#sandbox`},
  });
  const today = format(new Date(), 'dd MMM,yyyy');
  expect(shownOf(Cont.successMsg, 'RAVI', 'Mobile Number', '500.50', '608914237701', today)).toHaveLength(6);
  expect(stack()).toEqual(['Dashboard', 'SendMoney', 'FinalScreen']);

  await pressTwice('DONE');
  expect([stack(), shownOf('Enter Passcode', /Meera/)]).toEqual([['Dashboard'], ['Enter Passcode']]);
});

test('a saved payee at another bank is paid by account number and IFSC', async () => {
  const {requests} = await logIn();
  await goTo('ManageBeneficiary', {isWithinBank: false});
  await pressEach(/SHREE GANESH/, 'SEND MONEY');
  await enterAmount('200000');
  await submitPasscode();

  expect(requests[2].body).toMatchObject({
    transactionType: 'IMPS',
    beneficiaryAccountNumber: '501002003004',
    beneficiaryIfsc: 'NRMV0001201',
    beneficiaryId: 'B3',
  });
  const {beneficiaryMobileNumber: payee} = meera.beneficiaries[2];
  expect(requests[2].headers['x-hash']).toMatch(
    new RegExp(
      `\\d#IMPS#MAPP#1#${MEERA}#200000#B3#SHREE GANESH WHOLESALE TRADERS#${payee}#NRMV0001201#501002003004#1234#sandbox$`,
    ),
  );
  expect(shownOf('Account No', '501002003004', 'NRMV0001201')).toHaveLength(3);
});

test.each<[string, string[], Partial<Payee>, string, string]>([
  [
    'a new payee',
    ['', '.', '1e3', '-500', '0x20', '1.2.3', '5 0', '1,000', '100.999'],
    {},
    Cont.please_enter_amount,
    '10',
  ],
  ['a saved payee', ['9.99', '50001'], {isBeneficiary: true}, Cont.Please_enter_amount_10_500000, '50000'],
  [
    'a new payee at another bank',
    ['9', '10000.01'],
    {isWithinBank: false},
    Cont.please_enter_amount_10_10000,
    '10000',
  ],
  [
    'a saved payee at another bank',
    ['200001'],
    {isWithinBank: false, isBeneficiary: true},
    Cont.Please_enter_amount_10_200000,
    '200000',
  ],
])('for %s the amounts %j are refused', async (_, amounts, payee, message, passing) => {
  await logIn();
  await goTo('EnterAmount', {...ravi, ...payee});
  for (const amount of amounts) {
    await enterAmount(amount);
    screen.getByText(message);
  }
  await enterAmount(passing);
  screen.getByRole('header', {name: 'Verify Passcode'});
});

describe('a failure is shown only if no money can have moved', () => {
  const gateway = (status: number): Reply => ({status, body: '<h1>Stopped</h1>'});

  test.each([
    ['an unknown account', refusedWith('P2B113'), Cont.account_not_valid],
    ['a balance that is too low', refusedWith('P2B114'), Cont.NOT_sufficient_balance],
    ["the bank's refusal as a 400", {...refusedWith('500'), status: 400}, Cont.sendMoneyErrMsg],
    ["a gateway's 400", gateway(400), Cont.Something_went_wrong],
    ["a gateway's 404", gateway(404), Cont.Something_went_wrong],
    ['an expired session', expired, Cont.Something_went_wrong],
  ])('a transfer that ends in %s has failed', async (_, reply, message) => {
    const session = await toPasscode({[TRANSFER]: reply});
    await submitPasscode();
    screen.getByText(message);
    await pressEach('SUBMIT', 'OK');
    expect({asked: methodsOf(session), stack: stack(), shown: shownOf('Hello ! Meera')}).toEqual({
      asked: 'POST',
      stack: ['Dashboard'],
      shown: ['Hello ! Meera'],
    });
  });

  test.each([
    ['offline', () => answer('device.network', false), undefined],
    ['without keys', () => silence(KEYS), undefined],
    ['without a hash', () => silence('sha512lib.sha512'), undefined],
    ['without a profile', () => undefined, imran],
  ])('%s nothing is sent', async (_, spoil, holder) => {
    const session = await toPasscode(undefined, holder);
    spoil();
    await submitPasscode();
    await pass(settings.limits.hostCall);
    const message = Cont.Something_went_wrong;
    expect({shown: shownOf(message), asked: methodsOf(session), isLoading: isLoading()}).toEqual({
      shown: [message],
      asked: '',
      isLoading: false,
    });
  });

  test.each([
    ['no reply', lost],
    ["a gateway's 405", gateway(405)],
    ["a gateway's 504", gateway(504)],
    ['an unknown status', {body: {meta: {status: 2}}}],
    ['a success without an id', ok({})],
    ['a refusal that leaves it open', refusedWith('P2B112')],
  ])('after a transfer that ends in %s, the bank is asked what became of its id', async (_, reply) => {
    const {requests} = await toPasscode({[TRANSFER]: reply, [ENQUIRY]: ok({errorCode: 0})});
    await submitPasscode();
    screen.getByText(Cont.successMsg);
    expect(requests.map(({query}) => query.xRequestId)).toEqual([
      undefined,
      requests[0].headers['x-request-id'],
    ]);
  });

  test('the app waits two minutes for a silent bank, both for the transfer and for its enquiry', async () => {
    const silent = {...ok({transactionId: 'T1', errorCode: 1}), delay: 121_000};
    const session = await toPasscode({[TRANSFER]: silent, [ENQUIRY]: silent});
    await submitPasscode();
    for (const methods of ['POST', 'POST GET']) {
      await pass(118_000);
      expect([methodsOf(session), isLoading()]).toEqual([methods, true]);
      await pass(2000);
    }
    const receipt = [Cont.pendingMsg, session.requests[0].headers['x-request-id']];
    expect([shownOf(...receipt), methodsOf(session)]).toEqual([receipt, 'POST GET']);
  });

  const enquired = (errorCode: unknown) => ok({errorCode, amount: '500.00', referenceNo: 'R1'});
  const unknown = [Cont.pendingMsg, '500', 'T&1'];

  test.each([
    ['the code 2', enquired(2), [Cont.pendingMsg, '500.00', 'R1']],
    ['the code 1', enquired(1), [Cont.failureMsg, '500.00', 'R1']],
    ['any other code', enquired(7), [Cont.failureMsg, '500.00', 'R1']],
    ['the code 0 as a text', enquired('0'), [Cont.successMsg, '500.00', 'R1']],
    ['no code', enquired(null), unknown],
    ['a refusal', {body: {meta: {status: 1}, data: {errorCode: 1}}}, unknown],
    ['a lost reply', lost, unknown],
    ['an expired session', expired, unknown],
  ])('an enquiry that ends in %s gives the receipt %j', async (_, reply, texts) => {
    const {requests} = await toPasscode({[TRANSFER]: ok({transactionId: 'T&1'}), [ENQUIRY]: reply});
    await submitPasscode();
    expect([shownOf(...texts), requests[1].query.xRequestId]).toEqual([texts, 'T&1']);
  });
});

test('taps that go on after "SUBMIT" don\'t close the receipt that comes up under the finger', async () => {
  await toPasscode();
  await type('enter 4 digit passcode', '1234');
  await touch('SUBMIT', 400);
  for (const [pause, open] of [
    [490, 'FinalScreen'],
    [500, 'Dashboard'],
  ] as const) {
    await pass(pause);
    await touch('DONE', 400);
    expect(stack()?.at(-1)).toBe(open);
  }
});

test.each([
  ['a wrong passcode', '1235', Cont.IncorrectMpin],
  ['a blocked one', '9018', Cont.MpinBlocked],
])('after %s the holder may try again, under a new id', async (_, passcode, message) => {
  const {requests} = await toPasscode();
  await submitPasscode(passcode);
  screen.getByText(message);
  await submitPasscode();
  screen.getByText(Cont.successMsg);
  expect(requests[0].headers['x-request-id']).not.toBe(requests[1].headers['x-request-id']);
});

describe('no order of presses, back keys and late answers pays twice', () => {
  const slow = (reply: Reply) => ({...reply, delay: 2000});
  const taken = ok({transactionId: 'T1'});
  const lateKeys = () =>
    answer(KEYS, () => new Promise(resolve => setTimeout(resolve, 1500, merchantHost[KEYS])));
  const noSecondDigest = () =>
    answer('sha512lib.sha512', () => {
      silence('sha512lib.sha512');
      return 'digest';
    });

  test.each<[string, Replies, () => unknown, string]>([
    ['a slow transfer', {[TRANSFER]: slow(taken)}, () => undefined, 'POST GET'],
    ['a lost transfer', {[TRANSFER]: slow(lost)}, () => undefined, 'POST GET'],
    ['a lost enquiry', {[ENQUIRY]: slow(lost)}, () => undefined, 'POST GET'],
    ['a slow host', {}, lateKeys, 'POST GET'],
    ['a host that falls silent before the enquiry', {}, noSecondDigest, 'POST'],
  ])('%s', async (_, replies, spoil, methods) => {
    const session = await toPasscode(replies);
    spoil();
    await type('enter 4 digit passcode', '1234');
    await pressTwice('SUBMIT');
    while (stack()?.at(-1) === 'EnterAmount') {
      for (const name of ['SUBMIT', 'forgot passcode', 'Back']) await click(name);
      expect(isAnnounced(screen.getByLabelText('Loading'))).toBe(true);
      expect(screen.queryByRole('button', {name: 'SUBMIT'})).toBeNull();
      await pressBack();
      await pass(700);
    }
    expect(stack()).toEqual(['Dashboard', 'FinalScreen']);

    await pressBack();
    expect([stack(), methodsOf(session)]).toEqual([['Dashboard'], methods]);
  });

  test('an opening that was covered by another begins anew when that one closes', async () => {
    const former = await toPasscode({[TRANSFER]: slow(taken)});
    await submitPasscode();
    const {queryByText, queryByDisplayValue} = screen;

    const next = await logIn();
    await pass(2000);
    expect(queryByText('SUBMIT')).toBeNull();
    screen.unmount();
    await settle();

    expect(queryByText('Enter Passcode')).not.toBeNull();
    expect({
      passcode: queryByDisplayValue('1234'),
      askedBefore: methodsOf(former),
      askedNow: methodsOf(next),
    }).toEqual({passcode: null, askedBefore: 'POST', askedNow: ''});
    await pass(1000);
    expect(callsOf(PARAMS)).toHaveLength(1);
  });

  test('keys that come after the host has closed the screen send nothing, and the next opening can pay', async () => {
    const former = await toPasscode();
    lateKeys();
    await submitPasscode();
    screen.unmount();
    forget(KEYS);

    const session = await toPasscode();
    await pass(2000);
    expect([methodsOf(former), methodsOf(session)]).toEqual(['', '']);
    await submitPasscode();
    await settle();
    expect(methodsOf(session)).toBe('POST GET');
  });
});
