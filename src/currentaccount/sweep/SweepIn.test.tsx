import {screen} from '@testing-library/react-native';
import {imran, meera} from '~sandbox/bank/holders';
import {ok, type Reply} from '~sandbox/bank/reply';
import {callsOf} from '~sandbox/testing/hostCalls';
import {isLoading} from '~sandbox/testing/openRoot';
import {lost} from '~sandbox/testing/replies';
import {goTo, logIn, refusedWith, shownOf, stack, submitPasscode} from '~sandbox/testing/selfService';
import {pass, press, pressBack, pressTwice, type} from '~sandbox/testing/user';
import {Cont} from '../constants/Cont';
import {URL} from '../constants/URL';

jest.useFakeTimers();

const {invalid_amount_zero: NO_AMOUNT, insufficent_sweepIn_balance: TOO_MUCH} = Cont.SweepInConstants;

async function enter(amount: string, reply?: Reply, holder = meera) {
  const session = await logIn(reply && {'/ca_sweepin': reply}, holder);
  await goTo('SweepIn');
  await press('Transfer');
  await type(Cont.transfer_amount_to_vtm, amount);
  await press('SWEEP IN');
  return session;
}

test('the whole balance is swept in once; the dashboard after it closes the host', async () => {
  const {requests} = await enter('520340.75', {...ok({txnId: 'S1'}), delay: 2000});
  await type('enter 4 digit passcode', '1234');
  await pressTwice('SUBMIT');
  await pressBack();
  await pass(2000);

  expect(shownOf(Cont.sweepSuccess, 'Meera Nair', 'INR 5,20,340.75', 'S1')).toHaveLength(4);
  expect(requests).toHaveLength(1);
  expect(requests[0].body).toEqual({
    channel: 'ANDROID',
    amount: '520340.75',
    purposeCode: 'SWEEPIN',
    sourceId: '',
    paymentRefId: expect.stringMatching(/^AN\d{1,8}$/),
    mpin: '1234',
  });

  await pressTwice('DONE');
  await pressBack();
  expect([stack(), callsOf('RNUtils.finishActivity').length]).toEqual([['Dashboard', 'Dashboard'], 1]);
  expect(shownOf('Enter Passcode', /Meera/)).toEqual(['Enter Passcode']);
});

test.each([
  ['no amount', '', meera, NO_AMOUNT],
  ['an amount of zero', '0.00', meera, NO_AMOUNT],
  ['an amount below zero', '-500', meera, NO_AMOUNT],
  ['an amount with an exponent', '1e2', meera, NO_AMOUNT],
  ['an amount with three decimals', '100.999', meera, NO_AMOUNT],
  ['a paisa more than the balance', '520340.76', meera, TOO_MUCH],
  ['an amount that is greater only as a number', '1000000', meera, TOO_MUCH],
  ['any amount without a sweep account', '1', imran, TOO_MUCH],
])('%s is refused', async (_, amount, holder, message) => {
  await enter(amount, undefined, holder);
  screen.getByText(message);
});

test('a balance with its separators is shown, and can be swept in whole', async () => {
  await logIn({[URL.SSF_BALANCE]: ok({balance: '5,20,340.75'})});
  await goTo('SweepIn');
  screen.getByText('₹ 5,20,340.75');
  await press('Transfer');
  await type(Cont.transfer_amount_to_vtm, '520340.75');
  await press('SWEEP IN');
  screen.getByText('Enter Passcode');
});

const OWN_REFERENCE = /^AN\d+$/;

test.each([
  ['a reply without an id', ok({}), [Cont.sweepPending, Cont.sweepTimeOutMsg, OWN_REFERENCE]],
  ['a time-out at the bank', refusedWith('VTM_SWI_021'), [Cont.sweepPending, OWN_REFERENCE]],
  ['a known refusal', refusedWith('VTM_SWI_005'), [Cont.sweepFail, Cont.sweepFailMsg, OWN_REFERENCE]],
  ['any other refusal', refusedWith('500'), [Cont.sweepFail, OWN_REFERENCE]],
  ['an empty reply', {body: {}}, [Cont.sweepFail]],
  ['a wrong passcode', refusedWith('MPIN_9017'), [Cont.IncorrectMpin]],
  ['a blocked passcode', refusedWith('MPIN_9018'), [Cont.MpinBlocked]],
  ['a lost reply', lost, ['SWEEP IN']],
])('a sweep-in that ends in %s shows %s', async (_, reply, texts) => {
  await enter('500', reply);
  await submitPasscode();
  expect([shownOf(...new Set([...texts, OWN_REFERENCE])), isLoading()]).toEqual([texts, false]);
});
