import {type Phone, walkOnPhone} from './phone';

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

const ACCOUNT = '50100234567891';

async function pressEach({press}: Phone, ...names: string[]) {
  for (const name of names) await press(name);
}

async function resume(phone: Phone, mobileNo: string) {
  const {logIn, press, type} = phone;
  await logIn('9000000001');
  await press('Onboard Distributor');
  await type('Enter distributor mobile number', mobileNo);
  await press('Get verification code');
  await type('Enter verification code', OTP);
  await pressEach(phone, 'Verify', 'Resume App');
}

async function enterAccount({page, press, type}: Phone, accountNumber: string) {
  await press('Current');
  await type('Account Name', 'Agarwal Telecom');
  await page.getByLabel('Account number', {exact: true}).fill(accountNumber);
  await type('Re-enter account number', accountNumber);
}

async function photograph({control, press}: Phone) {
  await press('Click document photo');
  await control('Photo 1').waitFor();
}

async function uploadDocument(phone: Phone, type: string) {
  await phone.control('Document Name').last().click();
  await phone.press(type);
  await photograph(phone);
  await phone.press('Upload');
  await phone.control('Upload').waitFor({state: 'hidden'});
}

/** From the summary to the home. */
async function sign(phone: Phone, closing: string) {
  const {page, control, press, see, shoot} = phone;
  async function declare(firstRow: string, answer: string) {
    await see(firstRow);
    for (const box of await page.getByRole('checkbox').all()) await box.check();
    for (const radio of await control(answer).all()) await radio.check();
  }

  await press('Proceed');
  await shoot('distributor review');
  await press('I have reviewed');
  await declare('Are you a tax resident', 'No');
  await see('Place- New Delhi');
  await press('Proceed');
  await pressEach(phone, 'Agree with all the above', 'Fingerprint');
  await declare('I have seen the originals', 'Yes');
  await press('Proceed');
  await declare('has applied in my presence', 'Yes');
  await press('Fingerprint');
  await see(closing);
  await press('Ok');
  await see('Hello, ');
}

walkOnPhone(
  'an agent finishes an application, from the bank account to the last fingerprint',
  async phone => {
    const {page, control, press, see, shoot, type} = phone;
    const told: string[] = [];
    page.on('console', message => told.push(message.text()));
    page.on('request', request => told.push(request.url()));

    await resume(phone, '9000000212');
    await enterAccount(phone, ACCOUNT);
    await pressEach(phone, 'Search IFSC', 'bank name');
    await type('Search...', 'val');
    await shoot('distributor banks');
    await pressEach(phone, 'Narmada Valley Bank', 'select state', 'Delhi', 'select district', 'New Delhi');
    await pressEach(phone, 'select branch', 'Station Road');
    await see('IFSC CODE : NRMV0001201');
    await shoot('distributor IFSC');
    await pressEach(phone, 'Done', 'Proceed');

    await pressEach(phone, 'Security type', 'Mobility');
    await photograph(phone);
    await shoot('distributor deposit');
    await press('Proceed');

    await see('Add More Document');
    await uploadDocument(phone, "Chartered accountant's letter");
    await press('Proceed');
    await see('Please upload a utility bill');
    await pressEach(phone, 'Ok', 'Back', 'Ok', 'Document upload');
    await see('CA_LETTER');
    await press('Add More Document');
    await uploadDocument(phone, 'Utility bill');
    await shoot('distributor documents');
    await press('Proceed');

    await press('Edit Nominee Details');
    await control('Relationship').getByText('Spouse').waitFor();
    await type('Name', 'Mohit Agarwal');
    await press('Proceed');
    await see('Mohit Agarwal');
    await sign(phone, 'Your application number is DST9000000212');

    told.push(await page.evaluate(() => JSON.stringify([{...localStorage}, {...sessionStorage}])));
    for (const secret of [ACCOUNT, 'made-up-fingerprint']) expect(told.join()).not.toContain(secret);
  },
);

walkOnPhone('a re-KYC skips a refused account, has no deposit, and is finished too', async phone => {
  const {press, see, shoot, type} = phone;
  await resume(phone, '9000000213');
  await enterAccount(phone, '0000');
  await type('IFSC code', 'nrmv0001201');
  await pressEach(phone, 'Proceed', 'Try Again', 'Proceed');
  await see('The account could not be verified');
  await shoot('distributor refused account');
  await press('Skip');
  await see('Add More Document');
  await uploadDocument(phone, 'Utility bill');
  await press('Proceed');
  await see('UTILITY_BILL.pdf');
  await sign(phone, 'your distributor Re-KYC form');
});
