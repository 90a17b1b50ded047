import {act, screen} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {endSession, fetchNativeHeaders} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {PROMOTERS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer, silence} from '~sandbox/host/answers';
import {openScreen} from '~sandbox/testing/openScreen';
import {apptype} from '~sandbox/testing/promotion';
import {sentTo} from '~sandbox/testing/requests';
import {inFront, isLoaderOn, popup} from '~sandbox/testing/shown';
import {pass, press, pressTwice, rest, touch, touchLoader} from '~sandbox/testing/user';

jest.useFakeTimers();

const PROMOTER = PROMOTERS.becomingFse;
const UNDECIDED = PROMOTERS.undecided;
const APPLY = '/fseUpgradation';
const unreachable = MessageConst.SERVER_CONNECTION_FAILURE;

async function openWarning(mobileNo: string, replies?: Replies) {
  const bank = await openScreen('Dashboard', {mobileNo, replies});
  await press('FSE Registration');
  await rest(300);
  return bank;
}

test('"Yes" opens one application with the pin code of the position, and then the profile', async () => {
  const bank = await openWarning(PROMOTER);
  const {contentid} = fetchNativeHeaders() ?? {};
  await pressTwice('Yes');
  await pass(500);
  expect(inFront()).toEqual({route: 'Dashboard', isLoading: true});
  await rest(2000);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseProfileDetails', apptype: 'PRM_FSE'});
  expect(sentTo(bank, APPLY)).toMatchObject([
    {
      body: {pincode: '110001'},
      headers: {
        apptype: 'PRM_FSE',
        customerhandlenumber: PROMOTER,
        authorization: `Basic ${btoa('sandbox-fse:sandbox')}`,
      },
    },
  ]);
  const [ofHome, ...ofPoll] = sentTo(bank, '/state/phone').map(({headers}) => headers.contentid);
  expect(ofHome).toBe(contentid);
  expect(new Set(ofPoll).size).toBe(2);
});

test.each<[string, string, Replies | undefined, string]>([
  ['a duplicate', PROMOTERS.duplicate, undefined, 'An FSE is already registered with this Aadhaar number.'],
  ['no application', PROMOTERS.withoutApplication, undefined, 'Application not found'],
  ['no decision', UNDECIDED, undefined, unreachable],
  ['a refusal', PROMOTER, {[APPLY]: refuse('Not today')}, 'Not today'],
  [
    'a business message',
    PROMOTER,
    {[APPLY]: {body: {meta: {status: '0', code: 7000, description: 'Not yet'}}}},
    'Not yet',
  ],
  [
    'a success with another status than 200',
    PROMOTER,
    {[APPLY]: {...ok({appId: '1'}), status: 201}},
    unreachable,
  ],
  ['a reply without an id', PROMOTER, {[APPLY]: ok()}, MessageConst.API_TECHNICAL_ERROR],
  [
    'a read that fails',
    PROMOTER,
    {'/state/phone': (_, {requests}) => (requests.length > 1 ? refuse('No state') : ok({appState: '7006'}))},
    'No state',
  ],
])('after %s the home is shown, to a promoter as before', async (_, mobileNo, replies, popup) => {
  await openWarning(mobileNo, replies);
  await press('Yes');
  await pass(40_000);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'Dashboard', apptype: 'PRM', popup});
});

test.each([
  ['taps that began on the loader open no application', 400, 0],
  ['a tap half a second later opens one', 500, 1],
])(
  'while the position is being found, the loader covers the question: %s',
  async (_, pause, applications) => {
    const bank = await openScreen('Dashboard', {mobileNo: PROMOTER});
    answer('device.position', () => sleep(1000).then(() => ({latitude: 28.6139, longitude: 77.209})));
    await press('FSE Registration');
    await rest(900);
    touchLoader(400);
    await rest(pause);
    expect(isLoaderOn()).toBe(false);
    await touch('Yes', 400);
    await rest();
    expect(sentTo(bank, APPLY)).toHaveLength(applications);
  },
);

test.each([
  ['the state of the registration', '/state/phone', ['FSE Registration']],
  ['a new application', APPLY, ['FSE Registration', 'Yes']],
])(
  'after a popup of other work, no customer can be served before the reply about %s',
  async (_, path, presses) => {
    await openScreen('Dashboard', {mobileNo: PROMOTER, replies: {[path]: {...ok(), delay: 5000}}});
    for (const name of presses) {
      await press(name);
      await rest(300);
    }
    act(() => onErrorHandler({message2: 'Other work has failed'}));
    await press('Ok');
    expect(isLoaderOn()).toBe(true);
  },
);

test('away from the office, a popup of its own says so', async () => {
  await openWarning(PROMOTERS.awayFromOffice);
  await press('Yes');
  expect(await screen.findByText(CommonConst.FSE_LOCATION_FAILURE_MSG)).toBeVisible();
  await press('OK');
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'Dashboard', apptype: 'PRM'});
});

test('the application is opened even if the host tells neither address nor device', async () => {
  silence('GeoLocation.getAddress');
  const bank = await openWarning(PROMOTER);
  silence('GeoLocation.getDeviceInfo');
  await press('Yes');
  await rest(2000);
  expect(sentTo(bank, APPLY)).toMatchObject([{body: {pincode: ''}}]);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'FseProfileDetails', apptype: 'PRM_FSE'});
});

test.each(['kestrova.getPromoterKeys', 'kestrova.gcmEncrypt'])(
  'without %s nothing is sent',
  async operation => {
    const bank = await openWarning(PROMOTER);
    silence(operation);
    await press('Yes');
    await pass(11_000);
    expect(sentTo(bank, APPLY)).toEqual([]);
    expect({...inFront(), apptype: apptype()}).toEqual({
      route: 'Dashboard',
      apptype: 'PRM',
      popup: MessageConst.API_TECHNICAL_ERROR,
    });
  },
);

test.each([
  ['a logout', () => act(endSession)],
  ['the closing of the app', () => screen.unmount()],
])('%s ends the reads, and nothing of the application is left', async (_, close) => {
  const bank = await openWarning(UNDECIDED);
  await press('Yes');
  await pass(2500);
  close();
  const asked = sentTo(bank, '/state/phone').length;
  await pass(40_000);
  expect(sentTo(bank, '/state/phone')).toHaveLength(asked);
  expect(store.getState()).toMatchObject({toggleLoader: false, fseAppId: '', saveFseAadhar: ''});
  expect(popup()).toBeUndefined();
  expect(fetchNativeHeaders()?.apptype).toBe('PRM');
});
