/*
 * Checks the step in which business documents are verified and the kind of account is chosen,
 * against replies of the sandbox bank. `open` sets up the applicant and two flags, and `verify`
 * picks a document, types its number and presses the link. The tests then look at the requests,
 * the messages, the store or the route. The end of a number decides the bank's answer: "0000" is a
 * number that can't be verified, "1111" a mismatch.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {afterEkyc} from '~sandbox/roots/caStages';
import {SOLE_PROPRIETOR} from '~sandbox/roots/scenes/currentAccountDetails';
import {choose, expectTexts, openDetailStep, proceed, refusal, tickAll} from '~sandbox/testing/caDetails';
import {isAnnounced, textsUnder} from '~sandbox/testing/drawn';
import {lost} from '~sandbox/testing/replies';
import {inFront, type Shown, shownRoute} from '~sandbox/testing/shown';
import {pass, press, settle, tap} from '~sandbox/testing/user';

jest.useFakeTimers();

/**
 * This applicant has no verified GST to begin with, so both documents have to be entered by hand.
 */
const WITHOUT_GST = APPLICANTS.withTwoDocuments;
const VERIFY = '/ca_onb/trovik/api/v2/docs';
const FIND = '/getPanFetchedDocs';
const TYPE = '/custOnbDetails';
const UNCHECKED = 'The document could not be checked. Please try again.';
const BOTH = 'Please have both documents verified.';

function open(mobileNo: string, replies?: Replies, {caIndividualFlag = true, aadhaarLinked = true} = {}) {
  const {state, prepare} = afterEkyc(mobileNo);
  // If the state has no flags, they stay absent, instead of becoming an object with this one flag.
  const caOnbFlowFlags = state.caOnbFlowFlags && {...state.caOnbFlowFlags, caIndividualFlag};
  return openDetailStep(
    'BusinessDocument',
    {state: {...state, caOnbFlowFlags, caBiometricPAN: {aadhaarLinked}}, prepare},
    replies,
  );
}

/** A verified document has no number field, so the second document's is found as the last one. */
const numberField = (place: number) => screen.getAllByLabelText('Document number').at(-place);
/**
 * The pattern fits "verify" as well as "verified", so the count of the links doesn't depend on
 * what is verified.
 */
const verifyLink = (place: number) => screen.getAllByRole('link', {name: /^verif/})[place];
const option = (name: string) => screen.getByRole('radio', {name});

async function verify(place: 0 | 1, docType: string, docNumber: string) {
  await choose('Document name', docType, -place);
  // Place 0 gives `at(0)`, the first field, and place 1 gives `at(-1)`, the last. So the second
  // document is found even when the first has no field left.
  fireEvent.changeText(numberField(place), docNumber);
  await press('verify', -place);
  await settle();
}

test('a found GST is the first document; a second with another address needs its reason', async () => {
  const {sent} = await open(SOLE_PROPRIETOR);
  expect(textsUnder('Document number')[0]).toBe('07ABCPS1234K1Z5');
  // One box for now, but two consents are sent at the end, so the boxes can be ticked only after
  // the second document is verified.
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);

  // Typed in small letters, with blanks and two digits too many. It is sent in capitals with
  // dashes, and 123222299 is cut to the seven digits 1232222.
  await verify(1, 'UDYAM', 'udyam dl 01 123222299');
  expect(sent(VERIFY)).toMatchObject([
    {headers: {busdocref: '2'}, body: {docType: 'UDYAM', docNumber: 'UDYAM-DL-01-1232222'}},
  ]);
  // With two verified documents the account can no longer be an individual's.
  expect(option('Individual Name')).toBeDisabled();
  await tickAll();
  await proceed();
  expectTexts('Please say why the address differs.');
  await choose('Reason for Address Mismatch', 'The shop has moved');
  // Choosing a reason takes the message away at once, before the next press.
  expect(screen.queryByText('Please say why the address differs.')).toBeNull();
  await proceed();

  expect(sent(TYPE)).toMatchObject([
    {body: {onbType: 'soleProp', busDocAddressMismatchReason: 'The shop has moved'}},
  ]);
  expect(sent('/consents')[0].body.data.consents).toHaveLength(2);
  expect(store.getState().caBusinessDocument).toEqual([
    {docType: 'GST', docNumber: '07ABCPS1234K1Z5'},
    {docType: 'UDYAM', docNumber: 'UDYAM-DL-01-1232222'},
  ]);
  expect(shownRoute()).toBe('CorrAddressDetails');
});

