import type {NavigationState, PartialState} from '@react-navigation/native';
import {act, screen} from '@testing-library/react-native';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import type {Route} from '@/trovik/core/navigation/routeTypes';
import {dispatch} from '@/trovik/core/state/store';
import {answer, forget} from '~sandbox/host/answers';
import {callsOf} from '~sandbox/testing/hostCalls';
import {openScreen} from '~sandbox/testing/openScreen';
import {pressBack, pressTwice, settle} from '~sandbox/testing/user';
import {appRoutes, tabRoutes} from './routes';

const Blank = () => null;

// The real navigators, with empty screens.
for (const routes of [appRoutes, ...Object.values(tabRoutes)] as Record<string, Route>[]) {
  for (const route of Object.values(routes)) route.screen = () => Blank;
}

/** Opens routes without parameters, or tabs. A tab closes its old screens a little later. */
async function open(...names: string[]) {
  for (const name of names) {
    act(() => navigationRef.navigate(name, undefined, {pop: true}));
    await settle();
  }
}

type State = NavigationState | PartialState<NavigationState>;

/** The routes of the stack that is shown, beginning with the first. */
function shownStack(state: State | undefined = navigationRef.getRootState()): string[] {
  const shown = state?.routes[state.index ?? 0];
  return shown?.state ? shownStack(shown.state) : (state?.routes.map(({name}) => name) ?? []);
}

test.each<[where: string, names: string[], stack: string[]]>([
  ['in a tab that is not there yet', ['MyOutletsDetails'], ['MyOutlets', 'MyOutletsDetails']],
  ['in the stack that is shown', ['MyOutlets', 'CheckIn'], ['MyOutlets', 'CheckIn']],
  ['in the Home tab from over the tabs', ['MyOutlets', 'Help', 'CheckIn'], ['Dashboard', 'CheckIn']],
  ['as the home, dropping what lies over it', ['Help', 'sendotp', 'Dashboard'], ['Dashboard']],
  ['as the instance that is open', ['sendotp', 'verify', 'sendotp'], ['appTabs', 'sendotp']],
  ['over the tabs', ['RetailerProfileDetails'], ['appTabs', 'RetailerProfileDetails']],
])('a name opens %s', async (_, names, stack) => {
  await openScreen('Dashboard');
  await open(...names);
  expect(shownStack()).toEqual(stack);
});

test.each<[route: string, stack: string[]]>([
  ['MerchantDetails', ['Dashboard', 'CheckIn']],
  ['MyActivity', ['Dashboard']],
  ['ListWithOutlets', ['MapWithOutlets']],
  ['POIDetails', ['appTabs', 'POIDetails']],
])("the phone's back key does on %s what the arrow does", async (route, stack) => {
  await openScreen('CheckIn');
  await open(route);
  await pressBack();
  expect(shownStack()).toEqual(stack);
});

test('each screen that is shown is counted once', async () => {
  await openScreen('Dashboard');
  await open('MyActivity');
  await pressBack();
  await open('Help');
  expect(callsOf('device.screenView')).toEqual([['MyActivity'], ['Dashboard'], ['Help']]);
});

test('a screen whose view could not be counted is counted when it is shown again', async () => {
  await openScreen('Dashboard');
  answer('device.screenView', () => Promise.reject(new Error('No analytics')));
  await open('Help');
  forget('device.screenView');
  await pressBack();
  await open('Help');
  expect(callsOf('device.screenView')).toEqual([['Help'], ['Help']]);
});

test("a header's arrow that is pressed twice leaves one screen", async () => {
  await openScreen('FseProfileDetails');
  await open('DistributorOfficeDetails');
  await pressTwice('Back');
  expect(shownStack()).toEqual(['appTabs', 'FseProfileDetails']);
});

test('a tab starts again each time it is chosen, but not after a screen that covered it', async () => {
  await openScreen('MyOutletsDetails');
  await open('Help');
  await pressBack();
  expect(shownStack()).toEqual(['MyOutlets', 'MyOutletsDetails']);
  await open('Dashboard', 'Outlets');
  expect(shownStack()).toEqual(['MyOutlets']);
});

test('the market view keeps its screens once it has been set up', async () => {
  await openScreen('Dashboard');
  await open('ListWithOutlets');
  await open('Dashboard', 'MerchantOutlets');
  expect(shownStack()).toEqual(['MapWithOutlets']);
  act(() => dispatch.saveMarketViewConfigPopup(false));
  await open('ListWithOutlets', 'Dashboard', 'MerchantOutlets');
  expect(shownStack()).toEqual(['MapWithOutlets', 'ListWithOutlets']);
});

test.each([
  [['Dashboard'], true],
  [['MerchantDetails'], false],
  [['MerchantDetails', 'outletbusinesssummary'], false],
  [['outletbusinesssummary'], true],
  [['MyActivity'], false],
  [['MyOutlets'], true],
])('the tabs are shown on %j: %s', async (names, shown) => {
  await openScreen('Dashboard');
  await open(...names);
  expect(screen.queryAllByRole('tab')).toHaveLength(shown ? 4 : 0);
});
