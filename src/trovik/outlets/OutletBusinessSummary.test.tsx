/*
 * Tests the way to an outlet's business figures: first the search by mobile number, then the
 * screen with the figures. The search cases check messages, request headers and bodies, and the
 * figures that follow. The later cases open the figures screen directly with prepared params, and
 * check which outlet type is chosen at first, what a switch to the other type shows, and whose
 * name stands above the figures.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AppTrovik} from '@/trovik/AppTrovik';
import type {OutletTypeSummary} from '@/trovik/common/outlet/outletSummary';
import {initialState} from '@/trovik/core/state/state';
import {store} from '@/trovik/core/state/store';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {shownRoute} from '~sandbox/testing/shown';
import {pass, press, submit, type} from '~sandbox/testing/user';

const NUMBER = "Enter outlet's mobile number";

// The third number has ten characters and JavaScript would read it as 12345678 times 10, so
// neither a check of the length nor a conversion with Number would refuse it.
test.each([
  ['no number', '', 'Please enter the mobile number'],
  ['half a number', '12345', 'Please enter a valid mobile number'],
  ['a number with a letter', '12345678e1', 'Please enter a valid mobile number'],
  ['a number without an outlet', OUTLETS.none, 'No outlet is registered with this number'],
])('finds no figures for %s', async (_, number, message) => {
  await openScreen('fetchoutletsummary');
  await type(NUMBER, number);
  await press('Search');
  await screen.findByText(message);
});

test.each([
  ['a press on the button', () => press('Search')],
  ["the keyboard's key", () => submit(NUMBER)],
])('%s finds the figures of an outlet', async (_, search) => {
  const {requests} = await openScreen('fetchoutletsummary');
  await type(NUMBER, OUTLETS.distributor);
  await search();
  await screen.findByText('Gupta Sweets');
  // The header carries the agent's own number; the number of the outlet goes into the body of the
  // second request.
  expect(requests[0].headers.jwt_payload).toBe(JSON.stringify({mobileno: AGENTS.teamLead}));
  expect(requests[1].body).toMatchObject({outletNo: OUTLETS.distributor, isOutletDetails: true});
  // Growth fits its neighbours: 48k is 12k below 60k, a fifth of it, hence -20%.
  screen.getByLabelText(/^Cash withdrawal .*, M-2 90k, M-1 1.2L, LMTD 60k, MTD 48k, Growth -20%$/);
  // The month so far is red if it is below the same days of the last month, and green if it is above.
  expect(screen.getByText('48k')).toHaveStyle({color: '#ED1C24'});
  expect(screen.getByText('2.4Cr')).toHaveStyle({color: '#1BC167'});
});

test('figures that are found after the host has closed the app open nothing in the next opening', async () => {
  // The delay of 200 is shorter than the 300 that pass below, so the reply falls due after the app
  // has been unmounted and rendered again.
  await openScreen('fetchoutletsummary', {replies: {'/fetch-outlet-summary': {...ok({}), delay: 200}}});
  await type(NUMBER, OUTLETS.distributor);
  await press('Search');
  screen.unmount();
  render(<AppTrovik />);
  await pass(300);
  expect(shownRoute()).toBe('Dashboard');
});

/**
 * Puts another outlet into the state beforehand, so that a test can tell whether its name leaks
 * onto this screen or is replaced.
 */
const open = (summaries: OutletTypeSummary[] | undefined, replies?: Replies) =>
  openScreen('outletbusinesssummary', {
    params: {
      memberDetails: {data: {Mobile_No: OUTLETS.retailer}},
      OutletBusinessDetails: {data: {outletSummaryOutletDetailDataList: summaries}},
    },
    replies,
    state: {outletSection: {...initialState.outletSection, outletDetails: {outletName: 'Former outlet'}}},
  });

const filled = (outletType: string) => ({
  outletType,
  outletSummaryCategoryList: [{baseKpiCategoryName: `Figures of ${outletType}`}],
});
/**
 * An outlet type without categories, which has a message to show instead.
 */
const none = (outletType: string) => ({outletType, message: `Nothing for ${outletType}`});

// After the summaries come the type chosen at first, the text seen then, and the text seen after a
// switch to Merchant. With both types filled the retailer is chosen although the merchant stands
// first in the list; with one filled, that one is chosen.
test.each([
  ['both', [filled('MER'), filled('RET')], 'Retailer', 'Figures of RET', 'Figures of MER'],
  ['the merchant only', [none('RET'), filled('MER')], 'Merchant', 'Figures of MER', 'Figures of MER'],
  ['the retailer only', [filled('RET'), none('MER')], 'Retailer', 'Figures of RET', 'Nothing for MER'],
])('has figures for %s', async (_, summaries, chosen, seen, seenForMerchant) => {
  await open(summaries);
  await screen.findByText(seen);
  const choice = screen.getByRole('combobox');
  expect(choice).toHaveAccessibilityValue({text: chosen});
  fireEvent.press(choice);
  fireEvent.press(screen.getByRole('radio', {name: 'Merchant'}));
  await screen.findByText(seenForMerchant, {exact: false});
});

// With no summaries the type stays unset, and the field shows its label in place of a value.
test('without any figures no outlet type is chosen', async () => {
  await open(undefined);
  expect(await screen.findByRole('combobox')).toHaveTextContent('Outlet Type');
});

test("never shows another outlet's name above the figures", async () => {
  await open([filled('RET')], {'/details/promoter/searchOutlet': refuse('Not now')});
  await screen.findByText('Not now');
  // The search was refused, so there is no name to show for this outlet. The former one stays in
  // the state but must not be drawn.
  expect(screen.queryByText('Former outlet')).toBeNull();
  expect(store.getState().outletSection.outletDetails.outletName).toBe('Former outlet');
});

test('keeps the outlet for the screens that follow', async () => {
  await open([filled('RET')], {
    '/details/promoter/searchOutlet': ok({outletDetails: [{outletName: 'This one'}]}),
  });
  await screen.findByText('This one');
  // Waits for the state, so the test doesn't depend on it being written before the name is drawn.
  await waitFor(() => expect(store.getState().outletSection.outletDetails.outletName).toBe('This one'));
});