test('the reason for another address is not sent if the account is an individual one', async () => {
  const {sent} = await open(WITHOUT_GST);
  await verify(1, 'UDYAM', 'udyam dl 01 1232222');
  await choose('Reason for Address Mismatch', 'The shop has moved');
  // The reason was chosen while it was still needed. Switching the account has to empty it in the
  // request.
  await press('Individual Name');
  await tickAll();
  await proceed();
  expect(sent(TYPE)).toMatchObject([{body: {onbType: 'individual', busDocAddressMismatchReason: ''}}]);
});

test('a GST that was only chosen from the list does not count as verified', async () => {
  const {sent} = await open(WITHOUT_GST);
  // Choosing the type alone, without a press on "verify", must not make the first document count.
  await choose('Document name', 'GST', 0);
  await verify(1, 'IEC', 'ABCPS1234K');
  await tickAll();
  await proceed();
  expectTexts(BOTH);
  expect(sent(TYPE)).toEqual([]);

  await press('Ok');
  // The first place can still be used for another document after the message, and with both
  // verified the step goes on.
  await verify(0, 'SNEC', 'DL/2020#77');
  await tickAll();
  await proceed();
  expect(shownRoute()).toBe('CorrAddressDetails');
});

test.each([
  ['a UDYAM number that is too short', 'UDYAM', 'UDYAM-DL-01-123456'],
  ['an IEC number that is too short', 'IEC', 'ABCPS1234'],
  ['an SNEC number with a blank', 'SNEC', 'DL 2020'],
  ['an SNEC number with an odd sign', 'SNEC', 'DL`2020'],
])('%s is not sent', async (_, docType, docNumber) => {
  const {sent} = await open(SOLE_PROPRIETOR);
  await verify(1, docType, docNumber);
  expectTexts('Please enter valid details');
  // The format is checked before anything is sent, so a bad number costs no request.
  expect(sent(VERIFY)).toEqual([]);

  // The new choice must differ from the current one for the error to go, which is why the IEC case
  // takes SNEC.
  await choose('Document name', docType === 'IEC' ? 'SNEC' : 'IEC', -1);
  expect(screen.queryByText('Please enter valid details')).toBeNull();
});

test('the number that was sent is shown as verified, even if another was typed meanwhile', async () => {
  // The delay keeps the request open while another number is typed; the 1500 ms below then let the
  // answer arrive.
  await open(SOLE_PROPRIETOR, {[VERIFY]: {...ok({}, {code: '4080'}), delay: 1000}});
  // The blank at the end is dropped: the number is shown without it.
  await verify(1, 'IEC', 'ABCPS1234K ');
  fireEvent.changeText(numberField(1), 'ABCPS1234');
  await pass(1500);
  expect(screen.getAllByText('verified').map(isAnnounced)).toEqual([true, true]);
  expect(textsUnder('Document number')[1]).toBe('ABCPS1234K');
});

// The last value says whether the link stays active for the same number. A refusal with a known
// code and data is final; a reply that lacks either, or contradicts itself, may be tried again.
// The first code is a number and the others are strings, so both forms have to be understood.
test.each<[string, Reply, string, boolean]>([
  ['a register out of reach', refusal(4088, {}), 'The IEC register is out of reach.', false],
  ['another address', refusal('4092', {}), "The document's address is not that of the shop.", false],
  ['a refusal without data', refusal('4082'), UNCHECKED, true],
  ['a success with the code of a refusal', ok({}, {code: '4085'}), UNCHECKED, true],
  ['a success without data', ok(undefined, {code: '4080'}), UNCHECKED, true],
  ['no reply', lost, UNCHECKED, true],
])('only an unclear answer lets the same number be sent again: %s', async (_, reply, message, mayRepeat) => {
  await open(SOLE_PROPRIETOR, {[VERIFY]: reply});
  await verify(1, 'IEC', 'ABCPS1234K');
  expectTexts(message);
  await press('Ok');
  // The one verified document is the GST that was found at the start.
  expect(screen.getAllByText('verified')).toHaveLength(1);
  expect(screen.queryByRole('link', {name: 'verify', disabled: false}) !== null).toBe(mayRepeat);
});

async function failTimes(times: number, place: 0 | 1, docType: string, ending: string) {
  for (let tried = 0; tried < times; tried++) {
    // The message of the failure before has to be closed first.
    if (screen.queryByRole('button', {name: 'Ok'})) await press('Ok');
    // The count is part of the number, giving ABCDE00000, then ABCDE10000, because a number that
    // was clearly refused can't be sent a second time.
    await verify(place, docType, `ABCDE${tried}${ending}`);
  }
}

