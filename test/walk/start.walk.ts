/*
 * Checks what the user sees around the start of the app: the splash and the sign-in, a screen
 * closed by the host, and a bundle that cannot be built. The object `host` lives in the page, so
 * it is used inside page.evaluate.
 */
import type {PreviewHost} from '~sandbox/preview/run';
import {walk, walkOnPhone} from './phone';

declare const host: PreviewHost;

/**
 * A type alone, erased before the test runs: the module itself is loaded by `load`.
 */
type Popup = typeof import('@/trovik/core/overlays/onErrorHandler');

walk(
  'starts with the splash, goes on to the sign-in and shows a popup',
  async ({load, press, see, miss, shoot}) => {
    await shoot('splash');
    await see('Log in');
    const popup = await load<Popup>('src/trovik/core/overlays/onErrorHandler.ts');
    await popup.evaluate(({onErrorHandler}) => onErrorHandler({message2: 'The bank is closed today'}));
    await see('The bank is closed today');
    await shoot('popup');
    await press('Ok');
    await miss('The bank is closed today');
    await shoot('sign-in');
  },
  '',
);

walk(
  'tells that the host has closed its screen, and opens it again',
  async ({page, press, see, shoot}) => {
    await see('Enter Passcode');
    await page.evaluate(() => host.emit('hardwareBackPress'));
    await see('The host has closed its screen.');
    await shoot('closed by the host');
    await press('Open it again');
    await see('Enter Passcode');
  },
  '?root=tillora&screenName=vtm_ca_profile',
);

walkOnPhone('tells that the app is being built, and that this has failed', async ({page, errors, see}) => {
  // Must be in place before the reload. The request stays open until the first message has been
  // seen, and then fails.
  await page.route('**/index.bundle*', async route => {
    await see('The app is being built.');
    await route.fulfill({status: 500});
  });
  await page.reload();
  await see('Building the app has failed.');
  // splice(0) empties the list as it counts, so the expected error is no longer in it afterwards.
  expect(errors.splice(0)).toHaveLength(1);
});
