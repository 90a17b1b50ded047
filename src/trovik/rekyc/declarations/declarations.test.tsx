// The declarations and authentications of both flows, and whose token they are sent with.

import {act, render, screen} from '@testing-library/react-native';
import {AppTrovik} from '@/trovik/AppTrovik';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {getFlowToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import type {StepRoute} from '@/trovik/onboarding/common/steps/steps';
import {AGENTS, OUTLETS, RENEWALS} from '~sandbox/bank/numbers';
import {dayOf} from '~sandbox/bank/replies/attendance';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {openScreen} from '~sandbox/testing/openScreen';
import {openRenewalStep} from '~sandbox/testing/renewals';
import {lost, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {sentIn} from '~sandbox/testing/requests';
import {inFront, isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressBack, pressEach, pressTwice, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const READER = 'NewRETBioMetric.getNewBioMetricDetectDeviceRet';
const RETAILER = RENEWALS.atTheShop;
const TOKEN = `renewal-${RETAILER}`;
const AGENTS_TOKEN = `agent-${AGENTS.teamLead}`;
const CONFIRM = 'Please confirm all declarations for proceeding further';
const CHECK = 'Please check declaration first';

/** A reader that doesn't confirm the consent, so that the declarations are saved with the finger. */
const giveFinger = () => host.emit('sendRETInformation', {devicePid: {biometricData: 'finger'}});
const readFinger = () => void setTimeout(giveFinger);
beforeEach(() => answer(READER, readFinger));

async function pressTwiceAndWait(control: string) {
  await pressTwice(control);
  await rest(3500);
}

async function declareTaxes() {
  await press('No', 0);
  await pressEach('No', /^What I have stated/);
}

async function declareDiligence() {
  await press('Yes', 0);
  await press('Yes');
}

const asRetailer = () => press('Agree with all the above');
const asAgent = () => press(/^I have seen the retailer/);

test.each([
  ['RetRekycFatcaDeclaration', '', {appId: `RKY${RETAILER}`}, undefined, 'RetCongratulation'],
  ['ShopEditFatcaDeclaration', 'SHOP_UPDATE_', {}, 'SHOP_ADDRESS_CHANGE', 'ShopEditCongratulation'],
] as const)('from %s all is saved once for the right person', async (route, prefix, id, usecase, last) => {
  const sent = await openRenewalStep(route);
  screen.getByText('Ramesh Gupta');
  await declareTaxes();
  if (prefix) {
    await press('Proceed');
    expect(inFront()).toEqual({
      route,
      popup: expect.stringMatching(/^Please provide consent for "I agree/),
    });
    await pressEach('Ok', /^I agree to give/);
  }
  await pressTwiceAndWait('Proceed');
  await asRetailer();
  await pressTwiceAndWait('Fingerprint');
  await declareDiligence();
  await pressTwiceAndWait('Proceed');
  await asAgent();
  await pressTwiceAndWait('Fingerprint');

  const saves = sent('/save-consent');
  expect(saves.map(({body}) => body.consents.map((row: {consentType: string}) => row.consentType))).toEqual(
    [
      ['FATCA_CRS_0', 'FATCA_CRS_1', 'FATCA_CUSTOMER_DECLARATION_0'],
      ['RETAILER_AUA_0', 'RETAILER_AUA_1', 'RETAILER_AUA_2'],
      ['DUE_DILIGENCE_0', 'DUE_DILIGENCE_1'],
      ['TROVIK_AUA_0'],
    ].map(types => types.map(name => prefix + name)),
  );
  expect([saves[0].headers.customerhandlenumber, saves[0].headers.usecase]).toEqual([RETAILER, usecase]);
  const fingers = sent(prefix ? '/shop-update/aua' : '/application/aua');
  expect(
    fingers.map(({body: {appId, customerId, custType, auaType}}) => ({appId, customerId, custType, auaType})),
  ).toEqual(['RET', 'PRM'].map(auaType => ({...id, customerId: RETAILER, custType: 'RET', auaType})));
  expect(sent('/updateStatus').map(({headers}) => headers.status)).toEqual(prefix ? ['SUBMITTED'] : []);
  const captures = calls.filter(({name}) => name === READER).map(({args}) => args[1]);
  expect(new Set([...sent('').map(({headers}) => headers['x-access-token']), ...captures])).toEqual(
    new Set([TOKEN]),
  );
  expect(shownRoute()).toBe(last);
});

test.each<[StepRoute, control: string, popup: string]>([
  ['RetRekycFatcaDeclaration', 'Proceed', CONFIRM],
  ['RetDueDiligenceOfBC', 'Proceed', CONFIRM],
  ['RetailerRekycAuthentications', 'Fingerprint', CHECK],
  ['RetTrovikAuthentication', 'Fingerprint', CHECK],
  ['ShopEditFatcaDeclaration', 'Proceed', CONFIRM],
  ['ShopEditDueDiligence', 'Proceed', CONFIRM],
  ['ShopEditRetailerAuthentication', 'Fingerprint', CHECK],
  ['ShopEditTrovikAuthentication', 'Fingerprint', CHECK],
])(
  '%s sends nothing while its declarations are missing, and "Ok" loads them again',
  async (route, control, popup) => {
    const replies: Replies = {'/getstatic-contents': refuse('Busy')};
    const sent = await openRenewalStep(route, replies);
    await pressTwiceAndWait(control);
    const choices = screen.queryAllByRole(/radio|checkbox/).length;
    expect({...inFront(), sent: sent('').length, choices}).toEqual({
      route,
      popup,
      sent: 1,
      // The agreement to sign comes from the app, not from the bank.
      choices: route === 'ShopEditFatcaDeclaration' ? 1 : 0,
    });
    delete replies['/getstatic-contents'];
    await press('Ok');
    await rest();
    expect(screen.getAllByRole(/radio|checkbox/)).not.toEqual([]);
    expect(sent('/getstatic-contents')).toHaveLength(2);
  },
);

test('offline, a step says why it has no declarations', async () => {
  answer('InternetConnectionModule.isConnected', false);
  await openRenewalStep('RetDueDiligenceOfBC');
  expect(inFront()).toEqual({route: 'RetDueDiligenceOfBC', popup: 'No internet connection'});
});

test('a finger is sent once, and after a popup of other work the loader returns', async () => {
  const sent = await openRenewalStep('RetailerRekycAuthentications', {
    '/application/aua': {...ok(), delay: 5000},
  });
  await asRetailer();
  await press('Fingerprint');
  await rest();
  act(() => onErrorHandler({message2: 'Other work has failed'}));
  await pressEach('Ok', 'Fingerprint');
  expect(isLoaderOn()).toBe(true);
  await rest(5000);
  expect(sent('/application/aua')).toHaveLength(1);
  expect(shownRoute()).toBe('RetDueDiligenceOfBC');
});

test("after a return from the agent's step of a shop update, a finger counts as the retailer's again", async () => {
  const sent = await openRenewalStep('ShopEditRetailerAuthentication');
  await asRetailer();
  await pressTwiceAndWait('Fingerprint');
  await declareDiligence();
  await pressTwiceAndWait('Proceed');
  await asAgent();
  answer(READER, () => undefined);
  await press('Fingerprint');
  await pressBack();
  await pressBack();
  act(giveFinger);
  await rest(3500);
  // The late finger was the agent's, and isn't sent.
  expect(sent('/aua')).toHaveLength(1);

  answer(READER, readFinger);
  await pressTwiceAndWait('Fingerprint');
  expect([sent('/aua').map(({body}) => body.auaType), sent('/updateStatus')]).toEqual([['RET', 'RET'], []]);
});

test.each<[string, Reply, popup: string, fingers: number]>([
  ['a failure at the bank needs no new finger', {...refuse('Down'), status: 500}, 'Something went wrong', 1],
  ['a lost reply needs no new finger', lost, 'Something went wrong', 1],
  ['a refusal needs a new finger', refuse('The finger is too old.'), 'The finger is too old.', 2],
])('a shop update is complete only when its status is accepted: %s', async (_, reply, popup, fingers) => {
  const replies: Replies = {'/updateStatus': reply};
  const sent = await openRenewalStep('ShopEditTrovikAuthentication', replies);
  await asAgent();
  await pressTwiceAndWait('Fingerprint');
  expect(inFront()).toEqual({route: 'ShopEditTrovikAuthentication', popup});
  replies['/updateStatus'] = ok();
  await press('Ok');
  await pressTwiceAndWait('Fingerprint');
  screen.getByText(`number ${RETAILER}.`, {exact: false});
  expect(sent('/aua')).toHaveLength(fingers);
});

async function logIn(route: 'RetailerRekycSendOtp' | 'ShopEditSendOtp', mobileNo = RETAILER) {
  act(() => openRoute(route));
  await type('Enter retailer mobile number', mobileNo);
  await press('Get verification code');
  await type('Enter verification code', '123456');
  await press('Verify');
  await rest();
}

test.each([
  ['RetailerRekycSendOtp', ['Back', 'Yes']],
  ['ShopEditSendOtp', ['Back']],
] as const)(
  "after %s an open visit still sends the agent's token, and so does everything once the flow is left",
  async (route, exit) => {
    const shop = {latitude: 28.6139, longitude: 77.209};
    const outlet = {Mobile_No: OUTLETS.retailer, ...shop, GEO_CHECKOUT_LIMIT: '150'};
    const session = await openScreen('MerchantDetails', {params: {merchantDetails: {data: outlet}}});
    dayOf(session).visit = outlet;
    await rest();
    await logIn(route);
    answer('device.position', {...shop, latitude: 28.7});
    await pass(21_000);
    const checkOut = session.requests.find(({path}) => path.endsWith('/check-out'));
    expect([checkOut?.headers['x-access-token'], getFlowToken()]).toEqual([AGENTS_TOKEN, TOKEN]);

    await pressEach(...exit);
    await rest();
    expect(getFlowToken()).toBe(AGENTS_TOKEN);
  },
);

test.each([
  ['an accepted finger submits nothing for', ok({})],
  ['an expired session ends nothing for', unauthorized],
])("a former retailer's late reply: %s the next one", async (_, reply) => {
  const replies = {'/shop-update/aua': {...reply, delay: 5000}};
  const session = await openScreen('Dashboard', {replies});
  await logIn('ShopEditSendOtp');
  act(() => openRoute('ShopEditTrovikAuthentication'));
  await rest();
  await asAgent();
  await press('Fingerprint');
  await rest();
  // The host closes the app and opens it again.
  screen.unmount();
  render(<AppTrovik />);
  await rest();
  await logIn('ShopEditSendOtp', RENEWALS.atDeclarations);
  await pass(5000);
  expect(sentIn(session)('/aua')).toHaveLength(1);
  expect(sentIn(session)('/updateStatus')).toEqual([]);
  expect(inFront()).toEqual({route: 'ShopEditAddressDetails'});
});

test('a session that expires halfway leads to the sign-in, and nothing of the retailer is left', async () => {
  await openScreen('Dashboard');
  await logIn('RetailerRekycSendOtp', RENEWALS.expiringAfterShop);
  await pressTwiceAndWait('Resume Application');
  await pressTwiceAndWait('Proceed');
  expect(inFront()).toEqual({route: 'RetailerRekycSummary', popup: SESSION_EXPIRED});
  await press('Ok');
  await rest();
  const left = {retailer: store.getState().retailerRekycData, token: getFlowToken()};
  expect({route: shownRoute(), ...left}).toEqual({route: 'login', retailer: undefined, token: undefined});
});
