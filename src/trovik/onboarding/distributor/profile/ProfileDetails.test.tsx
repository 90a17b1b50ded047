import {screen} from '@testing-library/react-native';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {isAnnounced} from '~sandbox/testing/drawn';
import {openDistributorStep} from '~sandbox/testing/openDistributorStep';
import {shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressTwice, settle, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const EMAIL = 'Email ID';
const MOBILE = 'Alternate mobile number';
const CODE = 'Enter verification code';
const ALTERNATE = '9000000299';
const FORMER_ALTERNATE = '9000000298';
const SAVED = DISTRIBUTORS.withRejectedOfficePhotos;

async function enter(label: string, text: string, button: string) {
  await type(label, text);
  await pressTwice(button);
  await settle();
}

async function proceed() {
  await pressTwice('Proceed');
  await settle();
}

test('verifies both contacts, and saves the profile with the proof of the last', async () => {
  const sent = await openDistributorStep('profileDetails');
  for (const shown of ['Meena Agarwal', '21/03/1984', 'Female']) screen.getByText(shown);
  await enter(EMAIL, 'meena@agarwal.example ', 'Send OTP');
  await enter(CODE, '123456', 'Submit');
  await enter(MOBILE, DISTRIBUTORS.new, 'Verify');
  screen.getByText('It cannot be same as distributor mobile number');
  await enter(MOBILE, ALTERNATE, 'Verify');
  await proceed();
  screen.getByText('Please verify mobile first');
  await enter(CODE, '111111', 'Submit');
  await press('Ok');
  await enter(CODE, '123456', 'Submit');
  expect(screen.getAllByText('Verified').map(isAnnounced)).toEqual([true, true]);

  for (const [message, ...presses] of [
    ['Please select language', 'Select Language', 'Hindi'],
    ['Please select nature of business', 'Nature of business', 'Retail trade'],
    ['Please source of income', 'Source of income', 'Rent', 'Business', 'Update'],
    ['Please select education', 'Education qualification', 'Graduate'],
  ]) {
    await proceed();
    screen.getByText(message);
    for (const control of presses) await press(control);
  }
  await proceed();

  expect(sent('/otp/send').map(({body}) => body.emailId ?? body.customerId)).toEqual([
    'meena@agarwal.example',
    ALTERNATE,
  ]);
  const verified = sent('/otp/verify').map(({body}) => body);
  expect(verified.map(({customerId}) => customerId)).toEqual([DISTRIBUTORS.new, ALTERNATE, ALTERNATE]);
  expect(sent('/profile-verify').map(({body}) => body)).toMatchObject([
    {
      verToken: `verified-${verified[2].verificationToken}`,
      authToken: `proof-${ALTERNATE}`,
      customerId: ALTERNATE,
      profileData: {careOf: 'Suresh Agarwal', emailVerify: true, sourceOfIncome: 'Business, Rent'},
    },
  ]);
  expect(shownRoute()).toBe('distributorNomineeDetails');
});

test.each([
  [EMAIL, 'one@mail.example', 'other@mail.example', 'Send OTP', 'Resend OTP'],
  [MOBILE, FORMER_ALTERNATE, ALTERNATE, 'Verify', 'Verify'],
])('a code for the former %s does not verify another', async (label, first, second, send, resend) => {
  const sent = await openDistributorStep('profileDetails');
  await enter(label, first, send);
  await type(CODE, '123456');
  await pass(5000);
  await type(label, second);
  expect(screen.queryByLabelText(CODE)).toBeNull();
  await press(resend);
  expect((await screen.findByLabelText(CODE)).props.value).toBe('');
  expect(sent('/otp/send')).toHaveLength(2);
});

test('sends three e-mails at most, and waits for one code at a time', async () => {
  await openDistributorStep('profileDetails');
  await enter(EMAIL, 'meena@agarwal.example', 'Send OTP');
  await pass(5000);
  await enter(MOBILE, ALTERNATE, 'Verify');
  expect(screen.getAllByLabelText(CODE)).toHaveLength(1);
  await press('Resend OTP', 0);
  await pass(91_000);
  await press('Resend OTP');
  await pass(89_000);
  screen.getByLabelText(CODE);
  await pass(2000);
  expect([screen.queryByLabelText(CODE), screen.queryByText(/Resend OTP/)]).toEqual([null, null]);
});

test('a verified profile keeps its one source of income, needs no proof, and leads back to the summary', async () => {
  const sent = await openDistributorStep('profileDetails', {distributor: SAVED, fromScreen: 'Summary'});
  await press('Source of income');
  screen.getByRole('checkbox', {name: 'Business', checked: true});
  await press('Close');
  await proceed();
  expect(sent('/save/profile')).toMatchObject([
    {body: {verToken: '', authToken: '', customerId: '', profileData: {sourceOfIncome: 'Business'}}},
  ]);
  expect(shownRoute()).toBe('Summary');
});

test.each<[string, string, Reply]>([
  ['the lists are refused', '/get/static', refuse('Later.')],
  ['the profile is refused', '/get/profile', refuse('Later.')],
  ['the profile is empty', '/get/profile', ok({})],
])('while %s, "Proceed" only loads again', async (_, path, reply) => {
  const replies = {[path]: reply};
  const sent = await openDistributorStep('profileDetails', {distributor: SAVED, replies});
  await press('Ok');
  delete replies[path];
  await proceed();
  screen.getByText('Meena Agarwal');
  expect(sent('/save/profile')).toEqual([]);
});
