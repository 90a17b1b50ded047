/*
 * Walks through paying bills, asking for the rights and refunding, in a browser page that plays
 * the phone. The query string given to walkOnPhone picks the root, the screen or the kind of user.
 * A payment leaves these screens for the host app, so its proof is the call that the host has
 * recorded, with its arguments.
 */
import type {PreviewHost} from '~sandbox/preview/run';
import {type Phone, walkOnPhone} from './phone';
import {fetchBill} from './steps/tillora';

declare const host: PreviewHost;

/**
 * Polls the page until the host has recorded a call of this name, then returns the arguments of
 * the first one, so a later call of the same name goes unseen. The name is passed as a parameter
 * because the function runs in the page, without this file's variables.
 */
const hostCall = ({page}: Phone, name: string) =>
  page
    .waitForFunction(wanted => host.calls.find(call => call.name === wanted)?.args, name)
    .then(args => args.jsonValue());

walkOnPhone(
  'a retailer pays one of several bills',
  async phone => {
    const {press, see, shoot} = phone;
    await press('Electricity');
    await fetchBill(phone, 'Northern Grid');
    await press('July to September 920');
    await press('Continue');
    await see('Convenience Fee');
    await shoot('bills with fee');
    await press('Pay Now');
    expect(await hostCall(phone, 'RNVTMUtilityBridgeRetailer.openPaymentResultScreen')).toMatchObject([
      {billerName: 'Northern Grid'},
      {paymentAmt: '920'},
    ]);
  },
  '?root=tillora&screenName=retailer_app',
);

walkOnPhone(
  'a merchant pays another amount',
  async phone => {
    const {page, press, type} = phone;
    await fetchBill(phone, 'City Power');
    await press('Other Amount');
    await type('Bill Amount', '');
    // These keys go to whatever has the focus, so the field must have it by now. The 600.75 has to
    // reach the payment's address as 600.
    await page.keyboard.type('600.75');
    await press('Pay Now');
    expect(await hostCall(phone, 'RNUtils.openWebView')).toEqual(['https://pay.vantor.example/CITY/600']);
  },
  '?root=tillora&screenData={"subCategory":"ELECTRICITY"}',
);

/**
 * Makes the walk for either kind of user, whose labels differ even in case: Submit or submit. The
 * closing label also goes into the names of the shots, which keeps the two walks' pictures apart.
 */
const asksForRights = (submit: string, registered: string, closeTerms: string) => async (phone: Phone) => {
  const {page, press, see, shoot} = phone;
  await page.getByRole('link', {name: 'T&C'}).click();
  await see('TERMS AND CONDITIONS FOR BBPS AGENTS');
  await shoot(`bills terms, ${closeTerms}`);
  await press(closeTerms);
  await page.getByRole('checkbox').click();
  await press(submit);
  await see(registered);
  await shoot(`bills rights, ${closeTerms}`);
};

walkOnPhone(
  'a retailer asks for the rights',
  asksForRights('Submit', 'Request Registered', 'Close'),
  '?way=Retailer: may ask for the rights',
);

walkOnPhone(
  'a merchant asks for the rights',
  asksForRights('submit', 'request registered', 'OK'),
  '?way=Merchant: may ask for the rights',
);

walkOnPhone(
  "a merchant refunds a payment with the customer's OTP",
  async ({page, press, type, see, shoot}) => {
    await page.getByText('City Power').click();
    await see('refund expiry date');
    await shoot('bills history');
    await page.getByRole('link', {name: 'initiate_refund'}).click();
    await type('Enter otp', '123456');
    await shoot('bills refund OTP');
    await press('OK');
    await see('Your refund has been initiated');
    // Searches again, so that the list shows the state after the refund.
    await press('search');
    await see('in_progress');
  },
  '?root=tillora&screenName=transaction_history',
);
