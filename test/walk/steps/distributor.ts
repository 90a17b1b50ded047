/*
 * Holds the steps by which an agent onboards a distributor, from the home and back to it. A walk
 * calls askForCode, enters the code itself, and goes on with enterDetails, enterAccount, the photo
 * of a document and sign. Between these it presses the buttons that lead from one step to the
 * next, because the helpers for the account and the documents stop before them. The customer's
 * values are passed in, while the names and addresses are fixed here.
 */
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import type {Phone} from '../phone';
import {type Customer, OTP} from './customer';

export const distributor: Customer = {mobileNo: DISTRIBUTORS.new, pan: 'ABCPE1234F', aadhaar: '999941057058'};

/**
 * Stops with the field for the code open: entering the code is up to the caller.
 */
export async function askForCode({press, type}: Phone, mobileNo: string) {
  await press('Onboard Distributor');
  await type('Enter distributor mobile number', mobileNo);
  await press('Get verification code');
}

/** Fills in the steps from the first one up to the settlement account. */
export async function enterDetails(phone: Phone, {pan, aadhaar}: Customer) {
  const {page, control, press, pressEach, see, shoot, type} = phone;
  async function pickDate(day: string) {
    await press('Date of birth');
    // fill() takes a date as year, month and day. `exact` keeps the label from matching 'Date of
    // birth', which contains the same word.
    await page.getByLabel('Date', {exact: true}).fill(day);
    await press('OK');
  }
  async function tickAll() {
    // Looks the boxes up anew at each call, so it can be used again after the page has moved on.
    // It does not wait for boxes to appear.
    for (const box of await page.getByRole('checkbox').all()) await box.check();
  }

  await see('110001');
  await type('PAN', pan);
  await type('Full name', 'Meena Agarwal');
  await type("Father's name", 'Suresh Agarwal');
  await pickDate('1984-03-21');
  await pressEach('Annual turnover', 'More than ₹1 crore');
  // Built around the PAN, so that the two fields agree for whichever customer is passed in:
  // ABCPE1234F gives 07ABCPE1234F1Z5.
  await type('GST number', `07${pan}1Z5`);
  await tickAll();
  await press('Proceed');
  await see('GST verification');
  await shoot('distributor checks');

  await type('AADHAAR number/Virtual ID', aadhaar);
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
  await pressEach('Select Language', 'Hindi');
  await pressEach('Nature of business', 'Retail trade');
  // Two sources are chosen one after the other, and Update below comes after both.
  await pressEach('Source of income', 'Business', 'Rent');
  await shoot('distributor incomes');
  await press('Update');
  await pressEach('Education qualification', 'Graduate');
  await press('Proceed');

  await pressEach('Relationship', 'Spouse');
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
    // Each photo must be there before the next press, so that the second press adds a second
    // photo.
    await control(photo).waitFor();
  }
  // Takes one photo away and another in its place, so that the upload again has two.
  await pressEach('Remove photo 1', 'Click firm photos');
  await control('Photo 2').waitFor();
  await press('Upload');
  await see('Uploaded Successfully');
  await shoot('distributor photos');
  await press('Proceed');
  await see('Settlement account details');
}

export async function enterAccount({page, press, type}: Phone, accountNumber: string) {
  await press('Current');
  await type('Account Name', 'Agarwal Telecom');
  // Labels match by part and without regard to case, so without `exact` this would also find
  // 'Re-enter account number'.
  await page.getByLabel('Account number', {exact: true}).fill(accountNumber);
  await type('Re-enter account number', accountNumber);
}

/**
 * Takes the photo and waits for it, but neither uploads it nor goes on.
 */
export async function photograph({control, press}: Phone) {
  await press('Click document photo');
  await control('Photo 1').waitFor();
}

export async function uploadDocument(phone: Phone, type: string) {
  // Adding a document can put a further field of this name in the page, and the last one is meant.
  // Here `type` is the kind of document, such as 'Utility bill', and not the helper that types.
  await phone.control('Document Name').last().click();
  await phone.pressEach(type, 'Click document photo', 'Upload');
  // Returns only when the upload button has gone, so the caller's next press does not come too
  // early.
  await phone.control('Upload').waitFor({state: 'hidden'});
}

/** Goes from the summary to the end, and back to the home. */
export async function sign(phone: Phone, closing: string) {
  const {page, control, press, see, shoot} = phone;
  async function declare(firstRow: string, answer: string) {
    // Waits for the page's first row, because all() below does not wait and might find nothing to
    // tick. Every radio button named by the answer is then checked, so one 'No' answers all the
    // questions of a page.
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
  await phone.pressEach('Agree with all the above', 'Fingerprint');
  await declare('I have seen the originals', 'Yes');
  await press('Proceed');
  await declare('has applied in my presence', 'Yes');
  await press('Fingerprint');
  // Read before Ok is pressed, since that leads back to the home.
  await see(closing);
  await press('Ok');
  await see('Hello, ');
}
