/*
 * Drives the PAN step of a distributor's onboarding against a sandbox bank and host: the form, its
 * declarations, saving, and the wait for the bank's check. `fillIn` brings the form to where it
 * can be saved; a test then changes one thing and looks at the requests, the popup and the route.
 * `answer` and `silence` set how the host behaves, and `forget` takes that back. Timers are faked,
 * so the time given to `pass` decides how many enquiries have gone out.
 */
import {act, screen} from '@testing-library/react-native';
import {Modal} from 'react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls, forget, silence} from '~sandbox/host/answers';
import {heard} from '~sandbox/testing/drawn';
import {callsOf, toasts} from '~sandbox/testing/hostCalls';
import {expectUnreadable} from '~sandbox/testing/network';
import {openDistributorStep} from '~sandbox/testing/openDistributorStep';
import {inFront, popup, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressTwice, settle, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const ENQUIRY = '/async/enquiry';
const SMALL = 'Up to ₹10 lakh';
const LARGE = '₹20 lakh to ₹1 crore';
const WAIT = /Please do not press back button/;

async function choose(turnover: string) {
  await press('Annual turnover');
  await press(turnover);
}

async function tickAll() {
  // The boxes are looked up once, before the first press, so the loop isn't affected by what the
  // presses redraw.
  for (const box of screen.queryAllByRole('checkbox')) await press(box.props.accessibilityLabel);
}

async function fillIn(opening?: Parameters<typeof openDistributorStep>[1]) {
  const sent = await openDistributorStep('POIDetails', opening);
  // Lower case here and the asterisk in the name are deliberate input: the request is expected to
  // hold ABCPE1234F and Meena Agarwal.
  await type('PAN', 'abcpe1234f');
  await type('Full name', 'Meena* Agarwal');
  await type("Father's name", 'Suresh');
  // Must be set before the press that opens the picker. 1984-03-21 is sent as 21/03/1984.
  answer('device.datePicker', '1984-03-21');
  await press('Date of birth');
  await choose(SMALL);
  await tickAll();
  return sent;
}

/**
 * Reduces a request to its consent types, so that the number of requests and their content are
 * compared in one go.
 */
const types = (request: {body: {consents: {consentType: string}[]}}) =>
  request.body.consents.map(row => row.consentType);

test('saves declarations and PAN once, waits for the check and goes on', async () => {
  const sent = await fillIn();
  await pressTwice('Proceed');
  // Shortly before two seconds the wait is shown but no enquiry has been sent yet.
  await pass(1900);
  screen.getByText(WAIT);
  expect([sent(ENQUIRY), screen.queryByText('GST verification')]).toEqual([[], null]);
  // Emptied here so that the check below sees only host calls made during the enquiry and the move
  // to the next step.
  calls.length = 0;
  await pass(3300);
  expect(shownRoute()).toBe('AadharKUA');
  expect(calls.map(({name}) => name)).not.toContain('device.position');
  // A single entry in the outer list shows that the second press saved nothing more.
  expect(sent('/save-consents').map(types)).toEqual([['POI_POA_WITHOUT_GST_0', 'POI_POA_WITHOUT_GST_1']]);
  expect(sent('/doc-store').map(({body}) => body)).toEqual([
    {
      appId: `DST${DISTRIBUTORS.new}`,
      appType: 'DIST',
      docType: 'PAN',
      docNumber: 'ABCPE1234F',
      fullName: 'Meena Agarwal',
      fatherName: 'Suresh',
      dateOfBirth: '21/03/1984',
      isCALetterMandatory: true,
      annualTurnover: '1',
      pinCode: '110001',
    },
  ]);
});

test('turnover and GST number choose the declarations, and each set keeps its answers', async () => {
  const sent = await fillIn();
  // Two digits are enough to switch to the other declarations, which nobody has ticked yet.
  await type('GST number', '07');
  expect(screen.queryAllByRole('checkbox', {checked: true})).toHaveLength(0);
  // With one digit the number no longer counts, and the first set returns with its two ticks.
  await type('GST number', '0');
  expect(screen.getAllByRole('checkbox', {checked: true})).toHaveLength(2);
  await choose(LARGE);
  // The larger turnover makes the GST number compulsory, while the smaller one was saved without
  // it.
  await press('Proceed');
  screen.getByText('Enter your GST number');
  await type('GST number', '07ABCPE1234F1Z5');
  await press('Proceed');
  expect(popup()?.message2).toBe('Please check declaration first');
  await press('Ok');
  await tickAll();
  await press('Proceed');
  await screen.findByText('GST verification');
  await pass(4000);
  expect(heard(screen.UNSAFE_getByType(Modal)).slice(1).join(', ')).toBe(
    'PAN verification, Loading, GST verification, Loading, Preparing your application',
  );
  // Only the set that is shown is sent, although the other one is still ticked.
  expect(sent('/save-consents').map(types)).toEqual([['POI_POA_WITH_GST_0']]);
  expect(sent('/doc-store')[0].body).toMatchObject({
    additionalDetails: {gstNumber: '07ABCPE1234F1Z5', onboardingState: 'DELHI'},
    isCALetterMandatory: false,
  });
});

test.each([
  ['PAN', '', 'Enter PAN number*'],
  ['PAN', 'ABCPE1234', 'Please enter valid PAN number'],
  ['Full name', ' ', 'Please enter full name'],
])('refuses the %s "%s"', async (label, text, told) => {
  // The rest of the form is valid, so the message can only come from the field changed here.
  const sent = await fillIn();
  await type(label, text);
  await press('Proceed');
  screen.getByText(told);
  expect(sent('/save-consents')).toEqual([]);
});

test('declarations that never arrived are not accepted, and "Ok" asks for them again', async () => {
  // The sandbox keeps this very object, so the entry replaced further down changes the next reply.
  const replies: Replies = {'/get-consents': refuse('Later.')};
  const sent = await fillIn({replies});
  await press('Proceed');
  expect([popup()?.message2, sent('/save-consents')]).toEqual(['Please check declaration first', []]);
  // An empty description list leaves nothing to tick, so the next "Proceed" gets through.
  replies['/get-consents'] = ok({consents: [{consentType: 'POI_POA_WITHOUT_GST', consentDescription: []}]});
  await press('Ok');
  await settle();
  await press('Proceed');
  await screen.findByText(WAIT);
});

/**
 * A reply that is refused in `meta` but still carries data, to show which of the two counts.
 */
const withData = (data: object): Reply => ({body: {meta: {status: 1, description: 'Refused.'}, data}});

// The columns are name, distributor or reply, number of enquiries, message, and route after "Ok".
// A refusal outweighs SUCCESS and ends the check after one enquiry, but with PENDING the asking
// goes on to the sixth.
test.each<[string, Reply | string, number, string | undefined, string?]>([
  ['fails', DISTRIBUTORS.withFailedPan, 2, 'The name does not match the PAN.', 'Dashboard'],
  ['stays pending', DISTRIBUTORS.withPendingPan, 6, 'The PAN service is slow. Please try again.'],
  ['fails without saying which', ok({status: 'FAILED'}), 1, undefined],
  ['is refused, with data', withData({status: 'SUCCESS'}), 1, 'Refused.'],
  ['is refused, but pending', withData({status: 'PENDING'}), 6, undefined],
  ['has no data', ok(), 1, 'Something went wrong'],
  [
    'outlasts the session',
    {status: 401, body: ''},
    1,
    'Session expired. You will be navigated to Login page.',
    'login',
  ],
])('the check %s', async (...[, bank, enquiries, told, route = 'POIDetails']) => {
  // A string picks a distributor whose check the sandbox plays out itself; an object replaces the
  // reply to the enquiry.
  const sent = await fillIn(typeof bank === 'string' ? {distributor: bank} : {replies: {[ENQUIRY]: bank}});
  await press('Proceed');
  await pass(30_000);
  // The step is still in front in each row; a change of route comes only after the popup is
  // closed.
  expect({...inFront(), enquiries: sent(ENQUIRY).length, wait: screen.queryByText(WAIT)}).toEqual({
    route: 'POIDetails',
    popup: told,
    enquiries,
    wait: null,
  });
  if (told) await press('Ok');
  await settle();
  expect(shownRoute()).toBe(route);
});

// `false` ends the application, and its button has a different label. The text 'false' is treated
// as neither: it shows the label that goes with `true`, but no "Continue".
test.each([
  ['may be passed', 'Continue', 'AadharKUA', true],
  ['may be passed', 'Cancel App', 'Dashboard', true],
  ['has an odd flag', 'Cancel App', 'Dashboard', 'false'],
  ['ends the application', 'Cancel Application', 'Dashboard', false],
])('a question that %s: "%s" leads to %s', async (_, button, route, gstpopup) => {
  await fillIn({replies: {[ENQUIRY]: ok({gstpopup, popupMessage: 'Known already.'})}});
  await press('Proceed');
  await screen.findByText('Known already.');
  expect(!!screen.queryByText('Continue')).toBe(gstpopup === true);
  await press(button);
  await settle();
  expect(shownRoute()).toBe(route);
});

test('the wait ends when another screen comes to the front', async () => {
  const sent = await fillIn();
  await press('Proceed');
  // Long enough for the first enquiry. The thirty seconds after the change of route must not add a
  // second.
  await pass(2500);
  act(() => openRoute('Summary'));
  await pass(30_000);
  expect({...inFront(), enquiries: sent(ENQUIRY).length, wait: screen.queryByText(WAIT)}).toEqual({
    route: 'Summary',
    enquiries: 1,
    wait: null,
  });
});

test('a silent host is asked four times for the PIN code, and the link works three times', async () => {
  silence('GeoLocation.getAddress');
  await openDistributorStep('POIDetails');
  await pass(10_000);
  // The loader must be gone by now even though the host has never answered.
  expect(store.getState().toggleLoader).toBe(false);
  await pass(40_000);
  expect(callsOf('GeoLocation.getAddress')).toHaveLength(4);
  expect(popup()?.message2).toBe('Not able to fetch correct location. Please retry.');
  forget('GeoLocation.getAddress');
  await press('Retry', 0);
  await screen.findByText('110001');
  // Three of these four presses are within the limit, so exactly one toast is expected.
  for (let presses = 0; presses < 4; presses++) await press('Retry');
  expect(toasts()).toEqual(['Retry limit exceeded.']);
});

test("a new PIN code that the bank doesn't know is not saved with the former one's state", async () => {
  const sent = await fillIn();
  // The form already has 110001 with its state. The new PIN code has none, and the old state must
  // not be saved with it.
  answer('GeoLocation.getAddress', {pin: '999999'});
  await press('Retry');
  await press('Ok');
  await type('GST number', '07ABCPE1234F1Z5');
  // The GST number has switched to another set of declarations, so the ticks from `fillIn` no
  // longer help.
  await tickAll();
  await press('Proceed');
  await settle();
  expect([popup()?.message2, sent('/doc-store')]).toEqual(['Invalid state, please try again later', []]);
});

test('the user is told of a list that cannot be read, also if a retry has brought it', async () => {
  answer('GeoLocation.getAddress', {});
  await openDistributorStep('POIDetails', {replies: {'/get/static': ok({staticData: {turnover: [null]}})}});
  // The first lookup found no PIN code; from here the host answers normally, so the retry can
  // succeed while the list stays unreadable.
  forget('GeoLocation.getAddress');
  expectUnreadable();
  await pass(4000);
  expect(popup()?.message2).toBe(MessageConst.API_TECHNICAL_ERROR);
});

test('a retry that finds no position says nothing once the step is left', async () => {
  answer('GeoLocation.getAddress', {});
  await openDistributorStep('POIDetails');
  // Silenced only after opening, so that it is the retry that hangs while the step is left.
  silence('device.position');
  await pass(4000);
  act(() => openRoute('Summary'));
  await pass(120_000);
  expect(popup()).toBeUndefined();
});

test("the PAN isn't saved if the step was left while the declarations were being saved", async () => {
  // The delay leaves five seconds in which the step can be left with the request still on its way.
  const sent = await fillIn({replies: {'/save-consents': {...ok(), delay: 5000}}});
  await press('Proceed');
  await settle();
  act(() => openRoute('distributorOnb'));
  // Lets the delayed reply arrive; saving the PAN would follow it if the step were still open.
  await pass(6000);
  expect([sent('/save-consents').length, sent('/doc-store').length]).toEqual([1, 0]);
});
