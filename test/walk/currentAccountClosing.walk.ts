/*
 * Takes a current account from the declarations to its opening, with no fee, a fee before the
 * final authentication, or one after it. The query string picks the case. Waiting for a payment
 * runs on Playwright's fake clock, which each of these walks installs before its first step, so
 * that timers started later obey it. The last walk needs no clock: it checks what a refused press
 * shows.
 */
import {type Phone, walkOnPhone} from './phone';
import {authenticate, declare, waitOut} from './steps/currentAccount';

/**
 * Sends the payment from the page, not from Node. The reply is reduced to its ok flag because
 * evaluate can return only what can be serialised.
 */
async function pay(phone: Phone) {
  await phone.page.evaluate(() => fetch('https://upi.vantor.example/pay-the-fee').then(reply => reply.ok));
}

walkOnPhone(
  'a current account is opened without a fee',
  async phone => {
    await phone.page.clock.install();
    await declare(phone);
    await authenticate(phone);
    await phone.press('Home');
    await phone.see('Hello, ');
  },
  '?open=ReviewScreen',
);

walkOnPhone(
  'a fee before the final authentication arrives late, and is not asked for again',
  async phone => {
    const asked: string[] = [];
    phone.page.on('request', request => asked.push(request.url()));
    await phone.page.clock.install();
    await declare(phone);
    await phone.see('INR 499');
    await waitOut(phone, 'RETRY PAYMENT');
    await phone.shoot('current account unpaid');
    // The fee is paid only after the wait has run out, so the retry has to discover this payment.
    // A second request for a QR string would mean that the customer was asked to pay twice.
    await pay(phone);
    await phone.press('RETRY PAYMENT');
    await authenticate(phone);
    await phone.control('Home').waitFor();
    expect(asked.filter(url => url.endsWith('/generate-qr-string'))).toHaveLength(1);
  },
  '?open=ReviewScreen:fee before',
);

walkOnPhone(
  'a fee is paid after the opening',
  async phone => {
    await phone.page.clock.install();
    await declare(phone);
    await authenticate(phone);
    await phone.press('Proceed');
    await phone.see('INR 499');
    await pay(phone);
    await waitOut(phone, 'You can now access your account services');
    await phone.press('Ok');
    await phone.see('Hello, ');
  },
  '?open=ReviewScreen:fee after',
);

walkOnPhone(
  'a refused press of the declarations shows its reason and leaves the button in sight',
  async ({page, see}) => {
    const proceed = page.getByRole('button', {name: 'Proceed'}).last();
    await proceed.click();
    await see('Please choose whether AEPS is enabled or disabled.');
    // The function below runs in the page and measures a DOM element, so it needs a handle; a
    // locator can't be passed to it.
    const button = await proceed.elementHandle();
    await page.waitForFunction(shown => shown && shown.getBoundingClientRect().bottom <= innerHeight, button);
  },
  '?open=TncPage',
);
