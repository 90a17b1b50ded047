import {screen} from '@testing-library/react-native';
import {completeProfile, notRequested} from '~sandbox/bank/replies/billAgents';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls, silence} from '~sandbox/host/answers';
import {
  currentRoute,
  DEFAULT_TEXT,
  type Edition,
  hostCalls,
  openBills,
  requestsTo,
  sentTo,
} from '~sandbox/testing/bills';
import {isLoading} from '~sandbox/testing/openRoot';
import {pass, press, pressBack, pressTwice, settle, tap, touch} from '~sandbox/testing/user';
import type {AgentProfile} from './agentProfile';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

interface Bank {
  /** What differs from the complete profile of an agent who isn't registered. Null: the bank has no profile. */
  profile?: AgentProfile | null;
  status?: Reply;
  created?: Reply;
}

const open = (edition: Edition, {profile, status = notRequested, created}: Bank = {}) =>
  openBills(edition === 'retailer' ? 'retailer_app' : 'bbps_onboarding', {
    '/getProfile-msisdn': ok({profile: profile === null ? [] : [{...completeProfile, ...profile}]}),
    '/onboard/status': status,
    ...(created && {'/onboard/bbps': created}),
  });

const request = (onboardingStatus: string) => ({status: ok({onboardingStatus, message: 'Wait'})});

const LANDING = 'Electricity';

test.each<[Edition, string, string | RegExp, Bank]>([
  ['retailer', 'an empty agent id', LANDING, {profile: {npciAgentId: '', shop_name: null}}],
  ['retailer', 'no place of the shop', /Shop Location/, {profile: {shopLat: ' ', shopLang: null}}],
  ['retailer', 'a complete profile', 'BBPS Access Request', {profile: {onbDetails: null}}],
  ['retailer', 'a pending request', 'Wait', request('PENDING')],
  ['retailer', 'a delayed request', 'Request in Progress', request('PENDING_EXPIRED')],
  ['retailer', 'a failed request', 'Ok', request('FAILED')],
  ['retailer', 'a refused enquiry', 'Closed', {status: refuse('Closed')}],
  ['retailer', 'no profile', DEFAULT_TEXT, {profile: null}],
  ['merchant', 'an agent id', LANDING, {profile: {npciAgentId: 'A1'}}],
  [
    'merchant',
    'an agent id, but no trade',
    /shop category/,
    {profile: {npciAgentId: 'A1', merTradeVal5: ''}},
  ],
  ['merchant', 'a complete profile', 'submit', {}],
  ['merchant', 'an account opened by a finger', 'upgrade', {profile: {onbDetails: '{"aadhaarMode":"BIO"}'}}],
  ['merchant', 'an account opened in an unknown way', 'upgrade', {profile: {onbDetails: 'null'}}],
  ['merchant', 'an unreadable profile', DEFAULT_TEXT, {profile: {onbDetails: '{'}}],
  ['merchant', 'a failed request', 'remark: Wait', request('FAILED')],
  ['merchant', 'a request without a state', 'ok', {status: ok({}, {code: 'VTMHEP000'})}],
  ['merchant', 'no profile', DEFAULT_TEXT, {profile: null}],
])('a %s with %s sees %s', async (edition, _, shown, bank) => {
  await open(edition, bank);
  screen.getByText(shown);
  expect(isLoading()).toBe(false);
  if (screen.queryByRole('alert')) await tap('OK');
  await pressBack();
  expect(hostCalls('finishActivity')).toHaveLength(1);
});

test.each<[Edition, string, AgentProfile, string[]]>([
  ['retailer', 'Go to Profile', {shopLat: null}, ['goToEditProfile']],
  ['merchant', 'profile', {shopLat: null}, ['goToEditProfile', 'finishActivity']],
  ['merchant', 'upgrade', {onbDetails: null}, ['trackNetCoreEvents', 'goToUpgradeProfile', 'finishActivity']],
])(
  'a double tap of a %s on "%s" opens the host\'s page once, and a later tap opens it again',
  async (edition, button, profile, told) => {
    await open(edition, {profile});
    for (const pressNow of [pressTwice, press]) {
      calls.length = 0;
      await pressNow(button);
      expect(calls.map(({name}) => name.split('.')[1])).toEqual(told);
      await pass(500);
    }
  },
);

test('a retailer with a terminal counts as registered, even without a profile', async () => {
  answer('RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter', {
    customerId: '91',
    terminalId: 'T1',
  });
  await open('retailer', {profile: null});
  expect(requestsTo('/getProfile')[0].headers).toMatchObject({flg_cust_typ: 'RET', msisdn: '91'});
  expect(currentRoute()).toBe('VTMUtilityComponent');
});

test.each<[string, unknown[], Edition, AgentProfile]>([
  [
    'a registered retailer',
    [['Sunita Sharma', '110001', 'A1', '28.6139,77.2090']],
    'retailer',
    {npciAgentId: 'A1'},
  ],
  ['an unregistered retailer', [], 'retailer', {}],
  [
    'a merchant without name and place',
    [['', '', '', '']],
    'merchant',
    {nam_cust_full: null, txt_cust_zip: null, shopLang: 'east'},
  ],
])('the host of %s is told %j', async (_, told, edition, profile) => {
  await open(edition, {profile});
  expect(hostCalls('saveProfileData')).toEqual(told);
});

test.each<[Edition, string, string, object]>([
  ['retailer', 'Submit', 'Please agree to T&C', {mobileNumber: completeProfile.codCustNatlId}],
  ['merchant', 'submit', 'Please check T&C to proceed', {}],
])('a %s requests the rights once, and only with the tick', async (edition, submit, reminder, own) => {
  await open(edition);
  await tap(submit);
  screen.getByText(reminder);
  await tap('OK', /agree to the/);
  await pressTwice(submit);
  await settle();
  expect(sentTo(`${edition}/onboard/bbps`)).toEqual([
    {
      agentName: ' Sunita Sharma ',
      agentShopName: 'Sharma General Store',
      typeOfBusiness: 'Grocery',
      address: '14 Station Road',
      pincode: '110001',
      latitude: '28.61394',
      longitude: '77.209',
      codCustId: '5001',
      state: 'Delhi',
      city: 'New Delhi',
      ...own,
    },
  ]);
  screen.getByText(/by SMS/);
});

test('taps that go on after "submit" leave its outcome open', async () => {
  await open('merchant');
  await tap(/agree to the/);
  await touch('submit', 400);
  await pass(490);
  await touch('ok', 400);
  expect(hostCalls('finishActivity')).toEqual([]);
  await tap('ok');
  expect(hostCalls('finishActivity')).toHaveLength(1);
});

test('a refused request keeps the tick for another try', async () => {
  await open('merchant', {created: refuse('Not today')});
  await tap(/agree to the/, 'submit');
  screen.getByText('Not today');
  await tap('OK', 'submit');
  expect(hostCalls('trackNetCoreEvents').map(([, action]) => action)).toEqual([
    'bbps_request',
    'bbps_request',
  ]);
});

test.each<[Edition, string]>([
  ['retailer', 'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter'],
  ['retailer', 'RNVTMUtilityBridgeRetailer.getIsProduction'],
  ['merchant', 'RNNetworkBridge.createBankRequest'],
])('a %s is told when %s stays silent', async (edition, operation) => {
  silence(operation);
  await open(edition);
  await pass(90_000);
  screen.getByText(DEFAULT_TEXT);
  expect(isLoading()).toBe(false);
});
