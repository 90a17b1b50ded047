// Steps in the root that the merchant's and the retailer's apps open.
import type {PreviewHost} from '~sandbox/preview/run';
import type {Phone} from '../phone';

declare const host: PreviewHost;

export async function enterPasscode({page, press}: Phone) {
  await page.getByLabel('enter 4 digit passcode').filter({visible: true}).fill('1234');
  await press('SUBMIT');
}

/** In its first second self-service ignores a passcode: it asks the host for the customer only then. */
export async function enterFirstPasscode(phone: Phone) {
  await phone.page.waitForFunction(() =>
    host.calls.some(({name}) => name.endsWith('getCurrentAccountParams')),
  );
  await enterPasscode(phone);
}

export async function fetchBill({press, type, shoot}: Phone, biller: string) {
  await press('Delhi');
  await type('Search', biller.slice(0, 4));
  await press(biller);
  await type('Consumer Number', 'K1024');
  await type('Customer Mobile Number', '9876543210');
  await shoot(`bills form of ${biller}`);
  await press('Proceed');
}
