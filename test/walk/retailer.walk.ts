import {walkOnPhone} from './phone';

const OTP = '123456';
const PAN = 'ABCPE1234F';
const AADHAAR = '999941057058';
const ALL = 'Agree with all the above.';

walkOnPhone('a promoter signs up a new retailer, and resumes the application of another', async phone => {
  const {page, logIn, miss, press, see, shoot, type} = phone;
  const logged: string[] = [];
  page.on('console', message => logged.push(message.text()));

  async function pressEach(...names: string[]) {
    for (const name of names) await press(name);
  }
  async function openApplication(mobileNo: string) {
    await press('Onboard Retailer');
    await type('Enter retailer mobile number', mobileNo);
    await press('Get verification code');
    await type('Enter verification code', OTP);
    await press('Verify');
  }

  await logIn('9000000001');
  await openApplication('9200000001');
  await see('Retailer state');
  await miss('We are fetching your location');
  await type('Please enter your state distributor Number', '9000000009');
  await press('Proceed');

  await see('How to generate VID?');
  for (const box of await page.getByRole('checkbox').all()) await box.check();
  await page.getByLabel('Enter Aadhaar number/Virtual ID*', {exact: true}).fill(AADHAAR);
  await press('Fingerprint');

  await pressEach('Agricultural income', 'No income', 'Other income', '₹1.5 to 5 lakhs', 'Proceed');
  await shoot('retailer income marked');
  await type('Enter PAN name*', 'SUNIL YADAV');
  await type('Enter PAN number*', PAN);
  await press('Enter PAN DOB*');
  await page.getByLabel('Date', {exact: true}).fill('1988-04-12');
  await press('OK');
  await type('Enter your GST number', `07${PAN}1Z5`);
  await press('Proceed');

  await see('XXXXXXXX7058');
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
  await type('Shop address line 1*', 'Shop 3, Janpath Market');
  await type('Landmark*', 'Post office');
  await type('District*', 'New Delhi');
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
  await see('Trovik authentication');
  await pressEach(ALL, 'Face Authentication');
  await see('Congratulations!');
  await press('Ok');

  await openApplication('9200000016');
  await see('To Do');
  await pressEach('Resume Application', ALL, 'Fingerprint');
  // Not the first retailer's charge.
  await see('Retailer onboarding application has been submitted');

  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, {...localStorage}, {...sessionStorage}]),
  );
  for (const secret of [OTP, PAN, AADHAAR, 'made-up-fingerprint', 'made-up-face', 'identity-RET']) {
    expect([kept, ...logged].join()).not.toContain(secret);
  }
});
