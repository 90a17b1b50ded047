// Walks in a wide window of the preview, with the panel. Like a newcomer, they use only the mouse.

import type {Page} from 'playwright-core';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {clickCalmly, controlIn, phone} from './phone';

/**
 * Opens the page at the address and hands the mouse helpers to the steps. Collected page errors
 * are compared only once the steps have passed, so a failing step reports itself first. The
 * picture and the closing happen either way.
 */
async function inWideWindow(address: string, steps: (user: ReturnType<typeof mouseOn>) => Promise<void>) {
  const {page, errors, shoot} = await phone('wide', address);
  try {
    await steps(mouseOn(page));
    expect(errors).toEqual([]);
  } finally {
    // Each run of non-word characters becomes one space, so '?open=login' gives the picture name
    // 'open login'.
    await shoot(address.replace(/\W+/g, ' ').trim());
    await page.close();
  }
}

function mouseOn(page: Page) {
  const app = page.frameLocator('iframe[title=Phone]');
  const panel = page.getByRole('complementary');
  // Hidden matches are dropped before the first is taken, otherwise a wait could hang on an
  // invisible copy of the text.
  const text = (part: string) => app.getByText(part).filter({visible: true}).first();
  return {
    page,
    app,
    choose: (label: string) => panel.getByText(label).filter({visible: true}).first().click(),
    press: (name: string) => clickCalmly(controlIn(app, name)),
    see: (part: string) => text(part).waitFor(),
    // Nothing is typed: the click focuses the field in the frame, then a panel button named
    // exactly like the value is clicked. A value without such a button times out.
    async enter(field: string, value: string) {
      await app.getByRole('textbox', {name: field, exact: true}).click();
      await panel.getByRole('button', {name: value, exact: true}).first().click();
    },
  };
}

test.concurrent('a sign-up, with a finger that fails once', () =>
  inWideWindow('?open=login', async ({page, app, choose, press, see, enter}) => {
    await choose('Sign-up');
    await press('Sign up');
    await enter('Enter mobile number', AGENTS.notSignedUp);
    await press('Proceed');
    await enter(' Enter 6 digit OTP', '123456');
    await press('Proceed');
    await enter('Create password', 'Fresh@456');
    await enter('Re-enter password', 'Fresh@456');
    await press('Proceed');
    // Needed before the loop, because all() lists the checkboxes present at that moment and does
    // not wait for them.
    await see('I am not a politically exposed person.');
    for (const box of await app.getByRole('checkbox').all()) await box.check();
    await enter('Enter Aadhaar number/Virtual ID*', '999941057058');
    await choose('Finger fails');
    await press('Fingerprint');
    // Looked up on the outer page, since see searches only inside the phone's frame.
    await page.getByText('The host reads a finger').waitFor();
    await see('Device not found');
    // A second tap right after the first would be ignored as a double tap.
    await page.waitForTimeout(1000);
    await choose('Back to normal');
    await press('Fingerprint');
    await press('Verify');
    await press('Take a photo');
    await press('Finish');
    await see('Registration Successful');
  }));

const HOME = `?open=Dashboard&as=${AGENTS.ofRetailersAndMerchants}`;

test.concurrent('a visit that the agent walks away from', () =>
  inWideWindow(HOME, async ({page, choose, press, see, enter}) => {
    // The reload lets the app start under the installed clock, which fastForward moves later.
    await page.clock.install();
    await page.reload();
    await see('Market feedback');
    await choose('Visits');
    await press('Check-In');
    for (const name of ['Capture', 'Proceed', 'Submit', 'Ok', 'Check-In']) await press(name);
    await choose('Keyboard covers');
    await enter('mobile number', OUTLETS.retailer);
    await choose('Keyboard covers');
    await press('NEXT');
    await enter('OTP', '123456');
    await press('VERIFY OTP');
    await see('Sharma General Store');
    await choose('Walk away');
    // Left without await so that listening starts before the clock jumps; a response that came
    // earlier would be missed.
    const checkedOut = page.waitForResponse(/dashboard\/check-out$/);
    await page.clock.fastForward(20_000);
    await checkedOut;
    await choose('Current account');
    await page.waitForURL(/way=Current/);
  }));

test.concurrent('bill payment, drawn for the phone and not for the monitor', () =>
  inWideWindow('?way=Retailer pays a bill', async ({app}) => {
    const tile = app.getByRole('button', {name: 'Electricity'});
    // clientWidth counts CSS pixels with padding but without borders, before any transform scales
    // the frame.
    expect(await tile.evaluate(({clientWidth}) => clientWidth)).toBe(48);
  }));
