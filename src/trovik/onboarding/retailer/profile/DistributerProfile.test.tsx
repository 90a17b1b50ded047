import {screen} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {dispatch} from '@/trovik/core/state/store';
import {RETAILERS} from '~sandbox/bank/numbers';
import {ok, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {marked} from '~sandbox/testing/drawn';
import {openRetailerStep, submit} from '~sandbox/testing/openRetailerStep';
import {inTurn} from '~sandbox/testing/replies';
import {inFront, popup} from '~sandbox/testing/shown';
import {pass, press, pressBack, pressEach} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'DistributerProfile';
const RETAILER = RETAILERS.atProfile;

test.each([
  ['a virtual ID', 'XXXXXXXXXXXX1234', {aadharNum: '9999410570581234'}],
  ['a saved Aadhaar number', 'XXXXXXXX7058', {prevStepDataRetOnboarding: {aadharNumber: '999941057058'}}],
])('%s is shown as %s', async (_, shown, state) => {
  await openRetailerStep(ROUTE, RETAILER, {state});
  screen.getByText(shown);
});

test('asks for each choice and marks the lists without one, saves them and opens the shop step', async () => {
  const sent = await openRetailerStep(ROUTE, RETAILER);
  const missing = ['Language', 'Nature of business', 'Tenure of the shop'];
  expect(marked(missing)).toEqual([]);
  for (const [told, field, entry] of [
    ['Please select language', 'Language', 'Hindi'],
    ['Please select nature of bussiness', 'Nature of business', 'Pharmacy'],
    ['Please select shop tenure', 'Tenure of the shop', 'Less than 1 year'],
  ]) {
    await press('Proceed');
    expect({...inFront(), marked: marked(missing)}).toEqual({
      route: ROUTE,
      popup: told,
      marked: missing,
    });
    await pressEach('Ok', field, entry);
    missing.shift();
  }
  await submit();
  expect(inFront()).toEqual({route: 'RetShopDetails'});
  expect(sent('/customer-1/business-profile').map(({body}) => body.data)).toEqual([
    {
      languageId: '2',
      language: 'Hindi',
      natureOfBusinessId: '3',
      natureOfBusiness: 'Pharmacy',
      tentureId: '1',
      tentureOfBusiness: 'Less than 1 year',
      netWorth: '5cr',
    },
  ]);
});

test('a save that still waits when the step is closed tells the next retailer nothing', async () => {
  await openRetailerStep(ROUTE, RETAILER);
  await pressEach(
    'Language',
    'Hindi',
    'Nature of business',
    'Pharmacy',
    'Tenure of the shop',
    '1 to 5 years',
  );
  answer('device.position', () => sleep(5000).then(() => ({latitude: 28.6, longitude: 77.2})));
  await submit();
  screen.unmount();
  // The next retailer has no id yet.
  dispatch.saveCustomerId('');
  await pass(10_000);
  expect(popup()).toBeUndefined();
});

test.each([
  [ROUTE, RETAILER, '/getStaticData'],
  ['DistributerProfileSummary', RETAILERS.atSummary, '/api/v4/customers/appId/{appId}'],
  ['DistributerProfileSummary', RETAILERS.atSummary, '/getStaticData'],
  ['PanGstRetailerDetails', RETAILERS.atIncome, '/getStaticData'],
] as const)('"Proceed" on %s asks again for what it needs', async (route, mobileNo, path) => {
  const sent = await openRetailerStep(route, mobileNo, {replies: {[path]: refuse('No.')}});
  const reads = sent().length;
  await press('Ok');
  await submit();
  expect({...inFront(), requests: sent().length}).toEqual({route, popup: 'No.', requests: reads + 1});
});

test.each([
  [ROUTE, RETAILER],
  ['DistributerProfileSummary', RETAILERS.atSummary],
  ['PanGstRetailerDetails', RETAILERS.atIncome],
] as const)(
  'back from the dashboard, %s asks again for what has not arrived, and only for that',
  async (route, mobileNo) => {
    const lists = ok({incomeSlab: [{}], language: [{}], natureOfBusiness: [{}], tentureOfBusiness: [{}]});
    const sent = await openRetailerStep(route, mobileNo, {
      replies: {'/getStaticData': inTurn(refuse('No.'), lists)},
    });
    const profileReads = sent(`${mobileNo}-1`).length;
    await press('Ok');
    for (const _ of [1, 2]) {
      await pressBack();
      await submit('Resume Application', 200);
    }
    expect({
      ...inFront(),
      listReads: sent('/getStaticData').length,
      profileReads: sent(`${mobileNo}-1`).length,
    }).toEqual({route, listReads: 2, profileReads});
  },
);
