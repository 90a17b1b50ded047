/*
 * Signs up one retailer and then finishes another's application in the same page and session, so
 * that anything left over from the first could show in the second. At the end it looks for secrets
 * in what was logged from the sign-in on, and in what the browser still keeps.
 */
import {AGENTS, RETAILERS} from '~sandbox/bank/numbers';
import {walkOnPhone} from './phone';
import {OTP} from './steps/customer';
import {ALL, openApplication, retailer, signUp} from './steps/retailer';

walkOnPhone('a promoter signs up a new retailer, and resumes the application of another', async phone => {
  const {page, logIn, pressEach, see} = phone;
  const logged: string[] = [];
  page.on('console', message => logged.push(message.text()));

  await logIn(AGENTS.teamLead);
  await openApplication(phone, retailer.mobileNo);
  await signUp(phone, retailer);

  await openApplication(phone, RETAILERS.atAgentsAuthentication);
  await see('To Do');
  await pressEach('Resume Application', ALL, 'Fingerprint');
  // The text without a charge: that of the first retailer must be forgotten.
  await see('Retailer onboarding application has been submitted');

  // Both storages are spread into plain objects, so that their entries end up in the JSON beside
  // the address.
  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, {...localStorage}, {...sessionStorage}]),
  );
  for (const secret of [
    OTP,
    retailer.pan,
    retailer.aadhaar,
    'made-up-fingerprint',
    'made-up-face',
    'identity-RET',
  ]) {
    expect([kept, ...logged].join()).not.toContain(secret);
  }
});
