import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {walk} from './phone';
import {finishSteps, startDay} from './steps/visit';

declare const host: typeof import('~sandbox/host/host').host;

walk("lives through an agent's day, from the selfie to the last check-out", async phone => {
  const {page, logIn, press, type, see, shoot} = phone;
  await logIn(AGENTS.ofRetailersAndMerchants);
  await see('Market feedback');

  // The day begins with a selfie.
  await startDay(phone);

  // A visit in steps, left open and resumed.
  await press('Check-In');
  await type('mobile number', OUTLETS.retailer);
  await press('NEXT');
  await type('OTP', '654321');
  await press('VERIFY OTP');
  await see('The OTP is not correct');
  await press('Ok');
  await type('OTP', '123456');
  await press('VERIFY OTP');
  await see('Sharma General Store');
  await press('Back');
  await press('Back');
  await press('Check-In');
  await see('Checkout not done for earlier location');
  await see('Open two savings accounts');
  await shoot('visit');
  await finishSteps(phone);
  await see('Check out completed successfully');
  await press('Ok');

  // The next one begins with a scan and ends by itself: the agent walks away with the visit open.
  await page.clock.install();
  await press('Check-In');
  await press('Check-in via QR');
  await see('Sharma General Store');
  await press('Back');
  await press('Back');
  await press('My Outlets');
  await page.evaluate(() => host.answer('device.position', {latitude: 28.62, longitude: 77.209}));
  const checkedOut = page.waitForResponse(/dashboard\/check-out$/);
  await page.clock.runFor(20_000);
  await checkedOut;

  await press('Home');
  await press('Day Report Log');
  await see('Janpath');
  await shoot('day log');
});
