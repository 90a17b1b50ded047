/*
 * Fills in the details of an individual and of a sole proprietor, and compares them with what the
 * review shows. Each walk then goes back from the review, changes one value and proceeds, to see
 * that the new value arrives and that other sections are still filled. The steps come from
 * agentOn, which wraps the phone with helpers for the forms.
 */
import {walkOnPhone} from './phone';
import {agentOn, enterIndividual, PROFILE} from './steps/currentAccount';

walkOnPhone(
  "an individual's details reach the review, and the address is corrected from there",
  async phone => {
    // What is taken out by name here is no longer in agent, which keeps the remaining helpers,
    // such as review and edit.
    const {page, type, shoot, press, choose, ...agent} = agentOn(phone);
    await enterIndividual(phone);

    await type('Nominee Name', 'Ravi Sharma');
    // Counted from the current year, the nominee stays eight or nine years old whenever this runs:
    // in 2030 the date is 2021-03-05. A minor is what brings up the guardian's fields below.
    await agent.pickDate('Date of birth (Nominee)', `${new Date().getFullYear() - 9}-03-05`);
    await choose({'Relationship with customer': 'Son', "Guardian's relationship with nominee": 'Father'});
    await agent.pickDate('Date of birth (Guardian)', '1984-11-30');
    await type('Guardian name', 'Vikram Sharma');
    // Both addresses have a box with the same label, Pin code, so the index picks it: 0 for the
    // nominee, 1 for the guardian. The wait lets a running request end before the next field is
    // typed into.
    for (const [at, whose] of ['Nominee', 'Guardian'].entries()) {
      await type(`${whose} address`, '14 Janpath');
      await page.getByRole('textbox', {name: 'Pin code'}).nth(at).fill('400001');
      await page.getByLabel('Please wait').waitFor({state: 'detached'});
    }
    await shoot('current account guardian');
    await press('Proceed');

    await agent.review('Nomination Details', 'Ravi Sharma', 'Vikram Sharma', 'Mumbai');
    await agent.review('Correspondence Address', 'Shop 9, Gole Market');
    await agent.edit();
    await type('Landmark', 'Behind the temple');
    await press('Proceed');
    await agent.review('Business Details', 'Sharma Gold', 'jeweller');
    await agent.review('Correspondence Address', 'Behind the temple');
  },
  '?open=BasicDetails',
);

walkOnPhone(
  "a sole proprietor's details reach the review, and the business is corrected from there",
  async phone => {
    const {page, type, see, shoot, press, choose, proceed, ...agent} = agentOn(phone);
    await choose(PROFILE);
    await proceed();

    await see('verified');
    await choose({'Document name': 'UDYAM'});
    // Typed in small letters with spaces, the number has to reach the review as
    // UDYAM-DL-01-1232222.
    await page.getByRole('textbox', {name: 'Document number'}).last().fill('udyam dl 01 1232222');
    await shoot('current account document');
    await press('verify');
    await choose({'Reason for Address Mismatch': 'The shop has moved'});
    await shoot('current account other address');
    await proceed();

    await see('Shop 14, Central Market');
    await type('Landmark', 'Opposite the bus stand');
    await press('Shop Photo Guidelines');
    await shoot('current account guidelines');
    await press('Close');
    await agent.sendPhotos('Verify');
    await see('Verified');
    await proceed();

    await see('Sharma General Stores');
    await shoot('current account business');
    await agent.fillBusiness();
    await proceed();
    await see('Nomination?');
    await press('No');
    await shoot('current account no nominee');
    await proceed();

    await agent.review('Nomination Details', 'Nominee not declared');
    await agent.review('Business Documents', 'UDYAM-DL-01-1232222');
    await agent.review('Business Details', 'Sharma General Stores', 'grocery store', 'rented');
    await agent.edit();
    // The review showed rented before, so owned can only come from this correction.
    await choose({'Office ownership': 'owned'});
    await press('Proceed');
    await agent.review('Application Details', 'Anita');
    await agent.review('Business Details', 'owned');
  },
  '?open=BasicDetails:sole proprietor',
);
