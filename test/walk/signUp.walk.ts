/*
 * Walks through the ways to a new password: signing up with a fingerprint, signing up with the
 * identity check skipped, and replacing an expired password. All three go through choosePassword
 * and then log in with the password it has set, which shows that the new password is accepted and
 * not just the form.
 */
import {AGENTS} from '~sandbox/bank/numbers';
import {type Phone, walk} from './phone';

/**
 * Expects the form that asks for the mobile number. It returns right after the last press, so the
 * caller must wait for its own next screen.
 */
async function choosePassword({press, type}: Phone, mobileNo: string) {
  await type('Enter mobile number', mobileNo);
  await press('Proceed');
  await type(' Enter 6 digit OTP', '123456');
  await press('Proceed');
  await type('Create password', 'Fresh@456');
  await type('Re-enter password', 'Fresh@456');
  await press('Proceed');
}

walk('an agent signs up with a fingerprint and signs in', async phone => {
  const {page, logIn, press, see, shoot, type} = phone;
  await press('Sign up');
  await choosePassword(phone, AGENTS.notSignedUp);
  await see('I am not a politically exposed person.');
  await shoot('declarations');
  // all() takes the boxes present at this moment and does not wait. Without the text awaited
  // above, the loop could run over none.
  for (const box of await page.getByRole('checkbox').all()) await box.check();
  await type('Enter Aadhaar number/Virtual ID*', '999941057058');
  await press('Fingerprint');
  // Of 999941057058 just the last four digits are shown, behind eight X's.
  await see('XXXXXXXX7058');
  await see('Ravi Kumar');
  await shoot('Aadhaar details');
  await press('Verify');
  await press('Take a photo');
  await page.getByLabel('Your photo').waitFor();
  await shoot('profile photo');
  await press('Finish');
  await see('Registration Successful');
  await press('Ok');
  await logIn(AGENTS.notSignedUp, 'Fresh@456');
  await see('Hello, ');
});

walk('an agent signs up without an identity check', async phone => {
  const {logIn, press, see} = phone;
  await press('Sign up');
  await choosePassword(phone, AGENTS.signingUpWithoutAadhaar);
  await press('Skip');
  await see('Registration Successful');
  await press('Ok');
  await logIn(AGENTS.signingUpWithoutAadhaar, 'Fresh@456');
  await see('Hello, ');
});

walk('an expired password is replaced by a new one', async phone => {
  const {logIn, press, see} = phone;
  await logIn(AGENTS.withExpiredPassword);
  await see('Your password has expired!');
  await press('Reset Password');
  await choosePassword(phone, AGENTS.withExpiredPassword);
  await see('Your password has been updated');
  await press('Ok');
  await logIn(AGENTS.withExpiredPassword, 'Fresh@456');
  await see('Hello, ');
});
