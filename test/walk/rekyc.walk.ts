/*
 * Renews a retailer's KYC in one walk and updates a shop's address in the other, both for the same
 * retailer number; the second then looks up applications by their status. Both go through the same
 * helpers: the sign-in with a verification code, the photos, and the declarations with two
 * fingerprints. Each helper acts on the screen that is open, so the walks have to call them in
 * this order, with their own steps in between.
 */
import {AGENTS, LOOKED_UP, RENEWALS} from '~sandbox/bank/numbers';
import {type Phone, walkOnPhone} from './phone';

const RETAILER = RENEWALS.atTheShop;

/**
 * The tile decides which of the two journeys opens. This ends with the press on Verify and doesn't
 * wait for the next screen; the caller's next step does that.
 */
async function logInRetailer({logIn, press, type}: Phone, tile: string) {
  await logIn(AGENTS.teamLead);
  await press(tile);
  await type('Enter retailer mobile number', RETAILER);
  await press('Get verification code');
  await type('Enter verification code', '123456');
  await press('Verify');
}

/**
 * Returns only once the upload is confirmed, so that a Proceed after it can't come too early.
 */
async function uploadPhotos({pressEach, see}: Phone) {
  await pressEach('Inside shop photo', 'Outside shop photo', 'Upload');
  await see('Uploaded Successfully');
}

/** From the FATCA declarations to the home. */
async function declareAndAuthenticate(phone: Phone) {
  const {page, press, see} = phone;
  // Waits for a text of the new screen first, because all() takes just the controls that are there
  // at that moment: too early, it would find none, or those of the screen before. The radio's name
  // is exact, so that 'No' doesn't match a longer name that contains it.
  async function answerAll(firstRow: string, radio: string) {
    await see(firstRow);
    for (const choice of await page.getByRole('radio', {name: radio, exact: true}).all())
      await choice.check();
    for (const box of await page.getByRole('checkbox').all()) await box.check();
  }

  await answerAll('Are you a tax resident', 'No');
  await phone.pressEach('Proceed', 'Agree with all the above', 'Fingerprint');
  await answerAll('Have you met the retailer', 'Yes');
  await press('Proceed');
  await answerAll('I have seen the retailer', 'Yes');
  await press('Fingerprint');
  await see('Congratulations!');
  await press('Ok');
  await see('Hello, ');
}

walkOnPhone("an agent renews a retailer's KYC", async phone => {
  await logInRetailer(phone, 'Retailer Re-KYC');
  await phone.press('Resume Application');
  await phone.see('Grocery store');
  await uploadPhotos(phone);
  await phone.shoot('rekyc photos');
  await phone.press('Proceed');
  await phone.see('Ramesh Gupta');
  await phone.press('Proceed');
  await phone.shoot('rekyc review');
  await phone.press('I have reviewed');
  await declareAndAuthenticate(phone);
});

walkOnPhone("an agent updates a shop's address, and looks applications up", async phone => {
  const {press, see, shoot, type} = phone;
  await logInRetailer(phone, 'Shop Address Update');
  await see('110001');
  await type('Shop name', 'Gupta General Store');
  await type('Shop display name', 'Gupta Store');
  await phone.pressEach('Nature of business', 'Chemist', 'Tenure of shop', '1 to 5 years');
  await type('Shop no/Name of Premises building', 'Shop 12');
  await type('Road/Street/Lane/Post Office', 'Janpath');
  await type('Landmark', 'Post office');
  await type('District', 'New Delhi');
  await press('Retry');
  await shoot('shop update address');
  await uploadPhotos(phone);
  // Goes on and then returns to the form, to check that a landmark changed later is the one that
  // shows afterwards.
  await phone.pressEach('Proceed', 'Edit Shop Details');
  await type('Landmark', 'Metro station');
  await press('Proceed');
  await see('Metro station');
  await press('Proceed');
  await declareAndAuthenticate(phone);

  await phone.pressEach('Menu', 'Retailer Onboarding Status');
  // The second entry completes the field's name, as in 'Enter distributor mobile number'. One
  // number serves these lookups, and two steps back lead to the list of actors for the next round.
  for (const [actor, whose, stage] of [
    ['Distributor', 'distributor', 'Under review'],
    ['Shop Update', 'retailer', 'Address updated'],
    ['Rekyc Summary', 'retailer', 'Re-KYC approval'],
  ]) {
    await phone.pressEach(actor, 'Proceed');
    await type(`Enter ${whose} mobile number`, LOOKED_UP.withStages);
    await press('Proceed');
    await see(stage);
    await phone.pressEach('Back', 'Back');
  }
  await shoot('status actors');
  await phone.pressEach('Retailer', 'Proceed', 'This Month');
  await see('Joseph Mathew');
  await press('Custom');
  await type('Mobile number', LOOKED_UP.rejected);
  await shoot('status search');
  await phone.pressEach(
    'Search',
    'Check status of Lakshmi Narayana Subramanian Venkataraman',
    'Read more...',
  );
  // The label changes once the text is unfolded, which tells that the press has worked.
  await see('Read less...');
  await shoot('status stages');
});
