/*
 * Follows a hub head through the figures of the team, the members themselves and the tasks. The
 * walk goes down a level at a time and comes back with Back, looking each time for a text of the
 * screen it should be on. Its parts build on each other, since each starts at the home that the
 * one before has returned to.
 */
import {AGENTS} from '~sandbox/bank/numbers';
import {walkOnPhone} from './phone';

walkOnPhone(
  'follows the team down and back, and opens the tasks',
  async ({page, logIn, press, control, see, miss, shoot}) => {
    const pressCard = (text: string) => page.getByRole('button', {name: text}).last().click();
    /** Scrolls until the row is there: rows are mounted, and pages loaded, only when the list is scrolled. */
    const scrollTo = async (name: string) => {
      // count() answers at once, without waiting for a row. Each turn scrolls 400 pixels and gives
      // the list a moment to mount more; if the row never comes, the test's timeout ends the loop.
      while (!(await control(name).count())) {
        await page.getByTestId('figures').evaluate(list => list.scrollBy(0, 400));
        await page.waitForTimeout(100);
      }
    };

    await logIn(AGENTS.hubHead);
    await press('KPI Dashboard');
    await pressCard('Money transfer');
    await press('Team of Meera Nair: 2');
    await see('Rahul Joshi');
    await shoot('kpi reportee');
    await press('retailers');
    // The first row of the third page.
    await scrollTo('View Khan Mobile Point 3');
    await shoot('kpi hierarchy');
    await press('View Khan Mobile Point 3');
    await see('M-2');
    await press('Back');
    await see('Yesterday');
    await press('Calendar');
    await press('Previous month');
    await press('Calendar: Monthly');
    await press('Yearly');
    await see('Feb');
    await see('Last updated');
    await shoot('kpi year');
    await press('Back');
    // The year chosen in the calendar does not stay: Back leads to yesterday's figures again.
    await see('Yesterday');
    await press('Back');

    await press('View My Team');
    await press('View more of Meera Nair');
    await press('Team Members: 2');
    await press('View more of Rahul Joshi');
    await press('Deactivate');
    await shoot('deactivation');
    await press('Yes');
    await press('Ok');
    await see('Pooja Bansal');
    await press('Back');

    await press('My Tasks');
    await pressCard('Retailer visits');
    await press('Priority');
    await press('High');
    // The count is awaited first, so that the outlet is looked for in the filtered list and not in
    // the one before it.
    await see('All Tasks (4)');
    await miss('Sharma General Store');
    await shoot('tasks');
  },
);
