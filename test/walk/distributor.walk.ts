/*
 * Takes a distributor's application through its stages in three walks. The first starts a new one,
 * fills in the details and leaves; the others resume one whose mobile number stands for a later
 * stage, in a first registration and in a re-KYC. Two of them also gather what the app logs and
 * stores, and fail if a secret appears there.
 */
import {AGENTS, DISTRIBUTORS} from '~sandbox/bank/numbers';
import {type Phone, walkOnPhone} from './phone';
import {OTP} from './steps/customer';
import {
  askForCode,
  distributor,
  enterAccount,
  enterDetails,
  photograph,
  sign,
  uploadDocument,
} from './steps/distributor';

walkOnPhone('an agent takes a new distributor from the tile to the settlement step', async phone => {
  const {page, control, logIn, press, see, type} = phone;
  const logged: string[] = [];
  page.on('console', message => logged.push(message.text()));

  await logIn(AGENTS.teamLead);
  await askForCode(phone, distributor.mobileNo);
  await type('Enter verification code', '111111');
  await press('Verify');
  await see('The OTP is not correct');
  await press('Ok');
  await type('Enter verification code', OTP);
  await press('Verify');
  await press('Start App');
  await enterDetails(phone, distributor);

  // Leaves in two steps: the first returns to the start, where Resume App instead of Start App
  // shows that the application is remembered, and the second returns to the home.
  await phone.pressEach('Back', 'Ok');
  await control('Resume App').waitFor();
  await phone.pressEach('Back', 'Yes');
  await see('Hello, ');

  // Reads the storage after leaving, so that anything left behind is caught. Names with the secure
  // prefix aren't skipped here, so a secret may not be kept under them either.
  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, {...localStorage}, {...sessionStorage}]),
  );
  for (const secret of [
    OTP,
    distributor.pan,
    distributor.aadhaar,
    'made-up-fingerprint',
    `distributor-${distributor.mobileNo}`,
  ]) {
    expect([kept, ...logged].join()).not.toContain(secret);
  }
});

/**
 * Entered in the next walk, then looked for in its console, its request addresses and its storage.
 */
const ACCOUNT = '50100234567891';

/**
 * Signs in and reopens the application of this number. It has to exist already: a new one would
 * offer Start App, and the wait for Resume App would fail.
 */
async function resume(phone: Phone, mobileNo: string) {
  const {logIn, type} = phone;
  await logIn(AGENTS.teamLead);
  await askForCode(phone, mobileNo);
  await type('Enter verification code', OTP);
  await phone.pressEach('Verify', 'Resume App');
}

walkOnPhone(
  'an agent finishes an application, from the bank account to the last fingerprint',
  async phone => {
    const {page, control, press, see, shoot, type} = phone;
    const told: string[] = [];
    page.on('console', message => told.push(message.text()));
    page.on('request', request => told.push(request.url()));

    await resume(phone, DISTRIBUTORS.afterOffice);
    await enterAccount(phone, ACCOUNT);
    await phone.pressEach('Search IFSC', 'bank name');
    await type('Search...', 'val');
    await shoot('distributor banks');
    // Each choice opens the way to the next, from bank to branch, and together they lead to the
    // IFSC code that is checked below.
    await phone.pressEach('Narmada Valley Bank', 'select state', 'Delhi', 'select district', 'New Delhi');
    await phone.pressEach('select branch', 'Station Road');
    await see('IFSC CODE : NRMV0001201');
    await shoot('distributor IFSC');
    await phone.pressEach('Done', 'Proceed');

    await phone.pressEach('Security type', 'Mobility');
    await photograph(phone);
    await shoot('distributor deposit');
    await press('Proceed');

    await see('Add More Document');
    await uploadDocument(phone, "Chartered accountant's letter");
    await press('Proceed');
    await see('Please upload a utility bill');
    // Goes out of the step and in again after the refusal. The letter must still be listed, so
    // that just the missing bill has to be added.
    await phone.pressEach('Ok', 'Back', 'Ok', 'Document upload');
    await see('CA_LETTER');
    await press('Add More Document');
    await uploadDocument(phone, 'Utility bill');
    await shoot('distributor documents');
    await press('Proceed');

    await press('Edit Nominee Details');
    // Waits until the form shows the nominee's known relationship; a name typed earlier could be
    // overwritten when the form fills.
    await control('Relationship').getByText('Spouse').waitFor();
    await type('Name', 'Mohit Agarwal');
    await press('Proceed');
    await see('Mohit Agarwal');
    // The expected number is DST followed by the applicant's mobile number.
    await sign(phone, `Your application number is DST${DISTRIBUTORS.afterOffice}`);

    told.push(await page.evaluate(() => JSON.stringify([{...localStorage}, {...sessionStorage}])));
    for (const secret of [ACCOUNT, 'made-up-fingerprint']) expect(told.join()).not.toContain(secret);
  },
);

walkOnPhone('a re-KYC skips a refused account, has no deposit, and is finished too', async phone => {
  const {press, see, shoot, type} = phone;
  await resume(phone, DISTRIBUTORS.inRekycAfterOffice);
  await enterAccount(phone, '0000');
  await type('IFSC code', 'nrmv0001201');
  // The account is refused twice, at first and after Try Again, before the walk skips it. The next
  // page is the documents, without a deposit in between.
  await phone.pressEach('Proceed', 'Try Again', 'Proceed');
  await see('The account could not be verified');
  await shoot('distributor refused account');
  await press('Skip');
  await see('Add More Document');
  await uploadDocument(phone, 'Utility bill');
  await press('Proceed');
  await see('UTILITY_BILL.pdf');
  await sign(phone, 'your distributor Re-KYC form');
});
