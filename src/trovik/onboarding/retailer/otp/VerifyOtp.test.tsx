import {screen} from '@testing-library/react-native';
import {initialState} from '@/trovik/core/state/state';
import {store} from '@/trovik/core/state/store';
import {RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {atState, STATE, submit} from '~sandbox/testing/openRetailerStep';
import {openScreen} from '~sandbox/testing/openScreen';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, pressBack, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const NUMBER = 'Enter retailer mobile number';
const IDENTITY = '/application/identity/mobile/{appId}';
const OTHER_RETAILER = RETAILERS.withoutCharge;

async function sendTo(mobileNo: string) {
  await type(NUMBER, mobileNo);
  await submit('Get verification code', 100);
}

async function verify(code = '123456') {
  await type('Enter verification code', code);
  await submit('Verify');
}

test.each([
  ['a new retailer', 'distributerlocation', RETAILERS.new, undefined, ''],
  ['a number in use', 'verify', RETAILERS.withUsedNumber, 'This mobile number is already registered.', ''],
  [
    'a retailer who applied before',
    'RetailerOnboardingDashboard',
    RETAILERS.atShop,
    undefined,
    `customer-RET${RETAILERS.atShop}-1`,
  ],
])('the OTP of %s leads to %s', async (_, route, mobileNo, told, customerID) => {
  const {requests} = await openScreen('sendotp', {state: {authToken: 'of the former applicant'}});
  await sendTo(mobileNo);
  await verify();
  expect({...inFront(), customerID: store.getState().customerID}).toEqual({route, popup: told, customerID});

  const [{body, headers}, ...again] = requests.filter(({path}) => path.includes('/identity/mobile/'));
  expect(again).toEqual([]);
  expect(body).toMatchObject({customerId: mobileNo, otpCode: '123456', feSessionId: headers.fesessionid});
  expect(body).not.toHaveProperty('authToken');
});

const failed = atState(5000, {verifyOtpResponse: {status: 'FAILED', message: 'No.'}});

async function verifyAnotherRetailer() {
  await pressBack();
  await sendTo(OTHER_RETAILER);
  await verify();
}

async function verifyNextOtp() {
  await pass(60_000);
  await submit('Resend Code ', 100);
  await verify();
}

test.each<[string, string, number, Reply[], () => Promise<void>]>([
  ['a lost read', 'the same OTP', 1, [lost], verify],
  ['a lost read', 'another OTP', 2, [lost], () => verify('654321')],
  ['a lost read', "another retailer's equal OTP", 2, [lost], verifyAnotherRetailer],
  ['a lost read', 'an equal OTP that was sent since', 2, [lost], verifyNextOtp],
  ['no decision', 'the same OTP', 2, Array(20).fill(atState(5000)), verify],
  ['a failed check', 'the same OTP', 2, [failed], verify],
])('after %s, %s: %s requests to verify', async (...[, , times, states, verifyAgain]) => {
  const {requests} = await openScreen('sendotp', {
    replies: {[IDENTITY]: ok({authToken: 'new'}), [STATE]: inTurn(...states, atState(5001))},
  });
  await sendTo(RETAILERS.new);
  await verify();
  await pass(40_000);
  await press('Ok');
  expect(inFront()).toEqual({route: 'verify'});
  await verifyAgain();
  expect(inFront()).toEqual({route: 'distributerlocation'});
  expect(requests.filter(({path}) => path.includes('/identity/mobile/'))).toHaveLength(times);
});

test('three OTPs at most, a minute apart; a failed one counts too', async () => {
  const replies = {
    '/v2/otp/send': inTurn(ok({verificationToken: 'first'}), refuse('No.'), ok({verificationToken: 'third'})),
  };
  const {requests} = await openScreen('sendotp', {replies});
  await sendTo(RETAILERS.new);
  await press(/^Resend Code/);
  await pass(60_000);
  await submit('Resend Code ', 100);
  await press('Ok');
  await pass(60_000);
  await submit('Resend Code ');
  await press(/^Resend Code in 5\d secs/);
  expect(inFront()).toEqual({route: 'verify', popup: expect.stringMatching('try again after 30 min')});
  expect(requests.filter(({path}) => path.endsWith('/otp/send'))).toHaveLength(3);
  expect(store.getState().verificationToken).toBe('third');
});

const left = {
  customerID: 'customer-1',
  aadharNum: '999941057058',
  prevStepDataRetOnboarding: {aadharNumber: '999941057058'},
  RetincomeData: {isForm60: true, agrIncome: 'None', otherIncome: 'None'},
  circleState: 'Delhi',
  verificationMode: 'MANUAL',
  retChargeAmount: 499,
  retailerName: 'Sunil',
  promotorName: 'Asha',
};
const blank = Object.fromEntries(Object.keys(left).map(key => [key, initialState[key as keyof typeof left]]));

test.each([
  ['stays for the same number', RETAILERS.new, left],
  ['goes when another number is entered', OTHER_RETAILER, blank],
])('the data of a retailer %s, even if the OTP fails', async (_, mobileNo, kept) => {
  const onBoardData = {onboardingMobileNo: RETAILERS.new, appId: `RET${RETAILERS.new}-1`};
  await openScreen('sendotp', {state: {...left, onBoardData}, replies: {'/v2/otp/send': refuse('No.')}});
  await sendTo(mobileNo);
  expect(inFront()).toEqual({route: 'sendotp', popup: 'No.'});
  expect(store.getState()).toMatchObject(kept);
});

test('a reply that comes after the screen was closed neither opens the application nor sends an OTP', async () => {
  // By then the next retailer's application may be open.
  const {requests} = await openScreen('sendotp', {
    replies: {'/api/v3/application/state': {...ok({appId: 'late'}), delay: 5000}},
  });
  await sendTo(RETAILERS.new);
  screen.unmount();
  await pass(10_000);
  expect(store.getState().onBoardData).toBeNull();
  expect(requests.filter(({path}) => path.endsWith('/otp/send'))).toEqual([]);
});

test('an OTP whose reply comes after the screen was closed is forgotten: the next retailer has their own', async () => {
  const late = {...ok({verificationToken: 'late'}), delay: 5000};
  await openScreen('sendotp', {
    replies: {'/v2/otp/send': inTurn(ok({verificationToken: 'first'}), late)},
  });
  await sendTo(RETAILERS.new);
  await pass(60_000);
  await press('Resend Code ');
  screen.unmount();
  await pass(10_000);
  expect(store.getState().verificationToken).toBe('first');
});
