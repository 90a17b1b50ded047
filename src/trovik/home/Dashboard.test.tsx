/*
 * Opens screens of the app against replies from a sandbox bank and checks the visible text, the
 * store and the current route. The first tests feed `Dashboard` through its endpoints and follow
 * the data from the reply to the tiles, the menu and the switches. The later ones put a question
 * or a photo straight into the store, as other screens would, and answer it with the buttons of
 * the dialog. Each test opens its screen first, since dispatches and presses need a mounted app.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {actions} from '@/trovik/core/state/state';
import {dispatch, store} from '@/trovik/core/state/store';
import {DISTRIBUTORS, OUTLETS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {openDistributorStep} from '~sandbox/testing/openDistributorStep';
import {openScreen} from '~sandbox/testing/openScreen';
import {shownRoute} from '~sandbox/testing/shown';
import {pressTwice} from '~sandbox/testing/user';

/**
 * Every icon gets the same `iconId`, so the tests tell entries apart by title alone.
 * `displayOrder` is `unknown` so that a test can send a number or a text.
 */
const icon = (title: string, widgetType: string, displayOrder: unknown) => ({
  iconId: 'FASTAG',
  title,
  widgetType,
  displayOrder,
});
const icons = (trovikIconList: unknown): Replies => ({
  '/fetch/iconsByRole': ok({trovikRoleResponse: {trovikIconList}}),
});

// The orders 10, '9' and 1 must be compared as numbers: as text, '10' sorts before '9' and Third
// would precede Second. The `null` entry must not stop the others.
test("shows the user's features in the bank's order", async () => {
  await openScreen('Dashboard', {
    replies: icons([
      null,
      icon('Third', 'QUICK_ICON', 10),
      icon('Second', 'QUICK_ICON', '9'),
      icon('First', 'QUICK_ICON', 1),
      icon('Elsewhere', 'BANNER', 1),
      icon('Menu entry', 'HAMBURGER', 1),
    ]),
  });
  expect(screen.getByText('Hello, Asha Verma')).toBeVisible();
  // The pattern also matches "Elsewhere", so a BANNER entry drawn as a tile would make the list
  // too long.
  expect(screen.getAllByText(/First|Second|Third|Elsewhere/).map(({props}) => props.children)).toEqual([
    'First',
    'Second',
    'Third',
  ]);
  expect(store.getState().hamburgerRolesIcons).toMatchObject([{title: 'Menu entry'}]);
});

test('a tile without a title, or with a number for one, is drawn among the others', async () => {
  const titles = [undefined, 24, 'Next'];
  // `title` comes after the spread, so `undefined` replaces the empty title instead of being
  // overwritten by it.
  await openScreen('Dashboard', {
    replies: icons(titles.map((title, order) => ({...icon('', 'QUICK_ICON', order), title}))),
  });
  for (const title of ['24', 'Next']) expect(screen.getByText(title)).toBeVisible();
});

test('closes the visit of an earlier run, then loads the forms', async () => {
  const checkOuts: unknown[] = [];
  await openScreen('Dashboard', {
    replies: {
      ...icons([]),
      '/dashboard/checkinoutdetails': ok({inOrOut: 'LATEST_STATUS_CHECKIN', Mobile_No: OUTLETS.retailer}),
      '/dashboard/check-out': ({body}) => {
        checkOuts.push(body);
        return ok({});
      },
    },
  });
  // Comparing the whole array also proves that the check-out was sent exactly once, with the
  // number from `Mobile_No` as `outletNo`.
  expect(checkOuts).toEqual([{outletNo: OUTLETS.retailer, remarks: 'application kill'}]);
  expect(screen.getByText('Market feedback')).toBeVisible();
});

// The second switch counts only beside the first: sent alone as true, it still ends as false.
// Without the first, `isPanMandatoryRetOnb` is true.
test.each([
  ['both switches', {isPanMandatoryRetOnb: false, shop_photo_automation_enable: true}, [false, true]],
  ['only the first', {isPanMandatoryRetOnb: false}, [false, false]],
  ['only the second', {shop_photo_automation_enable: true}, [true, false]],
])('feature switches: the bank names %s', async (_, body, expected) => {
  await openScreen('Dashboard', {replies: {'/featurecontrol': {body}}});
  const {isPanMandatoryRetOnb, isShopPhotoAutomationEnable} = store.getState();
  expect([isPanMandatoryRetOnb, isShopPhotoAutomationEnable]).toEqual(expected);
});

