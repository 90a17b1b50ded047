// The agent's own session continues during a distributor's application, and may end in the middle of it.

import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {getCustomerToken, getJwtToken} from '@/trovik/core/session';
import type {StepRoute} from '@/trovik/onboarding/common/steps/steps';
import {AGENTS, DISTRIBUTORS, OUTLETS} from '~sandbox/bank/numbers';
import {dayOf} from '~sandbox/bank/replies/attendance';
import {ok, type Replies} from '~sandbox/bank/reply';
import {answer, forget} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {openDistributorStep} from '~sandbox/testing/openDistributorStep';
import {openScreen} from '~sandbox/testing/openScreen';
import {sentTo} from '~sandbox/testing/requests';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const shop = {latitude: 28.6139, longitude: 77.209};

async function logIn(mobileNo: string) {
  await type('Enter distributor mobile number', mobileNo);
  await press('Get verification code');
  await type('Enter verification code', '123456');
  await press('Verify');
  await rest();
}

test("an open visit's check-out and the logout go out as the agent, the application as the distributor", async () => {
  const outlet = {Mobile_No: OUTLETS.retailer, ...shop, GEO_CHECKOUT_LIMIT: '150'};
  const session = await openScreen('MerchantDetails', {params: {merchantDetails: {data: outlet}}});
  dayOf(session).visit = outlet;
  await rest();
  act(() => openRoute('distributorSendOtp'));
  await logIn(DISTRIBUTORS.new);
  session.requests.length = 0;

  answer('device.position', {...shop, latitude: 28.7});
  await pass(21_000);
  await press('Start App');
  await rest();
  act(() => host.emit('logout'));
  await rest();

  const tokenOf = (end: string) =>
    session.requests.find(({path}) => path.endsWith(end))?.headers['x-access-token'];
  const [agent, distributor] = [`agent-${AGENTS.teamLead}`, `distributor-${DISTRIBUTORS.new}`];
  expect({
    checkOut: tokenOf('/check-out'),
    application: tokenOf('/get-consents'),
    logout: tokenOf('/logout/users'),
  }).toEqual({checkOut: agent, application: distributor, logout: agent});
  expect({...inFront(), agentToken: getJwtToken(), customerToken: getCustomerToken()}).toEqual({
    route: 'login',
    agentToken: undefined,
    customerToken: undefined,
  });
});

test('a logout during a save ends it without a popup', async () => {
  const sent = await openDistributorStep('SettlementAccountDetails', {
    distributor: DISTRIBUTORS.withRejectedDocuments,
  });
  await type('Re-enter account number', '50100234567891');
  answer('kestrova.gcmEncrypt', () => new Promise(resolve => setTimeout(resolve, 3000)));
  await press('Proceed');
  forget('kestrova.gcmEncrypt');
  act(() => host.emit('logout'));
  await rest(4000);
  expect({...inFront(), saves: sent('/save/settlement/account')}).toEqual({route: 'login', saves: []});
});

test.each<[string, StepRoute, string, string, string?]>([
  ['a prompt for location services', 'POIDetails', 'device.locationServices', 'enabled'],
  ['an alert', 'distributorOnb', 'device.alert', 'Yes', 'Cancel App'],
])('%s may stay open after the session: its answer shows the next user nothing', async (...row) => {
  const [, step, question, reply, button] = row;
  answer(question, () => new Promise(resolve => setTimeout(resolve, 3000, reply)));
  await openDistributorStep(step);
  if (button) await press(button);
  act(() => host.emit('logout'));
  await rest(4000);
  expect(inFront()).toEqual({route: 'login'});
});

test('a save that still waits for its position at the logout is never sent', async () => {
  const sent = await openDistributorStep('AadharKUA');
  await type('AADHAAR number/Virtual ID', '999941057058');
  answer('device.position', () => new Promise(resolve => setTimeout(resolve, 3000, shop)));
  await press('Verify');
  forget('device.position');
  act(() => host.emit('logout'));
  await rest(4000);
  expect({...inFront(), saves: sent('/doc-store')}).toEqual({route: 'login', saves: []});
});

test('nor is it sent as the agent after the host has closed the app', async () => {
  const session = await openScreen('distributorSendOtp');
  await logIn(DISTRIBUTORS.withFailedAadhaar);
  await press('Resume App');
  await type('AADHAAR number/Virtual ID', '999941057058');
  answer('device.position', () => new Promise(resolve => setTimeout(resolve, 3000, shop)));
  await press('Verify');
  forget('device.position');
  screen.unmount();
  await rest(4000);
  expect(sentTo(session, '/doc-store')).toEqual([]);
});

test.each<[string, StepRoute, slow: string, begin: () => Promise<void>]>([
  [
    'the PIN code of a nominee is looked up',
    'distributorNomineeDetails',
    '/pincodes/{pin}',
    async () => {
      await type('PIN Code', '400001');
      await press('Proceed');
    },
  ],
  ['a document is deleted', 'DocumentUpload', '/get/static', () => press('Delete Document3')],
])('the bank is asked nothing more if the host closes the app while %s', async (_, step, slow, begin) => {
  const replies: Replies = {};
  const session = await openScreen('distributorSendOtp', {replies});
  await logIn(DISTRIBUTORS.withRejectedDocuments);
  act(() => openRoute(step, {fromScreen: 'distributorOnb'}));
  await rest();
  replies[slow] = {...ok(), delay: 3000};
  await begin();
  await rest();
  expect(session.requests.at(-1)?.path).toContain(slow.replace('{pin}', ''));
  screen.unmount();
  session.requests.length = 0;
  await rest(4000);
  expect(session.requests).toEqual([]);
});
