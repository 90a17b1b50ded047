import {type Phone, walkOnPhone} from './phone';

/** Sets the browser's clock forward step by step, until the text is there. */
async function waitOut({page}: Phone, text: string) {
  while (!(await page.getByText(text).isVisible())) await page.clock.runFor(5000);
}

async function declare({page, press, see}: Phone) {
  await page.clock.install();
  await press('Documents Details');
  await see('********0124');
  await press('Proceed');
  await see('Enable Aadhaar payments');
  // The mark itself: the middle of a row may be one of its links.
  for (const box of await page.getByRole('checkbox').all()) await box.check({position: {x: 10, y: 18}});
  await page.getByRole('button', {name: 'Proceed'}).last().click();
}

async function authenticate(phone: Phone) {
  await phone.control('I consent to an Aadhaar authentication to open this account.').check();
  await phone.press('Fingerprint');
  await phone.see('Your account creation request is in progress!');
  await waitOut(phone, 'Congratulations!');
}

async function pay(phone: Phone) {
  await phone.page.evaluate(() => fetch('https://upi.vantor.example/pay-the-fee').then(reply => reply.ok));
}

walkOnPhone(
  'a current account is opened without a fee',
  async phone => {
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
    await declare(phone);
    await phone.see('INR 499');
    await waitOut(phone, 'RETRY PAYMENT');
    await phone.shoot('current account unpaid');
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
