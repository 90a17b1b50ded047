// Steps in the root that the merchant's and the retailer's apps open.
import type {Phone} from '../phone';

export async function enterPasscode({page, press}: Phone) {
  await page.getByLabel('enter 4 digit passcode').filter({visible: true}).fill('1234');
  await press('SUBMIT');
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
