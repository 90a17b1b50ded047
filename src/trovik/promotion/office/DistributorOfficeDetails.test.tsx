import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer, forget} from '~sandbox/host/answers';
import {filledIn} from '~sandbox/roots/scenes/promotion';
import {openScreen} from '~sandbox/testing/openScreen';
import {appStatus, waitingOn} from '~sandbox/testing/promotion';
import {badGateway, inTurn} from '~sandbox/testing/replies';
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
  [['#', '', ''], 'Please enter valid address', {}],
  [['7', ' ', ''], 'Please enter valid landmark', {}],
  [['7', 'Mill', '42'], 'Please enter valid district', {}],
  [['7', 'Mill', 'Delhi'], CommonConst.FSE_DIST_SHOPNAME_ERROR, {saveFseOnbDetails: {}}],
])('refuses %j until something is typed', async (values, message, state) => {
  await open(undefined, state);
  await proceedWith(...values);
  expect(screen.getByText(message)).toBeVisible();
  expect(appStatus().route).toBe('DistributorOfficeDetails');
  await type('Landmark', 'Old mill');
  expect(screen.queryByText(message)).toBeNull();
});

test.each<[Replies | undefined, object | null]>([
  [undefined, newDelhi],
  [{[CIRCLE]: refuse('Not known')}, null],
])("the summary gets this office's city and state, or none: %j", async (replies, saveFseCircleDetails) => {
  await open(replies);
  if (replies) await press('Ok');
  await proceedWith('7/B, #Janpath', 'Mill', 'Delhi');
  expect(appStatus()).toEqual(waitingOn('FseSummary', 'PRM_FSE'));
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
    expect(appStatus()).toEqual(waitingOn('DistributorOfficeDetails', 'PRM_FSE'));
    screen.getByText('New Delhi');
    await press('Proceed');
    await rest(1500);
    expect(appStatus()).toEqual(waitingOn('FseSummary', 'PRM_FSE'));
    expect(store.getState().saveFseCircleDetails).toEqual(newDelhi);
  },
);

test('an invalid pin code returns to the home, as a promoter', async () => {
  await open({[CIRCLE]: refuse('Invalid Pincode!!', {code: '20001'})});
  await press('OK');
  await settle();
  expect(appStatus()).toEqual(waitingOn('Dashboard', 'PRM'));
});
