import {screen} from '@testing-library/react-native';
import {sleep} from '@/shared/sleep';
import {RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {openRetailerStep, submit} from '~sandbox/testing/openRetailerStep';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, pressEach, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'PanGstRetailerDetails';
const RETAILER = RETAILERS.atIncome;
const PAN = 'ABCPE1234F';
const GSTIN = `07${PAN}1Z5`;
const HAS_PAN = 'I have a PAN card.';
const APPLIED = 'I have applied for PAN card.';
const FORM_60 = 'I consent to fill Form 60.';
const BIRTH = 'Enter PAN DOB*';
const ACK_DATE = 'Enter your PAN acknowledgement date*';

beforeEach(() => jest.setSystemTime(new Date(2026, 2, 15, 18)));

const choose = (other: string) => pressEach('Agricultural income', 'Up to ₹1 lakh', 'Other income', other);
const low = () => choose('No income');
/** The two incomes add up to exactly the threshold. */
const high = () => choose('₹1 to 1.5 lakhs');

async function pick(field: string, day: string) {
  answer('device.datePicker', day);
  await press(field);
}

async function enterPan(gstin = '', pan = PAN) {
  await type('Enter PAN name*', 'SUNIL YADAV');
  await type('Enter PAN number*', pan.toLowerCase());
  await pick(BIRTH, '1988-04-12');
  await type('Enter your GST number', gstin);
}

async function enterAcknowledgement() {
  await type('Pan acknowledgement number', '123456789012345');
  await pick(ACK_DATE, '2026-03-14');
}

/** A text is the name of a control to press. */
type Action = string | (() => Promise<void>);

async function proceedAfter(
  actions: Action[],
  ...[mobileNo = RETAILER, opening]: Partial<[string, Parameters<typeof openRetailerStep>[2]]>
) {
  const sent = await openRetailerStep(ROUTE, mobileNo, opening);
  for (const action of actions) await (typeof action === 'string' ? press(action) : action());
  await submit();
  return sent;
}

test('PAN consent, PAN, GST number and Form 60 are saved in turn, and listed once after a second "Proceed"', async () => {
  const sent = await proceedAfter([low, HAS_PAN, FORM_60, () => enterPan(GSTIN)], RETAILER, {
    state: {circleState: 'Delhi'},
    replies: {'/income': refuse('No.')},
  });
  expect(
    sent()
      .slice(1, 6)
      .map(({body}) => body),
  ).toMatchObject([
    {data: {consents: [{consentType: 'PAN'}]}},
    {docType: 'PAN', docNumber: PAN, fullName: 'SUNIL YADAV', dateOfBirth: '1988-04-12', fatherName: ''},
    {docType: 'GSTN', docNumber: GSTIN, onboardingState: 'Delhi'},
    {docType: 'FORM-60', docNumber: `${RETAILER}Form-60`},
    {agricultureIncomeCode: '2', otherIncomeCode: '1', feSessionId: expect.stringMatching(/^\w{12}$/)},
  ]);
  await press('Ok');
  await submit();
  expect(sent('/customer-1/income')[1].body.documentDetails).toEqual([
    {docType: 'PAN', docNumber: PAN},
    {docType: 'GSTN', docNumber: GSTIN},
    {docType: 'FORM-60', docNumber: `${RETAILER} FORM-60`},
  ]);
});

test.each<[string, Action[], string[], boolean?]>([
  ['a high income with a PAN', [high, enterPan], ['PAN']],
  ['a low income where the PAN is compulsory', [low, enterPan], ['PAN'], true],
  ['Form 60 beside an empty PAN', [low, HAS_PAN, FORM_60], ['FORM-60']],
  ['a PAN that is applied for', [low, APPLIED, FORM_60, enterAcknowledgement], ['FORM-60', 'PAN-ACK']],
  ['a GST number that a low income has hidden', [() => enterPan('wrong'), low, FORM_60], ['FORM-60']],
  ['a GST number that shows again', [() => enterPan(GSTIN), low, high], ['PAN', 'GSTN']],
])('%s', async (...[, actions, documents, isPanMandatoryRetOnb = false]) => {
  const sent = await proceedAfter(actions, RETAILER, {state: {isPanMandatoryRetOnb}});
  const has = (docType: string) => String(documents.includes(docType));
  expect(inFront()).toEqual({route: 'DistributerProfile'});
  expect(sent('/docs').map(({body}) => body.docType)).toEqual(documents);
  expect(sent('/income')[0].body).toMatchObject({
    isPanProvided: has('PAN'),
    isGstProvided: has('GSTN'),
    isForm60Provided: has('FORM-60'),
    isPanAckProvided: has('PAN-ACK'),
  });
});

test.each<[string, Reply, object, string]>([
  ['is found by the position', ok({state: 'Delhi'}), {pin: '110001'}, 'Delhi'],
  ['is missing if the position has no PIN code', ok({state: 'Delhi'}), {}, ''],
  ['is missing if the bank refuses the PIN code', refuse('No.'), {pin: '110001'}, ''],
  ['is missing if the bank names none', ok({state: null}), {pin: '110001'}, ''],
])('in a resumed application the state beside the GST number %s', async (...[, place, address, state]) => {
  answer('GeoLocation.getAddress', address);
  const sent = await proceedAfter([high, () => enterPan(GSTIN)], RETAILER, {
    replies: {'/api/v1/pincodes/{pin}': place},
  });
  expect(inFront()).toEqual({route: 'DistributerProfile'});
  expect(sent('/docs')[1].body).toMatchObject({docType: 'GSTN', onboardingState: state});
});

test.each<[string, string | undefined, Action[]]>([
  ['one of the two incomes', 'Select valid income', ['Other income', 'No income', FORM_60]],
  ['a high income with an empty PAN', undefined, [high]],
  ["a PAN that is no person's", 'Please enter valid PAN number', [high, () => enterPan('', 'ABCDE1234F')]],
  [
    'the GST number of another PAN',
    'Please provide the correct GST linked to the PAN of the retailer being onboarded',
    [high, () => enterPan('07ZZZPE1234F1Z5')],
  ],
  [
    'a GST number without a PAN',
    'Pan is required to save GST number',
    [low, HAS_PAN, FORM_60, () => enterPan(GSTIN, '')],
  ],
  [
    'a low income with a PAN, but without Form 60',
    'Please give consent for Form 60',
    [low, HAS_PAN, enterPan],
  ],
  [
    'a PAN that is applied for, but no Form 60',
    'Please give consent for Form 60',
    [low, APPLIED, enterAcknowledgement],
  ],
  ['a low income alone', 'Please give your consent to proceed', [low]],
  ['a high income without a PAN', expect.stringMatching('more than 2.5 lakhs'), [high, HAS_PAN]],
  [
    'a high income with a PAN that is applied for',
    expect.stringMatching('more than 2.5 lakhs'),
    [high, HAS_PAN, APPLIED, enterAcknowledgement],
  ],
])('nothing is sent for %s', async (_, told, actions) => {
  const sent = await proceedAfter(actions);
  expect({...inFront(), requests: sent().length}).toEqual({route: ROUTE, popup: told, requests: 1});
});

test.each([
  ['a birth 17 years ago is accepted', BIRTH, '2009-03-15', undefined],
  [
    'a birth one day short of 17 years ago is refused',
    BIRTH,
    '2009-03-16',
    'Please select a date that is at least 17 years ago',
  ],
  ['an acknowledgement of today is refused', ACK_DATE, '2026-03-15', 'Date should be less than current date'],
  ['an acknowledgement 31 days ago is accepted', ACK_DATE, '2026-02-12', undefined],
  ['an acknowledgement 32 days ago is refused', ACK_DATE, '2026-02-11', ' Date cannot be one month before'],
])('%s', async (_, field, day, told) => {
  await openRetailerStep(ROUTE, RETAILER);
  if (field === ACK_DATE) await pressEach(HAS_PAN, APPLIED);
  await pick(field, day);
  expect({...inFront(), hasDate: !!screen.queryByText(/^\d\d-\d\d-20/)}).toEqual({
    route: ROUTE,
    popup: told,
    hasDate: !told,
  });
});

test.each([
  ['a PAN on the blacklist', 'Dashboard', RETAILERS.withBlacklistedPan],
  ['a PAN that is not linked to Aadhaar', 'Dashboard', RETAILERS.withUnlinkedPan],
  ['a name that differs', ROUTE, RETAILERS.withDifferingNames],
])('the refusal of %s ends on %s', async (_, route, mobileNo) => {
  await proceedAfter([high, enterPan], mobileNo);
  await press('Ok');
  expect(inFront()).toEqual({route});
});

test('no consent is filed once the step is closed: the next application would get it', async () => {
  const slowPosition = () => sleep(5000).then(() => ({latitude: 28.6, longitude: 77.2}));
  const sent = await proceedAfter([high, enterPan, async () => answer('device.position', slowPosition)]);
  screen.unmount();
  await pass(10_000);
  expect(sent('/v3/consents')).toEqual([]);
});
