import {screen} from '@testing-library/react-native';
import {RENEWALS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {openRenewalStep} from '~sandbox/testing/renewals';
import {badGateway, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {click, pass, press, pressEach, pressTwice, rest, touch} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'RetailerRekycSummary';

test('"Edit" opens the shop step, and after it the summary is loaded again', async () => {
  const sent = await openRenewalStep(ROUTE, {}, RENEWALS.atDeclarations);
  for (const text of ['14/08/1979', 'Male', 'Grocery store', 'pan-card.pdf', 'No Doc Available'])
    screen.getByText(text);
  await press('Edit Shop Details');
  await rest();
  await pressEach('Nature of business', 'Chemist', 'Proceed');
  await rest();
  screen.getByText('Chemist');
  expect(sent('/summary').map(({headers}) => headers.customerhandlenumber)).toEqual([
    RENEWALS.atDeclarations,
    RENEWALS.atDeclarations,
  ]);
});

test('missing values have a placeholder, and an unreadable date is shown as it was sent', async () => {
  const profileDetails = {dob: 'last May', photo: 'null'};
  await openRenewalStep(ROUTE, {'/rekyc2/summary': ok({profileDetails, documentDetails: {documents: null}})});
  expect([screen.getAllByText('-').length, screen.queryByLabelText('Profile photo')]).toEqual([2, null]);
  screen.getByText('last May');
  screen.getByText('No Doc Available');
});

test('a summary that failed to load is loaded again, and shown before it can be confirmed', async () => {
  const replies = {'/rekyc2/summary': badGateway};
  await openRenewalStep(ROUTE, replies);
  replies['/rekyc2/summary'] = ok({profileDetails: {fullName: 'Ramesh'}});
  await press('Proceed');
  await rest();
  screen.getByText('Ramesh');
  expect(inFront()).toEqual({route: ROUTE});
  expect(screen.queryByText('I have reviewed')).toBeNull();
  await press('Proceed');
  screen.getByText('I have reviewed');
});

test.each<[string, Reply, route: string, popup: string | undefined]>([
  ['accepted', ok(), 'RetRekycFatcaDeclaration', undefined],
  ['refused', refuse('Not yet'), ROUTE, 'Not yet'],
  ['not answered', badGateway, ROUTE, undefined],
  ['too late for the session', unauthorized, ROUTE, SESSION_EXPIRED],
])('the review is sent once it is confirmed: %s', async (_, reply, route, popup) => {
  const sent = await openRenewalStep(ROUTE, {'/summary/review': reply});
  await pressEach('Proceed', 'Take me back', 'Proceed');
  await pressTwice('I have reviewed');
  await rest();
  expect({...inFront(), sent: sent('/review').length}).toEqual({route, popup, sent: 1});
});

test.each<[string, number, () => Promise<void>, reviews: number]>([
  ['taps at one spot', 490, () => touch('I have reviewed', 400), 0],
  ['a tap half a second later', 500, () => touch('I have reviewed', 400), 1],
  ['a screen reader or a key', 100, () => click('I have reviewed'), 1],
])('the question comes up under the finger: %s after %i ms', async (_, pause, confirm, reviews) => {
  const sent = await openRenewalStep(ROUTE);
  await touch('Proceed', 400);
  await pass(pause);
  await confirm();
  await rest();
  expect(sent('/review')).toHaveLength(reviews);
  expect(screen.queryAllByText('I have reviewed')).toHaveLength(1 - reviews);
});