test.each([
  ['works', ok({trovikRoleResponse: {trovikIconList: [icon('New', 'QUICK_ICON', 1)]}}), 'New'],
  ['fails', refuse('Closed for today'), 'Closed for today'],
  ['brings nothing', ok({}), 'Technical error, please try again later.'],
])('the sign of a refresh disappears after one that %s', async (_, reply, seen) => {
  // The reply is a function that reads `answer` at each call, so the first load gets an empty list
  // and the refresh gets the row's reply.
  let answer = ok({trovikRoleResponse: {trovikIconList: []}});
  await openScreen('Dashboard', {replies: {'/fetch/iconsByRole': () => answer}});
  answer = reply;
  // Read anew each time, because the props change with every render.
  const pulled = () => screen.UNSAFE_getByType(RefreshControl).props;
  await act(async () => {
    // The promise is kept and awaited only at the end, so that the state halfway through the
    // refresh can be checked.
    const refresh = pulled().onRefresh();
    await new Promise(resolve => setTimeout(resolve, 100));
    expect(pulled().refreshing).toBe(true);
    expect(screen.queryByText('Forms')).toBeNull();
    await refresh;
  });
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  expect(pulled().refreshing).toBe(false);
  expect(screen.getByText(seen)).toBeVisible();
});

describe('questions of the onboarding flows', () => {
  // `void` keeps the callback from returning anything, so `act` stays synchronous.
  const ask = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
  const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
  const shown = () => navigationRef.getCurrentRoute();

  test.each([
    ['No', 'RetailerRekycDashboard'],
    ['Yes', 'Dashboard'],
  ])('leave the application? %s', async (answer, route) => {
    await openScreen('RetailerRekycSendOtp');
    // With a second screen on top, "Yes" must go down to the home, not just one screen back.
    act(() => openRoute('RetailerRekycDashboard'));
    ask(actions.showWarningPopup(true));
    // Watches the double press: a second `popToTop` with nothing left to pop could be logged as an
    // error.
    const complaints = jest.spyOn(console, 'error');
    await pressTwice(answer);
    expect(shownRoute()).toBe(route);
    expect(screen.queryByText('Do you want to exit the application?')).toBeNull();
    expect(complaints).not.toHaveBeenCalled();
  });

  test.each([
    ['re-KYC', DISTRIBUTORS.inRekyc, 'distributorRekyc'],
    ['onboarding', DISTRIBUTORS.new, 'distributorOnb'],
  ])("discard a step of a distributor's %s", async (_, distributor, route) => {
    await openDistributorStep('distributorNomineeDetails', {distributor});
    ask(actions.showDistWarningPopup(true));
    press('Ok');
    expect(shownRoute()).toBe(route);
  });

  test('skip a failed step of the distributor', async () => {
    await openScreen('DocumentVerification');
    const dialog = {
      show: true,
      msg: 'Not saved',
      btn1: 'Skip',
      btn2: 'Try Again',
      screen: 'Congratulations',
    } as const;
    ask(actions.showDistError(dialog));
    press('Try Again');
    expect(shownRoute()).toBe('DocumentVerification');
    // "Try Again" has closed the dialog, so it must be put into the state again before "Skip".
    ask(actions.showDistError(dialog));
    press('Skip');
    expect(shown()).toMatchObject({
      name: 'Congratulations',
      params: {fromScreen: 'SettlementAccountDetails'},
    });
  });

  test('a photo is shown until it is closed, and never to the next user', async () => {
    await openScreen('DocumentVerification');
    ask(actions.showImagePreview('file:///photo.jpg'));
    press('Close');
    expect(screen.queryByLabelText('Photo')).toBeNull();
    ask(actions.showImagePreview('file:///photo.jpg'));
    // This time nobody presses "Close": the cleanup in `Prompts` has to empty the state.
    screen.unmount();
    expect(store.getState().imagePreview).toBe('');
  });
});

test.each(['ViewAttendance', 'FseAuthentication'] as const)(
  'the way back after a failure leads from %s to the home',
  async route => {
    await openScreen(route);
    act(() => dispatch.gotoDashboardScreen(true));
    expect(shownRoute()).toBe('Dashboard');
    // The flag must fall back to false, or a later true would be no change.
    expect(store.getState().gotoDashboardScreen).toBe(false);
  },
);
