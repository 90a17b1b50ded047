import {screen} from '@testing-library/react-native';
import {settings} from '@/settings';
import {imran, meera} from '~sandbox/bank/holders';
import {ok} from '~sandbox/bank/reply';
import {answer, forget, silence} from '~sandbox/host/answers';
import {merchantHost} from '~sandbox/host/modules/merchantHost';
import {callsOf, eventsLogged} from '~sandbox/testing/hostCalls';
import {isLoading} from '~sandbox/testing/openRoot';
import {lost} from '~sandbox/testing/replies';
import {
  expired,
  KEYS,
  logIn,
  openSelfService,
  PARAMS,
  refusedWith,
  shownOf,
  stack,
  submitPasscode,
} from '~sandbox/testing/selfService';
import {click, pass, press, pressBack, pressTwice, type} from '~sandbox/testing/user';
import {Cont} from '../constants/Cont';
import {URL} from '../constants/URL';

jest.useFakeTimers();

test('the passcode opens greeting, balances and tiles; back closes the host', async () => {
  const {requests} = await openSelfService();
  await pass(1000);
  screen.getByRole('header', {name: 'Verify Passcode'});
  await submitPasscode();

  const texts = ['Current Account', 'Hello ! Meera', 'Customer ID: 70012345', 'Account Number: 1300000201'];
  expect(shownOf(...texts, '₹ 1,34,567.50', '₹ 5,20,340.75')).toHaveLength(6);
  expect(requests.map(({method, host, path, body}) => ({to: `${method} ${host}${path}`, body}))).toEqual([
    {to: `POST accounts.vantor.example/ca_mapp${URL.Login_CA}`, body: {mpin: '1234', userSegment: 'CUS'}},
    {to: `POST accounts.vantor.example/ca_mapp${URL.CA_API_NO_MPIN}`, body: {}},
    {to: `GET accounts.vantor.example/ca_mapp${URL.SSF_BALANCE}`, body: {}},
  ]);
  expect(requests[2].headers['content-type']).toBe('application/json');
  expect(eventsLogged().join(' ')).toMatch(
    /LOGIN_I .*LOGIN_E .*FRM_API_I .*FRM_API_E .*BAL_API_I .*BAL_API_E$/,
  );

  await press('UPI Payment');
  await press('click here');
  expect(callsOf('device.link')).toEqual([[settings.pages.upi_know_more]]);
  await pressBack();
  expect(callsOf('RNUtils.finishActivity')).toHaveLength(0);
  await pressBack();
  expect(callsOf('RNUtils.finishActivity')).toHaveLength(1);
});

test.each([
  ['of three digits', '123', undefined, Cont.MpinDigitsLessThanFour],
  ['with a letter', '12a4', undefined, Cont.MpinDigitsLessThanFour],
  ['of one digit four times', '1111', undefined, Cont.MpinDigitsDuplicates],
  ['that is wrong', '1112', refusedWith('MPIN_9017'), Cont.IncorrectMpin],
  ['that is refused for no known reason', '1234', refusedWith('500'), Cont.IncorrectMpin],
  ['that is blocked', '1234', refusedWith('MPIN_9018'), Cont.MpinBlocked],
  ['that has expired', '1234', refusedWith('MPIN_9019'), Cont.MpinExpired],
  ['that brings no token', '1234', ok(null), Cont.TechnicalIssue],
  ['whose reply is lost', '1234', lost, Cont.TechnicalIssue],
  ['in an expired session', '1234', expired, Cont.TechnicalIssue],
])('a passcode %s shows its message until the next key', async (_, passcode, reply, message) => {
  const {requests} = await openSelfService(reply && {[URL.Login_CA]: reply});
  await pass(1000);
  await submitPasscode(passcode);
  expect({shown: shownOf(message), sent: requests.length, isLoading: isLoading()}).toEqual({
    shown: [message],
    sent: reply ? 1 : 0,
    isLoading: false,
  });

  await type('enter 4 digit passcode', '1');
  expect(shownOf(message)).toEqual([]);
});

test('a second press uses up no second attempt, and "forgot passcode" waits too', async () => {
  const {requests} = await openSelfService({[URL.Login_CA]: {...refusedWith('MPIN_9017'), delay: 500}});
  await pass(1000);
  await type('enter 4 digit passcode', '1235');
  await pressTwice('SUBMIT');
  await click('forgot passcode');
  await pass(600);
  expect([requests.length, stack()]).toEqual([1, ['Dashboard']]);

  await press('forgot passcode');
  expect(stack()).toEqual(['Dashboard', 'ValidateUserData']);
});

