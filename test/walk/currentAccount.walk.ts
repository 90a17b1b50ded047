/*
 * Opens a current account as an agent would, and checks that the customer's secrets leave no
 * trace. The path goes from the code through the documents and the name to the fingerprint, then
 * jumps to the final authentication. Console messages and request addresses are gathered all along
 * and searched at the end, together with the browser's storage.
 */
import {AGENTS, APPLICANTS} from '~sandbox/bank/numbers';
import {walkOnPhone} from './phone';
import {applicant, askForCode, enterDocuments} from './steps/currentAccount';
import {OTP} from './steps/customer';

const MOBILE = APPLICANTS.askedForName;

walkOnPhone(
  'an agent takes a customer from the tile through the e-KYC and the final authentication',
  async phone => {
    const {page, control, logIn, press, see, shoot, type} = phone;
    // The listeners come before the sign-in, because Playwright doesn't replay earlier events to
    // them.
    const logged: string[] = [];
    page.on('console', message => logged.push(message.text()));
    page.on('request', request => logged.push(request.url()));

    await logIn(AGENTS.teamLead);
    await askForCode(phone, MOBILE);

    await type('Enter Verification Code', '111111');
    await press('Yes');
    await press('Proceed');
    await see('The OTP is not correct.');
    await shoot('current account OTP');
    await type('Enter Verification Code', OTP);
    await press('Proceed');

    await enterDocuments(phone, applicant);
    await see('Please enter the name as it is on the PAN.');
    await press('Ok');
    await type('Enter your name as per PAN', 'Anita Sharma');
    await shoot('current account name');
    await press('Proceed');

    await see('********0124');
    await press('Fingerprint');
    await see('Profile Details');

    // The text is evaluated in the page, where host lives. It opens the last step directly, with
    // the parameter that names the screen before it.
    await page.evaluate("host.open('FinalBiometric', {fromScreen: 'TncPage'})");
    await control('I consent to an Aadhaar authentication to open this account.').check();
    await press('Face authentication');
    await see('Account Status');

    // The simulated phone keeps its secure storage in the browser's, under a prefix.
    const kept = await page.evaluate(() =>
      Object.entries(localStorage).filter(([name]) => !name.startsWith('secure.')),
    );
    for (const secret of [
      OTP,
      applicant.pan,
      applicant.aadhaar,
      'made-up-fingerprint',
      `customer-${MOBILE}`,
    ]) {
      // Joining flattens the stored pairs too, so a secret is found in a name as well as in a
      // value, even as part of a longer text.
      expect([...kept, ...logged].join()).not.toContain(secret);
    }
  },
);
