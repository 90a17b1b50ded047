import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {toasts} from '~sandbox/testing/hostCalls';
import {openDistributorStep} from '~sandbox/testing/openDistributorStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront, popup, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, pressTwice, settle, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const NUMBER = 'AADHAAR number/Virtual ID';
const READER = 'NewBioMetric.getNewBioMetricDetectDevice';
const ENQUIRY = '/async/enquiry';
const CUSTOMER = '/create-new-customer';

async function saveNumber(number = '999941057058', opening?: Parameters<typeof openDistributorStep>[1]) {
  const sent = await openDistributorStep('AadharKUA', opening);
  await type(NUMBER, number);
  await pressTwice('Verify');
  await settle();
  return sent;
}

async function declare(answer = 'Yes') {
  await press(answer);
  for (const box of screen.getAllByRole('checkbox')) await press(box.props.accessibilityLabel);
}

async function giveFinger() {
  await press('Fingerprint');
  await pass(20_000);
}

const report = (capture: object) => act(async () => host.emit('sendInformation', capture));

test('saves the number, the declarations and the finger, creates the customer and stops listening', async () => {
  const sent = await saveNumber('9999410570581234');
  await declare();
  const reader = jest.fn();
  answer(READER, reader);
  await press('Fingerprint');
  expect(reader).toHaveBeenCalledWith('9999410570581234', true, 'DIST', `distributor-${DISTRIBUTORS.new}`);
  const capture = {devicePid: {biometricData: 'finger'}, aadharNumber: '9999410570581234'};
  await report(capture);
  await report(capture);
  await screen.findByText('Preparing your application');
  await pass(5000);
  expect(shownRoute()).toBe('profileDetails');
  await report(capture);
  await settle();

  expect(sent('/doc-store')).toMatchObject([{body: {docType: 'AADHAAR', docNumber: '9999410570581234'}}]);
  expect(sent('/save-consents')).toMatchObject([
    {
      body: {
        consents: ['radioBtn', 'DISTT_AADHAAR_KUA_1', 'DISTT_AADHAAR_KUA_2'].map(consentType => ({
          consentType,
          consentValue: true,
          consentMode: 'Self-Declaration',
        })),
      },
    },
  ]);
  expect(sent('/aadhaar/kua')).toMatchObject([
    {
      body: {
        userIdentifier: '9999410570581234',
        userIdentifierType: 'A',
        custType: 'DST',
        biometricData: 'finger',
      },
    },
  ]);
  expect(sent(CUSTOMER)).toMatchObject([
    {headers: {latlong: '28.6139,77.209'}, body: {latlong: '28.6139,77.209'}},
  ]);
});

test.each<[string, string, string, Replies?]>([
  ['with a wrong check digit', '999941057059', 'Please enter valid Aadhaar number'],
  ['that the bank refuses', '999941057058', 'Known already.', {'/doc-store': refuse('Known already.')}],
])('no finger is asked for after a number %s', async (...[, number, told, replies]) => {
  await saveNumber(number, {replies});
  screen.getByText(told);
  expect(screen.queryByLabelText('Fingerprint')).toBeNull();
});

test('no finger is taken or sent after a "No", and a failed capture says why', async () => {
  const sent = await saveNumber();
  await declare('No');
  await giveFinger();
  expect(calls.map(({name}) => name)).not.toContain(READER);
  answer(READER, undefined);
  await pressEach('Ok', 'Yes', 'Fingerprint', 'No');
  await report({devicePid: {biometricData: 'finger'}});
  expect(popup()?.message2).toBe('Please check declaration first');
  await report({devicePid: 'null', deviceErrorMsg: 'The reader is not connected.'});
  screen.getByText('The reader is not connected.');
  expect(sent('/save-consents')).toEqual([]);
});

