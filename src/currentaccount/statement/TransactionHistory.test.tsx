import {screen} from '@testing-library/react-native';
import {imran, meera} from '~sandbox/bank/holders';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {isAnnounced} from '~sandbox/testing/drawn';
import {callsOf} from '~sandbox/testing/hostCalls';
import {isLoading} from '~sandbox/testing/openRoot';
import {lost} from '~sandbox/testing/replies';
import {logIn, refusedWith, shownOf, submitPasscode} from '~sandbox/testing/selfService';
import {pass, press, pressBack, pressEach, pressTwice, settle, type} from '~sandbox/testing/user';
import {Cont} from '../constants/Cont';
import {URL} from '../constants/URL';

jest.useFakeTimers();

const MEERA = meera.session.merchantMsisdn;

const CURRENT = `/ca_mapp${URL.CA_Tran_History}`;
const SWEEP = URL.SWEEP_OUT_TRANS_HISTORY;
const SORRY = /^sorry!\swe couldn't process/;
const NONE = Cont.you_not_have_transactions_for_dates;

const current = (TRAN_AMT: string): Reply => ({
  body: {
    code: '0',
    txnList: [{TRAN_DATE: '2026-03-07', TRAN_AMT, TRAN_PARTICULARS: 'UPI-Ravi-Rice', TRAN_ID: 'S1'}],
  },
});

const sweep = (txnAmount: string): Reply =>
  ok({
    accountStatementDetails: {
      accountStatement: [{typeOfTransaction: 'C', txnAmount, postedTxnDate: '08/03/2026'}],
    },
  });

const amounts = () => screen.queryAllByText(/^[+-]₹/).map(text => text.props.children);

/** Also returns the bank's replies, so that a test can change them. */
async function open(own: Replies = {}, holder = meera) {
  jest.setSystemTime(new Date(2026, 2, 31, 0, 30));
  const replies: Replies = {[CURRENT]: current('10'), [SWEEP]: sweep('20'), ...own};
  const {requests} = await logIn(replies, holder);
  await press('Transaction History');
  await submitPasscode();
  await settle();
  return {requests, replies};
}

const search = () => press('Search').then(settle);

test("the passcode opens the last month's statements of both accounts", async () => {
  const {requests} = await open();
  expect(requests.slice(1).map(({body}) => JSON.stringify(body))).toEqual([
    `{"ver":"1.0","feSessionId":"AN72460517264","channel":"Android","appVersion":"207","mobileNo":"${MEERA}","accountNo":"1300000201","languageId":"001","category":"CUS","crDr":"ALL","fromDate":"2026-02-28","toDate":"2026-03-31","customerAuthType":"MPIN","customerAuthValue":"1234","txnMode":"0"}`,
    '{}',
    '{"fromDate":"28/02/2026","toDate":"31/03/2026"}',
  ]);
  expect(requests[1].headers.mobilenumber).toBe(MEERA);

  await press(/DEBITED/);
  const texts = [
    '7-MARCH-2026',
    '₹10 debited from your account',
    'UPI Ravi Rice',
    'Transaction ID : S1',
    'GST :',
  ];
  expect(shownOf(...texts)).toEqual(texts);

  await press('sweep account');
  expect(shownOf(/to your account/, Cont.rbi_guidelines_msg)).toEqual([Cont.rbi_guidelines_msg]);
  await press(/CREDITED/);
  screen.getByText('₹.20 credited to your account');
  expect(screen.queryByLabelText(Cont.email_transaction_history)).toBeNull();
});

test('a picked range is used by the next search, and begins at most six months before its end', async () => {
  const {requests} = await open();
  for (const [field, day] of [
    ['from', '2025-10-01'],
    ['to', '2026-03-15'],
  ]) {
    answer('device.datePicker', day);
    await press(field);
  }
  // For each picker: the day it opens on, its first day and its last.
  expect(callsOf('device.datePicker')).toEqual([
    ['2026-02-28', '2025-10-01', '2026-03-31'],
    ['2026-03-31', '2025-10-01', '2026-03-31'],
  ]);

  await pressTwice('Search');
  await settle();
  expect(requests.slice(4).map(({body}) => [body.fromDate, body.toDate])).toEqual([
    ['2025-10-01', '2026-03-15'],
    ['01/10/2025', '15/03/2026'],
  ]);
});

test.each([
  ['refused with the code for a success', refusedWith('000'), 'VTM current account'],
  ['accepted with the code for a failure', ok({}, {code: '500'}), Cont.IncorrectMpin],
  ['whose reply is lost', lost, 'Enter Passcode'],
])('a passcode %s shows "%s"', async (_, reply, text) => {
  await open({[URL.CA_API_MPIN]: reply});
  expect([shownOf(text), isLoading()]).toEqual([[text], false]);
});

test('without a stored profile the passcode check gives the account; without both nothing is asked', async () => {
  const {requests, replies} = await open({}, imran);
  screen.getByText('ACCOUNT NUMBER : 1300000202');
  expect(requests[1].body.accountNo).toBe('1300000202');

  replies[URL.CA_API_MPIN] = ok({}, {code: '000'});
  await pressBack();
  await press('Transaction History');
  await submitPasscode();
  screen.getByText(SORRY);
  expect(requests.filter(({path}) => path.endsWith(CURRENT))).toHaveLength(1);
});

