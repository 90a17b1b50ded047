import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer, forget} from '~sandbox/host/answers';
import {filledIn} from '~sandbox/roots/scenes/promotion';
import {openScreen} from '~sandbox/testing/openScreen';
import {apptype} from '~sandbox/testing/promotion';
import {badGateway, inTurn} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {press, rest, settle, type} from '~sandbox/testing/user';
import {enterRegistration} from '../application';

jest.useFakeTimers();

const CIRCLE = '/pincodes/{pin}';
const newDelhi = {city: 'New Delhi', state: 'Delhi'};
const formerRegistration = {...filledIn.state, saveFseCircleDetails: {city: 'Pune', state: 'Maharashtra'}};

async function open(replies?: Replies, own?: object) {
  const state = {...formerRegistration, ...own};
  await openScreen('DistributorOfficeDetails', {...filledIn, state, replies, prepare: enterRegistration});
  await settle();
}

async function proceedWith(...values: string[]) {
  for (const [at, field] of ['Office address', 'Landmark', 'District'].entries())
    await type(field, values[at]);
  await press('Proceed');
  await rest(1500);
}

test.each([
  ['an address without letters and digits', ['#', '', ''], 'Please enter valid address', {}],
  ['an empty landmark', ['7', ' ', ''], 'Please enter valid landmark', {}],
  ['a district of digits', ['7', 'Mill', '42'], 'Please enter valid district', {}],
  [
    'an office without a name',
    ['7', 'Mill', 'Delhi'],
    CommonConst.FSE_DIST_SHOPNAME_ERROR,
    {saveFseOnbDetails: {}},
  ],
])('refuses %s until something is typed', async (_, values, message, state) => {
  await open(undefined, state);
  await proceedWith(...values);
  expect(screen.getByText(message)).toBeVisible();
  expect(shownRoute()).toBe('DistributorOfficeDetails');
  await type('Landmark', 'Old mill');
  expect(screen.queryByText(message)).toBeNull();
});

test.each<[string, Replies | undefined, object | null]>([
  ["this office's city and state", undefined, newDelhi],
  ['neither, if its PIN code is refused', {[CIRCLE]: refuse('Not known')}, null],
])('the summary gets %s', async (_, replies, saveFseCircleDetails) => {
  await open(replies);
  if (replies) await press('Ok');
  await proceedWith('7/B, #Janpath', 'Mill', 'Delhi');
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseSummary', apptype: 'PRM_FSE'});
  expect(store.getState()).toMatchObject({saveFseCircleDetails, distributorOfficeAddress: '7/B, Janpath'});
});

test.each([
  ['look-up', {[CIRCLE]: inTurn(badGateway, ok(newDelhi))}, {latitude: 28.6139, longitude: 77.209}],
  ['position', {}, {latitude: 1, longitude: 1}],
])(
  '"Proceed" repeats a %s that failed, and shows the result before it opens the summary',
  async (_, replies, position) => {
    answer('device.position', position);
    await open(replies);
    await press('Ok');
    forget();
    await proceedWith('7', 'Mill', 'Delhi');
    expect({...inFront(), apptype: apptype()}).toEqual({
      route: 'DistributorOfficeDetails',
      apptype: 'PRM_FSE',
    });
    screen.getByText('New Delhi');
    await press('Proceed');
    await rest(1500);
    expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseSummary', apptype: 'PRM_FSE'});
    expect(store.getState().saveFseCircleDetails).toEqual(newDelhi);
  },
);

test('"Proceed" behind the popup of an expired session repeats no look-up', async () => {
  const lookUp = jest.fn(() => refuse('Over', {status: '001'}));
  await open({[CIRCLE]: lookUp});
  await proceedWith('7', 'Mill', 'Delhi');
  expect(lookUp).toHaveBeenCalledTimes(1);
});

test('an invalid pin code returns to the home, as a promoter', async () => {
  await open({[CIRCLE]: refuse('Invalid Pincode!!', {code: '20001'})});
  await press('OK');
  await settle();
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'Dashboard', apptype: 'PRM'});
});
