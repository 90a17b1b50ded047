/*
 * Two walks of the signed-in team lead, each run at phone and tablet size. The first finds outlets
 * by page, by name and by mobile number; the second turns a date wheel until the range is refused,
 * then settles for a ready-made one. Each has its own page and session, so their order doesn't
 * matter.
 */
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {walk} from './phone';

walk('looks up outlets and their business', async ({page, logIn, press, type, see, shoot}) => {
  await logIn(AGENTS.teamLead);
  await see('Hello, Asha Verma');
  await press('My Outlets');
  await see('Sharma General Store');
  await press('Page 3');
  await see('Sharma General Store 6');
  await shoot('outlets');
  await press('Search');
  await type('Outlet name or number', 'balaji');
  await page.getByRole('button', {name: 'Search'}).click();
  await see('Shree Balaji Telecom');
  await shoot('outlet search');
  await press('Home');
  await press('Outlet Business Summary');
  await type("Enter outlet's mobile number", OUTLETS.retailer);
  await press('Search');
  await see('Sharma General Store');
  await see('Money transfer');
  await shoot('outlet summary');
});

walk('turns the date wheel of the activities', async ({page, logIn, press, see, miss, shoot}) => {
  await logIn(AGENTS.teamLead);
  await see('Hello, Asha Verma');
  await press('My Activities');
  await see('Market visit');
  await press('Change');
  await press('Custom Date');
  await page.getByRole('combobox', {name: /^From Date/}).click();
  // The wheel can't be turned while it slides in.
  await see('Year');
  await shoot('date wheel');
  // This is looked up afresh at each use, so after the turn it means another radio. The old year
  // is therefore read first: from 2025, the wheel has to stop at 2024.
  const year = page.getByRole('radio', {name: /^Year/, checked: true});
  const before = Number(await year.innerText());
  await year.hover();
  await page.mouse.wheel(0, -50);
  await page.getByRole('radio', {name: `Year ${before - 1}`, checked: true}).waitFor();
  // A start one year earlier makes the range longer than three months, so this Ok brings up the
  // refusal and the next one closes it.
  await press('Ok');
  await see('Date range selected cannot be more than 3 months');
  await press('Ok');
  await miss('Date range selected');
  await press('Yesterday');
  await press('Done');
  await miss('Filter date range');
  await see('Retailer onboarding');
  await shoot('activities');
});
