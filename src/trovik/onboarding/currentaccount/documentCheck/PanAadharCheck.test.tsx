/*
 * Drives the check of the PAN and the Aadhaar number through its waits, with a scripted bank reply
 * for the reads. `open` starts the screen, `openForm` goes on to the form that a mismatch brings
 * up, and `reEnter` fills it in and sends it. Many cases compare the screen in front together with
 * the number of reads, so a surplus read is noticed as well as a missing one. The seconds and
 * counts follow from the pauses of 5 and 50 seconds in usePanAadharCheck and have to change with
 * them.
 */
import {act, screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {afterDocuments} from '~sandbox/roots/caStages';
import {codesShown, openStep, withStatus} from '~sandbox/testing/opening';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront, isLoaderOn} from '~sandbox/testing/shown';
import {click, pass, press, pressBack, pressTwice, rest, type} from '~sandbox/testing/user';
import {toFirstScreen} from '../common/steps/exits';

jest.useFakeTimers();

const READ = '/docs/appId/{appId}';
const READS = `/docs/appId/CA${APPLICANTS.new}`;
const RECHECK = '/validatePanData';
const NAME = 'Enter your name as per PAN';
const DOB = 'Enter your date of birth as per PAN';

const pan = (docStatus: string) => ({docId: 'pan-document', docType: 'PAN', docStatus});
const aadhaar = (docStatus = '4012', more = {}) => ({
  docId: 'aadhaar-document',
  docType: 'AADHAAR',
  docStatus,
  docNumber: 'key',
  ...more,
});
const listed = (...listOfDocumentResponseDTO: object[]) => ok({listOfDocumentResponseDTO});
const withPan = (status: string) => listed(pan(status), aadhaar());

const open = (reads: Reply[], replies?: Replies) =>
  openStep('PanAadharCheck', {
    ...afterDocuments(APPLICANTS.new),
    replies: {[READ]: inTurn(...reads), ...replies},
  });

/** Lets time pass until this second after the opening. */
const until = (second: number) => pass(second * 1000 - 1000);

// The PAN in check is read at 5, 10 and 15 seconds. The short waits are then used up, so the
// fourth read comes 50 seconds later, at 65.
test.each<[string, Reply[], number, number]>([
  ['at once', [withPan('4041')], 1, 5],
  ['as a VID', [listed(pan('4072'), aadhaar('4014', {docType: 'VID'}))], 1, 5],
  ['after three reads in check', [withPan('4062'), withPan('4062'), withPan('4062'), withPan('4048')], 4, 65],
])('the documents pass %s', async (_, reads, count, second) => {
  const sent = await open(reads);
  await pressBack();
  await until(second - 1);
  expect(inFront()).toEqual({route: 'PanAadharCheck'});
  await rest(2000);

  expect({...inFront(), reads: sent(READS).length}).toEqual({route: 'BiometricCapture', reads: count});
  expect(store.getState().caAadhaardocNumber).toBe('key');
});

// A PAN status that ends the opening is read again after both long waits, hence 3 reads, at 5, 55
// and 105 seconds. A blocked Aadhaar number decides on the first read, whether it is listed ahead
// of a PAN in check or after a name mismatch.
test.each<[string, Reply, string, number]>([
  ['a customer under age', withPan('4068'), 'PAN_DOB_AGE_LIMIT_FAILURE', 3],
  ['a customer over 75', withPan('4069'), 'PAN_DOB_AGE_MORE_THAN_75', 3],
  ['a PAN not linked to the Aadhaar number', withPan('4070'), 'ADHAAR_PAN_NOT_LINKED', 3],
  ['a blocked PAN', withPan('4071'), 'merchant_blocked', 3],
  ['a blocked Aadhaar number, the PAN in check', listed(aadhaar('4013'), pan('4062')), 'merchant_blocked', 1],
  ['a blocked Aadhaar number, another name', listed(pan('4064'), aadhaar('4013')), 'merchant_blocked', 1],
])('%s: the failure screen opens, and nothing else starts', async (_, reply, failure, count) => {
  const sent = await open([reply]);
  await until(200);

  expect({...inFront(), reads: sent(READS).length}).toEqual({route: 'FailureScreen', failure, reads: count});
  // Hidden elements are searched too, since the form could be open beneath the failure screen.
  expect(screen.queryByLabelText(NAME, {includeHiddenElements: true})).toBeNull();
});

