import type {Locator} from 'playwright-core';
import type {PreviewHost} from '~sandbox/preview/run';
import {walk, walkOnPhone} from './phone';
import {standsAbove} from './steps/standsAbove';

declare const host: PreviewHost;

const NAVIGATION_BAR = 48;

/** The distance between a focused field and the keyboard. */
const CLEARANCE = 16;

const isShaded = () =>
  [...document.querySelectorAll('#root *')].some(view => getComputedStyle(view).boxShadow.includes('inset'));

const topOf = async (view: Locator) => (await view.boundingBox())?.y ?? Number.NaN;

walk(
  'keeps a form with large text clear of the keyboard and the navigation bar',
  async phone => {
    const {page, press, type, see, shoot} = phone;
    const {width, height} = page.viewportSize() ?? {width: 0, height: 0};
    await see('Settlement account');
    const isLong = height < 800;
    expect(await page.evaluate(isShaded)).toBe(isLong);
    await page.getByText('Clear the form').hover();
    await page.mouse.wheel(0, 2000);
    if (isLong) await page.waitForFunction(`!(${isShaded})()`);

    await page.evaluate(() => host.answer('device.keyboard', true));

    // The next text field is in sight too, though a chosen date stands before it.
    await page.evaluate(() => host.answer('device.datePicker', '1990-03-05'));
    await press('Date of birth');
    await see('05-03-1990');
    await page.getByRole('textbox', {name: 'Account holder'}).click();
    await standsAbove(phone, 'Mobile number', height / 2);

    // Types only once the field has come to rest: the browser would stop the scrolling to show the caret.
    await page.getByRole('textbox', {name: 'Account number'}).click();
    await standsAbove(phone, 'Account number', height / 2 - CLEARANCE);
    // On the small phone there is room for the button and two fields only, so the button scrolls with them.
    if (!isLong) await standsAbove(phone, 'Submit', height / 2);
    await type('Account number', '1234');
    await shoot('form over the keyboard');

    // After the user has scrolled away from the field, the form stays there, also when there is less room.
    await page.mouse.wheel(0, -2000);
    await standsAbove(phone, 'Account holder', height / 2);
    await page.setViewportSize({width, height: height - 20});
    await page.waitForTimeout(500);
    await standsAbove(phone, 'Account holder', height / 2);
    await page.setViewportSize({width, height});

    // The first error is far above.
    await press('Submit');
    await standsAbove(phone, 'Account holder', height);
    await type('Account number', '1234');
    await press('Submit');
    await standsAbove(phone, 'Account holder', height);

    await press('Kind of account');
    await standsAbove(phone, 'Current', height - NAVIGATION_BAR);
    await shoot('option sheet');
    await press('Current');

    await press('Branch');
    await type('Search', '4999');
    await standsAbove(phone, 'Branch 4999', height / 2);
    await shoot('search over the keyboard');
  },
  '?root=kit&bars&text=130',
);

walkOnPhone('keeps the field in sight when the phone is turned while the keyboard is open', async phone => {
  const {page} = phone;
  // The button of the first form stays above the keyboard until the phone is turned. That of the second never does.
  for (const [form, field] of [
    ['root=kit', 'Mobile number'],
    ['open=distributorNomineeDetails:saved', 'Landmark'],
  ]) {
    await page.evaluate(address => host.visit(address), form);
    await page.evaluate(() => host.answer('device.keyboard', true));
    await page.getByRole('textbox', {name: field}).click();
    await standsAbove(phone, field, 320);
    for (const [width, height] of [
      [640, 360],
      [360, 640],
    ]) {
      await page.setViewportSize({width, height});
      await page.waitForTimeout(500);
      await standsAbove(phone, field, height / 2);
    }
  }
});

walkOnPhone(
  "the keyboard's key leads through a long form, with the next control in sight",
  async phone => {
    const {page} = phone;
    const typeName = async () => {
      await page.evaluate(() => host.answer('device.keyboard', true));
      await page.getByRole('textbox', {name: 'Name', exact: true}).click();
    };
    // The key stops before a list that still lacks a choice.
    await typeName();
    await standsAbove(phone, 'Relationship', 320);
    await page.keyboard.press('Enter');
    await page.waitForFunction('document.activeElement === document.body');
    await standsAbove(phone, 'Relationship', 640);

    await page.evaluate(() => host.visit('open=distributorNomineeDetails:saved'));
    await typeName();
    for (const [field, next] of [
      ['Name', 'Relationship'],
      ['Flat number & building name', 'Street number & road Name'],
      ['Street number & road Name', 'Landmark'],
      ['Landmark', 'District'],
      ['District', 'PIN Code'],
      ['PIN Code', 'City'],
      ['City', 'State'],
      ['State', 'Proceed'],
    ]) {
      await page.locator(`[aria-label="${field}"]:focus`).waitFor();
      await standsAbove(phone, next, 320);
      await page.keyboard.press('Enter');
    }
    await page.waitForFunction('document.activeElement === document.body');

    // A text that wraps is left like any other. From the highest one, the next is just in sight.
    await page.evaluate(() => host.visit('open=RetShopDetails'));
    await page.evaluate(() => host.answer('device.keyboard', true));
    await page.locator('[aria-label="Shop address line 1*"]').click();
    await standsAbove(phone, 'Landmark*', 320);
    await page.locator('[aria-label="Landmark*"]').press('Enter');
    await page.locator('[aria-label="District*"]:focus').waitFor();

    // Fixed texts stand between the last field and the button.
    await page.evaluate(() => host.visit('open=DistributorOfficeDetails'));
    await page.evaluate(() => host.answer('device.keyboard', true));
    await page.getByRole('textbox', {name: 'District'}).click();
    await standsAbove(phone, 'Proceed', 320);
  },
  '?open=distributorNomineeDetails',
);

walk(
  "a high sheet's content begins under its title",
  async ({control, page, press}) => {
    await press('Search IFSC');
    const first = control('bank name');
    // Waits until the sheet has slid in.
    await first.click({trial: true});
    const [title, content] = await Promise.all([page.getByText('Search Ifsc Code'), first].map(topOf));
    expect(content - title).toBeLessThan(40);
  },
  '?open=SettlementAccountDetails',
);