test.each([
  ['an empty list', {body: {code: '0', txnList: []}}, NONE],
  ['a reply without a list', {body: {code: '0'}}, SORRY],
  ['a refusal', {body: {code: '1'}}, SORRY],
  ['a lost reply', lost, SORRY],
])('a search that ends in %s empties the current account', async (_, reply, message) => {
  const {replies} = await open();
  replies[CURRENT] = reply;
  await search();
  expect({
    isAnnounced: isAnnounced(screen.getByText(message)),
    amounts: amounts(),
    isLoading: isLoading(),
  }).toEqual({
    isAnnounced: true,
    amounts: [],
    isLoading: false,
  });
});

test.each([
  ['other entries shows them', sweep('30'), [], ['+₹ 30'], ['+₹ 30']],
  ['a reply without entries keeps the former ones', ok({}), [], ['+₹ 20'], ['+₹ 20']],
  ['no entries keeps the former ones in view', refusedWith('VTM_SW_000'), [NONE], ['+₹ 20'], []],
  ['a refusal keeps the former ones in view', refusedWith('other'), [SORRY], ['+₹ 20'], []],
  ['a lost reply keeps the former ones in view', lost, [SORRY], ['+₹ 20'], []],
])('in the sweep view a search that ends in %s', async (_, reply, message, atOnce, afterToggle) => {
  const {replies} = await open();
  await press('sweep account');
  replies[SWEEP] = reply;
  await search();
  expect([shownOf(NONE, SORRY), amounts()]).toEqual([message, atOnce]);
  await pressEach('VTM current account', 'sweep account');
  expect(amounts()).toEqual(afterToggle);
});

test('sweep credits stay credits when the balance request has failed', async () => {
  await open({[URL.SSF_BALANCE]: lost});
  await press('sweep account');
  expect([amounts(), shownOf(Cont.rbi_guidelines_msg)]).toEqual([['+₹ 20'], []]);
});

test('a late sweep reply is shown only if that account is selected by then, and no newer search has begun', async () => {
  const {replies} = await open();
  await press('sweep account');
  replies[SWEEP] = {...sweep('30'), delay: 5000};
  await search();
  replies[SWEEP] = {...sweep('40'), delay: 1000};
  await search();
  await press('VTM current account');
  await pass(6000);
  expect(amounts()).toEqual(['-₹ 10']);
  await press('sweep account');
  expect(amounts()).toEqual(['+₹ 40']);
});

test("the first load's balance is used, even if a search has overtaken it", async () => {
  const {replies, requests} = await open({[URL.CA_API_MPIN]: lost});
  Object.assign(replies, {
    [URL.CA_API_MPIN]: refusedWith('000'),
    [URL.SSF_BALANCE]: {...ok({}), delay: 3000},
  });
  await submitPasscode();
  await settle();
  await search();
  await pass(3000);
  await press('sweep account');
  screen.getByText(Cont.rbi_guidelines_msg);
  expect(requests.filter(({path}) => path.endsWith(SWEEP))).toHaveLength(1);
});

test('sweep entries that came before the balance are shown as soon as it arrives', async () => {
  const {replies} = await open({[URL.CA_API_MPIN]: lost});
  Object.assign(replies, {
    [URL.CA_API_MPIN]: refusedWith('000'),
    [URL.SSF_BALANCE]: {...ok({}), delay: 3000},
  });
  await submitPasscode();
  await settle();
  await press('sweep account');
  await search();
  expect(amounts()).toEqual([]);
  await pass(3000);
  expect(amounts()).toEqual(['+₹ 20']);
});

describe('a statement by e-mail', () => {
  test.each([
    ['a success', {body: {code: '0', txnList: []}}, Cont.statement_sent_successfully, ['-₹ 10']],
    ['a refusal', {body: {code: '1'}}, SORRY, []],
    ['a lost reply', lost, SORRY, ['-₹ 10']],
  ])('that ends in %s says "%s"', async (_, reply, message, left) => {
    const {replies, requests} = await open();
    replies[CURRENT] = reply;
    await press(Cont.email_transaction_history);
    await pressTwice('OK');
    await screen.findByText(message);
    await press('OK');
    expect(amounts()).toEqual(left);
    expect(requests.slice(4)).toMatchObject([{body: {mode: 'email', email: 'meera@nair-stores.example.in'}}]);
  });

  test('needs a well-formed address', async () => {
    const {requests} = await open();
    await press(Cont.email_transaction_history);
    for (const address of [
      'a@b.info',
      'a+b@c.in',
      'a..b@c.in',
      'a b@c.in',
      'a@b',
      `${'a'.repeat(5000)}@${'b'.repeat(5000)}`,
    ]) {
      await type(Cont.enter_your_email_id, address);
      await press('OK');
      screen.getByText(Cont.please_enter_correct_email_id);
    }
    await type(Cont.enter_your_email_id, 'A_b-c.d@e-f.co.in ');
    await press('OK');
    await settle();
    expect(requests.slice(4).map(({body}) => body.email)).toEqual(['A_b-c.d@e-f.co.in']);
  });
});
