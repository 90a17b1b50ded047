/*
 * Checks what surrounds the features: the tabs, the drawer, a website shown inside the app, and
 * the tabs' place when the keyboard opens. The first walk signs in and moves by presses, except
 * for one route that it opens through the app's own module. The second starts on its screen and
 * asks the page for the tabs' positions.
 */
import {AGENTS} from '~sandbox/bank/numbers';
import type {PreviewHost} from '~sandbox/preview/run';
import {walk, walkOnPhone} from './phone';

declare const host: PreviewHost;

/**
 * A type alone, which is erased: the module itself is loaded and run in the page.
 */
type Navigation = typeof import('@/trovik/core/navigation/openRoute');

walk(
  'goes through the tabs, the drawer and the FASTag pages',
  async ({page, load, control, logIn, press, see, miss}) => {
    await logIn(AGENTS.teamLead);
    await see('Hello, Asha Verma');

    await press('My Outlets');
    await see('View My Outlets');
    await press('Market View');
    await press('APPLY');
    await see('OUTLET LIST');
    await press('My Activities');
    await control('Market View').waitFor({state: 'hidden'});
    await press('Back');
    await see('Hello, Asha Verma');

    await press('Menu');
    await press('Help And Support');
    await see('For Merchant');
    await press('Back');
    await miss('Last login');

    const navigation = await load<Navigation>('src/trovik/core/navigation/openRoute.ts');
    await navigation.evaluate(({openRoute}) => openRoute('fastag'));
    // The site is in a frame, which locators of the page don't enter. The scanner is outside it,
    // so the walk changes between site and page.
    const site = page.frameLocator('iframe');
    await site.getByText('Scan barcode').click();
    await press('Torch');
    await page.getByText('Read the sample bar code').click();
    await site.getByText('8900000000012').waitFor();
    await site.getByText('Scan barcode').click();
    // The torch was switched on in the first scan; a new scan must begin with it off.
    await page.getByRole('switch', {name: 'Torch', checked: false}).waitFor();
  },
);

walkOnPhone(
  'leaves nothing of the tabs above the keyboard',
  async ({page}) => {
    await page.evaluate(() => host.answer('device.keyboard', true));
    await page.getByRole('textbox', {name: "Enter outlet's mobile number"}).click();
    // The tabs are below 500 until the keyboard has opened.
    await page.waitForFunction(() => {
      const tops = [...document.querySelectorAll('[role=tab]')].map(tab => tab.getBoundingClientRect().top);
      // The count is needed because every is true for an empty list, so a page without tabs would
      // pass. A top of 499 is accepted, 500 is not.
      return tops.length === 4 && tops.every(top => top >= 320 && top < 500);
    });
  },
  '?open=fetchoutletsummary',
);