test.each<[string, Parameters<typeof openDistributorStep>[1], string | undefined, string]>([
  ['a failed check', {distributor: DISTRIBUTORS.withFailedAadhaar}, 'Ok', 'Dashboard'],
  ["the bank's question", {distributor: DISTRIBUTORS.askedAboutAadhaar}, 'Continue', 'profileDetails'],
  [
    'a customer who exists',
    {replies: {[CUSTOMER]: {body: {meta: {status: 1}, data: {}}}}},
    undefined,
    'profileDetails',
  ],
  ['a refused customer', {replies: {[CUSTOMER]: refuse('No.')}}, 'Ok', 'AadharKUA'],
  ['a refused finger', {replies: {'/aadhaar/kua': refuse('No match.')}}, 'Ok', 'AadharKUA'],
])('the screen after %s', async (_, opening, button, route) => {
  await saveNumber(undefined, opening);
  await declare();
  await giveFinger();
  if (button) await press(button);
  await settle();
  expect(inFront()).toEqual({route});
});

test.each([
  ['finger', '/aadhaar/kua'],
  ['enquiry about it', ENQUIRY],
])('after a refused %s another finger can be given at once', async (_, path) => {
  const sent = await saveNumber(undefined, {replies: {[path]: refuse('No match.')}});
  await declare();
  for (const _ of [1, 2]) {
    await press('Fingerprint');
    await settle();
    await press('Ok');
  }
  expect(sent('/aadhaar/kua')).toHaveLength(2);
});

const pending = ok({status: 'PENDING'});
const passed = ok({status: 'SUCCESS'});

/** `since` are the replies after six times "PENDING". `second` is the bank's reply to a second finger. */
test.each<[string, number, number, Reply[], Reply?]>([
  ['one has come since', 2, 1, []],
  ['none has come since', 2, 2, [pending]],
  ['the enquiry is lost since', 3, 1, [lost]],
  ['a second finger is refused', 3, 2, [pending], refuse('No match.')],
])('no verdict on a finger, and %s: %s taps, %s fingers', async (...[, taps, fingers, since, second]) => {
  const sent = await saveNumber(undefined, {
    replies: {
      [ENQUIRY]: inTurn(...Array<Reply>(6).fill(pending), ...since, passed),
      '/aadhaar/kua': inTurn(ok({}), second ?? ok({})),
    },
  });
  await declare();
  await giveFinger();
  expect([sent(ENQUIRY).length, shownRoute()]).toEqual([6, 'AadharKUA']);
  for (let tap = 2; tap <= taps; tap += 1) {
    if (popup()) await press('Ok');
    expect(shownRoute()).toBe('AadharKUA');
    await giveFinger();
  }
  expect([shownRoute(), sent('/aadhaar/kua').length]).toEqual(['profileDetails', fingers]);
  expect(toasts()).toEqual(['Their is some error occured, please try after some time']);
});

test('six times "PENDING" on one screen: after that, each further finger is asked about only once', async () => {
  const sent = await saveNumber(undefined, {replies: {[ENQUIRY]: pending}});
  await declare();
  await giveFinger();
  await giveFinger();
  expect([sent(ENQUIRY).length, sent('/aadhaar/kua').length]).toEqual([8, 2]);
  expect(toasts()).toEqual(Array(2).fill('Their is some error occured, please try after some time'));
});

test("the finger isn't sent if the step was left while the declarations were being saved", async () => {
  const sent = await saveNumber(undefined, {replies: {'/save-consents': {...ok(), delay: 5000}}});
  await declare();
  answer(READER, undefined);
  await press('Fingerprint');
  await report({devicePid: {biometricData: 'finger'}});
  await settle();
  act(() => openRoute('distributorOnb'));
  await pass(6000);
  expect([sent('/save-consents').length, sent('/aadhaar/kua').length]).toEqual([1, 0]);
});

test('the reader stays off if the step was left while the location services were being checked', async () => {
  await saveNumber();
  await declare();
  answer(
    'device.locationServices',
    () => new Promise(resolve => setTimeout(resolve, 5000, 'already-enabled')),
  );
  await press('Fingerprint');
  act(() => openRoute('distributorOnb'));
  await pass(6000);
  expect(calls.map(({name}) => name)).not.toContain(READER);
});
