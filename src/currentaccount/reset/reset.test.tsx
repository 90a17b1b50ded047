import {screen} from '@testing-library/react-native';
import {meera} from '~sandbox/bank/holders';
import {ok, type Replies} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {callsOf} from '~sandbox/testing/hostCalls';
import {isLoading} from '~sandbox/testing/openRoot';
import {lost} from '~sandbox/testing/replies';
import {goTo, logIn, refusedWith, shownOf, stack} from '~sandbox/testing/selfService';
import {pass, press, pressBack, pressTwice, settle, tap, type} from '~sandbox/testing/user';
import {Cont} from '../constants/Cont';
import {URL} from '../constants/URL';

jest.useFakeTimers();

const details = Cont.ResetPasscodeConstants;
const passcodes = Cont.MpinScreenConstants;

async function fillDetails(replies?: Replies) {
  const session = await logIn(replies);
  await press('Manage Passcode');
  await type('first name*', ' Anna Maria ');
  await type('last name*', "D'Souza-Rao");
  answer('device.datePicker', '1984-03-07');
  await press('date of birth*');
  return session;
}

async function setPasscode(passcode: string, confirmation = passcode) {
  await type('enter 4 digit passcode*', passcode);
  await type('confirm 4 digit passcode*', confirmation);
  await pressTwice('SUBMIT');
  await settle();
}

test('three steps set a new passcode and close the host, each once however often it is pressed', async () => {
  const {requests} = await fillDetails({[URL.RESET_MPIN]: ok({resetId: 'R1'})});
  screen.getByText('1984-03-07');
  await pressTwice('NEXT');
  await screen.findByText(`OTP sent to ${meera.session.merchantMsisdn}`);

  await type('Enter OTP', '432');
  await press('SUBMIT');
  screen.getByText(details.EnterOtpMsg);
  await type('Enter OTP', '4321');
  await pressTwice('SUBMIT');
  await setPasscode('2468');
  await tap('SUBMIT');
  screen.getByText('passcode updated successfully.');
  await pressTwice('OK');

  expect(requests.map(({body}) => body)).toEqual([
    {resetPreference: 'ASK_DETAILS', firstName: 'Anna Maria', lastName: "D'Souza-Rao", dob: '07031984'},
    {newMpin: '2468', oldMpin: '4321', resetId: 'R1'},
  ]);
  expect([stack()?.length, callsOf('RNUtils.finishActivity').length]).toEqual([4, 1]);
});

test('every wrong detail shows its message, and nothing is sent', async () => {
  const {requests} = await logIn();
  await press('Manage Passcode');
  await type('first name*', '.Anna');
  await type('last name*', 'Souza 2');
  await press('NEXT');
  expect([
    shownOf(details.EnterFnameMsg, details.EnterLnameMsg, details.EnterDobMsg).length,
    requests,
  ]).toEqual([3, []]);
});

test.each([
  ["details that differ from the bank's", refusedWith('MPIN_9876'), details.SystemDatamsg],
  ['a refusal with its reason', refusedWith('MPIN_9013', 'Too many resets'), 'Too many resets'],
  ['a refusal without one', refusedWith('MPIN_9013'), details.TechnicalIssue],
  ['a lost reply', lost, details.TechnicalIssue],
  ['a reply without an id', ok({}), details.TechnicalIssue],
])('after %s a message is shown until the next key', async (_, reply, message) => {
  await fillDetails({[URL.RESET_MPIN]: reply});
  await press('NEXT');
  await settle();
  expect([shownOf(message), isLoading()]).toEqual([[message], false]);
  await type('last name*', 'N');
  expect(shownOf(message)).toEqual([]);
});

test('a reply that comes after the details were left opens nothing', async () => {
  await fillDetails({[URL.RESET_MPIN]: {...ok({resetId: 'late'}), delay: 2000}});
  await press('NEXT');
  await pressBack();
  await press('Manage Passcode');
  await pass(2000);
  expect([stack(), isLoading()]).toEqual([['Dashboard', 'ValidateUserData'], false]);
});

test.each([
  ['of one digit four times', '1111', '1111', undefined, passcodes.MpinDigitsDuplicates],
  ['that is confirmed as another', '1234', '1243', undefined, details.confirmPasscode],
  ['that is half confirmed', '1234', '12', undefined, passcodes.MpinDigitsLessThanFour],
  ['after a wrong OTP', '2468', '2468', refusedWith('99105'), passcodes.IncorrectMpin],
  ['after too many tries', '2468', '2468', refusedWith('99145'), passcodes.MpinBlocked],
  ['whose reply is lost', '2468', '2468', lost, passcodes.TechnicalIssue],
])('a passcode %s is not set', async (_, passcode, confirmation, reply, message) => {
  const {requests} = await logIn(reply && {[URL.CHANGE_MPIN]: reply});
  await goTo('ResetPasscode', {resetId: 'id', otpCode: '4321'});
  await setPasscode(passcode, confirmation);
  expect([shownOf(message, Cont.PasswdSuccessMsg), requests.length]).toEqual([[message], reply ? 1 : 0]);
});
