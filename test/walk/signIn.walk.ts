/*
 * Walks through the sign-in: a refused password, a form filled over the phone's keyboard, and a
 * device that must be registered before its agent gets in. The number taken from AGENTS and the
 * password decide which path a walk takes. Both registration walks share sendSms and part ways
 * after it, one ending in a second sign-in and the other back at the first screen.
 */
import {AGENTS} from '~sandbox/bank/numbers';
import type {PreviewHost} from '~sandbox/preview/run';
import {type Phone, walk, walkOnPhone} from './phone';
import {standsAbove} from './steps/standsAbove';

declare const host: PreviewHost;

walk('signs in, after a wrong password', async ({logIn, see, press, shoot}) => {
  await logIn(AGENTS.teamLead, 'wrong');
  await see('Invalid mobile number or password.');
  await shoot('sign-in refused');
  await press('Ok');
  await logIn(AGENTS.teamLead);
  await see('Asha Verma');
});

walkOnPhone("signs in by the keyboard's own key, with the button in sight above it", async phone => {
  const {page, see, shoot} = phone;
  await see('Log in');
  // Set before the field is clicked, so that the answer is in place when the field gets the focus.
  await page.evaluate(() => host.answer('device.keyboard', true));
  await page.getByRole('textbox', {name: 'Mobile number'}).click();
  // Types only once the form has come to rest: the browser would stop the scrolling to show the caret.
  await standsAbove(phone, 'Password', 320);
  // These keys go to whatever has the focus. The click put it on the number, and Enter must move
  // it on to the password, or the text typed next lands in the wrong field.
  await page.keyboard.type(AGENTS.teamLead);
  await page.keyboard.press('Enter');
  await standsAbove(phone, 'Log in', 320);
  await page.keyboard.type('Agent@123');
  await shoot('sign-in over the keyboard');
  await page.keyboard.press('Enter');
  await see('Asha Verma');
});

/**
 * Starts at the request to verify the device and leaves the outcome to the caller, since the same
 * presses lead to success or to a mismatch.
 */
async function sendSms({see, press}: Phone) {
  await press('Register Device');
  await see('select the SIM Linked with');
  await press('Airwave, SIM0');
  await press('SEND SMS');
  await press('Yes');
}

walk('registers the phone, then signs in', async phone => {
  const {logIn, see, press, shoot} = phone;
  await logIn(AGENTS.withNewDevice);
  await see('Please verify the device to proceed.');
  await sendSms(phone);
  await see('Device registration successful');
  await shoot('device registered');
  await press('Log In');
  // Registering does not sign the agent in, so the same number goes through the form again.
  await logIn(AGENTS.withNewDevice);
  await see('Asha Verma');
});

walk('is back at the sign-in when the SIM card is not the right one', async phone => {
  const {logIn, see, press, shoot} = phone;
  await logIn(AGENTS.withOtherSimCard);
  await sendSms(phone);
  await see('mismatch in the Log-in number and selected SIM number');
  await shoot('device refused');
  await press('Ok');
  await see('Forgot Password?');
});