const account = (accountNumber: string, availableBalance: unknown) => ({
  product: {code: '1300'},
  accountNumber,
  balance: {availableBalance},
});

test.each([
  [
    'two accounts, one of them overdrawn',
    [account('11', '0'), account('22', -1000)],
    '0',
    ['Account Number: 11, 22', '₹ -1,000.00', '₹ 0.00'],
  ],
  ['a sweep balance below zero', [account('11', 0)], '-5', ['Account Number: 11', '₹ 0.00']],
  [
    'a sweep balance of lakhs',
    [account('11', 999)],
    '2345678.5',
    ['Account Number: 11', '₹ 999.00', '₹ 23,45,678.50'],
  ],
])('shows %s', async (_, accountList, balance, texts) => {
  await logIn({[URL.CA_API_NO_MPIN]: ok({accountList}), [URL.SSF_BALANCE]: ok({balance})});
  expect(screen.getAllByText(/₹|:|Hello/).map(text => text.props.children)).toEqual(texts);
});

test('while the host is silent a passcode is ignored, then refused, and the host asked again', async () => {
  const {requests} = await openSelfService();
  silence(PARAMS);
  await pass(1000);
  await submitPasscode();
  expect([shownOf(Cont.TechnicalIssue), isLoading()]).toEqual([[], false]);

  await pass(settings.limits.hostCall);
  forget(PARAMS);
  await submitPasscode();
  expect([shownOf(Cont.TechnicalIssue), requests]).toEqual([[Cont.TechnicalIssue], []]);
  await submitPasscode();
  screen.getByText('Hello ! Meera');
});

test('the host is not asked for its session once the user has left', async () => {
  await openSelfService();
  await pressBack();
  await pass(1000);
  expect(callsOf(PARAMS)).toEqual([]);
});

describe('the next holder', () => {
  const isOfMeera = (sent: unknown) => /sandbox-access|sandbox-session|0000201/.test(JSON.stringify(sent));
  const slowly = (data: unknown) => ({...ok(data, {code: '000'}), delay: 3000});

  test.each([
    ['has finished', {}],
    ['waits for the login', {[URL.Login_CA]: slowly('token')}],
    ['waits for the profile', {[URL.CA_API_NO_MPIN]: slowly(meera.profile)}],
    ['waits for the balance', {[URL.SSF_BALANCE]: slowly({balance: 520340})}],
    ['is about to hear of its expiry', {[URL.Login_CA]: {...expired, delay: 3000}}],
  ])('sees and sends nothing of an opening that %s', async (_, replies) => {
    await openSelfService(replies);
    await pass(1000);
    await submitPasscode();
    screen.unmount();

    const {requests} = await openSelfService(undefined, imran);
    await submitPasscode();
    expect(requests).toEqual([]);
    await pass(1000);
    await submitPasscode();
    await pass(5000);

    expect(shownOf('View Profile', /Meera|0000201|₹/)).toEqual(['View Profile']);
    expect({
      sent: requests.length,
      isOfMeera: isOfMeera(requests),
      alerts: callsOf('device.alert'),
    }).toEqual({sent: 3, isOfMeera: false, alerts: []});
  });

  test.each([
    ['session', PARAMS, meera.session],
    ['keys', KEYS, merchantHost[KEYS]],
  ])("is not given the former's %s when the host answers late", async (_, operation, late) => {
    await openSelfService();
    answer(operation, () => new Promise(resolve => setTimeout(resolve, 5000, late)));
    await pass(1000);
    await submitPasscode();
    screen.unmount();
    forget(operation);

    const {requests} = await openSelfService(undefined, imran);
    await pass(6000);
    expect(requests).toEqual([]);
    await submitPasscode();
    expect([requests.length, isOfMeera(requests)]).toEqual([3, false]);
  });

  test('is safe from an opening that Android ends only after the next has begun', async () => {
    await openSelfService({[URL.CA_API_NO_MPIN]: slowly(meera.profile)});
    const closeFormer = screen.unmount;
    await pass(1000);
    await submitPasscode();

    const {requests} = await openSelfService(undefined, imran);
    await pass(4000);
    closeFormer();
    await submitPasscode();
    expect(shownOf('View Profile', /Meera/)).toEqual(['View Profile']);
    expect([requests.length, isOfMeera(requests)]).toEqual([3, false]);
  });
});
