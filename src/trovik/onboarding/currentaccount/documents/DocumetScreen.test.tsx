/*
 * Fills in and sends the screen for the PAN and the Aadhaar number or VID against scripted bank
 * replies. `open` starts it after the OTP stage, `fill` enters both numbers and presses the
 * consent, and `proceed` presses the button twice, so that a request sent double shows up in the
 * counts. The promoter is recorded on opening, and documents go out only after that has succeeded.
 * The cases then look at the route, the messages with their codes and the requests sent.
 */
import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {afterCaOtp} from '~sandbox/roots/caStages';
import {marked} from '~sandbox/testing/drawn';
import {callsOf} from '~sandbox/testing/hostCalls';
import {codesShown, openStep, withStatus} from '~sandbox/testing/opening';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {press, pressTwice, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const MOBILE = APPLICANTS.new;
const PAN = 'ABCPS1234K';
const AADHAAR = '234567890124';
const DOCS = '/api/v2/docs';
const PROMOTER = '/promoterDetails';
const GENERAL = 'Something went wrong. Please try again.';

const open = (replies?: Replies) =>
  openStep('DocumentScreen', {...afterCaOtp(MOBILE), params: {mobileNumber: MOBILE}, replies});

async function fill(pan = PAN, aadhaar = AADHAAR) {
  await type('Enter Applicant PAN Number', pan);
  await type('Enter Applicant Aadhaar/VID Number', aadhaar);
  await press(/^I consent/);
}

async function proceed() {
  await pressTwice('Proceed');
  await rest();
}

test.each([
  ['an Aadhaar number', AADHAAR, 'AADHAAR'],
  ['a VID', '9123456789012345', 'VID'],
])('the PAN and %s are saved, and neither number is kept', async (_, number, docType) => {
  const sent = await open();
  for (const field of screen.getAllByLabelText(/^Enter Applicant/))
    expect(field).toHaveProp('autoComplete', 'off');
  await fill(PAN, number);
  await proceed();

  // The arrays must also match in length, so the second press of the button has sent nothing more.
  expect(sent(DOCS)).toMatchObject([
    {body: {docType: 'PAN', docNumber: PAN}},
    {body: {docType, docNumber: number}},
  ]);
  // Of 'ABCPS1234K' just the last four characters stay, '234K'.
  expect(store.getState()).toMatchObject({caPanRecords: {panNo: '234K'}, caAadhaarRecords: {type: docType}});
  // The whole state is searched as text, so a copy of either number under another key would be
  // found too.
  expect(JSON.stringify(store.getState())).not.toMatch(new RegExp(`${PAN}|${number}`));
  expect(inFront()).toEqual({route: 'PanAadharCheck'});
});

test.each([
  ['a PAN', 'ABC', AADHAAR, 'Enter Applicant PAN Number'],
  ['an Aadhaar number', PAN, '2345', 'Enter Applicant Aadhaar/VID Number'],
])('%s that is too short is marked until its field is typed in', async (_, pan, aadhaar, wrong) => {
  await open();
  await fill(pan, aadhaar);
  await proceed();
  const fields = ['Enter Applicant PAN Number', 'Enter Applicant Aadhaar/VID Number'];
  expect(marked(fields)).toEqual([wrong]);
  // One more character clears the mark, although the value is still too short.
  await type(wrong, '2');
  expect(marked(fields)).toEqual([]);
});

// The last column counts the documents sent. A malformed one stops both, hence 0: 14 digits lie
// between the 12 of an Aadhaar number and the 16 of a VID. Otherwise both go out, even if the PAN
// is refused, hence 2.
test.each<[string, {pan?: string; aadhaar?: string; replies?: Replies}, string | RegExp, string[], number]>([
  ['a PAN in small letters', {pan: 'abcps1234k'}, 'Please enter correct PAN', [], 0],
  ['a number of 14 digits', {aadhaar: '23456789012345'}, 'Please enter correct Aadhaar', [], 0],
  ['an unknown PAN', {pan: 'AAAAA0000A'}, 'This PAN does not exist.', [], 2],
  ['an invalid number', {aadhaar: '000000000000'}, 'This Aadhaar number or VID is not valid.', [], 2],
  [
    'a PAN refused without a reason',
    {replies: {[DOCS]: inTurn(refuse('No errors'), ok('id'))}},
    GENERAL,
    ['115'],
    2,
  ],
  ['no reply about the number', {replies: {[DOCS]: inTurn(ok('id'), lost)}}, GENERAL, ['116'], 2],
  [
    'refused consents',
    {replies: {'/secured/consents': refuse('No')}},
    /consents could not be saved/,
    ['117'],
    2,
  ],
])('the screen stays and says why: %s', async (_, {pan, aadhaar, replies}, message, codes, saves) => {
  const sent = await open(replies);
  await fill(pan, aadhaar);
  await proceed();

  screen.getByText(message);
  expect({...inFront(), codes: codesShown(), saves: sent(DOCS).length}).toEqual({
    route: 'DocumentScreen',
    codes,
    saves,
  });
});

test.each([
  ['documents are', DOCS],
  ['promoter is', PROMOTER],
])('while the %s sent again, the old failure is not announced', async (_, path) => {
  // The reply takes 100 ms, so the later press is observed while its request is still open.
  await open({[path]: {...lost, delay: 100}});
  await fill();
  await proceed();
  const told = callsOf('device.announce').length;
  await press('Proceed');

  // The calls up to `told` belong to the first failure and are cut off.
  expect(callsOf('device.announce').slice(told)).toEqual([]);
});

test('a promoter whose record got no reply is recorded again by "Proceed"', async () => {
  // The three replies answer the opening and the two rounds of `proceed`. No document goes out
  // until the last one has recorded the promoter.
  const sent = await open({[PROMOTER]: inTurn(lost, lost, ok())});
  await fill();
  await proceed();
  expect(codesShown()).toEqual(['114']);
  expect(sent(DOCS)).toEqual([]);

  await proceed();
  expect({...inFront(), records: sent(PROMOTER).length}).toEqual({route: 'PanAadharCheck', records: 3});
});

test.each([
  ['for invalid details', refuse('No', {code: '104'}), /Your own details/],
  ['for a reason of the bank', withStatus('1', {description: 'Not allowed'}), 'Not allowed'],
  ['without a reason', refuse(''), /could not be reached/],
])('a promoter who is refused %s can not go on', async (_, reply, message) => {
  const sent = await open({[PROMOTER]: reply});
  screen.getByText(message);
  await fill();
  await proceed();

  expect(screen.getByRole('button', {name: 'Proceed'})).toBeDisabled();
  // The one request is the promoter's record from the opening. Neither consents nor documents
  // follow it.
  expect(sent()).toHaveLength(1);
});
