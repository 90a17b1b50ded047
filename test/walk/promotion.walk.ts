/*
 * Follows two promoters on the small phone. One completes a registration whose last step fails
 * once and is retried; the other is turned away because of the location, and asks for an upgrade
 * instead. The first walk also gathers the console's output, to look for secrets in it at the end.
 */
import {PROMOTERS} from '~sandbox/bank/numbers';
import {walkOnPhone} from './phone';

walkOnPhone('a promoter becomes a field sales executive, after a completion that fails once', async phone => {
  const {page, logIn, press, see, shoot, type} = phone;
  const logged: string[] = [];
  // Has to listen before the sign-in, as messages logged earlier are not delivered afterwards.
  page.on('console', message => logged.push(message.text()));

  await logIn(PROMOTERS.failingOnceAtTheEnd);
  await press('FSE Registration');
  await see("Are you at distributor's office?");
  await shoot('promotion start');
  await press('Yes');

  await see('15/08/1994');
  // Pressed before 'Care of' is filled, to bring up the message about the missing name.
  await press('Proceed');
  await see("Please enter father's name");
  await shoot('promotion profile');
  await type('Care of', 'Suresh Verma');
  await press('Language');
  await press('Hindi');
  await press('Proceed');

  await see('Janpath');
  await type('Office address', 'Shop 7, Janpath Market');
  await type('Landmark', 'Post office');
  await type('District', 'Central Delhi');
  await shoot('promotion office');
  await press('Proceed');

  await see('Pincode');
  await press('Proceed');
  await see('Please review your details');
  await shoot('promotion review');
  await press('I Have Reviewed');

  await see('Choose any one authentication method');
  // The call to all() doesn't wait for boxes to appear, hence the text awaited before it. The
  // click goes near the left edge, as check() would otherwise aim at the middle.
  for (const box of await page.getByRole('checkbox').all()) await box.check({position: {x: 12, y: 20}});
  await press('Fingerprint');
  await see('Your FSE account could not be opened.');
  await shoot('promotion retry');
  await press('Retry');

  await see('Your FSE registration is successful.');
  // The success text alone doesn't prove that this request was made, so the walk waits until the
  // host has recorded it.
  await page.waitForFunction(`host.calls.some(({args}) => args[0]?.url?.endsWith('/forgetMpin'))`);
  await shoot('promotion success');
  await press('OK');
  await see('Hello, ');

  for (const secret of ['made-up-fingerprint', `agent-${PROMOTERS.failingOnceAtTheEnd}`, '7058'])
    expect(logged.join()).not.toContain(secret);
});

walkOnPhone('a promoter asks to become a distributor, and is led to the sign-in', async phone => {
  const {page, logIn, press, see, shoot, control, skip} = phone;
  await logIn(PROMOTERS.awayFromOffice);
  await press('FSE Registration');
  await press('Yes');
  await see('Your current location does not match');
  await shoot('promotion elsewhere');
  await press('OK');

  // The clock stands still, so that the taps are no further apart on a busy machine.
  await page.clock.install();
  // The clock can't be paused at a time that has passed, so ten seconds leave room for a slow
  // machine.
  await page.clock.pauseAt(Date.now() + 10_000);
  // The mouse stays where this click leaves it, so the bare down and up below land on the same
  // spot. The helper press would not do for that second tap: it waits until 500 ms have passed
  // since a touch there.
  await control('Upgrade to Distributor').click({position: {x: 20, y: 20}});
  await see('Want to proceed?');
  await skip(250);
  // A second tap at the same spot hits "Yes", which has come up there.
  await page.mouse.down();
  await page.mouse.up();
  await page.clock.resume();
  await shoot('promotion upgrade');
  // The question must still be open here: the second tap, 250 ms after the first on the app's
  // clock, must not have counted.
  await press('Yes');
  await see('You are a distributor now.');
  await press('Ok');
  await see('Log in');
});