// The PAN that stays in check takes 5 reads: the first, two short re-reads and two long repeats.
// The other replies decide at once, and a refused or lost read is not tried again.
test.each<[string, Reply, string | RegExp, string[], number]>([
  ['a PAN that fails', withPan('4042'), 'The PAN did not pass its check.', [], 1],
  ['a PAN that stays in check', withPan('4062'), 'The PAN could not be checked.', [], 5],
  ['no list of documents', ok({}), 'The PAN could not be checked.', [], 1],
  [
    "another document's Aadhaar number",
    listed(pan('4041'), aadhaar('4012', {docId: 'other'})),
    /Aadhaar number did not pass/,
    [],
    1,
  ],
  [
    'no reference to the Aadhaar number',
    listed(pan('4041'), aadhaar('4012', {docNumber: ''})),
    /could not process/,
    ['167'],
    1,
  ],
  ['an odd reply', withStatus('0'), /could not process/, ['123'], 1],
  ['no reply', lost, /could not process/, ['124'], 1],
])('a failed check leads one screen back: %s', async (_, reply, message, codes, count) => {
  const sent = await open([reply]);
  await until(200);
  screen.getByText(message);
  expect({codes: codesShown(), reads: sent(READS).length}).toEqual({codes, reads: count});

  await pressTwice('Ok');
  expect(inFront()).toEqual({route: 'Dashboard'});
});

/**
 * A field whose argument is left out stays untouched. The picker's answer has to be set before the
 * press that opens it.
 */
async function reEnter(name?: string, dob?: string) {
  if (name !== undefined) await type(NAME, name);
  if (dob) {
    answer('device.datePicker', dob);
    await press(DOB);
  }
  await pressTwice('Proceed');
  await rest(300);
}

/**
 * The first read comes at 5 seconds, so at 6 the popup is up. Its button closes it and leaves the
 * form.
 */
async function openForm(reads: Reply[], replies?: Replies) {
  const sent = await open(reads, replies);
  await until(6);
  await press('Ok');
  return sent;
}

test('nothing is sent with a made-up name, without a date or with the date of a minor', async () => {
  const sent = await openForm([withPan('4066')]);
  await reEnter('Anita');
  await reEnter('Anita', `${new Date().getFullYear() - 10}-01-05`);
  // 'A1n' loses its digit and is too short with two letters. The others contain 'aaa', the whole
  // word 'abc', and 'test' in mixed case.
  for (const name of ['A1n', 'Aaanita', 'Abc Sharma', 'A TESTer']) await reEnter(name, '1988-04-12');
  screen.getByText('Please enter valid details');
  expect(sent(RECHECK)).toEqual([]);

  await reEnter("Abhi1jeet D'Souza");
  expect(sent(RECHECK)).toMatchObject([
    {body: {panDocId: 'pan-document', nameOnPan: "Abhijeet D'Souza", dobOnPan: '1988-04-12'}},
  ]);
});

test('after a re-entry the messages are different, and a status that ends the opening does so at once', async () => {
  const sent = await openForm([withPan('4065'), withPan('4064'), withPan('4068')]);
  await reEnter(undefined, '1988-04-12');
  await pass(5000);
  screen.getByText('The name still differs from that on the PAN.');
  await press('Ok');
  await reEnter('Anita');
  await pass(5000);

  // An accepted re-entry takes the form away, and the next one starts empty. So the date from the
  // first request is missing in the second.
  expect(sent(RECHECK)).toMatchObject([{body: {nameOnPan: ''}}, {body: {dobOnPan: ''}}]);
  // Straight after a re-entry no long wait is made, so one read of 4068 is enough here, where the
  // opening needs three.
  expect(inFront()).toEqual({route: 'FailureScreen', failure: 'PAN_DOB_AGE_LIMIT_FAILURE'});
});

test('a re-entry that fails leaves the form to be sent again', async () => {
  await openForm([withPan('4064')], {[RECHECK]: inTurn(withStatus(2), lost, refuse('No'))});
  // In turn: another status, no reply, and a plain refusal, which has its own message without a
  // code.
  for (const codes of [['177'], ['178'], []]) {
    await reEnter('Anita');
    expect(codesShown()).toEqual(codes);
    await press('Ok');
  }
  expect(inFront()).toEqual({route: 'PanAadharCheck'});
});

test.each([
  ['the link', () => click('Change PAN number')],
  ['the back key', pressBack],
])('%s leads from the form to the documents, but not while the form is sent', async (_, goBack) => {
  // The delay outlasts the 300 ms that `reEnter` waits, so `goBack` meets a request under way.
  await openForm([withPan('4064')], {[RECHECK]: {...refuse('No'), delay: 2000}});
  await reEnter('Anita');
  await goBack();
  expect(isLoaderOn()).toBe(true);

  await pass(2000);
  await press('Ok');
  await goBack();
  expect(inFront()).toEqual({route: 'Dashboard'});
});

test('the reads end with the screen', async () => {
  const sent = await open([withPan('4062')]);
  await until(6);
  act(toFirstScreen);
  // Long enough for the remaining reads, the last of which would come at 115 seconds.
  await pass(200_000);

  expect({...inFront(), reads: sent(READS).length}).toEqual({route: 'Dashboard', reads: 1});
});
