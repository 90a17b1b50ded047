import {act} from '@testing-library/react-native';
import {closeFrame} from '@/trovik/core/frameLife';
import {loaderFor} from '@/trovik/core/overlays/loaderFor';
import {PROMOTERS} from '~sandbox/bank/numbers';
import {ok} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {apptype} from '~sandbox/testing/promotion';
import {sentTo} from '~sandbox/testing/requests';
import {inFront, isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressTwice, settle, touch} from '~sandbox/testing/user';

jest.useFakeTimers();

test.each([
  ['accepted', PROMOTERS.becomingFse, 'You are a distributor now. Please sign up again.', 'login'],
  [
    'refused',
    PROMOTERS.refusedAsDistributor,
    'You are not eligible for retailer onboarding rights.',
    'Dashboard',
  ],
])('an agent who is %s asks once, and is told so', async (_, mobileNo, popup, route) => {
  const bank = await openScreen('Dashboard', {mobileNo});
  await press('Upgrade to Distributor');
  await pressTwice('Yes');
  await settle();
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'Dashboard', apptype: 'PRM', popup});
  await press('Ok');
  await settle();
  expect(shownRoute()).toBe(route);
  expect(sentTo(bank, '/distUpgrade')).toHaveLength(1);
});

test('a reply that comes after the host has closed the app leaves the loader of later work on', async () => {
  const bank = await openScreen('Dashboard', {replies: {'/distUpgrade': {...ok(), delay: 5000}}});
  await press('Upgrade to Distributor');
  await press('Yes');
  await settle();
  act(closeFrame);
  act(loaderFor().show);
  await pass(6000);
  expect(sentTo(bank, '/distUpgrade')).toHaveLength(1);
  expect(isLoaderOn()).toBe(true);
});

test('a second tap on the tile leaves the question open, even if "Yes" has come up there', async () => {
  const bank = await openScreen('Dashboard', {mobileNo: PROMOTERS.becomingFse});
  await touch('Upgrade to Distributor', 400);
  await pass(250);
  await touch('Yes', 400);
  await settle();
  expect(sentTo(bank, '/distUpgrade')).toEqual([]);
  await pass(300);
  await touch('Yes', 400);
  await pass(500);
  expect(sentTo(bank, '/distUpgrade')).toHaveLength(1);
});

test.each([
  ['No', 0],
  ['Yes', 1],
])('as a route, "%s" goes back', async (answer, sent) => {
  const bank = await openScreen('UpgradeDist');
  await press(answer);
  await settle();
  expect(shownRoute()).toBe('Dashboard');
  expect(sentTo(bank, '/distUpgrade')).toHaveLength(sent);
});
