import {act, screen} from '@testing-library/react-native';
import {openAtHome} from '@/trovik/core/navigation/openRoute';
import {AGENTS, DISTRIBUTORS, LOOKED_UP} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {toasts} from '~sandbox/testing/hostCalls';
import {openScreen} from '~sandbox/testing/openScreen';
import {badGateway, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {press, pressEach, pressTwice, rest, submit, type} from '~sandbox/testing/user';
import type {StatusRoute} from './useNumberEntry';

jest.useFakeTimers();

const APPLICANT = LOOKED_UP.withStages;
const DISTRIBUTOR = 'postOnboardingDetail';
const REKYC = 'postRekycSummary';
const ofRetailer = {
  headers: {apptype: 'RET', mobilenumber: AGENTS.teamLead},
  body: {retailerNumber: APPLICANT},
};

test.each([
  [
    'Distributor',
    `/application-status/${APPLICANT}`,
    {headers: {apptype: 'DIST_ONB', customerhandlenumber: APPLICANT}},
    '13/01/26 03:40 pm',
  ],
  ['Shop Update', '/shop-update/summary-view', ofRetailer, 'Address updated'],
  ['Rekyc Summary', '/rekyc2/summary-view', ofRetailer, 'Re-KYC approval'],
])('%s is looked up by its number', async (actor, path, request, shown) => {
  const {requests} = await openScreen('postOnboardingActors');
  await press('Proceed');
  expect([shownRoute(), toasts()]).toEqual(['postOnboardingActors', ['Please select actor type']]);
  await pressEach(actor, 'Proceed');
  await type(/mobile number/, APPLICANT.slice(0, 9));
  await press('Proceed');
  screen.getByText('Please enter a valid mobile number');
  await type(/mobile number/, APPLICANT);
  await pressTwice('Proceed');
  await rest();

  screen.getByText(shown);
  const headers = {...request.headers, channel: 'PAPP', 'x-access-token': `agent-${AGENTS.teamLead}`};
  expect(requests).toMatchObject([{...request, headers, path: expect.stringContaining(path)}]);
});

test("the keyboard's key looks a number up, too", async () => {
  await openScreen('postOnboardingLogin');
  await type(/mobile number/, APPLICANT);
  await submit(/mobile number/);
  expect(shownRoute()).toBe(DISTRIBUTOR);
});

test("the next onboarding still sends the app type of a distributor's lookup", async () => {
  const {requests} = await openScreen(DISTRIBUTOR, {params: {mobileNo: APPLICANT}});
  await rest();
  act(() => openAtHome('Dashboard'));
  await press('Onboard Distributor');
  await type('Enter distributor mobile number', DISTRIBUTORS.new);
  await press('Get verification code');
  await rest();
  expect(requests.at(-1)).toMatchObject({
    body: {customerId: DISTRIBUTORS.new},
    headers: {apptype: 'DIST_ONB'},
  });
});

const withRetailers = (...retailers: object[]) => ok({retailers});

test.each<[StatusRoute, string, Reply, popup: string | undefined, shown: string[], missing: string]>([
  [DISTRIBUTOR, 'no record', ok(null), undefined, ['No Data Found', 'App Type : -'], 'Note:'],
  [
    DISTRIBUTOR,
    'gaps',
    ok({appType: 'DIST_REKYC', submittedDateTime: 1e12}),
    undefined,
    ['App Type : Distributor Re-KYC', 'Date & Time :', 'Final Onboarding'],
    'No Data',
  ],
  [
    DISTRIBUTOR,
    'times in other forms',
    ok({submittedDateTime: '20-12-2026 10:15:00', finalOnboarding: {timeStamp: 'soon'}}),
    undefined,
    ['Date & Time : 20/12/26 10:15 am', 'soon'],
    'No Data',
  ],
  [
    DISTRIBUTOR,
    'a refusal with a record',
    {body: {meta: {status: 1}, data: {name: 'Meena'}}},
    'Something went wrong',
    ['Meena'],
    'No Data',
  ],
  [DISTRIBUTOR, 'an expired session', unauthorized, SESSION_EXPIRED, ['Application Status : -'], 'No Data'],
  [REKYC, 'an empty list', withRetailers(), undefined, ['No Data Found'], 'NA'],
  [
    REKYC,
    'two retailers',
    withRetailers({name: 'One', state: [{status: 0}]}, {name: 'Two'}),
    undefined,
    ['One', '0', 'NA'],
    'Two',
  ],
  [
    REKYC,
    'no stages',
    withRetailers({name: 'One', onboardingDate: 'Monday'}),
    undefined,
    ['Date & Time : Monday'],
    'No Data',
  ],
  [REKYC, 'a refusal', refuse('Unknown number'), 'Unknown number', ['No Data Found'], 'NA'],
  [REKYC, 'no answer', badGateway, 'Something went wrong', ['-'], 'No Data'],
])('%s with %s', async (route, _, reply, popup, shown, missing) => {
  const replies: Replies = {'/summary-view': reply, '/application-status/{id}': reply};
  await openScreen(route, {params: {mobileNo: APPLICANT}, replies});
  await rest();
  for (const text of shown) screen.getByText(text);
  expect(screen.queryByText(new RegExp(missing))).toBeNull();
  expect(inFront()).toEqual({route, popup});
});

test('without a connection no data is found, and the user is told why', async () => {
  answer('InternetConnectionModule.isConnected', false);
  await openScreen(DISTRIBUTOR, {params: {mobileNo: APPLICANT}});
  await rest();
  screen.getByText('No Data Found');
  expect(inFront()).toEqual({route: DISTRIBUTOR, popup: 'No internet connection'});
});
