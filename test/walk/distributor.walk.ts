import {walkOnPhone} from './phone';

const OTP = '123456';
const PAN = 'ABCPE1234F';
const AADHAAR = '999941057058';

walkOnPhone('an agent takes a new distributor from the tile to the settlement step', async phone => {
  const {page, control, logIn, press, see, shoot, type} = phone;
  const logged: string[] = [];
  page.on('console', message => logged.push(message.text()));

  async function choose(field: string, ...options: string[]) {
    for (const name of [field, ...options]) await press(name);
  }
  async function pickDate(day: string) {
    await press('Date of birth');
    await page.getByLabel('Date', {exact: true}).fill(day);
    await press('OK');
  }
  async function tickAll() {
    for (const box of await page.getByRole('checkbox').all()) await box.check();
  }

  await logIn('9000000001');
  await press('Onboard Distributor');
  await type('Enter distributor mobile number', '9000000201');
  await press('Get verification code');
  await type('Enter verification code', '111111');
  await press('Verify');
  await see('The OTP is not correct');
  await press('Ok');
  await type('Enter verification code', OTP);
  await press('Verify');
  await press('Start App');

  await see('110001');
  await type('PAN', PAN);
  await type('Full name', 'Meena Agarwal');
  await type("Father's name", 'Suresh Agarwal');
  await pickDate('1984-03-21');
  await choose('Annual turnover', 'More than ₹1 crore');
  await type('GST number', `07${PAN}1Z5`);
  await tickAll();
  await press('Proceed');
  await see('GST verification');
  await shoot('distributor checks');

  await type('AADHAAR number/Virtual ID', AADHAAR);
  await press('Verify');
  await press('Yes');
  await tickAll();
  await shoot('distributor Aadhaar');
  await press('Fingerprint');

  await type('Email ID', 'meena@agarwal.example');
  await type('Alternate mobile number', '9000000299');
  await press('Verify');
  await type('Enter verification code', OTP);
  await shoot('distributor contacts');
  await press('Submit');
  await see('Verified');
  await choose('Select Language', 'Hindi');
  await choose('Nature of business', 'Retail trade');
  await choose('Source of income', 'Business', 'Rent');
  await shoot('distributor incomes');
  await press('Update');
  await choose('Education qualification', 'Graduate');
  await press('Proceed');

  await choose('Relationship', 'Spouse');
  await type('Name', 'Rohit Agarwal');
  await pickDate('1980-11-09');
  await type('PIN Code', '400001');
  await type('Flat number & building name', '48, Shanti Niwas');
  await type('Street number & road Name', 'Fort Road');
  await type('Landmark', 'Post office');
  await type('District', 'Mumbai');
  await press('Proceed');

  await see('Office address 1');
  await see('New Delhi');
  await type('Shop name', 'Agarwal Telecom');
  await type('Office address 1', 'Shop 7, Janpath Market');
  await type('Landmark', 'Post office');
  await type('District', 'New Delhi');
  for (const photo of ['Photo 1', 'Photo 2']) {
    await press('Click firm photos');
    await control(photo).waitFor();
  }
  await choose('Remove photo 1', 'Click firm photos');
  await control('Photo 2').waitFor();
  await press('Upload');
  await see('Uploaded Successfully');
  await shoot('distributor photos');
  await press('Proceed');
  await see('Settlement account details');

  await choose('Back', 'Ok');
  await control('Resume App').waitFor();
  await choose('Back', 'Yes');
  await see('Hello, ');

  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, {...localStorage}, {...sessionStorage}]),
  );
  for (const secret of [OTP, PAN, AADHAAR, 'made-up-fingerprint', 'distributor-9000000201']) {
    expect([kept, ...logged].join()).not.toContain(secret);
  }
});
