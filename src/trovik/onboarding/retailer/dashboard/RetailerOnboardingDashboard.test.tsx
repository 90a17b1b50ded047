import {screen} from '@testing-library/react-native';
import {getJwtToken} from '@/trovik/core/session';
import {RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {openRetailerStep, submit} from '~sandbox/testing/openRetailerStep';
import {badGateway, inTurn} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {press, pressBack} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'RetailerOnboardingDashboard';
const SUMMARY = '/application/summary';
const AT_SHOP = RETAILERS.atShop;

test.each([
  ['Shop Details', 'automated', 'RetShopDetails', undefined],
  ['Shop Details', 'manual', 'OldShopDetails', undefined],
  ['Retailer Income', 'automated', ROUTE, 'This step cannot be edited now'],
  ['Retailer AUA', 'automated', ROUTE, undefined],
])('"%s", where the photo check is %s, ends on %s', async (row, check, route, told) => {
  const isShopPhotoAutomationEnable = check === 'automated';
  await openRetailerStep(ROUTE, AT_SHOP, {state: {isShopPhotoAutomationEnable}});
  await submit(row, 100);
  expect(inFront()).toEqual({route, popup: told});
});

test('"Resume Application" reads a lost summary again, then opens every open step; the token stays', async () => {
  const due = (name: string) => ({name, status: 'TODO'});
  const summaryData = {
    distributorMapping: due('Distributor Mapping'),
    retailerProfile: due('Retailer Profile'),
    retailerAUA: due('Retailer AUA'),
  };
  const sent = await openRetailerStep(ROUTE, AT_SHOP, {
    replies: {[SUMMARY]: inTurn(refuse('No.'), ok({summaryData}), badGateway, ok({summaryData}))},
  });
  const token = getJwtToken();
  await press('Ok');
  screen.getByText('No Data Found');
  await submit('Resume Application', 100);
  expect(screen.queryByText('No Data Found')).toBeNull();
  await submit('Resume Application', 100);
  expect({...inFront(), token: getJwtToken()}).toEqual({route: 'RetailerAuthentication', token});
  await pressBack();
  await press('Ok');
  await submit('Resume Application', 100);
  expect({...inFront(), reads: sent(SUMMARY).length}).toEqual({route: ROUTE, reads: 4});
});

test.each<[string, string, string, number, Replies?, string?]>([
  ['No', 'never sent', ROUTE, 0],
  ['Yes', 'accepted', 'sendotp', 1],
  ['Yes', 'refused', ROUTE, 1, {'/application/cancel': refuse('Too late.')}, 'Too late.'],
])('"%s" to the cancellation, which is %s, ends on %s', async (...row) => {
  const [button, , route, cancellations, replies, told] = row;
  const sent = await openRetailerStep(ROUTE, AT_SHOP, {replies});
  await press('Cancel Application');
  await submit(button, 100);
  expect({...inFront(), cancellations: sent('/application/cancel').length}).toEqual({
    route,
    popup: told,
    cancellations,
  });
});
