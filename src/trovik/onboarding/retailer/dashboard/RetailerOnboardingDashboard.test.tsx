import {screen} from '@testing-library/react-native';
import {getJwtToken} from '@/trovik/core/session';
import {RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {openRetailerStep, routeAndPopup, submit} from '~sandbox/testing/openRetailerStep';
import {inTurn} from '~sandbox/testing/replies';
import {press, pressBack, settle} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'RetailerOnboardingDashboard';
const SUMMARY = '/application/summary';
const AT_SHOP = RETAILERS.atShop;

test.each([
  ['Shop Details', true, 'RetShopDetails', undefined],
  ['Shop Details', false, 'OldShopDetails', undefined],
  ['Retailer Income', true, ROUTE, 'This step cannot be edited now'],
  ['Retailer AUA', true, ROUTE, undefined],
])('"%s" (automation: %s) ends on %s', async (row, isShopPhotoAutomationEnable, route, told) => {
  await openRetailerStep(ROUTE, AT_SHOP, {state: {isShopPhotoAutomationEnable}});
  await submit(row, 100);
  expect(routeAndPopup()).toEqual([route, told]);
});

test('"Resume Application" reads a lost summary again, then opens every open step; the token stays', async () => {
  const due = (name: string) => ({name, status: 'TODO'});
  const summaryData = {
    distributorMapping: due('Distributor Mapping'),
    retailerProfile: due('Retailer Profile'),
    retailerAUA: due('Retailer AUA'),
  };
  const sent = await openRetailerStep(ROUTE, AT_SHOP, {
    replies: {[SUMMARY]: inTurn(refuse('No.'), ok({summaryData}))},
  });
  const token = getJwtToken();
  await press('Ok');
  screen.getByText('No Data Found');
  await submit('Resume Application', 100);
  expect(screen.queryByText('No Data Found')).toBeNull();
  await submit('Resume Application', 100);
  expect([...routeAndPopup(), getJwtToken()]).toEqual(['RetailerAuthentication', undefined, token]);
  await pressBack();
  await settle();
  expect([routeAndPopup()[0], sent(SUMMARY).length]).toEqual([ROUTE, 3]);
});

test.each<[string, Replies, string, number]>([
  ['No', {}, ROUTE, 0],
  ['Yes', {}, 'sendotp', 1],
  ['Yes', {'/application/cancel': refuse('No.')}, ROUTE, 1],
])('"%s" to the cancellation, with %j, ends on %s', async (button, replies, route, cancellations) => {
  const sent = await openRetailerStep(ROUTE, AT_SHOP, {replies});
  await press('Cancel Application');
  await submit(button, 100);
  expect([routeAndPopup()[0], sent('/application/cancel').length]).toEqual([route, cancellations]);
});
