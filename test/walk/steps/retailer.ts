/*
 * Takes a retailer's application from the home to its end. openApplication enters the number and
 * the code and stops at the first step, and signUp carries on from there through identity, income,
 * shop, photos and payment. They are separate so that a walk can open an application and leave it
 * again.
 */
import {AGENTS, RETAILERS} from '~sandbox/bank/numbers';
import type {Phone} from '../phone';
import {type Customer, OTP} from './customer';

export const retailer: Customer = {mobileNo: RETAILERS.new, pan: 'ABCPY5678G', aadhaar: '999971658847'};

export const ALL = 'Agree with all the above.';

export async function openApplication({press, type}: Phone, mobileNo: string) {
  await press('Onboard Retailer');
  await type('Enter retailer mobile number', mobileNo);
  await press('Get verification code');
  await type('Enter verification code', OTP);
  await press('Verify');
}

/** Goes from the first step of a new application to the end, and back to the home. */
export async function signUp(phone: Phone, {pan, aadhaar}: Customer) {
  const {page, miss, press, pressEach, see, shoot, type} = phone;
  await see('Retailer state');
  // Nothing is typed until the message about the location has gone.
  await miss('We are fetching your location');
  await type('Please enter your state distributor Number', AGENTS.distributor);
  await press('Proceed');

  await see('How to generate VID?');
  for (const box of await page.getByRole('checkbox').all()) await box.check();
  await page.getByLabel('Enter Aadhaar number/Virtual ID*', {exact: true}).fill(aadhaar);
  await press('Fingerprint');

  // Each question is followed by its answer, and Proceed closes the list.
  await pressEach('Agricultural income', 'No income', 'Other income', '₹1.5 to 5 lakhs', 'Proceed');
  await shoot('retailer income marked');
  await type('Enter PAN name*', 'SUNIL YADAV');
  await type('Enter PAN number*', pan);
  await press('Enter PAN DOB*');
  await page.getByLabel('Date', {exact: true}).fill('1988-04-12');
  await press('OK');
  // Contains the PAN typed above: ABCPY5678G gives 07ABCPY5678G1Z5.
  await type('Enter your GST number', `07${pan}1Z5`);
  await press('Proceed');

  // Computed from the customer, so it holds for others too: 999971658847 is shown as XXXXXXXX8847.
  await see(`XXXXXXXX${aadhaar.slice(-4)}`);
  await pressEach(
    'Language',
    'Hindi',
    'Nature of business',
    'Grocery',
    'Tenure of the shop',
    '1 to 5 years',
    'Proceed',
  );

  await see('Shop address line 2');
  await miss('Please wait');
  await type('Shop name*', 'Yadav Store');
  await type('Shop address line 1', 'Shop 3, Janpath Market');
  await type('Landmark', 'Post office');
  await type('District', 'New Delhi');
  // Each photo is submitted by itself. The second one stays open for the picture and is submitted
  // after it, and then both are uploaded.
  await pressEach('Inside shop photo', 'Submit', 'Outside shop photo');
  await shoot('retailer photo');
  await pressEach('Submit', 'Upload');
  await see('Uploaded Successfully');
  await shoot('retailer photos');
  await press('Proceed');
  await see('Verifying shop photos');

  await see('Yadav Store');
  await press('Proceed');
  await see('I agree to pay Rs 499');
  await pressEach(ALL, 'Fingerprint');
  // Tells the second agreement from the first: both have a control with the same name, and without
  // this wait the next press could hit the old one.
  await see('Trovik authentication');
  await pressEach(ALL, 'Face Authentication');
  await see('Congratulations!');
  await press('Ok');
}