test("each document has four attempts; then only an individual's account can be opened", async () => {
  const {sent} = await open(WITHOUT_GST);
  // Attempts are counted for each document: after three failures on each, six in all, there is
  // still one left. The fourth on the second document uses them up.
  await failTimes(3, 0, 'SNEC', '0000');
  await failTimes(3, 1, 'IEC', '0000');
  expectTexts('This IEC number could not be verified.');
  await failTimes(1, 1, 'IEC', '0000');
  expectTexts("The tries are used up. Please open the account in the individual's name.");
  await press('Ok');
  expect(option('Sole Prop Name')).toBeDisabled();
  expect(numberField(0)).toBeDisabled();

  await tickAll();
  // Changing the kind of account undoes the consent ticked just before, so it has to be given
  // again.
  await press('Individual Name');
  await proceed();
  expectTexts('Please confirm the kind of account.');
  await tickAll();
  await proceed();

  expect(sent('/consents')[0].body.data.consents).toMatchObject([{consentType: 'Own name consent'}]);
  expect(store.getState()).toMatchObject({
    caOnbType: 'individual',
    caVerificationExhaust: true,
    caBusinessDocument: [],
  });
});

test('where no individuals are served, the fourth failure ends the opening', async () => {
  await open(SOLE_PROPRIETOR, {}, {caIndividualFlag: false});
  await press('Individual Name');
  expectTexts("An account in an individual's name is not offered here.");
  // The message from the press above is still open; `failTimes` closes it before its first try.
  await failTimes(4, 1, 'IEC', '0000');
  expect(inFront()).toEqual({route: 'FailureScreen', failure: 'stopSolepropJourney'});
});

test('after a mismatch neither document is verified, and the fourth mismatch leads home', async () => {
  await open(WITHOUT_GST);
  await verify(0, 'SNEC', 'DL/2020');
  // The first document was verified, and a mismatch on the second takes that away again.
  await failTimes(2, 1, 'IEC', '1111');
  await press('Ok');
  expect(verifyLink(0)).toHaveAccessibleName('verify');
  expect(verifyLink(0)).toBeDisabled();

  // Mismatches are counted over both documents, unlike failed attempts: two on the second and two
  // on the first make the four.
  await failTimes(2, 0, 'SNEC', '1111');
  await tap('Home');
  expect(shownRoute()).toBe('Dashboard');
});

/**
 * The empty list of reasons has to be there, since a reply without one ends the opening with 179,
 * as a case below shows.
 */
const found = (...codes: string[]) =>
  ok({
    panFetchedDocs: codes.map(responseCode => ({docType: 'GST', docNumber: 'N', responseCode})),
    busDocAddressMismatchReasons: [],
  });

const failed = (failure: string): Shown => ({route: 'FailureScreen', failure});

// The flag says whether individuals are served. Without them, a faulty GST ends the opening only
// if no good one was found beside it.
test.each<[string, Reply, boolean, Shown]>([
  ['a faulty GST, no individuals served', found('4081'), false, failed('stopSolepropJourney')],
  ['a good GST too, no individuals served', found('4081', '4080'), false, {route: 'BusinessDocument'}],
  ['a customer on the blacklist', refusal(4095), true, failed('BLACKLIST')],
  ['no reasons for another address', ok({panFetchedDocs: []}), true, failed('179')],
  ['no reply', lost, true, failed('179')],
])('where the search for documents leads: %s', async (_, reply, caIndividualFlag, end) => {
  await open(SOLE_PROPRIETOR, {[FIND]: reply}, {caIndividualFlag});
  expect(inFront()).toEqual(end);
});

test('a faulty GST beside a good one leaves only an individual account, but this is not stored', async () => {
  await open(SOLE_PROPRIETOR, {[FIND]: found('4080', '4083')});
  expect(option('Individual Name')).toBeChecked();
  expect(option('Sole Prop Name')).toBeDisabled();
  // The choice is forced by what was found, not by used-up attempts, so the flag for those stays
  // false.
  expect(store.getState().caVerificationExhaust).toBe(false);
});

test('a PAN that is not linked leads home where only sole proprietors are served', async () => {
  const {sent} = await open(SOLE_PROPRIETOR, {}, {caIndividualFlag: false, aadhaarLinked: false});
  await tap('Home');
  // The step stops before it even searches for documents.
  expect(sent(FIND)).toEqual([]);
  expect(shownRoute()).toBe('Dashboard');
});

// Losing the reply about the type ends the opening, while losing the one about the consents leaves
// the customer on the page. In both cases the store must not have a type that wasn't fully
// confirmed.
test.each([
  ['the type', TYPE, failed('181'), 181],
  ['the consents', '/secured/consents', {route: 'BusinessDocument'}, 180],
])('the type is not kept without a reply about %s', async (_, path, end, code) => {
  await open(APPLICANTS.withLapsedGst, {[path]: lost});
  await tickAll();
  await proceed();
  expect(inFront()).toEqual(end);
  expect(store.getState().caOnbType).toBe('');
  expectTexts(`Error Code: ${code}`);
});
