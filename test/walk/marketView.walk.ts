/*
 * Signs in as the team lead on the small phone, drags the map, opens a group and reads one
 * merchant's details. It then filters the merchants while going back and forth between map and
 * list. Both views share one filter, so a choice made in the list has to show on the map as well.
 */
import {AGENTS} from '~sandbox/bank/numbers';
import {walkOnPhone} from './phone';

walkOnPhone(
  'looks around on the map and in the outlet list',
  async ({page, logIn, control, press, see, miss, shoot}) => {
    await logIn(AGENTS.teamLead);
    await see('Hello, Asha Verma');
    await press('Market View');
    await press('APPLY');
    const group = page.getByRole('button', {name: /^Group of/}).first();
    await group.waitFor();
    // Numbers that a drag has selected would follow the next drag, in place of the map.
    await page.mouse.move(300, 440);
    await page.mouse.down();
    for (const y of [140, 440]) await page.mouse.move(300, y, {steps: 5});
    // Asked while the button is still down, after the drag up to 140 and back to 440.
    expect(await page.evaluate(() => String(getSelection()))).toBe('');
    await page.mouse.up();
    await group.click();
    await shoot('market map');
    await press('Zoom out');
    await press('Gupta Sweets 1');
    await press('shop details');
    await page.getByRole('button', {name: 'check now'}).first().click();
    await see('₹ 48,200');
    await shoot('market outlet');
    await press('Close');

    await press('Filter');
    await press('Active');
    await press('APPLY');
    await press('OUTLET LIST');
    await see('Gupta Sweets 1');
    // If merchant 1 is active, number 31 is the eleventh active one (1 + 10 × 3).
    await press('Page 2');
    // Every third merchant is active.
    await see('Gupta Sweets 31');
    await shoot('market list');
    await press('MAP VIEW');
    await miss('MAP VIEW');
    await control('Filter').getByText('01').waitFor();

    // No page is pressed this time: the list has to reopen where it was left.
    await press('OUTLET LIST');
    await see('Gupta Sweets 31');
    await press('Filter');
    await press('Inactive');
    await press('APPLY');
    await press('Back');
    await miss('MAP VIEW');
    await control('Filter').getByText('02').waitFor();
  },
);
