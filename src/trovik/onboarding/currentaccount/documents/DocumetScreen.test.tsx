import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {afterCaOtp} from '~sandbox/roots/caStages';
import {marked} from '~sandbox/testing/drawn';
import {callsOf} from '~sandbox/testing/hostCalls';
import {codesShown, inFront, openStep, withStatus} from '~sandbox/testing/opening';
import {inTurn, lost} from '~sandbox/testing/replies';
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
  [AADHAAR, 'AADHAAR'],
  ['9123456789012345', 'VID'],
])('%s is saved as %s, and neither number is kept', async (number, docType) => {
  const sent = await open();
  for (const field of screen.getAllByLabelText(/^Enter Applicant/))
    expect(field).toHaveProp('autoComplete', 'off');
  await fill(PAN, number);
  await proceed();

  expect(sent(DOCS)).toMatchObject([
    {body: {docType: 'PAN', docNumber: PAN}},
    {body: {docType, docNumber: number}},
  ]);
  expect(store.getState()).toMatchObject({caPanRecords: {panNo: '234K'}, caAadhaarRecords: {type: docType}});
  expect(JSON.stringify(store.getState())).not.toMatch(new RegExp(`${PAN}|${number}`));
  expect(inFront()).toBe('PanAadharCheck');
});

test.each([
  ['ABC', AADHAAR, 'Enter Applicant PAN Number'],
  [PAN, '2345', 'Enter Applicant Aadhaar/VID Number'],
])('with PAN %s and number %s, "%s" is marked until it is typed in', async (pan, aadhaar, wrong) => {
  await open();
  await fill(pan, aadhaar);
  await proceed();
  const fields = ['Enter Applicant PAN Number', 'Enter Applicant Aadhaar/VID Number'];
  expect(marked(fields)).toEqual([wrong]);
  await type(wrong, '2');
  expect(marked(fields)).toEqual([]);
});

test.each<[string, string, Replies, string | RegExp, string[], number]>([
  ['abcps1234k', AADHAAR, {}, 'Please enter correct PAN', [], 0],
  [PAN, '23456789012345', {}, 'Please enter correct Aadhaar', [], 0],
  ['AAAAA0000A', AADHAAR, {}, 'This PAN does not exist.', [], 2],
  [PAN, '000000000000', {}, 'This Aadhaar number or VID is not valid.', [], 2],
  [PAN, AADHAAR, {[DOCS]: inTurn(refuse('No errors'), ok('id'))}, GENERAL, ['115'], 2],
  [PAN, AADHAAR, {[DOCS]: inTurn(ok('id'), lost)}, GENERAL, ['116'], 2],
  [PAN, AADHAAR, {'/secured/consents': refuse('No')}, /consents could not be saved/, ['117'], 2],
])(
  'with PAN %s and number %s the screen stays and says why (%#)',
  async (pan, aadhaar, replies, message, codes, saves) => {
    const sent = await open(replies);
    await fill(pan, aadhaar);
    await proceed();

    screen.getByText(message);
    expect([inFront(), codesShown(), sent(DOCS).length]).toEqual(['DocumentScreen', codes, saves]);
  },
);

test.each([DOCS, PROMOTER])('while %s is asked again, its old failure is not announced', async path => {
  await open({[path]: {...lost, delay: 100}});
  await fill();
  await proceed();
  const told = callsOf('device.announce').length;
  await press('Proceed');

  expect(callsOf('device.announce').slice(told)).toEqual([]);
});

test('a promoter whose record got no reply is recorded again by "Proceed"', async () => {
  const sent = await open({[PROMOTER]: inTurn(lost, lost, ok())});
  await fill();
  await proceed();
  expect([codesShown(), sent(DOCS)]).toEqual([['114'], []]);

  await proceed();
  expect([sent(PROMOTER).length, inFront()]).toEqual([3, 'PanAadharCheck']);
});

test.each([
  [refuse('No', {code: '104'}), /Your own details/],
  [withStatus('1', {description: 'Not allowed'}), 'Not allowed'],
  [refuse(''), /could not be reached/],
])('a refused promoter can not go on (%#)', async (reply, message) => {
  const sent = await open({[PROMOTER]: reply});
  screen.getByText(message);
  await fill();
  await proceed();

  expect(screen.getByRole('button', {name: 'Proceed'})).toBeDisabled();
  expect(sent()).toHaveLength(1);
});
