import {screen} from '@testing-library/react-native';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, forget} from '~sandbox/host/answers';
import {filledIn} from '~sandbox/roots/scenes/promotion';
import {openScreen} from '~sandbox/testing/openScreen';
import {apptype} from '~sandbox/testing/promotion';
import {badGateway, inTurn, lost} from '~sandbox/testing/replies';
import {sentTo} from '~sandbox/testing/requests';
import {inFront, isLoaderOn} from '~sandbox/testing/shown';
import {pass, press, pressTwice, rest, settle} from '~sandbox/testing/user';

jest.useFakeTimers();

const CREATE = '/fse/customer/create';

async function openReview(replies?: Replies) {
  const bank = await openScreen('FseSummary', {...filledIn, replies});
  await settle();
  await press('Proceed');
  await rest(1100);
  return bank;
}

test('one customer is created, even while another request runs, and the authentication opens', async () => {
  const bank = await openReview({'/slow': {...ok(), delay: 3000}});
  await press('Take Me Back');
  await press('Proceed');
  await rest(1100);
  void initiateAPICall({url: 'https://services.example/slow', payload: {}});
  await pressTwice('I Have Reviewed');
  await rest(5000);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseAuthentication', apptype: 'PRM_FSE'});
  const [{headers, body}, ...more] = sentTo(bank, CREATE);
  expect(more).toEqual([]);
  expect(headers).toMatchObject({apptype: 'PRM_FSE', latitude: expect.stringMatching(/^\d+\.\d{6}$/)});
  expect(body).toEqual({
    appId: 'FSE-2041',
    mobileNumber: filledIn.mobileNo,
    careOf: 'Suresh Verma',
    languageId: '002',
    communicationAddressLine1: 'Shop 7, Janpath Market',
    communicationAddressLine2: '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India',
    landmark: 'Post office',
    district: 'Central Delhi',
    pincode: '110001',
    city: 'New Delhi',
    state: 'Delhi',
  });
});

const ADDRESS = 'GeoLocation.getAddress';
const inFiveSeconds = () => new Promise(resolve => setTimeout(resolve, 5000, {pin: '400001'}));

test.each([
  ['comes late', inFiveSeconds, 5, '400001'],
  ['never comes', () => new Promise(() => undefined), 10, ''],
])('what was reviewed is sent, even if the address %s', async (_, host, seconds, pincode) => {
  const bank = await openScreen('FseSummary', {...filledIn, prepare: () => answer(ADDRESS, host)});
  await rest(seconds * 1000 - 500);
  expect(isLoaderOn()).toBe(true);
  await rest();
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseSummary', apptype: 'PRM_FSE'});
  if (pincode) screen.getByText(pincode);
  await press('Proceed');
  await rest(1100);
  await press('I Have Reviewed');
  await rest();
  expect(sentTo(bank, CREATE)).toMatchObject([{body: {pincode}}]);
});

test('without a position "Proceed" looks for it again, and the review opens only once it is shown', async () => {
  const abroad = {latitude: 1, longitude: 1};
  await openScreen('FseSummary', {...filledIn, prepare: () => answer('device.position', abroad)});
  await settle();
  for (const _ of [1, 2]) {
    expect({...inFront(), apptype: apptype()}).toEqual({
      route: 'FseSummary',
      apptype: 'PRM_FSE',
      popup: MessageConst.INVALID_LOCATION,
    });
    await press('Ok');
    await press('Proceed');
    await rest(1100);
  }
  forget();
  await press('Ok');
  await press('Proceed');
  await rest(1100);
  screen.getByText('110001');
  expect(screen.queryByText('I Have Reviewed')).toBeNull();
});

const STATE = '/state/phone';
const created = ok({appState: '7006.5'});

/** The last two columns: the requests of the first press, and those of the second. */
test.each<[string, Replies, popup: string, first: string[], second: string[]]>([
  [
    'a refused creation',
    {[CREATE]: inTurn(refuse('No customer'), ok())},
    'No customer',
    [CREATE],
    [CREATE, STATE],
  ],
  [
    'a creation without an answer',
    {[CREATE]: badGateway},
    MessageConst.API_TECHNICAL_ERROR,
    [CREATE],
    [STATE],
  ],
  [
    'a creation that the bank never saw',
    {[CREATE]: inTurn(lost, ok()), [STATE]: inTurn(ok({appState: '7006'}), created)},
    'Network request failed',
    [CREATE],
    [STATE, CREATE, STATE],
  ],
  ['a refused read', {[STATE]: inTurn(refuse('No state'), created)}, 'No state', [CREATE, STATE], [STATE]],
  [
    'no decision',
    {[STATE]: inTurn(...Array<Reply>(21).fill(ok({appState: '7006'})), created)},
    MessageConst.SERVER_CONNECTION_FAILURE,
    [CREATE, ...Array<string>(20).fill(STATE)],
    [STATE, CREATE, STATE],
  ],
])('after %s the summary stays, and a retry creates no second customer', async (...row) => {
  const [, replies, popup, first, second] = row;
  const bank = await openReview({[STATE]: created, ...replies});
  const asked = () => bank.requests.map(({path}) => [CREATE, STATE].find(end => path.endsWith(end)));
  bank.requests.length = 0;
  await press('I Have Reviewed');
  await pass(40_000);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseSummary', apptype: 'PRM_FSE', popup});
  expect(asked()).toEqual(first);
  bank.requests.length = 0;
  await press('Ok');
  await press('Proceed');
  await press('I Have Reviewed');
  await rest(3000);
  expect(asked()).toEqual(second);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseAuthentication', apptype: 'PRM_FSE'});
});
