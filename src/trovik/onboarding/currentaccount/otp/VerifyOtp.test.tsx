import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {afterLogin} from '~sandbox/roots/caStages';
import {codesShown, openStep} from '~sandbox/testing/opening';
import {lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, pressTwice, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const MOBILE = APPLICANTS.new;
const FIELD = 'Enter Verification Code';
const VERIFY = '/otp/verify';
const SEND = '/otp/send';
const CONSENTS = '/secured/consents';
const GENERAL = 'Something went wrong. Please try again.';

const open = (replies?: Replies) =>
  openStep('VerifyOtp', {
    ...afterLogin(MOBILE),
    params: {mobileNumber: MOBILE, sendOtpResponse: {fesessionid: 'first', verificationToken: 'one'}},
    replies,
  });

async function verify(otp = '123456') {
  await type(FIELD, otp);
  await press('No');
  await pressTwice('Proceed');
  await rest();
}

test('the last OTP that was sent is verified once, even if the report of it is lost', async () => {
  const sent = await open({
    [SEND]: ok({fesessionid: 'second', verificationToken: 'two'}),
    '/application/update': lost,
  });
  await pass(30_000);
  await press('Resend OTP');
  await rest();
  await verify();

  expect(sent(VERIFY)).toMatchObject([
    {body: {feSessionId: 'second', verificationToken: 'two', otpCode: '123456'}},
  ]);
  expect(sent('/update')).toMatchObject([{body: {activity: 'OTP_VERIFIED_SUCCESSFULLY'}}]);
  expect(sent(CONSENTS)).toMatchObject([
    {body: {data: {consents: [{consent: false, mobileNumber: MOBILE}]}}},
  ]);
  expect(store.getState().caLogin).toMatchObject({
    merchantNumber: MOBILE,
    encryptedMobile: expect.stringMatching(/^.{344}$/),
  });
  expect(inFront()).toEqual({route: 'DocumentScreen'});
});

test('if the consent screen sends another OTP, that one is verified, with a new countdown', async () => {
  const sent = await open({[SEND]: ok({fesessionid: 'second', verificationToken: 'two'})});
  await pass(20_000);
  act(() => openRoute('LoginConsent', {mobileNumber: MOBILE, existingAccountType: 'SBA'}));
  await press('Close my savings account.');
  await press('Get Verification Code');
  await rest(1500);
  screen.getByText('Resend code in 0:29 secs');
  await verify();

  expect(sent(VERIFY)).toMatchObject([{body: {feSessionId: 'second', verificationToken: 'two'}}]);
});

test.each<[string, string, Replies, string, string[]]>([
  ['a wrong OTP', '111111', {}, 'The OTP is not correct.', []],
  ['an expired OTP', '222222', {}, 'The OTP has expired. Please ask for a new one.', []],
  ['a reply without a verdict', '123456', {[VERIFY]: ok()}, GENERAL, ['107']],
  ['no reply', '123456', {[VERIFY]: lost}, GENERAL, ['108']],
  ['refused consents', '123456', {[CONSENTS]: refuse('No')}, GENERAL, ['109']],
  ['no reply about the consents', '123456', {[CONSENTS]: lost}, GENERAL, ['110']],
])('after %s the field is empty, and another OTP can be tried', async (_, otp, replies, message, codes) => {
  const sent = await open(replies);
  await verify(otp);
  screen.getByText(message);
  expect({...inFront(), codes: codesShown()}).toEqual({route: 'VerifyOtp', codes});
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('');

  await verify(otp);
  expect(sent(VERIFY)).toHaveLength(2);
});

test('"Proceed" does not change the countdown; two resends are possible, and a failed one counts', async () => {
  const sent = await open({[SEND]: refuse('No')});
  await verify('12345');
  screen.getByText('Please enter correct OTP');
  await verify('111111');
  expect(sent('/update')).toMatchObject([{body: {activity: 'OTP_VERIFICATION_FAILED'}}]);
  screen.getByText('Resend code in 0:27 secs');

  for (let presses = 0; presses < 3; presses++) {
    await rest(31_000);
    await press('Resend OTP');
    await rest();
  }
  expect(sent(SEND)).toHaveLength(2);
  expect(codesShown()).toEqual(['112']);
});
