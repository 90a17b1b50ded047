import {AGENTS} from '~sandbox/bank/numbers';
import {walk} from './phone';

declare const host: typeof import('~sandbox/host/host').host;

walk(
  'signs in, opens five features from the home and logs out',
  async ({page, control, logIn, press, see, miss, shoot}) => {
    await logIn(AGENTS.teamLead);
    await see('Hello, Asha Verma');
    await see('Market feedback');

    const backHome = async () => {
      await press('Back');
      await see('Hello, Asha Verma');
    };

    // A route
    await press('View My Team');
    await miss('Hello, Asha Verma');
    await backHome();

    // A check that comes before the route
    await press('Check-In');
    await see('Please start your day');
    await miss('Please start your day');
    await miss('Hello, Asha Verma');
    await backHome();

    // A sheet, and from there a page of the portal
    await press('Manage mPIN');
    await see('Change mPIN');
    await shoot('mpin');
    await press('Change mPIN');
    await miss('Change mPIN');

    // A journey of the host app
    await press('Link QR');
    const journeys = await page.evaluate(() => host.calls.map(({name}) => name));
    expect(journeys).toEqual(
      expect.arrayContaining(['kestrova.openTrovikWebView', 'MerchantPromoter.navigateToLinkQR']),
    );

    // A route for which the bank is asked first
    await press('Device Management');
    await miss('Hello, Asha Verma');
    await backHome();

    await press('Menu');
    await press('Logout');
    await control('Log in').waitFor();
  },
);
