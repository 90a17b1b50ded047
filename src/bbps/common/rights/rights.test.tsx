import {screen} from '@testing-library/react-native';
import {completeProfile, notRequested} from '~sandbox/bank/replies/billAgents';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, silence} from '~sandbox/host/answers';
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
import {pass, pressBack, pressTwice, settle, tap} from '~sandbox/testing/user';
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

test.each<[Edition, Bank, string | RegExp]>([
  ['retailer', {profile: {npciAgentId: '', shop_name: null}}, LANDING],
  ['retailer', {profile: {shopLat: ' ', shopLang: null}}, /Shop Location/],
  ['retailer', {profile: {onbDetails: null}}, 'BBPS Access Request'],
  ['retailer', request('PENDING'), 'Wait'],
  ['retailer', request('PENDING_EXPIRED'), 'Request in Progress'],
  ['retailer', request('FAILED'), 'Ok'],
  ['retailer', {status: refuse('Closed')}, 'Closed'],
  ['retailer', {profile: null}, DEFAULT_TEXT],
  ['merchant', {profile: {npciAgentId: 'A1'}}, LANDING],
  ['merchant', {profile: {npciAgentId: 'A1', merTradeVal5: ''}}, /shop category/],
  ['merchant', {}, 'submit'],
  ['merchant', {profile: {onbDetails: '{"aadhaarMode":"BIO"}'}}, 'upgrade'],
  ['merchant', {profile: {onbDetails: 'null'}}, 'upgrade'],
  ['merchant', {profile: {onbDetails: '{'}}, DEFAULT_TEXT],
  ['merchant', request('FAILED'), 'remark: Wait'],
  ['merchant', {status: ok({}, {code: 'VTMHEP000'})}, 'ok'],
  ['merchant', {profile: null}, DEFAULT_TEXT],
])('a %s with %j sees %s', async (edition, bank, shown) => {
  await open(edition, bank);
  screen.getByText(shown);
  expect(isLoading()).toBe(false);
  if (screen.queryByRole('alert')) await tap('OK');
  await pressBack();
  expect(hostCalls('finishActivity')).toHaveLength(1);
});

test('a retailer with a terminal counts as registered, even without a profile', async () => {
  answer('RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter', {
    customerId: '91',
    terminalId: 'T1',
  });
  await open('retailer', {profile: null});
  expect(requestsTo('/getProfile')[0].headers).toMatchObject({flg_cust_typ: 'RET', msisdn: '91'});
  expect(currentRoute()).toBe('VTMUtilityComponent');
});

test.each<[Edition, AgentProfile, unknown[]]>([
  ['retailer', {npciAgentId: 'A1'}, [['Sunita Sharma', '110001', 'A1', '28.6139,77.2090']]],
  ['retailer', {}, []],
  ['merchant', {nam_cust_full: null, txt_cust_zip: null, shopLang: 'east'}, [['', '', '', '']]],
])('the host of a %s with %j is told %j', async (edition, profile, told) => {
  await open(edition, {profile});
  expect(hostCalls('saveProfileData')).toEqual(told);
});

test.each<[Edition, string, string, object]>([
  ['retailer', 'Submit', 'Please agree to T&C', {mobileNumber: '9000000101'}],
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
